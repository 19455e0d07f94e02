namespace KAVRO.Journey;

/// <summary>A tile of the small map, with what grows on it. It stands at the middle of its upper face.</summary>
public sealed class ControllerTileUi : ControllerUiBase
{
    /// <summary>To a unit of the land.</summary>
    public const float Units = 50;

    readonly UiImage tile = new();
    readonly UiImage obstacle = new();
    int sortingOrder;
    int sid;

    public static ControllerTileUi Build()
    {
        var cell = new ControllerTileUi();
        _ = new UiRect("Cell") { cell, new UiRect(cell.tile), new UiRect(cell.obstacle) };
        return cell;
    }

    public void SetParameters(Sprite tile, Sprite? obstacle)
    {
        this.tile.Sprite = tile;
        this.obstacle.Sprite = obstacle;
        this.obstacle.Object.Active = obstacle != null;
    }

    /// <summary>Lays its pictures as they lie on the land.</summary>
    /// <param name="lift">How far the cell itself was raised, which its pictures don't need.</param>
    public void Arrange(Placement ground, Placement standing, float lift)
    {
        Lay(tile, ground);
        Lay(obstacle, standing);

        void Lay(UiImage image, Placement placement)
        {
            if (image.Sprite is not { } sprite)
                return;
            image.Rect.Pivot = sprite.Pivot;
            image.Rect.SizeDelta = sprite.Size * placement.FlatScale * (Units / 100);
            image.Rect.AnchoredPosition =
                placement.FlatPosition * Units - new Vector2(0, Placement.TileMiddle.Z * Units + lift);
        }
    }

    public int GetSortingOrder() => sortingOrder;
    public void SetSortingOrder(int value) => sortingOrder = value;

    public int GetSid() => sid;
    public void SetSid(int value) => sid = value;
}
