/*
 * Works out where the ball will be once the hand's delay has passed, and taps that point when it
 * is near enough to the starting place.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Quests;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Football: lets the ball roll back to where it lay, and kicks it again.</summary>
[Skill(SkillLayer.Activity)]
sealed class BallSkill : Skill
{
    const float Reach = 0.5f;
    const float Flight = 0.8f;

    public override bool IsRunning => AtHome == ManagerType.FOOTBALL;

    public override void Play()
    {
        if (Eyes.First<FootballBallController>()?.Get<BallBody>() is not { } ball)
            return;
        // At Z 1.2 with a velocity of -2 and a delay of 0.4 this gives Z 0.4; with the start at 0
        // that is below Reach, so he taps.
        var soon = ball.Node.Position + ball.Velocity * Hands.Delay;
        if (soon.Z < ObjectReferences.footballManager!.GetPositionInstBall().Z + Reach && Hands.Tap(Eyes.PixelOf(soon)))
            Hands.Rest(Flight);
    }

    public override void Leave() => Hands.Press(KeyName.Escape);

    [Prepared("footballer")]
    static void Footballer(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.PlayBall));
    }
}
