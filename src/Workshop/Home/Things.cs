using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

/// <summary>
/// What stands on shelves and hangs on walls. Each thing stands on the origin, or hangs from it, and looks along
/// -z, to the camera. The dog is 6 units high.
/// </summary>
public static partial class Things
{
    /// <summary>A number from 0 to 1 that is always the same for the same seed.</summary>
    public static float Vary(int seed, int number = 0)
    {
        var mix = (uint)(seed * 374761393 + number * 668265263);
        mix = (mix ^ mix >> 13) * 1274126177;
        return ((mix ^ mix >> 16) & 0xFFFF) / 65536f;
    }

    /// <summary>A mirror's glass, with two soft streaks of light across it. Give it <see cref="Crayon.Glass"/>.</summary>
    internal static Clay MirrorGlass(Shape outline, float thick = 0.3f)
    {
        var middle = (outline.Min + outline.Max) / 2;
        var size = (outline.Max - outline.Min).Length();
        Clay Streak(float width, float aside) => Block(width * size, 2 * size, 2).Turn(0, 0, -35)
            .At(middle.X + aside * size, middle.Y, 0).Dye(1, 0.07f * size);
        return Join(0, Slab(outline, thick, 0.05f), Streak(0.1f, -0.08f), Streak(0.03f, 0.06f)).Unshaded().Net(0.025f * size);
    }

    static Crayon Any(int seed, int number, params Crayon[] box) => box[(int)(Vary(seed, number) * box.Length)];

    /// <summary>A plump heart of this width.</summary>
    public static Clay Heart(float width)
    {
        var half = Limb(new Vector3(-0.235f, 0.17f, 0) * width, new Vector3(-0.02f, -0.33f, 0) * width, 0.265f * width, 0.07f * width);
        return Join(width * 0.14f, half, half.Mirror()).Stretch(1, 1, 0.75f).Net(MathF.Max(width * 0.06f, 0.035f));
    }

    // --- boards

    /// <summary>A shelf of this width; its upper side is at the origin, and its back is the wall.</summary>
    public static Clay[] Shelf(float width, float depth = 1.6f, Crayon colour = Wood) =>
    [
        Block(width, 0.35f, depth, 0.13f).At(0, -0.17f, -depth / 2).In(colour),
        Limb(new(-width / 2 + 0.7f, -0.45f, -depth * 0.75f), new(-width / 2 + 0.7f, -1.2f, -0.05f), 0.13f).Twin()
            .In(DarkWood),
    ];

    public static Clay[] Books(float width, int seed)
    {
        var books = new List<Clay>();
        var x = -width / 2;
        for (var i = 0; x < width / 2 - 0.3f; i++)
        {
            float thick = 0.32f + Vary(seed, i) * 0.25f, high = 1.35f + Vary(seed, i + 50) * 0.7f;
            var colour = Any(seed, i + 99, Coral, Blue, Yellow, Teal, Violet, Leaf, Red, Pink);
            var last = x + thick > width / 2 - 0.45f;
            var book = Block(thick, high, 1.15f, 0.08f).At(0, high / 2, 0);
            books.Add((last ? book.Turn(0, 0, 14).At(x + thick / 2 + 0.3f, 0.06f, -0.75f) : book.At(x + thick / 2, 0, -0.75f)).In(colour));
            if (!last && i % 2 == 0)
                books.Add(Block(thick + 0.04f, 0.14f, 0.5f, 0.04f).At(x + thick / 2, high * 0.72f, -1.1f).In(Cream));
            x += thick + 0.03f;
        }
        return [.. books];
    }

    /// <summary>A picture on the wall; what it shows lies in its middle.</summary>
    public static Clay[] Picture(float width, float height, Crayon frame, Crayon ground, params Clay[] shows) =>
    [
        Block(width, height, 0.35f, 0.14f).At(0, 0, -0.17f).In(frame),
        Block(width - 0.5f, height - 0.5f, 0.1f, 0.04f).At(0, 0, -0.34f).In(ground),
        .. shows.At(0, 0, -0.4f),
    ];

    /// <summary>A round clock with a smiling face.</summary>
    public static Clay[] Clock(float radius, Crayon rim) =>
    [
        Drum(radius, 0.5f, round: 0.2f).Turn(90, 0, 0).At(0, 0, -0.25f).In(rim),
        Drum(radius * 0.8f, 0.2f, round: 0.05f).Turn(90, 0, 0).At(0, 0, -0.46f).In(White),
        .. Enumerable.Range(0, 12)
            .Select(i => Ball(i % 3 == 0 ? 0.09f : 0.05f).At(0, radius * 0.65f, -0.57f).Turn(0, 0, i * 30).In(Cocoa)),
        Limb(new(0, 0, -0.6f), new(0.2f * radius, 0.42f * radius, -0.6f), 0.07f).In(Cocoa),
        Limb(new(0, 0, -0.62f), new(-0.48f * radius, 0.28f * radius, -0.62f), 0.05f).In(Cocoa),
        Ball(0.11f).At(0, 0, -0.62f).In(Red),
    ];

