using BenchmarkDotNet.Attributes;

namespace KAVRO.Bench;

/// <summary>A steady frame of the home without drawing: at most 2 ms and no garbage.</summary>
[MemoryDiagnoser, ShortRunJob]
public class HomeBench
{
    [GlobalSetup]
    public void Open()
    {
        World.Reset();
        TextStore.Open("");
        Chance.Seed(1);
        Barkwell.Start(new() { Scene = "Home" });
        for (var i = 0; i < 300; i++)
            World.Frame();
    }

    [Benchmark]
    public void SteadyFrame() => World.Frame();
}
