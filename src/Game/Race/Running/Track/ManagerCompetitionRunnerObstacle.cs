/*
 * Creates the two kinds of crate at a given position and holds the templates they are built from.
 * The manager's methods differ only in the type they ask Create for, while the repository builds
 * each type with its own look. A new kind of crate needs both a create method and a template field
 * marked for this manager.
 */
namespace KAVRO.Race.Running;

public sealed class ManagerCompetitionRunnerObstacle : ManagerOfContainer<RepositoryCompetitionRunnerObstacle>
{
    public ControllerObstacle CreateControllerWoodenBox1(Vector3 position) => Create<ControllerWoodenBox1>(position);
    public ControllerObstacle CreateControllerWoodenBox2(Vector3 position) => Create<ControllerWoodenBox2>(position);
}

[FullName("KAVRO.Mossgroves.Scenes.CompetitionRunner.RepositoryCompetitionRunnerObstacle")]
public sealed class RepositoryCompetitionRunnerObstacle : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerObstacle))]
    readonly ControllerObstacle controllerWoodenBox1 = Template.Of(() => ControllerObstacle.Build<ControllerWoodenBox1>(Crates.Braced));

    [AttributeRepositoryController(typeof(ManagerCompetitionRunnerObstacle))]
    readonly ControllerObstacle controllerWoodenBox2 = Template.Of(() => ControllerObstacle.Build<ControllerWoodenBox2>(Crates.Slatted));
}
