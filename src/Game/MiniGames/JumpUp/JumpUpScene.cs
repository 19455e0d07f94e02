/*
 * Registers a scene builder when the module loads, then builds the whole climb from code when the
 * scene is asked for. Build makes the hopper first, since the camera and the player settings need
 * its node, and then the background pieces, since the game manager's screen needs them. Platforms,
 * exit and background are set out by height from the constants below. At run time the pieces find
 * each other through Quibby_ObjectReferences, where the settings listed here write themselves in.
 */
using System.Runtime.CompilerServices;
using static KAVRO.MiniGames.JumpUp.Quibby_GameManager.NumberBack;

namespace KAVRO.MiniGames.JumpUp;

/// <summary>The jump-up game, between the platformer's beanstalks. No way of the game leads here: it is opened with --scene Hopwick.</summary>
static class JumpUpScene
{
    /// <summary>
    /// Backs must fit the Number enum, because each index is cast to it, and must stay above 3,
    /// because Back divides by Backs - 3.
    /// </summary>
    const int Platforms = 35;
    const int Backs = 9;
    const float ExitHeight = 121;
    const float StarHeight = 125.5f;
    const float PlatformWidth = 2.7f;

    /// <summary>
    /// The trigger name must match the one that Quibby_StarAnimation.EnableStar fires.
    /// </summary>
    static readonly Machine star = Machine.Once("Star", "enableStar", stays: true, clip: new("StarWon", 0.8f,
        new Track("Picture", Channel.Scale, new(0, Vector3.One, Ease.Back), new(0.5f, new(1.7f))),
        new Track("Picture", Channel.Turn, new(0, default), new(0.8f, new(0, 0, 360)))));

    /// <summary>
    /// The runtime calls this when the module loads, so nothing else has to.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => Scenes.Register("Hopwick", Build);

    static IEnumerable<SceneNode> Build()
    {
        var engine = new GameEngine();
        var scenery = Scenery.Of(1);
        var (hopper, puffs) = Quibby_PlayerController.Build();
        var eye = SceneBuilder.MainCamera(new() { HalfHeight = 9.6f }, new(0, 0, -10));
        eye.Add(new Quibby_CameraController(hopper));
        // The array fixes one set of pieces: the manager switches on the very nodes that are added
        // to the scene below.
        var backs = Enumerable.Range(0, Backs).Select(i => Back(scenery, i)).ToArray();
        var screen = Quibby_GameManager.Build(engine, backs);
        // The floor's box is 1 high and centred 0.5 below the ground line, so its top lies on that
        // line. It has no Quibby_CollisionPlatform and therefore stays solid.
        var scene = new SceneNode("Hopwick")
        {
            new Quibby_GameManagerSettings(),
            new Quibby_PlayerSettings(hopper),
            new Quibby_PlatformSettings(),
            new MG_CommonSettings(new(Template.Of(Quibby_Coin.Build))),
            new Preload { screen, Signs.Coin, Quibby_Coin.PlusOneSign, SoundShelf.Get("jump"), SoundShelf.Get("coin") },
            eye,
            scenery.Backdrop(eye),
            new SceneNode("Floor", 0, Scenery.GroundLine - 0.5f, 0) { new BoxCollider { Size = new(12, 1, 1) } },
            Exit(),
            hopper,
            puffs,
        };
        foreach (var back in backs)
            scene.Add(back.Node);
        // Whole-number division splits the climb into three zones: i from 0 to 11 gives EARTHY, 12
        // to 23 FOREST and 24 to 34 CLOUD. Heights run from 1/36 to 35/36 of the way, so no
        // platform lies on the ground line or at the exit.
        for (var i = 0; i < Platforms; i++)
            scene.Add(Platform((PlatformType)(i * 3 / Platforms), float.Lerp(Scenery.GroundLine, ExitHeight, (i + 1f) / (Platforms + 1))));
        return SceneBuilder.Scene(engine, [new CanvasNode(new Canvasinterface()) { screen }], scene);
    }

