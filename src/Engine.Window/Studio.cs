using System.Diagnostics;

namespace KAVRO.Engine.Window;

/// <summary>Takes the photographs that wait, a few in each frame.</summary>
sealed class Studio(Painter painter, DrawList list)
{
    const int Glance = 96;
    readonly RenderTarget glance = new(Glance, Glance, samples: 1);

    /// <summary>Says whether something was taken, or waits for its model.</summary>
    public bool Work(double milliseconds)
    {
        var watch = Stopwatch.StartNew();
        var some = false;
        while (watch.Elapsed.TotalMilliseconds < milliseconds)
        {
            if (Photographer.Next(out var more) is not { } photo)
                return some || more;
            photo.Develop(Take(photo));
            some = true;
        }
        return true;
    }

    Pixels Take(Photo photo)
    {
        // the sizes that models claim are generous: a glance finds what is really to be seen
        var aspect = photo.Width / (float)photo.Height;
        var patience = painter.Patience;
        painter.Patience = double.PositiveInfinity;
        painter.Begin(glance.Name, (0, 0, Glance, Glance), false);
        list.DrawPortrait(photo.Model, photo.From, aspect, new(-1, -1, 1, 1));
        var seen = Outline(glance.Read());
        using var frame = new RenderTarget(photo.Width, photo.Height);
        painter.Begin(frame.Name, (0, 0, photo.Width, photo.Height), false);
        list.DrawPortrait(photo.Model, photo.From, aspect, seen);
        painter.Patience = patience;
        return frame.Read();
    }

    /// <summary>The part of the picture that shows something, with a little air, not stretched: from -1 to 1.</summary>
    static Vector4 Outline(Pixels pixels)
    {
        Vector2 min = new(1), max = new(-1);
        for (var y = 0; y < Glance; y++)
            for (var x = 0; x < Glance; x++)
                if (pixels.Bytes[(y * Glance + x) * 4 + 3] > 0)
                {
                    min = Vector2.Min(min, new Vector2(x, Glance - 1 - y) * 2 / Glance - Vector2.One);
                    max = Vector2.Max(max, new Vector2(x + 1, Glance - y) * 2 / Glance - Vector2.One);
                }
        if (min.X > max.X)
            return new(-1, -1, 1, 1);
        var middle = (min + max) / 2;
        var half = Math.Max(max.X - min.X, max.Y - min.Y) / 2 * 1.06f;
        return new(middle.X - half, middle.Y - half, middle.X + half, middle.Y + half);
    }
}
