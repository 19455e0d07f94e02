namespace KAVRO.Race;

[FullName("KAVRO.Mossgroves.Repositories.RepositoryPanelFlagSelect")]
public sealed class RepositoryPanelFlagSelect : RepositoryBase
{
    readonly ButtonFlagSelect buttonFlagSelect = Template.Of(ButtonFlagSelect.Build);

    /// <summary>Kosovo once, and no country that is no more. That fills the last column of three, which alone can be reached.</summary>
    readonly Sprite[] flags = [.. Flags.All.Where(country => country.Code is not ("_kosovo" or "an")).Select(country => country.Flag)];

    public ButtonFlagSelect GetButtonFlagSelect() => buttonFlagSelect;
    public Sprite[] GetFlags() => flags;
}
