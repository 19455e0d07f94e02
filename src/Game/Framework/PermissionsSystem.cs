using static KAVRO.Framework.ButtonTypes;

namespace KAVRO.Framework;

/// <summary>In his own home the player may do everything, in a guest home he only looks. It outlives scenes.</summary>
public sealed class PermissionsSystem
{
    public enum UserType { Player, Guest }

    static readonly PerStart<PermissionsSystem> instance = new(() => new());

    UserType userType;
    bool isForbidSaveQuestsOnSceneReload;

    public static PermissionsSystem GetInstance() => instance.Value;

    public void ActivateGuest() => userType = UserType.Guest;
    public void ActivatePlayer() => userType = UserType.Player;
    public bool IfGuest() => userType == UserType.Guest;

    /// <summary>While set, tasks aren't saved when the scene is left.</summary>
    public void ForbidSaveQuestsOnSceneReload(bool value) => isForbidSaveQuestsOnSceneReload = value;
    public bool IfForbidSaveQuestsOnSceneReload() => isForbidSaveQuestsOnSceneReload;

    public bool IfTrainingManagerAvailable() => !IfGuest();
    public bool IfCanClickItem() => !IfGuest();
    public bool IfGroundClickAvailable() => !IfGuest();
    public bool IfPlayerInteractionManagerAvailable() => !IfGuest();
    public bool IfButtonAvailable(ButtonType buttonType) => !IfGuest();
}

public static class ButtonTypes
{
    public enum ButtonType { LEVEL_SHOW, CUSTOMIZATION_SWITCHER = 2, CHIT, WATCH_ADV }
}
