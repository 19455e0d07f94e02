namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>What the older display is made of: images and texts under one root, with sprites that go by name.</summary>
public static class Widgets
{
    /// <summary>The older mover counts a straight move's speed in so many units a second.</summary>
    const float MoverUnit = 500;

    /// <summary>A canvas that is so many units high, whatever the screen.</summary>
    public static UiRect Root(float activeHeight, int order)
    {
        var root = UiCanvas.New("WidgetRoot", order);
        root.SizeDelta = Screen.Size * (activeHeight / Screen.Height);
        return root;
    }

    /// <summary>A round button with a sign.</summary>
    public static UiRect Button(HudButton button, string name, float x, float y, float size, UiImage face)
    {
        face.TakesTaps = true;
        return new(name, x, y, size, size) { button, new WidgetTouch(), face };
    }

    public static void SetSpriteName(this UiImage image, string name) => image.Sprite = HudIcons.Get(name);

    public static Tolvex.MoveTo3D GetMoveTo3D(this Component widget) => widget.Object.GetOrAdd<Tolvex.MoveTo3D>();

    /// <summary>In a straight line to a place in its parent, at so many units a second.</summary>
    public static void SlideTo(this Component widget, Vector3 position, float speed) =>
        widget.GetMoveTo3D().MoveToStart(position, speed / MoverUnit, isLocalPosition: true, isLerpMovement: false);

    public static void SlideToX(this Component widget, float x, float speed) =>
        widget.SlideTo(widget.Node.LocalPosition with { X = x }, speed);
}
