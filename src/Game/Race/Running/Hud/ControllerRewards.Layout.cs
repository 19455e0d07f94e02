/*
 * Builds the card's nodes and fills the fields that the other half of the class switches, scales
 * and writes to.
 */
namespace KAVRO.Race.Running;

partial class ControllerRewards
{
    /// <summary>
    /// The content stands beside the substrate, not in it, so the unfolding does not squash the
    /// text. The gold frame is 240 by 262 around a plate of 212 by 234, which leaves a rim of 14 on
    /// all sides.
    /// </summary>
    public static ControllerRewards Build()
    {
        var card = new ControllerRewards();
        _ = new UiRect("Rewards")
        {
            card,
            (card.coinShower = new("coinShower") { new Particles(RaceSigns.CoinShower) }),
            (card.confetti = new("confetti") { new Particles(Bursts.Get("Confetti")![0]) }),
            (card.cupIcon = new UiSign(Signs.Large(RaceSigns.Cup, 170), 14, 210, 170)),
            // so high that the runner's level star comes to rest on its corner
            new UiRect(card.substrate = new(), 0, 14, 212, 234)
            {
                (card.ownFrame = new("ownFrame", 0, 0, 240, 262) { new UiImage(Plates.Plate(Palette.Coin)) }),
                new UiRect("Plate", 0, 0, 212, 234) { new UiImage(Plates.Plate(Palette.Plate)) },
            },
            (card.content = new("content")
            {
                new UiRect(card.place = new("", 100), 0, 52, 160, 120),
                new UiSign(Signs.Coin, -44, -48, 62),
                new UiRect(card.moneyAddCount = UiLabel.Ink("", 58), 34, -46, 90, 70),
            }),
        };
        return card;
    }
}
