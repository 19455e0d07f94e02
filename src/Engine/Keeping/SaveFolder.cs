using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace KAVRO.Engine;

/// <summary>The files of a saved game: the last one, the one before it as a fallback, and a lock against a second game.</summary>
sealed class SaveFolder : IDisposable
{
    /// <summary>A virus scanner or a backup lets a file go soon.</summary>
    const int ReadTries = 10;
    const int MillisecondsBetweenTries = 100;

    FileStream? held;
    bool lastIsWhole;

    public string Name { get; }

    string Last => Path.Combine(Name, "saved.txt");
    string Previous => Path.Combine(Name, "saved.previous.txt");
    string LockFile => Path.Combine(Name, "lock");

    public SaveFolder(string name)
    {
        Name = name;
        try
        {
            Directory.CreateDirectory(name);
            Hold();
        }
        catch (Exception e) when (IsFileError(e))
        {
            if (!Directory.Exists(name))
                throw new MishapException(Mishap.NoFolder, name);
            if (e is IOException && File.Exists(LockFile))
                throw new MishapException(Mishap.AlreadyRunning, name);
            // a folder that can't be written can still be played from; the first save will tell
        }
    }

    public static bool IsFileError(Exception e) => e is IOException or UnauthorizedAccessException;

    /// <summary>The system lets the lock go when the process ends, however it ends.</summary>
    void Hold() => held ??= new(LockFile, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);

    public void Dispose() => held?.Dispose();

    // --- reading

    public Dictionary<string, string> Read()
    {
        var wasSaved = File.Exists(Last) || File.Exists(Previous);
        var texts = Load(Last);
        lastIsWhole = texts != null;
        texts ??= Load(Previous);
        if (wasSaved && !lastIsWhole)
            Mishap.Tell(texts != null ? Mishap.TookPrevious : Mishap.KeptAside);
        return texts ?? [];
    }

    /// <summary>Nothing when there is no such file. One that is there but can't be read now ends the start, untouched.</summary>
    public static byte[]? ReadFile(string path)
    {
        for (var tries = 1; File.Exists(path); tries++)
            try
            {
                return File.ReadAllBytes(path);
            }
            catch (Exception e) when (IsFileError(e))
            {
                if (tries == ReadTries)
                    throw new MishapException(Mishap.Unreadable, path);
                Thread.Sleep(MillisecondsBetweenTries);
            }
        return null;
    }

    static Dictionary<string, string>? Load(string path)
    {
        if (ReadFile(path) is not { } bytes)
            return null;
        var body = bytes.AsSpan(0, Math.Max(0, bytes.Length - SealLength));
        if (!bytes.AsSpan(body.Length).SequenceEqual(Seal(body)))
        {
            SetAside(path, "damaged");
            return null;
        }
        var texts = new Dictionary<string, string>();
        foreach (var line in Encoding.UTF8.GetString(body).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var tab = line.IndexOf('\t');
            texts[Plain(line[..tab])] = Plain(line[(tab + 1)..]);
        }
        return texts;
    }

    /// <summary>Moves both saves out of the way of those to come.</summary>
    public void SetAside(string why)
    {
        lastIsWhole = false;
        foreach (var path in ((string[])[Previous, Last]).Where(File.Exists))
            if (!SetAside(path, why))
                throw new MishapException(Mishap.Unreadable, path);
    }

    static bool SetAside(string path, string why)
    {
        var aside = Enumerable.Range(1, int.MaxValue)
            .Select(number => Path.ChangeExtension(path, $"{why}-{number}.txt"))
            .First(name => !Path.Exists(name));
        try
        {
            File.Move(path, aside);
            Log.Warning($"{path} is {why} and is kept as {aside}");
            return true;
        }
        catch (Exception e) when (IsFileError(e))
        {
            Log.Warning($"{path} is {why} and can't be moved: {e.Message}");
            return false;
        }
    }

    // --- writing

    public void Write(KeyValuePair<string, string>[] entries)
    {
        var lines = new StringBuilder();
        foreach (var (key, text) in entries)
        {
            Put(lines, key);
            lines.Append('\t');
            Put(lines, text);
            lines.Append('\n');
        }
        var body = Encoding.UTF8.GetBytes(lines.ToString());
        Directory.CreateDirectory(Name);
        Hold();
        // a damaged file must never push out the good one before it
        if (lastIsWhole && File.Exists(Last))
            File.Replace(WriteFresh(body), Last, Previous);
        else
        {
            // the very first save is not the only one either
            if (!File.Exists(Previous))
                File.Move(WriteFresh(body), Previous);
            File.Move(WriteFresh(body), Last, overwrite: true);
        }
        lastIsWhole = true;
    }

    string WriteFresh(byte[] body)
    {
        var path = Path.Combine(Name, "saved.new.txt");
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(body);
        file.Write(Seal(body));
        file.Flush(flushToDisk: true);
        return path;
    }

    const int SealLength = 67;

    /// <summary>The last line: a file without it was cut, and one that doesn't fit it was changed.</summary>
    static byte[] Seal(ReadOnlySpan<byte> body) =>
        Encoding.UTF8.GetBytes($"= {Convert.ToHexString(SHA256.HashData(body))}\n");

    /// <summary>What can't stand in a line, or in a file, is written as a backslash and four digits.</summary>
    static void Put(StringBuilder to, string text)
    {
        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            if (char.IsHighSurrogate(c) && i + 1 < text.Length && char.IsLowSurrogate(text[i + 1]))
                to.Append(c).Append(text[++i]);
            else if (c == '\\' || char.IsControl(c) || char.IsSurrogate(c))
                to.Append($"\\{(int)c:X4}");
            else
                to.Append(c);
        }
    }

    static string Plain(string written) =>
        Regex.Replace(written, @"\\(.{4})", code => ((char)Convert.ToInt32(code.Groups[1].Value, 16)).ToString());
}
