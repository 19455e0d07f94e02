using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>
/// Short effects drawn frame by frame, by name. All are white to light grey, so that a tint can make them gold, red
/// or leaf green. One that loops ends where it begins.
/// </summary>
public static class FlipBooks
{
    const int Size = 128;

    static readonly (Colour Top, Colour Bottom) clay = (Colour.White, Colour.Hex("D3D3DA"));

    static readonly Dictionary<string, Sprite[]> books = new()
    {
        ["light_1"] = Book("light_1", 20, Light),
        ["explosion_1"] = Book("explosion_1", 16, Leaves),
        ["flare_1"] = Book("flare_1", 20, Flare),
        ["Firework1"] = Book("Firework1", 24, Firework, fineness: 2),
        ["IsometricArea2"] = Book("IsometricArea2", 24, Target, fineness: 2),
        ["Modifier3"] = Book("Modifier3", 30, Stardust),
        ["firework_1"] = Book("firework_1", 20, (d, t) => Snow(d, t, 9, 40)),
        ["explosion_2"] = Book("explosion_2", 16, Stones),
        ["ice_1"] = Book("ice_1", 20, Ice),
        ["sparkle_1"] = Book("sparkle_1", 20, Sparkles),
        ["sparkle_2"] = Book("sparkle_2", 20, Orb),
        ["firework_2"] = Book("firework_2", 20, (d, t) => Snow(d, t, 14, 54)),
        ["cloud_explosion"] = Book("cloud_explosion", 16, Cloud, fineness: 2),
        ["magic_flash"] = Book("magic_flash", 40, Flash),
    };

    public static IEnumerable<string> Names => books.Keys;

    /// <summary>The frames in playing order, or none.</summary>
    public static Sprite[]? Get(string name) => books.GetValueOrDefault(name);

    /// <summary>Draws each frame at its moment, from 0 up to (but not including) 1, on one sheet.</summary>
    /// <param name="shown">The nominal size of a frame, where it is not the size that it is drawn at.</param>
    internal static Sprite[] Book(string name, int frames, Action<Drawing, float> draw, int fineness = 1, Vector2? shown = null)
    {
        // with eight, two sheets and their borders would just not fit side by side on a page of the atlas
        const int columns = 7;
        var rows = (frames + columns - 1) / columns;
        var cell = Size * fineness;
        var sheet = new Picture(name, columns * cell, rows * cell, 
            () => Sheet(columns, rows, Size, fineness, frames, (d, i) => draw(d, i / (float)frames)));
        return Sprite.Frames(name, sheet, columns, rows, frames, shown ?? new(Size, Size));
    }

    /// <summary>Draws equal cells, row by row from the upper left.</summary>
    internal static Pixels Sheet(int columns, int rows, int size, float fineness, int count, Action<Drawing, int> draw)
    {
        var cell = (int)(size * fineness);
        var all = new Pixels(columns * cell, rows * cell);
        Parallel.For(0, count, i =>
        {
            var drawing = new Drawing(size, size, fineness);
            draw(drawing, i);
            var bytes = drawing.Finish().Bytes;
            for (var y = 0; y < cell; y++)
                bytes.AsSpan(y * cell * 4, cell * 4).CopyTo(all.Bytes.AsSpan(((i / columns * cell + y) * all.Width + i % columns * cell) * 4));
        });
        return all;
    }

    // ---- what the effects are made of

    internal static Colour White(float strength) => Colour.White.WithAlpha(Math.Clamp(strength, 0, 1));

    static void Glow(Drawing d, Vector2 at, float radius, float strength) =>
        d.Fill(Circle(radius / 2).At(at.X, at.Y), White(strength), radius);

    /// <summary>A star of four thin arms that glows.</summary>
    internal static void Twinkle(Drawing d, Vector2 at, float radius, float strength = 1, float turn = 0)
    {
        if (radius < 1.5f)
            return;
        Glow(d, at, radius * 0.75f, strength * 0.45f);
        d.Fill(Star(4, radius, radius * 0.17f, 0).Turn(turn).At(at.X, at.Y), White(strength), 1.2f);
        d.Fill(Circle(radius * 0.2f).At(at.X, at.Y), White(strength), 1.5f);
    }

    internal static Vector2 Way(float degrees, float length = 1) =>
        new Vector2(MathF.Cos(degrees * MathF.PI / 180), MathF.Sin(degrees * MathF.PI / 180)) * length;

    /// <summary>Quick at first, then slower and slower.</summary>
    internal static float Out(float t) => 1 - MathF.Pow(1 - Math.Clamp(t, 0, 1), 3);

