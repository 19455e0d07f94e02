using System.Collections;
using System.Reflection;

namespace KAVRO.Engine;

/// <summary>
/// A behaviour on a scene object. Subclasses override the hooks they need; a hook that nobody overrides costs nothing.
/// </summary>
public abstract class Component
{
    SceneObject? owner;
    bool switchedOn = true;
    internal readonly Hooks Hooks;
    internal bool Woken;
    internal bool Started;
    internal bool Listed;
    internal bool Dead;
    internal bool LateWithCameras;

    /// <summary>Where the component stands in each list of steps; -1 is nowhere.</summary>
    internal int FrameSlot = -1;
    internal int PhysicsSlot = -1;
    internal int LateSlot = -1;

    protected Component() => Hooks = HooksOf(GetType());

    public SceneObject Object => owner ?? throw new InvalidOperationException($"{GetType().Name} isn't on an object yet");
    public SceneNode Node => Object.Node;

    /// <summary>The node as an interface rectangle; only for what lives on a canvas.</summary>
    public UiRect Rect => Object.Node as UiRect ?? throw new InvalidOperationException($"{Object} is not an interface rectangle");

    internal bool Attached => owner != null;
    internal void AttachTo(SceneObject to) => owner = to;

    /// <summary>Off stops the frame and physics steps only; look-ups still find the component.</summary>
    public bool SwitchedOn
    {
        get => switchedOn;
        set
        {
            if (switchedOn == value)
                return;
            switchedOn = value;
            if (Listed)
                World.List(this, value);
        }
    }

    /// <summary>Once, in the moment the object is first active within a scene.</summary>
    protected internal virtual void OnWake() { }

    /// <summary>Once, before the first physics step or frame.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>Each time the object becomes active, or ceases to be.</summary>
    protected internal virtual void OnActive() { }
    protected internal virtual void OnInactive() { }

    protected internal virtual void OnFrame() { }
    protected internal virtual void OnPhysicsStep() { }

    /// <summary>After all frame steps and animations: for what follows others. Cameras come before all else.</summary>
    protected internal virtual void OnLate() { }

    /// <summary>Once, when the component or its object is destroyed: unsubscribe here.</summary>
    protected internal virtual void OnEnd() { }

    /// <summary>Adds what the component shows at first, so that a scene opens with everything made.</summary>
    protected internal virtual void CollectMade(List<Made> into) { }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Runs a stepwise routine: up to its first wait at once, then one step a frame, until the object becomes inactive.</summary>
    public Routine StartRoutine(IEnumerator steps) => World.Start(this, steps);

    /// <summary>Takes this component off its object for good.</summary>
    public void RemoveFromObject()
    {
        if (!Dead)
            owner?.Remove(this);
    }

    public override string ToString() => $"{GetType().Name} on {owner}";

    static readonly Dictionary<Type, Hooks> known = [];

    static Hooks HooksOf(Type type)
    {
        lock (known)
        {
            if (known.TryGetValue(type, out var hooks))
                return hooks;
            bool Has(string name) =>
                type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic, [])!.DeclaringType != typeof(Component);
            hooks = (Has(nameof(OnFrame)) ? Hooks.Frame : 0)
                | (Has(nameof(OnPhysicsStep)) ? Hooks.Physics : 0)
                | (Has(nameof(OnLate)) ? Hooks.Late : 0);
            return known[type] = hooks;
        }
    }
}

[Flags]
enum Hooks { Frame = 1, Physics = 2, Late = 4 }

/// <summary>Marks the component that runs a scene: it starts after all others and steps before them.</summary>
public interface ISceneDriver;

/// <summary>Marks a field that a builder fills; one test builds every template and names those left empty.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SetAttribute : Attribute;
