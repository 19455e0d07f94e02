/*
 * Lays out the settings corner and fades its switches as the panel slides. Build makes the gear
 * button and, in a group of their own, the three switches on their tray; UpdateInherit then
 * derives the group's opacity from the panel's position in each frame, so no separate fade has to
 * be kept in step.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Home.Ui;

partial class PanelSettings
{
    /// <summary>The switches clear up over the first units of the way out.</summary>
    const float FadeWay = 70;

    [Set] UiGroup switches;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelSettings Build()
    {
        var panel = new PanelSettings();
        // The gear stays outside the group, so it remains visible while the switches are faded
        // out.
        new UiRect("PanelSettings", HideX, HudPlaces.SettingsY, 100, 100)
        {
            panel,
            new UiRect(panel.switches = new() { Opacity = 0 })
            {
                new UiRect("Tray", 130, 0, 260, 104) { new UiImage(Plates.Counter(Palette.Plate)) },
                Round(panel.buttonMusic = new(), panel.buttonMusicSprite = new(Signs.Music), 108, 0, 78, Palette.Go),
                Round(panel.buttonSound = new(), panel.buttonSoundSprite = new(Signs.Sound), 204, 0, 78, Palette.Go),
                Round(panel.buttonVibration = new(), panel.buttonVibrationSprite = new(Signs.Vibration), 0, -108, 78, Palette.Go),
            },
            Round(panel.buttonSettingsOpen = new(), panel.buttonSettingsOpenSprite = new(Signs.Gear), 0, 0, 104, Palette.Plate),
        }.Anchor(1, 1).Object.Active = false;
        return panel;
    }

    /// <summary>
    /// Without a name the source text of the button argument is used, so rewording a call renames
    /// its node.
    /// </summary>
    static UiRect Round(ButtonController button, UiImage sign, float x, float y, float size, (Colour, Colour) colours,
        [CallerArgumentExpression(nameof(button))] string name = "") => new(button, x, y, size, size, name)
        {
            new UiImage(Plates.Round(colours), takesTaps: true),
            new UiRect(sign, 0, size * 0.02f, size * 0.66f, size * 0.66f),
        };

    /// <summary>
    /// Relies on the plate that Round puts on the button's own object; the sign sits on a child.
    /// </summary>
    void ShowState(ButtonController button, UiImage image, bool isOn, RepositoryCommon.ButtonType sign)
    {
        image.Sprite = repositoryCommon.GetButtonSprite(sign);
        button.Object.Get<UiImage>()!.Sprite = Plates.Round(isOn ? Palette.Go : Palette.Stone);
    }

    protected override void UpdateInherit()
    {
        // Folded gives 0, 35 units out gives 0.5, and from 70 on it stays at 1.
        switches.Opacity = Math.Clamp((FoldedX - Rect.AnchoredPosition.X) / FadeWay, 0, 1);
        // Follows the open state and not the opacity, so it changes at once while the fade is
        // still running.
        switches.BlocksTaps = isOpen;
    }
}
