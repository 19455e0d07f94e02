/*
 * Lays out the bar of points and the button that spends them, and fills the fields that the other
 * half of the class moves and writes to. Both are placed from the limits declared there, so the
 * star, the filling and the sliding button start where the later motions expect them.
 */
namespace KAVRO.Journey.Collecting;

partial class PanelJourneyCollectingMain
{
    [Set] ButtonControllerScalable buttonPointsUse;
    [Set] ModifierMoveTo buttonPointsUseModifierMoveTo;
    [Set] UiText buttonPointsUseCountText;
    [Set] ControllerHandHelperUi controllerHandHelperUi;
    [Set] UiRect pointsStarMoveTo;
    /// <summary>
    /// Sits on the star itself, which both climbs along the bar and is the target of the flying
    /// marks.
    /// </summary>
    [Set] ModifierMoveTo pointsIconModifierMoveTo;
    [Set] UiText pointsCurrentText;
    [Set] UiText pointsMaxText;
    [Set] UiImage pointsProgressbarFront;
    [Set] ModifierImageFillAmountChange pointsProgressbarFrontFillAmountChange;

    /// <summary>Both keep to the right edge, over the roadside plants.</summary>
    public static UiRect Build()
    {
        // 900 - 230 = 670, and the middle is 230 + 335 = 565. The front has just this height, so
        // at any fill its top edge and the star, which is moved between the same limits, stand
        // level.
        const float height = pointsIconMaxY - pointsIconMinY;
        const float middle = pointsIconMinY + height / 2;
        var panel = new PanelJourneyCollectingMain();
        return new UiRect(nameof(PanelJourneyCollectingMain))
        {
            panel,
            new UiRect("PointsBar", -72, -1090, 0, 0)
            {
                (panel.pointsProgressbarFrontFillAmountChange = new()),
                new UiRect("Back", 0, middle, 90, height + 60) { new UiImage(HubPictures.PointsBack) },
                new UiRect(panel.pointsProgressbarFront = new(HubPictures.PointsFill) { FillKind = FillKind.Up }, 0, middle, 30, height),
                new UiRect("Count", -84, 1015, 280, 88)
                {
                    new UiImage(Plates.Counter(Palette.Plate)),
                    new UiSign(Signs.Star, -94, 0, 62),
                    new UiRect(panel.pointsCurrentText = UiLabel.Ink("", 58, Align.Right), -25, 0, 80, 80),
                    new UiRect(panel.pointsMaxText = UiLabel.Ink("", 58, Align.Left), 70, 0, 110, 80),
                },
                (panel.pointsStarMoveTo = new UiSign(Signs.Star, 0, pointsIconMinY, 110) { (panel.pointsIconModifierMoveTo = new()) }),
            }.Anchor(1, 1),
            new UiRect(panel.buttonPointsUseModifierMoveTo = new(), ButtonHiddenX, 780, 0, 0)
            {
                new UiButton(panel.buttonPointsUse = new(), 0, 0, 210, 250, Palette.Violet)
                {
                    new UiSign(ToySigns.Teddy, 0, 42, 130),
                    new UiSign(Signs.Star, -38, -60, 72),
                    new UiRect(panel.buttonPointsUseCountText = new("0", 76), 40, -60, 80, 90),
                },
                new UiHand(panel.controllerHandHelperUi = new(), -70, -100, -35),
            }.Anchor(1, 0),
        }.Stretch();
    }
}
