/*
 * Supplies the forest level with its two kinds of obstacles. ManagerForestObstacle makes bushes
 * and trees from the templates that RepositoryForestRun1 builds, and the level places and scales
 * them. The same repository holds the level's backgrounds, so the level has to take it with Use.
 */
namespace KAVRO.MiniGames.Platformer.ForestRun;

public sealed class ManagerForestObstacle() : ManagerProps("ContainerObstacle")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryForestRun1>();

    public ControllerBush GetControllerBush() => Create<ControllerBush>();
    public ControllerTree GetControllerTree() => Create<ControllerTree>();
}

/// <summary>To be jumped over.</summary>
public sealed class ControllerBush : ControllerBreakable
{
    public static ControllerBush Build() => Build<ControllerBush>("Bush", PlatformerProps.Bush, Post(0.65f, -0.5f, 0.85f));
}

/// <summary>To be crawled under: in the forest it leaves 2.9 free.</summary>
public sealed class ControllerTree : ControllerBreakable
{
    public static ControllerTree Build() => Build<ControllerTree>("Tree", PlatformerProps.LowTree, Post(1.1f, -1.07f, 2.8f));
}

[FullName("KAVRO.Bramblit.Modules.ForestRun1.RepositoryForestRun1")]
public sealed class RepositoryForestRun1() : RepositoryGameLevelBase(level: 0)
{
    /// <summary>
    /// The attribute ties the template to the manager that makes copies of it; a new kind of
    /// obstacle needs such a field as well as a getter in the manager.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerForestObstacle))]
    readonly ControllerBush controllerBush = Template.Of(ControllerBush.Build);

    [AttributeRepositoryController(typeof(ManagerForestObstacle))]
    readonly ControllerTree controllerTree = Template.Of(ControllerTree.Build);

    public ControllerBush GetControllerBush() => controllerBush;
    public ControllerTree GetControllerTree() => controllerTree;
    /// <summary>
    /// The same picture as the forest's own start, for a level of another kind that shows it on its
    /// first background.
    /// </summary>
    public Sprite GetBackStartAfterPreStory() => GetBackStat();
}

[FullName("KAVRO.Bramblit.Modules.ForestRun1.SettingsForestRun1")]
public sealed class SettingsForestRun1() : SettingsGameLevelBase(cameraOffsetY: 0);