    /// <summary>Up and down again within the time.</summary>
    internal static float Arch(float t) => MathF.Sin(Math.Clamp(t, 0, 1) * MathF.PI);

    /// <summary>A number from 0 to 1 that belongs to one piece of an effect.</summary>
    internal static float Lot(int piece, int kind = 0)
    {
        var wild = MathF.Sin(piece * 12.9898f + kind * 78.233f + 1) * 43758.547f;
        return wild - MathF.Floor(wild);
    }

    /// <summary>A cloud of soft balls that swells, drifts apart, and shrinks to nothing, ball by ball.</summary>
    static void Puffs(Drawing d, float t, int count, float reach, float size, float fall = 0)
    {
        var balls = new List<Shape>();
        for (var i = count - 1; i >= 0; i--)
        {
            var age = Math.Clamp(t * 1.25f - 0.25f * Lot(i, 1), 0, 1);
            var radius = size * (0.75f + 0.5f * Lot(i, 2)) * Out(t * 5 + 0.35f) * MathF.Sqrt(1 - age);
            var at = Way(i * 137.5f, reach * MathF.Sqrt((i + 0.2f) / count) * Out(t * 1.1f + 0.08f)) - new Vector2(0, fall * t * t);
            if (radius > 0.8f)
                balls.Add(Circle(radius).At(at.X, at.Y));
        }
        foreach (var ball in balls)
            d.Fill(ball.Grow(1.3f), Colour.Hex("B9B9C6"));
        foreach (var ball in balls)
            d.Clay(ball, clay, line: 0, rim: 0.8f);
    }

    // ---- the effects

    /// <summary>A ring of light whose rays open, turn a little, and close.</summary>
    static void Light(Drawing d, float t)
    {
        var open = Arch(t + 0.03f);
        // the middle stays clear for what it shines on
        var clear = 22 + 8 * Out(t);
        for (var i = 0; i < 12; i++)
        {
            var from = Way(i * 30 + t * 40, clear + 6);
            var to = Way(i * 30 + t * 40, clear + 7 + (i % 2 == 0 ? 24 : 14) * open);
            d.Fill(Line(from.X, from.Y, to.X, to.Y, 6 * open, 1.5f), White(0.9f * open), 2);
        }
        d.Fill(Circle(clear).Ring(3), White(0.8f * open), 3);
        for (var i = 0; i < 6; i++)
            Twinkle(d, Way(i * 60 + 15 + 30 * t, 32 + 20 * Out(t)), 9 * Arch(t * 1.3f - 0.25f * Lot(i)));
    }

    /// <summary>Dust and leaves that fly out of a bush.</summary>
    static void Leaves(Drawing d, float t)
    {
        Puffs(d, t, 10, 34, 15);
        for (var i = 0; i < 10; i++)
        {
            var at = Way(i * 36 + 20, 14 + (26 + 20 * Lot(i)) * Out(t)) + new Vector2(0, 18 * t - 40 * t * t);
            var size = (10 + 5 * Lot(i, 1)) * Math.Min(1, (1 - t) * 2.5f);
            var leaf = Circle(size).At(0, size * 0.62f) & Circle(size).At(0, -size * 0.62f);
            d.Clay(leaf.Turn(i * 70 + 260 * t * (i % 2 * 2 - 1)).At(at.X, at.Y), (Colour.White, Colour.Hex("C4C4CC")), line: 1.2f, lineColour: Colour.Hex("A9A9B4"));
        }
    }

    /// <summary>Splinters of rock that burst, turn and fall, with a little dust.</summary>
    static void Stones(Drawing d, float t)
    {
        Puffs(d, t, 9, 36, 11);
        for (var i = 0; i < 11; i++)
        {
            var at = Way(i * 33 + 8, 6 + (22 + 30 * Lot(i)) * Out(t)) + new Vector2(0, 22 * t - 54 * t * t);
            var r = (6 + 7 * Lot(i, 1)) * Math.Min(1, (1 - t) * 3);
            if (r < 1)
                continue;
            var stone = Polygon(0.15f, (1, 0.2f), (0.3f, 0.9f), (-0.7f, 0.6f), (-0.9f, -0.4f), (0.1f, -0.85f)).Scale(r);
            d.Clay(stone.Turn(i * 50 + 300 * t * (i % 2 * 2 - 1)).At(at.X, at.Y),
                (Colour.Hex("F4F4F6"), Colour.Hex("B4B4BE")), line: 1.3f, lineColour: Colour.Hex("8E8E9A"));
        }
    }

