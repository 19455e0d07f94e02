namespace KAVRO.Race;

/// <summary>Flags are found in a table, in either case of letters: a code may come from outside.</summary>
[FullName("KAVRO.Mossgroves.Repositories.RepositoryFlag")]
public sealed class RepositoryFlag : RepositoryBase
{
    readonly Sprite unknownFlagIcon = Flags.Unknown;

    public Sprite GetFlagIcon(IResourcesLoader loader, string? code) => Flags.Find(code)?.Flag ?? unknownFlagIcon;

    /// <summary>The flag of the unknown counts.</summary>
    public bool IfFlagIconExists(IResourcesLoader loader, string? code) => GetFlagIcon(loader, code) != null;
}
