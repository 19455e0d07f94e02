/*
 * Holds the card's sizes and builds its nodes. The full and small sizes are the two ends of the
 * press and dimming animations, while offers and bought cards have fixed sizes of their own.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

partial class HudSpellInfoController
{
    const float CountdownSize = 60;

    internal static readonly Vector2 FullSize = new(120, 126);
    /// <summary>
    /// Four fifths of the full size, as the small glow is of the full glow, so both shrink in
    /// proportion.
    /// </summary>
    internal static readonly Vector2 SmallSize = new(96, 101);
    static readonly Vector2 fullGlow = new(120, 155);
    static readonly Vector2 smallGlow = new(96, 124);
    static readonly Vector2 offerSize = new(100, 108);
    static readonly Vector2 boughtSize = new(48, 50);
    static readonly Vector2 boughtReach = new(50, 52);
    static readonly Vector3 faqAbove = new(0, 120, 0);
    static readonly Vector3 faqBeside = new(-88, 0, 0);
    static readonly Colour affordable = new(0, 1, 0.5f);
    static readonly Colour tooDear = new(1, 0, 0);

    public static HudSpellInfoController Build()
    {
        var card = new HudSpellInfoController();
        // The unseen image sits on the card's own node, not on a child, so the area that takes
        // taps follows the card's rect and not the icon's size.
        _ = new UiRect("SpellCard", 0, 0, FullSize.X, FullSize.Y)
        {
            card,
            new WidgetTouch(),
            (card.boxCollider = new(null, takesTaps: true) { Colour = Colour.Clear }),
            new UiRect(card.glowBorderUiSprite = new(SpellSigns.CardGlow), 0, 0, fullGlow.X, fullGlow.Y),
            new UiRect(card.spellIconUiSprite = new() { FillKind = FillKind.Up }, 0, 0, FullSize.X, FullSize.Y),
            new UiRect(card.costLabel = new("", 34), 0, -60, 110, 80),
            Widgets.Button(card.faqButton = new(), "faqButton", 0, 0, 56, new(HudIcons.Help)),
        };
        // The button waits for ShowFaqButton; the glow is switched off later, in OnWake.
        card.HideFaqButton();
        return card;
    }
}
