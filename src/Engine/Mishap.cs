using System.Collections.Concurrent;

namespace KAVRO.Engine;

/// <summary>What can go wrong around the game, each in one sentence for the player. They are keys of the game's texts.</summary>
public static class Mishap
{
    public const string NoScreen = "The game can't start, because there is no screen to open a window on.";
    public const string NoGraphics = "The game can't start, because it needs graphics with OpenGL 3.3.";
    public const string NoFolder = "The game can't start, because the folder for its saved games can't be made.";
    public const string AlreadyRunning = "The game is already running.";
    public const string Unreadable = "The game can't start, because the saved game can't be read just now. Nothing is lost: try again later.";
    public const string Broken = "The game has to end, because something in it went wrong.";
    public const string NotSaved = "The latest progress couldn't be saved.";

    // after these the game goes on
    public const string CantSave = "The game can't be saved. Is the disk full or write-protected? The game keeps trying.";
    public const string Overtaken = "The game was started a second time. What you do in this window is no longer saved.";
    public const string TookPrevious = "The last save was damaged, so the game goes on from the one before it.";
    public const string KeptAside = "The saved game can't be read. It is kept in its folder, and a new one begins.";
    public const string WentHome = "That didn't work, so we have come home.";

    static readonly ConcurrentQueue<string> untold = [];

    /// <summary>From any thread; the player sees it as soon as the game can show it.</summary>
    public static void Tell(string sentence) => untold.Enqueue(sentence);

    /// <summary>The next that the player hasn't seen.</summary>
    public static string? Take() => untold.TryDequeue(out var sentence) ? sentence : null;

    internal static void Reset() => untold.Clear();
}

/// <summary>The game can't go on.</summary>
/// <param name="sentence">One of <see cref="Mishap"/>.</param>
/// <param name="detail">The file that it is about, or the system's own words.</param>
public sealed class MishapException(string sentence, string detail) : Exception($"{sentence} ({detail})")
{
    public string Sentence { get; } = sentence;
    public string Detail { get; } = detail;
}
