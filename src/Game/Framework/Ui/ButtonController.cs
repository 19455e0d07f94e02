namespace KAVRO.Framework;

/// <summary>
/// The button of the whole game. A click counts only while the button is active, its time-out has passed and its
/// panel takes clicks.
/// </summary>
public class ButtonController : ControllerUiBase, IPointerClick, IPointerDown, IPointerUp
{
    KAVRO_Timer? clickTimeoutTimer;
    float clickTimeoutDelay;
    bool isActive;

    public event Action<ButtonController>? OnClickAction, OnDownAction, OnUpAction;

    /// <summary>The way out of a screen: the back key taps it, too.</summary>
    public bool Closes { get; set; }

    /// <summary>For quick hands, which tap it again and again and mean it: on all others a double click is one click.</summary>
    public bool CountsEachClick { get; set; }

    /// <summary>Does what a tap on the frontmost way out would do, if there is one that a finger could reach.</summary>
    public static void GoBack() => World.All<ButtonController>().FindLast(one => one.Closes && one.IfInReach())?.TapByKey();

    /// <summary>Does what a tap would do, if a finger could reach the button now.</summary>
    public void TapByKey()
    {
        if (!IfInReach())
            return;
        var finger = new PointerEvent();
        OnPointerDown(finger);
        OnPointerUp(finger);
        OnPointerClick(finger);
    }

    /// <summary>Whether a finger on its middle would meet it now.</summary>
    public bool IfInReach()
    {
        if (IfClicksBlocked() || Object.GetAbove<UiCanvas>() is not { } canvas)
            return false;
        var middle = canvas.ToScreen(Rect.ToWorld(new((Rect.Min + Rect.Max) / 2, 0)));
        // no backdrop covers what has been put aside, beyond the screen's edge
        return middle == Vector2.Clamp(middle, Vector2.Zero, Screen.Size) && Input.At(middle) == Object;
    }

    protected override void InitializeInherit() => clickTimeoutDelay = 0;
    protected override void EnableInherit() => isActive = true;

    public void OnPointerClick(PointerEvent e)
    {
        e.NextCounts = true;
        if (clickTimeoutTimer?.IfReady() == false)
            return;
        clickTimeoutTimer = new KAVRO_Timer().Wait(clickTimeoutDelay);
        if (!isActive || OnClickAction == null || IfClicksBlocked())
            return;
        e.NextCounts = CountsEachClick;
        OnClickAction(this);
        PlaySound();
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (isActive)
            OnDownAction?.Invoke(this);
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (isActive)
            OnUpAction?.Invoke(this);
    }

    /// <summary>Whether the panel that it stands on takes no clicks now.</summary>
    public bool IfClicksBlocked() => Object.GetAbove<PanelBase>()?.IfButtonsClicksActive() == false;

    /// <summary>None for a silent button.</summary>
    protected virtual MusicType OnClickPlaySound() => MusicType.button_click_1;

    void PlaySound()
    {
        var sound = OnClickPlaySound();
        if (sound != MusicType.None)
            ManagerMusic.Play(sound);
    }

    public virtual void SetActiveState(bool value) => isActive = value;
    public virtual void DisableClicks() => SetActiveState(false);
    public virtual void EnableClicks() => SetActiveState(true);
    public bool IfActive() => isActive;

    /// <summary>Seconds of game time between two clicks that count.</summary>
    public void SetClickTimeout(float seconds) => clickTimeoutDelay = seconds;
}
