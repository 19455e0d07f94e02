/*
 * Taps a coin where it will be when the hand arrives, provided that this point is still on the
 * screen.
 */
using KAVRO.Framework;
using KAVRO.Quests;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Catches falling coins.</summary>
[Skill(SkillLayer.Activity)]
sealed class CoinsSkill : Skill
{
    ControllerCoin? last;

    public override bool IsRunning => AtHome == ManagerType.ModuleQuestCoinsFall;

    public override void Play()
    {
        // The coin tapped last is passed over, so the hand goes on to another instead of tapping
        // it twice running.
        if (Eyes.First<ControllerCoin>(coin => coin != last && Finder.OnScreen(Ahead(coin))) is { } coin && Hands.Tap(Ahead(coin)))
            last = coin;
    }

    /// <summary>
    /// A coin moving 300 pixels a second is met 150 further on if the delay is 0.5.
    /// </summary>
    Vector2 Ahead(ControllerCoin coin) => Finder.PixelOf(coin.Node) + coin.GetVelocity() * Hands.Delay;

    /// <summary>It ends by itself, sooner if the hand doesn't come.</summary>
    public override void Leave() => Play();

    [Prepared("coins")]
    static void Coins(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.CoinsFall));
    }
}
