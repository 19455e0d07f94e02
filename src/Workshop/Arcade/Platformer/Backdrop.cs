/*
 * Keeps a sky, two far pictures and six trimmings behind the camera and shifts them as it travels.
 * Build makes the component and gives each renderer a node of its own; OnWake then places
 * everything once, and OnLate does so again after each move. Places are worked out afresh from the
 * camera's position, with nothing carried over from the last frame, so a jump of the camera does
 * no harm. An upright level goes by the camera's y, any other by its x.
 */
namespace KAVRO.Workshop;

/// <summary>
/// What lies behind a level's strip and passes more slowly, so that no two screens are alike: the sky, the far layer
/// and the trimmings. It goes with the camera. The trimmings are the same in every run.
/// </summary>
sealed class Backdrop : Component
{
    const float Depth = 30;

    /// <summary>The part of the camera's way by which a layer passes.</summary>
    const float FarPace = 0.25f;
    const float TrimmingPace = 0.6f;

    const float TrimmingSpacing = 7.5f;
    /// <summary>
    /// Six slots of 7.5 cover 45 units, well over the longer side of the screen, so a slot can
    /// change its trimming out of sight.
    /// </summary>
    const int TrimmingSlots = 6;

    /// <summary>Above the ground line, and still hidden by the ground's far edge.</summary>
    const float TrimmingFoot = 0.85f;

    const float ScreenLength = 19.6f;
    const float ScreenBreadth = 11.2f;

    /// <summary>In an upright level the sky is so much higher than the screen.</summary>
    const float SkyTravel = 40;

    /// <summary>
    /// White, so that the renderer's colour alone tints it.
    /// </summary>
    static readonly Sprite disc = Drawing.Sprite("BackdropLuminary", 400, 400, d => d
        .Fill(Shape.Circle(95), Colour.White.WithAlpha(0.6f), 200)
        .Fill(Shape.Circle(68), Colour.White.WithAlpha(0.25f), 4)
        .Fill(Shape.Circle(50), Colour.White, 2), fineness: 1.2f);

    readonly Scenery scenery;
    readonly SceneNode camera;
    readonly SpriteRenderer sky;
    readonly SpriteRenderer[] far;
    readonly SpriteRenderer[] trimmings;

    Backdrop(Scenery scenery, SceneNode camera)
    {
        this.scenery = scenery;
        this.camera = camera;
        sky = Layer(Gradient(scenery), -40);
        // Two pictures are enough: while one leaves the screen the other follows it.
        far = [Layer(scenery.Far, -20), Layer(scenery.Far, -20)];
        trimmings = [.. Enumerable.Range(0, TrimmingSlots).Select(_ => Layer(null, -10))];
    }

    bool IsUpright => scenery.Way == Scenery.Course.Upright;

    public static SceneNode Build(Scenery scenery, SceneNode camera)
    {
        var backdrop = new Backdrop(scenery, camera);
        var node = new SceneNode("Backdrop", 0, 0, Depth) { backdrop };
        // Placing goes through each renderer's Node, so all of them need one before OnWake.
        foreach (var layer in (SpriteRenderer[])[backdrop.sky, .. backdrop.far, .. backdrop.trimmings])
            node.Add(new SceneNode("Layer") { layer });
        // Without a luminary the pattern does not match and no disc is made. A disc is never moved
        // later, so it stays still on the screen.
        if (scenery.Luminary is var (x, y, size, colour))
        {
            var light = Layer(disc, -30);
            light.Colour = Colour.Hex(colour);
            node.Add(new SceneNode("Luminary", x, y) { light });
            light.Node.LocalScale = new(size);
        }
        return node;
    }

    protected override void OnWake() => OnLate();

    protected override void OnLate()
    {
        var eye = camera.Position;
        Node.Position = eye with { Z = Depth };
        var way = IsUpright ? eye.Y : eye.X;
        if (IsUpright)
        {
            var (bottom, top) = scenery.Heights;
            // At the bottom the sky is shifted up by 20 and at the top down by 20, which just uses
            // up SkyTravel; beyond the ends it stops. Top must lie above bottom.
            sky.Node.LocalPosition = new(0, (0.5f - Math.Clamp((way - bottom) / (top - bottom), 0, 1)) * SkyTravel, 0);
        }
        PlaceFar(way * FarPace);
        // Starts two slots before the one in the middle: at 0 the indices are -2 to 3, at places
        // around -15 to 22.5.
        var first = (int)MathF.Floor(way * TrimmingPace / TrimmingSpacing) - TrimmingSlots / 2 + 1;
        for (var index = first; index < first + TrimmingSlots; index++)
            PlaceTrimming(index, way * TrimmingPace, eye);
    }

