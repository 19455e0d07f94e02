/*
 * Keeps a marker for a world position within the HUD, with an arrow on one side and the points on
 * the other. The constructor finds the three parts by name and throws if one is missing, so the
 * names must match those in Build. UpdatePosition converts and clamps the position, then has Show
 * arrange the parts.
 */
using KAVRO.MiniGames.SpellFight.Hud;

namespace KAVRO.MiniGames.Menus;

/// <summary>Points to a sign that is off the screen, and tells its points. It counts from the lower left corner.</summary>
public sealed class SignInfoController(SceneNode singInfo)
{
    enum ShownPointer { NONE, LEFT, RIGHT }

    const float LeftUpTo = 700;
    const float TopMargin = 140;
    const float LabelX = 175;

    readonly SceneNode pointerLeft = Part(singInfo, "PointerLeft");
    readonly SceneNode pointerRight = Part(singInfo, "PointerRight");
    readonly SceneNode points = Part(singInfo, "Points");
    /// <summary>
    /// Starts as NONE, which UpdatePosition doesn't pass, so the first Show gets past its early
    /// return.
    /// </summary>
    ShownPointer shownPointer;

    public static UiRect Build() => new("SignInfo", 0, 0, 0, 0)
    {
        new UiRect("PointerLeft", 60, 70, 110, 110) { new UiImage(Signs.ArrowLeft) },
        new UiRect("PointerRight", -60, 70, 110, 110) { new UiImage(Signs.ArrowRight) },
        new UiRect("Points", 0, 70, 120, 80) { new UiText("", 60) },
    };

    static SceneNode Part(SceneNode pointer, string name) =>
        pointer.Find(name) ?? throw new InvalidOperationException($"{pointer} has no {name}");

    public void UpdatePoints(string value) => points.Object.Get<UiText>()?.Text = value;
    public void Destroy() => singInfo.Object.Destroy();

    public void UpdatePosition(Vector3 position)
    {
        var place = KAVRO_HelperHud.HudWorldToScreenPoint(singInfo.Object, position);
        var width = KAVRO_HelperHud.HudGetHalfWidth(singInfo.Object);
        var height = KAVRO_HelperHud.HudGetHalfHeight(singInfo.Object);
        // Math.Clamp throws if the upper bound is below the lower, so the height must be at least
        // TopMargin.
        singInfo.LocalPosition = new(Math.Clamp(place.X, 0, width), Math.Clamp(place.Y, 0, height - TopMargin), 0);
        // Uses the unclamped X, so that beyond an edge the label lies inwards. With a width of
        // 1920, 300 and 2000 give LEFT, while 1000 and -50 give RIGHT.
        Show(place.X is >= 0 and < LeftUpTo || place.X > width ? ShownPointer.LEFT : ShownPointer.RIGHT);
    }

    /// <summary>The side is that of the label; the arrow points away from it.</summary>
    void Show(ShownPointer side)
    {
        if (side == shownPointer)
            return;
        shownPointer = side;
        pointerLeft.Object.Active = side == ShownPointer.RIGHT;
        pointerRight.Object.Active = side == ShownPointer.LEFT;
        points.LocalPosition = points.LocalPosition with { X = side == ShownPointer.RIGHT ? LabelX : -LabelX };
    }
}
