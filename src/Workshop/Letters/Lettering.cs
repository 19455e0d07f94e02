using System.Globalization;
using System.Runtime.CompilerServices;

namespace KAVRO.Workshop;

static partial class Letters
{
    /// <summary>Letter height, and the thickness of the pen and its dots, in the units of the table.</summary>
    const float Em = 100;
    const float Pen = 13;
    const float Dot = 16;

    /// <summary>The lower edge of a stroke that runs along the foot of the line.</summary>
    const float Foot = -Pen / 2;

    static readonly Dictionary<char, Letter> letters = Read(Strokes);

    public static readonly Typeface Face = new Sheet("Letters", letters).Build();

    static readonly Lazy<Typeface> full = new(() => WithMarked(new Sheet("AllLetters", Read(Strokes + '\n' + Rare)).Build()));

    /// <summary>Also has the letters that only some languages need: the others shall not wait for them.</summary>
    public static Typeface FullFace => full.Value;

    /// <summary>A word as a shape for pictures, in the middle; <paramref name="size"/> is the letter height.</summary>
    public static Shape Word(string text, float size)
    {
        var word = Shape.Circle(0).At(0, 30);
        var pen = 0f;
        for (var i = 0; i < text.Length; i++)
        {
            if (i > 0)
                pen += Face.Kerning.GetValueOrDefault((text[i - 1], text[i])) * Em;
            if (letters.TryGetValue(text[i], out var letter))
            {
                var shape = new Shape(letter.Distance, letter.Min, letter.Max).At(pen + Spacing.Before(letter) - letter.Min.X, 0);
                word = i == 0 ? shape : word + shape;
            }
            pen += Face.Glyphs[text[i]].Advance * Em;
        }
        return word.At(-(word.Min.X + word.Max.X) / 2, -30).Scale(size / Em);
    }

    /// <summary>The way of the pen as short straight lines; a lonely point is a dot.</summary>
    sealed class Letter
    {
        readonly Vector2[][] lines;
        public readonly Vector2 Min = new(float.MaxValue);
        public readonly Vector2 Max = new(float.MinValue);

        /// <summary>How the letter's edges push its neighbours away.</summary>
        public readonly float[] Left;
        public readonly float[] Right;

        public Letter(Vector2[][] lines)
        {
            this.lines = lines;
            foreach (var point in Points())
                (Min, Max) = (Vector2.Min(Min, point - new Vector2(Pen / 2)), Vector2.Max(Max, point + new Vector2(Pen / 2)));
            (Left, Right) = Spacing.Look(this);
        }

        /// <summary>Points along all strokes, near enough to each other to see the letter's edges.</summary>
        public IEnumerable<Vector2> Points()
        {
            foreach (var line in lines)
            {
                yield return line[0];
                for (var i = 1; i < line.Length; i++)
                {
                    var steps = MathF.Ceiling(Vector2.Distance(line[i - 1], line[i]) / 4);
                    for (var step = 1; step <= steps; step++)
                        yield return Vector2.Lerp(line[i - 1], line[i], step / steps);
                }
            }
        }

        public float Distance(Vector2 p)
        {
            var nearest = float.MaxValue;
            foreach (var line in lines)
            {
                if (line.Length == 1)
                    nearest = Math.Min(nearest, Vector2.Distance(p, line[0]) - Dot / 2);
                for (var i = 1; i < line.Length; i++)
                {
                    Vector2 a = line[i - 1], along = line[i] - a;
                    var t = Math.Clamp(Vector2.Dot(p - a, along) / along.LengthSquared(), 0, 1);
                    nearest = Math.Min(nearest, Vector2.Distance(p, a + along * t) - Pen / 2);
                }
            }
            return nearest;
        }
    }

    static Dictionary<char, Letter> Read(string strokes)
    {
        var all = new Dictionary<char, Letter>();
        foreach (var line in strokes.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = line.Split(' ', 2);
            var letter = new Letter([.. parts[1].Split(" | ").Select(Way)]);
            foreach (var name in parts[0])
                all.Add(name, letter);
        }
        return all;
    }

