/*
 * Builds the connecting panel's tree of nodes and holds its motions and the small steps that
 * change its look. Build is registered with LinkPanel when the module loads, and puts controls
 * into the panel's fields while it nests them, so the panel's logic finds them ready. DressRunner
 * runs on each enabling, ShowStatus after each change of state, and Thump on each new number of
 * the countdown.
 */
using System.Runtime.CompilerServices;
using KAVRO.Customization;

namespace KAVRO.Race;

partial class PanelOnlineConnecting
{
    const float PlanetRadius = 340;
    const float RunnerScale = 44;

    static readonly Machine arrives = Machine.Loop("PlanetArrives",
        new("Arrive", 0.6f, new Track("", Channel.Place, new(0, new(0, 520, 0), Ease.Back), new(0.6f, default))));

    /// <summary>
    /// Linear from 0 to 360 degrees in 11 seconds: the end looks like the start, so the loop shows
    /// no jerk.
    /// </summary>
    static readonly Machine turns = Machine.Loop("PlanetTurns",
        new("Turn", 11, new Track("", Channel.Turn, new(0, default, Ease.Linear), new(11, new(0, 0, 360)))) { Loops = true });

    /// <summary>
    /// Starts at 1.6 times the size and shrinks to the normal one, each time the trigger Thump is
    /// set off.
    /// </summary>
    static readonly Machine thumps = Machine.Once("Countdown", "Thump",
        new("Thump", 0.35f, new Track("", Channel.Scale, new(0, new(1.6f), Ease.Back), new(0.35f, Vector3.One))));

    [Set] UiText status;
    [Set] Animator countdown;
    [Set] DogFigure runner;
    SceneNode? hat;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>All that it shows at first, for whatever leads to it.</summary>
    public static Preload Pictures() => new() { Planet.Mesh(), RacePictures.Signal, ControllerPlayerInfo.Pictures().AsEnumerable() };

    static PanelOnlineConnecting Build()
    {
        // Made before the tree, because the expressions below assign its fields as they are
        // evaluated.
        var panel = new PanelOnlineConnecting();
        var planet = new SceneNode("Planet") { new MeshRenderer(Planet.Mesh(), Crayons.Materials), new Animator(turns) };
        // Dividing by the mesh's own radius makes the planet measure PlanetRadius from centre to
        // rim, which the runner's height above it relies on.
        planet.LocalScale = new(PlanetRadius / Planet.Radius);
        panel.runner = new();
        panel.runner.Node.LocalScale = new(RunnerScale);
        panel.runner.Node.LocalEuler = new(0, 122, 0);
        panel.runner.Node.Add(new Animator(RunsOnTheSpot()));
        _ = new UiRect(nameof(PanelOnlineConnecting))
        {
            panel,
            // the race is made while its runners gather
            new UiRect("Ahead")
            {
                new Preload { SettingsFlag.RivalsCodes.Select(code => Flags.Find(code)?.Flag ?? Flags.Unknown) },
                RaceScene.Things(),
            },
            new UiBackdrop(Palette.Violet),
            new UiRect("World", 0, -760)
            {
                new Animator(arrives),
                new UiRect("Rays", 0, 0, 1500, 1500)
                {
                    new UiImage(Signs.Rays) { Colour = Colour.White.WithAlpha(0.45f) },
                    new Animator(PanelMotions.Spin),
                },
                planet,
                new SceneNode("Runner", 0, PlanetRadius + 4, -PlanetRadius) { panel.runner.Node },
            },
            new UiRect("Status", 0, 740, 800, 120)
            {
                new UiImage(Plates.Ribbon(Palette.Orange)),
                new UiRect(panel.status = new("", 62), 0, 8, 600, 90),
            },
            new UiRect("Countdown", 0, 556)
            {
                (panel.countdown = new(thumps)),
                new UiRect(panel.textTimer = new("", 190), 0, 0, 500, 220) { (panel.startGameTimerTextAlarmUi = new()) },
            },
            ControllerPlayerInfo.Spinner(panel.controllerPreloader = new(), 0, 230, 440),
            (panel.connectionIcon = new UiSign(RacePictures.Signal, 0, 230, 190)),
            UiButton.Close(panel.buttonClose = new()),
        }.Stretch();
        return panel;
    }

    static Machine RunsOnTheSpot()
    {
        // The shared motion stays as it is: a copy with the same name, length and tracks gets the
        // loop.
        var run = Dog.Motions["Run"];
        return Machine.Loop("WarmUp", new(run.Name, run.Length, run.Tracks) { Loops = true });
    }

    /// <summary>It is the player's own dog that runs round the world.</summary>
    void DressRunner()
    {
        // Without a player's dog the runner keeps the look it was built with.
        if (ObjectReferences.playerController is not { } pet)
            return;
        runner.Body.Materials = [.. pet.GetMainModel().Materials];
        runner.LeftEye.Materials = pet.GetEyeMaterials();
        runner.RightEye.Materials = pet.GetEyeMaterials();
        // Enabling the panel again comes here again, so the former hat goes first, or two would
        // sit on one head.
        hat?.Object.Destroy();
        hat = GetSelector().GetManager<ManagerCustomization>().CopyShownPiece(TCustomization.Player, TCustomizationElement.Head);
        hat?.SetParent(runner.Bone("head"), keepWorld: false);
    }

    void ShowStatus() => status.Text = (state switch
    {
        State.Connecting => "Connecting",
        State.WaitingForPlayers => "Waiting for rivals",
        _ => "Get ready!",
    }).Localize();

    void Thump()
    {
        countdown.Trigger("Thump");
        ManagerMusic.Play(MusicType.ball_ground_clap);
    }
}
