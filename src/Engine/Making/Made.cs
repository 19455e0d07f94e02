namespace KAVRO.Engine;

/// <summary>What can be kept in the cache folder.</summary>
public interface IKept<T> where T : class
{
    /// <summary>About how many bytes it takes.</summary>
    int ByteCount { get; }

    void Write(BinaryWriter to);
    static abstract T Read(BinaryReader from);
}

/// <summary>
/// Something the game makes in code: a mesh, a picture, a sound. The handle exists at once and knows
/// name and size; the heavy part is made off the main thread when somebody first needs it, and belongs to
/// <see cref="Holdings"/>.
/// </summary>
public abstract class Made(string name)
{
    Holding? holding;

    /// <summary>Names the thing in messages and in the cache: two things with one name must be the same.</summary>
    public string Name { get; } = name;

    public bool Ready => Holding.Ready;

    internal Holding Holding => holding is { Freed: false } held ? held : holding = Hold();

    /// <summary>The code that makes it, with all that it was given.</summary>
    internal abstract Delegate Recipe { get; }

    /// <summary>Asks for the heavy part. Lower numbers are made first; asking again may only hurry it.</summary>
    public void Ask(int order = 0)
    {
        Use();
        Maker.Ask(this, order);
    }

    /// <summary>Notes that the open scene needs it.</summary>
    internal void Use()
    {
        if (!Holdings.Photographing)
            Holding.LastUse = Holdings.Now;
    }

    private protected abstract Holding Hold();

    /// <summary>Parts from the others of its name.</summary>
    private protected void LetGo() => holding = null;

    /// <summary>Runs on a worker. Takes the cached result or makes a new one.</summary>
    internal abstract void Make(CacheEntry? cache);

    /// <summary>Making it failed: nobody shall wait for it any more.</summary>
    internal void GiveUp() => Holding.Ready = true;

    public override string ToString() => Name;
}

public abstract class Made<T>(string name, Func<T> make) : Made(name) where T : class, IKept<T>
{
    /// <summary>The heavy part, or nothing while it isn't made yet (always nothing in a headless run).</summary>
    public T? Data => Holding.Data as T;

    internal override Delegate Recipe => make;

    /// <summary>Makes it now, on this thread, past the cache: for tools and tests.</summary>
    public T MakeNow() => make();

    private protected override Holding Hold() => Holdings.Of((typeof(T), Name));

    internal override void Make(CacheEntry? cache)
    {
        var result = cache?.Take<T>();
        if (result == null)
        {
            result = make();
            cache?.Keep(result);
        }
        Finish(result);
    }

    internal void Finish(T result) => Fill(Holding, result);

    /// <summary>The form in which the heavy part waits for its device.</summary>
    private protected virtual object Stored(T result) => result;

    private protected void Fill(Holding holding, T result)
    {
        holding.Bytes = result.ByteCount;
        holding.Data = Stored(result);
        holding.Ready = true;
    }
}
