using System.Collections;

namespace KAVRO.Engine;

/// <summary>What a routine can yield beside nothing, which is the next frame.</summary>
public enum Wait
{
    /// <summary>Until the picture of this frame is drawn.</summary>
    Drawn = 1,
}

/// <summary>A stepwise routine: one step a frame until it ends, is stopped, or its object becomes inactive.</summary>
public sealed class Routine
{
    readonly IEnumerator steps;
    internal readonly Component Owner;
    internal bool WaitsForDrawing;
    internal int LastFrame;

    internal Routine(Component owner, IEnumerator steps) => (Owner, this.steps) = (owner, steps);

    public bool Running { get; private set; } = true;

    /// <summary>Ends it at once; nothing more of it runs.</summary>
    public void Stop() => Running = false;

    internal void Step(int frame)
    {
        if (!Running)
            return;
        LastFrame = frame;
        try
        {
            if (steps.MoveNext())
                WaitsForDrawing = steps.Current is Wait.Drawn;
            else
                Running = false;
        }
        catch (Exception e)
        {
            Running = false;
            Log.Error($"A routine of {Owner} failed: {e}");
        }
    }
}
