/*
 * Registers the scene of the walk under its name and puts it together from the engine, camera,
 * background, the player's dog and a canvas with three panels. Register passes Build to Scenes,
 * and Build makes the parts and hands them to SceneBuilder. Pictures gathers the nodes, sprites
 * and sounds that go into the scene for preloading.
 */
using System.Runtime.CompilerServices;
using KAVRO.Customization;

namespace KAVRO.Journey.Collecting;

/// <summary>What stands in the scene of the first walk when it opens.</summary>
public static class JourneyCollectingScene
{
    public const string Name = "JourneyCollecting";

    /// <summary>The lane and its first row of plants fill the width.</summary>
    public const float HalfHeight = 4.2f;

    static readonly MusicType[] sounds =
    [
        MusicType.button_click_1, MusicType.magic_sound_3, MusicType.magic_sound_1, MusicType.jump, MusicType.star,
        MusicType.event_win,
    ];

    /// <summary>
    /// The runtime calls this when the module loads, before other code of the module runs, so no
    /// one has to touch this class first.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => Scenes.Register(Name, Build);

    static IEnumerable<SceneNode> Build()
    {
        var engine = new GameEngineJourneyCollecting();
        var camera = ControllerJourneyCamera.Build(HalfHeight);
        // Camera and background serve twice below: SocCommon gets the controllers and the scene
        // gets their nodes, so both uses must share one instance.
        var background = ControllerJourneyBackground.Build();
        var dog = new SelectorForSettings(engine).GetSettings<SettingsCustomizationPlayer>().GetLook().Figure();
        return SceneBuilder.Scene(
            engine,
            [
                new CanvasNode(new CanvasInterface())
                {
                    PanelJourneyCollectingQuest.Build(),
                    PanelJourneyCollectingMain.Build(),
                    PanelJourneyCollectingCompleted.Build(),
                },
            ],
            new(Name) { new SocCommon(camera, background), Pictures(), new Preload { dog.Node }, camera.Node, background.Node });
    }

    /// <summary>All that any walk may show, so that it can be made before it is known what this one will.</summary>
    public static Preload Pictures()
    {
        // The panels built here are further instances with their own fields, not the ones on the
        // canvas.
        var preload = new Preload
        {
            JourneyMapCollecting1.Pictures(),
            Land.Spot,
            Grounds.EdgeShades,
            RepositoryJourneyCollectingDifferent.Pictures().AsEnumerable(),
            PanelJourneyCollectingQuest.Build(),
            PanelJourneyCollectingMain.Build(),
            PanelJourneyCollectingCompleted.Build(),
            sounds.Select(sound => SoundShelf.Get($"{sound}")),
        };
        foreach (var kind in Toybox.Friends.Concat(Toybox.Monsters))
        {
            var figure = new ToyFigure(kind);
            // A toy and its colours are tied by name only: the kind is appended to "Skin".
            figure.Body.Materials = Toybox.Colours("Skin" + kind);
            preload.Add(figure.Node);
        }
        foreach (var item in Toybox.Accessories.Concat(Toybox.Weapons))
            preload.Add(new ToyItem(item).Node);
        return preload;
    }
}
