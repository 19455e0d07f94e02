/*
 * Paints clay as a rounded body lit from one side. Plump only sets a flag; Clay, once its outline
 * is painted, hands the shape's Field to Swell if the flag is set and its rim is above 0. Swell
 * has Heights turn the distances from the edge into one height map, then asks Normal for the tilt
 * at each pixel and mixes shade and light from it.
 */
namespace KAVRO.Workshop;

// shapes that swell out of the picture
partial class Drawing
{
    /// <summary>Towards the rooms' sun, with z towards the viewer.</summary>
    static readonly Vector3 toSun = Vector3.Normalize(new(0.42f, 0.6f, 0.68f));
    /// <summary>
    /// Halfway between sun and viewer: a surface that faces this way mirrors the sun into the eye.
    /// </summary>
    static readonly Vector3 toGlint = Vector3.Normalize(toSun + Vector3.UnitZ);

    bool plump;

    /// <summary>From now on clay is a round body in the sun instead of a flat cut-out.</summary>
    public Drawing Plump()
    {
        plump = true;
        return this;
    }

    Drawing Swell(Field field, Shape shape, (Colour Top, Colour Bottom) colours, float gloss)
    {
        var heights = field.Heights();
        field.Each((x, y, away) =>
        {
            var cover = Cover(away);
            if (cover <= 0)
                return;
            var normal = field.Normal(heights, x, y);
            var sun = Vector3.Dot(normal, toSun);
            var colour = Between(shape, colours, y);
            var shaded = colour * colour * new Colour(0.88f, 0.83f, 0.86f, 1);
            // Shade sets in below 0.72 and is full at 0.72 - 0.95 = -0.23, a little turned away
            // from the sun.
            colour = Colour.Lerp(colour, shaded, 0.8f * Smooth((0.72f - sun) / 0.95f));
            var glint = Math.Max(0, Vector3.Dot(normal, toGlint));
            var light = 0.2f * Smooth((sun - 0.7f) / 0.3f) + gloss * MathF.Pow(glint, 60);
            Put(x, y, Light(colour, Math.Min(light, 1)), cover);
        });
        return this;
    }

    partial class Field
    {
        /// <summary>The shape blown up until it is as thick as it is wide, without creases.</summary>
        public float[] Heights()
        {
            var radius = Math.Max(0, -away.DefaultIfEmpty().Min());
            // The profile of a circle: with radius 10, a point 2 deep rises to sqrt(2 * 18) = 6
            // and the deepest to 10.
            var heights = Array.ConvertAll(away, at => at < 0 ? MathF.Sqrt(-at * (2 * radius + at)) : 0);
            var reach = Math.Max(1, (int)(radius * drawing.fineness * 0.14f));
            for (var pass = 0; pass < 2; pass++)
                heights = Blur(Blur(heights, reach, 1, 0), reach, 0, 1);
            return heights;
        }

        public Vector3 Normal(float[] heights, int x, int y)
        {
            x -= left;
            y -= top;
            var right = heights[Cell(x - 1, y)] - heights[Cell(x + 1, y)];
            // Rows count downwards, so the lower row comes first to make up positive.
            var up = heights[Cell(x, y + 1)] - heights[Cell(x, y - 1)];
            return Vector3.Normalize(new(right, up, 2 / drawing.fineness));
        }

        float[] Blur(float[] values, int reach, int across, int down)
        {
            var blurred = new float[values.Length];
            for (var y = 0; y < height; y++)
                for (var x = 0; x < width; x++)
                    for (var i = -reach; i <= reach; i++)
                        blurred[y * width + x] += values[Cell(x + i * across, y + i * down)] / (2 * reach + 1);
            return blurred;
        }

        /// <summary>
        /// Past the border the nearest cell counts, so looking at neighbours stays within the
        /// array.
        /// </summary>
        int Cell(int x, int y) => Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1);
    }
}
