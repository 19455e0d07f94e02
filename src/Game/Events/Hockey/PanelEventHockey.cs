/*
 * Joins the parts of the rink for the module. Each update sends the stick to the last finger
 * position, which stays put when the finger lifts. CreateWasher makes a puck, passes its touch on
 * through the panel's event and sets it going. The hint hand swings from side to side until a
 * touch is seen, and is then destroyed.
 */
using static KAVRO.Events.Hockey.ControllerWasher;

namespace KAVRO.Events.Hockey;

/// <summary>The rink: pucks between two walls, and the stick that is sent to wherever the finger is.</summary>
public sealed partial class PanelEventHockey : PanelBase
{
    public const float StickY = 126;
    const float StripMiddle = 600;
    const int BirthX = 432;
    const float BirthY = 200;
    const int WidestAngle = 45;
    const float HandX = 370;
    const float HandY = 120;
    const float DestroySeconds = 2;

    static readonly MoveToBase.Settings swinging = new() { moveSpeed = 500 };

    [Set] ControllerHockeyStick controllerHockeyStick;
    [Set] MoveToUi handTap;
    [Set] ControllerFingerTouch controllerFingerTouch;
    [Set] UiImage strip;
    [Set] UiRect containerWashers;
    [Set] Animator animator;

    ManagerEventHockey managerEventHockey;

    public event Action<ControllerWasher>? OnControllerWasherCollideAction;

    protected override void InitializeInherit()
    {
        managerEventHockey = GetSelector().GetManager<ManagerEventHockey>();
        // Each arrival starts the next swing, which goes to the side opposite the hand's present
        // one.
        handTap.OnMovingFinishAction += _ => SwingHand();
    }

    protected override void EnableInherit()
    {
        SwingHand();
        controllerFingerTouch.SetDefaultPosition(new(StripMiddle, 0));
    }

    protected override void UpdateInherit()
    {
        if (handTap.Alive() && controllerFingerTouch.IfTouched())
            handTap.Object.Destroy();
        // The strip counts from its left edge and the field from its middle: 900 there is 300
        // here, and the default of 600 is 0.
        controllerHockeyStick.MoveToPosition(new(controllerFingerTouch.GetCurrentPosition().X - StripMiddle, StickY, 0));
    }

    protected override DestroyRules DestroyInherit()
    {
        // the rooms may be free again before the panel is gone
        strip.TakesTaps = false;
        animator.Trigger("ActionHide");
        controllerHockeyStick.ActionHide();
        return new() { delayTime = DestroySeconds };
    }

    void SwingHand() => handTap.Activate(new Vector3(handTap.Rect.AnchoredPosition.X > 0 ? -HandX : HandX, HandY, 0), swinging);

    public List<ControllerWasher> GetAllWashersEnabled() => managerEventHockey.GetAllWashersEnabled();
    public void ActivateFrozenState() => controllerHockeyStick.ActivateFrozenState();
    public void ShowHit() => controllerHockeyStick.ActionHit();

    public ControllerWasher CreateWasher(WasherType washerType, bool isMistState)
    {
        // Pucks start between the walls, which turn them at 480, and 200 above the top edge.
        var washer = managerEventHockey.CreateWasher(washerType, new(Chance.Int(-BirthX, BirthX), BirthY), containerWashers);
        if (isMistState)
            washer.ActivateMistState();
        washer.OnControllerWasherCollideAction += taken => OnControllerWasherCollideAction?.Invoke(taken);
        // 180 is straight down; 45 degrees to either side still leaves about 424 of the speed of
        // 600 going down.
        washer.Shoot(180 + Chance.Int(-WidestAngle, WidestAngle));
        return washer;
    }
}
