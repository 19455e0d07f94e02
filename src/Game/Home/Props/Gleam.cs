namespace KAVRO.Home;

/// <summary>Small stars that twinkle over a thing that can be used. The thing looks for them by name.</summary>
static class Gleam
{
    static readonly Sprite star = Drawing.Sprite("Gleam", 80, 80, d => d
        .Fill(Shape.Circle(15), Colour.Hex("FFF3B060"), 22).Fill(Shape.Star(4, 37, 7, 1.5f), Colour.Hex("FFFBE8"), 2));

    /// <param name="area">Its front.</param>
    public static SceneNode Build(Vector3 area) => new("blik")
    {
        new Particles(new(star)
        {
            Rate = 1.6f, Loops = true, Life = (0.7f, 1.1f), Source = Source.Box, Area = area, Size = (0.7f, 1.3f), Sizes = [0, 1, 0.7f, 0], Spin = (-60, 60),
            Colours = [Colour.White], Glow = 0.4f, Follows = true,
        }),
    };
}
