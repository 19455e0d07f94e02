/*
 * Turns the explored share of the island into a filled bar and up to three stars. Activate sets
 * the thresholds and lights the stars already owned; after that UpdateMapExploredPercent moves the
 * bar, lights what has been reached and reports the new stars through OnActionStarOpened. Activate
 * must come first, since the initial thresholds of 0 would count as reached at any percentage.
 */
namespace KAVRO.Journey;

/// <summary>How much of the island has been seen: on the map's button, and on a bar that leads past three stars.</summary>
public sealed class PanelJourneyMapExploreInfo() : PanelAtEdge(shownX: 0, HideX)
{
    const float HideX = -420;
    const float BarLength = 260;

    /// <summary>Small enough for thresholds that lie close together.</summary>
    const float StarScale = 0.58f;

    readonly StarHolder[] stars = [new(), new(), new()];
    [Set] ButtonJourneyMiniMap buttonMap;
    [Set] UiImage progress;
    int[] pointsArray = [0, 0, 0];

    public event Action? OnActionButtonMapClick;
    public event Action<List<StarOpened>>? OnActionStarOpened;

    public static UiRect Build()
    {
        var panel = new PanelJourneyMapExploreInfo();
        var markers = new UiRect("Stars", 76, 84, 0, 0);
        foreach (var star in panel.stars)
        {
            star.starContainer.LocalScale = new(StarScale);
            markers.Add(star.starContainer);
        }
        return new UiRect(nameof(PanelJourneyMapExploreInfo), HideX, 0, 0, 0)
        {
            panel,
            new UiRect("Plate", 214, 144, 388, 244) { new UiImage(Plates.Plate(Palette.Plate), takesTaps: true) },
            ButtonJourneyMiniMap.Build(panel.buttonMap = new(), 214, 192, 300),
            new UiBar(panel.progress = new(), 76 + BarLength / 2, 82, BarLength + 10, 40, Palette.Go),
            markers,
        }.Anchor(0, 0);
    }

    protected override void InitializeInherit() => buttonMap.OnClickAction += _ => OnActionButtonMapClick?.Invoke();

    public void Activate(TJourney tJourney, int level, int[]? points)
    {
        pointsArray = StarBar.Normalize(points);
        var owned = GetSelector().GetSettings<SettingsJourney>().GetStarsOpenedCountForLevel(tJourney, [level]);
        for (var i = 0; i < stars.Length; i++)
        {
            // The last threshold marks the full length of the bar: with 30, 60 and 90 the stars
            // stand at about 87, 173 and 260.
            stars[i].starContainer.AnchoredPosition = new(BarLength * PartOfBar(pointsArray[i]), 0);
            stars[i].SetInactiveState();
            // Stars from earlier visits are lit without animation, and being active they aren't
            // reported as new later.
            if (i < owned)
                stars[i].SetActiveState(isAnimated: false);
        }
        progress.FillAmount = 0;
    }

    /// <summary>
    /// Measures against the last threshold, not against 100. The test for 0 avoids a division by
    /// zero.
    /// </summary>
    float PartOfBar(float percent) => pointsArray[^1] == 0 ? 0 : percent / pointsArray[^1];

    /// <summary>
    /// Takes a fraction from 0 to 1, while the thresholds are whole percentages, hence the factor
    /// of 100 below.
    /// </summary>
    public void UpdateMapExploredPercent(float mapExploredPercent)
    {
        buttonMap.SetMapExploredPercent(mapExploredPercent);
        // a hundredth has no exact float: 0.53 times 100 stays below 53
        var percent = MathF.Round(mapExploredPercent * 100, 3);
        // Past the last threshold the quotient exceeds 1, as with 95 of 90, and the bar just stays
        // full.
        GetModifier<ModifierImageFillAmountChange>().Activate(progress, Math.Min(1, PartOfBar(percent)), 1);

        // With thresholds 30, 60 and 90, a percentage of 65 finds index 1 and takes two stars.
        // Below 30 the index is -1, and adding 1 gives an empty range.
        var reached = stars[..(Array.FindLastIndex(pointsArray, threshold => percent >= threshold) + 1)];
        // ToList fixes the selection now. Left lazy, it would be evaluated after the loop, when
        // the reached stars are active, and come out empty.
        var opened = reached.Where(star => !star.IfActiveState()).ToList();
        foreach (var star in reached)
            star.SetActiveState(isAnimated: true);
        if (opened.Count > 0)
            OnActionStarOpened?.Invoke(opened.ConvertAll(star => new StarOpened(star.starContainer)));
    }

    public int GetStarsCount() => stars.Count(star => star.IfActiveState());

    public List<StarOpened> GetStarsNewList() =>
        [.. from star in stars where star.IfNew() select new StarOpened(star.starContainer)];
}
