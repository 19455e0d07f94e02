/*
 * Builds the pet's state machine from the clips in Dog.Motions, as four layers that run side by
 * side, each a list of states and a list of ways between them. Callers set values and fire
 * triggers; a way is open when its condition holds, where "end" stands for the state having run
 * out. So IsChairUp takes the body to OntoStool, the end of that to OnStool, and IsChairDown to
 * OffStool, while ShowTeath bares the teeth on the face layer. Where a trigger has both a way from
 * particular states and one from "*", the particular one is listed first; keep that order.
 */
namespace KAVRO.Pet;

/// <summary>
/// All that the pet can do, and how one thing leads to the next. The rest of the game speaks to it through the
/// <see cref="PlayerAnimation"/> components, by the names given here.
/// </summary>
static class PetMachine
{
    /// <summary>
    /// Built at first use and then kept. An initializer in this place would run before those of
    /// calm and idles, which stand further down and which Body reads, and would find them null. The
    /// order of the layers is part of the contract: HeartManagerSettings names them by number, with
    /// Joy on layer 0 for the body and Joy on layer 2 for the paws, so a new layer belongs at the
    /// end. Each name used in a way's condition, apart from "end", has to be in one of the three
    /// lists below.
    /// </summary>
    public static Machine Machine => field ??= new("Pet", [Body, Bed, Paws, Face],
        values:
        [
            "Speed", "Angle", "IsTurningStateBool", "IsStepping", "IsLoopIdleBool", "IdleId",
            "IsWatching", "IsSleepy", "IsHungry", "IsTickling", "IsBrushed", "MouthOpenWidth", "Carousel_Speed",
        ],
        triggers:
        [
            "BedActivate", "BedDeactivate", "BeforeBed", "AfterBed", "SetSleepAnimation", "SetAwakeAnimation",
            "IsChairUp", "IsChairDown", "ShowTeath", "HideTeath", "ToiletAction",
            "ShowerAction", "ShowerDeactivateAction", "ShowerShakeAction",
            "ActivateDinnerTable", "DeactivateDinnerTable",
            "PatACakeActivate", "PatACakeDeactivate", "PushBall", "StartGameActivate",
            "Carousel_Activate", "Carousel_Deactivate", "CarouselDeactivate_AfterSwinging",
        ],
        // what nobody took up in half a second has lost its sense
        lapsing:
        [
            "IdleActivate", "IdleBreak", "Come_on", "Want_to_sleep_idle", "Want_to_eat", "Want_in_toilet", "Want_to_shower", "WantCleanTeeth",
            "FailureAction", "Joy", "JumpAction",
            "Cheer", "MouthOpen", "MouthOpenOnClick", "MouthClose", "MouthChaving", "Wake", "PressedHand", "PressedBothHand",
        ]);

    /// <summary>Degrees a second that the steps of a turn bring it round.</summary>
    public static float TurnSpeed { get; } = Clip("TurnRight").Turn;

    /// <summary>
    /// TurnSpeed comes through here while the class is being initialized, so Dog.Motions must be
    /// usable by then. One clip may serve several states: Refuse is both the body's failure and the
    /// face's No, and OpenMouth is played by MouthOpen and MouthOpenOnClick, so a change to such a
    /// motion shows in each of them.
    /// </summary>
    static Clip Clip(string name) => Dog.Motions[name];

    /// <summary>
    /// Gives one state events of its own without adding them to the clip in Dog.Motions. WantSleep
    /// shows why that matters: Want_to_sleep_idle plays it plain, while BeforeBed plays it with
    /// events at 0 and 4 that tell of going to bed. Were they put on the common clip, a mere wish
    /// to sleep would raise them too. The same holds for OnStool and OffStool, which the stool uses
    /// plain and the carousel with its own listeners.
    /// </summary>
    static Clip Clip(string name, params ClipEvent[] events)
    {
        // Without events the call goes to the overload above, because C# prefers a method that
        // fits without filling a params array. So this doesn't call itself.
        var clip = Clip(name);
        // Only name, length, tracks and looping are handed on here, so anything else that is
        // settable on a clip must be added to this line. The clip's own events come first and the
        // new ones after them, not sorted by time.
        return new(clip.Name, clip.Length, clip.Tracks) { Loops = clip.Loops, Events = [.. clip.Events, .. events] };
    }