    // --- windows

    /// <summary>Frame, cross and sill around a hole of this size; the middle of its lower edge is the origin.</summary>
    public static Clay[] Window(float width, float height, Crayon colour = White, int columns = 2, int rows = 2)
    {
        Clay Bar(float w, float h, float x, float y, float deep = 0.8f) => Block(w, h, deep, 0.16f).At(x, y, -0.1f).In(colour);
        return
        [
            Bar(0.6f, height + 0.9f, -width / 2, height / 2).Twin(),
            Bar(width + 0.9f, 0.6f, 0, height),
            Bar(width + 0.9f, 0.6f, 0, 0),
            Block(width + 1.7f, 0.36f, 1.7f, 0.15f).At(0, -0.3f, -0.55f).In(colour),
            .. Enumerable.Range(1, columns - 1)
                .Select(i => Bar(0.28f, height, -width / 2 + width * i / columns, height / 2, 0.4f)),
            .. Enumerable.Range(1, rows - 1).Select(i => Bar(width, 0.28f, 0, height * i / rows, 0.4f)),
        ];
    }

    // --- strings

    /// <summary>A string that sags between two places, with something hanging at equal steps.</summary>
    public static Clay[] Garland(Vector3 from, Vector3 to, float sag, int count, Func<int, Clay[]> hang)
    {
        Vector3 On(float t) => Vector3.Lerp(from, to, t) - new Vector3(0, sag * 4 * t * (1 - t), 0);
        return
        [
            Tube(0.06f, 0.06f, On(0), On(0.25f), On(0.5f), On(0.75f), On(1)).In(Cocoa).Net(0.09f),
            .. Enumerable.Range(0, count).SelectMany(i =>
            {
                var place = On((i + 0.5f) / count);
                return hang(i).At(place.X, place.Y, place.Z);
            }),
        ];
    }

    public static Clay[] Flag(Crayon colour, float size = 1) =>
        [Slab(Shape.Polygon(0.1f, (-0.6f, 0), (0.6f, 0), (0, -1.25f)), 0.14f).Scale(size).In(colour).Net(0.12f * size)];

    // --- green things

    /// <summary>A pot with a bush of round leaves.</summary>
    public static Clay[] Plant(int seed, Crayon pot = Brick, float size = 1) => new[]
    {
        Drum(0.5f, 1, 0.68f, 0.12f).At(0, 0.5f, 0).In(pot),
        Ring(0.68f, 0.13f).At(0, 1, 0).In(pot),
        Drum(0.56f, 0.1f).At(0, 0.98f, 0).In(Cocoa),
        Join(0.1f, [.. Enumerable.Range(0, 9).Select(i =>
        {
            float round = i * 137.5f, lean = 18 + i % 3 * 22 + Vary(seed, i) * 12, high = 1.35f - i % 3 * 0.25f;
            return Join(0.05f, Limb(default, new(0, high * 0.6f, 0), 0.05f),
                Egg(0.3f, 0.5f, 0.12f).At(0, high, 0)).Turn(lean, 0, 0).Turn(0, round, 0).At(0, 0.95f, 0);
        })]).In(seed % 2 == 0 ? Leaf : DarkLeaf).Net(0.11f),
    }.Scale(size);

    /// <summary>Hangs from its string at the origin, with tendrils that fall over the rim.</summary>
    public static Clay[] HangingPlant(int seed, Crayon pot = Cream) =>
    [
        Limb(new(-0.7f, -1.9f, 0), new(0, 0, 0), 0.05f).Twin().In(Cocoa),
        Drum(0.45f, 0.9f, 0.75f, 0.2f).At(0, -2.2f, 0).In(pot),
        Join(0.12f, [.. Enumerable.Range(0, 7)
            .Select(i => Ball(0.42f).At((Vary(seed, i) - 0.5f) * 1.3f, -1.65f + Vary(seed, i + 9) * 0.25f,
                (Vary(seed, i + 20) - 0.5f) * 0.9f))]).In(Leaf).Net(0.12f),
        .. Enumerable.Range(0, 5).Select(i =>
        {
            float x = (i - 2) * 0.38f, length = 1 + Vary(seed, i + 40) * 1.6f;
            return Join(0.06f, [Tube(0.06f, 0.05f, new(x * 0.8f, -1.7f, -0.3f), new(x * 1.3f, -2, -0.75f), new(x * 1.4f, -2 - length, -0.7f)),
                .. Enumerable.Range(0, 4)
                    .Select(k => Egg(0.19f, 0.25f, 0.1f).Turn(0, 0, k % 2 * 80 - 40).At(x * 1.37f + (k % 2 - 0.5f) * 0.16f, -2 - length * k / 3.1f, -0.72f))])
                .In(i % 2 == 0 ? Leaf : DarkLeaf).Net(0.1f);
        }),
    ];

    // --- kitchen

