using System.Collections;
using KAVRO.Customization;
using KAVRO.Home.Ui;
using KAVRO.Pet;
using KAVRO.Services;
using KAVRO.Toys;

namespace KAVRO.Home;

// the way to the neighbours, and the home's scene as the home of one of them
partial class GameEngine
{
    enum SceneFaderTask { None, GuestNext }

    const int LowestHostLevel = 15;
    const int HighestHostLevel = 49;
    const float GuestFadeSpeed = 1.5f;

    /// <summary>The chests come up where the toys have fought, so these get time to leave.</summary>
    const float ChestsDelay = 0.9f;

    /// <summary>Things are asked for when they are first drawn, and a slow machine draws only every sixth frame.</summary>
    const int FramesWithNothingToMake = 8;

    /// <summary>Before this task the picker doesn't send the player out for sticker parts.</summary>
    const int FirstQuestWithVisits = 18;

    static readonly RoomType[] guestRooms = [RoomType.BATHROOM, RoomType.BEDROOM, RoomType.KITCHEN];

    static readonly TCustomizationElement[] hostLooks =
        [TCustomizationElement.Skin, TCustomizationElement.Eyes, TCustomizationElement.Suit, TCustomizationElement.Head];

    ModuleGuestMain? moduleGuestMain;
    SceneFaderTask sceneFaderTask;

    PanelSceneFader Fader => Panel<PanelSceneFader>();

    /// <summary>Opens the guests board; with a kind of visit, a hand points at it.</summary>
    public static void _GuestManagerStart(TGuests tGuests) => Running.GuestManagerStart(tGuests);

    /// <summary>The camera has come to the gate.</summary>
    public static void _GuestManagerComplete(TGuests tGuests, int level) => Running.GuestManagerComplete(tGuests, level);

    // --- setting out

    void GuestManagerStart(TGuests tGuests, Action? OnActionClose = null)
    {
        CreatePanelInfoGuests(OnActionClose);
        if (tGuests != TGuests.None)
            GetBoard<PanelInfoGuests>()?.ActivateTutorial(tGuests);
    }

    void CreatePanelInfoGuests(Action? OnActionClose = null)
    {
        if (CreatePanelInfo<PanelInfoGuests>(ManagerType.PanelInfoGuests, OnActionClose) is not { } board)
            return;
        board.OnActionGuestsSelectedLockedByLevel += _ => panelLevel.AttractAttention();
        board.OnActionGuestsSlotSelected += tGuests =>
        {
            if (Scenes.IsLoading || !board.CheckSteps())
                return;
            board.Destroy();
            GuestsStart(tGuests, 0);
        };
    }

    /// <summary>From the sticker picker, to which the board leads back.</summary>
    void OfferVisitOver(ModuleCustomizationSelect module)
    {
        if (settingsQuests.GetQuestSid(-1) < FirstQuestWithVisits)
            return;
        GuestManagerStart(TGuests.Default, RememberActiveManager() + MakeWay(module));
    }

    void GuestsStart(TGuests tGuests, int level)
    {
        if (moduleCustomizationSelect != null || ObjectReferences.guestHikingManager is not { } hiking)
        {
            GuestManagerComplete(tGuests, level);
            return;
        }
        hiking.SetTGuests(tGuests);
        hiking.SetLevel(level);
        InHome.MainManager.ActivateManager(hiking);
    }

    void GuestManagerComplete(TGuests tGuests, int level)
    {
        var map = canvas.OpenPanel<PanelGuestHiking>();
        map.OnPlayerMoveFinishedAction += () => GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadGuests(tGuests, level);
        map.Enable();
    }

    // --- at the neighbour's

    void StartAsGuest()
    {
        Fader.OnCameraFadeActivateCompleted += ListenerCameraFadeActivateCompleted;
        moduleToys.OnActionWin += isRoomFree =>
        {
            if (isRoomFree)
                GetGameEngineToken().StartRoutine(OfferChests());
        };
        RecreateGuestMode(isFromInit: true);
        ActivateFreeRoam();
        CoverWithTitle();
        Panel<PanelSceneLoadProcess>().FillProgressbar();
        GetGameEngineToken().StartRoutine(OpenGuestHome());
    }

