namespace KAVRO.Engine;

/// <summary>Plays one sound at a time. On an object in the scene it grows softer with distance to the main camera.</summary>
public sealed class Voice : Component
{
    public Sound? Sound { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loops { get; set; }

    /// <summary>Heard from where its object is; else equally in both ears.</summary>
    public bool Placed { get; set; }

    /// <summary>Seconds into the sound.</summary>
    public float Time { get; set; }

    public bool Playing { get; private set; }

    /// <summary>Paused it keeps its place, and doesn't count as idle.</summary>
    public bool Paused { get; private set; }

    public void Play() { }
    public void Stop() { }
    public void Pause() { }
    public void Resume() { }
}
