/*
 * Shows the fruit game first as loose sprites and poses, then as the game itself. The sprite
 * exhibits go through Show, which scales one picture onto the canvas, while Gardener puts whole
 * figures before the camera. Levels makes its exhibits from the list of suits and opens the real
 * scene with settings saved beforehand.
 */
using KAVRO.Customization;
using KAVRO.Progression;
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
        // The loop leaves y one row under the last fruit: after five looks it is -595, and the
        // signs stand at -555.
        Show(stage, FlyingFruits.Warning, -340, y + 40, 1);
        Show(stage, FlyingFruits.FloatingWarning, 0, y + 40, 1);
    }

    [Exhibit("FruitGameGarden")]
    static void Garden(Stage stage)
    {
        // Two columns, 500 between rows: tree 3 stands at 260, 150.
        for (var i = 0; i < Orchard.Trees.Length; i++)
            Show(stage, Orchard.Trees[i], i % 2 * 520 - 260, 650 - i / 2 * 500, 1.75f);
    }

    /// <summary>Pointing to all sides, and ducking.</summary>
    [Exhibit("FruitGameGardener")]
    static void Gardener(Stage stage)
    {
        Clip[] pointing = [GardenerMotions.PointUp, GardenerMotions.PointAside, GardenerMotions.PointDown, GardenerMotions.PointBack];
        for (var i = 0; i < 12; i++)
        {
            // The first four figures hold the start of a pointing clip; the other eight step
            // through the duck from 0.28 to 2.24.
            var figure = i < 4
                ? new DogFigure().Hold(pointing[i], 0)
                : new DogFigure().Hold(GardenerMotions.Duck, (i - 3) * 0.28f);
            stage.Put(figure.Node, (i % 3 - 1) * 7.5f, 27 - i / 3 * 8);
        }
        stage.Look(new(0, 17, -66), new(0, 17, 0));
    }

    /// <summary>All levels as they are after the first fruit, and all that the dog can wear.</summary>
    [Exhibits]
    static IEnumerable<(string Name, Action<Stage> Show)> Levels()
    {
        var levels = new SettingsGames().GetLevelHolderList(TGame.Crushwick).Length;
        var (skins, hats) = (Enum.GetValues<SettingsCustomizationPlayer.TSkin>(), Enum.GetValues<SettingsCustomizationPlayer.THead>());
        // One exhibit is made for each suit, and level, skin and hat go round by remainder: with
        // three levels, suit 4 is shown on level 1. The inner action runs only when the exhibit is
        // shown, so listing the exhibits saves nothing.
        return Enum.GetValues<SettingsCustomizationPlayer.TSuit>().Select((suit, i) => ($"FruitGameLevel{i % levels}{suit}", (Action<Stage>)(stage =>
        {
            TextStore.Open("");
            var stores = Saved.WithoutScene();
            // Game, level and clothes are stored before the scene opens, because it starts from
            // them.
            stores.GetSettings<SettingsGames>().SetLastPlayedGame(TGame.Crushwick, i % levels);
            var worn = stores.GetSettings<SettingsCustomizationPlayer>();
            worn.SaveMakeCustomizationActive(TCustomizationElement.Suit, suit);
            worn.SaveMakeCustomizationActive(TCustomizationElement.Skin, skins[i % skins.Length]);
            worn.SaveMakeCustomizationActive(TCustomizationElement.Head, hats[i % hats.Length]);
            Scenes.Open($"{TGame.Crushwick}");
            stage.Run(6);
        })));
    }

    [Exhibit("FruitGameBackground")]
    static void Background(Stage stage) => Show(stage, HarvestGarden.Picture, 0, 0, 1);

    static void Show(Stage stage, Sprite sprite, float x, float y, float scale) =>
        stage.Canvas.Add(new UiRect(sprite.Name, x, y, sprite.Size.X * scale, sprite.Size.Y * scale) { new UiImage(sprite) });
}
