namespace KAVRO.Play;

// what the game holds, and a step to make it grow if it will
partial class Robot
{
    const float Megabyte = 1 << 20;

    /// <summary>open Home 5, open Journey Home 10: those scenes in turn, so many times, each drawn once.</summary>
    void DoOpen(Step step)
    {
        var rounds = (int)step.Number(Math.Max(step.Words.Length - 1, 1), "how often");
        for (var round = 0; round < rounds; round++)
            foreach (var scene in step.Words[..^1])
            {
                Scenes.Open(scene);
                Frames(2);
                if (!headless)
                    Eye.Picture(0.05f);
                Seconds(0.25f);
            }
    }

    /// <summary>Megabytes of triangles, pixels and samples.</summary>
    [Number("made")]
    static float Made() => Holdings.Bytes / Megabyte;

    /// <summary>Megabytes of live objects.</summary>
    [Number("heap")]
    static float Heap() => GC.GetTotalMemory(forceFullCollection: true) / Megabyte;

    /// <summary>Megabytes of the process without its garbage. Where Mesa draws, textures and buffers are among them.</summary>
    [Number("resident")]
    static float Resident()
    {
        App.GiveBackMemory();
        return Environment.WorkingSet / Megabyte;
    }
}
