/*
 * Shows one flag that can be tapped and tells which it is: the sprite's name serves as the country
 * code, so no separate code is stored.
 */
namespace KAVRO.Race;

/// <summary>One flag to choose, with its country's name below.</summary>
public sealed class ButtonFlagSelect : ButtonControllerScalable
{
    [Set] UiImage flagIcon;
    [Set] UiText countryName;

    public static ButtonFlagSelect Build()
    {
        var button = new ButtonFlagSelect();
        _ = new UiRect(nameof(ButtonFlagSelect), 0, 0, 250, 170)
        {
            button,
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            new UiRect(button.flagIcon = new(), 0, 18, 192, 132),
            new UiRect(button.countryName = UiLabel.Ink("", 32), 0, -66, 268, 40),
        };
        return button;
    }

    public string GetFlagCode() => flagIcon.Sprite?.Name ?? "";

    public void SetFlagIcon(Sprite? sprite)
    {
        // Set before the name is looked up, because GetFlagCode reads it from this sprite. A code
        // that isn't found leaves the caption empty.
        flagIcon.Sprite = sprite;
        countryName.Text = (Flags.Find(GetFlagCode())?.Name ?? "").Localize();
    }
}
