using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace KAVRO.Engine;

/// <summary>
/// Texts by key that outlive the process. They are held in memory and written behind within a second;
/// pause, scene change and exit write at once. The file before the last one stays as a fallback.
/// </summary>
public static class TextStore
{
    const int DelayMilliseconds = 500;
    static readonly Lock door = new(), pen = new();
    static readonly Timer behind = new(_ => Flush());
    static Dictionary<string, string> texts = [];
    static string folder = "";
    static double changedAt;
    static bool changed, lastIsWhole, failing;

    static TextStore()
    {
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Flush();
        AppDomain.CurrentDomain.UnhandledException += (_, _) => Flush();
    }

    /// <summary>Where the texts are kept; "" is nowhere.</summary>
    public static string Folder => folder;

    static string Last => Path.Combine(folder, "saved.txt");
    static string Previous => Path.Combine(folder, "saved.previous.txt");

    /// <summary>Takes up the texts of a folder; "" starts empty and keeps them in memory only.</summary>
    public static void Open(string inFolder)
    {
        Flush();
        lock (pen)
            lock (door)
            {
                (folder, texts, changed, lastIsWhole, failing) = (inFolder, [], false, false, false);
                if (folder == "")
                    return;
                lastIsWhole = Load(Last);
                if (!lastIsWhole)
                    Load(Previous);
            }
    }

    /// <summary>As if the process died now: what isn't on its way to the disk is lost, and nothing more is written.</summary>
    public static void Abandon()
    {
        // a game that is played faster than real time has had its delay
        if (Clock.Now - changedAt > DelayMilliseconds / 1000.0)
            Flush();
        lock (pen)
            lock (door)
            {
                folder = "";
                changed = false;
            }
    }

    public static bool Has(string key)
    {
        lock (door)
            return texts.ContainsKey(key);
    }

    public static string? Get(string key)
    {
        lock (door)
            return texts.GetValueOrDefault(key);
    }

    public static void Set(string key, string text)
    {
        lock (door)
        {
            if (texts.TryGetValue(key, out var old) && old == text)
                return;
            texts[key] = text;
            Changed();
        }
    }

    public static void Delete(string key)
    {
        lock (door)
            if (texts.Remove(key))
                Changed();
    }

    static void Changed()
    {
        if (changed || folder == "")
            return;
        changed = true;
        changedAt = Clock.Now;
        behind.Change(DelayMilliseconds, Timeout.Infinite);
    }

    /// <summary>Writes what changed, now.</summary>
    public static void Flush()
    {
        lock (pen)
        {
            KeyValuePair<string, string>[] now;
            lock (door)
            {
                if (!changed)
                    return;
                changed = false;
                now = [.. texts];
            }
            try
            {
                Write(now);
                failing = false;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                if (!failing)
                    Log.Error($"The game can't be saved in {folder}; it is tried again every {DelayMilliseconds} ms: {e.Message}");
                failing = true;
                lock (door)
                    Changed();
            }
        }
    }

    static void Write(KeyValuePair<string, string>[] entries)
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
        Directory.CreateDirectory(folder);
        var fresh = Path.Combine(folder, "saved.new.txt");
        using (var file = File.Create(fresh))
        {
            file.Write(body);
            file.Write(Seal(body));
            file.Flush(flushToDisk: true);
        }
        // a damaged file must never push out the good one before it
        if (lastIsWhole)
            File.Replace(fresh, Last, Previous);
        else
            File.Move(fresh, Last, overwrite: true);
        lastIsWhole = true;
    }

    static bool Load(string path)
    {
        if (!File.Exists(path))
            return false;
        try
        {
            var bytes = File.ReadAllBytes(path);
            var body = bytes.AsSpan(0, Math.Max(0, bytes.Length - SealLength));
            if (!bytes.AsSpan(body.Length).SequenceEqual(Seal(body)))
                throw new InvalidDataException("it was cut or changed");
            foreach (var line in Encoding.UTF8.GetString(body).Split('\n', StringSplitOptions.RemoveEmptyEntries))
            {
                var tab = line.IndexOf('\t');
                texts[Plain(line[..tab])] = Plain(line[(tab + 1)..]);
            }
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            var aside = Path.ChangeExtension(path, $"damaged-{Clock.UnixSeconds}.txt");
            try { File.Move(path, aside, overwrite: true); }
            catch (Exception more) when (more is IOException or UnauthorizedAccessException) { aside = path; }
            Log.Warning($"{path} can't be read and is kept as {aside}: {e.Message}");
            return false;
        }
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
