/*
 * Makes bubbles that need no care after creation: EnableInherit starts the rise and sets the end,
 * and a looping animation changes the size. The place is passed to Create because the rise is
 * measured from it.
 */
namespace KAVRO.MiniGames.Platformer.CaveSwim;

public sealed class ManagerBubble() : ManagerProps("ManagerBubbleContainer")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryBubble>();

    public ControllerBubble GetControllerBubble(Vector3 position) => Create<ControllerBubble>(position);
}

/// <summary>Swells, rises for a while, and is gone.</summary>
public sealed class ControllerBubble : ControllerProp
{
    const float Life = 4;
    const float Rise = 8;

    /// <summary>
    /// The size reaches 1 at 0.4, swells to 1.25 at 3.7 and shrinks to nothing at 3.9. The loop is
    /// as long as Life, so the bubble is due to go just as it would start again.
    /// </summary>
    static readonly Machine machine = Machine.Loop("Bubble", new("Rise", Life,
        new Track(Picture, Channel.Scale,
            new(0, new Vector3(0.2f), Ease.Back),
            new(0.4f, Vector3.One),
            new(Life - 0.3f, new Vector3(1.25f), Ease.In),
            new(Life - 0.1f, Vector3.Zero))));

    public static ControllerBubble Build()
    {
        var bubble = Build<ControllerBubble>("Bubble", PlatformerProps.Bubble);
        bubble.Node.Add(new Animator(machine));
        return bubble;
    }

    protected override void EnableInherit()
    {
        // At speed 1 the target is 8 seconds off, twice Life, so a bubble is still rising when it
        // goes.
        GetModifier<ModifierMoveTo>().Activate(Node.LocalPosition + Rise * Vector3.UnitY, new() { moveSpeed = 1 });
        Destroy(Life);
    }
}

[FullName("KAVRO.Slumberkin.Managers.Bubble.RepositoryBubble")]
public sealed class RepositoryBubble : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerBubble))]
    readonly ControllerBubble controllerBubble = Template.Of(ControllerBubble.Build);

    public ControllerBubble GetControllerBubble() => controllerBubble;
}

[FullName("KAVRO.Slumberkin.Managers.Bubble.SettingsBubble")]
public sealed class SettingsBubble : SettingsBase;