    /// <summary>A jar with a lid, filled with something of a colour.</summary>
    public static Clay[] Jar(Crayon filling, float height = 1.2f, Crayon lid = Wood) =>
    [
        Drum(0.46f, height, round: 0.14f).At(0, height / 2, 0).In(filling),
        Drum(0.42f, 0.26f, round: 0.08f).At(0, height + 0.1f, 0).In(lid),
        Block(0.5f, 0.42f, 0.1f, 0.04f).At(0, height * 0.5f, -0.46f).In(Cream),
    ];

    public static Clay[] Bottle(Crayon colour, float height = 1.5f) =>
    [
        Join(0.15f,
            Drum(0.36f, height * 0.68f, round: 0.14f).At(0, height * 0.34f, 0),
            Drum(0.14f, height * 0.4f).At(0, height * 0.8f, 0)).In(colour).Net(0.1f),
        Drum(0.17f, 0.2f, round: 0.06f).At(0, height + 0.05f, 0).In(Brass),
    ];

    public static Clay[] Cup(Crayon colour) =>
    [
        Lathe(Shape.Curve(0.12f, (0, 0.06f), (0.3f, 0.06f), (0.4f, 0.25f), (0.42f, 0.75f))).In(colour).Net(0.07f),
        Ring(0.24f, 0.08f).Turn(90, 0, 0).At(0.55f, 0.42f, 0).In(colour).Net(0.07f),
    ];

    /// <summary>A plate that leans against the wall.</summary>
    public static Clay[] StandingPlate(Crayon colour, Crayon middle) =>
    [
        Drum(0.85f, 0.16f, 0.7f, 0.07f).Turn(-78, 0, 0).At(0, 0.82f, -0.3f).In(colour).Net(0.06f),
        Drum(0.5f, 0.1f, round: 0.04f).Turn(-78, 0, 0).At(0, 0.82f, -0.4f).In(middle).Net(0.05f),
    ];

    public static Clay[] CookingPot(Crayon colour) =>
    [
        Drum(0.85f, 1.1f, 0.9f, 0.2f).At(0, 0.55f, 0).In(colour),
        Drum(0.95f, 0.22f, round: 0.1f).At(0, 1.18f, 0).In(colour),
        Ball(0.2f).At(0, 1.42f, 0).In(Cream),
        Limb(new(-1.1f, 0.85f, 0), new(-0.8f, 0.85f, 0), 0.13f).Twin().In(Cream),
    ];

    public static Clay[] Kettle(Crayon colour) =>
    [
        Join(0.15f,
            Drum(0.8f, 1.1f, 0.55f, 0.3f).At(0, 0.55f, 0),
            Limb(new(0.6f, 0.5f, 0), new(1.15f, 1, 0), 0.2f, 0.13f)).In(colour).Net(0.12f),
        Ball(0.16f).At(0, 1.2f, 0).In(Cocoa),
        Tube(0.09f, 0.09f, new(-0.5f, 1, 0), new(-0.35f, 1.65f, 0), new(0.35f, 1.65f, 0), new(0.5f, 1, 0)).In(Cocoa)
            .Net(0.1f),
    ];

    /// <summary>Hangs from a hook at the origin.</summary>
    public static Clay[] Pan(Crayon colour, float radius = 0.75f) =>
    [
        Limb(new(0, -0.1f, -0.2f), new(0, -1, -0.2f), 0.11f).In(Cocoa),
        Drum(radius, 0.36f, radius * 0.9f, 0.1f).Turn(90, 0, 0).At(0, -1 - radius, -0.25f).In(colour),
        Drum(radius * 0.78f, 0.1f, round: 0.04f).Turn(90, 0, 0).At(0, -1 - radius, -0.42f).In(Cocoa),
    ];

    /// <summary>Hangs from a hook: a plait of onions.</summary>
    public static Clay[] Onions(int count = 5) =>
    [
        Limb(new(0, 0, -0.2f), new(0, -count * 0.5f, -0.2f), 0.08f).In(Yellow),
        .. Enumerable.Range(0, count)
            .Select(i => Join(0.08f, Ball(0.33f), Limb(default, new(0, 0.42f, 0), 0.12f, 0.05f))
                .At((i % 2 - 0.5f) * 0.42f, -0.5f - i * 0.46f, -0.35f).In(i % 3 == 1 ? Coral : Orange).Net(0.1f)),
    ];

    /// <summary>A lamp on a cord from the ceiling, this far down.</summary>
    public static Clay[] Pendant(float length, Crayon shade, float size = 1) =>
    [
        Limb(new(0, 0, 0), new(0, -length, 0), 0.07f).In(Cocoa),
        .. new[]
        {
            Lathe(Shape.Curve(0.16f, (0.15f, 0.1f), (0.9f, -0.35f), (1.45f, -1.15f))).In(shade).Net(0.075f),
            Ball(0.5f).At(0, -0.85f, 0).In(Yellow),
            Drum(0.28f, 0.4f, 0.18f).At(0, 0.15f, 0).In(Brass),
        }.Scale(size).At(0, -length, 0),
    ];
}
