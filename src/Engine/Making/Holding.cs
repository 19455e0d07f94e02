namespace KAVRO.Engine;

/// <summary>The heavy part of a made thing, wherever it lies at present. All handles of one name share it.</summary>
sealed class Holding
{
    /// <summary>Until a device has its own copy; packed pixels stay.</summary>
    public volatile object? Data;

    /// <summary>Made, or given up.</summary>
    public volatile bool Ready;

    public IDisposable? OnDevice;
    public AtlasRegion? OnPage;
    public int Bytes;

    /// <summary>Its place in the maker's queue.</summary>
    public int Order = int.MaxValue;

    /// <summary>The most urgent order in which anybody asked, also while it is being made.</summary>
    public int Urgency = int.MaxValue;

    /// <summary>By the count of <see cref="Holdings.Now"/>.</summary>
    public int LastUse = -1;

    /// <summary>How many photographs wait to show it.</summary>
    public int Sittings;

    /// <summary>The home used it at the last visit.</summary>
    public bool OfHome;

    /// <summary>The home only has it made ahead for the scene that follows.</summary>
    public bool OfNextScene;

    /// <summary>Too large to be kept for the home's sake.</summary>
    public bool Large;

    /// <summary>Its handles get a new one when they are used again.</summary>
    public volatile bool Freed;

    public bool Busy => Sittings > 0 || !Ready && Order != int.MaxValue;

    public void LeaveDevice()
    {
        OnDevice?.Dispose();
        OnDevice = null;
        OnPage = null;
    }

    public void Free()
    {
        Freed = true;
        Data = null;
        LeaveDevice();
    }
}
