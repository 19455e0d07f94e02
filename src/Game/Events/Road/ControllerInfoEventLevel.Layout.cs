/*
 * Builds one level cell of the road and lays the paths that lead from it. Build fills the fields
 * of the cell while it puts the tree together: the paths lowest, then the button with its medal,
 * stars, number and signs. Lay then fits one path image to a sprite and a direction.
 */
namespace KAVRO.Events;

partial class ControllerInfoEventLevel
{
    static readonly Colour lockedTint = Colour.Hex("D8CCC4");

    internal static ControllerInfoEventLevel Build()
    {
        var cell = new ControllerInfoEventLevel();
        // The arrays are filled first because the tree below places their images by index.
        cell.stars = [new(), new(), new()];
        cell.pathEdges = [new(), new(), new()];
        cell.paths = [new(), new(), new()];
        // all edges lie under all sand, so that paths fork without a seam
        var ways = new UiRect("Paths");
        foreach (var image in cell.pathEdges.Concat(cell.paths))
            ways.Add(new UiRect("Path") { image });
        // The stars are indexed from left to right, but the middle one is added last, so it lies
        // over the two tilted ones. The button, at 190, reaches 10 beyond the cell on each side.
        _ = new UiRect(nameof(ControllerInfoEventLevel), 0, 0, 170, 170)
        {
            cell,
            ways,
            new UiRect(cell.button = new(), 0, 0, 190, 190)
            {
                (cell.icon = new(null, takesTaps: true)),
                (cell.fader = new UiSign(RoadPictures.Fader, 0, 0, 190)),
                // above the medal, for hands point at it from below
                new UiRect(cell.stars[0], -52, 68, 56, 56, "Star") { LocalEuler = new(0, 0, 16) },
                new UiRect(cell.stars[2], 52, 68, 56, 56, "Star") { LocalEuler = new(0, 0, -16) },
                new UiRect(cell.stars[1], 0, 84, 64, 64, "Star"),
                (cell.labelPlate = ControllerInfoCell.Number(cell.label = UiLabel.Ink("", 48), 0, -68)),
                (cell.again = new("again", 76, -38, 76, 76)
                {
                    new UiImage(Plates.Round(Palette.Go)),
                    new UiSign(Signs.Again, 0, 0, 50),
                }),
                (cell.lockObject = new UiSign(Signs.Lock, 0, -58, 74)),
                (cell.levelIcon = new("levelIcon", 56, 56, 88, 88)
                {
                    new UiImage(Signs.Star),
                    new UiRect(cell.levelLabel = new("", 40), 0, -4, 52, 46),
                }),
            },
        }.Anchor(0, 1);
        return cell;
    }

    /// <summary>
    /// Across is the signed sideways distance the path covers. The image is centred halfway along
    /// it and half a row down, so -200 puts it at x = -100.
    /// </summary>
    static void Lay(UiImage path, Sprite sprite, int across)
    {
        path.Object.Active = true;
        path.Sprite = sprite;
        path.Rect.SizeDelta = sprite.Size;
        path.Rect.AnchoredPosition = new(across / 2f, -RoadPictures.RowHeight / 2);
        // One sprite serves both directions: a negative distance mirrors it, while zero and above
        // leave it as drawn. The sign is set each time, so an image can be laid again the other
        // way.
        path.Node.LocalScale = new(across < 0 ? -1 : 1, 1, 1);
    }
}
