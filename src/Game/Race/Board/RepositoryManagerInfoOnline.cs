/*
 * Supplies the race board with an icon for each kind of race and with the templates of its cards
 * and level cells. The attributes tie both templates to ManagerInfoOnline.
 */
namespace KAVRO.Race;

[FullName("KAVRO.Mossgroves.Managers.ManagerInfoOnline.RepositoryManagerInfoOnline")]
public sealed class RepositoryManagerInfoOnline() : RepositoryInfoBase<TOnline>(iconsHolders)
{
    /// <summary>
    /// Static because it is passed to the base constructor, where instance fields can't be read
    /// yet.
    /// </summary>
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
}
