namespace KAVRO.Engine;

/// <summary>What a track of a clip writes.</summary>
public enum Channel
{
    /// <summary>Place relative to the rest place of the node (x, y, z).</summary>
    Place,
    /// <summary>Turn in degrees: about z, then x, then y (x, y, z).</summary>
    Turn,
    /// <summary>Scale as a multiple of the rest scale (x, y, z).</summary>
    Scale,
    /// <summary>Opacity of the sprite, image or text on the node, 0 to 1 (x).</summary>
    Opacity,
    /// <summary>Whether the object is active: above 0.5 it is (x).</summary>
    Active,
    /// <summary>A number that a component on the node asked for by the track's <see cref="Track.Value"/> name (x).</summary>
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

/// <summary>The keys of one node and channel. The target is a name path below the animator's object, "" is the object itself.</summary>
public sealed record Track(string Target, Channel Channel, Key[] Keys)
{
    public string Value { get; init; } = "";
}

/// <summary>Tells the components on the animator's object that a moment has come.</summary>
public readonly record struct ClipEvent(float Time, string Name);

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
