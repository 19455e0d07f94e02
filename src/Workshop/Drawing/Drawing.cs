namespace KAVRO.Workshop;

/// <summary>
/// A picture made of shapes, painted one over the other like cut-outs of soft clay. The middle is (0, 0),
/// y goes up, and lengths are units of the sprite. An icon is a few lines, from back to front:
/// <code>
/// using static KAVRO.Workshop.Shape;
///
/// static readonly Sprite Snowman = Drawing.Sprite("Snowman", 128, 128, d => d
///     .Shadow(Circle(36).At(0, -20))                              // soft and dark, a little lower
///     .Clay(Circle(36).At(0, -20) + Circle(24).At(0, 30), Palette.Plate) // outline, gradient, light from above
///     .Fill(Circle(4).At(9, 34).Mirror(), Palette.Outline)        // a detail: colour alone, here on both sides
///     .Fill(Arc(12, 200, 340, 4).At(0, 32), Palette.Outline));    // a smile, 4 thick, from 200 to 340 degrees
/// </code>
/// Shapes are joined with +, cut with -, kept to another with &amp;, and placed with At, Turn, Scale, Mirror.
/// Clay draws its outline around the shape, outside its edge: leave room for it.
/// </summary>
public sealed partial class Drawing
{
    readonly int columns;
    readonly int rows;
    readonly float fineness;
    readonly Vector4[] paint;

    /// <summary>A picture of this many units, with <paramref name="fineness"/> pixels to the unit.</summary>
    public Drawing(float width, float height, float fineness = 2)
    {
        (columns, rows) = PixelSize(width, height, fineness);
        this.fineness = fineness;
        paint = new Vector4[columns * rows];
    }

    /// <summary>All outlines are multiplied by it: below 1 for a picture that is shown larger than it is drawn.</summary>
    public float Pen { get; set; } = 1;

    static (int Width, int Height) PixelSize(float width, float height, float fineness) =>
        ((int)MathF.Ceiling(width * fineness), (int)MathF.Ceiling(height * fineness));

    /// <summary>A sprite whose pixels are drawn when they are first needed.</summary>
    public static Sprite Sprite(string name, float width, float height, Func<Drawing, Drawing> draw, float fineness = 2,
        Border border = default, float beyond = 0, Vector2? pivot = null)
    {
        var (columns, rows) = PixelSize(width, height, fineness);
        var picture = new Picture(name, columns, rows, () => draw(new(width, height, fineness)).Finish());
        return new(name, picture, new(width, height)) { Border = border, Beyond = beyond, Pivot = pivot ?? new(0.5f, 0.5f) };
    }

    /// <summary>A thing: brown outline, gradient from top to bottom, light along the upper edge, shade along the lower.</summary>
    /// <param name="shape">The outline runs around it, outside its edge.</param>
    /// <param name="colours">At its top and its bottom.</param>
    /// <param name="line">Thickness of the outline.</param>
    /// <param name="rim">Strength of the light inside the upper edge, 0 to 1; below 0 the shape is a hollow.</param>
    /// <param name="gloss">Strength of a wet crescent of light below that edge, 0 to 1.</param>
    /// <param name="lineColour">Brown if not given.</param>
    public Drawing Clay(Shape shape, (Colour Top, Colour Bottom) colours, float line = 5, float rim = 0.55f, float gloss = 0,
        Colour? lineColour = null)
    {
        line *= Pen;
        var field = new Field(this, shape, line + Band);
        if (line > 0)
        {
            var brown = lineColour ?? Palette.Outline;
            field.Each((x, y, away) => Put(x, y, brown, Cover(away - line)));
        }
        if (plump && rim > 0)
            return Swell(field, shape, colours, gloss);
        field.Each((x, y, away) =>
        {
            var cover = Cover(away);
            if (cover <= 0)
                return;
            var colour = Between(shape, colours, y);
            var edge = Smooth(1 + away / Band) * field.Slope(x, y) * rim;
            colour = edge > 0 ? Light(colour, edge) : Colour.Lerp(colour, colour * colour, -edge * 0.8f);
            // the crescent: well inside the shape, but not inside the same shape moved down
            if (gloss > 0 && away < -Band)
                colour = Light(colour, gloss * Smooth((-away - Band) / 3) * Smooth((field.Away(x, y, up: Band * 1.6f) + Band * 1.2f) / 3));
            Put(x, y, colour, cover);
        });
        return this;
    }

    /// <summary>A thing of one colour, a little lighter at the top than at the bottom.</summary>
    public Drawing Clay(Shape shape, Colour colour, float line = 5, float rim = 0.55f, float gloss = 0, Colour? lineColour = null) =>
        Clay(shape, (colour.Shade(0.14f), colour.Shade(-0.08f)), line, rim, gloss, lineColour);

