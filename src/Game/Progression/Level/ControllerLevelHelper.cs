/*
 * Shows one level's number, plate and present, and lets the present rise and fade frame by frame.
 * HidePresent marks the place as reached and either starts that flight or removes the present at
 * once.
 */
namespace KAVRO.Progression;

/// <summary>A level's place on the road, with the present that waits there.</summary>
public sealed class ControllerLevelHelper : ControllerUiBase
{
    /// <summary>
    /// Shared by all places, and preloaded by the template in RepositoryManagerLevelUp.
    /// </summary>
    internal static readonly Sprite Reached = Plates.Round(Palette.Go);

    [Set] internal UiImage plate;
    [Set] internal UiText levelText;
    [Set] internal UiImage presentIcon;
    const float moveUpSpeed = 200;
    const float fadeSpeed = 1;
    bool presentActivate;

    public void SetLevel(int level) => levelText.Text = level.ToString();
    public void SetPresentImage(Sprite sprite) => presentIcon.Sprite = sprite;
    public void SetPresentIconState(bool value) => presentIcon.Object.Active = value;

    /// <param name="animated">It flies up and away.</param>
    public void HidePresent(bool animated)
    {
        plate.Sprite = Reached;
        presentActivate = animated;
        if (!animated)
            SetPresentIconState(false);
    }

    protected override void UpdateInherit()
    {
        if (!presentActivate)
            return;
        // Both steps scale with the frame time. From full opacity the flight lasts about 0.95
        // seconds and covers some 190 units.
        presentIcon.Rect.AnchoredPosition += new Vector2(0, moveUpSpeed * Clock.Delta);
        presentIcon.Colour = Colour.White.WithAlpha(presentIcon.Colour.A - fadeSpeed * Clock.Delta);
        // The flight ends itself once the present is nearly invisible; the icon's object stays
        // active.
        presentActivate = presentIcon.Colour.A >= 0.05f;
    }
}
