namespace KAVRO.Home.Ui;

/// <summary>
/// Who stands where along the edges of the home's screen. All keep to ceiling and floor: the band between belongs to the
/// pet and to the things that can be tapped. The exhibit "Hud" shows them together.
/// </summary>
public static class HudPlaces
{
    public const float ButtonSize = 112;

    // down from the upper edge: on the right, then on the left
    public const float SettingsY = -72;
    public const float FirstActivityY = -192;
    public const float ActivityPitch = 118;
    public const float NeedsY = -422;

    // up from the lower edge, on the right, above the cards
    public const float WishCountY = 272;
    public const float ToysY = 374;
    public const float CustomHomeY = 494;
}
