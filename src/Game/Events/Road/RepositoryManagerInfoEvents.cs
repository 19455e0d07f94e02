namespace KAVRO.Events;

[FullName("KAVRO.Mossgroves.Managers.ManagerInfoEvents.RepositoryManagerInfoEvents")]
public sealed class RepositoryManagerInfoEvents : RepositoryBase
{
    public sealed record IconsHolder(TEvent tEvent, Sprite icon, Sprite[] levelIcons);

    static readonly IconsHolder[] iconsHolders =
    [
        .. from tEvent in EnumExtensions<TEvent>.GetValues(TEvent.None)
           let icon = RoadPictures.Medal($"{tEvent}")
           select new IconsHolder(tEvent, icon, [icon]),
    ];

    [AttributeRepositoryController(typeof(ManagerInfoEvents))]
    readonly ControllerInfoEventLevel controllerInfoEventLevel = Template.Of(ControllerInfoEventLevel.Build);

    public static IEnumerable<Sprite> Icons => iconsHolders.SelectMany(holder => holder.levelIcons);

    public IconsHolder? GetIconsHolder(TEvent tEvent) => Array.Find(iconsHolders, holder => holder.tEvent == tEvent);

    /// <summary>Levels beyond the list show its last icon.</summary>
    public Sprite? GetIconLevel(TEvent tEvent, int level) =>
        GetIconsHolder(tEvent)?.levelIcons is { } icons ? icons[Math.Clamp(level, 0, icons.Length - 1)] : null;
}
