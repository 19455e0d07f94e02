/*
 * Runs the home while the player has no dog yet: StartCharacterSelect sets up the studio and hooks
 * the end of the choice, and RevealStudio keeps the title up until the studio is made. IfWalkAhead
 * decides which way the choice leads. With the walk still ahead, StartWalk loads the first level
 * of Journey2. Once that walk is done, DeliverPet brings the dog in a box and then hands over to
 * free roam.
 */
using System.Collections;
using KAVRO.Customization;
using KAVRO.Home.Ui;
using KAVRO.Journey;
using KAVRO.Journey.Collecting;
using KAVRO.Pet;
using KAVRO.Services;
using KAVRO.Whiskel.Modules.Firefly;

namespace KAVRO.Home;

// until the player has a dog, the home opens in the studio
partial class GameEngine
{
    const float FirstGreetingDelay = 2;
    const float TitleFadeSpeed = 1.5f;

    static readonly ModuleFirefly.Parameters studioFireflies = new(
        createDelay: 0.3f,
        createAmount: 1,
        createPositionMin: default,
        createPositionMax: default,
        createPositions: [new(-299.62f, 6.5f, -39.89f)],
        direction: new(0, 1, 7),
        destroyTimer: 20);

    static readonly Dictionary<string, string> stayingPut = new()
    {
        ["cameraNormalize"] = "false",
        ["playerNormalize"] = "false",
    };

    /// <summary>Before the first walk nothing but the studio is seen.</summary>
    internal static bool IfWalkAhead(SelectorForSettings stores) => stores.GetSettings<SettingsLevel>().IfNewcomer()
        && !stores.GetSettings<SettingsCharacterSelect>().GetCharacterSelectedValue()
        && !stores.GetSettings<SettingsGames>().GetIsJourneyCollectingCompleted();

    bool IsWalkAhead => IfWalkAhead(new(this));

    void StartCharacterSelect()
    {
        PlayMusic(isFromStart: true);
        DogGreeting.Bark(FirstGreetingDelay);
        ActivateManagerMock(ManagerType.START_GAME);
        GetSelector().GetModule<ModuleFirefly>().SetPropertioes(studioFireflies);
        var select = GetSelector().GetModule<ModuleCharacterSelect>();
        select.OnPlayerSelectFinishedClickAction += () =>
        {
            // Asked at the click and not when the studio opens, so the stores decide as they stand
            // at that moment.
            if (IsWalkAhead)
                StartWalk();
            else
                DeliverPet(select);
        };
        GetGameEngineToken().StartRoutine(RevealStudio());
    }

    /// <summary>The title stays until all that the studio shows is made.</summary>
    IEnumerator RevealStudio()
    {
        CoverWithTitle();
        Panel<PanelSceneLoadProcess>().FillProgressbar();
        DrawBehindTitle(false);
        for (var i = 0; i < FramesOfTitleAlone; i++)
            yield return null;
        DrawBehindTitle(true);
        // Only DeliverPet needs the box and its leaves, so they are made behind the title just
        // when the choice will lead there.
        if (!IsWalkAhead)
            World.Add(new SceneNode("Delivery") { new Preload { PanelUiLeaves.Build(), ControllerCharacterReceiveBox.Build() } });
        var end = Clock.Now + LongestLoad;
        // Counts frames in a row with nothing missing. One missing thing puts the count back to 0:
        // after five quiet frames and a busy one, eight more are needed. LongestLoad ends the wait
        // even if something never arrives.
        for (var quiet = 0; quiet < FramesWithNothingToMake && Clock.Now < end; quiet = Maker.Missing > 0 ? 0 : quiet + 1)
            yield return null;
        Uncover(TitleFadeSpeed);
        // Without an Offstage node nothing is made ahead. The studio is already uncovered by then,
        // so the player notices no difference here.
        if (World.Find<Offstage>() is not { } rooms)
            yield break;
        // while the player chooses
        World.Add(new SceneNode("WalkAhead") { Preload.ForNextScene(JourneyCollectingScene.Pictures()) });
        World.Add(HomeScene.Ahead(canvas.Node, rooms.Node));
        GetSelector().GetManager<ManagerCustomization>(true).PreloadRooms();
    }

    /// <summary>Afterwards the studio opens once more, with the chosen dog.</summary>
    void StartWalk()
    {
        // A second click during the load would send the analytics event and ask for the journey
        // again.
        if (Scenes.IsLoading)
            return;
        ManagerAnalytic.Send(TAnalytics.journey2_load_request);
        GetSelector().GetModule<ModuleSceneLoaderWrapper>().LoadJourney(TJourney.Journey2, 1);
    }

    void DeliverPet(ModuleCharacterSelect select)
    {
        var looks = GetSelector().GetManager<ManagerCustomization>(true);
        looks.LoadCurrentCustomizationForItem(TCustomization.Yard, TCustomizationElement.Fence);
        looks.LoadCurrentCustomizationForItemAsync(TCustomization.Yard, TCustomizationElement.Bench, null);
        StartGradualLoading();
        ActivateFireflyesYard();

        var delivery = GetSelector().GetModule<ModuleCharacterReceiveAfterSelect>();
        // The studio's module has to live until the delivery changes the scene, so it isn't
        // destroyed at the click.
        delivery.OnSceneChangeAction += select.Destroy;
        delivery.OnDestroyBoxAction += () =>
        {
            // Stored only when the box is gone. If the game ends before that, this delivery has
            // not marked the dog as chosen.
            GetSelector().GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(true);
            InHome.Camera.SetYardZoomedEnabledValue(false);
            InHome.MainManager.ActivateManager(InHome.FreeRoam, parameters: stayingPut);
        };
    }
}
