/*
 * Builds the card of a toy in the selection columns and adapts it to the side on which its column
 * hangs. Build creates the controller first and fills its fields while nesting the nodes: the face
 * with toy, weapon and tick, then the lock, the info button and the hand. SetSide comes
 * afterwards, as it moves the button and the hand that Build has made.
 */
namespace KAVRO.Toys;

partial class ControllerToySelect
{
    /// <summary>Of a column of cards.</summary>
    public const float ColumnWidth = 280;

    static readonly Vector2 shieldPlace = new(-42, -67.6f);
    static readonly Vector2 weaponPlace = new(-50.5f, -35.6f);

    [Set] ButtonControllerScalable buttonToySelect;
    [Set] ButtonControllerScalable buttonInfo;
    [Set] UiImage ground;
    [Set] UiImage stateIconImage;
    [Set] UiImage toyIconImage;
    [Set] UiImage toyWeaponIconImage;
    [Set] UiRect tick;
    [Set] ControllerHandHelperUi handHelp;
    /// <summary>
    /// Holds the fader and both kinds of lock, so switching it off clears them together.
    /// </summary>
    [Set] UiRect lockState;
    [Set] UiImage lockFader;
    /// <summary>
    /// Belongs to the fader, which is as large as the face, 246 by 246, so a locked card has a
    /// button of its own for taps.
    /// </summary>
    [Set] ButtonController buttonLockFader;
    /// <summary>
    /// Shares the foot of the card with lockStateLevelIcon: its price around y = -94 would run into
    /// the star around y = -62 if both were active.
    /// </summary>
    [Set] UiRect lockStateRest;
    [Set] UiText lockStateTimer;
    [Set] UiRect lockStateLevelIcon;
    [Set] UiText lockStateLevelLabel;
    [Set] ButtonControllerScalable lockStateButtonOpen;
    [Set] UiText lockStateButtonOpenCost;
    [Set] UiPrice lockStatePrice;

    public static ControllerToySelect Build()
    {
        var card = new ControllerToySelect();
        new UiRect("ToyCard", 0, 0, 250, 250)
        {
            card,
            new UiRect(card.buttonToySelect = new ToyFrames.Face(), 0, 0, 246, 246)
            {
                (card.ground = new(ToyFrames.Ground(TToyTeam.Friends), takesTaps: true)),
                new UiRect("Light", 0, 0, 250, 250) { new UiImage(Signs.Glow) { Colour = Colour.White.WithAlpha(0.7f) } },
                new UiRect(card.stateIconImage = new(ToyFrames.Frame), 0, 0, 252, 252),
                new UiRect(card.toyIconImage = new(), 0, 2, 212, 212),
                new UiRect(card.toyWeaponIconImage = new(), 0, 0, 116, 116).PivotAt(0.6f, 0.55f),
                (card.tick = new UiSign(Signs.Check, 80, -80, 88)),
            },
            (card.lockState = new UiRect("lockState", 0, 0, 0, 0)
            {
                new UiRect(card.lockFader = new(ToyFrames.Fader), 0, 0, 246, 246) { (card.buttonLockFader = new()) },
                (card.lockStateLevelIcon = new UiRect("lockStateLevelIcon", 0, 0, 0, 0)
                {
                    new UiSign(Signs.Lock, -66, -66, 96),
                    new UiSign(Signs.Star, 60, -62, 116),
                    new UiRect(card.lockStateLevelLabel = new("", 52), 60, -68, 76, 62),
                }),
                (card.lockStateRest = new UiRect("lockStateRest", 0, 0, 0, 0)
                {
                    new UiSign(Signs.Dream, -6, 92, 38),
                    new UiSign(Signs.Dream, 28, 108, 30),
                    new UiRect(card.lockStateTimer = new("", 50), 0, -32, 200, 60),
                    new UiRect(card.lockStateButtonOpen = new(), 0, -94, 184, 72)
                    {
                        (card.lockStatePrice = new(Signs.Coin, card.lockStateButtonOpenCost = new(), 0, 0, 184, 72)),
                    },
                }),
            }),
            new UiButton(card.buttonInfo = new(), -92, 92, 84, Palette.Coin, Signs.Hanger),
            new UiHand(card.handHelp = new(), 0, -30),
        }.Anchor(0.5f, 1);
        return card;
    }

    /// <summary>On which edge of the screen its column hangs: button and hand keep to the inner side.</summary>
    public void SetSide(Side side)
    {
        // Only Right keeps the button's default place; both left sides mirror it.
        var mirror = side == Side.Right ? 1 : -1;
        // Worked out from the default and not from the present place, so repeated calls don't flip
        // the button back and forth. A default of (-92, 92) becomes (92, 92) on the left.
        buttonInfo.Rect.AnchoredPosition = buttonInfoDefaultPosition * new Vector2(mirror, 1);
        // The hand stands opposite the column's edge: to the right of the card's middle on the
        // left sides, to the left of it on the right. LeftToysAll moves it out further, to 150.
        var handX = side switch
        {
            Side.Left => 100,
            Side.LeftToysAll => 150,
            _ => -100,
        };
        // Only x depends on the side; the height stays as it was.
        handHelp.Rect.AnchoredPosition = new(handX, handHelp.Rect.AnchoredPosition.Y);
        // Half a turn about the upright axis mirrors the hand. Left alone needs it: LeftToysAll
        // stays unturned and gets its direction from the lean of 80 below.
        handHelp.Node.LocalEuler = new(0, side == Side.Left ? 180 : 0, 0);
        // from beside the column: a resting toy's card has a price at its foot
        if (side == Side.LeftToysAll)
            handHelp.Aim(new(-76, 50), lean: 80, size: 0.75f);
        else
            handHelp.Aim(new(-12, 16), lean: -70, size: 0.85f);
    }
}
