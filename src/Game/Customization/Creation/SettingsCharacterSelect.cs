namespace KAVRO.Customization;

/// <summary>Whether the player has his pet.</summary>
[FullName("KAVRO.Whiskel.Modules.CharacterSelect.SettingsCharacterSelect")]
public sealed class SettingsCharacterSelect : SettingsBase
{
    public enum Key { Selected }

    /// <summary>Also true when an older game had handed it over.</summary>
    public bool GetCharacterSelectedValue()
    {
        if (!GetPref(Key.Selected, false) && PrefsObject.GetInstance().GetPref("app box received", 0, false) != 0)
            SetCharacterSelectedValue(true);
        return GetPref(Key.Selected, false);
    }

    public void SetCharacterSelectedValue(bool value) => SetPref(Key.Selected, value);

    protected override void ResetInherit() => Delete(Key.Selected);
}
