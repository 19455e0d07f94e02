/*
 * Creates a picture and gives it a sheet from the repository at once, since its colours can't be
 * read or filled before SetTexture.
 */
namespace KAVRO.Events.Coloring;

public sealed class ManagerEventColoring : ManagerOfContainerUi<RepositoryManagerEventColoring>
{
    public ControllerColoringPicture CreateControllerColoringPicture(ColouringPage texture, Vector2 position, SceneNode parent)
    {
        var picture = Create<ControllerColoringPicture>(position, parent);
        picture.SetTexture(texture, repository.GetNextSheet());
        return picture;
    }
}
