/*
 * Ties each listed game to its card picture and level icons, and holds the templates of the level
 * cell and the game slot for ManagerInfoGames.
 */
namespace KAVRO.Progression;

[FullName("KAVRO.Mossgroves.Managers.ManagerInfoGames.RepositoryManagerInfoGames")]
public sealed class RepositoryManagerInfoGames() : RepositoryInfoBase<TGame>(iconsHolders)
{
    /// <summary>
    /// Static, because the base constructor receives it before the instance exists, and Icons reads
    /// it without one.
    /// </summary>
    static readonly IconsHolder[] iconsHolders =
    [
        new(TGame.Bramblit, Wishes.Card("Game/Bramblit"), LevelIcons.Bramblit),
        new(TGame.Valorbout, Wishes.Card("Game/Valorbout"), LevelIcons.Valorbout),
        new(TGame.Crushwick, Wishes.Card("Game/Crushwick"), LevelIcons.Crushwick),
    ];

    [AttributeRepositoryController(typeof(ManagerInfoGames))]
    readonly ControllerInfoGameLevel controllerInfoGameLevel = Template.Of(ControllerInfoLevel.Build<ControllerInfoGameLevel>);

    [AttributeRepositoryController(typeof(ManagerInfoGames))]
    readonly ControllerInfoGameSlot controllerInfoGameSlot = Template.Of(ControllerInfoSlot.Build<ControllerInfoGameSlot>);

    public static IEnumerable<Sprite> Icons => iconsHolders.SelectMany(holder => holder.levelIcons.Append(holder.icon));
}
