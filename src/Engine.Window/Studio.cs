using System.Diagnostics;

namespace KAVRO.Engine.Window;

/// <summary>Takes the photographs that wait, a few in each frame.</summary>
sealed class Studio(Painter painter, DrawList list)
{
    const int Glance = 96;

    /// <summary>Parts of a picture's size: the margin around a model, and how far a shadow's edge is blurred.</summary>
    const float Air = 0.03f;
    const float ShadowBlur = 0.012f;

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
            some = true;
            var patience = painter.Patience;
            painter.Patience = double.PositiveInfinity;
            Holdings.Photographing = true;
            try
            {
                photo.Develop(Take(photo));
            }
            catch (Exception e)
            {
                photo.GiveUp(e);
            }
            Holdings.Photographing = false;
            painter.Patience = patience;
        }
        return true;
    }

    Pixels Take(Photo photo)
    {
        var frame = photo.Frame;
        // the sizes that models claim are generous: a glance finds what is really to be seen
        if (photo.Shot.Scale == null)
            frame = photo.Around(Outline(Expose(photo, frame, glance), frame));
        using var film = new RenderTarget(photo.Width, photo.Height);
        return Expose(photo, frame, film);
    }

    Pixels Expose(Photo photo, Box frame, RenderTarget film)
    {
        painter.Begin(film.Name, (0, 0, film.Width, film.Height), false);
        list.DrawPortrait(photo.Model, photo.Shot, frame);
        var pixels = film.Read();
        if (photo.Shot.GroundShadow is { } colour)
        {
            painter.Begin(film.Name, (0, 0, film.Width, film.Height), false);
            list.DrawGroundShadow(photo.Model, photo.Shot, frame);
            LayShadow(pixels, film.Read(), colour);
        }
        return pixels;
    }

    /// <summary>Blurs what <paramref name="shadow"/> covers and lays it under the picture.</summary>
    static void LayShadow(Pixels picture, Pixels shadow, Colour colour)
    {
        var width = picture.Width;
        var height = picture.Height;
        var cover = new float[width * height];
        for (var i = 0; i < cover.Length; i++)
            cover[i] = shadow.Bytes[i * 4 + 3];
        var radius = Math.Max(1, (int)(Math.Min(width, height) * ShadowBlur));
        for (var round = 0; round < 2; round++)
            cover = BlurAndTranspose(BlurAndTranspose(cover, width, height, radius), height, width, radius);

        var ink = new Vector4(colour.R, colour.G, colour.B, 1) * colour.A;
        for (var i = 0; i < cover.Length; i++)
        {
            var pixel = picture.Bytes.AsSpan(i * 4, 4);
            var added = ink * cover[i] * (1 - pixel[3] / 255f);
            for (var part = 0; part < 4; part++)
                pixel[part] = (byte)Math.Min(pixel[part] + added[part], 255);
        }
    }

    /// <summary>A box blur along the rows, which come back as columns: done twice it has gone both ways.</summary>
    static float[] BlurAndTranspose(float[] values, int width, int height, int radius)
    {
        var blurred = new float[values.Length];
        for (var y = 0; y < height; y++)
        {
            var row = values.AsSpan(y * width, width);
            var sum = 0f;
            for (var x = -radius; x < width; x++)
            {
                sum += x + radius < width ? row[x + radius] : 0;
                sum -= x > radius ? row[x - radius - 1] : 0;
                if (x >= 0)
                    blurred[x * height + y] = Math.Max(sum, 0) / (radius * 2 + 1);
            }
        }
        return blurred;
    }

    /// <summary>The part of a frame in which a glance saw something, with a little air.</summary>
    static Box Outline(Pixels pixels, Box frame)
    {
        var min = new Vector2(Glance);
        var max = Vector2.Zero;
        for (var y = 0; y < Glance; y++)
            for (var x = 0; x < Glance; x++)
                if (pixels.Bytes[(y * Glance + x) * 4 + 3] > 0)
                {
                    min = Vector2.Min(min, new(x, Glance - 1 - y));
                    max = Vector2.Max(max, new(x + 1, Glance - y));
                }
        if (min.X > max.X)
            return frame;
        var air = (max - min) * Air;
        return new(
            frame.Min + frame.Size * new Vector3((min - air) / Glance, 0),
            frame.Min + frame.Size * new Vector3((max + air) / Glance, 1));
    }
}
