/*
 * A lookup from a button's state to its picture. PanelSettings takes its signs from here, and asks
 * again when a state changes, since nothing here remembers which state is current.
 */
namespace KAVRO.Home.Ui;

/// <summary>The signs on the home's own buttons, in each of their states.</summary>
[FullName("KAVRO.Home.Ui.RepositoryCommon")]
public sealed class RepositoryCommon : RepositoryBase
{
    public enum ButtonType
    {
        ButtonHomeCustomizationBuy,
        ButtonSettings,
        /// <summary>
        /// Used while the settings are unfolded, when a click on the button folds them.
        /// </summary>
        ButtonSettingsOff,
        ButtonMusic,
        ButtonMusicDisabled,
        ButtonSound,
        ButtonSoundDisabled,
        ButtonVibration,
        ButtonVibrationDisabled,
    }

    /// <summary>
    /// A value without a case gives null, so a new enum member needs a line here too.
    /// </summary>
    public Sprite? GetButtonSprite(ButtonType buttonType) => buttonType switch
    {
        ButtonType.ButtonHomeCustomizationBuy => Signs.Sofa,
        ButtonType.ButtonSettings => Signs.Gear,
        ButtonType.ButtonSettingsOff => Signs.ArrowRight,
        ButtonType.ButtonMusic => Signs.Music,
        ButtonType.ButtonMusicDisabled => Signs.MusicOff,
        ButtonType.ButtonSound => Signs.Sound,
        ButtonType.ButtonSoundDisabled => Signs.SoundOff,
        ButtonType.ButtonVibration => Signs.Vibration,
        ButtonType.ButtonVibrationDisabled => Signs.VibrationOff,
        _ => null,
    };
}
