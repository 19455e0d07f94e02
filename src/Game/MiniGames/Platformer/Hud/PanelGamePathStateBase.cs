/*
 * Turns the target's distance from the start of its path into a part from 0 to 1, and shows it
 * each update as the marker's place and the bar's fill. Enabling resets the direction and
 * disabling drops the target, so SetTarget has to follow each enabling.
 */
namespace KAVRO.MiniGames.Platformer;

/// <summary>A marker on a bar that shows how far the hero has come.</summary>
/// <param name="min">Where the marker stands at the start, from the middle of the screen's edge.</param>
public abstract partial class PanelGamePathStateBase(Vector2 min, Vector2 max, Vector2 disablePosition)
    : PanelSliding(Vector2.Zero, disablePosition)
{
    public enum Direction { VECTOR, X, Y }

    [Set] ControllerGamePathSlider controllerGamePathSlider;
    [Set] UiImage fill;
    SceneNode? target;
    Vector3 targetPathStart;
    Vector3 targetPathEnd;
    Direction direction;

    protected override void EnableInherit()
    {
        base.EnableInherit();
        direction = Direction.VECTOR;
        Show(0);
    }

    protected override DisableRules? DisableInherit()
    {
        target = null;
        return base.DisableInherit();
    }

    /// <summary>
    /// Leaves the direction alone: after enabling that is VECTOR, which measures in all three axes.
    /// </summary>
    public void SetTarget(SceneNode target, Vector3 pathStart, Vector3 pathEnd)
    {
        this.target = target;
        targetPathStart = pathStart;
        targetPathEnd = pathEnd;
    }

    public void SetTarget(SceneNode target, float pathStart, float pathEnd, Direction direction)
    {
        this.direction = direction;
        var axis = direction == Direction.X ? Vector3.UnitX : Vector3.UnitY;
        SetTarget(target, axis * pathStart, axis * pathEnd);
    }

    protected override void UpdateInherit()
    {
        if (target == null)
            return;
        // Drops the other axes, so that a jump doesn't count as progress. Along X from -10 to 30,
        // a hero at (20, 5) gives 30 / 40 = 0.75.
        var place = target.LocalPosition * direction switch
        {
            Direction.X => Vector3.UnitX,
            Direction.Y => Vector3.UnitY,
            _ => Vector3.One,
        };
        var length = Vector3.Distance(targetPathStart, targetPathEnd);
        // A path without length would divide by zero; past the end the marker stays at 1.
        Show(length == 0 ? 0 : Math.Min(1, Vector3.Distance(place, targetPathStart) / length));
    }

    void Show(float part)
    {
        controllerGamePathSlider.Rect.AnchoredPosition = Vector2.Lerp(min, max, part);
        fill.FillAmount = part;
    }
}

public sealed class PanelGamePathStateHorizontal() : PanelGamePathStateBase(new(-234, -126), new(234, -126), new(0, 200));

public sealed class PanelGamePathStateVertical() : PanelGamePathStateBase(new(126, -234), new(126, 234), new(-200, 0));
