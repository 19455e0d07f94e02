namespace KAVRO.Engine;

/// <summary>
/// Plays a machine's motions on the object and all below it. Each time the object becomes active the machine
/// begins anew: at its first states, with all values 0. While the object is inactive, calls do nothing.
/// </summary>
public sealed class Animator : Component
{
    const double LapseSeconds = 0.5;
    static readonly StepList all = new(c => ref c.FrameSlot);

    Machine? machine;
    Animator? relieved;
    float[] values = [];
    double[] lapses = [];
    LayerMotion[] layers = [];
    Slot[] slots = [];
    bool changed;
    bool bound;
    int calmSteps;

    public Animator() { }

    public Animator(Machine machine) => Machine = machine;

    public Machine? Machine
    {
        get => machine;
        set
        {
            LetGo();
            machine = value;
            bound = false;
            values = new float[value?.Parameters.Count ?? 0];
            lapses = new double[value == null ? 0 : values.Length - value.FirstLapsing];
            slots = new Slot[value?.Slots.Count ?? 0];
            layers = Array.ConvertAll(value?.Layers ?? [], plan => new LayerMotion(this, plan));
            changed = true;
        }
    }

    /// <summary>0 freezes the pose, and the machine with it.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>
    /// Of two animators on the same bones one plays at a time. This one goes on where it was; the other leaves the
    /// bones at rest and waits.
    /// </summary>
    public void TakeOverFrom(Animator other)
    {
        other.SwitchedOn = false;
        relieved = other;
        SwitchedOn = true;
        changed = true;
    }

    // --- values and triggers

    public void Set(string name, float value)
    {
        if (!Object.ActiveInHierarchy || !Find(name, out var index))
            return;
        if (machine!.Lapses(index))
            lapses[index - machine.FirstLapsing] = Clock.Now + LapseSeconds;
        else if (values[index] == value)
            return;
        values[index] = value;
        changed = true;
    }

    public void Set(string name, int value) => Set(name, (float)value);
    public void Set(string name, bool value) => Set(name, value ? 1f : 0);
    public void Trigger(string name) => Set(name, 1f);
    public void ResetTrigger(string name) => Set(name, 0f);
    public float Float(string name) => Find(name, out var index) ? Value(index) : 0;
    public int Int(string name) => (int)Float(name);

    /// <summary>Reads a bool, or whether a trigger still waits.</summary>
    public bool Bool(string name) => Float(name) != 0;

    bool Find(string name, out int index)
    {
        index = -1;
        if (machine == null || machine.Parameters.TryGetValue(name, out index))
            return machine != null;
        Log.WarnOnce($"{this}: the machine \"{machine}\" has no \"{name}\"");
        return false;
    }

    internal float Value(int index) =>
        machine!.Lapses(index) && Clock.Now > lapses[index - machine.FirstLapsing] ? 0 : values[index];

    // --- states

    /// <summary>Goes to a state at once, at a part of its length (0 to 1).</summary>
    public void Play(string state, int layer = 0, float phase = 0)
    {
        if (!Object.ActiveInHierarchy || layer >= layers.Length)
            return;
        if (layers[layer].Play(state, phase))
            changed = true;
        else
            Log.WarnOnce($"{this}: the machine \"{machine}\" has no state \"{state}\" in layer {layer}");
    }

    MotionState? State(int layer) => layer < layers.Length ? layers[layer].State : null;

    public string StateName(int layer = 0) => State(layer)?.Name ?? "";
    public bool InState(string name, int layer = 0) => State(layer)?.Name == name;
    public bool HasTag(string tag, int layer = 0) => State(layer)?.Tag == tag;

    /// <summary>How far the present state has played: 1 is its end, more in a loop.</summary>
    public float Phase(int layer = 0) => layer < layers.Length ? layers[layer].Phase : 0;

    public float Weight(int layer) => layer < layers.Length ? layers[layer].Weight : 0;

    public void SetWeight(int layer, float weight)
    {
        if (layer >= layers.Length || layers[layer].Weight == weight)
            return;
        layers[layer].Weight = weight;
        changed = true;
    }

    // --- what it tells

    /// <summary>A moment of a clip has come; <see cref="IClipEvent"/> components on this object are told, too.</summary>
    public event Action<string>? Event;

    /// <summary>
    /// Hears how the clip carries the object along in this frame: way in the world, and degrees to the right.
    /// While nobody listens, the animator moves and turns the object itself.
    /// </summary>
    public event Action<Vector3, float>? Carried;

    internal void Raise(string name)
    {
        var parts = Object.Components;
        for (var i = 0; i < parts.Count; i++)
            if (parts[i] is IClipEvent listener)
                listener.OnClipEvent(name);
        Event?.Invoke(name);
    }

    // --- steps

