using Tolvex;

namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>The screen in units of the root that an object stands under. The halves are whole, and callers count on it.</summary>
public static class KAVRO_HelperHud
{
    public static float HudGetHalfWidth(SceneObject target) => Tolvex_Helper.GetWidgetUiHalfWidth(target);
    public static float HudGetHalfHeight(SceneObject target) => Tolvex_Helper.GetWidgetUiHalfHeight(target);
    public static float HudGetWidth(SceneObject target) => 2 * HudGetHalfWidth(target);
    public static float HudGetHeight(SceneObject target) => 2 * HudGetHalfHeight(target);
    public static Vector3 HudGetLeftTopConner(SceneObject target) => Tolvex_Helper.GetWidgetUiLeftTopConner(target);
    public static Vector3 HudGetLeftBottomConner(SceneObject target) => Tolvex_Helper.GetWidgetUiLeftBottomConner(target);

    /// <summary>From the lower left corner, on the doubled scale of <see cref="HudGetWidth"/>.</summary>
    public static Vector3 HudWorldToScreenPoint(SceneObject target, Vector3 position) =>
        (Camera.Main?.ToScreen(position) ?? default) * (2 * Tolvex_Helper.GetWidgetUiRatio(target));
}
