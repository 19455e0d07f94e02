using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using KAVRO.Engine.Window;

namespace KAVRO.Bench;

/// <summary>From nothing to the first picture of an empty scene: under a second. It needs a display; xvfb-run makes one.</summary>
[SimpleJob(RunStrategy.ColdStart, launchCount: 5, iterationCount: 1)]
public class WindowBench
{
    GameWindow? window;

    [Benchmark]
    public void FirstPicture()
    {
        window = new("Bench");
        World.Add(new SceneNode("Camera") { new Camera() }).Object.Tag = Camera.MainTag;
        World.Frame();
        window.Draw();
    }

    [GlobalCleanup]
    public void Close() => window!.Dispose();
}