    void RecreateGuestMode(bool isFromInit)
    {
        var selector = GetSelector();
        var level = Chance.Int(LowestHostLevel, HighestHostLevel + 1);
        if (!isFromInit)
            guestSpawnRoom = Chance.Of(guestRooms);
        PlaceHost();

        selector.DestroyModule<ModuleCustomizationSticker>();
        selector.DestroyModule<ModuleCustomizationGradualLoading>();
        StartGradualLoading();
        UpdateViewScore(level);
        foreach (var element in hostLooks)
            selector.GetManager<ManagerCustomization>(true).LoadRandomCustomizationForItem(TCustomization.Player, element);

        moduleGuestMain?.Destroy();
        moduleGuestMain = selector.GetModule<ModuleGuestMain>();
        moduleGuestMain.OnActionNextGuest += ListenerNextGuest;
        moduleGuestMain.OnActionClose += () => selector.GetModule<ModuleSceneLoaderWrapper>().LoadHome();
        moduleGuestMain.OnActionGemsMore += place => this.CreatePanelGemsMore([place]);

        selector.GetModule<ModuleGuestTreasure>(beforeInitializeDispatcher:
            module => module.OnActionTreasureChestOpen += () => moduleGuestMain.UpdatePartsCount()).ResetTreasureChests(guestSpawnRoom);
        moduleToys.RecreateToysGuestMode(level, guestSpawnRoom);
        moduleToys.ResetPrevRoom();
    }

    static void PlaceHost()
    {
        var camera = InHome.Camera;
        var pet = InHome.Pet;
        camera.TeleportToRoom(guestSpawnRoom);
        // or a move that hasn't ended would carry it back to the last host's room
        if (camera.GetTask() != null)
            camera.NormalizePosition(guestSpawnRoom);
        pet.StopMovingForce();
        pet.StartGameShow(false, new(InHome.Rooms.GetRoomCenter(guestSpawnRoom), 1, -8));
        pet.EnableLookAtMainCamera();
        pet.SetRotation(180);
        pet.PlayIdle(IdleType.IDLE_MIDDLE, isForce: true);
    }

    IEnumerator OfferChests()
    {
        var home = moduleGuestMain;
        // there he stands beside the chests
        ModuleToys.PetToDefensePost(guestSpawnRoom);
        InHome.Pet.EnableLookAtMainCamera();
        var end = Clock.Now + ChestsDelay;
        while (Clock.Now < end)
            yield return null;
        if (home != moduleGuestMain)
            yield break;
        GetSelector().GetModule<ModuleGuestTreasure>().ShowChests();
    }

    void ListenerNextGuest()
    {
        sceneFaderTask = SceneFaderTask.GuestNext;
        Fader.ShowPicture(Splashes.Main, TitleSize);
        Fader.ActivateSceneFade(1, GuestFadeSpeed);
        canvas.MovePanelToTop(Fader);
        canvas.DisableAllClicks();
    }

    void ListenerCameraFadeActivateCompleted(PanelSceneFader fader)
    {
        if (sceneFaderTask != SceneFaderTask.GuestNext)
            return;
        sceneFaderTask = SceneFaderTask.None;
        RecreateGuestMode(isFromInit: false);
        // above the buttons that came with the new host
        canvas.MovePanelToTop(fader);
        Holdings.Renew();
        GetGameEngineToken().StartRoutine(OpenGuestHome());
        GetManagerGlobal<ManagerAd>()?.ShowAd(SettingsAd.ShowAdAction.Action_GuestHiking);
    }

    /// <summary>Not before all of it is made, so that nothing changes its look in sight.</summary>
    IEnumerator OpenGuestHome()
    {
        var end = Clock.Now + LongestLoad;
        for (var quiet = 0; quiet < FramesWithNothingToMake && Clock.Now < end; quiet = Maker.Outstanding > 0 ? 0 : quiet + 1)
            yield return null;
        Uncover(GuestFadeSpeed);
    }

    /// <summary>While toys are lined up or fight, it keeps away whatever else opens and closes.</summary>
    void UpdateViewGuestPanel(bool isShown)
    {
        if (moduleGuestMain != null && !moduleToys.IfAttacking())
            Show(moduleGuestMain.GetPanel(), isShown);
    }
}
