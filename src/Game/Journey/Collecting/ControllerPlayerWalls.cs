/*
 * Three box colliders travel with a target and hem in the toys that walk behind it. The manager
 * creates the pen from the repository's template, and Follow must come after that, because
 * enabling clears the target. From then on OnLate copies the target's position, but not its
 * rotation, so the boxes stay in line with the road.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>An unseen pen that goes along with the dog: it keeps the toys off its heels, and on the road.</summary>
public sealed class ControllerPlayerWalls : Controller3DBase
{
    ControllerBase? followTarget;

    public static ControllerPlayerWalls Build()
    {
        var walls = new ControllerPlayerWalls();
        _ = new SceneNode("Walls")
        {
            walls,
            new SceneNode("Heels", 0, 0, 0.57f) { new BoxCollider { Size = new(5, 3, 1.5f) } },
            new SceneNode("LeftVerge", -1.9f, 0, 4) { new BoxCollider { Size = new(1, 3, 9) } },
            new SceneNode("RightVerge", 1.9f, 0, 4) { new BoxCollider { Size = new(1, 3, 9) } },
        };
        return walls;
    }

    protected override void EnableInherit() => followTarget = null;

    public void Follow(ControllerBase target)
    {
        followTarget = target;
        // Moves at once, even while paused, instead of waiting for the next OnLate.
        Node.Position = target.Node.Position;
    }

    protected override void OnLate()
    {
        if (!IfPaused() && followTarget != null)
            Node.Position = followTarget.Node.Position;
    }
}

public sealed class ManagerJourneyCollecting : ManagerOfContainer<RepositoryManagerJourneyCollecting>
{
    public ControllerPlayerWalls CreateControllerPlayerWalls(Vector3 position) => Create<ControllerPlayerWalls>(position);
}

[FullName("KAVRO.Mossgroves.Repositories.RepositoryManagerJourneyCollecting")]
public sealed class RepositoryManagerJourneyCollecting : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerJourneyCollecting))]
    readonly ControllerPlayerWalls controllerToyBear = Template.Of(ControllerPlayerWalls.Build);
}
