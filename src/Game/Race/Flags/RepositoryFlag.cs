namespace KAVRO.Race;

[FullName("KAVRO.Mossgroves.Repositories.RepositoryFlag")]
public sealed class RepositoryFlag : RepositoryBase
{
    readonly Sprite unknownFlagIcon = Signs.Race;

    public Sprite GetFlagIcon(IResourcesLoader loader, string? code) => unknownFlagIcon;
}
