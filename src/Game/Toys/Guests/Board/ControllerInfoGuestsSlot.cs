/*
 * Adds to the common card an invitation line and the kind of visit it stands for. Build makes the
 * bare card for the template, and SetTGuests must follow on a created one before its kind is read.
 */
namespace KAVRO.Toys;

/// <summary>The card of one kind of visit.</summary>
public sealed class ControllerInfoGuestsSlot : ControllerInfoSlot
{
    const float InviteEvery = 1.5f;

    TGuests tGuests;

    public static ControllerInfoGuestsSlot Build()
    {
        var slot = Build<ControllerInfoGuestsSlot>();
        slot.button.Node.Add(new UiRect("Invitation", 0, 98, 230, 36) { new UiText("Knock, knock!", 28), new LocalizationUiText() });
        slot.ShowScoreAs(Signs.Block, scale: 0.5f);
        return slot;
    }

    public TGuests GetTGuests() => tGuests;

    public void SetTGuests(TGuests tGuests)
    {
        this.tGuests = tGuests;
        // Keeps the object's name in step with its kind: SlotDefault for TGuests.Default.
        Object.Name = $"Slot{tGuests}";
    }

    public void Invite() => button.AttractAttentionAnimationStart(InviteEvery);
}

public sealed class ControllerInfoGuestsLevel : ControllerInfoLevel;
