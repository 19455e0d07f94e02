/*
 * Supplies pooled boxes of ground to a level. The manager asks its repository for the template
 * listed under its class, and its one create method puts a box at a local position through the
 * Create of ManagerProps. The width in the settings shapes the template, so a caller that lays
 * boxes side by side can step by the same number.
 */
namespace KAVRO.MiniGames.Platformer;

public sealed class ManagerGround() : ManagerProps("ContainerControllerGround")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryGround>();

    public ControllerGround GetControllerGround(Vector3 localPosition) => Create<ControllerGround>(localPosition);
}

/// <summary>An unseen box to stand on, with its upper left corner at its origin. The backgrounds paint the ground.</summary>
public sealed class ControllerGround : Controller3DBase
{
    [Set] BoxCollider boxCollider;

    public static ControllerGround Build()
    {
        // With a width of 10 the box spans 0 to 10 across and -1 to 0 in height, so the origin
        // lies on its upper edge.
        const float width = SettingsGround.groundDefaultWidth;
        var ground =
            new ControllerGround { boxCollider = new() { Size = new(width, 1, 1), Centre = new(width / 2, -0.5f, 0) } };
        new SceneNode("Ground") { ground, ground.boxCollider }.Object.Layer = ModifierForce2D.GroundLayer;
        return ground;
    }

    public Collider GetCollider() => boxCollider;
}

[FullName("KAVRO.Bramblit.Managers.Ground.RepositoryGround")]
public sealed class RepositoryGround : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerGround))]
    readonly ControllerGround controllerGround = Template.Of(ControllerGround.Build);
}

[FullName("KAVRO.Bramblit.Managers.Ground.SettingsGround")]
public sealed class SettingsGround : SettingsBase
{
    public const float groundDefaultWidth = 10;

    public float GetGroundDefaultWidth() => groundDefaultWidth;
    public float GetGroundDefaultWidthHalf() => groundDefaultWidth / 2;
}
