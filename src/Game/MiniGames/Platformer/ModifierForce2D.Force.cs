/*
 * Describes the pushes that move a thing, as data that changes while it runs. A Force holds
 * Settings, whose value is a speed; each frame the mover takes GetValue as the way, then calls
 * Update, which speeds the force up or slows it down by the condition that fits the present value.
 * Forces also serve as templates, copied before they run. The factory methods at the end give the
 * numbers for jumps and falls on land and in water.
 */
namespace KAVRO.MiniGames;

public sealed partial class ModifierForce2D
{
    /// <summary>
    /// NONE is the default of new settings. It also stands for no gravity, and for any side in
    /// IfHasForce.
    /// </summary>
    public enum ForceSide { NONE, RIGHT, LEFT, UP, DOWN }

    public enum ForceType { NONE, JUMP, FALL }

    public enum ForceDisableCondition
    {
        /// <summary>Stays until it is removed.</summary>
        NONE,
        /// <summary>
        /// Ends when FindGround meets the ground; IfCompleted stays false for it.
        /// </summary>
        GROUND_TOUCH,

        /// <summary>Ends when its value has fallen to <see cref="Force.Settings.stopValue"/>.</summary>
        VALUE_RESETED,
    }

    public enum Environment { NORMAL, WATER }

    /// <summary>A push to one side that grows or fades by itself.</summary>
    public sealed class Force
    {
        public readonly Settings settings;

        /// <summary>Keeps the settings themselves.</summary>
        public Force(Settings settings)
        {
            this.settings = settings;
            // Present relies on this order. The list is sorted in place, so the caller's own list
            // is reordered too.
            settings.valueChangeConditions?.Sort();
        }

        /// <summary>Copies all settings.</summary>
        public Force(Force force) : this(new Settings(force.settings)) { }

        /// <summary>The way of one frame.</summary>
        public float GetValue() => settings.value * Clock.Delta;

        public void Update()
        {
            // Each of the two looks up its condition anew, so a rise past a threshold already
            // decides which reduction applies in the same frame.
            IncreaseValue();
            ReduceValue();
        }

        public void IncreaseValue() => settings.value += (Present()?.increaseSpeed ?? 0) * Clock.Delta;
        public void ReduceValue() => settings.value -= (Present()?.reduceSpeed ?? 0) * Clock.Delta;

        public bool IfCompleted() =>
            settings.forceDisableCondition == ForceDisableCondition.VALUE_RESETED && settings.value <= settings.stopValue;

        /// <summary>The one condition that acts: that of the highest threshold below the value.</summary>
        ValueChangeCondition? Present()
        {
            // Thresholds fall along the list, so the first one below the value is the highest. The
            // test is strict: in DefaultJump a value of 12 loses 50 a second, but at exactly 6 the
            // condition for 3 acts, with 20 a second.
            if (settings.valueChangeConditions != null)
                foreach (var condition in settings.valueChangeConditions)
                    if (condition.ifValueBiggerThan < settings.value)
                        return condition;
            return null;
        }

        public sealed class Settings
        {
            public ForceType forceType;
            public ForceSide forceSide;
            public ForceDisableCondition forceDisableCondition;

            /// <summary>Units a second along the side.</summary>
            public float value;
            public List<ValueChangeCondition>? valueChangeConditions;

            /// <summary>Seconds before it acts.</summary>
            public float delayTime;
            public float stopValue;

            public Settings() { }

            public Settings(Settings from)
            {
                forceType = from.forceType;
                forceSide = from.forceSide;
                forceDisableCondition = from.forceDisableCondition;
                value = from.value;
                delayTime = from.delayTime;
                stopValue = from.stopValue;
                // The conditions are copied one by one, so that a copy shares no changeable object
                // with its template. A missing list stays missing, and the value then stays
                // constant.
                valueChangeConditions = from.valueChangeConditions?.ConvertAll(c => new ValueChangeCondition(c));
            }
        }

        /// <summary>How fast the value changes, a second, while it is above a threshold.</summary>
        public sealed class ValueChangeCondition(float ifValueBiggerThan, float reduceSpeed = 0, float increaseSpeed = 0)
            : IComparable<ValueChangeCondition>
        {
            public float ifValueBiggerThan = ifValueBiggerThan;
            public float reduceSpeed = reduceSpeed;
            public float increaseSpeed = increaseSpeed;

            public ValueChangeCondition(ValueChangeCondition from)
                : this(from.ifValueBiggerThan, from.reduceSpeed, from.increaseSpeed) { }

            /// <summary>The highest threshold comes first.</summary>
            public int CompareTo(ValueChangeCondition? other) => ifValueBiggerThan > other?.ifValueBiggerThan ? -1 : 1;
        }
    }

    // --- the four of them

    public static Force DefaultJump() => new(new Force.Settings
    {
        forceType = ForceType.JUMP,
        forceSide = ForceSide.UP,
        forceDisableCondition = ForceDisableCondition.VALUE_RESETED,
        value = 12,
        stopValue = 0.5f,
        valueChangeConditions = [new(6, 50), new(3, 20), new(2, 8), new(1, 4), new(0, 1.5f)],
    });

    /// <summary>
    /// The side is left at NONE, because Add sets it on each copy. Speed falls from 22.5 to 9 in
    /// about 0.34 s, to 4.5 in 0.45 s more and to the stop value 1 in another 0.7 s: about 1.5 s in
    /// all.
    /// </summary>
    static Force HighJump() => new(new Force.Settings
    {
        forceType = ForceType.JUMP,
        forceDisableCondition = ForceDisableCondition.VALUE_RESETED,
        value = 22.5f,
        stopValue = 1,
        valueChangeConditions = [new(9, 40), new(4.5f, 10), new(0, 5)],
    });

    /// <summary>
    /// Starts from 0 and gains 15 a second up to 5, which takes a third of a second, then 10 a
    /// second with no upper limit. The threshold -1 is needed because a value of 0 isn't above 0,
    /// and the fall would not start.
    /// </summary>
    static Force DefaultFall() => new(new Force.Settings
    {
        forceType = ForceType.FALL,
        forceSide = ForceSide.DOWN,
        forceDisableCondition = ForceDisableCondition.GROUND_TOUCH,
        valueChangeConditions = [new(5, increaseSpeed: 10), new(-1, increaseSpeed: 15)],
    });

    /// <summary>
    /// Without conditions the speed stays the same until the ground is touched.
    /// </summary>
    static Force WaterFall(bool fast) => new(new Force.Settings
    {
        forceType = ForceType.FALL,
        forceDisableCondition = ForceDisableCondition.GROUND_TOUCH,
        value = fast ? 5 : 2,
    });
}
