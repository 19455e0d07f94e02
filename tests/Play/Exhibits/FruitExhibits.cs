using KAVRO.Workshop;

namespace KAVRO.Play;

static class FruitExhibits
{
    /// <summary>Each fruit with its splash and what flies from it, and the sign.</summary>
    [Exhibit("FruitGameFruits")]
    static void Fruits(Stage stage)
    {
        stage.Camera.Sky = Colour.Hex("B4EE7C");
        var y = 780;
        foreach (var look in FlyingFruits.Looks)
        {
            Show(stage, look.Whole, -340, y, 1.5f);
            Show(stage, look.Splash, 0, y, 1);
            Show(stage, look.Pieces.Sprites[0], 300, y, 0.8f);
            y -= 275;
        }
        Show(stage, FlyingFruits.Warning, -340, y + 40, 1);
    }

    [Exhibit("FruitGameGarden")]
    static void Garden(Stage stage)
    {
        for (var i = 0; i < Orchard.Trees.Length; i++)
            Show(stage, Orchard.Trees[i], i % 2 * 520 - 260, 650 - i / 2 * 500, 1.75f);
        Show(stage, Orchard.Seedlings, -350, -500, 1.75f);
        Show(stage, Orchard.Lawn, 0, -500, 1.75f);
        Show(stage, Orchard.FlowerBed, 350, -500, 1.75f);
        Show(stage, Orchard.Lawn, -175, -587.5f, 1.75f);
        Show(stage, Orchard.Lawn, 175, -587.5f, 1.75f);
    }

    static void Show(Stage stage, Sprite sprite, float x, float y, float scale) =>
        stage.Canvas.Add(new UiRect(sprite.Name, x, y, sprite.Size.X * scale, sprite.Size.Y * scale) { new UiImage(sprite) });
}
