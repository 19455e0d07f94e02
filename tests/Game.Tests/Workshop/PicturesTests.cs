/*
 * Draws pictures and counts their painted pixels. The signs and foods must have enough ink and
 * none at the edge, and very thin shapes must cover the area that geometry gives them.
 */
using System.Collections.Concurrent;
using KAVRO.Workshop;

namespace KAVRO.Tests.Workshop;

public class PicturesTests
{
    [Fact]
    public void SignsAndFoodsAreDrawnAndNotCutAtTheirEdges()
    {
        // Takes single sprites and arrays of them from the public fields; fields of other types
        // add nothing.
        var signs = typeof(Signs).GetFields().Select(f => f.GetValue(null))
            .SelectMany(v => v is Sprite one ? [one] : v as Sprite[] ?? []);
        // The pictures are drawn in parallel, and faults are gathered so that one run names them
        // all.
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(signs.Concat(Foods.All), sprite =>
        {
            var pixels = sprite.Picture.MakeNow();
            int inside = 0, cut = 0;
            for (var y = 0; y < pixels.Height; y++)
                for (var x = 0; x < pixels.Width; x++)
                    if (pixels.Bytes[(y * pixels.Width + x) * 4 + 3] > 100)
                    {
                        inside++;
                        if (x == 0 || y == 0 || x == pixels.Width - 1 || y == pixels.Height - 1)
                            cut++;
                    }
            // At least a fiftieth must be painted, which is 200 points of a picture of 100 by 100.
            if (cut > 0 || inside < pixels.Width * pixels.Height / 50)
                faults.Add($"{sprite.Name}: {inside} points, {cut} of them at the edge");
        });
        Assert.True(faults.IsEmpty, string.Join("\n", faults));
    }

    /// <summary>Far from an edge a drawing is only looked at here and there.</summary>
    public static readonly TheoryData<string, Shape, float, float> Thin = new()
    {
        { "needle", Shape.Oval(180, 1.5f).Turn(17), MathF.PI * 180 * 1.5f, 60 },
        { "hair", Shape.Line(-170, -90, 160, 120, 2), 391 * 2 + MathF.PI, 60 },
        { "grain", Shape.Circle(1.5f).At(33.3f, -71.7f), MathF.PI * 2.25f, 2 },
        { "slit", Shape.Box(300, 300) - Shape.Box(280, 2).Turn(40), 300 * 300 - 280 * 2, 60 },
        { "ring", Shape.Circle(150).Ring(2), 2 * MathF.PI * 150 * 2, 130 },
    };

    /// <summary>
    /// The hair is 330 wide and 210 high, so about 391 long; times its width of 2, plus π for the
    /// round ends.
    /// </summary>
    [Theory, MemberData(nameof(Thin))]
    public void Nothing_is_too_thin_to_be_drawn(string _, Shape shape, float area, float tolerance)
    {
        var pixels = new Drawing(400, 400, 1).Fill(shape, Colour.White).Finish();
        var painted = 0f;
        // Alpha counts as the covered part of a pixel, so the sum is the area, soft edges
        // included.
        for (var i = 3; i < pixels.Bytes.Length; i += 4)
            painted += pixels.Bytes[i] / 255f;
        Assert.InRange(painted, area - tolerance, area + tolerance);
    }
}
