/*
 * Builds the card's tree of nodes and fills the fields that the other half of the class switches
 * and writes to. Three views, for coins, a toy and sticker parts, lie on the same board, and
 * SetGiftType and Reveal decide which one shows. The two bursts stand beside the card, not inside
 * it, so they can be placed freely on the screen and don't fade with it.
 */
namespace KAVRO.Journey;

partial class PanelJourneySecretPickedUp
{
    /// <summary>
    /// Lets a view spring from 0.3 of its size to full size in 0.35 seconds. The three views share
    /// this one description, each with an Animator of its own.
    /// </summary>
    static readonly Machine popping = new("Pop",
    [
        new([new("Pop", new Clip("Pop", 0.35f,
            new Track("", Channel.Scale, new(0, new(0.3f), Ease.Back), new(0.35f, Vector3.One))))]),
    ]);

    /// <summary>
    /// Copies the coin shower and replaces the values listed here; the shared recipe stays as it
    /// is.
    /// </summary>
    static readonly Recipe coins = RaceSigns.CoinShower with
    {
        Burst = 7,
        Rate = 22,
        Length = 0.35f,
        Delay = 0.08f,
        Life = (0.6f, 0.8f),
        Speed = (650, 950),
        Size = (44, 58),
    };

    /// <summary>It stands above the dog, clear of the tiles that can be tapped.</summary>
    public static UiRect Build()
    {
        // The panel has to exist first, because the parts are assigned to its fields while the
        // tree is being put together.
        var panel = new PanelJourneySecretPickedUp();
        var whole = new UiRect(nameof(PanelJourneySecretPickedUp))
        {
            panel,
            new UiRect(panel.card = new(), 0, 436, 0, 0)
            {
                (panel.rays = new("rays", 0, 0, 720, 720) { new UiImage(Signs.Rays) { Colour = Palette.Coin.Top.Shade(0.5f) } }),
                new UiRect(panel.substrate = new(), 0, 0, 330, 330)
                {
                    new UiImage(Plates.Board(Palette.Coin), takesTaps: true),
                },
                (panel.moneyView = new("moneyView")
                {
                    new Animator(popping),
                    new UiSign(Treasures.OpenChest, 0, 44, 172),
                    (panel.coin = new UiSign(Signs.Coin, -62, -80, 68)),
                    new UiRect(panel.moneyAddCount = UiLabel.Ink("", 72), 42, -80, 130, 80),
                }),
                (panel.toyInventoryView = new("toyInventoryView")
                {
                    new Animator(popping),
                    new UiRect(panel.toyInventorySlotBackground = new(), 0, 2, 230, 230),
                    new UiRect(panel.toyInventoryIcon = new(), 0, 2, 200, 200),
                }),
                (panel.stickerView = new("stickerView")
                {
                    new Animator(popping),
                    new UiRect(panel.stickerIcon = new(), 0, 36, 170, 170),
                    new UiRect(panel.itemIcon = new(), -66, -90, 64, 64),
                    new UiRect(panel.stickerCost = UiLabel.Ink("", 54), 36, -90, 130, 64),
                    new UiBadge(panel.puzzleAddCount = new(), 120, 124, Palette.Go, 72),
                }),
            },
            (panel.coinBurst = new("coinBurst") { new Particles(coins) }),
            (panel.confettiBurst = new("confettiBurst") { new Particles(Bursts.Get("Confetti")![0]) }),
        }.Stretch();
        // The card starts switched off; the engine enables it when a secret is picked up.
        whole.Object.Active = false;
        return whole;
    }
}
