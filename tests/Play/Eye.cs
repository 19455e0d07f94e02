using KAVRO.Engine.Window;

namespace KAVRO.Play;

/// <summary>How the robot sees: the finished picture of the frame, at half the size of the game's screen.</summary>
static class Eye
{
    static GameWindow? window;

    /// <summary>Before the first step: photographs need the window, too.</summary>
    public static void Open(bool watched) => window ??= new("Robot", hidden: !watched);

    public static void Save(string path) => Png.Save(Picture(Screen.Width / 2, Screen.Height / 2), path);

    public static Pixels Picture(int width, int height) => window!.Picture(width, height);

    /// <summary>For those who watch.</summary>
    public static void Show() => window!.Draw();
}

/// <summary>Small pictures side by side, row by row: how a motion goes.</summary>
sealed class Film(int columns, int rows)
{
    public const int Width = 216, Height = 384;

    readonly Pixels sheet = new(columns * Width, rows * Height);
    int count;

    public void Add(Pixels picture)
    {
        var (column, row) = (count % columns, count++ / columns);
        for (var y = 0; y < Height; y++)
            picture.Bytes.AsSpan(y * Width * 4, Width * 4).CopyTo(sheet.Bytes.AsSpan(((row * Height + y) * sheet.Width + column * Width) * 4));
    }

    public void Save(string path) => Png.Save(sheet, path);
}
