namespace KAVRO.Progression;

/// <summary>The pictures of a board: one for each kind of its activity, and those of the kind's levels.</summary>
public abstract class RepositoryInfoBase<TKind>(RepositoryInfoBase<TKind>.IconsHolder[] holders) : RepositoryBase
    where TKind : struct, Enum
{
    public sealed record IconsHolder(TKind kind, Sprite icon, Sprite[] levelIcons);

    public IconsHolder? GetIconsHolder(TKind kind) => Array.Find(holders, holder => holder.kind.Equals(kind));
    public Sprite? GetIcon(TKind kind) => GetIconsHolder(kind)?.icon;

    /// <summary>Levels beyond the list show its last icon.</summary>
    public Sprite? GetIconLevel(TKind kind, int level) =>
        GetIconsHolder(kind)?.levelIcons is { } icons ? icons[Math.Clamp(level, 0, icons.Length - 1)] : null;
}
