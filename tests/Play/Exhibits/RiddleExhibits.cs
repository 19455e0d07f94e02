/*
 * Shows the riddles' pictures. Pairs and Shapes hand flat lists of sprites to Sheet, which lays
 * them out in square cells, while Puzzles and Sums build the game's own controls, so that these
 * are seen as the game arranges them.
 */
using KAVRO.Framework;
using KAVRO.Journey.Collecting;
using KAVRO.Workshop;

namespace KAVRO.Play;

static class RiddleExhibits
{
    [Exhibit("RiddlePairs")]
    static void Pairs(Stage stage) =>
        Sheet(stage, 4, RiddlePictures.Pairs.SelectMany(pair => new[] { pair.Question, pair.Answer }));

    [Exhibit("RiddleShapes")]
    static void Shapes(Stage stage) => Sheet(stage, 6,
    [
        .. RiddlePictures.Fruits, .. RiddlePictures.Blots, .. RiddlePictures.Swords, .. RiddlePictures.Shields,
        .. RiddlePictures.Shapes, .. RiddlePictures.Outlines, .. RiddlePictures.Papers, .. RiddlePictures.JamLabels,
        RiddlePictures.Arrow,
    ]);

    [Exhibit("RiddlePuzzles")]
    static void Puzzles(Stage stage)
    {
        foreach (var (i, pieces) in RiddlePictures.Puzzles.Index())
        {
            var picture = new UiRect("Puzzle", i % 2 * 500 - 250, 760 - i / 2 * 340);
            var images = Array.ConvertAll(pieces, piece => new UiImage(piece));
            // The pieces must be in reading order, since Grid arranges them by their index in
            // PuzzleColumns columns.
            foreach (var piece in ComponentPanelQuestBase.Grid(images, RiddlePictures.PuzzleColumns, 150, 150))
                picture.Add(piece);
            stage.Canvas.Add(picture);
        }
        for (var i = 0; i < RiddlePictures.Hats.Length; i++)
        {
            var toy = ControllerToyCombination.Build();
            // The same index is used for both images, so each hat is seen once.
            toy.ApplyImages(i, i);
            toy.Rect.AnchoredPosition = new(i * 210 - 430, -300);
            stage.Canvas.Add(toy.Node);
        }
    }

    /// <summary>Each number of things on either side.</summary>
    [Exhibit("RiddleSums")]
    static void Sums(Stage stage)
    {
        for (var i = 0; i < 4; i++)
        {
            var view = new ComponentPanelQuestCountSimilarItems();
            var root = view.Build();
            stage.Canvas.Add(root);
            root.AnchoredPosition = new(0, 1650 - i * 460);
            // The two sides add up to five: 1 and 4, 2 and 3, 3 and 2, 4 and 1. Both arrays need
            // at least four sprites, or the range throws.
            view.Activate(RiddlePictures.Swords[..(i + 1)], RiddlePictures.Shields[..(4 - i)]);
            view.ActionShow();
        }
        stage.Run(1);
    }

    static void Sheet(Stage stage, int columns, IEnumerable<Sprite> sprites)
    {
        // Cells are as wide as they are high, and a sign takes 0.9 of one: four columns give a
        // step of 265 and signs of 238.5.
        var step = 1060f / columns;
        foreach (var (i, sprite) in sprites.Index())
            stage.Canvas.Add(new UiSign(sprite, (i % columns + 0.5f) * step - 530, 920 - (i / columns + 0.5f) * step, step * 0.9f));
    }
}
