namespace KAVRO.Race;

[FullName("KAVRO.Mossgroves.Repositories.RepositoryPanelFlagSelect")]
public sealed class RepositoryPanelFlagSelect : RepositoryBase
{
    /// <summary>Stands for the first letter of an alphabet, behind all real signs.</summary>
    const char First = '\uE000';

    readonly ButtonFlagSelect buttonFlagSelect = Template.Of(ButtonFlagSelect.Build);

    readonly Sprite[] flags = [.. InOrder()];

    /// <summary>
    /// By their names in the player's language. Kosovo once, and no country that is no more: that fills the last column of
    /// three, which alone can be reached.
    /// </summary>
    public static IEnumerable<Sprite> InOrder()
    {
        var alphabet = "a b c d e f g h i j k l m n o p q r s t u v w x y z".Localize().Split(' ');
        return Flags.All
            .Where(country => country.Code is not ("_kosovo" or "an"))
            .OrderBy(country => string.Concat(country.Name.Localize().ToLowerInvariant().Select(Place)), StringComparer.Ordinal)
            .Select(country => country.Flag);

        char Place(char letter) =>
            Array.FindIndex(alphabet, same => same.Contains(letter)) is var place and >= 0 ? (char)(First + place) : letter;
    }

    public ButtonFlagSelect GetButtonFlagSelect() => buttonFlagSelect;
    public Sprite[] GetFlags() => flags;
}