    /// <summary>A detail without outline and light. <paramref name="soft"/> is the width over which its edge fades.</summary>
    public Drawing Fill(Shape shape, (Colour Top, Colour Bottom) colours, float soft = 0)
    {
        new Field(this, shape, soft / 2).Each((x, y, away) =>
            Put(x, y, Between(shape, colours, y), soft > 0 ? Smooth(0.5f - away / soft) : Cover(away)));
        return this;
    }

    public Drawing Fill(Shape shape, Colour colour, float soft = 0) => Fill(shape, (colour, colour), soft);

    /// <summary>The soft shadow that an outlined thing of this shape casts on what lies behind it.</summary>
    public Drawing Shadow(Shape shape, float down = 6, float soft = 12, float strength = 0.4f) =>
        Fill(shape.Grow(3).At(0, -down), Palette.Outline.WithAlpha(strength), soft);

    /// <summary>Another picture within this one; <paramref name="size"/> is its longer side.</summary>
    public Drawing Put(Sprite sprite, float x, float y, float size)
    {
        var from = sprite.Picture.MakeNow();
        var step = Math.Max(sprite.Size.X, sprite.Size.Y) / size * from.Width / sprite.Size.X / fineness; // of its pixels to one of ours
        Vector2 half = new Vector2(from.Width, from.Height) / step / 2, middle = new(columns / 2f + x * fineness, rows / 2f - y * fineness);
        for (var row = Math.Max(0, (int)(middle.Y - half.Y)); row < Math.Min(rows, middle.Y + half.Y); row++)
            for (var column = Math.Max(0, (int)(middle.X - half.X)); column < Math.Min(columns, middle.X + half.X); column++)
            {
                // four samples to a pixel: enough down to a quarter of the size
                var colour = Vector4.Zero;
                for (var i = 0; i < 4; i++)
                    colour += from.Between((new Vector2(column + 0.25f + (i & 1) * 0.5f, row + 0.25f + i / 2 * 0.5f) - middle + half) * step) / 4;
                ref var under = ref paint[row * columns + column];
                under = colour + under * (1 - colour.W);
            }
        return this;
    }

    /// <summary>Width of the band along an edge that catches light or lies in shade.</summary>
    const float Band = 7;

    public Pixels Finish()
    {
        var pixels = new Pixels(columns, rows);
        for (var i = 0; i < paint.Length; i++)
        {
            var colour = Vector4.Clamp(paint[i], Vector4.Zero, Vector4.One) * 255;
            for (var part = 0; part < 4; part++)
                pixels.Bytes[i * 4 + part] = (byte)(colour[part] + 0.5f);
        }
        return pixels;
    }

    float Cover(float away) => Math.Clamp(0.5f - away * fineness, 0, 1);

    Colour Between(Shape shape, (Colour Top, Colour Bottom) colours, int row) =>
        Colour.Lerp(colours.Bottom, colours.Top, (Place(0, row).Y - shape.Min.Y) / Math.Max(0.01f, shape.Max.Y - shape.Min.Y));

    static Colour Light(Colour colour, float amount) => Colour.Lerp(colour, Colour.White.WithAlpha(colour.A), amount);

    void Put(int x, int y, Colour colour, float cover)
    {
        var alpha = colour.A * cover;
        ref var under = ref paint[y * columns + x];
        under = new Vector4(colour.R * alpha, colour.G * alpha, colour.B * alpha, alpha) + under * (1 - alpha);
    }

    Vector2 Place(int column, int row) => new((column + 0.5f - columns / 2f) / fineness, (rows / 2f - row - 0.5f) / fineness);

