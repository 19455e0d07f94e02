/*
 * Supplies the icon for a kind of visit and the templates from which ManagerInfoGuests creates its
 * cells.
 */
namespace KAVRO.Toys;

[FullName("KAVRO.Mossgroves.Managers.ManagerInfoGuests.RepositoryManagerInfoGuests")]
public sealed class RepositoryManagerInfoGuests() : RepositoryInfoBase<TGuests>(iconsHolders)
{
    /// <summary>
    /// Must be static, since it is passed to the base constructor, where instance fields can't be
    /// used.
    /// </summary>
    static readonly IconsHolder[] iconsHolders = [new(TGuests.Default, Neighbourhood.Door, [Signs.Friends])];

    [AttributeRepositoryController(typeof(ManagerInfoGuests))]
    readonly ControllerInfoGuestsLevel controllerInfoGuestsLevel = Template.Of(ControllerInfoLevel.Build<ControllerInfoGuestsLevel>);

    [AttributeRepositoryController(typeof(ManagerInfoGuests))]
    readonly ControllerInfoGuestsSlot controllerInfoGuestsSlot = Template.Of(ControllerInfoGuestsSlot.Build);
}
