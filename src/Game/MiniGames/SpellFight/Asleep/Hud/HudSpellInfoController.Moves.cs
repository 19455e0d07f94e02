/*
 * Moves the card between its places in the shop and the hand. Each Task method sets the look and
 * the taps for the way, then Begin notes the task and the state and starts the slide.
 * ListenerMovingStop, connected in OnWake, reads them at the end to decide whether the card goes
 * away, becomes usable or just rests.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

// how it comes and goes
partial class HudSpellInfoController
{
    const float MoveSpeed = 500;
    const float FallenX = 139;
    const int LeavingDepth = -4;
    const int HandDepth = 2;

    int depth;

    public void MoveTo(Vector3 position, float speed) => this.SlideTo(position, speed);
    public void TaskTutorial() => spellState = SpellState.TUTORIAL;

    /// <summary>
    /// Call it before the card starts: OnStart adds the press animation and the watch on the purse
    /// only to a card that is already for sale.
    /// </summary>
    public void TaskShowForSale(Vector3 position)
    {
        spellIconUiSprite.Rect.SizeDelta = offerSize;
        Begin(Task.MOVE_FOR_SALE, SpellState.FOR_SALE, position);
    }

    public void TaskHideFromSale(Vector3 position)
    {
        // A card on its way out can't be bought any more.
        boxCollider.TakesTaps = false;
        SetDepth(LeavingDepth);
        Begin(Task.HIDE_FROM_SALE, SpellState.FOR_SALE, position);
    }

    public void TaskShowActiveSpell(Vector3 position)
    {
        // Taps stay off until the slide has ended. The price label becomes the countdown, moved to
        // the middle and hidden until PrepareSpell needs it.
        boxCollider.TakesTaps = false;
        SetDepth(HandDepth);
        costLabel.Node.LocalPosition = Vector3.Zero;
        costLabel.Size = CountdownSize;
        costLabel.Object.Active = false;
        Begin(Task.SHOW_ACTIVE_SPELL, SpellState.ACTIVE_SPELL, position);
    }

    public void TaskShowBoughtSpell(Vector3 position, int depth)
    {
        spellIconUiSprite.Rect.SizeDelta = boughtSize;
        Rect.SizeDelta = boughtReach;
        boxCollider.TakesTaps = false;
        SetDepth(depth);
        // The label is gone for good, so the card can't return to the shop or the hand, whose code
        // writes to it.
        costLabel.Object.Destroy();
        Begin(Task.SHOW_BOUGHT_SPELL, SpellState.BOUGHT_SPELL, position);
    }

    public void TaskFallDown(Vector3 position, float speed)
    {
        costLabel.Object.Active = false;
        Begin(Task.FALL_DOWN, SpellState.FALL_DOWN, position, speed);
    }

    void Begin(Task task, SpellState spellState, Vector3 position, float speed = MoveSpeed)
    {
        // Set before the move, because the end of the slide is judged by them.
        this.task = task;
        this.spellState = spellState;
        MoveTo(position, speed);
    }

    void ListenerMovingStop()
    {
        if (task is Task.HIDE_FROM_SALE or Task.FALL_DOWN or Task.HIDE_ACTIVE_VALORBOUT3D)
        {
            // Raised before the object is destroyed, so listeners can still read the card.
            OnDestroyEvent?.Invoke(this);
            Object.Destroy();
        }
        else if (spellState == SpellState.ACTIVE_SPELL)
        {
            // Only the flag is set, without Enable and its growth.
            isEnable = true;
            boxCollider.TakesTaps = true;
        }
        // Leaving cards raise this too, after OnDestroyEvent.
        OnMoveToStopEvent?.Invoke(this);
    }

    /// <summary>It goes before those of its siblings that lie no deeper; what isn't a card lies at 0.</summary>
    public void SetDepth(int value)
    {
        depth = value;
        // The place is counted only now, so call this once the card has its parent. With siblings
        // at 0, 2 and 3 and a value of 2, two lie no higher and the card gets index 2, between 2
        // and 3.
        if (Node.Parent is { } parent)
            Node.SiblingIndex = parent.Children.Count(other =>
                other != Node && (other.Object.Get<HudSpellInfoController>()?.depth ?? 0) <= value);
    }

    public void HideFaqButton() => faqButton.Object.Active = false;

    public void ShowFaqButton()
    {
        faqButton.Object.Active = true;
        // In the hand the button goes above the card, elsewhere to its left.
        faqButton.Node.LocalPosition = spellState == SpellState.ACTIVE_SPELL ? faqAbove : faqBeside;
        faqButton.AttractAttention();
    }
}