    /// <summary>The first is whole, and the last two close the rainbow round the star; those between share the rest of the way.</summary>
    static Quibby_BackController Back(Scenery scenery, int index)
    {
        // The first piece takes up half a Scenery.Length above zero and the lower closing piece a
        // whole one below the star, which leaves this much for each of the six between. Piece 6
        // ends at StarHeight - Scenery.Length, just where piece 7 begins.
        const float length = (StarHeight - Scenery.Length * 1.5f) / (Backs - 3);
        var (sprite, y, height) = index switch
        {
            0 => (scenery.Start, 0, Scenery.Length),
            Backs - 2 => (scenery.End, StarHeight - Scenery.Length / 2, Scenery.Length),
            Backs - 1 => (scenery.End, StarHeight + Scenery.Length / 2, -Scenery.Length),
            _ => (scenery.Middle, Scenery.Length / 2 + (index - 0.5f) * length, length),
        };
        // The second number is the piece to switch on next. For the last piece it is DEFAULT,
        // which no piece bears, so the chain ends there.
        var back = new Quibby_BackController((Number)index, (Number)index + 1);
        var node = new SceneNode($"Back{index + 1}", 0, y, 0) { back, new SpriteRenderer(sprite) { SortingLayer = SortingLayer.Back2 } };
        // A negative height turns the picture upside down, so the last piece mirrors the one below
        // it.
        node.LocalScale = new(2, 2 * height / Scenery.Length, 1);
        // Two are on from the start; each later one waits until the piece before it has been seen.
        node.Object.Active = index < 2;
        return back;
    }

    static SceneNode Platform(PlatformType type, float top)
    {
        // It is a child of the platform, so the coin's place moves along when
        // Quibby_PlatformController shifts the platform sideways.
        var spawnCoin = new SceneNode("SpawnCoin", 0, 1.2f, 0);
        var platform = Ledge("Platform", type, top, PlatformWidth);
        platform.Add(new Quibby_PlatformController());
        platform.Add(new Quibby_CoinCreator(spawnCoin));
        platform.Add(spawnCoin);
        platform.Add(type switch
        {
            PlatformType.EARTHY => Picture(PlatformerProps.CanyonRocks[0], new(1.2f, 0.45f)),
            PlatformType.FOREST => Picture(PlatformerProps.Cloud, new(0.75f, 0.9f), tint: Palette.Go.Top),
            _ => Picture(PlatformerProps.Cloud, new(0.75f, 0.9f)),
        });
        return platform;
    }

    /// <summary>
    /// ListenerLanded knows the exit by this name. It gets no Quibby_PlatformController and so
    /// stays in the middle, and no coin.
    /// </summary>
    static SceneNode Exit()
    {
        var exit = Ledge(Quibby_PlayerController.ExitName, PlatformType.CLOUD, ExitHeight, 6);
        exit.Add(Picture(PlatformerProps.EveningCloud, new(1.65f, 1.2f)));
        exit.Add(new SceneNode("Star", 0, StarHeight - ExitHeight, 0)
        {
            new Animator(star),
            new Quibby_StarAnimation(),
            Picture(Signs.Star, new(200 / Signs.Star.Size.X)),
        });
        return exit;
    }

    /// <summary>
    /// Takes the height of the upper surface and puts the node at the box's centre: a top of 121
    /// gives 120.75. The collision component gets the same box, as it switches it between solid and
    /// trigger.
    /// </summary>
    static SceneNode Ledge(string name, PlatformType type, float top, float width)
    {
        const float thickness = 0.5f;
        var box = new BoxCollider { Size = new(width, thickness, 1) };
        return new(name, 0, top - thickness / 2, 0) { box, new Quibby_CollisionPlatform(type, box) };
    }

    /// <summary>
    /// The node's name matters: the tracks of the star, coin, plus-one and puff clips address
    /// "Picture".
    /// </summary>
    internal static SceneNode Picture(Sprite sprite, Vector2 scale, int order = 0, float z = 0, Colour? tint = null)
    {
        var picture = new SceneNode("Picture", 0, 0, z) { new SpriteRenderer(sprite) { Order = order, Colour = tint ?? Colour.White } };
        picture.LocalScale = new(scale, 1);
        return picture;
    }
}

/// <summary>It has no rules: the game's pieces keep those. It is there for sound and for the way out.</summary>
public sealed class GameEngine : GameEngineBase
{
    public ModuleSceneLoaderWrapper GetSceneLoader() => GetSelector().GetModule<ModuleSceneLoaderWrapper>();
}

public sealed class Canvasinterface : CanvasInterfaceBase;
