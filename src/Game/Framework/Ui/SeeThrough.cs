namespace KAVRO.Framework;

/// <summary>
/// Turns a piece of the interface glassy while something behind it has to be seen, and for a moment more. Give it to a
/// plate, and not to the number on it: that must stay readable.
/// </summary>
/// <param name="isNeeded">Asked once a frame. Without it the piece makes way for all that is <see cref="KeptInSight"/>.</param>
public sealed class SeeThrough(Func<bool>? isNeeded = null) : Component
{
    const float Opacity = 0.35f;
    const float Seconds = 0.25f;
    const float FadeSpeed = 5;
    const float ReturnSpeed = 1.5f;

    UiGroup group;
    float secondsLeft;

    protected override void OnWake() => group = Object.GetOrAdd<UiGroup>();

    protected override void OnFrame()
    {
        secondsLeft = isNeeded?.Invoke() ?? KeptInSight.IsBehind(Rect) ? Seconds : secondsLeft - Clock.Delta;
        group.Opacity = secondsLeft > 0
            ? ModifierBase.CalculateValue(group.Opacity, Opacity, FadeSpeed)
            : ModifierBase.CalculateValue(group.Opacity, 1, ReturnSpeed);
    }
}

/// <summary>What a player follows with his eyes, in the scene or on the canvas: counters over it turn glassy.</summary>
/// <param name="radius">In canvas units, around its node.</param>
/// <param name="isThere">For what stays a while after it was taken.</param>
public sealed class KeptInSight(float radius, Func<bool>? isThere = null) : Component
{
    static readonly PerStart<List<KeptInSight>> all = new(() => []);

    readonly float radius = radius;
    readonly Func<bool>? isThere = isThere;

    protected override void OnActive() => all.Value.Add(this);
    protected override void OnInactive() => all.Value.Remove(this);

    public static bool IsBehind(UiRect rect)
    {
        if (all.Value.Count == 0 || rect.Object.GetAbove<UiCanvas>() is not { } canvas)
            return false;
        // a turned screen turns the corners, too
        var one = canvas.Rect.ToLocal(rect.ToWorld(new(rect.Min, 0))).AsVector2();
        var other = canvas.Rect.ToLocal(rect.ToWorld(new(rect.Max, 0))).AsVector2();
        var (min, max) = (Vector2.Min(one, other), Vector2.Max(one, other));
        foreach (var thing in all.Value)
        {
            if (thing.isThere?.Invoke() == false)
                continue;
            var place = thing.Node is UiRect ? canvas.Rect.ToLocal(thing.Node.Position).AsVector2() : canvas.PlaceOf(thing.Node.Position);
            if (Vector2.Distance(place, Vector2.Clamp(place, min, max)) < thing.radius)
                return true;
        }
        return false;
    }
}
