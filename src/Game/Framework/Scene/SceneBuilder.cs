namespace KAVRO.Framework;

/// <summary>
/// Puts a scene together from its engine, its canvases with the panels that are there from the start, and one tree
/// with all that stands in it. It begins dark: a fader over the first canvas clears by itself.
/// <code>
/// Scenes.Register("Home", () => SceneBuilder.Scene(new GameEngine(),
///     [new CanvasNode(new CanvasInterface()) { PanelMain.Build() }],
///     new SceneNode("Home") { new SocCommon(), SceneBuilder.MainCamera(new(), new(0, 5, -20)), ... }));
/// </code>
/// </summary>
public static class SceneBuilder
{
    /// <param name="scene">Without a main camera it gets one that looks at the origin.</param>
    /// <param name="beginsDark">Off for a scene that nothing comes before.</param>
    public static IEnumerable<SceneNode> Scene(GameEngineBase engine, CanvasNode[] canvases, SceneNode scene, bool beginsDark = true)
    {
        if (!scene.Object.AllBelow<Camera>(inactive: true).Exists(camera => camera.Object.Tag == Camera.MainTag))
            scene.Add(MainCamera(new(), new(0, 0, -10)));
        if (beginsDark)
            canvases[0].Add(Fader());
        var driver = new GameFramework(engine)
        {
            canvasesContainers = [.. canvases.Select(canvas => canvas.Object)],
            sceneObjectsContainer = scene.Object,
        };
        return [new SceneNode("Driver") { driver }, .. canvases, scene];
    }

    static UiRect Fader()
    {
        var cover = new UiImage { Colour = Palette.Dark };
        return new UiRect("PanelSceneFader")
        {
            new PanelSceneFader(),
            new CameraScreenFader(cover),
            new UiRect("Cover") { cover }.Stretch(-100),
        }.Stretch();
    }

    public static SceneNode MainCamera(Camera camera, Vector3 place, Vector3 turn = default)
    {
        var node = new SceneNode("Camera") { camera };
        (node.LocalPosition, node.LocalRotation, node.Object.Tag) = (place, Turn.Euler(turn), Camera.MainTag);
        return node;
    }
}

/// <summary>A canvas over the whole screen, with a camera to switch it by.</summary>
public sealed class CanvasNode : UiRect
{
    public CanvasNode(CanvasBase canvas, int order = 0) : base(canvas.GetType().Name, 0, 0, Screen.Width, Screen.Height)
    {
        LocalScale = new(1 / UiCanvas.UnitsPerWorldUnit);
        var eye = new Camera { Layers = 0 };
        Add(new UiCanvas { Order = order, Camera = eye });
        Add(eye);
        Add(canvas);
    }
}