    static float Smooth(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>
    /// True distances around one shape. Joined, cut and stretched shapes know well where their edge is, but not
    /// how far it is: so each cell looks up the nearest point of the edge through its neighbours.
    /// </summary>
    sealed partial class Field
    {
        /// <summary>Side of the blocks that are looked at as a whole, in pixels.</summary>
        const int Block = 8;

        readonly Drawing drawing;
        readonly int left;
        readonly int top;
        readonly int width;
        readonly int height;
        readonly float[] away;

        /// <param name="reach">How far from the shape something is painted; 0 is enough to find the edge itself.</param>
        public Field(Drawing drawing, Shape shape, float reach)
        {
            this.drawing = drawing;
            var beyond = (int)MathF.Ceiling(reach * drawing.fineness) + 2;
            int Column(float x, int more) => Math.Clamp((int)MathF.Floor(x * drawing.fineness + drawing.columns / 2f) + more, -beyond, drawing.columns + beyond);
            int Row(float y, int more) => Math.Clamp((int)MathF.Floor(drawing.rows / 2f - y * drawing.fineness) + more, -beyond, drawing.rows + beyond);
            (left, top) = (Column(shape.Min.X, -beyond), Row(shape.Max.Y, -beyond));
            (width, height) = (Math.Max(0, Column(shape.Max.X, beyond) - left), Math.Max(0, Row(shape.Min.Y, beyond) - top));
            away = new float[width * height];
            Parallel.For(0, (height + Block - 1) / Block, row => Look(shape, row * Block));
            if (reach > 0)
                Measure();
            else
                Sharpen();
        }

        /// <summary>
        /// A row of blocks. Far from the edge only the side matters, and a block whose corners are all far off on one side
        /// lies there as a whole.
        /// </summary>
        void Look(Shape shape, int y)
        {
            float At(int x, int y) => shape.Distance(drawing.Place(left + x, top + y));
            var far = 1.25f * Block / drawing.fineness;
            var bottom = Math.Min(y + Block, height);
            var (upper, lower) = (At(0, y), At(0, y + Block));
            for (var x = 0; x < width; x += Block)
            {
                var (upperLeft, lowerLeft) = (upper, lower);
                (upper, lower) = (At(x + Block, y), At(x + Block, y + Block));
                var right = Math.Min(x + Block, width);
                var isOutside = Math.Min(Math.Min(upperLeft, lowerLeft), Math.Min(upper, lower)) > far;
                var isInside = Math.Max(Math.Max(upperLeft, lowerLeft), Math.Max(upper, lower)) < -far;
                for (var row = y; row < bottom; row++)
                    if (isOutside || isInside)
                        away.AsSpan(row * width + x, right - x).Fill(upperLeft);
                    else
                        for (var column = x; column < right; column++)
                            away[row * width + column] = At(column, row);
            }
        }

        public void Each(Action<int, int, float> paint)
        {
            int right = Math.Min(left + width, drawing.columns), bottom = Math.Min(top + height, drawing.rows);
            Parallel.For(Math.Max(0, top), Math.Max(Math.Max(0, top), bottom), y =>
            {
                for (var x = Math.Max(0, left); x < right; x++)
                    paint(x, y, away[(y - top) * width + x - left]);
            });
        }

        public float Away(int x, int y, float up) =>
            away[Math.Max(0, y - top - (int)(up * drawing.fineness)) * width + x - left];

        /// <summary>1 where the way out leads straight up, -1 where it leads down.</summary>
        public float Slope(int x, int y)
        {
            var at = (y - top) * width + x - left;
            return x <= left || x >= left + width - 1 || y <= top || y >= top + height - 1 ? 0
                : Math.Clamp((away[at - width] - away[at + width]) * drawing.fineness / 2, -1, 1);
        }

        /// <summary>Sets right how quickly distances change across the edge, and only there.</summary>
        void Sharpen()
        {
            var rough = (float[])away.Clone();
            for (var y = 1; y < height - 1; y++)
                for (var x = 1; x < width - 1; x++)
                {
                    var i = y * width + x;
                    if (MathF.Abs(rough[i]) * drawing.fineness > 2)
                        continue;
                    var slope = new Vector2(rough[i + 1] - rough[i - 1], rough[i + width] - rough[i - width]) * (drawing.fineness / 2);
                    away[i] = rough[i] / Math.Max(slope.Length(), 0.2f);
                }
        }

        void Measure()
        {
            var far = new Vector2(1e6f);
            var edge = new Vector2[away.Length]; // from each cell to the nearest known point of the edge, in cells
            Array.Fill(edge, far);
            for (var y = 1; y < height - 1; y++)
                for (var x = 1; x < width - 1; x++)
                {
                    var i = y * width + x;
                    var here = away[i] < 0;
                    if (here == away[i - 1] < 0 && here == away[i + 1] < 0 && here == away[i - width] < 0 && here == away[i + width] < 0)
                        continue;
                    var slope = new Vector2(away[i + 1] - away[i - 1], away[i + width] - away[i - width]) / 2;
                    var steep = slope.LengthSquared();
                    var to = steep > 1e-9f ? slope * (-away[i] / steep) : Vector2.Zero;
                    edge[i] = to.LengthSquared() > 2 ? Vector2.Normalize(to) : to;
                }

            void Ask(int i, int neighbour, Vector2 way)
            {
                var to = edge[neighbour] + way;
                if (to.LengthSquared() < edge[i].LengthSquared())
                    edge[i] = to;
            }
            for (var y = 0; y < height; y++)
                Sweep(y, y - 1, -1);
            for (var y = height - 1; y >= 0; y--)
                Sweep(y, y + 1, 1);
            void Sweep(int y, int other, int way)
            {
                var row = y * width;
                if (other >= 0 && other < height)
                    for (var x = 0; x < width; x++)
                        for (var side = Math.Max(-1, -x); side <= 1 && x + side < width; side++)
                            Ask(row + x, other * width + x + side, new(side, way));
                for (var x = 1; x < width; x++)
                    Ask(row + x, row + x - 1, new(-1, 0));
                for (var x = width - 2; x >= 0; x--)
                    Ask(row + x, row + x + 1, new(1, 0));
            }

            for (var i = 0; i < away.Length; i++)
                away[i] = MathF.CopySign(edge[i].Length() / drawing.fineness, away[i]);
        }
    }
}
