/*
 * Registers the island scene under its name and builds it on demand. Build makes the engine,
 * camera and background once, places the panels in a canvas, and hands camera and background to
 * SocCommon, through which the engine finds them. Later gathers the pictures, sounds and templates
 * that this one level needs, choosing them from the stored settings.
 */
using System.Runtime.CompilerServices;
using KAVRO.Customization;

namespace KAVRO.Journey;

/// <summary>What stands in the scene of an island when it opens.</summary>
public static class JourneyScene
{
    public const string Name = "Journey";

    /// <summary>Three tiles to either side, so that the next chest shows at the edge.</summary>
    const float HalfHeight = 6;

    /// <summary>
    /// The runtime calls this when the module is loaded, before other code in it is used, so the
    /// scene can be found by name without anyone calling Register.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => Scenes.Register(Name, Build);

    static IEnumerable<SceneNode> Build()
    {
        var engine = new GameEngineJourney();
        var camera = ControllerJourneyCamera.Build(HalfHeight);
        var background = ControllerJourneyBackground.Build();
        return SceneBuilder.Scene(
            engine,
            [
                new CanvasNode(new CanvasInterface())
                {
                    PanelJourneySecrets.Build(),
                    PanelJourneyMapExploreInfo.Build(),
                    PanelJourneyStepPoints.Build(),
                    PanelClose.Build(),
                    PanelJourneySecretPickedUp.Build(),
                },
            ],
            new(Name) { new SocCommon(camera, background), Later(new(engine)), camera.Node, background.Node });
    }

    /// <summary>Of the land only what this island is made of.</summary>
    static Preload Later(SelectorForSettings stores)
    {
        var journey = stores.GetSettings<SettingsJourney>();
        // The engine asks the same setting for its level, so the pictures prepared here belong to
        // the map it creates.
        var level = journey.GetLastPlayedLevel();
        var backdrop = RepositoryManagerJourneyBackground.Of(journey.GetLevelHolder(TJourney.Journey1, level));
        return new()
        {
            RepositoryJourneyMapCreate.PicturesOf(journey.GetMap(TJourney.Journey1, level)),
            backdrop.Picture,
            backdrop.Glint,
            stores.GetSettings<SettingsCustomizationPlayer>().GetLook().Figure().Node,
            Land.Spot,
            Grounds.EdgeShades,
            Treasures.Chest,
            Treasures.Gift,
            FlipBooks.Get("IsometricArea2") ?? [],
            ControllerHandHelper.Build(),
            PanelLevel.Build(),
            PanelJourneyMiniMap.Build(),
            PanelJourneySecretPickedUp.Build(),
            PanelJourneyStepPoints.Build(),
            sounds.Select(sound => SoundShelf.Get($"{sound}")),
        };
    }

    /// <summary>
    /// The names of these values serve as keys for SoundShelf, so renaming one changes which sound
    /// is looked up.
    /// </summary>
    static readonly MusicType[] sounds = [MusicType.button_click_1, MusicType.magic_sound_3, MusicType.jump, MusicType.star];
}

public sealed class CanvasInterface : CanvasInterfaceBase;

/// <summary>
/// Camera and background are the same objects whose nodes stand in the scene, so what the engine
/// does to them shows there.
/// </summary>
public sealed class SocCommon(ControllerJourneyCamera camera, ControllerJourneyBackground controllerJourneyBackground) : SocBase
{
    public ControllerJourneyCamera GetCamera() => camera;
    public ControllerJourneyBackground GetControllerJourneyBackground() => controllerJourneyBackground;
}
