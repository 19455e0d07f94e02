/*
 * Sets up the home when its scene opens and lets go of it when the scene ends. InitializeInherit
 * works in a fixed order: settings, canvas and panels, managers and modules, then the listeners
 * and the initializers of each area. Only at its end does it start the home, with the pet if a
 * character has been selected before and with the character choice if not. On the way
 * ReportOpening brings up the services, reports the visit and may ask for an advert.
 */
using KAVRO.Cheats;
using KAVRO.Customization;
using KAVRO.Home.Ui;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Quests;
using KAVRO.Services;

namespace KAVRO.Home;

/// <summary>The home, hub of the game: ties the rooms and the pet to the screens around them.</summary>
public sealed partial class GameEngine : GameEngineBase
{
    const int LastLevelWithoutAdverts = 3;
    const float AdvertDelay = 2;

    static readonly MusicType[] firstSounds =
    [
        MusicType.button_click_1, MusicType.magic_sound_1, MusicType.magic_sound_2,
        MusicType.purr_long, MusicType.purr_at_start,
    ];

    /// <summary>It ends with its scene, also where that is ended without the loader.</summary>
    static GameEngine? instance { get => ObjectReferences.mainManager == null ? null : field; set; }

    /// <summary>The room in which a guest home is shown.</summary>
    public static RoomType guestSpawnRoom;

    /// <summary>
    /// These fields are null until InitializeInherit has filled them, so no handler or initializer
    /// that reads one may run earlier.
    /// </summary>
    SettingsLevel settingsLevel;
    SettingsQuests settingsQuests;
    SettingsPlayerParameters settingsPlayerParameters;
    SettingsMoneybox settingsMoneybox;
    SettingsItems settingsItems;
    ManagerPlayerParameters managerPlayerParameters;
    ManagerQuests managerQuests;
    CanvasBase canvas;
    ManagerMock managerMock;
    PanelLevel panelLevel;
    PanelSettings panelSettings;
    PanelWishCount panelWishCount;
    PanelCustomHome panelCustomHome;
    PanelsInfosButtons panelsInfosButtons;
    PanelParametersMain panelParametersMain;
    PanelClose panelClose;

    /// <summary>A look that was won and hasn't been shown yet.</summary>
    public SettingsCustomizationBase.CustomizationInfo? levelUpGiftReceive { get; set; }

    protected override void InitializeInherit()
    {
        instance = this;
        HomeScene.CompileAhead();
        var selector = GetSelector();
        settingsLevel = selector.GetSettings<SettingsLevel>();
        settingsQuests = selector.GetSettings<SettingsQuests>();
        settingsPlayerParameters = selector.GetSettings<SettingsPlayerParameters>();
        settingsMoneybox = selector.GetSettings<SettingsMoneybox>();
        settingsItems = selector.GetSettings<SettingsItems>();
        // Drawn anew at each opening of a guest home. The field is static, so in the player's own
        // home it keeps the room of the last guest visit.
        if (PermissionsSystem.GetInstance().IfGuest())
            guestSpawnRoom = Chance.Of(guestRooms);
        // Has to follow the settings above, because ShowAdvertSoon reads the level from
        // settingsLevel.
        ReportOpening(selector.GetSettings<SettingsGameEngineBase>());
        World.Find<LocalNotificationLibrary>()?.DestroyNotifications();

        canvas = selector.GetCanvas<CanvasInterfacePortrait>()!;
        managerMock = selector.SceneObjects<SocCommon>().GetManagerMock()!;
        panelSettings = Panel<PanelSettings>();
        panelWishCount = Panel<PanelWishCount>();
        panelCustomHome = Panel<PanelCustomHome>();
        panelParametersMain = Panel<PanelParametersMain>();
        panelsInfosButtons = Panel<PanelsInfosButtons>();
        panelClose = Panel<PanelClose>();
        panelsInfosButtons.Enable();
        // Must be opened before ListenToPanelLevel, which subscribes to it.
        panelLevel = canvas.OpenPanel<PanelLevel>();
        panelLevel.Enable();
        ListenToPanelLevel();
        managerPlayerParameters = selector.GetManagerNew<ManagerPlayerParameters>();
        Panel<PanelQuests>().Enable();
        // InitializeToyScreens subscribes to this manager further down, so it has to be fetched
        // before.
        managerQuests = ManagerGlobal<ManagerQuests>();
        selector.GetModule<ModuleMainScene>();
        selector.GetModule<ModuleCheats>();
        InitializeToys();
        PermissionsSystem.GetInstance().ForbidSaveQuestsOnSceneReload(false);

        foreach (var ground in World.Tagged(Tags.GetTag(Tags.TagType.GROUND)))
            ground.Add<ControllerGround>();
        ObjectReferences.mainCameraSliding!.canvas = canvas;

        // Subscribed before the start at the end of this method, since OpenRooms activates a
        // manager and a change reported then would otherwise go unheard.
        InHome.FreeRoam.OnActionPlayerNormalizePosition += ListenerGameManagerPlayerNormalizePosition;
        InHome.MainManager.OnManagerChangeAction += ListenerManagerChangeAction;
        InHome.Camera.OnRoomChanged += ListenerCameraOnRoomChanged;
        InitializeSettingsPanel();
        InitializeFood();
        InitializeCustomization();
        InitializeToyScreens();
        InitializeBoards();
        // The player's own level isn't put on view in a guest home.
        if (!PermissionsSystem.GetInstance().IfGuest())
            UpdateViewScore(settingsLevel.GetCurrentLevel());

        ManagerGlobal<ManagerMusic>().PreLoadAudio([.. firstSounds]);
        selector.GetManager<ManagerScreenTouchEffect>();
        if (!IsWalkAhead)
            selector.GetManager<ManagerCustomization>(true).PreloadRooms();
        // Comes after the panels above have been opened, so that the fader covers them.
        // CoverWithTitle later moves the loading bar over it.
        canvas.MovePanelToTop(Panel<PanelSceneFader>());
        if (selector.GetSettings<SettingsCharacterSelect>().GetCharacterSelectedValue())
            StartWithPet();
        else
            StartCharacterSelect();
    }

    void ReportOpening(SettingsGameEngineBase settings)
    {
        Request<ManagerAd>("ManagerAd: ShowAd.");
        Request<ManagerHttpParametersLoader>("ManagerHttpParametersLoader.");
        // The flag is read before the next line sets it; the other way round no visit would be
        // reported as the first.
        ManagerAnalytic.Send(settings.IfFirstLaunch() ? TAnalytics.scene_main_first_open : TAnalytics.scene_main_open);
        settings.SetFirstLaunchAlreadyBeen(true);
        ShowAdvertSoon(GameEngineObject.GetInstance().GetPrevSceneType() == SceneType.Online
            ? SettingsAd.ShowAdAction.Action_HomeSceneFromOnline
            : SettingsAd.ShowAdAction.Action_HomeSceneOpen);
    }

    /// <summary>The home opens also without a service that fails.</summary>
    static void Request<T>(string warning) where T : ManagerGlobalBase, new()
    {
        try { GetManagerGlobal<T>(); }
        catch (Exception e) { Log.Warning($"{warning}\r\n{e}"); }
    }

    void ShowAdvertSoon(SettingsAd.ShowAdAction place)
    {
        // At level 3 no advert is asked for, from level 4 on one is, with a delay of 2.
        if (settingsLevel.GetCurrentLevel() > LastLevelWithoutAdverts)
            Log.Guard(() => GetManagerGlobal<ManagerAd>()?.ShowAd(place, delay: AdvertDelay));
    }

    protected override void DestroyInherit() => instance = null;
}
