/*
 * Keeps one layer's place in its present state and mixes that state's clips into a pose. In each
 * step the animator first lets the layer take a way to another state, if time moves, then advances
 * it, and then reads the value and presence of each slot. Every change of state goes through
 * Enter, which also counts entries, so that Advance notices when a listener has changed the state
 * under it. A value in the pose counts only where its presence is above 0.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Engine;

/// <summary>One layer of one animator: the state that it is in, and the pose that this gives.</summary>
sealed class LayerMotion
{
    readonly Animator owner;
    StatePlan state;
    /// <summary>
    /// Part of the present pass, 0 to 1, not seconds; the fade beside it does count seconds.
    /// </summary>
    float time;
    float fade;
    float fadeLength;
    /// <summary>
    /// The values that the state mixes by, as softened by Follow.
    /// </summary>
    float along;
    float alongZ;
    int passes;
    int entries;
    /// <summary>
    /// Whether a moment at exactly the present time is still to be told.
    /// </summary>
    bool entered;

    // a fade leads from the pose as it stood; a channel is present as far as a clip writes it
    Vector4[] now;
    Vector4[] from;
    float[] presence;
    float[] fromPresence;

    public LayerMotion(Animator owner, LayerPlan plan)
    {
        (this.owner, Plan, Weight) = (owner, plan, plan.Source.Weight);
        now = new Vector4[plan.Slots.Length];
        from = new Vector4[plan.Slots.Length];
        presence = new float[plan.Slots.Length];
        fromPresence = new float[plan.Slots.Length];
        // Begin samples a pose, so the arrays must exist by now, and the owner must already have
        // its machine and values.
        state = plan.States[0];
        Begin();
    }

    public LayerPlan Plan { get; }
    public float Weight { get; set; }
    public WayPlan? Taken { get; private set; }
    public MotionState State => state.Source;
    public float Phase => passes + time;
    public Vector4 Now(int slot) => now[slot];
    public float Presence(int slot) => presence[slot];

    public void Begin()
    {
        Weight = Plan.Source.Weight;
        Enter(Plan.States[0], Plan.States[0].Source.Phase, 0);
    }

    public bool Play(string name, float phase)
    {
        foreach (var plan in Plan.States)
            if (plan.Source.Name == name)
            {
                Enter(plan, phase, 0);
                return true;
            }
        return false;
    }

    void Enter(StatePlan next, float phase, float over)
    {
        // The last pose, even one in the middle of a fade, becomes the start of the new fade. The
        // swap saves a copy; the next Sample refills the other arrays.
        if (over > 0)
            (now, from, presence, fromPresence) = (from, now, fromPresence, presence);
        state = next;
        time = phase;
        fade = 0;
        fadeLength = over;
        passes = 0;
        entered = phase == 0;
        // A new state starts with the mix at its goal instead of gliding there from the former
        // state's.
        along = next.By < 0 ? 0 : owner.Value(next.By);
        alongZ = next.ByZ < 0 ? 0 : owner.Value(next.ByZ);
        entries++;
        if (over == 0)
            Sample();
    }

    public void TakeWay()
    {
        Taken = null;
        // The first open way wins, so their order is their rank. Taken stays set for the animator,
        // which clears the triggers used once all layers have chosen.
        foreach (var way in state.Ways)
            if (Open(way))
            {
                Taken = way;
                var next = Plan.States[way.To];
                Enter(next, next.Source.Phase, way.Fade);
                return;
            }
    }

    bool Open(WayPlan way)
    {
        // A way without conditions is open at once. In a loop the end condition holds from the
        // first full pass on, as Phase counts the passes, too.
        foreach (var condition in way.When)
            if (condition.Parameter == Condition.End ? Phase < 1 : !condition.Holds(owner.Value(condition.Parameter)))
                return false;
        return true;
    }

    /// <summary>Moves on, tells the moments that it passes, and works out the pose. True when nothing moves any more.</summary>
    public bool Advance(float seconds)
    {
        var (clip, part) = Steps();
        var length = Length(clip, part);
        var loops = length > 0 && state.Source.Steps[clip].Clip.Loops;
        // A state without length is at its end after one step.
        var way = length > 0 ? seconds / length : 1;
        var told = part > 0.5f ? clip + 1 : clip;
        // One turn for each pass touched. With 0.25 to go from 0.9, the first turn tells up to 1
        // and the second goes from 0 to 0.15, including a moment at 0.
        while (true)
        {
            var (was, inclusive, entry) = (time, entered, entries);
            time = Math.Min(was + way, 1);
            way -= time - was;
            entered = false;
            // The listener's new state has its own time and pose by now, which must not be
            // advanced with the old one's rest.
            if (!Tell(told, was, time, inclusive, entry))
                return false;
            if (time < 1 || !loops)
                break;
            time = 0;
            entered = true;
            passes++;
        }

        fade += seconds;
        // The single & is needed: both values have to move, even if the first hasn't arrived.
        var settled = Follow(ref along, state.By, seconds) & Follow(ref alongZ, state.ByZ, seconds);
        Sample();
        return !loops && time >= 1 && fade >= fadeLength && settled;
    }

    /// <summary>A value may jump; the mix follows it softly. True when it has arrived.</summary>
    bool Follow(ref float mix, int parameter, float seconds)
    {
        if (parameter < 0)
            return true;
        var goal = owner.Value(parameter);
        // At 60 frames a second this closes a fifth of the gap in each; from a twelfth of a second
        // on, all of it.
        mix += (goal - mix) * Math.Min(1, seconds * 12);
        // Without this jump the mix might only creep closer, and the animator could not go to
        // sleep.
        if (MathF.Abs(goal - mix) < 1e-3f)
            mix = goal;
        return mix == goal;
    }

    /// <summary>How much there is of a clip in a mix by direction. The shares add up to 1.</summary>
    float Share(int step)
    {
        // Step 0 is the middle and gets what the directions leave. With along 0.5 and alongZ 0.25
        // it has 0.25, a clip at 90 degrees 0.5 and one at 0 degrees 0.25.
        var sum = MathF.Abs(along) + MathF.Abs(alongZ);
        if (step == 0)
            return Math.Max(0, 1 - sum);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(state.Source.Steps[step].At));
        return Math.Max(0, along * sin + alongZ * cos) / Math.Max(1, sum);
    }

    /// <summary>Raises what lies between two parts of the pass; false when a listener led elsewhere.</summary>
    bool Tell(int step, float after, float upTo, bool inclusive, int entry)
    {
        if (state.Source.Steps.Length == 0)
            return true;
        var clip = state.Source.Steps[step].Clip;
        foreach (var moment in clip.Events)
        {
            var at = moment.Time / clip.Length;
            // The end of the stretch belongs to it and the start doesn't, unless just entered, so
            // no moment is told twice where two frames meet.
            if (at > upTo || at < after || at == after && !inclusive)
                continue;
            owner.Raise(moment.Name);
            if (entries != entry)
                return false;
        }
        return true;
    }

    /// <summary>The clip that plays, and how much there is of the one after it.</summary>
    (int Clip, float Part) Steps()
    {
        var steps = state.Source.Steps;
        if (state.ByZ >= 0)
        {
            // the largest share sets the pace
            var largest = 0;
            for (var i = 1; i < steps.Length; i++)
                if (Share(i) > Share(largest))
                    largest = i;
            return (largest, 0);
        }
        // The steps must be sorted by At. With 0, 2 and 5 and a mix of 3 this gives clip 1 and a
        // third of clip 2; outside the range the nearest clip plays alone.
        for (var i = 0; i + 1 < steps.Length; i++)
            if (along < steps[i + 1].At)
                return (i, Math.Max(0, (along - steps[i].At) / (steps[i + 1].At - steps[i].At)));
        return (Math.Max(steps.Length - 1, 0), 0);
    }

    float Length(int clip, float part)
    {
        var steps = state.Source.Steps;
        if (steps.Length == 0)
            return 0;
        var length = steps[clip].Clip.Length;
        // Mixed clips share one length and so stay in step: half of 1 second and half of 0.6 make
        // 0.8.
        return part > 0 ? length + (steps[clip + 1].Clip.Length - length) * part : length;
    }

    void Sample()
    {
        Array.Clear(presence);
        PutClips();
        // Also keeps a fade of length 0 from the division below.
        if (fade >= fadeLength)
            return;
        var gone = fade / fadeLength;
        gone = gone * gone * (3 - 2 * gone);
        for (var i = 0; i < now.Length; i++)
        {
            // A slot that only the old pose writes keeps its value and loses presence; one that
            // only the new pose writes gains it. Where both do, the value moves over by their
            // shares.
            float old = fromPresence[i] * (1 - gone), fresh = presence[i] * gone;
            presence[i] = old + fresh;
            if (old > 0)
                now[i] = fresh > 0 ? Slot.Mix(ChannelOf(i), from[i], now[i], fresh / (old + fresh)) : from[i];
        }
    }

    void PutClips()
    {
        if (state.ByZ >= 0)
        {
            for (var i = 0; i < state.Slots.Length; i++)
                if (Share(i) is > 1e-4f and var share)
                    Put(i, share);
            return;
        }
        var (clip, part) = Steps();
        Put(clip, 1 - part);
        if (part > 0)
            Put(clip + 1, part);
    }

    Channel ChannelOf(int slot) => owner.Machine!.Slots[Plan.Slots[slot]].Channel;

    void Put(int step, float weight)
    {
        // A state without clips still asks for step 0, and leaves the pose empty.
        if (step >= state.Slots.Length)
            return;
        var clip = state.Source.Steps[step].Clip;
        var places = state.Slots[step];
        for (var i = 0; i < places.Length; i++)
        {
            var slot = places[i];
            if (slot < 0)
                continue;
            var track = clip.Tracks[i];
            var at = track.At(time * clip.Length);
            var value = track.Channel == Channel.Turn ? Unsafe.BitCast<Quaternion, Vector4>(Turn.Euler(at)) : new Vector4(at, 0);
            // A running average: shares of 0.25, 0.25 and 0.5 are mixed in at 1, 0.5 and 0.5,
            // which gives each its due.
            now[slot] = presence[slot] > 0
                ? Slot.Mix(track.Channel, now[slot], value, weight / (presence[slot] + weight))
                : value;
            presence[slot] += weight;
        }
    }

    /// <summary>How the state carries its object along: units forward and degrees to the right, a second.</summary>
    public (float Travel, float Turn) Carrying()
    {
        var steps = state.Source.Steps;
        if (steps.Length == 0)
            return default;
        var (clip, part) = Steps();
        // The clip after this one is touched only if it has a part, as the last has none after it.
        var (a, b) = (steps[clip].Clip, steps[part > 0 ? clip + 1 : clip].Clip);
        return (
            (a.Travel + (b.Travel - a.Travel) * part) * (state.TravelBy < 0 ? 1 : owner.Value(state.TravelBy)),
            (a.Turn + (b.Turn - a.Turn) * part) * (state.TurnBy < 0 ? 1 : owner.Value(state.TurnBy)));
    }
}