    void PlaceFar(float passed)
    {
        var first = (int)MathF.Floor(passed / Scenery.FarLength);
        for (var i = 0; i < far.Length; i++)
        {
            var along = (first + i) * Scenery.FarLength - passed;
            far[i].Node.LocalPosition = IsUpright ? new(0, along, 0) : new(along, 0, 0);
            // Every other picture is mirrored sideways, so that equal edges meet. The test holds
            // for negative numbers too, as -1 % 2 is -1 and not 0.
            far[i].Node.LocalScale = new(IsUpright || (first + i) % 2 == 0 ? 1 : -1, 1, 1);
        }
    }

    void PlaceTrimming(int index, float passed, Vector3 eye)
    {
        // one to three kinds further than its neighbour: never the same twice
        var kind = Wrap(index * 2 + (Things.Vary(index, 1) < 0.5f ? 0 : 1), scenery.Trimmings.Length);
        // Strays up to 0.3 of a slot, 2.25 units, to either side, so neighbours stay at least 3
        // apart.
        var along = (index + Things.Vary(index, 2) * 0.6f - 0.3f) * TrimmingSpacing - passed;
        var side = Things.Vary(index, 3);
        var size = 0.8f + Things.Vary(index, 4) * 0.3f;
        // The remainder is taken in double before the cast, or the sway would grow jerky as the
        // clock runs on.
        var sway = MathF.Sin((float)(Clock.Now * 0.9 % Math.Tau) + index) * 0.15f;
        // An index keeps its renderer for as long as it is shown; one step of the camera's slot
        // changes only one of the six.
        var shown = trimmings[Wrap(index, TrimmingSlots)];
        shown.Sprite = scenery.TrimmingSprites[kind];
        shown.Order = -10 + Wrap(index, 2);
        shown.Node.LocalScale = new(Things.Vary(index, 5) < 0.5f ? size : -size, size, 1);
        // Upright levels put odd indices right and even ones left. What stands on the ground takes
        // off the eye's height, because this node moves with the eye.
        shown.Node.LocalPosition =
            IsUpright ? new((Wrap(index, 2) * 2 - 1) * (0.8f + side * 2.4f), along + sway, 0)
            : scenery.Trimmings[kind].Floats ? new(along, 0.6f + side * 3 + sway, 0)
            : new(along, scenery.GroundAt(eye.X + along) + TrimmingFoot - eye.Y, 0);
    }

    /// <summary>
    /// A plain % keeps the sign: -1 of 6 would be -1, but here it gives 5, a valid place in an
    /// array.
    /// </summary>
    static int Wrap(int index, int count) => (index % count + count) % count;

    static SpriteRenderer Layer(Sprite? sprite, int order) =>
        new(sprite) { SortingLayer = SortingLayer.Back, Order = order };

    static Sprite Gradient(Scenery scenery)
    {
        const int rows = 512;
        const int columns = 8;
        var colours = Miniature.Read(scenery.SkyColours);
        var picture = new Picture(scenery.Name + "Sky", columns, rows, () =>
        {
            var pixels = new Pixels(columns, rows);
            for (var i = 0; i < pixels.Bytes.Length; i++)
            {
                // Each row has 32 bytes. With three colours the last row gives 511 * 2 / 512,
                // about 1.996, so the next colour is always there; the sky needs at least two
                // colours.
                var down = i / (columns * 4) * (colours.Length - 1f) / rows;
                var colour = Colour.Lerp(colours[(int)down], colours[(int)down + 1], down % 1);
                pixels.Bytes[i] = (byte)MathF.Round(colour.ToVector()[i % 4] * 255);
            }
            return pixels;
        });
        Vector2 size = scenery.Way == Scenery.Course.Upright
            ? new(ScreenBreadth, ScreenLength + SkyTravel)
            : new(ScreenLength, ScreenBreadth);
        return new(picture.Name, picture, size * 100);
    }
}