    /// <summary>
    /// The name is what ways, hearts and Animator.Play go by, so the clip can be swapped without
    /// touching them. The tag lets a way start from a whole group: "Right" covers ladushki_right,
    /// its idle and its waiting state, so PressedHand claps from any of the three, but not from
    /// ClapRight, which has no tag. Likewise "Table" leaves out LeaveTable, so the pet can't be
    /// asked to chew while it is getting up. In calm, names and tags stand side by side: Stand and
    /// TurnOnSpot are states, Idle, Wish and Mood are tags.
    /// </summary>
    static MotionState State(string name, string clip, string tag = "") => new(name, Clip(clip)) { Tag = tag };

    /// <summary>The same way from several states or tags.</summary>
    static IEnumerable<MotionWay> From(string[] states, string to, string when, float fade = 0.15f) =>
        from state in states select new MotionWay(state, to, when, fade);

    /// <summary>Doing nothing that matters: from here it goes wherever it is called.</summary>
    static readonly string[] calm = ["Stand", "TurnOnSpot", "Idle", "Wish", "Mood"];

    /// <summary>
    /// Number is the IdleId that calls the state, and Fade goes with the ways into it. Body makes
    /// three ways of each row. With IdleId 2 and IdleActivate, a standing pet goes to Attention
    /// when Stand ends; if IdleBreak is set as well, it goes at once, also out of another idle.
    /// IdleBreak alone leads back to Stand. A new idle needs a row here with a number of its own, a
    /// state tagged Idle in Body, and a place among the ways there that repeat an idle or end it.
    /// </summary>
    static readonly (string State, int Number, float Fade)[] idles = [("Idle_002", 0, 0.15f), ("Idle_middle_01", 1, 0.5f), ("Attention", 2, 0.15f), ("Idle_003", 3, 0.15f)];

