namespace KAVRO.MiniGames.Platformer;

/// <summary>
/// The three buttons that steer the hero, and the keys that press them. Whatever was told of a press is told of its release,
/// also when the button has been switched off or covered meanwhile.
/// </summary>
public sealed partial class PanelPlayerControl : PanelBase
{
    public enum ButtonsViews { NORMAL, DOUBLE }

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 500 };

    [Set] ControlButton buttonBottomLeft;
    [Set] ControlButton buttonBottomRight;
    [Set] ControlButton buttonTopRight;
    ControlButton[] buttons = [];
    ControlButton[] countedIn = [];

    /// <summary>A key that is held since the countdown counts from the start.</summary>
    bool isJustEnabled;

    public event Action? OnButtonBottomLeftDownAction;
    public event Action? OnButtonBottomLeftUpAction;
    public event Action? OnButtonBottomRightDownAction;
    public event Action? OnButtonBottomRightUpAction;
    public event Action? OnButtonTopRightDownAction;
    public event Action? OnButtonTopRightUpAction;

    protected override void InitializeInherit()
    {
        buttons = [buttonBottomLeft, buttonBottomRight, buttonTopRight];
        buttonBottomLeft.Listen(() => Pressed(OnButtonBottomLeftDownAction), () => OnButtonBottomLeftUpAction?.Invoke());
        buttonBottomRight.Listen(() => Pressed(OnButtonBottomRightDownAction), () => OnButtonBottomRightUpAction?.Invoke());
        buttonTopRight.Listen(() => Pressed(OnButtonTopRightDownAction), () => OnButtonTopRightUpAction?.Invoke());
    }

    void Pressed(Action? listeners)
    {
        foreach (var control in buttons)
            control.Button.AttractAttentionAnimationStop();
        listeners?.Invoke();
    }

    protected override void EnableInherit()
    {
        DisableButtons();
        SetButtonsView(ButtonsViews.NORMAL, ButtonsViews.NORMAL, ButtonsViews.NORMAL);
    }

    protected override DisableRules? DisableInherit()
    {
        DisableButtons();
        foreach (var control in buttons)
            control.Button.MoveToDisable(control.ShownAt with { X = -control.ShownAt.X }, sliding);
        return null;
    }

    /// <summary>They take no presses until <see cref="EnableButtons"/>.</summary>
    public void ShowButtons(bool left, bool right, bool rightTop)
    {
        Show(buttonBottomLeft, left);
        Show(buttonBottomRight, right);
        Show(buttonTopRight, rightTop);
        DisableButtons();
    }

    static void Show(ControlButton control, bool isShown)
    {
        if (!isShown)
            return;
        control.Button.Object.Active = true;
        control.Button.MoveToEnable(control.ShownAt, sliding);
    }

    public void SetButtonsRotation(float leftAngle, float rightAngle, float rightTopAngle)
    {
        buttonBottomLeft.SetAngle(leftAngle);
        buttonBottomRight.SetAngle(rightAngle);
        buttonTopRight.SetAngle(rightTopAngle);
    }

    public void SetButtonsView(ButtonsViews bottomLeft, ButtonsViews bottomRight, ButtonsViews topRight)
    {
        buttonBottomLeft.SetView(bottomLeft);
        buttonBottomRight.SetView(bottomRight);
        buttonTopRight.SetView(topRight);
    }

    public void EnableButtons() => Wake(buttons);

    public void DisableButtons()
    {
        foreach (var control in buttons)
            control.SetAwake(false);
    }

    /// <summary>For levels that teach the two bottom buttons one after the other.</summary>
    public void SetButtonsAwake(bool left, bool right)
    {
        buttonBottomLeft.SetAwake(left);
        buttonBottomRight.SetAwake(right);
    }

    /// <summary>Before the game goes on: what is pressed meanwhile must not happen then.</summary>
    public void BeginCountIn()
    {
        countedIn = Array.FindAll(buttons, control => control.Button.IfActive());
        DisableButtons();
    }

    public void EndCountIn()
    {
        Wake(countedIn);
        countedIn = [];
    }

    void Wake(ControlButton[] controls)
    {
        isJustEnabled = true;
        foreach (var control in controls)
            control.SetAwake(true);
    }

    public ButtonPlayerControl GetButtonBottomLeft() => buttonBottomLeft.Button;
    public ButtonPlayerControl GetButtonBottomRight() => buttonBottomRight.Button;
    public ButtonPlayerControl GetButtonTopRight() => buttonTopRight.Button;

    // --- keys. They are read here and not by the level, which stands still at a prompt. In a pause none is pressed, but one
    // may be let go

    static readonly KeyName[] keys =
        [KeyName.Left, KeyName.A, KeyName.Right, KeyName.D, KeyName.Up, KeyName.W, KeyName.Space, KeyName.Down, KeyName.S];

    protected override void ResumeInherit() => LiftReleasedKeys();

    void LiftReleasedKeys()
    {
        foreach (var control in buttons)
            control.LiftReleasedKeys();
    }

    protected override void UpdateInherit()
    {
        LiftReleasedKeys();
        foreach (var key in keys)
            if (Input.Pressed(key) || isJustEnabled && Input.Held(key))
                GetButtonOf(key)?.PressByKey(key);
        isJustEnabled = false;
    }

    ControlButton? GetButtonOf(KeyName key)
    {
        // as the player sees them
        var left = Screen.Turned ? buttonBottomRight : buttonBottomLeft;
        var right = Screen.Turned ? buttonTopRight : buttonBottomRight;
        return key switch
        {
            KeyName.Left or KeyName.A => left,
            KeyName.Right or KeyName.D => right,
            KeyName.Down or KeyName.S => Pointing(ControlButton.Down),
            _ => Pointing(ControlButton.Up),
        };

        ControlButton? Pointing(float way) => right.IfPoints(way) ? right : left.IfPoints(way) ? left : null;
    }
}
