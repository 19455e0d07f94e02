using KAVRO.Framework;

// clock, chance and the world are one for the whole process
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace KAVRO.Tests;

/// <summary>Gives each test an empty world at the start of time, and fails it when something was logged as an error.</summary>
public abstract class WorldTest : IDisposable
{
    protected readonly List<string> Errors = [];
    protected readonly List<string> Warnings = [];

    protected WorldTest()
    {
        World.Reset();
        TextStore.Open("");
        Chance.Seed(1);
        Clock.Hold(new(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc));
        Log.Write = (level, text) => (level == LogLevel.Error ? Errors : Warnings).Add(text);
    }

    /// <summary>That of the running scene.</summary>
    protected static SelectorForGameEngines Selector => World.Find<GameFramework>()!.GetGameEngineBase().GetSelector();

    protected static void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            World.Frame();
    }

    protected static void Seconds(double seconds) => Frames((int)Math.Round(seconds * 60));

    /// <summary>Plays until that holds, at most so many seconds. Tells how many frames it took.</summary>
    protected static int Until(Func<bool> holds, double seconds = 20)
    {
        var frames = 0;
        for (; !holds(); frames++)
        {
            Assert.True(frames < seconds * 60, $"It didn't come about within {seconds} seconds");
            World.Frame();
        }
        return frames;
    }

    public virtual void Dispose()
    {
        World.Reset();
        GC.SuppressFinalize(this);
        Assert.Empty(Errors);
    }
}