    /// <summary>Walking, turning, idles, wishes and moods, and all that is done sitting or standing.</summary>
    static MotionLayer Body => new(
    [
        new("Stand", Clip("Stand")) { Phase = 0.5f },
        new("Movement", "Speed", (0, Clip("Step")), (2, Clip("Walk")), (4, Clip("Amble")), (6, Clip("Trot")),
            (10, Clip("Run")), (16, Clip("Dash"))),
        new("TurnOnSpot", "Angle", (-1, Clip("TurnRight")), (1, Clip("TurnLeft"))),

        State("Idle_002", "LookAround", "Idle"),
        State("Idle_middle_01", "SitAbout", "Idle"),
        State("Attention", "Attention", "Idle"),
        State("Idle_003", "Scratch", "Idle"),

        State("Come_on", "Beckon", "Wish"),
        State("Want_to_sleep_idle", "WantSleep", "Wish"),
        State("Want_to_eat", "WantFood", "Wish"),
        State("Want_in_toilet", "WantToilet", "Wish"),
        State("Want_to_shower", "WantShower", "Wish"),
        State("WantCleanTeeth", "WantTeeth", "Wish"),
        new("BeforeBed", Clip("WantSleep", new ClipEvent(0, "ListenerBeforeBedStart"), new ClipEvent(4, "ListenerBeforeBedEnd"))) { Tag = "Wish" },
        new("AfterBed", Clip("Stretch", new ClipEvent(0, "ListenerAfterBedStart"), new ClipEvent(3, "ListenerAfterBed"))) { Tag = "Wish" },

        State("failure", "Refuse", "Mood"),
        State("Joy", "Joy", "Mood"),
        State("Jump", "Jump", "Mood"),

        State("WatchFight", "WatchFight", "Ringside"),
        State("CheerFight", "CheerFight", "Ringside"),

        State("Tickle", "Squirm"),
        State("Kick", "Kick"),
        State("StartGame", "Entrance"),

        State("OntoStool", "OntoStool", "Stool"),
        State("OnStool", "OnStool", "Stool"),
        State("OffStool", "OffStool"),

        State("Shower", "Showering"),
        new("Shake", Clip("ShakeOff", new ClipEvent(1.4f, "ListenerShakeActionFinished"))),

        State("SitOnToilet", "SitOnToilet", "Toilet"),
        State("OnToilet", "OnToilet", "Toilet"),
        State("OffToilet", "OffToilet"),

        State("SitAtTable", "SitAtTable", "Table"),
        State("AtTable", "AtTable", "Table"),
        State("HungryAtTable", "HungryAtTable", "Table"),
        State("MouthOpen", "OpenMouth", "Table"),
        State("MouthOpenOnClick", "OpenMouth", "Table"),
        State("Chew", "Chew", "Table"),
        State("LeaveTable", "LeaveTable"),

        new("Carousel", Clip("OnStool", new ClipEvent(0, "ListenerActivateCarousel"))),
        new("LeaveCarousel", Clip("OffStool", new ClipEvent(1, "ListenerDeactivateCarousel"))),
    ],
    [
        new("*", "Tickle", "IsTickling", 0.2f),
        new("Tickle", "Stand", "!IsTickling", 0.35f),

        new("Idle_middle_01", "Movement", "Speed > 0", 0.3f),
        .. From(calm, "Movement", "Speed > 0", 0.12f),
        new("Movement", "TurnOnSpot", "Speed == 0 & IsTurningStateBool"),
        new("Movement", "TurnOnSpot", "Speed == 0 & IsStepping"),
        new("Movement", "Stand", "Speed == 0", 0.2f),
        .. From(["Stand", "Idle", "Wish"], "TurnOnSpot", "IsTurningStateBool"),
        .. From(["Stand", "Idle", "Wish"], "TurnOnSpot", "IsStepping"),
        new("TurnOnSpot", "Stand", "!IsTurningStateBool & !IsStepping", 0.2f),

        .. From(calm, "failure", "FailureAction"),
        .. From(calm, "Joy", "Joy"),
        .. From(calm, "Jump", "JumpAction"),

        new("Ringside", "Movement", "Speed > 0", 0.3f),
        new("Ringside", "TurnOnSpot", "IsTurningStateBool", 0.3f),
        new("Ringside", "CheerFight", "Cheer", 0.1f),
        new("CheerFight", "WatchFight", "end", 0.2f),
        new("WatchFight", "Stand", "!IsWatching", 0.5f),
        .. From(["Stand", "Idle"], "WatchFight", "IsWatching", 0.4f),

        // idles begin when it has stood for a while; those that are asked for begin at once
        .. from idle in idles
           from way in (MotionWay[])
           [
               .. From(["Stand", "Idle"], idle.State, $"IdleBreak & IdleActivate & IdleId == {idle.Number}", idle.Fade),
               new("Stand", idle.State, $"end & IdleActivate & IdleId == {idle.Number}", idle.Fade),
           ]
           select way,
        new("Idle", "Stand", "IdleBreak", 0.3f),
        .. from wish in new[] { "Come_on", "Want_to_sleep_idle", "Want_to_eat", "Want_in_toilet", "Want_to_shower", "WantCleanTeeth", "BeforeBed", "AfterBed" }
           from way in From(wish is "BeforeBed" or "AfterBed" ? ["*"] : ["Stand", "Wish"], wish, wish)
           select way,
        .. from idle in new[] { "Idle_002", "Attention", "Idle_003" } select new MotionWay(idle, idle, "end & IsLoopIdleBool"),
        new("Idle_middle_01", "Stand", "end & !IsLoopIdleBool", 0.5f),
        .. From(["Idle_002", "Attention", "Idle_003", "Wish", "Mood"], "Stand", "end"),

        new("*", "Kick", "PushBall"),
        new("Kick", "Movement", "Speed > 0", 0.2f),
        new("Kick", "Stand", "end"),
        new("*", "StartGame", "StartGameActivate", 0),
        new("StartGame", "Stand", "end"),

        new("*", "OntoStool", "IsChairUp"),
        new("OntoStool", "OnStool", "end"),
        new("Stool", "OffStool", "IsChairDown"),
        new("*", "Stand", "IsChairDown"),
        new("OffStool", "Movement", "Speed > 0", 0.35f),
        new("OffStool", "Stand", "end"),

        new("*", "Shower", "ShowerAction", 0.3f),
        new("*", "Shake", "ShowerShakeAction"),
        new("Shake", "Stand", "end"),
        new("*", "Stand", "ShowerDeactivateAction", 0.3f),

        new("Toilet", "OffToilet", "ToiletAction"),
        new("*", "SitOnToilet", "ToiletAction"),
        new("SitOnToilet", "OnToilet", "end"),
        new("OffToilet", "Stand", "end"),

        new("*", "SitAtTable", "ActivateDinnerTable"),
        new("Table", "LeaveTable", "DeactivateDinnerTable"),
        new("*", "Stand", "DeactivateDinnerTable"),
        new("Table", "MouthOpen", "MouthOpen"),
        new("Table", "MouthOpenOnClick", "MouthOpenOnClick"),
        new("Table", "Chew", "MouthChaving"),
        .. From(["MouthOpen", "MouthOpenOnClick", "Chew"], "AtTable", "MouthClose"),
        new("MouthOpenOnClick", "Chew", "end", 0.05f),
        new("AtTable", "HungryAtTable", "end & IsHungry"),
        .. From(["SitAtTable", "HungryAtTable", "Chew"], "AtTable", "end"),
        new("LeaveTable", "Stand", "end"),

        new("*", "Carousel", "Carousel_Activate"),
        new("Carousel", "LeaveCarousel", "Carousel_Deactivate"),
        new("Carousel", "LeaveCarousel", "CarouselDeactivate_AfterSwinging"),
        new("*", "Stand", "Carousel_Deactivate"),
        new("*", "Stand", "CarouselDeactivate_AfterSwinging"),
        new("LeaveCarousel", "Stand", "end"),
    ]);

