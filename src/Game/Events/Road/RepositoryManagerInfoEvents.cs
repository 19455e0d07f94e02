/*
 * Holds a medal for each event, taken from RoadPictures by the event's name, together with the
 * template from which road cells are created.
 */
namespace KAVRO.Events;

[FullName("KAVRO.Mossgroves.Managers.ManagerInfoEvents.RepositoryManagerInfoEvents")]
public sealed class RepositoryManagerInfoEvents() : RepositoryInfoBase<TEvent>(iconsHolders)
{
    /// <summary>
    /// Static, because the base constructor's argument can't read instance fields; the medal
    /// doubles as the single level icon.
    /// </summary>
    static readonly IconsHolder[] iconsHolders =
    [
        .. from tEvent in EnumExtensions<TEvent>.GetValues(TEvent.None)
           let icon = RoadPictures.Medal($"{tEvent}")
           select new IconsHolder(tEvent, icon, [icon]),
    ];

    [AttributeRepositoryController(typeof(ManagerInfoEvents))]
    readonly ControllerInfoEventLevel controllerInfoEventLevel = Template.Of(ControllerInfoEventLevel.Build);

    public static IEnumerable<Sprite> Icons => iconsHolders.SelectMany(holder => holder.levelIcons);
}
