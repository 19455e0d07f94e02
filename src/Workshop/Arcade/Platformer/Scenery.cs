namespace KAVRO.Workshop;

/// <summary>
/// The world of one platformer level: the three pictures of its strip, whose sky is clear, and what lies behind them.
/// All are photographs of a <see cref="Diorama"/>, cut to what the camera can see, and made only when they are asked for.
/// </summary>
public sealed partial class Scenery
{
    /// <summary>Of one picture of the strip, at the scale of 2 at which it is shown.</summary>
    public const float Length = 20.48f;

    /// <summary>From a picture's centre.</summary>
    public const float GroundLine = -4.36f;

    /// <summary>How far a slope falls in one picture, and in how many it does.</summary>
    const float SlopeDrop = 3.86f;
    const int SlopePictures = 16;

    internal const float FarLength = 30.72f;

    /// <summary>What the camera sees across the way, with a hair to spare.</summary>
    const float Breadth = 10.96f;

    /// <summary>Pixels to a scene unit. What is far may be soft.</summary>
    const float Sharp = 100;
    const float TrimmingSharp = 75;
    const float FarSharp = 56;

    internal enum Course { Level, Downhill, Upright }

    /// <summary>Seen now and then between the strip and the far layer: standing behind the ground, or floating.</summary>
    internal sealed record Trimming(float Width, float Height, Action<Diorama> Build, bool Floats = false);

    static readonly Lazy<Scenery>[] levels =
    [
        new(Forest), new(Beanstalks), new(Snowfield), new(FloodedCave), new(AutumnWood), new(Canyon),
        new(Dawn), new(Mine), new(Dusk), new(CrystalLake), new(LanternNight), new(Seaside),
    ];

    Scenery(string name) => Name = name;

    public static int Count => levels.Length;

    public static Scenery Of(int level) => levels[level].Value;

    public string Name { get; }

    /// <summary>There is no ground at the finish: the flag hangs from a balloon.</summary>
    public bool IsSky { get; private init; }

    public Sprite Start => field ??= Strip(nameof(Start), 1, BuildStart, slopes: false);
    public Sprite Middle => field ??= Strip(nameof(Middle), 2, BuildMiddle, slopes: Way == Course.Downhill);
    public Sprite End => field ??= Strip(nameof(End), 3, BuildEnd, slopes: false);

    /// <summary>All that the level shows besides its scenery.</summary>
    public IEnumerable<Sprite> Props => [.. OwnProps, PlatformerProps.Bone, PlatformerProps.Blot,
        .. PlatformerProps.FlagParts];

    internal Course Way { get; private init; }

    /// <summary>From the top down. In an upright level the camera passes over it between these heights.</summary>
    internal string SkyColours { get; private init; } = "";
    internal (float Bottom, float Top) Heights { get; private init; }

    /// <summary>The sun or the moon: its place on the screen, its width and colour.</summary>
    internal (float X, float Y, float Size, string Colour)? Luminary { get; private init; }

    internal Trimming[] Trimmings { get; private init; } = [];

    internal Sprite[] TrimmingSprites => field ??= [.. Trimmings.Select(Photograph)];

    internal Sprite Far => field ??= Photograph(nameof(Far), Oriented(FarLength, Breadth), new(0.5f), FarSharp, () =>
    {
        var stage = new Diorama(4, Colour.Hex(HazeColour))
        {
            Width = FarLength,
            Line = GroundLine,
            Haze = FarHaze,
            HazePerUnit = 0.012f,
        };
        BuildFar(stage);
        return stage;
    });

    string HazeColour { get; init; } = "";
    string SunColour { get; init; } = "FFF6DC";
    float FarHaze { get; init; } = 0.48f;
    Sprite[] OwnProps { get; init; } = [];

    /// <summary>What all three pictures have, so that any two of them meet.</summary>
    Action<Diorama> BuildCommon { get; init; } = _ => { };
    Action<Diorama> BuildStart { get; init; } = _ => { };
    Action<Diorama> BuildMiddle { get; init; } = _ => { };
    Action<Diorama> BuildEnd { get; init; } = _ => { };
    Action<Diorama> BuildFar { get; init; } = _ => { };

    /// <summary>Sky, far layer and trimmings, which follow the camera; and the sun that shines on the dog.</summary>
    public SceneNode Backdrop(SceneNode camera)
    {
        var sun = new SceneNode("Sun") { new Sun { Colour = Colour.Hex(SunColour) } };
        sun.LocalEuler = new(38, -24, 0);
        return new("Scenery") { sun, Workshop.Backdrop.Build(this, camera),
            new Preload { Start, Middle, End, TrimmingSprites } };
    }

    /// <summary>The height of the ground in a level whose first picture stands at the origin.</summary>
    public float GroundAt(float x) =>
        GroundLine - (Way == Course.Downhill ? Math.Clamp(x / Length - 0.5f, 0, SlopePictures) * SlopeDrop : 0);

    Vector2 Oriented(float along, float across) => Way == Course.Upright ? new(across, along) : new(along, across);

    Sprite Strip(string name, int seed, Action<Diorama> build, bool slopes)
    {
        // a camera that follows a slope looks above and below what it sees of level ground
        const float slopeTop = 6.4f;
        const float slopeBottom = -9.6f;
        var size = Way == Course.Downhill ? new(Length, slopeTop - slopeBottom) : Oriented(Length, Breadth);
        var pivot = new Vector2(0.5f, Way == Course.Downhill ? -slopeBottom / size.Y : 0.5f);
        return Photograph(name, size, pivot, Sharp, shownAt: 2, stage: () =>
        {
            var stage = new Diorama(seed, Colour.Hex(HazeColour))
            {
                Line = GroundLine + (slopes ? SlopeDrop / 2 : 0),
                Slope = slopes ? -SlopeDrop / Length : 0,
            };
            build(stage);
            BuildCommon(stage);
            return stage;
        });
    }

    Sprite Photograph(Trimming trimming, int index)
    {
        var size = new Vector2(trimming.Width, trimming.Height);
        return Photograph($"Trimming{index}", size, new(0.5f, trimming.Floats ? 0.5f : 0), TrimmingSharp, () =>
        {
            var stage = new Diorama(index, Colour.Hex(HazeColour)) { Haze = FarHaze * 0.85f, HazePerUnit = 0 };
            trimming.Build(stage);
            return stage;
        });
    }

    Sprite Photograph(string name, Vector2 size, Vector2 pivot, float sharpness, Func<Diorama> stage, float shownAt = 1)
    {
        var isStrip = shownAt > 1;
        // every other picture of a strip is mirrored, and its light must not show it
        var way = !isStrip ? new Vector3(-0.3f, -0.65f, 0.7f)
            : Way == Course.Upright ? new(-0.45f, -0.2f, 0.87f)
            : new(0, -0.7f, 0.72f);
        var haze = Colour.Hex(HazeColour);
        var scale = 100 / shownAt;
        var shot = new Shot
        {
            Pitch = 0,
            Yaw = 0,
            Scale = scale,
            Pivot = pivot,
            Fineness = sharpness / scale,
            Light = new(Vector3.Normalize(way), Colour.Hex(SunColour), haze, haze.Shade(0.3f)),
            SelfShadows = isStrip && Way != Course.Upright,
        };
        return Photographer.Sprite(Name + name, () => stage().Node, size.X * scale, size.Y * scale, shot);
    }
}
