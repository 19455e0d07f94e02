/*
 * Gives a friend its animations and the places where it wears things. Take stores the figure's
 * nodes, which GetTransformForToyInventory later hands out by the fit of an item. AnimationPlay
 * turns a requested animation into animator values, with a random choice for idling. Joy and pain
 * after a fight run on a timer that FixedUpdateInherit watches, while a tap books its own return
 * to the former motion.
 */
namespace KAVRO.Toys;

/// <summary>One of the six friends: it wears things, fidgets, and is glad to be tapped.</summary>
public abstract class ControllerToyPlush : ControllerToyBase
{
    const int Idle = 1;
    const int Joy = 3;
    const int Hurt = 5;
    const int Stunned = 6;
    const int OtherJoy = 9;
    const int Walk = 15;
    const int Stance = 19;

    const int Blow = 0;
    const int SpecialSpell = 1;
    const int SpecialBlow = 2;
    const int Spell = 4;

    const float JoySeconds = 1;

    static readonly int[] idles = [Idle, 30, 31, 32, 33, 34, 35, 36, 37];
    /// <summary>
    /// Goes with idles entry by entry, so a new fidget needs a line in both. The weights add up to
    /// 800: plain Idle has 400 of them, one chance in two, and each fidget 50, one in sixteen.
    /// </summary>
    static readonly float[] idleChances = [400, 50, 50, 50, 50, 50, 50, 50, 50];

    [Set] SceneNode inventoryItemBags;
    [Set] SceneNode inventoryItemHead;
    [Set] SceneNode inventoryItemHandRight;
    KAVRO_Timer? activateIdleAnimationDelayTimer;

    protected override void Take(ToyFigure figure)
    {
        base.Take(figure);
        inventoryItemBags = figure.Back;
        inventoryItemHead = figure.Head;
        inventoryItemHandRight = figure.Hand;
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        // Set only by PlayFor, and null until then. Its end leads back to idling, since PlayFor
        // itself books no return.
        if (KAVRO_Timer.IfRunOut(ref activateIdleAnimationDelayTimer))
            AnimationActivateState(Animation.Idle);
    }

    public override void AnimationPlay(Animation animation, float delay)
    {
        switch (animation)
        {
            case Animation.Idle:
                AnimationPlayInt(Motion, idles.PickRandom(idleChances, null), delay);
                break;
            case Animation.IdleFight:
                AnimationPlayInt(Motion, Stance, delay);
                break;
            case Animation.RotateRight or Animation.RotateLeft or Animation.MoveToWalk:
                AnimationPlayInt(Motion, Walk, delay);
                break;
            case Animation.Stanned:
                AnimationPlayInt(Motion, Stunned, delay);
                break;
            case Animation.Attack0:
                // Set at once, ahead of the delayed trigger, so that the attack starts with the
                // right type: 4 for a toy that can attack from afar, otherwise 0. The special
                // attack below picks 1 or 2 the same way.
                AnimationPlayInt(AttackType, IfCanAttackRanged() ? Spell : Blow, 0);
                AnimationPlayTrigger(ActionAttack, delay);
                break;
            case Animation.Attack2:
                AnimationPlayInt(AttackType, IfCanAttackRanged() ? SpecialSpell : SpecialBlow, 0);
                AnimationPlayTrigger(ActionAttack, delay);
                break;
        }
    }

    public override void ActionClickDown()
    {
        // Read before the joy overwrites it, because this is the motion to return to. A toy in
        // fidget 32 plays 3 or 9 and is sent back to 32 after a second. A tap during the joy is
        // ignored: it would take 3 or 9 for the former motion and return to that.
        var before = hashAnimator.Int(Motion);
        if (GetState() is not (State.None or State.Idle) || before is Joy or OtherJoy)
            return;
        AnimationPlayInt(Motion, Chance.Happens(50) ? Joy : OtherJoy, 0);
        AnimationPlayInt(Motion, before, JoySeconds);
    }

    public void ActivateWinState(float duration) => PlayFor(Joy, duration);
    public void ActivateDamageState(float duration) => PlayFor(Hurt, duration);

    void PlayFor(int motion, float duration)
    {
        AnimationPlayInt(Motion, motion, 0);
        // A second call replaces the timer, so the latest duration counts.
        activateIdleAnimationDelayTimer = new KAVRO_Timer().Wait(duration);
    }

    public void AnimationBounce(int times) => ToyBounce.Play(this, times);

    public override MeshRenderer[] GetMeshSkinnedForToyInventory(TToyInventory item) =>
        item.IfFriendSkin() ? [mainModelMeshRenderer] : [];

    /// <summary>
    /// Null for what isn't worn on a node, such as a skin, which goes on the mesh instead. A fit
    /// other than hand or neck ends up on the head.
    /// </summary>
    public override TransformForToyInventoryHolder? GetTransformForToyInventory(TToyInventory item) =>
        !item.IfAccessory() && !item.IfWeapon() ? null
        : Toybox.FitOf($"{item}") switch
        {
            ToyFit.Hand => new(inventoryItemHandRight),
            ToyFit.Neck => new(inventoryItemBags),
            _ => new(inventoryItemHead),
        };
}

// pools go by class
public sealed class ControllerToyBear : ControllerToyPlush;
public sealed class ControllerToyBunny : ControllerToyPlush;
public sealed class ControllerToyCat : ControllerToyPlush;
public sealed class ControllerToyDog : ControllerToyPlush;
public sealed class ControllerToyFrog : ControllerToyPlush;
public sealed class ControllerToyMonkey : ControllerToyPlush;
