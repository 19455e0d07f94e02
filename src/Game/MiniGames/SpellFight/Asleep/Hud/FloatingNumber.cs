/*
 * Shows pooled numbers over points of the field. Show stores the point, starts the timer and
 * places the label; from then on each camera move places it again from the same stored point. When
 * the time is up the object goes off and isActive tells the pool that it may be used again.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>A number that stays over a place of the field for a moment, however the camera moves.</summary>
public abstract class FloatingNumber : Component, IPoolObject
{
    const float Seconds = 1.5f;

    /// <summary>
    /// Together with the pivot this centres the label: a quarter of 200 puts the pivot 50 from the
    /// left end, and 50 further left makes the label reach from -100 to 100 around the point.
    /// </summary>
    static readonly Vector3 offset = new(-50, 0, 0);

    readonly KAVRO_Timer deactivateTimer = new();
    CameraController? camera;
    Vector3 targetPosition;
    bool isActive;

    /// <summary>Their parent: it halves the doubled scale that they place themselves on.</summary>
    public static UiRect Layer() => new UiRect("Numbers", 0, 0, 0, 0) { LocalScale = new(0.5f) }.Anchor(0, 0);

    public static T Build<T>() where T : FloatingNumber, new()
    {
        var number = new T();
        _ = new UiRect(typeof(T).Name, 0, 0, 200, 100) { number, new UiText("", 84) { Outline = Colour.White } }.PivotAt(0.25f, 0.5f);
        return number;
    }

    /// <summary>
    /// The pool takes a number as busy for as long as this is true.
    /// </summary>
    public bool PoolIfObjectActive() => isActive;
    public void Pause() => deactivateTimer.Pause();
    public void Resume() => deactivateTimer.Resume();

    protected override void OnStart()
    {
        camera = ObjectReferences.cameraController;
        camera.OnCameraMoveAction += ListenerCameraMove;
    }

    /// <summary>
    /// An object that ends before it has started has no camera to leave.
    /// </summary>
    protected override void OnEnd() => camera?.OnCameraMoveAction -= ListenerCameraMove;

    protected override void OnPhysicsStep()
    {
        if (!deactivateTimer.IfReady())
            return;
        isActive = false;
        Object.Active = false;
    }

    protected void Show(string text, Colour colour, Vector3 position)
    {
        var label = this.Require<UiText>();
        label.Text = text;
        label.Colour = colour;
        targetPosition = position;
        isActive = true;
        Object.Active = true;
        // A number may come back from the pool with its timer paused, so it is resumed before the
        // new wait.
        deactivateTimer.Resume().Wait(Seconds);
        // Without this the label would stay at its last place until the camera moves.
        Place();
    }

    void ListenerCameraMove(Vector3 eye)
    {
        // The number listens on while it lies in the pool, and its old point is of no interest
        // then.
        if (isActive)
            Place();
    }

    void Place() => Node.LocalPosition = KAVRO_HelperHud.HudWorldToScreenPoint(Object, targetPosition) with { Z = 0 } + offset;
}

public sealed class DamageInfoController : FloatingNumber
{
    static readonly Colour negativeColor = new(1, 0, 0, 0.6f);
    static readonly Colour positiveColor = new(0, 1, 0, 0.6f);

    /// <summary>
    /// The sign comes from the flag and not from the number, so damage is a magnitude: 12 with
    /// positive false gives "-12".
    /// </summary>
    public void Activate(int damage, bool positive, Vector3 targetPosition) =>
        Show($"{(positive ? "+" : "-")}{damage}", positive ? positiveColor : negativeColor, targetPosition);
}

public sealed class PointsInfoController : FloatingNumber
{
    public void Activate(int damage, bool positive, Vector3 targetPosition, Colour teamColor) =>
        Show($"{damage}", teamColor, targetPosition);
}
