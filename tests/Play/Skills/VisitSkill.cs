using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>The dog stands at a thing, or before the camera, until it is called back.</summary>
[Skill(SkillLayer.Activity)]
sealed class VisitSkill : Skill
{
    public override bool IsRunning =>
        ObjectReferences.defaultItemManager?.IfActive() == true || ObjectReferences.playerInteractionManager?.IfActive() == true;

    public override void Play() => Leave();
    public override void Leave() => Hands.Press(KeyName.Escape);
}
