/*
 * Counts turns while the moneybox panel is open: the first Play only rests for Filling seconds,
 * the second taps the button, and later ones press Escape to leave.
 */
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>Watches it fill, tries whether it pays, and closes it.</summary>
[Skill(SkillLayer.Offer)]
sealed class MoneyboxSkill : Skill
{
    const float Filling = 2;

    int turns;

    public override bool IsRunning => IsOpen<PanelMoneybox>();

    public override void Play()
    {
        if (turns == 1)
            Hands.Tap("PanelMoneybox/buttonMoneybox");
        else if (turns > 1)
            Leave();
        Hands.Rest(turns++ == 0 ? Filling : 1);
    }

    public override void Leave() => Hands.Press(KeyName.Escape);
}
