namespace KAVRO.Events.Coloring;

[FullName("KAVRO.Mossgroves.Managers.ManagerEventColoring.RepositoryManagerEventColoring")]
public sealed class RepositoryManagerEventColoring : RepositoryBase
{
    /// <summary>A picture and its sample, and the two that are leaving.</summary>
    const int Sheets = 4;

    [AttributeRepositoryController(typeof(ManagerEventColoring))]
    readonly ControllerColoringPicture coloringPicturePrefab = Template.Of(ControllerColoringPicture.Build);

    [AttributeRepositoryController(typeof(ManagerEventColoring))]
    readonly ButtonColoringSelectColor buttonColoringSelectColor = Template.Of(ButtonColoringSelectColor.Build);

    readonly PaintedSheet[] sheets = [.. Enumerable.Range(0, Sheets).Select(i => new PaintedSheet($"PaintedSheet{i}"))];
    int nextSheet;

    /// <summary>In the order of the bar.</summary>
    public PaintPot[] GetColors() => ColouringPictures.Pots;

    public SettingsColoringEntity GetSettingsColoringEntity(IResourcesLoader loader, int id) =>
        LoadRes<SettingsColoringEntity>(loader, SettingsColoringEntity.GetPath(id), useHash: true)
        ?? throw new ArgumentException($"There is no colouring picture {id}");

    /// <summary>The same few are painted over again and again, so that no number of pictures takes more memory.</summary>
    public PaintedSheet GetNextSheet()
    {
        nextSheet = (nextSheet + 1) % Sheets;
        return sheets[nextSheet];
    }
}
