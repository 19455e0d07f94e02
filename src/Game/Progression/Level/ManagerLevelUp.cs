/*
 * Creates the places on the road from a template kept in a repository, and gives each its present.
 * InitializeInherit must have run first, since it fetches the repository and registers the
 * template that Create draws on.
 */
namespace KAVRO.Progression;

/// <summary>Makes the places on the road of levels.</summary>
public sealed class ManagerLevelUp : ManagerBase
{
    RepositoryManagerLevelUp repositoryManagerLevelUp;

    protected override void InitializeInherit()
    {
        repositoryManagerLevelUp = GetSelector().Repository<RepositoryManagerLevelUp>();
        AddControllersForCreate(repositoryManagerLevelUp, CreateContainerUi("ManagerLevelUpContainer"), usePool: false);
    }

    /// <summary>
    /// The level only picks the present here; the plate keeps the template's "1" until SetLevel is
    /// called.
    /// </summary>
    public ControllerLevelHelper CreateControllerLevelHelper(Vector3 position, SceneNode parent, int level)
    {
        var place = Create<ControllerLevelHelper>(position);
        place.SetParent(parent, resetTransform: true, worldPositionStays: false);
        // Set after SetParent, because that resets the transform. Z is dropped.
        place.Rect.AnchoredPosition = new(position.X, position.Y);
        // The presents repeat along the road: with four pictures, level 5 would get the one at
        // index 1. The array must not be empty, or the remainder fails.
        place.SetPresentImage(repositoryManagerLevelUp.presentSprites[level % repositoryManagerLevelUp.presentSprites.Length]);
        return place;
    }
}

[FullName("KAVRO.Mossgroves.Managers.RepositoryManagerLevelUp")]
public sealed class RepositoryManagerLevelUp : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerLevelUp))]
    readonly ControllerLevelHelper controllerLevelHelper = Template.Of(() =>
    {
        var place = new ControllerLevelHelper();
        // Anchored to the middle of the parent's lower edge, like the player's pin, so the two
        // share one system of coordinates.
        _ = new UiRect(place, 0, 0, 150, 150)
        {
            (place.plate = new UiImage(Plates.Round(Palette.Coin))),
            new Preload { ControllerLevelHelper.Reached },
            new UiLabel(place.levelText = new("1", 68)),
            new UiRect(place.presentIcon = new(), 0, 108, 130, 130),
        }.Anchor(0.5f, 0);
        return place;
    });

    public readonly Sprite[] presentSprites = Signs.Gifts;
}
