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

    readonly HashSet<Holding> unpacked = [];
    int trianglesWaiting;
    int nextTidying;
    bool hasUnpacked;

    public SoftwareThrift() => Picture.KeptPacked = true;

    public Pixels Unpack(Holding holding, PackedPixels packed)
    {
        unpacked.Add(holding);
        hasUnpacked = true;
        return packed.Unpack();
    }

    public void Drew(int triangles)
    {
        trianglesWaiting += triangles;
        if (trianglesWaiting < MostTrianglesWaiting)
            return;
        trianglesWaiting = 0;
        Gl.Finish();
    }

    /// <summary>After each picture.</summary>
    public void Tidy()
    {
        trianglesWaiting = 0;
        // an atlas that has grown leaves its former pages behind
        if (hasUnpacked)
            App.TrimNativeMemory();
        hasUnpacked = false;
        if (Holdings.Now < nextTidying)
            return;
        nextTidying = Holdings.Now + LongUnseen;
        unpacked.RemoveWhere(holding => holding.OnDevice == null);
        var unseen = unpacked.Where(holding => holding.LastUse < Holdings.Now - LongUnseen).ToList();
        foreach (var holding in unseen)
            holding.LeaveDevice();
        if (unseen.Count > 0)
            EmptyLastPage();
        App.TrimNativeMemory();
    }

    /// <summary>If the others have room: its pictures come back into their gaps, and the atlas can shrink.</summary>
    void EmptyLastPage()
    {
        var placed = unpacked.Where(holding => holding.OnDevice is AtlasPage.Place).ToList();
        var last = placed.Max(holding => holding.OnPage?.Page) ?? 0;
        if (placed.Sum(holding => holding.Bytes) > last * UsefulBytesOfPage)
            return;
        foreach (var holding in placed.Where(holding => holding.OnPage?.Page == last))
            holding.LeaveDevice();
    }
}
