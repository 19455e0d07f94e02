namespace KAVRO.Events;

/// <summary>A point that can still be won: a lit star over an unlit one. It begins dark.</summary>
public sealed class BonusStar : Component
{
    [Set] UiImage starActive;
    [Set] UiImage starInactive;
    [Set] ModifierColorAlphaChange starActiveModifierColorAlphaChange;
    [Set] ModifierColorAlphaChange starInactiveModifierColorAlphaChange;

    /// <param name="isShown">Whether the unlit star is seen from the start.</param>
    public static UiRect Build(BonusStar star, float x, float y, float size, bool isShown) => new(nameof(BonusStar), x, y, size, size)
    {
        star,
        new UiRect(star.starInactive = new(Signs.StarUnlit) { Colour = isShown ? Colour.White : Colour.Clear })
        {
            (star.starInactiveModifierColorAlphaChange = new()),
        }.Stretch(),
        new UiRect(star.starActive = new(Signs.Star) { Colour = Colour.Clear })
        {
            (star.starActiveModifierColorAlphaChange = new()),
        }.Stretch(),
    };

    /// <param name="speed">Opacity a second.</param>
    public void Light(bool isLit, float speed) => starActiveModifierColorAlphaChange.Activate(starActive, isLit ? 1 : 0, speed);
    public void ShowUnlit(bool isShown, float speed) =>
        starInactiveModifierColorAlphaChange.Activate(starInactive, isShown ? 1 : 0, speed);
}