    /// <summary>Lies over the body while it is in bed.</summary>
    static MotionLayer Bed => new(
    [
        new("Up"),
        new("LieDown", Clip("LieDown", new ClipEvent(2.8f, "ListenerGoToBedAnimationEnd"))),
        State("Sleep", "Sleep"),
        State("WakeUp", "WakeUp"),
        State("WakeTired", "WakeTired"),
        State("Awake", "Awake"),
        new("GetUp", Clip("GetUp", new ClipEvent(2.1f, "ListenerGoToBedAnimationBegin"))),
    ],
    [
        new("*", "LieDown", "BedActivate"),
        new("*", "Sleep", "SetSleepAnimation", 0),
        new("*", "Awake", "SetAwakeAnimation", 0),
        new("LieDown", "Sleep", "end", 0.4f),
        .. From(["LieDown", "Sleep"], "WakeTired", "Wake & IsSleepy"),
        .. From(["LieDown", "Sleep"], "WakeUp", "Wake"),
        .. From(["WakeUp", "WakeTired"], "GetUp", "end & BedDeactivate"),
        .. From(["WakeUp", "WakeTired"], "Awake", "end", 0.4f),
        .. From(["LieDown", "Sleep", "Awake"], "GetUp", "BedDeactivate"),
        new("GetUp", "Up", "end"),
        new("Up", "Up", "BedDeactivate"),
    ]);

    /// <summary>Pat-a-cake: right, left, both, hooray, and again. Each paw waits until it is clapped.</summary>
    static MotionLayer Paws => new(
    [
        new("Rest"),
        .. from side in new[] { "right", "left", "both" }
           let name = char.ToUpperInvariant(side[0]) + side[1..]
           from state in new[]
           {
               State($"ladushki_{side}", $"Paw{name}", name), State($"ladushki_{side}_idle", $"Paw{name}Hold", name),
               State($"Ladushki_{side}_waiting", $"Paw{name}Wait", name), State($"Clap{name}", $"Clap{name}"),
           }
           select state,
        State("Joy", "PatJoy"),
    ],
    [
        new("*", "Rest", "PatACakeDeactivate", 0.3f),
        new("*", "ladushki_right", "PatACakeActivate"),
        .. from side in new[] { "right", "left", "both" }
           from way in new MotionWay[]
           {
               new($"ladushki_{side}", $"ladushki_{side}_idle", "end", 0.1f),
               new($"ladushki_{side}_idle", $"Ladushki_{side}_waiting", "end", 0.1f),
           }
           select way,
        new("Right", "ClapRight", "PressedHand", 0.04f),
        new("Left", "ClapLeft", "PressedHand", 0.04f),
        new("Both", "ClapBoth", "PressedBothHand", 0.04f),
        new("ClapRight", "ladushki_left", "end"),
        new("ClapLeft", "ladushki_both", "end"),
        new("ClapBoth", "Joy", "end"),
        new("Joy", "ladushki_right", "end"),
    ]);

    /// <summary>Over whatever it does: bared teeth, an open mouth, and a shake of the head on the way.</summary>
    static MotionLayer Face => new(
    [
        new("Plain"),
        State("Teeth", "BareTeeth"),
        State("Brushed", "EnjoyBrush"),
        State("Wide", "OpenWide"),
        State("No", "Refuse"),
    ],
    [
        new("*", "Teeth", "ShowTeath"),
        new("Teeth", "Plain", "HideTeath"),
        new("*", "Plain", "HideTeath"),
        new("Teeth", "Brushed", "IsBrushed"),
        new("Brushed", "Teeth", "!IsBrushed", 0.25f),
        new("Plain", "Wide", "MouthOpenWidth > 0"),
        new("Wide", "Plain", "MouthOpenWidth == 0"),
        new("Plain", "No", "Speed > 0 & FailureAction"),
        new("No", "Plain", "end"),
    ]) { Only = ["head"] };
}
