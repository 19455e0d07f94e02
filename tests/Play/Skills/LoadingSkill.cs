using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>The launcher, and the home before its rooms open: there is nothing to do but wait.</summary>
[Skill(SkillLayer.Scene)]
sealed class LoadingSkill : Skill
{
    public override bool IsRunning =>
        Scenes.Current == "Launcher" || ObjectReferences.mainManager is { } home && home.GetActiveManager() == null;

    public override void Play() { }
    public override void Leave() { }
}
