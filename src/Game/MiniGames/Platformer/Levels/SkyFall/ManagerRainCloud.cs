/*
 * Supplies the rain clouds of the falling level: the repository holds the template, the manager
 * creates clouds from it, and the controller moves and fades them. A cloud must be enabled before
 * EnableMove is called, because enabling makes the modifier that does the moving.
 */
namespace KAVRO.MiniGames.Platformer.SkyFall;

public sealed class ManagerRainCloud() : ManagerProps("ManagerRainCloudContainer")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryRainCloud>();

    public ControllerRainCloud GetControllerRainCloud() => Create<ControllerRainCloud>();
}

/// <summary>Stands still until it is given a drift.</summary>
public sealed class ControllerRainCloud() : ControllerFading(fadeSpeed: 3)
{
    /// <summary>
    /// Made anew at each enabling, so a cloud used again starts without its former drift.
    /// </summary>
    ModifierChaoticMovement modifierChaoticMovement;

    public static ControllerRainCloud Build() => Build<ControllerRainCloud>("RainCloud", PlatformerProps.RainCloud,
        new BoxCollider { Size = new(2.3f, 1, 1), Centre = new(0, 0.05f, 0), Trigger = true });

    protected override void EnableInherit()
    {
        base.EnableInherit();
        modifierChaoticMovement = new(Node);
    }

    protected override void UpdateInherit() => modifierChaoticMovement.Update();

    public void EnableMove(ModifierChaoticMovement.Settings settings) => modifierChaoticMovement.EnableMove(settings);
    /// <summary>
    /// Puts the cloud into the destroy state, which the level checks so that a fading cloud does
    /// not hurt.
    /// </summary>
    public void CollideWithPlayer() => EnableDestroyState();
}

[FullName("KAVRO.Bramblit.Managers.RainCloud.RepositoryRainCloud")]
public sealed class RepositoryRainCloud : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerRainCloud))]
    readonly ControllerRainCloud controllerRainCloud = Template.Of(ControllerRainCloud.Build);

    public ControllerRainCloud GetControllerRainCloud() => controllerRainCloud;
}
