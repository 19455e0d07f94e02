/*
 * The manager creates journey rows and lists the enabled ones, which PanelInfoJourney uses as its
 * only record of them. The repository below supplies the template of a row and the islands'
 * pictures.
 */
namespace KAVRO.Journey;

/// <summary>Makes the rows of the journey board.</summary>
public sealed class ManagerInfoJourney : ManagerOfContainerUi<RepositoryManagerInfoJourney>
{
    public ControllerInfoJourneyLevel CreateControllerInfoJourneyLevel(Vector2 position, SceneNode parent) =>
        Create<ControllerInfoJourneyLevel>(position, parent);

    public List<ControllerInfoJourneyLevel> GetControllerInfoJourneyLevelList() =>
        GetControllersEnabled<ControllerInfoJourneyLevel>();
}

[FullName("KAVRO.Mossgroves.Repositories.RepositoryManagerInfoJourney")]
public sealed class RepositoryManagerInfoJourney : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerInfoJourney))]
    readonly ControllerInfoJourneyLevel controllerInfoJourneyLevel = Template.Of(ControllerInfoJourneyLevel.Build);

    /// <summary>
    /// Levels count from 0. Those beyond the last picture share it: with 4 pictures, level 6 gets
    /// index 3.
    /// </summary>
    public Sprite GetIconLevel(int level) => JourneyPictures.Islands[Math.Min(level, JourneyPictures.Islands.Length - 1)];
    public Sprite GetIconLevelEmpty() => JourneyPictures.Undiscovered;
}