    /// <summary>One star that breathes. Loops.</summary>
    static void Flare(Drawing d, float t)
    {
        var breath = 0.72f + 0.28f * MathF.Cos(t * MathF.Tau);
        Glow(d, default, 52 * breath, 0.4f);
        Twinkle(d, default, 30 * (1.55f - breath), 0.55f, 45);
        Twinkle(d, default, 58 * breath);
    }

    /// <summary>A round firework: two rings of sparks with tails, then glitter.</summary>
    static void Firework(Drawing d, float t)
    {
        Glow(d, default, 44 * Arch(t * 3 + 0.35f), 0.9f);
        for (var i = 0; i < 26; i++)
        {
            var outer = i < 16;
            var angle = outer ? i * 22.5f : i * 36 + 18;
            var reach = outer ? 56 : 34;
            var fall = new Vector2(0, -12 * t * t);
            var head = Way(angle, reach * Out(t * 1.15f)) + fall;
            var tail = Way(angle, reach * Out(t * 1.15f - 0.16f)) + fall;
            var strength = Math.Clamp(2.1f - t * 2.4f, 0, 1);
            d.Fill(Line(tail.X, tail.Y, head.X, head.Y, 2, 7), White(strength), 1);
            if (t < 0.8f)
                d.Fill(Circle(4.6f).At(head.X, head.Y), White(strength), 1);
            if (outer && t > 0.42f)
                Twinkle(d, Way(angle + 11, 50 * Lot(i, 2) + 8) + fall, 8 * Arch((t - 0.42f) / 0.58f * 1.5f - 0.5f * Lot(i)));
        }
    }

    /// <summary>The edge of a tile to tap, seen from above, and rings that open within it. Loops; played backwards they close in.</summary>
    static void Target(Drawing d, float t)
    {
        var diamond = Box(84, 84, 20).Turn(45);
        d.Fill(diamond, White(0.32f), 2);
        d.Fill(diamond.Ring(11).At(0, -1), Palette.Outline.WithAlpha(0.9f));
        d.Fill(diamond.Ring(6), White(1));
        for (var ring = 0; ring < 2; ring++)
        {
            var far = (t + ring * 0.5f) % 1;
            d.Fill(diamond.Scale(0.15f + 0.8f * far).Ring(5), White(0.8f * Arch(far)), 2);
        }
    }

    /// <summary>Small stars that drift along a track. Goes round within the frames 9 to 29.</summary>
    static void Stardust(Drawing d, float t)
    {
        var turn = (t * 30 - 9) / 21;
        d.Fill(Box(34, 96, 17), White(0.2f), 34);
        for (var i = 0; i < 11; i++)
        {
            var along = (i / 11f + turn + 1) % 1;
            var at = new Vector2(i * 4 % 11 * 8 - 40, 56 - 112 * along);
            if (i % 3 == 0)
                d.Fill(Star(5, 11 * Arch(along), 5.5f * Arch(along), 0.5f).Turn(turn * 72 + i * 20).At(at.X, at.Y),
                    White(Arch(along) * 1.6f), 1.2f);
            else
                Twinkle(d, at, 11 * Arch(along), Arch(along) * 1.5f);
        }
    }

    /// <summary>A snowball bursts: soft lumps, crumbs, and flakes that stay in the air.</summary>
    static void Snow(Drawing d, float t, int lumps, float reach)
    {
        Puffs(d, t, lumps, reach * 0.8f, reach * 0.3f, fall: 16);
        for (var i = 0; i < lumps * 2; i++)
        {
            var at = Way(i * 360f / lumps / 2 + 4, 5 + reach * 1.05f * Out(t) * (0.6f + 0.4f * Lot(i, 3))) + new Vector2(0, -22 * t * t);
            if (i % 3 > 0)
                d.Fill(Circle(1 + 2.6f * Lot(i, 1) * (1 - t)).At(at.X, at.Y), White(1.6f - 1.6f * t), 1);
            else
                Flake(d, at, 8 * Arch(t), i * 25 + 60 * t);
        }
    }

    static void Flake(Drawing d, Vector2 at, float radius, float turn)
    {
        if (radius <= 2)
            return;
        var arm = Line(0, 0, 0, radius, 1.4f) + Line(0, radius * 0.55f, radius * 0.3f, radius * 0.85f, 1.1f).Mirror();
        d.Fill(arm.Around(6).Turn(turn).At(at.X, at.Y), White(0.95f), 1);
    }

