/*
 * Ties a bar to one toy on a canvas. After Build, SetParameters gives it the toy, canvas and
 * camera, and undoes an earlier ShowBelowToy. UpdateInherit moves the fill towards the last value
 * set and fades the bar in once the toy no longer moves or turns into its place; OnLate keeps it
 * at the toy's point on the canvas. Hide ends it.
 */
namespace KAVRO.Toys;

/// <summary>The health bar that follows a toy through a fight.</summary>
public sealed class ControllerToyHealth : ControllerUiBase
{
    const float changeViewSpeed = 2;
    const float changeViewAlphaSpeed = 1.5f;
    const float HideSeconds = 2;

    /// <summary>A toy must stand so far below the camera to have its bar shown.</summary>
    const float LeastDepth = 3;

    static readonly Vector2 overToy = new(0, 170);
    static readonly Vector2 belowToy = new(0, -102);
    static readonly Vector2 parkingPlace = new(0, 2048);

    /// <summary>How much of the picture's zoom it grows by.</summary>
    const float GrowthWithZoom = 0.6f;

    [Set] UiImage background;
    [Set] UiImage foreground;
    UiRect canvasRectTransform;
    ControllerToyBase? toy;
    Camera? camera;
    Vector2 fromToy;
    bool isBelowToy;
    float currentPercent;

    /// <summary>Until its toy has taken its place.</summary>
    bool isWaiting;

    public static ControllerToyHealth Build()
    {
        var bar = new ControllerToyHealth();
        _ = new UiRect("ToyHealth", 0, 0, 96, 28)
        {
            bar,
            new UiRect(bar.background = new(Plates.BarBack), 0, 24, 96, 28),
            new UiRect(bar.foreground = new(Plates.BarFill(Palette.Go)) { FillKind = FillKind.Right }, 0, 24, 88, 20),
        };
        return bar;
    }

    protected override void EnableInherit()
    {
        background.Colour = Colour.White.WithAlpha(0);
        foreground.Colour = Colour.White.WithAlpha(0);
        isWaiting = true;
    }

    protected override void DestroyInherit() => toy = null;

    public ControllerToyBase? GetToy() => toy;

    public void SetParameters(UiRect canvas, ControllerToyBase followed, Camera? seenBy)
    {
        canvasRectTransform = canvas;
        toy = followed;
        camera = seenBy;
        fromToy = overToy;
        isBelowToy = false;
        foreground.Sprite = Plates.BarFill(followed.GetTToyTeam() == TToyTeam.Enemies ? Palette.Alarm : Palette.Go);
        // Placed at once, so that it doesn't stand in an old spot until the next late pass.
        OnLate();
    }

    /// <summary>At its feet, however far the overlay is lifted.</summary>
    public void ShowBelowToy()
    {
        isBelowToy = true;
        // The parent's lift is taken off again: lifted by 50, the offset is -152, which ends at
        // -102 at zoom 1. The lift is read only here, so a later change isn't followed.
        fromToy = belowToy - ((Node.Parent as UiRect)?.AnchoredPosition ?? default);
    }

    public void SetHealthInPercent(float value, bool animated)
    {
        currentPercent = value;
        if (!animated)
            foreground.FillAmount = value;
    }

    public void Show() => Fade(1);

    public bool IfBelowToy() => isBelowToy;

    /// <summary>It fades, and ends.</summary>
    public void Hide()
    {
        // Otherwise a toy that arrives during the fade would bring the bar back.
        isWaiting = false;
        Fade(0);
        Destroy(HideSeconds);
    }

    void Fade(float alpha)
    {
        // One modifier for each image, so a new fade takes over from one still running.
        background.Object.GetOrAdd<ModifierColorAlphaChange>().Activate(background, alpha, changeViewAlphaSpeed);
        foreground.Object.GetOrAdd<ModifierColorAlphaChange>().Activate(foreground, alpha, changeViewAlphaSpeed);
    }

    protected override void UpdateInherit()
    {
        foreground.FillAmount = ModifierBase.CalculateValue(foreground.FillAmount, currentPercent, changeViewSpeed);
        // Without a toy the state is null, which is neither of the two, so the bar shows at once.
        if (!isWaiting || toy?.GetState() is ControllerToyBase.State.MoveToFight or ControllerToyBase.State.RotateToFight)
            return;
        isWaiting = false;
        Show();
    }

    protected override void OnLate()
    {
        if (toy == null || camera == null)
            return;
        var feet = toy.Node.Position;
        // At zoom 1.5 the bar is 1.3 times as large, while its distance from the toy grows by the
        // full 1.5.
        Node.LocalScale = new(1 + (camera.Zoom - 1) * GrowthWithZoom);
        // With the camera at height 10, feet at 7 get a bar; at 7.5 it is parked.
        Rect.AnchoredPosition = feet.Y > camera.Node.Position.Y - LeastDepth
            ? parkingPlace
            : KAVRO_HelperUi.WorldPositionToCanvasPosition(canvasRectTransform, feet, camera) + fromToy * camera.Zoom;
    }
}
