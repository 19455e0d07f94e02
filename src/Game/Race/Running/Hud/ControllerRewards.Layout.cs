namespace KAVRO.Race.Running;

partial class ControllerRewards
{
    public static ControllerRewards Build()
    {
        var card = new ControllerRewards();
        _ = new UiRect("Rewards")
        {
            card,
            (card.coinShower = new("coinShower") { new Particles(RaceSigns.CoinShower) }),
            (card.confetti = new("confetti") { new Particles(Bursts.Get("Confetti")![0]) }),
            (card.cupIcon = new UiSign(Signs.Large(RaceSigns.Cup, 170), 22, 184, 170)),
            new UiRect(card.substrate = new(), 0, 0, 222, 214) { new UiImage(Plates.Plate(Palette.Plate)) },
            (card.content = new("content")
            {
                new UiRect(card.place = new("", 100), 0, 38, 160, 120),
                new UiSign(Signs.Coin, -44, -54, 62),
                new UiRect(card.moneyAddCount = UiLabel.Ink("", 58), 34, -52, 90, 70),
            }),
        };
        return card;
    }
}
