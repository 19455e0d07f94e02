namespace KAVRO.Engine;

/// <summary>One finger, or the mouse, on its way. The same object lives from press to release.</summary>
public sealed class PointerEvent
{
    /// <summary>0 is the mouse or the first finger.</summary>
    public int Id { get; init; }

    /// <summary>Pixels of the game's screen.</summary>
    public Vector2 Position { get; internal set; }
    public Vector2 PressPosition { get; internal set; }

    /// <summary>Movement since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>What lies under the finger now, and what did when it was pressed.</summary>
    public SceneObject? Over { get; internal set; }
    public SceneObject? Pressed { get; internal set; }

    /// <summary>False once it is lifted.</summary>
    public bool Held { get; internal set; }

    /// <summary>Where in the scene it met a collider.</summary>
    public Vector3 Point { get; internal set; }

    /// <summary>It moves a scroll view now: what it had pressed got its up, and no click will follow.</summary>
    public bool Scrolls { get; internal set; }

    /// <summary>
    /// Said by whoever takes a click and means each of several quick ones, or does nothing with it. Otherwise a double click
    /// is one click.
    /// </summary>
    public bool NextCounts { get; set; }
}

/// <summary>Pressed on this object, or on something below it that has no handler of its own.</summary>
public interface IPointerDown { void OnPointerDown(PointerEvent e); }

/// <summary>Each frame in which the finger moved, wherever it is, until it is lifted.</summary>
public interface IPointerDrag { void OnPointerDrag(PointerEvent e); }

/// <summary>Lifted, wherever the finger is then. Comes before the click.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent e); }

/// <summary>Pressed and lifted over the same object.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
