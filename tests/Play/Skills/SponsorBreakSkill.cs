/*
 * Sits out a sponsor break: playing does nothing while the panel is open, leaving presses Escape.
 */
using KAVRO.Services;

namespace KAVRO.Play;

/// <summary>Stays to the end, which pays.</summary>
[Skill(SkillLayer.Break)]
sealed class SponsorBreakSkill : Skill
{
    public override bool IsRunning => IsOpen<PanelSponsorBreak>();

    public override void Play() { }
    public override void Leave() => Hands.Press(KeyName.Escape);
}
