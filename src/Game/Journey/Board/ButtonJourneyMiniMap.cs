/*
 * Two copies of the map sign lie on each other: a faint one below, and one above that is filled
 * upwards as far as the island is explored.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Journey;

/// <summary>Opens an island's map, and tells how much of it is explored.</summary>
public sealed class ButtonJourneyMiniMap : ButtonControllerScalable
{
    [Set] UiImage mapIcon;
    [Set] UiText exploredLabel;

    public static UiRect Build(
        ButtonJourneyMiniMap button, float x, float y, float width,
        [CallerArgumentExpression(nameof(button))] string name = "") =>
        new UiButton(button, x, y, width, 96, Palette.Blue, name)
        {
            new UiRect("Unexplored", -52, 5, 78, 78)
            {
                new UiImage(Signs.Map) { Colour = Colour.White.WithAlpha(0.7f) },
                new UiRect(button.mapIcon = new(Signs.Map) { FillKind = FillKind.Up }).Stretch(),
            },
            new UiRect(button.exploredLabel = new("", 46), 42, 4, 104, 60),
        };

    public override float GetMaxScale() => 1.12f;

    public void SetMapExploredPercent(float value)
    {
        // Takes a fraction, not a percentage: 0.25 fills a quarter and reads "25%". The label is
        // computed from FillAmount, so text and picture agree, and G7 keeps at most seven
        // significant digits.
        mapIcon.FillAmount = value;
        exploredLabel.Text = $"{mapIcon.FillAmount * 100:G7}%";
    }
}