    protected internal override void OnActive()
    {
        Started = true; // nothing to start: it is posed in the frame in which it appears
        changed = true;
        all.Set(this, true);
    }

    protected internal override void OnInactive()
    {
        all.Set(this, false);
        if (Object.Dead)
            return;
        LetGo();
        Array.Clear(values);
        foreach (var layer in layers)
            layer.Begin();
    }

    internal static void StepAll() => all.Run(static c => ((Animator)c).Step(), newcomersToo: true);

    void Step()
    {
        // a machine whose clips have ended sleeps until somebody changes something
        if (machine == null || !SwitchedOn || !changed && (Speed == 0 || calmSteps > 1))
            return;
        if (!bound)
            Bind();
        // only now: others may have put the last pose back during the frame, and it would pass for the rest
        relieved?.LetGo();
        relieved = null;
        changed = false;
        var (delta, playing) = (Clock.Delta * Speed, machine);
        if (delta > 0)
            TakeWays();
        var calm = true;
        foreach (var layer in layers)
        {
            calm &= layer.Advance(delta);
            if (machine != playing || !this.Alive() || !Object.ActiveInHierarchy)
                return; // a listener changed its mind
        }
        calmSteps = calm && !changed && delta > 0 ? calmSteps + 1 : 0;
        Pose(letGo: calmSteps > 1);
        Carry(delta);
    }

    void TakeWays()
    {
        foreach (var layer in layers)
            layer.TakeWay();
        // a trigger may lead on in several layers at once
        foreach (var layer in layers)
            if (layer.Taken is { } way)
                foreach (var condition in way.When)
                    if (condition.Parameter >= machine!.FirstTrigger)
                        values[condition.Parameter] = 0;
    }

    void Carry(float delta)
    {
        if (layers.Length == 0)
            return;
        var (travel, turn) = layers[0].Carrying();
        if (travel == 0 && turn == 0 || delta == 0)
            return;
        var way = Node.Forward * travel * delta;
        if (Carried != null)
        {
            Carried(way, turn * delta);
            return;
        }
        Node.Position += way;
        Node.Rotation = Turn.Euler(0, turn * delta, 0) * Node.Rotation;
    }

    // --- writing

    void Bind()
    {
        bound = true;
        for (var i = 0; i < slots.Length; i++)
        {
            var (target, channel, value) = machine!.Slots[i];
            var node = Node;
            foreach (var name in target.Split('/', StringSplitOptions.RemoveEmptyEntries))
                node = node?.Find(name);
            var part = channel switch
            {
                Channel.Opacity => (object?)node?.Object.Get<UiGroup>() ?? node?.Object.Get<ITinted>(),
                Channel.Value => node?.Object.Get<IClipValue>(),
                _ => node,
            };
            if (part == null)
                Log.WarnOnce($"{this}: the machine \"{machine}\" finds nothing for {channel} of \"{target}\"");
            else
                slots[i] = new() { Channel = channel, Value = value, Node = node, Part = part };
            for (var j = 0; j < i; j++)
                if (part != null && slots[j].Node == node && slots[j].Channel == channel && slots[j].Value == value)
                    Log.WarnOnce($"{this}: the machine \"{machine}\" knows {node} by two names, \"{machine.Slots[j].Target}\" and \"{target}\"");
        }
    }

    void Pose(bool letGo)
    {
        foreach (var layer in layers)
        {
            var places = layer.Plan.Slots;
            for (var i = 0; i < places.Length; i++)
            {
                ref var slot = ref slots[places[i]];
                var weight = layer.Presence(i) * layer.Weight;
                if (weight <= 0 || slot.Node == null)
                    continue;
                if (!slot.Held)
                    (slot.Rest, slot.Held) = (slot.Read(), true);
                if (!slot.Touched)
                    (slot.Mixed, slot.Touched) = (slot.Still, true);
                var value = layer.Now(i);
                slot.Mixed = layer.Plan.Source.Adds
                    ? Slot.Add(slot.Channel, slot.Mixed, Slot.Mix(slot.Channel, slot.Still, value, weight))
                    : Slot.Mix(slot.Channel, slot.Mixed, value, weight);
            }
        }
        for (var i = 0; i < slots.Length; i++)
        {
            ref var slot = ref slots[i];
            if (!slot.Held)
                continue;
            var value = slot.Touched ? slot.Mixed : slot.Still;
            // at rest again, it is the game's to move
            slot.Held = slot.Touched && !(letGo && value == slot.Still);
            slot.Touched = false;
            slot.Write(value);
        }
    }

    void LetGo()
    {
        for (var i = 0; i < slots.Length; i++)
            if (slots[i].Held)
            {
                slots[i].Held = false;
                slots[i].Write(slots[i].Still);
            }
    }
}
