namespace KAVRO.Engine;

/// <summary>
/// Texts by key that outlive the process. They are held in memory, copied between frames, so that what one frame did is
/// saved whole or not at all, and written behind within a second; pause, scene change and exit write at once.
/// </summary>
public static class TextStore
{
    const int FramesBeforeCopy = 20;
    const int MillisecondsBeforeWriting = 100;
    const int MillisecondsBeforeRetry = 500;

    /// <summary>Guards the texts; never held while the disk is waited for.</summary>
    static readonly Lock door = new();

    /// <summary>Guards the files.</summary>
    static readonly Lock pen = new();

    static readonly Timer behind = new(_ => WriteCopy());
    static readonly HashSet<string> changed = [];
    static Dictionary<string, string> texts = [];
    static Dictionary<string, string> copy = [];
    static SaveFolder? folder;
    static int framesSinceChange;
    static bool copyIsNew;
    static bool failing;

    /// <summary>Where the texts are kept; "" is nowhere.</summary>
    public static string Folder => folder?.Name ?? "";

    /// <summary>
    /// Takes up the texts of a folder, and holds it; "" starts empty and keeps them in memory only. Throws a
    /// <see cref="MishapException"/> when the folder can't be made, is held by another game, or can't be read now.
    /// </summary>
    /// <param name="isKnown">Whether the game can make anything of them; else it's the turn of those saved before.</param>
    public static void Open(string inFolder, Func<Dictionary<string, string>, bool>? isKnown = null)
    {
        Flush();
        Abandon();
        lock (pen)
        {
            Begin([]);
            if (inFolder == "")
                return;
            folder = new(inFolder, isKnown ?? (_ => true));
            try
            {
                Begin(folder.Read(out var isUnsaved));
                if (isUnsaved)
                    WriteIn(MillisecondsBeforeWriting);
            }
            catch (MishapException)
            {
                Abandon();
                throw;
            }
        }
    }

    static void Begin(Dictionary<string, string> with)
    {
        lock (door)
        {
            texts = with;
            copy = new(with);
            changed.Clear();
            framesSinceChange = 0;
            copyIsNew = false;
            failing = false;
        }
    }

    /// <summary>As if the process died now: what isn't on its way to the disk is lost, and nothing more is written.</summary>
    public static void Abandon()
    {
        lock (pen)
        {
            WriteCopy();
            folder?.Dispose();
            folder = null;
        }
    }

    /// <summary>A file that the saved game can't do without; nothing when there is none. Throws when it is locked.</summary>
    public static byte[]? ReadBeside(string name) =>
        folder == null ? null : SaveFolder.ReadFile(Path.Combine(folder.Name, name));

    public static string[] Keys()
    {
        lock (door)
            return [.. texts.Keys];
    }

    public static bool Has(string key) => Get(key) != null;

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
            changed.Add(key);
        }
    }

    public static void Delete(string key)
    {
        lock (door)
            if (texts.Remove(key))
                changed.Add(key);
    }

    internal static void EndFrame()
    {
        if (changed.Count > 0 && ++framesSinceChange >= FramesBeforeCopy)
            TakeCopy();
    }

    /// <summary>Writes what changed, now, and says whether all is on disk. Only between frames.</summary>
    public static bool Flush()
    {
        TakeCopy();
        return WriteCopy();
    }

    static void TakeCopy()
    {
        lock (door)
        {
            if (changed.Count == 0)
                return;
            foreach (var key in changed)
                if (texts.TryGetValue(key, out var text))
                    copy[key] = text;
                else
                    copy.Remove(key);
            changed.Clear();
            framesSinceChange = 0;
            if (!copyIsNew)
                WriteIn(MillisecondsBeforeWriting);
        }
    }

    static void WriteIn(int milliseconds)
    {
        copyIsNew = true;
        behind.Change(milliseconds, Timeout.Infinite);
    }

    static bool WriteCopy()
    {
        lock (pen)
        {
            KeyValuePair<string, string>[] entries;
            lock (door)
            {
                if (!copyIsNew || folder == null)
                    return true;
                copyIsNew = false;
                entries = [.. copy];
            }
            try
            {
                // once the player has been told, nothing waits for the disk any more
                folder.Write(entries, isPatient: !failing);
                failing = false;
            }
            catch (Exception e) when (SaveFolder.IsFileError(e) || e is MishapException)
            {
                if (!failing)
                {
                    Log.Error($"The game can't be saved in {folder.Name}: {e.Message}");
                    Mishap.Tell((e as MishapException)?.Sentence ?? Mishap.CantSave);
                }
                failing = true;
                lock (door)
                    WriteIn(MillisecondsBeforeRetry);
            }
            return !failing;
        }
    }
}
