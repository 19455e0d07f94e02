/*
 * Holds one cloud's solidity, opacity and motion. Become ties the first two to the state, and
 * EnableState adds a timer that FixedUpdateInherit watches to bring the cloud back to NORMAL. Two
 * motions run side by side in UpdateInherit: the drift works on the cloud's own node, the dip
 * after a landing on the picture's node. The level must enable a cloud before it calls EnableMove,
 * as the drift modifier is made in EnableInherit.
 */
namespace KAVRO.MiniGames.Platformer.CloudJump;

/// <summary>A cloud to bounce on. The hero passes it on the way up.</summary>
public sealed class ControllerCloud : ControllerProp
{
    public enum State { NORMAL, WEAK, DESTROYED }

    /// <summary>Wider than its picture: one ray from the hero's middle looks for it.</summary>
    public const float Width = 4.3f;
    public const float Top = 0.3f;

    const float pushAnimationSpeed = 3;
    const float pushAnimationFluctuation = 1;
    const float changeStateSpeed = 2;

    [Set] Collider collider;
    ModifierChaoticMovement modifierChaoticMovement;

    /// <summary>-1 while it dips, 1 while it comes back, 0 at rest.</summary>
    int pushAnimationMoveSide;
    State currentState;
    KAVRO_Timer? beforeBackToNormalTimer;

    SceneNode MainModel => spriteRenderer.Node;

    public static ControllerCloud Build()
    {
        var platform = Platform(Width, Top);
        var cloud = Build<ControllerCloud>("Cloud", PlatformerProps.Cloud, platform, ModifierForce2D.GroundLayer);
        cloud.collider = platform;
        return cloud;
    }

    protected override void EnableInherit()
    {
        // Everything a landing may have changed is set back here, so an enabled cloud starts
        // solid, at rest and without a pending timer.
        modifierChaoticMovement = new(Node);
        currentState = State.NORMAL;
        collider.Solid = true;
        beforeBackToNormalTimer = null;
        pushAnimationMoveSide = 0;
        MainModel.LocalPosition = Vector3.Zero;
    }

    protected override void DestroyInherit()
    {
        // The colour change is stopped first, or it could go on fading after white is set.
        GetModifierColorChange().Disable();
        spriteRenderer.Colour = Colour.White;
    }

    protected override void PauseInherit() => beforeBackToNormalTimer?.Pause();
    protected override void ResumeInherit() => beforeBackToNormalTimer?.Resume();

    public void SetPicture(Sprite picture) => spriteRenderer.Sprite = picture;
    public void EnableMove(ModifierChaoticMovement.Settings settings) => modifierChaoticMovement.EnableMove(settings);
    public void PushAnimation() => pushAnimationMoveSide = -1;
    public bool IfWeakState() => currentState == State.WEAK;

    /// <summary>
    /// The new timer replaces a running one. A cloud made WEAK at time 0 for 3 and DESTROYED at
    /// time 1 for 3 comes back at time 4, not at 3.
    /// </summary>
    public void EnableState(State state, float timeBeforeBackToNormal)
    {
        Become(state);
        beforeBackToNormalTimer = new KAVRO_Timer().Wait(timeBeforeBackToNormal);
    }

    void Become(State state)
    {
        currentState = state;
        // Solidity switches at once, while the picture fades at changeStateSpeed.
        collider.Solid = state != State.DESTROYED;
        var opacity = state switch
        {
            State.WEAK => 0.5f,
            State.DESTROYED => 0,
            _ => 1,
        };
        GetModifierColorChange().Enable(spriteRenderer, Colour.White.WithAlpha(opacity), changeStateSpeed);
    }

    protected override void UpdateInherit()
    {
        modifierChaoticMovement.Update();
        if (pushAnimationMoveSide == 0)
            return;
        // The dip runs from 0 down to -1, turns its side to 1, runs back to 0 and then rests.
        var goal = pushAnimationMoveSide < 0 ? -pushAnimationFluctuation : 0;
        MainModel.LocalPosition = new(0, ModifierBase.CalculateValue(MainModel.LocalPosition.Y, goal, pushAnimationSpeed), 0);
        // The exact comparison relies on CalculateValue ending on the goal itself.
        if (MainModel.LocalPosition.Y == goal)
            pushAnimationMoveSide = pushAnimationMoveSide < 0 ? 1 : 0;
    }

    protected override void FixedUpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref beforeBackToNormalTimer))
            Become(State.NORMAL);
    }
}
