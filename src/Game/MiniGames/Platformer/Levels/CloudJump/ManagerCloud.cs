/*
 * Makes the clouds of a level from the template in RepositoryCloud and gives each the picture that
 * is set at that moment.
 */
namespace KAVRO.MiniGames.Platformer.CloudJump;

public sealed class ManagerCloud() : ManagerProps("ContainerControllerCloud")
{
    Sprite picture = PlatformerProps.Cloud;

    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryCloud>();

    /// <summary>For the clouds that are made from now on.</summary>
    public void SetPicture(Sprite value) => picture = value;

    public ControllerCloud GetControllerCloud()
    {
        // The picture is set on each cloud that is handed out, so one made after SetPicture
        // doesn't keep the template's.
        var cloud = Create<ControllerCloud>();
        cloud.SetPicture(picture);
        return cloud;
    }
}

[FullName("KAVRO.Bramblit.Managers.Clouds.RepositoryCloud")]
public sealed class RepositoryCloud : RepositoryBase
{
    /// <summary>
    /// The attribute ties the template to ManagerCloud, whose GetTemplates names this repository.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerCloud))]
    readonly ControllerCloud controllerCloud = Template.Of(ControllerCloud.Build);

    public ControllerCloud GetControllerCloud() => controllerCloud;
}
