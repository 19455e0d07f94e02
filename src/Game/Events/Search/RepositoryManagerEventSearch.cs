/*
 * Supplies the search's templates and pictures, with the foods' sprites made at one size for both
 * the field and the cloud.
 */
namespace KAVRO.Events.Search;

[FullName("KAVRO.Mossgroves.Managers.ManagerEventSearch.RepositoryManagerEventSearch")]
public sealed class RepositoryManagerEventSearch : RepositoryBase
{
    const float IconSize = 140;

    [AttributeRepositoryController(typeof(ManagerEventSearch))]
    readonly ControllerWishOption controllerWishOption = Template.Of(ControllerWishOption.Build);

    [AttributeRepositoryController(typeof(ManagerEventSearch))]
    readonly ControllerWishOptionCloud controllerWishOptionCloud = Template.Of(ControllerWishOptionCloud.Build);

    /// <summary>
    /// The order of Foods.All sets the ids; foods on the field and the cloud's wish both index this
    /// array.
    /// </summary>
    readonly Sprite[] wishIcons = [.. Foods.All.Select(food => new Sprite(food.Name, food.Picture, new(IconSize)))];

    /// <summary>By their wish ids.</summary>
    public Sprite[] GetWishIcons() => wishIcons;
}
