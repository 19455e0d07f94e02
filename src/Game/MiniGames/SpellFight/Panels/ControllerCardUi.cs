/*
 * Holds the state of one spell card and passes its taps on. Activate and Deactivate both go
 * through Slide, which notes whether the card is on offer and starts the movement. A tap does not
 * choose the card: it only raises OnClickAction, and the choice is set from outside with
 * SetChosen. UpdateInherit then hands that choice to the animator.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A spell on offer. It slides in and out, and glows while it is the chosen one.</summary>
public sealed partial class ControllerCardUi : ControllerUiBase
{
    /// <summary>
    /// NONE holds until the first slide, so a card that was never activated does not count as
    /// offered.
    /// </summary>
    enum Tack { NONE, ENABLE, DISABLE }

    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 1200 };

    [Set] ButtonControllerScalable buttonControllerScalable;
    [Set] UiImage cardImage;
    [Set] Animator animator;
    SpellType spellType;
    Tack tack;
    bool isChosen;

    public event Action<ControllerCardUi>? OnClickAction;

    protected override void InitializeInherit() => buttonControllerScalable.OnClickAction += ListenerClickAction;

    /// <summary>The animator forgets its values while a pause hides the card.</summary>
    protected override void UpdateInherit() => animator.Set("IsChosen", isChosen);

    void ListenerClickAction(ButtonController button)
    {
        // Deactivate changes the tack before the card moves, so taps on a card that is sliding out
        // are dropped, while those on one sliding in count.
        if (IfOffered())
            OnClickAction?.Invoke(this);
    }

    public bool IfOffered() => tack == Tack.ENABLE;
    public bool IfChosen() => isChosen;
    public void SetChosen(bool value) => isChosen = value;
    public void SetCardIcon(Sprite? icon) => cardImage.Sprite = icon;
    public SpellType GetSpellType() => spellType;
    public void SetSpellType(SpellType value) => spellType = value;
    public void Activate(Vector2 position) => Slide(Tack.ENABLE, position);
    public void Deactivate(Vector2 position) => Slide(Tack.DISABLE, position);

    void Slide(Tack way, Vector2 position)
    {
        tack = way;
        // Sliding in either direction clears the choice, so SetChosen(true) has to come after
        // Activate.
        isChosen = false;
        GetModifier<ModifierMoveTo>().Activate(new(position, 0), sliding);
    }
}
