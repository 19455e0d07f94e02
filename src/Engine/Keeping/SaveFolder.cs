using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace KAVRO.Engine;

/// <summary>
/// The files of a saved game: the last one, the one before it as a fallback, one that is just being written, and a lock
/// against a second game.
/// </summary>
/// <param name="isKnown">Whether the game can make anything of the texts of a file.</param>
sealed class SaveFolder : IDisposable
{
    /// <summary>A virus scanner, a backup or a sync client lets a file go soon.</summary>
    const int MostTries = 12;
    const int MillisecondsBetweenTries = 100;

    /// <summary>What systems say when a disk can't read a place any more, however often it is asked.</summary>
    static readonly int[] unreadable =
    [
        // Linux and macOS: a failed read, and on Linux a broken file system
        5, 117,
        // Windows: a wrong check sum, a missing sector, a read fault, a failed device, a corrupt file, a corrupt disk
        .. new[] { 23, 27, 30, 1117, 1392, 1393 }.Select(code => unchecked((int)0x80070000) | code),
    ];

    readonly Func<Dictionary<string, string>, bool> isKnown;
    FileStream? held;
    bool lastIsWhole;

    /// <summary>When the last file was written that this game has read or written: a younger one is another game's.</summary>
    DateTime lastTime;

    public string Name { get; }

    string Last => Path.Combine(Name, "saved.txt");
    string Previous => Path.Combine(Name, "saved.previous.txt");
    string Fresh => Path.Combine(Name, "saved.new.txt");
    string LockFile => Path.Combine(Name, "lock");

    public SaveFolder(string name, Func<Dictionary<string, string>, bool> isKnown)
    {
        Name = name;
        this.isKnown = isKnown;
        try
        {
            Directory.CreateDirectory(name);
            Patiently(Hold);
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

    static void Patiently(Action act)
    {
        for (var tries = 1; ; tries++)
            try
            {
                act();
                return;
            }
            catch (Exception e) when (IsFileError(e) && tries < MostTries)
            {
                Thread.Sleep(MillisecondsBetweenTries);
            }
    }

    // --- one game at a time

    /// <summary>The system lets the lock go when the process ends, however it ends.</summary>
    void Hold() => held = new(LockFile, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);

    /// <summary>
    /// Outside Windows the lock file can be deleted in play, and a second game can start. Whoever has gone on from the
    /// last file meanwhile must not be wiped out.
    /// </summary>
    void HoldStill()
    {
        if (held != null && File.GetCreationTimeUtc(held.SafeFileHandle) == File.GetCreationTimeUtc(LockFile))
            return;
        Dispose();
        try
        {
            Hold();
        }
        catch (IOException) when (File.Exists(LockFile))
        {
            throw new MishapException(Mishap.Overtaken, LockFile);
        }
        if (!File.Exists(Last) || File.GetLastWriteTimeUtc(Last) == lastTime)
            return;
        Dispose();
        throw new MishapException(Mishap.Overtaken, Last);
    }

    public void Dispose()
    {
        held?.Dispose();
        held = null;
    }

    // --- reading

    /// <param name="isUnsaved">They were written, but never took the place of the last ones.</param>
    public Dictionary<string, string> Read(out bool isUnsaved)
    {
        var wasSaved = File.Exists(Last) || File.Exists(Previous);
        var texts = Load(Last);
        lastIsWhole = texts != null;
        lastTime = File.GetLastWriteTimeUtc(Last);
        var finished = File.GetLastWriteTimeUtc(Fresh) >= lastTime ? LoadFinished() : null;
        isUnsaved = finished != null;
        if (finished != null)
            return finished;
        texts ??= Load(Previous);
        if (wasSaved && !lastIsWhole)
            Mishap.Tell(texts != null ? Mishap.TookPrevious : Mishap.KeptAside);
        return texts ?? [];
    }

    /// <summary>
    /// Nothing when there is no such file, or the disk has lost it. One that is locked or forbidden ends the start, untouched.
    /// </summary>
    public static byte[]? ReadFile(string path)
    {
        byte[]? bytes = null;
        try
        {
            Patiently(() => bytes = File.Exists(path) ? File.ReadAllBytes(path) : null);
        }
        catch (Exception e) when (IsFileError(e))
        {
            if (!unreadable.Contains(e.HResult))
                throw new MishapException(Mishap.Unreadable, path);
            Log.Warning(e.Message);
        }
        return bytes;
    }

    Dictionary<string, string>? Load(string path)
    {
        if (!File.Exists(path))
            return null;
        if (ReadFile(path) is { } bytes && Parse(bytes) is { } texts)
            return texts;
        SetAside(path);
        return null;
    }

    /// <summary>A game that was killed, or couldn't put its last save in place, leaves it here. Mostly it is cut, or there is none.</summary>
    Dictionary<string, string>? LoadFinished() =>
        new FileInfo(Fresh) is { Exists: true, Length: > SealLength } && ReadFile(Fresh) is { } bytes ? Parse(bytes) : null;

    /// <summary>Nothing when the file was cut or changed, or has a form that only a later game knows.</summary>
    Dictionary<string, string>? Parse(byte[] bytes)
    {
        var body = bytes.AsSpan(0, Math.Max(0, bytes.Length - SealLength));
        if (!bytes.AsSpan(body.Length).SequenceEqual(Seal(body)))
            return null;
        var texts = new Dictionary<string, string>();
        foreach (var line in Encoding.UTF8.GetString(body).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var tab = line.IndexOf('\t');
            if (tab < 0)
                return null;
            texts[Plain(line[..tab])] = Plain(line[(tab + 1)..]);
        }
        return isKnown(texts) ? texts : null;
    }

    /// <summary>Out of the way of those to come.</summary>
    static void SetAside(string path)
    {
        var aside = Enumerable.Range(1, int.MaxValue)
            .Select(number => Path.ChangeExtension(path, $"damaged-{number}.txt"))
            .First(name => !Path.Exists(name));
        try
        {
            Patiently(() => File.Move(path, aside));
            Log.Warning($"{path} can't be read and is kept as {aside}");
        }
        catch (Exception e) when (IsFileError(e))
        {
            Log.Warning($"{path} can't be read, nor moved: {e.Message}");
        }
    }

    // --- writing

    /// <param name="isPatient">Tries for a second before it fails.</param>
    public void Write(KeyValuePair<string, string>[] entries, bool isPatient)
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
        if (isPatient)
            Patiently(() => Write(body));
        else
            Write(body);
    }

    void Write(byte[] body)
    {
        Directory.CreateDirectory(Name);
        HoldStill();
        WriteFresh(body);
        // a damaged file must never push out the good one before it
        if (lastIsWhole && File.Exists(Last))
            File.Replace(Fresh, Last, Previous);
        else
        {
            // the very first save is not the only one either
            if (!File.Exists(Previous))
            {
                File.Move(Fresh, Previous);
                WriteFresh(body);
            }
            File.Move(Fresh, Last, overwrite: true);
        }
        lastIsWhole = true;
        lastTime = File.GetLastWriteTimeUtc(Last);
        Disk.SyncFolder(Name);
    }

    void WriteFresh(byte[] body)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(Fresh, options);
        file.Write(body);
        file.Write(Seal(body));
        file.Flush();
        Disk.Sync(file.SafeFileHandle, Fresh);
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
        Regex.Replace(written, @"\\([0-9A-F]{4})", code => ((char)Convert.ToInt32(code.Groups[1].Value, 16)).ToString());
}
