using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>
/// The games board. At home the player follows the hand, or takes the newest level; in a game he goes on from a pause,
/// and home from a win or a fail.
/// </summary>
[Skill(SkillLayer.Panel)]
sealed class GamesBoardSkill : Skill
{
    /// <summary>Seconds in which a board comes to rest and is read.</summary>
    const float Reading = 1;

    int turns;

    /// <summary>The level is won or failed.</summary>
    public static bool IsOver => World.Find<PanelGamesResultHorizontal>() is { } result && result.IfEnable()
        && result.Node.Find("pauseState")?.Object.Active == false;

    public override bool IsRunning => IsOpen<PanelInfoGames>();

    public override void Play()
    {
        if (turns++ > 0)
        {
            if (AtHome != null)
                Pick();
            else
                Hands.Press(KeyName.Escape);
        }
        Hands.Rest(Reading);
    }

    void Pick()
    {
        if (ActivitySteps.Games.GetCount(Saved.Get<SettingsItems>()) == 0)
        {
            if (turns > 2 || !Hands.Tap("PanelInfoGames/pack1Button"))
                Leave();
            return;
        }
        var cell = Eyes.First<ControllerInfoCell>(one => one.Object.GetBelow<ControllerHandHelperUi>() != null)
            ?? World.Find<PanelInfoGames>()?.GetLastOpenedLevel();
        if (!Hands.Tap(cell?.Node.Find("button")))
            Leave();
    }

    public override void Leave()
    {
        if (AtHome != null)
            Hands.Press(KeyName.Escape);
        else
            Hands.Tap("PanelInfoGames/buttonCloseInGameScene");
    }

    [Number("stars")]
    static int Stars(TGame game, int level) => Saved.Get<SettingsGames>().GetStarsOpenedCountForLevel(game, [level]);

    [Number("opened")]
    static int Opened(TGame game) => Saved.Get<SettingsGames>().GetLastOpenedLevel(game);

    [Number("points")]
    static int Points() => World.Find<PanelGamesMainHorizontal>()?.GetPoints() ?? 0;

    /// <summary>Is asked to smash fruit, and has last played something else.</summary>
    [Prepared("askedToPlay")]
    static void AskedToPlay(SelectorForSettings stores)
    {
        Players.Level5(stores);
        stores.GetSettings<SettingsGames>().SetLastPlayedGame(TGame.Valorbout, 0);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.Game) { tGame = TGame.Crushwick });
    }

    /// <summary>Has come some way in every game, and has one step left.</summary>
    [Prepared("gamer")]
    static void Gamer(SelectorForSettings stores)
    {
        Players.Come(stores, quests: 250, level: 16, exp: 3, coins: 640, gems: 85, moneybox: 45);
        stores.GetSettings<SettingsItems>().SpendItem(TItem.StepsGamesBase, 4);
        var games = stores.GetSettings<SettingsGames>();
        foreach (var (game, stars) in new (TGame, int[])[]
                 { (TGame.Valorbout, [2, 1]), (TGame.Bramblit, [1, 2, 3, 1]), (TGame.Crushwick, [3, 3, 2, 3, 1, 2]) })
        {
            for (var level = 0; level < stars.Length; level++)
                games.SetStarsOpenedCountForLevel(game, level, stars[level]);
            games.SetLastOpenedLevel(game, stars.Length);
            games.UpdateStarsOpenedCountForGame(game);
        }
        games.SetLastPlayedGame(TGame.Bramblit, 0);
    }
}

/// <summary>The way to the slot machine, and from there into the game or back into the room.</summary>
[Skill(SkillLayer.Scene)]
sealed class SlotMachineSkill : Skill
{
    public override bool IsRunning => ObjectReferences.slotMachineManager?.IfActive() == true;

    public override void Play() { }
    public override void Leave() => Hands.Press(KeyName.Escape);
}