    static Typeface WithMarked(Typeface plain)
    {
        const float CapitalsAreHigher = 20 / Em;
        Dictionary<char, Glyph> glyphs = new(plain.Glyphs), marks = [];
        foreach (var line in Marked.Split('\n'))
        {
            var mark = plain.Glyphs[line[0]];
            var isAbove = mark.Offset.Y + mark.Size.Y / 2 > 0;
            foreach (var pair in line[1..].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                var letter = plain.Glyphs[pair[1]];
                var x = letter.Offset.X + (letter.Size.X - mark.Size.X) / 2;
                var y = mark.Offset.Y + (isAbove && char.IsUpper(pair[1]) ? CapitalsAreHigher : 0);
                glyphs.Add(pair[0], letter);
                marks.Add(pair[0], mark with { Offset = new(x, y) });
            }
        }
        return new(plain.Name, plain.Sheet, glyphs) { Slope = plain.Slope, Kerning = plain.Kerning, Marks = marks };
    }

    static Vector2[] Way(string text)
    {
        var points = text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word =>
        {
            var numbers = word.Trim('(', ')').Split(',');
            float Number(int i) => float.Parse(numbers[i], CultureInfo.InvariantCulture);
            return (Place: new Vector2(Number(0), Number(1)), Passed: word[0] == '(');
        }).ToArray();
        var way = new List<Vector2> { points[0].Place };
        for (var i = 1; i < points.Length; i++)
        {
            if (!points[i].Passed)
            {
                if (!points[i - 1].Passed)
                    way.Add(points[i].Place);
                continue;
            }
            Vector2 from = way[^1], corner = points[i].Place;
            var to = points[i + 1].Passed ? (corner + points[i + 1].Place) / 2 : points[i + 1].Place;
            // a little squarer than an ellipse: small letters look larger
            const float bow = 0.6f;
            Vector2 a = Vector2.Lerp(from, corner, bow), b = Vector2.Lerp(to, corner, bow);
            for (var step = 1; step <= 10; step++)
            {
                float t = step / 10f, u = 1 - t;
                way.Add(u * u * u * from + 3 * u * u * t * a + 3 * u * t * t * b + t * t * t * to);
            }
        }
        return [.. way];
    }

    /// <summary>
    /// Letters stand evenly when the white between any two weighs the same. Seen in thin slices, near edges push
    /// each other away more than far ones; round, slanted and open letters so move closer by themselves.
    /// </summary>
    static class Spacing
    {
        /// <summary>Between two upright strokes of small letters, and the least between any two edges.</summary>
        const float Stems = 13;
        const float Least = 9.5f;

        /// <summary>How quickly white stops to matter with its width.</summary>
        const float Reach = 13;

        const int Slices = 30;
        const int Lowest = -30;
        const int Slice = 4;

        static readonly Letter stem = letters['н'];
        static readonly float weight = Push(stem, stem).Sum * MathF.Exp(-Stems / Reach);

        /// <summary>White in front of a letter, and behind it, next to an upright stroke.</summary>
        public static float Before(Letter letter) => Math.Max(Between(stem, letter) - Stems / 2, 2);
        public static float Behind(Letter letter) => Math.Max(Between(letter, stem) - Stems / 2, 2);

        public static float Between(Letter a, Letter b)
        {
            var (sum, most) = Push(a, b);
            return Math.Max(Reach * MathF.Log(sum / weight), Least + Reach * MathF.Log(most));
        }

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        static (float Sum, float Most) Push(Letter a, Letter b)
        {
            float[] left = a.Right, right = b.Left;
            float sum = 0.02f, most = 0.02f;
            for (var i = 0; i < Slices; i++)
            {
                var push = left[i] * right[i];
                sum += push;
                most = Math.Max(most, push);
            }
            return (sum, most);
        }

        /// <summary>For each slice, how strongly the letter's edges push: 1 at the outermost, less further in.</summary>
        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        public static (float[] Left, float[] Right) Look(Letter letter)
        {
            // the stroke is taken thicker than it is, so that edges also meet a little above and below each other
            const float more = 5, thick = Pen / 2 + more;
            float[] left = new float[Slices], right = new float[Slices];
            Array.Fill(left, float.MaxValue);
            Array.Fill(right, float.MaxValue);
            foreach (var point in letter.Points())
                for (var i = Math.Max(0, (int)((point.Y - thick - Lowest) / Slice)); i < Slices; i++)
                {
                    var off = Lowest + i * Slice - point.Y;
                    if (off >= thick)
                        break;
                    var half = MathF.Sqrt(Math.Max(0, thick * thick - off * off)) - more;
                    left[i] = Math.Min(left[i], point.X - half - letter.Min.X);
                    right[i] = Math.Min(right[i], letter.Max.X - point.X - half);
                }
            return (Array.ConvertAll(left, white => MathF.Exp(-white / Reach)), Array.ConvertAll(right, white => MathF.Exp(-white / Reach)));
        }
    }

    /// <summary>All letters side by side as distances to their edges.</summary>
    sealed class Sheet
    {
        const float Slope = 4;

        /// <summary>Around each letter: as far as distances reach, and a little for a shadow to fall into.</summary>
        const float Room = Em / Slope / 2 + 6;

        /// <summary>Pixels per unit.</summary>
        const float Grain = 0.64f;
        const int Width = 1024;

        readonly string name;
        readonly Dictionary<char, Letter> letters;
        readonly Dictionary<Letter, (int X, int Y, int Width, int Height)> cells = [];
        readonly int height;

        public Sheet(string name, Dictionary<char, Letter> letters)
        {
            this.name = name;
            this.letters = letters;
            int x = 0, y = 0, row = 0;
            foreach (var letter in letters.Values.Distinct())
            {
                var size = (letter.Max - letter.Min + new Vector2(Room * 2)) * Grain;
                int wide = (int)MathF.Ceiling(size.X), high = (int)MathF.Ceiling(size.Y);
                if (x + wide > Width)
                    (x, y, row) = (0, y + row, 0);
                cells[letter] = (x, y, wide, high);
                x += wide;
                row = Math.Max(row, high);
            }
            height = y + row;
        }

        public Typeface Build()
        {
            var glyphs = new Dictionary<char, Glyph>
            {
                [' '] = new(0.26f, default, default, default),
                ['\u00a0'] = new(0.26f, default, default, default),
            };
            foreach (var (name, letter) in letters)
            {
                var cell = cells[letter];
                var before = Spacing.Before(letter);
                var size = new Vector2(cell.Width, cell.Height) / Grain;
                glyphs[name] = new((before + letter.Max.X - letter.Min.X + Spacing.Behind(letter)) / Em,
                    new Vector2(before - Room, letter.Max.Y + Room - size.Y - Foot) / Em, size / Em,
                    new(cell.X / (float)Width, cell.Y / (float)height, cell.Width / (float)Width, cell.Height / (float)height));
            }
            var kerning = new Dictionary<(char, char), float>(letters.Count * letters.Count / 2);
            foreach (var (a, left) in letters)
            {
                var behind = Spacing.Behind(left);
                foreach (var (b, right) in letters)
                {
                    var more = Math.Clamp(Spacing.Between(left, right) - behind - Spacing.Before(right), -14, 6);
                    if (MathF.Abs(more) > 1)
                        kerning[(a, b)] = more / Em;
                }
            }
            return new(name, new Picture(name, Width, height, Draw), glyphs) { Slope = Slope, Kerning = kerning };
        }

        Pixels Draw()
        {
            var pixels = new Pixels(Width, height);
            Parallel.ForEach(cells, entry =>
            {
                var (letter, cell) = entry;
                var corner = new Vector2(letter.Min.X - Room, letter.Max.Y + Room);
                for (var y = 0; y < cell.Height; y++)
                    for (var x = 0; x < cell.Width; x++)
                    {
                        var away = letter.Distance(corner + new Vector2(x + 0.5f, -y - 0.5f) / Grain);
                        var alpha = (byte)(Math.Clamp(0.5f - away / Em * Slope, 0, 1) * 255 + 0.5f);
                        pixels.Bytes.AsSpan(((cell.Y + y) * Width + cell.X + x) * 4, 4).Fill(alpha);
                    }
            });
            return pixels;
        }
    }
}
