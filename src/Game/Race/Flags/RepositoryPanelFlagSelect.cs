namespace KAVRO.Race;

[FullName("KAVRO.Mossgroves.Repositories.RepositoryPanelFlagSelect")]
public sealed class RepositoryPanelFlagSelect : RepositoryBase
{
    readonly ButtonFlagSelect buttonFlagSelect = Template.Of(ButtonFlagSelect.Build);

    readonly Sprite[] flags = [.. InOrder()];

    /// <summary>
    /// By their names in the player's language. Kosovo once, and no country that is no more: that fills the last column of
    /// three, which alone can be reached.
    /// </summary>
    public static IEnumerable<Sprite> InOrder() => Flags.All
        .Where(country => country.Code is not ("_kosovo" or "an"))
        .OrderBy(country => country.Name.Localize().Replace('ё', 'е'), StringComparer.OrdinalIgnoreCase)
        .Select(country => country.Flag);

    public ButtonFlagSelect GetButtonFlagSelect() => buttonFlagSelect;
    public Sprite[] GetFlags() => flags;
}
