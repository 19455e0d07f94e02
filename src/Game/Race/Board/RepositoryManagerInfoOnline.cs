namespace KAVRO.Race;

[FullName("KAVRO.Mossgroves.Managers.ManagerInfoOnline.RepositoryManagerInfoOnline")]
public sealed class RepositoryManagerInfoOnline : RepositoryBase
{
    public sealed record IconsHolder(TOnline tOnline, Sprite icon, Sprite[] levelIcons);

    static readonly IconsHolder[] iconsHolders =
    [
        new(TOnline.Run1, RacePictures.Short, [Signs.Race]),
        new(TOnline.Run2, RacePictures.Long, [Signs.Race]),
    ];

    [AttributeRepositoryController(typeof(ManagerInfoOnline))]
    readonly ControllerInfoOnlineLevel controllerInfoOnlineLevel = Template.Of(ControllerInfoLevel.Build<ControllerInfoOnlineLevel>);

    [AttributeRepositoryController(typeof(ManagerInfoOnline))]
    readonly ControllerInfoOnlineSlot controllerInfoOnlineSlot = Template.Of(ControllerInfoOnlineSlot.Build);

    public static IEnumerable<Sprite> Icons => iconsHolders.Select(holder => holder.icon);

    public IconsHolder? GetIconsHolder(TOnline tOnline) => Array.Find(iconsHolders, holder => holder.tOnline == tOnline);
    public Sprite? GetIcon(TOnline tOnline) => GetIconsHolder(tOnline)?.icon;

    /// <summary>Levels beyond the list show its last icon.</summary>
    public Sprite? GetIconLevel(TOnline tOnline, int level) =>
        GetIconsHolder(tOnline)?.levelIcons is { } icons ? icons[Math.Min(level, icons.Length - 1)] : null;
}
