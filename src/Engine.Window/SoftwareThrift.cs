namespace KAVRO.Engine.Window;

/// <summary>
/// Without a graphics card, textures and unfinished pictures fill the process's own memory. This keeps both small: a
/// picture takes so long there that unpacking a texture at first sight isn't noticed.
/// </summary>
sealed unsafe class SoftwareThrift
{
    /// <summary>The renderer holds some hundred bytes for each triangle until it has coloured it.</summary>
    const int MostTrianglesWaiting = 16_000;

    /// <summary>Frames after which a picture that wasn't drawn is only kept packed.</summary>
    const int LongUnseen = 5 * 60;

    /// <summary>A quarter of a page goes into borders and gaps.</summary>
    const int UsefulBytesOfPage = AtlasPage.Width * AtlasPage.Height * 3;

    /// <summary>So many unpacked bytes are worth a collection, once nothing new has been seen for so many frames.</summary>
    const int MuchGarbage = 4 << 20;
    const int Calm = 2 * 60;

    readonly HashSet<Holding> unpacked = [];
    int trianglesWaiting;
    int nextTidying;
    bool hasUnpacked;
    int lastUnpacking;
    long garbage;
    int bytesLastTried;

    public SoftwareThrift() => Picture.KeptPacked = true;

    public Pixels Unpack(Holding holding, PackedPixels packed)
    {
        unpacked.Add(holding);
        hasUnpacked = true;
        lastUnpacking = Holdings.Now;
        garbage += holding.Bytes;
        return packed.Unpack();
    }

    public void Drew(int triangles)
    {
        trianglesWaiting += triangles;
        if (trianglesWaiting >= MostTrianglesWaiting)
            CatchUp();
    }

    /// <summary>
    /// Also before the target changes: a renderer that is still busy begins a second list of work, which holds on to its
    /// textures, deleted or not, until it is needed again.
    /// </summary>
    public void CatchUp()
    {
        trianglesWaiting = 0;
        Gl.Finish();
    }

    /// <summary>After each picture.</summary>
    public void Tidy()
    {
        CatchUp();
        // an atlas that has grown leaves its former pages behind
        if (hasUnpacked)
            App.TrimNativeMemory();
        hasUnpacked = false;
        if (garbage > MuchGarbage && Holdings.Now > lastUnpacking + Calm)
        {
            garbage = 0;
            App.GiveBackMemory();
        }
        if (Holdings.Now < nextTidying)
            return;
        nextTidying = Holdings.Now + LongUnseen;
        unpacked.RemoveWhere(holding => holding.OnDevice == null);
        foreach (var holding in unpacked.Where(holding => holding.LastUse < Holdings.Now - LongUnseen))
            holding.LeaveDevice();
        CloseGaps();
        App.TrimNativeMemory();
    }

    /// <summary>Empties the atlas if fewer pages would do: the next picture fills it anew.</summary>
    void CloseGaps()
    {
        var placed = unpacked.Where(holding => holding.OnDevice is AtlasPage.Place).ToList();
        var lastPage = placed.Max(holding => holding.OnPage?.Page) ?? 0;
        var bytes = placed.Sum(holding => holding.Bytes);
        if (bytes > lastPage * UsefulBytesOfPage || bytes == bytesLastTried)
            return;
        bytesLastTried = bytes;
        foreach (var holding in placed)
            holding.LeaveDevice();
    }
}
