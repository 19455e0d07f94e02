namespace KAVRO.Framework;

/// <summary>Once, when its object starts, turns the key that a label shows into the text of the game's language.</summary>
public sealed class LocalizationUiText : Component
{
    public enum TextStyle { Default, UpperCase, LowerCase, FirstLetterUpperCase, Postfix, Prefix }

    /// <summary>The label; without one it is the object's own.</summary>
    public UiText? textField;
    public string additional = "";
    public TextStyle textStyle;

    protected override void OnStart()
    {
        textField ??= Get<UiText>();
        if (textField == null)
            return;
        var text = textField.Text.Localize();
        textField.Text = textStyle switch
        {
            TextStyle.UpperCase => text.ToUpperInvariant(),
            TextStyle.LowerCase => text.ToLowerInvariant(),
            TextStyle.FirstLetterUpperCase => text == "" ? "" : char.ToUpperInvariant(text[0]) + text[1..],
            TextStyle.Postfix => text + additional,
            TextStyle.Prefix => additional + text,
            _ => text,
        };
    }
}
