using System.Reflection;
using KAVRO.Framework;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>What lies over what. Of the skills that are running, the highest has the hands.</summary>
enum SkillLayer
{
    /// <summary>Between activities: the rooms, the way from scene to scene.</summary>
    Scene,
    /// <summary>A minute or two at home.</summary>
    Activity,
    /// <summary>What may take many minutes, and more than one try.</summary>
    Game,
    /// <summary>A board over those: pause, win, a present.</summary>
    Panel,
    Offer,
    Break,
}

[AttributeUsage(AttributeTargets.Class)]
sealed class SkillAttribute(SkillLayer layer) : Attribute
{
    public SkillLayer Layer { get; } = layer;
}

/// <summary>
/// What the robot knows of one activity. A skill looks at the present frame through its eyes and tells its hands what to
/// do; they do it as late as the player is slow, so nothing is ever answered sooner than a person could have seen it.
/// Each go at the activity has a new instance: its fields are the player's memory.
/// </summary>
abstract class Skill
{
    static readonly Skill[] all =
    [
        .. from type in typeof(Skill).Assembly.GetTypes()
        where type.IsDefined(typeof(SkillAttribute))
        let skill = (Skill)Activator.CreateInstance(type)!
        orderby skill.Layer descending, type.Name
        select skill,
    ];

    protected Skill() => Layer = GetType().GetCustomAttribute<SkillAttribute>()!.Layer;

    public SkillLayer Layer { get; }

    /// <summary>Whether the activity is on, also below a board that interrupts it. Reads the game, never the skill's fields.</summary>
    public abstract bool IsRunning { get; }

    public Hands Hands { protected get; set; } = null!;
    protected Eyes Eyes { get; } = new();

    /// <summary>Plays to win. Called in every frame in which the hands are free for a click.</summary>
    public abstract void Play();

    /// <summary>For held keys and a finger that follows something. Called in every frame of play.</summary>
    public virtual void Steer() { }

    /// <summary>The shortest way out, towards the rooms of the home. Called like <see cref="Play"/>, until it has led out.</summary>
    public abstract void Leave();

    /// <summary>What is being done at home; nothing in other scenes.</summary>
    protected static ManagerType? AtHome => ObjectReferences.mainManager?.GetActiveManager()?.GetManagerType();

    /// <summary>Free in the rooms. The type DEFAULT doesn't tell: a visit to a piece of furniture has it, too.</summary>
    protected static bool IsRoaming => ObjectReferences.gameManager?.IfActive() == true;

    /// <summary>Whether such a panel is there and not on its way out.</summary>
    protected static bool IsOpen<T>() where T : PanelBase =>
        World.All<T>().Exists(panel => panel.IfEnable() && !panel.IfRequestForDestroy());

    /// <summary>The skill for what is foremost now, only to be asked; <see cref="Player"/> makes one that plays.</summary>
    public static Skill? Running() => Array.Find(all, skill => skill.IsRunning);

    public static string Whereabouts() =>
        $"now there is {Running()?.GetType().Name ?? "no skill"} in {Scenes.Current} {AtHome}".TrimEnd();
}
