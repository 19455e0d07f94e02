namespace KAVRO.Engine;

public enum LogLevel { Note, Warning, Error }

/// <summary>The debug log. One place hears it: the console, a test, or the robot player.</summary>
public static class Log
{
    static readonly HashSet<string> told = [];

    public static Action<LogLevel, string> Write { get; set; } = (level, text) =>
    {
        if (level != LogLevel.Note)
            Console.Error.WriteLine($"{level}: {text}");
    };

    public static void Note(string text) => Write(LogLevel.Note, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>A warning that would otherwise come every frame.</summary>
    public static void WarnOnce(string text)
    {
        lock (told)
            if (!told.Add(text))
                return;
        Warning(text);
    }

    /// <summary>Runs what may fail without stopping the game, and says so when it does.</summary>
    public static void Guard(Action action) => Guard(action, static it => it());

    /// <summary>With a static action this makes no garbage.</summary>
    public static void Guard<T>(T subject, Action<T> action)
    {
        try { action(subject); }
        catch (Exception e) { Error(e.ToString()); }
    }
}
