namespace KAVRO.Framework;

/// <summary>What the older parts of the game call by these names.</summary>
public static class Tolvex_Helper
{
    public static double GetCurrentTimeInMs() => Clock.UnixMilliseconds;
    public static double GetCurrentTimeInS() => Clock.UnixSeconds;
    public static int GetDayOfYear() => DateTimeExtensions.GetDayOfYear();
    public static void Log(object? value) => Engine.Log.Note($"{value}");
    public static bool InArray<T>(T value, T[] array) => ArrayExtensions.Contains(array, value);

    /// <summary>A clone in the template's own size, however large its parent is.</summary>
    public static T? Instantiate<T>(T? target, SceneNode parent, Vector3 position, bool isLocalPosition = true) where T : Component
    {
        if (target == null)
        {
            Engine.Log.Warning("target Не должен быть равен null.");
            return null;
        }
        var clone = Template.Clone(target);
        var (active, rotation) = (clone.Object.Active, clone.Node.LocalRotation);
        clone.Object.Active = false;
        parent.Add(clone.Node);
        clone.Node.Rotation = rotation;
        if (isLocalPosition)
            clone.Node.LocalPosition = position;
        else
            clone.Node.Position = position;
        clone.Object.Active = active;
        return clone;
    }

    // --- the screen in units of the canvas that the object stands on; the halves are whole, and callers count on it

    /// <summary>Canvas units a pixel.</summary>
    public static float GetWidgetUiRatio(SceneObject target) =>
        target.GetAbove<UiCanvas>() is { } canvas ? canvas.Rect.Size.Y / Screen.Height : 1;

    public static float GetWidgetUiHalfWidth(SceneObject target) => MathF.Ceiling(GetWidgetUiRatio(target) * Screen.Width);
    public static float GetWidgetUiHalfHeight(SceneObject target) => MathF.Ceiling(GetWidgetUiRatio(target) * Screen.Height);
    public static float GetWidgetUiWidth(SceneObject target) => 2 * GetWidgetUiHalfWidth(target);
    public static float GetWidgetUiHeight(SceneObject target) => 2 * GetWidgetUiHalfHeight(target);
    public static Vector3 GetWidgetUiLeftTopConner(SceneObject target) => new(-GetWidgetUiHalfWidth(target), GetWidgetUiHalfHeight(target), 0);
    public static Vector3 GetWidgetUiRightTopConner(SceneObject target) => new(GetWidgetUiHalfWidth(target), GetWidgetUiHalfHeight(target), 0);
    public static Vector3 GetWidgetUiLeftBottomConner(SceneObject target) => new(-GetWidgetUiHalfWidth(target), -GetWidgetUiHalfHeight(target), 0);
}

/// <summary>The older timer: it can't rest. On the real clock it counts milliseconds, else seconds.</summary>
public sealed class Tolvex_Timer
{
    double waitUntilInMs;
    bool useRealTime;

    public Tolvex_Timer Wait(double value, bool useRealTime = false)
    {
        this.useRealTime = useRealTime;
        waitUntilInMs = Now + value;
        return this;
    }

    public bool IfReady() => Now >= waitUntilInMs;

    double Now => useRealTime ? Clock.UnixMilliseconds : Clock.Now;
}

/// <summary>While it is there, everything tagged "hide" is not.</summary>
public sealed class OnOff : Component
{
    SceneObject[] hides = [];

    protected override void OnWake() => hides = [.. World.Tagged("hide")];
    protected override void OnActive() => Switch(false);
    protected override void OnInactive() => Switch(true);

    void Switch(bool on)
    {
        foreach (var hidden in hides)
            hidden.Active = on;
    }
}

/// <summary>Covers the whole screen.</summary>
public sealed class GuiTextureScreenAutoFit : Component
{
    protected override void OnWake() => Rect.Stretch();
}

public static class Tags
{
    public enum TagType { GROUND }

    public static string GetTag(TagType tagCode) => tagCode == TagType.GROUND ? "Ground" : "";
}
