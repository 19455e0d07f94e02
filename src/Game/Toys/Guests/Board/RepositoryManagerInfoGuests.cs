namespace KAVRO.Toys;

[FullName("KAVRO.Mossgroves.Managers.ManagerInfoGuests.RepositoryManagerInfoGuests")]
public sealed class RepositoryManagerInfoGuests : RepositoryBase
{
    public sealed record IconsHolder(TGuests tGuests, Sprite icon, Sprite[] levelIcons);

    readonly IconsHolder[] iconsHolders = [new(TGuests.Default, Neighbourhood.Door, [Signs.Friends])];

    [AttributeRepositoryController(typeof(ManagerInfoGuests))]
    readonly ControllerInfoGuestsLevel controllerInfoGuestsLevel = Template.Of(ControllerInfoLevel.Build<ControllerInfoGuestsLevel>);

    [AttributeRepositoryController(typeof(ManagerInfoGuests))]
    readonly ControllerInfoGuestsSlot controllerInfoGuestsSlot = Template.Of(ControllerInfoGuestsSlot.Build);

    public IconsHolder? GetIconsHolder(TGuests tGuests) => Array.Find(iconsHolders, holder => holder.tGuests == tGuests);
    public Sprite? GetIcon(TGuests tGuests) => GetIconsHolder(tGuests)?.icon;

    /// <summary>Levels beyond the list show its last icon.</summary>
    public Sprite? GetIconLevel(TGuests tGuests, int level) =>
        GetIconsHolder(tGuests)?.levelIcons is { } icons ? icons[Math.Min(level, icons.Length - 1)] : null;
}
