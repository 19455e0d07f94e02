using System.Collections.Concurrent;
using KAVRO.Workshop;

namespace KAVRO.Tests.Workshop;

public class PicturesTests
{
    [Fact]
    public void SignsAndFoodsAreDrawnAndNotCutAtTheirEdges()
    {
        var signs = typeof(Signs).GetFields().Select(f => f.GetValue(null))
            .SelectMany(v => v is Sprite one ? [one] : v as Sprite[] ?? []);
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
            if (cut > 0 || inside < pixels.Width * pixels.Height / 50)
                faults.Add($"{sprite.Name}: {inside} points, {cut} of them at the edge");
        });
        Assert.True(faults.IsEmpty, string.Join("\n", faults));
    }
}
