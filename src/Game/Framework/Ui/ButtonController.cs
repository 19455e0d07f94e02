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

    /// <summary>Does what a tap on the frontmost way out would do, if there is one that a finger could reach.</summary>
    public static void GoBack()
    {
        var button = World.All<ButtonController>().FindLast(one => one.Closes && !one.IfClicksBlocked()
            && one.Object.GetAbove<UiCanvas>() is { } canvas
            && Input.At(canvas.ToScreen(one.Rect.ToWorld(new((one.Rect.Min + one.Rect.Max) / 2, 0)))) == one.Object);
        if (button == null)
            return;
        var finger = new PointerEvent();
        button.OnPointerDown(finger);
        button.OnPointerUp(finger);
        button.OnPointerClick(finger);
    }

    protected override void InitializeInherit() => clickTimeoutDelay = 0;
    protected override void EnableInherit() => isActive = true;

    public void OnPointerClick(PointerEvent e)
    {
        if (clickTimeoutTimer?.IfReady() == false)
            return;
        clickTimeoutTimer = new KAVRO_Timer().Wait(clickTimeoutDelay);
        if (!isActive || OnClickAction == null || IfClicksBlocked())
            return;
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
            Log.Guard(() => ManagerMusic.Play(sound));
    }

    public virtual void SetActiveState(bool value) => isActive = value;
    public virtual void DisableClicks() => SetActiveState(false);
    public virtual void EnableClicks() => SetActiveState(true);
    public bool IfActive() => isActive;

    public void MoveToEnable(Vector2 moveTo, MoveToBase.Settings settings) => GetModifier<ModifierMoveTo>().Activate(new(moveTo, 0), settings);

    /// <summary>Switched off on arrival.</summary>
    public void MoveToDisable(Vector2 moveTo, MoveToBase.Settings settings) =>
        GetModifier<ModifierMoveTo>().Activate(new(moveTo, 0), settings, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);

    /// <summary>Seconds of game time between two clicks that count.</summary>
    public void SetClickTimeout(float seconds) => clickTimeoutDelay = seconds;
}
