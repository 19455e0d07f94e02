/*
 * Turns presses on the race's four buttons into events and slides the buttons in and out.
 * InitializeInherit ties each button to its event, and the race listens to those alone.
 * ActivateButtons sets which buttons are shown and remembers it for the two lane buttons, since
 * UpdateInherit lets the arrow keys and A and D tap a lane button only while it is shown.
 */
namespace KAVRO.Race.Running;

public sealed class CanvasInterface : CanvasInterfaceBase;

/// <summary>Silent: the runner answers with a sound of its own.</summary>
public sealed class ButtonControllerChangeTrackLine : ButtonControllerScalable
{
    protected override MusicType OnClickPlaySound() => MusicType.None;
}

/// <summary>The two lane buttons, which the keys press too, and the ways out.</summary>
public sealed partial class PanelButtons : PanelBase
{
    const float PulseDelay = 2;

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 900 };

    [Set] ButtonControllerScalable buttonMoveRight;
    [Set] ButtonControllerScalable buttonMoveLeft;
    [Set] ButtonControllerScalable buttonNext;
    [Set] ButtonControllerScalable buttonClose;
    /// <summary>
    /// Set by what ActivateButtons was last asked, not by where the button is: keys work as soon as
    /// it starts to slide in, and stop as soon as it starts to leave.
    /// </summary>
    bool isRightShown;
    bool isLeftShown;

    public event Action? OnButtonMoveRightClickAction;
    public event Action? OnButtonMoveLeftClickAction;
    public event Action? OnButtonCloseClickAction;
    public event Action? OnButtonNextClickAction;

    protected override void InitializeInherit()
    {
        // Lane buttons answer when the finger goes down, so that a change of lanes doesn't wait
        // for the release; the two ways out need a whole click.
        buttonMoveRight.OnDownAction += _ => OnButtonMoveRightClickAction?.Invoke();
        buttonMoveLeft.OnDownAction += _ => OnButtonMoveLeftClickAction?.Invoke();
        buttonClose.OnClickAction += _ => OnButtonCloseClickAction?.Invoke();
        buttonNext.OnClickAction += _ => OnButtonNextClickAction?.Invoke();
    }

    protected override void UpdateInherit()
    {
        PressByKey(buttonMoveLeft, isLeftShown, KeyName.Left, KeyName.A);
        PressByKey(buttonMoveRight, isRightShown, KeyName.Right, KeyName.D);
    }

    static void PressByKey(ButtonController button, bool isShown, KeyName arrow, KeyName letter)
    {
        if (isShown && (Input.Pressed(arrow) || Input.Pressed(letter)))
            button.TapByKey();
    }

    public void ActivateButtons(bool isButtonMoveRight, bool isButtonMoveLeft, bool isButtonNext, bool isButtonClose)
    {
        isRightShown = isButtonMoveRight;
        isLeftShown = isButtonMoveLeft;
        Slide(buttonMoveRight, isButtonMoveRight, rightPlace);
        Slide(buttonMoveLeft, isButtonMoveLeft, leftPlace);
        Slide(buttonNext, isButtonNext, nextPlace);
        Slide(buttonClose, isButtonClose, closePlace);
        if (!isButtonNext)
            return;
        buttonNext.AttractAttentionAnimationStart(PulseDelay);
        // it comes where the right lane button was
        LateClicks.AwaitRest();
    }

    static void Slide(ButtonController button, bool isShown, Vector2 place)
    {
        // Only ever switches on: a button has to be active to slide in, and one that leaves must
        // stay so to be seen going. Hidden places mirror X, so -200 from the right edge becomes
        // 200 beyond it.
        button.Object.Active |= isShown;
        if (isShown)
            button.MoveToEnable(place, sliding);
        else
            button.MoveToDisable(place with { X = -place.X }, sliding);
    }

    /// <summary>Nothing is left to lose, so from now on the back key leaves too.</summary>
    public void ButtonCloseAttractAttention()
    {
        buttonClose.Closes = true;
        buttonClose.AttractAttentionAnimationStart(PulseDelay);
    }
}
