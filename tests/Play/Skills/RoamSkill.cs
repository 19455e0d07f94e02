using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>In the rooms: taps the card of a task, which leads to where it is done.</summary>
[Skill(SkillLayer.Scene)]
sealed class RoamSkill : Skill
{
    public override bool IsRunning => IsRoaming;

    public override void Play() => Hands.Rest(Hands.Tap(Eyes.Tappable<ControllerQuest>(card => !card.IfCompleted())) ? 2 : 0.3f);

    /// <summary>All ways out end here.</summary>
    public override void Leave() { }
}
