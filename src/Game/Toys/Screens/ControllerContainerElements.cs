/*
 * Opens and closes a column of cells by changing one height from frame to frame. Column builds the
 * parts and must come first, because InitializeInherit then reads their sizes as the defaults.
 * ActivateCharacterSelectState fixes the target height and starts from zero, and
 * DeactivateCharacterSelectState turns the movement round. UpdateInherit moves the height and ends
 * the action, while SetHeight fits window, ground, foot and their alpha to it.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Toys;

/// <summary>A column of cells that unrolls downwards, and rolls up again.</summary>
public sealed class ControllerContainerElements : ControllerUiBase
{
    public enum State { Hidden, Shown }

    /// <summary>
    /// Multiplied by Clock.Delta: a delta of 0.02 moves the lower edge by 32.
    /// </summary>
    const float Speed = 1600;
    const float BackgroundExtra = 10;
    const float BorderY = 74;

    /// <summary>Below the last cell of a column that is only as long as its cells.</summary>
    const float FootRoom = 36;

    /// <summary>For a hand that points at a cell from beside the column.</summary>
    const float HandRoom = 200;

    [Set] UiRect root;
    [Set] UiRect containerItemButtons;
    [Set] UiRect containerItemButtonsBorderBottom;
    [Set] UiRect containerItemButtonsBackground;
    [Set] UiRect containerItemButtonsScrollContainer;
    [Set] UiRect emptyMark;
    [Set] UiImage[] imagesToAlpha;
    Vector2 containerItemButtonsBackgroundSizeDeltaDefault;
    Vector2 containerItemButtonsScrollContainerSizeDeltaDefault;
    Vector2 containerItemButtonsBorderBottomAnchoredPositionDefault;
    Action? OnActionComplete;
    /// <summary>
    /// True while the column moves; UpdateInherit does nothing without it.
    /// </summary>
    bool isShowHideAction;
    State state;
    bool fitsContent;
    /// <summary>
    /// The height at which opening ends. SetHeight divides by it, so it has to stay above zero.
    /// </summary>
    float openHeight;

    /// <summary>Holds the cells; they hang from the middle of its upper edge.</summary>
    public UiRect Content => containerItemButtons;

    /// <summary>
    /// Added to the window when first asked for; later calls get the same one.
    /// </summary>
    public UiScroll Scroll => containerItemButtonsScrollContainer.Object.GetOrAdd<UiScroll>();

    protected override void InitializeInherit()
    {
        containerItemButtonsBackgroundSizeDeltaDefault = containerItemButtonsBackground.SizeDelta;
        containerItemButtonsScrollContainerSizeDeltaDefault = containerItemButtonsScrollContainer.SizeDelta;
        containerItemButtonsBorderBottomAnchoredPositionDefault = containerItemButtonsBorderBottom.AnchoredPosition;
        openHeight = containerItemButtonsScrollContainerSizeDeltaDefault.Y;
    }

    protected override void EnableInherit()
    {
        // Drops a movement that was cut short, together with its callback, so that neither carries
        // over into the next use.
        isShowHideAction = false;
        OnActionComplete = null;
        state = State.Hidden;
        root.Object.Active = false;
    }

    /// <summary>Opens it, from nothing.</summary>
    public void ActivateCharacterSelectState(
        float itemHeight, int itemsCount, float extraOffsetY, Action? OnActionComplete = null)
    {
        this.OnActionComplete = OnActionComplete;
        root.Object.Active = true;
        emptyMark.Object.Active = itemsCount == 0;
        var contentHeight = itemsCount * itemHeight + extraOffsetY;
        containerItemButtons.SizeDelta = new(0, contentHeight);
        // Set before SetHeight divides by it. With fitsContent, two cells of 240 and an extra of
        // 20 make a content of 500 and a target of 536, unless the default height is less. Longer
        // content keeps the default height.
        openHeight = containerItemButtonsScrollContainerSizeDeltaDefault.Y;
        if (fitsContent)
            openHeight = Math.Min(openHeight, contentHeight + FootRoom);
        SetHeight(0);
        state = State.Shown;
        isShowHideAction = true;
    }

    public void DeactivateCharacterSelectState()
    {
        // Starts from the height reached so far, even in the middle of opening. OnActionComplete
        // isn't called for closing.
        state = State.Hidden;
        isShowHideAction = true;
    }

    /// <summary>Tints ground and foot, however far they have faded in.</summary>
    public void SetColour(Colour colour)
    {
        foreach (var image in imagesToAlpha)
            image.Colour = colour.WithAlpha(image.Colour.A);
    }

    protected override void UpdateInherit()
    {
        if (!isShowHideAction)
            return;
        var step = Clock.Delta * Speed;
        var height = containerItemButtonsScrollContainer.SizeDelta.Y + (state == State.Shown ? step : -step);
        // The clamped height is what shows, but the tests below need the unclamped one: a clamped
        // height could never pass either end, and the action would not finish.
        SetHeight(Math.Clamp(height, 0, openHeight));
        if (state == State.Shown && height > openHeight)
        {
            // Cleared before the callback, which may itself start to close the column; cleared
            // afterwards, it would stop that movement.
            isShowHideAction = false;
            OnActionComplete?.Invoke();
        }
        else if (height < 0)
        {
            isShowHideAction = false;
            root.Object.Active = false;
        }
    }

    /// <summary>
    /// Alpha follows the height: at 134 of 536 ground and foot are a quarter opaque. The widths
    /// keep their defaults.
    /// </summary>
    void SetHeight(float height)
    {
        foreach (var image in imagesToAlpha)
            image.Colour = image.Colour.WithAlpha(height / openHeight);
        containerItemButtonsBackground.SizeDelta =
            new(containerItemButtonsBackgroundSizeDeltaDefault.X, height + BackgroundExtra);
        containerItemButtonsScrollContainer.SizeDelta = new(containerItemButtonsScrollContainerSizeDeltaDefault.X, height);
        containerItemButtonsBorderBottom.AnchoredPosition =
            new(containerItemButtonsBorderBottomAnchoredPositionDefault.X, BorderY - height);
    }

    // --- how it looks

    /// <summary>It hangs from (x, y), under a badge with its sign.</summary>
    /// <param name="fitsContent">With few cells it opens only as far as they reach.</param>
    public static UiRect Column(ControllerContainerElements frame, float x, float y, float width, float height,
        (Colour Top, Colour Bottom) colours, Sprite sign, bool fitsContent,
        [CallerArgumentExpression(nameof(frame))] string name = "")
    {
        frame.fitsContent = fitsContent;
        frame.containerItemButtons = new("Content", 0, 0, 0, 0);
        var column = new UiColumn("Column", 0, 0, width, height, colours, frame.containerItemButtons);
        // A child of the node that carries the controller, so hiding the column leaves the
        // controller's own node active.
        frame.root = column;
        frame.containerItemButtonsBackground = column.Background;
        frame.containerItemButtonsScrollContainer = column.Window;
        frame.containerItemButtonsBorderBottom = column.BorderBottom;
        frame.imagesToAlpha = [column.Background.Object.GetOrAdd<UiImage>(), column.BorderBottom.Object.GetOrAdd<UiImage>()];

        frame.emptyMark = new("Empty", 0, -height / 2, 170, 170) { new UiImage(Signs.Gift) { Colour = Colour.White.WithAlpha(0.45f) } };
        column.Window.Add(frame.emptyMark.Anchor(0.5f, 1));

        column.Window.Object.Get<UiClip>()!.Beside = HandRoom;

        // Without size, so that the border's anchors fall on one point. BorderY cancels out: at
        // height h the border stands at (6 - 74) + (74 - h) = 6 - h, and so follows the window's
        // lower edge.
        var foot = new UiRect("Foot", 0, 6 - BorderY, 0, 0).Anchor(0.5f, 1);
        column.Add(foot);
        column.BorderBottom.SetParent(foot, keepWorld: false);
        column.Add(new UiRect("Head", 0, 4, 104, 104)
        {
            new UiImage(Plates.Round(Palette.Plate)),
            new UiSign(sign, 0, 3, 74),
        }.Anchor(0.5f, 1));
        // Without a name the node is called after the caller's expression for frame: an argument
        // itemsColumn gives "itemsColumn".
        return new UiRect(frame, x, y, 0, 0, name) { column };
    }
}
