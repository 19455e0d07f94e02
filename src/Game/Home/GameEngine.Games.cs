/*
 * Leads from the games board to a loaded game. Choosing a level closes the board and sends the
 * player to the slot machine in the nursery, which is given the game and level. When the camera
 * has arrived, GameManagerComplete spends the step and loads the scene. The stars shown on the
 * machine are worked out here too.
 */
namespace KAVRO.Home;

// the way to the games: board, slot machine, and out of the home
partial class GameEngine
{
    /// <summary>Opens the games board; with a game, a hand leads to it and to its next level.</summary>
    public static void _GameManagerStart(TGame tGame) => Running.GameManagerStart(tGame);

    /// <summary>The camera has come to the slot machine.</summary>
    public static void _GameManagerComplete(TGame tGame, int level) => Running.GameManagerComplete(tGame, level);

    void GameManagerStart(TGame tGame)
    {
        CreatePanelInfoGames();
        if (tGame != TGame.None)
            GetBoard<PanelInfoGames>()?.ActivateTutorial(tGame);
    }

    void CreatePanelInfoGames(Action? OnActionClose = null)
    {
        if (CreatePanelInfo<PanelInfoGames>(ManagerType.PanelInfoGames, OnActionClose) is not { } board)
            return;
        board.OnActionGameSelectedLockedByLevel += (_, _) => panelLevel.AttractAttention();
        board.OnActionGameLevelSelected += (tGame, level) =>
        {
            // Here the steps are only checked. They are spent in GameManagerComplete, so a player
            // who never reaches the machine pays nothing on this path.
            if (Scenes.IsLoading || !board.CheckSteps())
                return;
            board.Destroy();
            GameStart(tGame, level);
        };
    }

    static void GameStart(TGame tGame, int level)
    {
        GoToExit(RoomType.NURSERY, ItemType.MINIGAME_SLOT_MACHINE);
        ObjectReferences.slotMachineManager?.SetTGame(tGame);
        ObjectReferences.slotMachineManager?.SetLevel(level);
    }

    void GameManagerComplete(TGame tGame, int level)
    {
        // Must stand before Spend, or arriving again during a load would cost a second time.
        if (Scenes.IsLoading)
            return;
        ActivitySteps.Games.Spend(settingsItems);
        GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadGame(tGame, level);
    }

    void UpdateViewScoreGames(ControllerSlotMachine machine, int level)
    {
        var settingsGames = GetSelector().GetSettings<SettingsGames>();
        var games = EnumExtensions<TGame>.GetValues(TGame.None);
        var max = settingsGames.GetStarsAvailableCountForGame(level, games);
        var count = PermissionsSystem.GetInstance().IfGuest()
            ? InventStars(level, max)
            : settingsGames.GetStarsOpenedCountForGame(games);
        // The maximum depends on the level passed in, but the opened stars are counted without it,
        // so the count can be the larger one. With 34 of 30, NearlyAllStars(30) is shown instead;
        // 30 of 30 stays.
        if (count > max)
            count = NearlyAllStars(max);
        machine.SetViewInfo(count, max);
    }
}
