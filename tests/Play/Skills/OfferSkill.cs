using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>More coins or more gems: who is poor watches one sponsor's card, if there is one, and spends nothing.</summary>
[Skill(SkillLayer.Offer)]
sealed class OfferSkill : Skill
{
    const float Reading = 1;

    int turns;

    public override bool IsRunning => IsOpen<PanelCoinsMore>() || IsOpen<PanelGemsMore>();

    public override void Play()
    {
        if (turns == 1)
            Hands.Tap(Eyes.Tappable<ButtonAd>());
        else if (turns > 1)
            Leave();
        turns++;
        Hands.Rest(Reading);
    }

    public override void Leave() => Hands.Press(KeyName.Escape);
}
