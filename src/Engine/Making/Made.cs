namespace KAVRO.Engine;

/// <summary>What can be kept in the cache folder.</summary>
public interface IKept<T> where T : class
{
    void Write(BinaryWriter to);
    static abstract T Read(BinaryReader from);
}

/// <summary>
/// Something the game makes in code: a mesh, a picture, a sound. The handle exists at once and knows
/// name and size; the heavy part is made off the main thread when somebody first needs it.
/// </summary>
public abstract class Made(string name)
{
    /// <summary>Names the thing in messages and in the cache: two things with one name must be the same.</summary>
    public string Name { get; } = name;

    public abstract bool Ready { get; }

    /// <summary>Asks for the heavy part. Lower numbers are made first; asking again may only hurry it.</summary>
    public void Ask(int order = 0) => Maker.Ask(this, order);

    internal int Order = int.MaxValue;

    /// <summary>The code that makes it, with all that it was given.</summary>
    internal abstract Delegate Recipe { get; }

    /// <summary>Runs on a worker. Takes the cached result or makes a new one.</summary>
    internal abstract void Make(CacheEntry? cache);

    /// <summary>Making it failed: nobody shall wait for it any more.</summary>
    internal abstract void GiveUp();

    public override string ToString() => Name;
}

public abstract class Made<T>(string name, Func<T> make) : Made(name) where T : class, IKept<T>
{
    volatile T? data;
    volatile bool done;

    /// <summary>The heavy part, or nothing while it isn't made yet (always nothing in a headless run).</summary>
    public T? Data => data;

    public override bool Ready => done;

    /// <summary>Drops the heavy part once a device holds its own copy.</summary>
    public void Forget() => data = null;

    /// <summary>Makes it now, on this thread, past the cache: for tools and tests.</summary>
    public T MakeNow() => make();

    internal override Delegate Recipe => make;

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

    internal void Finish(T result)
    {
        data = result;
        done = true;
    }

    internal override void GiveUp() => done = true;

    /// <summary>The device has lost it, too: the next who asks has it made again.</summary>
    internal void Unmake()
    {
        (data, done) = (null, false);
        Order = int.MaxValue;
    }
}
