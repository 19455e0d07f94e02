namespace KAVRO.Engine;

/// <summary>Plays a machine's motions on the object and all below it.</summary>
public sealed class Animator : Component
{
    public Animator() { }

    public Animator(Machine machine) => Machine = machine;

    public Machine? Machine { get; set; }

    /// <summary>0 freezes the pose.</summary>
    public float Speed { get; set; } = 1;

    public void Set(string name, float value) { }
    public void Set(string name, int value) { }
    public void Set(string name, bool value) { }
    public void Trigger(string name) { }
    public void ResetTrigger(string name) { }
    public float Float(string name) => 0;
    public int Int(string name) => 0;

    /// <summary>Reads a bool, or whether a trigger still waits.</summary>
    public bool Bool(string name) => false;

    /// <summary>Goes to a state at once, at a part of its length (0 to 1).</summary>
    public void Play(string state, int layer = 0, float phase = 0) { }

    public string StateName(int layer = 0) => "";
    public bool InState(string name, int layer = 0) => false;
    public bool HasTag(string tag, int layer = 0) => false;

    /// <summary>How far the present state has played: 1 is its end, more in a loop.</summary>
    public float Phase(int layer = 0) => 0;

    /// <summary>A moment of a clip has come.</summary>
    public event Action<string>? Event;

    internal void Raise(string name) => Event?.Invoke(name);

    internal static void StepAll() { }
}

/// <summary>States, their clips and the ways between them. One machine serves many animators.</summary>
public sealed class Machine(string name)
{
    public string Name { get; } = name;
}
