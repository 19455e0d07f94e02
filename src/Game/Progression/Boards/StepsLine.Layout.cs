namespace KAVRO.Progression;

partial class StepsLine
{
    /// <summary>Stretches along the upper edge of a board that is at least 800 wide.</summary>
    public static UiRect Build(StepsLine line) => new UiRect("StepsLine", 0, -128, -90, 100)
    {
        line,
        (line.addStepsTimer = new UiRect("addStepsTimer", 245, 0, 230, 66)
        {
            new UiImage(Plates.Slot(HubPictures.Hollow)),
            new UiRect(line.addStepsTimerStepAmount = UiLabel.Ink("", 36), -42, 0, 50, 50),
            new UiRect(line.addStepsTimerTimerText = UiLabel.Ink("", 36), 44, 0, 116, 50),
        }.Anchor(0, 0.5f)),
        new UiRect("Steps", 92, 0, 168, 80)
        {
            new UiImage(Plates.Counter((Colour.White, Palette.Plate.Top))),
            (line.paw = new UiSign(Signs.Paw, -37, 1, 72)),
            new UiRect(line.stepsCount = UiLabel.Ink("", 58), 36, 0, 76, 70),
        }.Anchor(0, 0.5f),
        new UiRect("Packs", -170, -2, 0, 0)
        {
            ButtonAd.Button(line.pack1Button = new(), -88, 0, 162, 92),
            new UiButton(line.pack2Button = new(), 86, 0, 162, 92, Palette.Go)
            {
                new UiSign(Signs.Gem, -38, 1, 56),
                new UiRect(line.pack2GemsLabel1 = new("", 48), 28, 1, 72, 60),
            },
            Tag(-88, line.pack1StepsLabel1 = UiLabel.Ink("", 36), nameof(pack1StepsLabel1)),
            Tag(86, line.pack2StepsLabel1 = UiLabel.Ink("", 36), nameof(pack2StepsLabel1)),
        }.Anchor(1, 0.5f),
    }.Anchor(0, 1, 1, 1);

    /// <summary>What a pack gives hangs on the lower edge of its button.</summary>
    static UiRect Tag(float x, UiText amount, string name) => new("Tag", x, -52, 116, 46)
    {
        new UiImage(Plates.Badge(Palette.Plate)),
        new UiRect(amount, -18, 0, 60, 40, name),
        new UiSign(Signs.Paw, 30, 1, 38),
    };
}
