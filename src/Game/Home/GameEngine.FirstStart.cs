using System.Collections;
using KAVRO.Customization;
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

    bool IsWalkAhead => GetSelector().GetSettings<SettingsLevel>().IfNewcomer()
        && !GetSelector().GetSettings<SettingsGames>().GetIsJourneyCollectingCompleted();

    void StartCharacterSelect()
    {
        PlayMusic(isFromStart: true);
        DogGreeting.Bark(FirstGreetingDelay);
        ActivateManagerMock(ManagerType.START_GAME);
        GetSelector().GetModule<ModuleFirefly>().SetPropertioes(studioFireflies);
        var select = GetSelector().GetModule<ModuleCharacterSelect>();
        select.OnPlayerSelectFinishedClickAction += () =>
        {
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
        var fader = Panel<PanelSceneFader>();
        canvas.MovePanelToTop(fader);
        fader.ShowPicture(Splashes.Main, TitleSize);
        fader.ActivateSceneFade(1, CoverSpeed);
        var end = Clock.Now + LongestLoad;
        do
            yield return null;
        while (Maker.Outstanding > 0 && Clock.Now < end);
        fader.DeactivateSceneFade(TitleFadeSpeed);
        // while the player chooses
        if (IsWalkAhead)
            World.Add(new SceneNode("WalkAhead") { Preload.ForNextScene(JourneyCollectingScene.Pictures()) });
    }

    /// <summary>Afterwards the studio opens once more, with the chosen dog.</summary>
    void StartWalk()
    {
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
        delivery.OnSceneChangeAction += select.Destroy;
        delivery.OnDestroyBoxAction += () =>
        {
            GetSelector().GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(true);
            InHome.Camera.SetYardZoomedEnabledValue(false);
            InHome.MainManager.ActivateManager(InHome.FreeRoam, parameters: stayingPut);
        };
    }
}