    /// <summary>Crystals shoot out of a cold breath and melt.</summary>
    static void Ice(Drawing d, float t)
    {
        Glow(d, default, 54 * Arch(t * 0.8f + 0.15f), 0.5f);
        for (var i = 0; i < 9; i++)
        {
            var grown = Out(t * 3 - 0.3f * Lot(i)) * Math.Min(1, (1 - t) * 2.2f);
            if (grown < 0.08f)
                continue;
            var (length, width) = ((28 + 20 * Lot(i, 1)) * grown, (5 + 3.5f * Lot(i, 2)) * grown);
            var out_ = 6 + 8 * t;
            var whole = Polygon(0.6f, (out_, 0), (out_ + length * 0.7f, width), (out_ + length, 0), (out_ + length * 0.7f, -width));
            var lit = Polygon(0, (out_, 0), (out_ + length * 0.7f, width), (out_ + length, 0));
            d.Clay(whole.Turn(i * 40 + 10), (Colour.Hex("E6E6EE"), Colour.Hex("C2C2D0")), line: 1.1f, lineColour: Colour.Hex("A6A6B8"));
            d.Fill(lit.Turn(i * 40 + 10), White(0.8f), 1);
        }
        for (var i = 0; i < 8; i++)
            Flake(d, Way(i * 45 + 30, 18 + 40 * Out(t)), 9 * Arch(t * 1.2f - 0.2f * Lot(i)), 80 * t + i * 20);
    }

    /// <summary>A handful of stars thrown into the air.</summary>
    static void Sparkles(Drawing d, float t)
    {
        Glow(d, default, 46 * Arch(t * 1.8f + 0.2f), 0.8f);
        for (var i = 0; i < 12; i++)
        {
            var life = Math.Clamp(t * 1.35f - 0.35f * Lot(i), 0, 1);
            var at = Way(i * 137.5f, 6 + 48 * Out(t) * MathF.Sqrt((i + 0.5f) / 12)) + new Vector2(0, 10 * t - 20 * t * t);
            Twinkle(d, at, (6 + 13 * Lot(i, 2)) * Arch(life), 1, 30 * t);
        }
    }

    /// <summary>A ball of light with sparks that circle it. Loops.</summary>
    static void Orb(Drawing d, float t)
    {
        Glow(d, default, 62, 0.55f + 0.1f * MathF.Cos(t * MathF.Tau));
        void Circling(bool behind)
        {
            for (var i = 0; i < 8; i++)
            {
                var angle = t * 360 + i * 45;
                var way = Way(angle);
                if (way.Y > 0 == behind)
                {
                    var lean = Way(i % 2 == 0 ? 28 : -28);
                    var (x, y) = (way.X * 47, way.Y * 15);
                    Twinkle(d, new(x * lean.X - y * lean.Y, x * lean.Y + y * lean.X), 11 - 4 * way.Y, behind ? 0.7f : 1);
                }
            }
        }
        Circling(behind: true);
        d.Clay(Circle(27 + MathF.Cos(t * MathF.Tau)), (Colour.White, Colour.Hex("CFCFE0")), line: 0, rim: 0.8f, gloss: 0.4f);
        Circling(behind: false);
    }

    /// <summary>A cloud that pops into small clouds.</summary>
    static void Cloud(Drawing d, float t)
    {
        Puffs(d, t, 13, 42, 16);
        for (var i = 0; i < 9; i++)
        {
            var at = Way(i * 40 + 20, 20 + (30 + 12 * Lot(i)) * Out(t));
            d.Clay(Circle(0.5f + (2 + 2.5f * Lot(i, 1)) * Arch(t * 0.9f + 0.1f)).At(at.X, at.Y), clay, line: 0);
        }
    }

    /// <summary>Something magic wakes in the grass: a ring of light opens, stars rise in it, and it sleeps again.</summary>
    static void Flash(Drawing d, float t)
    {
        var open = Arch(t * 0.97f + 0.03f);
        Glow(d, default, 50 * open, 0.5f * open);
        d.Fill(Circle(14 + 34 * Out(t)).Ring(4 * open), White(0.55f * open), 5);
        for (var i = 0; i < 9; i++)
        {
            var life = Math.Clamp(t * 1.6f - 0.6f * Lot(i), 0, 1);
            Twinkle(d, Way(i * 80 + 70 * t, 12 + 36 * Lot(i, 1)), (9 + 8 * Lot(i, 2)) * Arch(life), 1, 45 * life);
        }
        Twinkle(d, default, 30 * Arch(t * 1.4f - 0.1f), 1, 20 * t);
    }
}
