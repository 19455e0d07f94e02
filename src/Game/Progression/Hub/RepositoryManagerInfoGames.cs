namespace KAVRO.Progression;

[FullName("KAVRO.Mossgroves.Managers.ManagerInfoGames.RepositoryManagerInfoGames")]
public sealed class RepositoryManagerInfoGames : RepositoryBase
{
    public sealed record IconsHolder(TGame tGame, Sprite icon, Sprite[] levelIcons);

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

    public IconsHolder? GetIconsHolder(TGame tGame) => Array.Find(iconsHolders, holder => holder.tGame == tGame);
    public Sprite? GetIcon(TGame tGame) => GetIconsHolder(tGame)?.icon;

    /// <summary>Levels beyond the list show its last icon.</summary>
    public Sprite? GetIconLevel(TGame tGame, int level) =>
        GetIconsHolder(tGame)?.levelIcons is { } icons ? icons[Math.Min(level, icons.Length - 1)] : null;
}
