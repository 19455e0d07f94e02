namespace KAVRO.Engine;

/// <summary>
/// The game's own screen: 1080 x 1920 (1920 x 1080 in the platformer), origin at the lower left. The window
/// scales it to its size; all pixel rules of the game count here.
/// </summary>
public static class Screen
{
    /// <summary>That of a desktop which scales nothing.</summary>
    public const float UsualDpi = 96;

    public static int Width { get; set; } = 1080;
    public static int Height { get; set; } = 1920;
    public static Vector2 Size => new(Width, Height);

    /// <summary>Dots to an inch on the display that the window opened on; no rule of the game goes by it.</summary>
    public static float Dpi { get; set; } = UsualDpi;

    /// <summary>Shows the finished picture turned 90 degrees clockwise, and turns the pointer back.</summary>
    public static bool Turned { get; set; }

    /// <summary>The size of the finished picture as it is shown.</summary>
    public static Vector2 Shown => Turned ? new(Height, Width) : Size;

    /// <summary>The player sees it wider than high.</summary>
    public static bool Lies => Shown.X > Shown.Y;

    /// <summary>Draws the present picture once more as it is shown, in a given size; nothing without a window.</summary>
    public static Func<int, int, Pixels>? Photograph { get; set; }
}
