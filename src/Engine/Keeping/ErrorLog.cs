namespace KAVRO.Engine;

/// <summary>Hears the debug log: warnings and errors go to the error stream, errors also to a small file, each distinct one once.</summary>
public sealed class ErrorLog(string folder, TextWriter stream)
{
    /// <summary>A file that has grown beyond this makes way for a new one.</summary>
    public const int MostBytes = 64 * 1024;

    const int LongestText = 4000;
    const int MostRemembered = 1000;

    readonly HashSet<string> told = [];

    public void Write(LogLevel level, string text)
    {
        if (level == LogLevel.Note)
            return;
        text = text[..Math.Min(text.Length, LongestText)];
        lock (told)
        {
            if (told.Count == MostRemembered)
                told.Clear();
            if (!told.Add(text))
                return;
            stream.WriteLine($"{level}: {text}");
            if (level == LogLevel.Error)
                Append(text);
        }
    }

    void Append(string text)
    {
        var file = new FileInfo(Path.Combine(folder, "errors.log"));
        try
        {
            if (file.Exists && file.Length > MostBytes)
                File.Move(file.FullName, Path.Combine(folder, "errors.previous.log"), overwrite: true);
            File.AppendAllText(file.FullName, $"{Clock.Local:yyyy-MM-dd HH:mm:ss} {text}\n");
        }
        catch (Exception e) when (SaveFolder.IsFileError(e))
        {
            // the error stream has it
        }
    }
}
