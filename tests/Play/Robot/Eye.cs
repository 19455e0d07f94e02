using KAVRO.Engine.Window;

namespace KAVRO.Play;

/// <summary>How the robot sees: the finished picture of the frame, as large as it is asked for.</summary>
static class Eye
{
    static GameWindow? window;

    /// <summary>Before the first step: photographs need the window, too.</summary>
    public static void Open(bool watched)
    {
        window ??= new("Robot", hidden: !watched);
        Maker.Cache ??= Barkwell.OpenCache();
    }

    public static void Save(string path) => Png.Save(Picture(0.5f), path);

    /// <param name="scale">1 is the size of the game's screen.</param>
    public static Pixels Picture(float scale) => window!.Picture((int)(Screen.Shown.X * scale), (int)(Screen.Shown.Y * scale));

    /// <summary>For those who watch.</summary>
    public static void Show() => window!.Watch();
}

/// <summary>Small pictures side by side, row by row: how a motion goes, or all exhibits at a glance.</summary>
sealed class Film(int columns)
{
    const float Scale = 0.2f;
    readonly List<Pixels> pictures = [];

    public void Add() => pictures.Add(Eye.Picture(Scale));

    public void Save(string path)
    {
        // a wide one among high ones takes as many pixels
        int width = pictures.Max(p => p.Width), height = pictures.Max(p => p.Height);
        var sheet = new Pixels(Math.Min(columns, pictures.Count) * width, (pictures.Count + columns - 1) / columns * height);
        for (var i = 0; i < pictures.Count; i++)
            for (var y = 0; y < pictures[i].Height; y++)
                pictures[i].Bytes.AsSpan(y * pictures[i].Width * 4, pictures[i].Width * 4)
                    .CopyTo(sheet.Bytes.AsSpan(((i / columns * height + y) * sheet.Width + i % columns * width) * 4));
        Png.Save(sheet, path);
    }
}
