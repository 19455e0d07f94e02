using System.Globalization;

namespace KAVRO.Engine;

/// <summary>
/// States, their clips and the ways between them; one machine serves many animators. It reads like a table:
/// <code>
/// new Machine("Toy", values: ["Speed"], triggers: ["Attack"], layers:
/// [
///     new(
///     [
///         new("Move", "Speed", (0, stand), (2, walk), (10, run)),
///         new("Attack", strike),
///     ],
///     [
///         new("*", "Attack", "Attack"),
///         new("Attack", "Move", "end"),
///     ]),
/// ])
/// </code>
/// The first state of a layer is where it begins. Of several ways that are open the first one is taken.
/// </summary>
public sealed class Machine
{
    internal readonly Dictionary<string, int> Parameters = [];
    internal readonly int FirstTrigger;
    internal readonly int FirstLapsing;
    internal readonly List<(string Target, Channel Channel, string Value)> Slots = [];
    internal readonly LayerPlan[] Layers;

    /// <param name="values">Floats, ints and bools.</param>
    /// <param name="triggers">Wait until a way uses them.</param>
    /// <param name="lapsing">Triggers that are forgotten when no way has used them for half a second.</param>
    public Machine(string name, MotionLayer[] layers, string[]? values = null, string[]? triggers = null, string[]? lapsing = null)
    {
        Name = name;
        foreach (var value in values ?? [])
            Parameters.Add(value, Parameters.Count);
        FirstTrigger = Parameters.Count;
        foreach (var trigger in triggers ?? [])
            Parameters.Add(trigger, Parameters.Count);
        FirstLapsing = Parameters.Count;
        foreach (var trigger in lapsing ?? [])
            Parameters.Add(trigger, Parameters.Count);

        Layers = Array.ConvertAll(layers, Plan);
        foreach (var (parameter, index) in Parameters)
            if (index >= FirstTrigger && !Layers.Any(l => l.States.Any(s => s.Ways.Any(w => w.Uses(index)))))
                throw Wrong($"no way uses the trigger \"{parameter}\", which would wait for ever");
    }

    public string Name { get; }

    internal bool Lapses(int parameter) => parameter >= FirstLapsing;

    public override string ToString() => Name;

    // --- for the many small ones

    /// <summary>One clip that goes on and on in the state "Idle".</summary>
    public static Machine Loop(string name, Clip clip) => new(name, [new([new("Idle", clip)])]);

    /// <summary>
    /// Hidden at first, as at the end of the clip <paramref name="hide"/>; then shown and hidden on two triggers. With
    /// <paramref name="values"/> both are conditions on those values: "IsShown" and "!IsShown".
    /// </summary>
    public static Machine ShowAndHide(
        string name, Clip show, Clip hide, string showOn = "ActionShow", string hideOn = "ActionHide", string[]? values = null) =>
        new(name, values: values, lapsing: values == null ? [showOn, hideOn] : null, layers:
        [
            new(
            [
                new("Hidden", hide) { Phase = 1 },
                new("Show", show),
                new("Hide", hide),
            ],
            [
                new("Hidden", "Show", showOn),
                new("Hide", "Show", showOn),
                new("Show", "Hide", hideOn),
            ]),
        ]);

    /// <summary>Plays a clip on a trigger, again from the start if need be, then idles on, or stays as the clip ends.</summary>
    public static Machine Once(string name, string trigger, Clip clip, Clip? idle = null, bool stays = false) =>
        new(name, triggers: [trigger], layers:
        [
            new(
            [
                new("Idle", idle),
                new(trigger, clip),
            ],
            [
                new("*", trigger, trigger),
                .. stays ? (MotionWay[])[] : [new(trigger, "Idle", "end")],
            ]),
        ]);

    // --- building

    InvalidOperationException Wrong(string what) => new($"The machine \"{Name}\" can't be built: {what}");

    LayerPlan Plan(MotionLayer layer)
    {
        int StateOf(string name) => Array.FindIndex(layer.States, s => s.Name == name) is >= 0 and var found
            ? found
            : throw Wrong($"there is no state \"{name}\"");

        var slots = new List<int>();
        var ways = Array.ConvertAll(layer.Ways, way => (way, Plan: new WayPlan(Conditions(way.When), StateOf(way.To), way.Fade)));
        var states = Array.ConvertAll(layer.States, state => new StatePlan(
            state,
            Array.ConvertAll(state.Steps, step => SlotsOf(step.Clip, layer.Only, slots)),
            [
                .. from way in ways
                   where way.way.From == state.Name || way.way.From == state.Tag && state.Tag != ""
                       // from everywhere, but into itself only when told anew
                       || way.way.From == "*" && (way.way.To != state.Name || way.Plan.When.Any(c => c.Parameter >= FirstTrigger))
                   select way.Plan,
            ],
            ParameterOf(state.By), ParameterOf(state.ByZ), ParameterOf(state.TurnBy), ParameterOf(state.TravelBy)));
        foreach (var way in layer.Ways)
            if (way.From != "*" && !layer.States.Any(s => s.Name == way.From || s.Tag == way.From))
                throw Wrong($"there is no state and no tag \"{way.From}\"");
        return new(layer, states, [.. slots]);
    }

