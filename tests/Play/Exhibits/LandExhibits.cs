/*
 * Lays land sprites out in grids, one exhibit each for grounds, plants and trees. All three go
 * through Sheet, which fills rows from the top left and, when given a ground, puts that tile under
 * every sprite.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

static class LandExhibits
{
    [Exhibit("LandGrounds")]
    static void GroundBlocks(Stage stage) => Sheet(stage, null, 6, 205,
    [
        .. Grounds.Turf, .. Grounds.Moss, .. Grounds.Meadow, .. Grounds.Lawn, .. Grounds.Glade, .. Grounds.Sandstone,
        .. Grounds.Sand, .. Grounds.Loam, .. Grounds.ForestFloor, .. Grounds.BrownCrags, .. Grounds.GreyCrags,
        .. Grounds.DarkPaving, .. Grounds.LightPaving, .. Grounds.Impassable,
    ]);

    [Exhibit("LandPlants")]
    static void Plants(Stage stage) => Sheet(stage, Grounds.Turf[0], 6, 225,
    [
        .. Flora.Bushes, .. Flora.Flowers, .. Flora.Grasses, .. Flora.OvergrownStones, .. Flora.Mushrooms, .. Flora.Stones,
        .. Flora.Stumps, .. Flora.Cacti, .. Flora.Vines, .. Flora.ClayRocks,
    ]);

    [Exhibit("LandTrees")]
    static void Trees(Stage stage) => Sheet(stage, Grounds.Turf[0], 6, 260,
    [
        .. Flora.Trees, .. Flora.Oaks, .. Flora.Palms, .. Flora.DryTrees, .. Flora.NoticeTrees, .. Flora.SignpostTrees,
        .. Treasures.Chest, .. Treasures.Gift,
    ]);

    static void Sheet(Stage stage, Sprite? ground, int columns, float rowHeight, Sprite[] sprites)
    {
        var width = 1080f / columns;
        for (var i = 0; i < sprites.Length; i++)
        {
            // i / columns divides whole numbers and so gives the row: with 6 columns, sprite 8 is
            // in column 2 of row 1, at x = 2.5 * 180 - 540 = -90.
            var place = new Vector2((i % columns + 0.5f) * width - 540, (ground == null ? 870 : 780) - i / columns * rowHeight);
            if (ground != null)
                Show(ground, place);
            Show(sprites[i], place);
        }

        void Show(Sprite sprite, Vector2 place)
        {
            // A sprite 210 wide fills its column exactly, and others keep their size relative to
            // it.
            var size = sprite.Size * width / 210;
            // The rectangle is placed by its middle, so this shift brings the sprite's pivot onto
            // place: a pivot of (0.5, 0) lifts the middle by half the height.
            var middle = place + (new Vector2(0.5f) - sprite.Pivot) * size;
            stage.Canvas.Add(new UiRect(sprite.Name, middle.X, middle.Y, size.X, size.Y) { new UiImage(sprite) });
        }
    }
}
