namespace KAVRO.Journey;

/// <summary>Makes the rows of the journey board.</summary>
public sealed class ManagerInfoJourney : ManagerBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainerUi("ManagerInfoJourneyContainer");
        AddControllersForCreate(GetSelector().GetRepository<RepositoryManagerInfoJourney>()!, container, usePool: true);
    }

    public ControllerInfoJourneyLevel CreateControllerInfoJourneyLevel(Vector2 position, SceneNode parent)
    {
        var row = CreateController<ControllerInfoJourneyLevel>(default)!;
        row.SetParent(parent, resetTransform: true, worldPositionStays: false);
        row.Rect.AnchoredPosition = position;
        return row;
    }

    public List<ControllerInfoJourneyLevel> GetControllerInfoJourneyLevelList() =>
        GetControllersEnabled<ControllerInfoJourneyLevel>();
}

[FullName("KAVRO.Mossgroves.Repositories.RepositoryManagerInfoJourney")]
public sealed class RepositoryManagerInfoJourney : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerInfoJourney))]
    readonly ControllerInfoJourneyLevel controllerInfoJourneyLevel = Template.Of(ControllerInfoJourneyLevel.Build);

    public Sprite GetIconLevel(int level) => JourneyPictures.Islands[Math.Min(level, JourneyPictures.Islands.Length - 1)];
    public Sprite GetIconLevelEmpty() => JourneyPictures.Undiscovered;
}
