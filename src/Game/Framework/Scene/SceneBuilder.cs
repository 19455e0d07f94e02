namespace KAVRO.Framework;

/// <summary>
/// Puts a scene together: the driver of its engine, an interface canvas with its panels, the scene's objects below
/// the component that knows them, and the main camera.
/// </summary>
public static class SceneBuilder
{
    /// <param name="objects">Holds the scene's fixed objects.</param>
    /// <param name="world">What stands in the scene; without a main camera it gets one that looks at the origin.</param>
    public static IEnumerable<SceneNode> Scene(GameEngineBase engine, CanvasBase canvas, SocBase? objects = null,
        IEnumerable<SceneNode>? world = null, IEnumerable<UiRect>? panels = null)
    {
        var screen = UiCanvas.New("Interface");
        // a canvas is switched by its camera; this one sees nothing of the scene
        var eye = new Camera { Layers = 0 };
        screen.Object.Get<UiCanvas>()!.Camera = eye;
        screen.Add(eye);
        screen.Add(canvas);
        foreach (var panel in panels ?? [])
            screen.Add(panel);

        var all = new SceneNode("Scene");
        if (objects != null)
            all.Add(objects);
        foreach (var thing in world ?? [])
            all.Add(thing);
        if (!all.Object.AllBelow<Camera>(inactive: true).Exists(camera => camera.Object.Tag == Camera.MainTag))
            all.Add(MainCamera(new Camera(), new(0, 0, -10)));

        return [new SceneNode("Driver") { new GameFramework(engine) { canvasesContainers = [screen.Object], sceneObjectsContainer = all.Object } }, screen, all];
    }

    public static SceneNode MainCamera(Camera camera, Vector3 place, Vector3 turn = default)
    {
        var node = new SceneNode("Camera") { camera };
        (node.LocalPosition, node.LocalRotation, node.Object.Tag) = (place, Turn.Euler(turn), Camera.MainTag);
        return node;
    }
}
