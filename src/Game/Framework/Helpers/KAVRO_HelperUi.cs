namespace KAVRO.Framework;

public static class KAVRO_HelperUi
{
    /// <summary>Where on the canvas, measured from its pivot, a place of the scene is seen.</summary>
    public static Vector2 WorldPositionToCanvasPosition(UiRect canvas, Vector3 objectPosition, Camera? camera = null)
    {
        camera ??= Camera.Main ?? throw new InvalidOperationException("No camera sees the scene");
        var view = camera.ToViewport(objectPosition);
        return (new Vector2(view.X, view.Y) - canvas.Pivot) * canvas.Size;
    }

    /// <summary>A pixel of the screen in the rectangle's own units, as seen by the camera that draws it.</summary>
    public static void ScreenPointToLocalPointInRectangle(UiRect canvas, Vector3 mousePosition, Camera canvasWorldCamera, out Vector2 position)
    {
        // a canvas is drawn flat over the screen, wherever its camera stands
        if (canvas.Object.GetAbove<UiCanvas>() is { } flat)
        {
            position = flat.FromScreen(new(mousePosition.X, mousePosition.Y), canvas);
            return;
        }
        var (origin, direction) = canvasWorldCamera.Ray(new(mousePosition.X, mousePosition.Y));
        var plane = canvas.Forward;
        var slope = Vector3.Dot(direction, plane);
        var met = slope == 0 ? origin : origin + direction * (Vector3.Dot(canvas.Position - origin, plane) / slope);
        var local = canvas.ToLocal(met);
        position = new(local.X, local.Y);
    }
}
