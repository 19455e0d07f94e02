/*
 * Builds the prize card as a flat sheet that stands in the scene. The card holds containers for
 * coins, for a toy's thing and for sticker parts in overlapping places, and SetState later shows
 * those that suit the prize. Rays and card hang under one animated node, so they rise together.
 */
namespace KAVRO.Toys;

partial class ControllerTreasureInfo
{
    /// <summary>Out of the chest, and over its open lid.</summary>
    static readonly Machine rise = Machine.Loop("Rise",
        new("Rise", 0.5f,
            new("", Channel.Place, new(0, new(0, -260, 0), Ease.Back), new(0.5f, default)),
            new("", Channel.Scale, new(0, default, Ease.Back), new(0.5f, Vector3.One))));

    public static ControllerTreasureInfo Build()
    {
        var info = new ControllerTreasureInfo();
        // The rays are no part of it: SetColorToAllObjects colours what lies below the card, and
        // the rays are switched off on their own.
        info.card = new("card", 0, 0, 250, 280)
        {
            new UiRect(info.background = new(Plates.Card(Palette.Blue))).Stretch(),
            (info.coinsContainer = new("coinsContainer")
            {
                new UiSign(Signs.Coins, 0, 40, 160),
                new UiRect(info.coinsText = new("", 84), 0, -72, 190, 90),
            }),
            (info.toyInventoryContainer = new("toyInventoryContainer")
            {
                new UiRect("toyInventoryBackground", 0, 0, 250, 280) { new UiImage(Plates.Card(Palette.Violet)) },
                new UiRect(info.toyInventorySlotBackground = new(), 0, 2, 200, 230),
                new UiRect(info.toyInventoryIcon = new(), 0, 2, 190, 190),
            }),
            (info.partsItemContainer = new("partsItemContainer", 0, 40)
            {
                new UiRect(info.sticker = new(), 0, 0, 130, 130),
                new UiRect(info.stickerItem = new(), 72, 46, 64, 64),
            }),
            (info.partsContainer = new("partsContainer", 0, -76, 190, 64)
            {
                new UiImage(Plates.Badge(Palette.Plate)),
                new UiSign(Signs.Block, -58, 0, 54),
                new UiRect(info.partsText = UiLabel.Ink("", 42), 28, 0, 110, 52),
            }),
        };
        // Over holds the fixed offset and Rise, inside it, the motion. The clip ends at place
        // zero, so an animator on Over itself would wipe out the offset.
        var sheet = new UiRect("Sheet", 0, 0, 600, 1100)
        {
            new SceneCard { Order = 1 },
            // to the left, so that the pair stands over the chests and clear of the host
            new UiRect("Over", -75, 250)
            {
                new UiRect("Rise")
                {
                    // Brings rays and card up from 260 below in half a second, while they grow
                    // from nothing. The spin has its own animator further down, so it turns the
                    // rays and not the card.
                    new Animator(rise),
                    (info.rays = new("rays", 0, 0, 560, 560)
                    {
                        new UiImage(Signs.Rays) { Colour = Palette.Sun },
                        new Animator(PanelMotions.Spin),
                    }),
                    info.card,
                },
            },
        };
        // Makes 100 units of the sheet one of the scene: the offset of -75, 250 becomes 0.75 to
        // the left and 2.5 up.
        sheet.LocalScale = new(0.01f);
        _ = new SceneNode(nameof(ControllerTreasureInfo)) { info, sheet };
        return info;
    }
}
