namespace KAVRO.Engine;

/// <summary>What the system tells the game, and the game asks of it.</summary>
public static class App
{
    /// <summary>True when the window is minimised or about to close, false when it is back.</summary>
    public static event Action<bool>? Paused;

    /// <summary>The player asked to go back: Esc, or the system's own way.</summary>
    public static event Action? Back;

    public static bool IsPaused { get; private set; }
    public static bool QuitRequested { get; private set; }

    /// <summary>Where saved games and settings live.</summary>
    public static string DataFolder { get; set; } = "";

    public static void Quit() => QuitRequested = true;

    public static void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;
        IsPaused = paused;
        Paused?.Invoke(paused);
        if (paused)
            TextStore.Flush();
    }

    public static void GoBack() => Back?.Invoke();
}
