using KAVRO.Journey;
using KAVRO.Quests;
using KAVRO.Race;
using KAVRO.Toys;
using GameScenes = KAVRO.Progression.SettingsSceneLoader.Scenes;

namespace KAVRO.Progression;

/// <summary>The scene loader with the splash that belongs to each scene.</summary>
public class ModuleSceneLoaderWrapper : ModuleSceneLoader
{
    sealed record Start { public double Seconds; }

    /// <summary>Of the bar, on a screen that lies.</summary>
    const float BarBelowFeet = 82;

    static readonly PerStart<Start> sceneLoadTimeStart = new(() => new());

    /// <summary>Whole seconds since the last change of scene began.</summary>
    public static double GetTimeSinceSceneLoadStart() => Clock.UnixSeconds - sceneLoadTimeStart.Value.Seconds;

    protected override void InitializeInherit() => GetSelector().GetRepository<RepositorySplashes>();

    // --- the ways out of a scene. Once one is taken, the others do nothing

    /// <param name="opensWithTitle">The title then stays, in place of the dark that other homes clear out of.</param>
    public void LoadHome(bool opensWithTitle = false)
    {
        if (IfLoadStarted())
            return;
        GameEngineObject.GetInstance().SetNextSceneType(SceneType.Home);
        PermissionsSystem.GetInstance().ActivatePlayer();
        LoadSceneStart(GameScenes.Home, 0, opensWithTitle ? Behavior.AT_THE_END_HIDE_PROGRESSBAR : default);
    }

    public void LoadGame(TGame tGame, int level)
    {
        if (IfLoadStarted())
            return;
        GameEngineObject.GetInstance().SetNextSceneType(SceneType.Game);
        CompleteQuests(quest => quest.tQuest == TQuest.Game && quest.tGame == tGame);
        GetSelector().GetSettings<SettingsGames>().SetLastPlayedGame(tGame, level);
        LoadSceneStart(SceneOf(tGame), level);
    }

    internal static GameScenes SceneOf(TGame tGame) => tGame switch
    {
        TGame.Bramblit => GameScenes.Bramblit,
        TGame.Valorbout => GameScenes.Valorbout,
        TGame.Crushwick => GameScenes.Crushwick,
        _ => throw new ArgumentException($"There is no scene for the game {tGame}"),
    };

    public void LoadJourney(TJourney tJourney, int level)
    {
        if (IfLoadStarted())
            return;
        GameEngineObject.GetInstance().SetNextSceneType(SceneType.Journey);
        CompleteQuests(quest => quest.tQuest == TQuest.Journey && quest.tJourney == tJourney);
        GetSelector().GetSettings<SettingsJourney>().SetLastPlayedJourney(tJourney, level);
        LoadSceneStart(tJourney == TJourney.Journey2 ? GameScenes.JourneyCollecting : GameScenes.Journey, level);
    }

    public void LoadOnline(TOnline tOnline, int level)
    {
        if (IfLoadStarted())
            return;
        GameEngineObject.GetInstance().SetNextSceneType(SceneType.Online);
        CompleteQuests(quest => quest.tQuest == TQuest.Online && quest.tOnline == tOnline);
        GetSelector().GetSettings<SettingsOnline>().SetLastPlayedOnline(tOnline, level);
        LoadSceneStart(GameScenes.OnlineRun, level);
    }

    public void LoadJumpUp()
    {
        if (!IfLoadStarted())
            LoadSceneStart(GameScenes.HOPWICK, 0);
    }

    public void LoadGuests(TGuests tGuests, int level)
    {
        if (IfLoadStarted())
            return;
        GameEngineObject.GetInstance().SetNextSceneType(SceneType.Guests);
        CompleteQuests(quest => quest.tQuest == TQuest.Guests && quest.tGuests == tGuests);
        // now, for a guest saves no tasks
        ManagerQuests.Running?.SaveQuests();
        PermissionsSystem.GetInstance().ActivateGuest();
        GetSelector().GetSettings<SettingsGuests>().SetLastPlayedGuests(tGuests, level);
        // the title stays until the neighbour's home is made
        LoadSceneStart(GameScenes.Home, level, Behavior.AT_THE_END_HIDE_PROGRESSBAR);
    }

    /// <summary>Who sets out for something has done what asked for it: on the cards of the home, or else in the saved list.</summary>
    void CompleteQuests(Predicate<SettingsQuests.QuestValues> isAsked)
    {
        if (ManagerQuests.Running is { } home)
        {
            foreach (var card in home.GetAvailableQuests())
                if (isAsked(card.GetQuestData()))
                    card.Complete();
            return;
        }
        var settingsQuests = GetSelector().GetSettings<SettingsQuests>();
        var saved = settingsQuests.GetSavedQuests();
        foreach (var quest in saved)
            quest.isCompleted |= isAsked(quest);
        settingsQuests.SaveQuests(saved);
    }

    protected void LoadSceneStart(GameScenes scene, int level, Behavior behavior = default)
    {
        sceneLoadTimeStart.Value.Seconds = Clock.UnixSeconds;
        LoadScene(scene, new()
        {
            behavior = behavior,
            showFadeLevel1Fillnes = 1,
            fadeSceneSpriteLvl1 = GetSelector().Repository<RepositorySplashes>().GetSpriteOfScene(scene, level),
            // stands upright for the player where the picture is shown turned
            panelRotation = Screen.Turned ? 90 : 0,
            panelSpritesScale = new(2048),
            // the panel is as wide as the picture lies, so its lower edge isn't the player's
            progressBarPosition = Screen.Turned ? new(0, -150) : Screen.Lies ? new(0, BarBelowFeet) : default,
            subsShowSpeedLvl1 = 1,
        });
    }
}
