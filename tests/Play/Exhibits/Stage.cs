using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>Marks a method that shows one thing: it gets a plain <see cref="Stage"/> and puts the thing on it.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class ExhibitAttribute(string name) : Attribute
{
    public string Name { get; } = name;

    public static IEnumerable<(string Name, Action<Stage> Show)> All =>
        Marked.Methods<ExhibitAttribute>()
            .Select(found => (found.Mark.Name, found.Method.CreateDelegate<Action<Stage>>()))
            .Concat(Marked.Methods<ExhibitsAttribute>()
                .SelectMany(found => found.Method.CreateDelegate<Func<IEnumerable<(string Name, Action<Stage>)>>>()()))
            .OrderBy(exhibit => exhibit.Name);
}

/// <summary>Marks a method that lists a whole family of exhibits, each with its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class ExhibitsAttribute : Attribute;

/// <summary>
/// A plain place to look at things: a sun, a camera that looks along +z from 12 units away, a canvas above,
/// and a soft backdrop.
/// </summary>
sealed class Stage
{
    public Stage()
    {
        World.Reset();
        Typeface.Default = Letters.Face;
        Camera = new() { Sky = Colour.Hex("CFE8F2"), FieldOfView = 40 };
        World.Add(new SceneNode("Camera", 0, 3, -12) { Camera }).Object.Tag = Camera.MainTag;
        World.Add(new SceneNode("Sun") { new Sun() }).LocalEuler = new(45, -30, 0);
        Canvas = World.Add(UiCanvas.New("Canvas"));
    }

    public Camera Camera { get; }
    public UiRect Canvas { get; }

    /// <summary>Stands a thing on the stage; it faces the camera at a half turn.</summary>
    public SceneNode Put(SceneNode thing, float x = 0, float y = 0, float z = 0, float turn = 180)
    {
        thing.LocalPosition = new(x, y, z);
        thing.LocalEuler = new(0, turn, 0);
        return World.Add(thing);
    }

    /// <summary>Lets it live for a while before the picture is taken.</summary>
    public void Run(float seconds)
    {
        for (var i = 0; i < seconds * 60; i++)
            World.Frame();
    }

    /// <summary>Aims the camera.</summary>
    public void Look(Vector3 from, Vector3 at)
    {
        Camera.Node.Position = from;
        Camera.Node.Rotation = Turn.Look(at - from);
    }
}
