namespace KAVRO.Progression;

partial class StarBar
{
    /// <summary>The bar stands 300 to the right of the given point, from 230 to 930 above it. It takes no taps.</summary>
    public static UiRect Build(StarBar bar, float x, float y)
    {
        bar.stars = [new(), new(), new()];
        bar.pointsProgressbarFront = new(HubPictures.PointsFill) { FillKind = FillKind.Up };
        return new("StarBar", x, y, 0, 0)
        {
            bar,
            (bar.pointsProgressbarFrontFillAmountChange = new()),
            new UiRect("Tube", MarkerX, Foot + Height / 2, 90, Height + 60)
            {
                new SeeThrough(),
                new UiImage(HubPictures.PointsBack),
                new UiRect("Front", 0, 0, 30, Height) { bar.pointsProgressbarFront },
            },
            bar.stars[0].starContainer,
            bar.stars[1].starContainer,
            bar.stars[2].starContainer,
        };
    }
}
