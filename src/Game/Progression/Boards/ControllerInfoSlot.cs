/*
 * Draws a selectable card with an icon, a score plate and dotted ways to its neighbour. Build
 * creates the nodes and fills the fields; Connect then picks one way for each card but the last.
 * Selection is the state that matters most: SetSelectedState drives glow, size and hand from it,
 * and SetHand reads it for a hand that arrives later. Enabling resets a card to unselected.
 */
namespace KAVRO.Progression;

/// <summary>The card of one game, journey, race or kind of visit, with the stars won there.</summary>
public abstract class ControllerInfoSlot : ControllerInfoCell
{
    /// <summary>
    /// Opacity a second, so the hand is fully seen after about 1.3 seconds.
    /// </summary>
    const float HandShowSpeed = 0.75f;
    const float UnselectedScale = 0.88f;

    [Set] UiRect glowEffect;
    [Set] UiRect score;
    [Set] UiRect scoreSign;
    [Set] UiText scoreStars;

    bool isSelected;

    public static T Build<T>() where T : ControllerInfoSlot, new()
    {
        // Both dotted ways lie at the same spot on the right edge, so only one of them should be
        // shown on a card.
        var slot = new T();
        _ = new UiRect(typeof(T).Name, 0, 0, 232, 190)
        {
            slot,
            (slot.pathDown = new UiSign(HubPictures.DotsDown, 116, 10, 90)),
            (slot.pathUp = new UiSign(HubPictures.DotsUp, 116, 10, 90)),
            (slot.glowEffect = new("glowEffect", 0, 10, 330, 330)
            {
                new UiRect("Rays") { new UiImage(Signs.Rays), new Animator(PanelMotions.Spin) }.Stretch(),
                new UiRect("Ring", 0, 0, 172, 172) { new UiImage(Plates.Badge(Palette.Coin)) },
            }),
            new UiRect(slot.button = new(), 0, 10, 156, 156)
            {
                (slot.icon = new(null, takesTaps: true)),
                (slot.score = new("Score", 0, -76, 156, 50)
                {
                    new UiImage(Plates.Badge(Palette.Plate), takesTaps: true),
                    (slot.scoreSign = new UiSign(Signs.Star, -56, 3, 56)),
                    new UiRect(slot.scoreStars = UiLabel.Ink("", 34), 20, 0, 96, 42),
                }),
                slot.Number(66, 54),
                slot.Padlock(),
            },
        };
        return slot;
    }

    /// <summary>For a score that doesn't count stars.</summary>
    protected void ShowScoreAs(Sprite sign, float scale)
    {
        // Without an image on the sign the sprite is skipped, but the scale still applies, and to
        // the whole plate with its text.
        scoreSign.Object.Get<UiImage>()?.Sprite = sign;
        score.LocalScale = new(scale);
    }

    /// <summary>Shows the dotted way from each to the next, down and up by turns.</summary>
    public static void Connect(IReadOnlyList<ControllerInfoSlot> slots)
    {
        // Stops before the last card, which has no next: of three, the first leads down, the
        // second up. An empty or single list does nothing.
        for (var i = 0; i < slots.Count - 1; i++)
            if (i % 2 == 1)
                slots[i].ShowPathUp();
            else
                slots[i].ShowPathDown();
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // Goes through the setter so that glow, scale and hand match the flag from the start.
        SetSelectedState(false);
    }

    public bool IfSelected() => isSelected;
    public void SetLockedState(int level) => Lock(level);
    /// <summary>
    /// Shows the number as given; unlike ControllerInfoLevel.SetLevel, it adds no 1.
    /// </summary>
    public void SetLastAvailableLevel(int level, Colour colour) => ShowNumber(level, colour);

    /// <summary>Where there is nothing to win, there is no score.</summary>
    public virtual void SetStarsCount(int stars, int starsTotal)
    {
        // A total of 0 hides the plate; the text is written all the same.
        score.Object.Active = starsTotal > 0;
        ShowStars($"{stars}/{starsTotal}");
    }

    protected void ShowStars(string text) => scoreStars.Text = text;

    /// <summary>A hand on it rests while it is selected.</summary>
    public void SetSelectedState(bool isSelected)
    {
        this.isSelected = isSelected;
        glowEffect.Object.Active = isSelected;
        Node.LocalScale = new(isSelected ? 1 : UnselectedScale);
        if (isSelected)
            hand?.Deactivate();
        else
            hand?.Activate(clickType: true, HandShowSpeed);
    }

    /// <summary>
    /// SetSelectedState can't rest a hand that isn't there yet, so a card already selected does it
    /// here.
    /// </summary>
    public override void SetHand(ControllerHandHelperUi hand)
    {
        base.SetHand(hand);
        if (isSelected)
            hand.Deactivate();
    }
}