    int ParameterOf(string? name) => name == null ? -1
        : Parameters.TryGetValue(name, out var found) ? found
        : throw Wrong($"there is no value or trigger \"{name}\"");

    /// <summary>Where in the layer each track of the clip writes; -1 where the layer doesn't let it.</summary>
    int[] SlotsOf(Clip clip, string[]? only, List<int> ofLayer)
    {
        if (clip.Events.Any(e => e.Time < 0 || e.Time > clip.Length))
            throw Wrong($"\"{clip.Name}\" has a moment outside its length");
        if (clip.Tracks.Any(t => t.Keys.Length == 0))
            throw Wrong($"\"{clip.Name}\" has a track without keys");
        if (clip.Tracks.Any(t => t.Channel == Channel.Active && t.Target == ""))
            throw Wrong($"\"{clip.Name}\" would switch off the object that it plays on");
        return Array.ConvertAll(clip.Tracks, track =>
        {
            if (only != null && !track.Target.Split('/').Any(only.Contains))
                return -1;
            var slot = Index(Slots, (track.Target, track.Channel, track.Value));
            return Index(ofLayer, slot);
        });

        static int Index<T>(List<T> list, T item)
        {
            if (!list.Contains(item))
                list.Add(item);
            return list.IndexOf(item);
        }
    }

    Condition[] Conditions(string when) => Array.ConvertAll(when.Split('&', StringSplitOptions.TrimEntries), term =>
        term.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
        {
            ["end"] => new Condition(Condition.End, '=', 0),
            [['!', .. var name]] => new(ParameterOf(name), '=', 0),
            [var name] => new(ParameterOf(name), '!', 0),
            [var name, ">" or "<" or "==" or "!=", var number] parts
                when float.TryParse(number, CultureInfo.InvariantCulture, out var value) => new(ParameterOf(name), parts[1][0], value),
            _ => throw Wrong($"\"{term}\" is no condition"),
        });
}

/// <summary>
/// Plays one state at a time. Upper layers lie over those before them where their clips write.
/// </summary>
public sealed class MotionLayer(MotionState[] states, MotionWay[]? ways = null)
{
    public MotionState[] States { get; } = states;
    public MotionWay[] Ways { get; } = ways ?? [];

    /// <summary>How much of it is seen at first, 0 to 1.</summary>
    public float Weight { get; init; } = 1;

    /// <summary>Moves on top of what the layers before it do, instead of in its place: breathing, blinking.</summary>
    public bool Adds { get; init; }

    /// <summary>The nodes that it may move, with all that hangs below them; without any, it may move all.</summary>
    public string[]? Only { get; init; }
}

/// <summary>A clip, or clips that are mixed by a value: each is seen pure where the value is at its step.</summary>
public sealed class MotionState
{
    public MotionState(string name, Clip? clip = null) => (Name, Steps) = (name, clip == null ? [] : [(0, clip)]);

    public MotionState(string name, string by, (float At, Clip Clip) first, params (float At, Clip Clip)[] more) =>
        (Name, By, Steps) = (name, by, [first, .. more]);

    /// <summary>
    /// Mixed by a direction on the ground, given as two values. The first clip is for none; the others stand at their
    /// degrees to the right of forward, a quarter turn apart.
    /// </summary>
    public MotionState(string name, string byX, string byZ, Clip still, params (float Degrees, Clip Clip)[] around)
        : this(name, byX, (0, still), around) => ByZ = byZ;

    public string Name { get; }
    public string? By { get; }
    public string? ByZ { get; }
    public (float At, Clip Clip)[] Steps { get; }

    /// <summary>Ways may start from all states of a tag at once.</summary>
    public string Tag { get; init; } = "";

    /// <summary>Where in its clip it begins, 0 to 1.</summary>
    public float Phase { get; init; }

    /// <summary>Values that the clip's turn and travel are multiplied with.</summary>
    public string? TurnBy { get; init; }
    public string? TravelBy { get; init; }
}

/// <summary>
/// Leads to another state when all its conditions hold: "end", "Trigger", "Bool", "!Bool", "Value > 2" (also &lt;, == and !=),
/// joined by &amp;. It starts from a state, from a tag, or from anywhere ("*").
/// </summary>
public sealed record MotionWay(string From, string To, string When, float Fade = 0.15f);

// --- the same, with names looked up

sealed record LayerPlan(MotionLayer Source, StatePlan[] States, int[] Slots);

sealed record StatePlan(MotionState Source, int[][] Slots, WayPlan[] Ways, int By, int ByZ, int TurnBy, int TravelBy);

sealed record WayPlan(Condition[] When, int To, float Fade)
{
    public bool Uses(int parameter) => When.Any(c => c.Parameter == parameter);
}

readonly record struct Condition(int Parameter, char Sign, float Value)
{
    public const int End = -1;

    public bool Holds(float value) => Sign switch
    {
        '>' => value > Value,
        '<' => value < Value,
        '=' => value == Value,
        _ => value != Value,
    };
}
