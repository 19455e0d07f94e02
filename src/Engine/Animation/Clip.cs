namespace KAVRO.Engine;

/// <summary>What a track of a clip writes. At rest a node is as it was when the clip began to write.</summary>
public enum Channel
{
    /// <summary>Place relative to the rest place (x, y, z); on a canvas to the anchored one.</summary>
    Place,
    /// <summary>Turn in degrees out of the rest turn: about z, then x, then y (x, y, z).</summary>
    Turn,
    /// <summary>Scale as a multiple of the rest scale (x, y, z).</summary>
    Scale,
    /// <summary>Part of the rest opacity of the group, picture or text on the node, 0 to 1 (x).</summary>
    Opacity,
    /// <summary>Whether the object is active: above 0.5 it is (x).</summary>
    Active,
    /// <summary>A number of an <see cref="IClipValue"/> on the node, named by <see cref="Track.Value"/> (x).</summary>
    Value,
}

/// <summary>How a value goes from one key to the next.</summary>
public enum Ease
{
    /// <summary>Leaves and arrives gently.</summary>
    Smooth,
    Linear,
    /// <summary>Starts gently and arrives at full speed.</summary>
    In,
    /// <summary>Starts at full speed and arrives gently.</summary>
    Out,
    /// <summary>Goes a little too far and settles.</summary>
    Back,
    /// <summary>Stays and jumps at the next key.</summary>
    Hold,
}

/// <summary>A value at a time; the ease leads from this key to the next.</summary>
public readonly record struct Key(float Time, Vector3 Value, Ease Ease = Ease.Smooth);

/// <summary>The keys of one node and channel. The target is a name, or a path of names, below the animator's object; "" is the object itself.</summary>
public sealed record Track(string Target, Channel Channel, params Key[] Keys)
{
    public string Value { get; init; } = "";

    /// <summary>The value at a time; before the first and after the last key it stands still.</summary>
    public Vector3 At(float time)
    {
        // the first key after that time
        int next = 0, end = Keys.Length;
        while (next < end)
            if (Keys[(next + end) / 2].Time <= time)
                next = (next + end) / 2 + 1;
            else
                end = (next + end) / 2;
        if (next == 0 || next == Keys.Length)
            return Keys[Math.Max(next - 1, 0)].Value;
        var (a, b) = (Keys[next - 1], Keys[next]);
        return a.Value + (b.Value - a.Value) * Along(a.Ease, (time - a.Time) / (b.Time - a.Time));
    }

    static float Along(Ease ease, float t) => ease switch
    {
        Ease.Smooth => t * t * (3 - 2 * t),
        Ease.In => t * t,
        Ease.Out => t * (2 - t),
        Ease.Back => 1 + (t - 1) * (t - 1) * (2.7f * (t - 1) + 1.7f),
        Ease.Hold => 0,
        _ => t,
    };
}

/// <summary>A component with numbers that clips can write.</summary>
public interface IClipValue
{
    float GetClipValue(string name);
    void SetClipValue(string name, float value);
}

/// <summary>A moment of a clip: told once in each pass to the <see cref="IClipEvent"/> components on the animator's object.</summary>
public readonly record struct ClipEvent(float Time, string Name);

public interface IClipEvent
{
    void OnClipEvent(string name);
}

/// <summary>A motion. It writes only what it has keys for, and only while it plays.</summary>
public sealed class Clip(string name, float length, params Track[] tracks)
{
    public string Name { get; } = name;
    public float Length { get; } = length;
    public Track[] Tracks { get; } = tracks;
    public bool Loops { get; init; }
    public ClipEvent[] Events { get; init; } = [];

    /// <summary>How the motion carries the whole object along, per second: forward units and degrees to the right.</summary>
    public float Travel { get; init; }
    public float Turn { get; init; }
}
