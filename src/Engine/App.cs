using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace KAVRO.Engine;

/// <summary>What the system tells the game, and the game asks of it.</summary>
public static class App
{
    /// <summary>True when the window is minimised or about to close, false when it is back.</summary>
    public static event Action<bool>? Paused;

    /// <summary>The player asked to go back: Esc, or the system's own way.</summary>
    public static event Action? Back;

    public static bool IsPaused { get; private set; }

    public static string Version { get; } = typeof(App).Assembly.GetName().Version!.ToString(2);

    /// <summary>Where saved games and settings live.</summary>
    public static string DataFolder { get; set; } = "";

    /// <summary>The system's regional format, such as "ru-RU": where the player lives. Empty when it doesn't say.</summary>
    public static string Region { get; set; } = RegionalFormat();

    /// <summary>The language that the player's system speaks, such as "ru" or "en-GB": not always that of the region.</summary>
    public static string Language { get; set; } = Region;

    /// <summary>Pictures a second that the game asks for; -1 leaves it to the screen.</summary>
    public static int FrameRate { get; set; } = -1;

    /// <summary>Shakes the player's device for so many milliseconds; nothing where it can't, as on a desktop.</summary>
    public static Action<long>? Vibrate { get; set; }

    /// <summary>Shows a page of the web in the player's browser, and tells whether there is one; nothing where the game has no window.</summary>
    public static Func<string, bool>? Browse { get; set; }

    /// <summary>Nothing but pages of the web: by another address the system might start a program.</summary>
    /// <returns>Whether the player's browser took it.</returns>
    public static bool OpenPage(string address) =>
        IsOfWeb(address, out var page) && Browse?.Invoke(page.AbsoluteUri) == true;

    public static bool IsOfWeb(string address, [NotNullWhen(true)] out Uri? page) =>
        Uri.TryCreate(address, UriKind.Absolute, out page) && page.Scheme is "http" or "https";

    /// <summary>A good moment to drop what can be made again.</summary>
    public static event Action? MemoryWanted;

    /// <summary>Between two scenes, or when much was let go. Goes on in the background.</summary>
    public static void FreeMemory()
    {
        MemoryWanted?.Invoke();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
    }

    /// <summary>Returns to the system all that is free. Everything stands still meanwhile, for some hundredths of a second.</summary>
    public static void GiveBackMemory()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        TrimNativeMemory();
    }

    /// <summary>The graphics driver's memory comes from the C library, which would keep what is free for itself.</summary>
    internal static void TrimNativeMemory()
    {
        if (OperatingSystem.IsLinux())
            try
            {
                malloc_trim(0);
            }
            catch (Exception e) when (e is EntryPointNotFoundException or DllNotFoundException)
            {
                // not every C library has it, or needs it
            }
    }

    /// <summary>Real seconds for which the window's system has held up the game: some do while the window is dragged.</summary>
    public static double SecondsHeld { get; set; }

    public static void SetPaused(bool paused)
    {
        if (IsPaused == paused)
            return;
        IsPaused = paused;
        TellPaused(paused);
        if (paused)
            TextStore.Flush();
    }

    /// <summary>A listener that fails must not keep the game from being saved.</summary>
    static void TellPaused(bool paused) => Log.Guard(() => Paused?.Invoke(paused));

    public static void GoBack() => Back?.Invoke();

    static unsafe string RegionalFormat()
    {
        if (OperatingSystem.IsWindows())
        {
            var name = stackalloc char[85];
            return new(name, 0, Math.Max(GetUserDefaultLocaleName(name, 85) - 1, 0));
        }
        foreach (var variable in (string[])["LC_ALL", "LC_MESSAGES", "LANG"])
            if (Environment.GetEnvironmentVariable(variable) is { Length: > 0 } set)
                return set.Split('.')[0].Replace('_', '-');
        return "";
    }

    [DllImport("libc")]
    static extern int malloc_trim(nuint pad);

    [DllImport("kernel32")]
    static extern unsafe int GetUserDefaultLocaleName(char* name, int room);
}
