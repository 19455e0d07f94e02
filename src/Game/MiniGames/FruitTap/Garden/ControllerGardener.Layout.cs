namespace KAVRO.MiniGames.FruitTap;

partial class ControllerGardener
{
    /// <summary>How far before the dog it sees the flat field, so that it turns to it and still shows its face.</summary>
    const float FieldBeforeDog = 9;

    /// <summary>Of the whole dog on the screen, and in its own units.</summary>
    const float Height = 410;
    const float DogUnits = 6;

    const float ToField = 14;

    [Set] Camera eye;

    public Camera Eye => eye;

    static Machine Machine => field ??= new("Gardener", values: ["IsExpecting", "PointTo", "IsBehind"],
        lapsing: ["Cheer", "Duck"], layers:
    [
        new(
        [
            new("Stand", Dog.Motions["Stand"]),
            new("Point", "PointTo",
                (-60, GardenerMotions.PointDown), (0, GardenerMotions.PointAside), (70, GardenerMotions.PointUp)),
            new("PointBack", GardenerMotions.PointBack),
            new("Cheer", Dog.Motions["Joy"]),
            new("Duck", GardenerMotions.Duck),
        ],
        [
            new("*", "Duck", "Duck", 0.05f),
            new("Stand", "PointBack", "IsExpecting & IsBehind", 0.25f),
            new("Stand", "Point", "IsExpecting", 0.25f),
            new("Point", "Stand", "!IsExpecting", 0.3f),
            new("PointBack", "Stand", "!IsExpecting", 0.3f),
            new("Stand", "Cheer", "Cheer", 0.1f),
            new("Cheer", "Stand", "end"),
            new("Duck", "Stand", "end"),
        ]),
    ]);

    /// <param name="eye">The camera that sees the garden.</param>
    public static ControllerGardener Build(Camera eye)
    {
        var figure = new DogFigure();
        var gardener = new ControllerGardener { figure = figure, eye = eye };
        figure.Node.Add(gardener.animator = new(Machine));
        figure.Life.Wag = 0.8f;
        _ = new SceneNode("Gardener")
        {
            gardener,
            figure.Node,
            Standing(HarvestGarden.Crate, new(-2.7f, 0, -2.6f), turn: -12),
            Standing(HarvestGarden.CrateSide, new(0, 0, -4), turn: 20),
            Shade(new(-0.6f, 0, 0.4f), 4.6f),
            Shade(new(-3.1f, 0, -2), 6.4f),
            Shade(new(-0.3f, 0, -3.8f), 2.2f),
        };
        return gardener;
    }

    static SceneNode Standing(Prop thing, Vector3 place, float turn)
    {
        var node = thing.Node();
        node.LocalPosition = place;
        node.LocalEuler = new(0, turn, 0);
        return node;
    }

    /// <summary>The lawn is a picture, on which no shadow falls.</summary>
    static SceneNode Shade(Vector3 place, float width)
    {
        var node = new SceneNode("Shade") { new SpriteRenderer(Land.Spot) };
        node.LocalPosition = place;
        node.LocalEuler = new(90, 0, 0);
        node.LocalScale = new(width, width * 0.7f, 1);
        return node;
    }

    /// <summary>Puts it on the lawn under a pixel of the screen. It is as large everywhere.</summary>
    public void StandAt(Vector2 pixel)
    {
        Node.LocalPosition = HarvestGarden.At(pixel.X, pixel.Y);
        var unit = Screen.Height / 2 / eye.HalfView(eye.ToScreen(Node.Position).Z).Y;
        Node.LocalScale = new(Height / (DogUnits * unit));
        // to the player, and a little to the field
        figure.Node.LocalEuler = new(0, 180 - ToField, 0);
    }

    /// <summary>Most of it.</summary>
    static bool IfInSight(ControllerFruitBase fruit)
    {
        var seen = Camera.Main!.ToViewport(fruit.Node.Position);
        return fruit.IfShown() && seen is { X: > 0.03f and < 0.97f, Y: > 0.02f and < 0.98f };
    }

    /// <summary>What is seen in the garden behind a place of the field, or at the screen's edge on the way there.</summary>
    Vector3 Behind(Vector3 place)
    {
        var pixel = Vector3.Clamp(Camera.Main!.ToScreen(place), default, new(Screen.Width, Screen.Height, 0));
        return eye.FromScreen(pixel with { Z = eye.ToScreen(Node.Position).Z - FieldBeforeDog });
    }
}
