namespace KAVRO.Engine;

/// <summary>Told in a physics step when another collider begins or ceases to overlap one on this object.</summary>
public interface IContact
{
    void OnContact(Collider other);

    /// <summary>They parted; not told when one of them was switched off, made inactive or destroyed.</summary>
    void OnContactEnd(Collider other) { }
}

public readonly record struct Hit(Collider Collider, Vector3 Point, float Distance)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>Rays and contacts among the colliders of the scene.</summary>
public static class Space
{
    static readonly List<Collider> present = [];
    static readonly List<(Collider, Collider, bool Begins)> news = [];
    static HashSet<(Collider A, Collider B)> touching = [];
    static HashSet<(Collider A, Collider B)> before = [];

    internal static readonly List<BallBody> Balls = [];

    /// <summary>Some may have ceased to be since the last step.</summary>
    internal static List<Collider> Present => present;

    internal static void Enter(Collider collider)
    {
        if (!collider.Entered)
            present.Add(collider);
        collider.Entered = true;
    }

    internal static void Leave(Collider collider)
    {
        if (touching.Count > 0)
            Forget(collider);

        // apart, so that the closure is made only when it is needed
        static void Forget(Collider gone) => touching.RemoveWhere(pair => pair.A == gone || pair.B == gone);
    }

    /// <summary>The first collider on the way; one that the ray starts in is passed. Without a layer all are met.</summary>
    /// <param name="caller">Its own colliders are passed too: a ray may start exactly on one.</param>
    public static bool Ray(Vector3 origin, Vector3 direction, float length, out Hit hit, int layer = -1, SceneObject? caller = null) =>
        Ray(origin, direction, length, out hit, layer < 0 ? uint.MaxValue : 1u << layer, null, caller);

    /// <summary>Meets the layers that have a bit set; a list gets all colliders on the way, in no order.</summary>
    internal static bool Ray(Vector3 origin, Vector3 direction, float length, out Hit hit, uint layers, List<Hit>? all,
        SceneObject? caller = null)
    {
        hit = default;
        var size = direction.Length();
        if (size < 1e-9f)
            return false;
        direction /= size;
        var end = origin + direction * length;
        var (low, high) = (Vector3.Min(origin, end), Vector3.Max(origin, end));
        var nearest = float.PositiveInfinity;
        foreach (var collider in present)
        {
            if (!collider.Present || !collider.Solid || collider.Canvas != null || (layers >> collider.Object.Layer & 1) == 0)
                continue;
            collider.Follow();
            if (!Near(collider.Low, collider.High, low, high) || collider.Object == caller)
                continue;
            var distance = collider.Meet(origin, direction);
            if (distance > length)
                continue;
            var met = new Hit(collider, origin + direction * distance, distance);
            all?.Add(met);
            if (distance < nearest)
                (nearest, hit) = (distance, met);
        }
        return nearest <= length;
    }

    static bool Near(Vector3 lowA, Vector3 highA, Vector3 lowB, Vector3 highB) =>
        lowA.X <= highB.X && lowB.X <= highA.X && lowA.Y <= highB.Y && lowB.Y <= highA.Y && lowA.Z <= highB.Z && lowB.Z <= highA.Z;

    /// <summary>
    /// Tells what began and ceased to overlap. Comes after all step calls; whatever will move by itself (a ball,
    /// a fading push, things that push each other apart) has its place before the contacts.
    /// </summary>
    internal static void Step()
    {
        for (var i = 0; i < Balls.Count; i++)
            Balls[i].Step(present);
        if (!Gather())
            return;
        (touching, before) = (before, touching);
        touching.Clear();
        for (var i = 0; i < present.Count; i++)
            for (var j = i + 1; j < present.Count && present[j].Low.X <= present[i].High.X; j++)
                Test(present[i], present[j]);
        foreach (var (a, b) in before)
            if (a.Solid && b.Solid && !touching.Contains((a, b)))
                news.Add((a, b, false));

        // whoever is told may change everything
        for (var i = 0; i < news.Count; i++)
        {
            var (a, b, begins) = news[i];
            if (!a.Present || !b.Present)
                continue;
            // the second hears of it even if the first has left over it
            Tell(a, b, begins);
            Tell(b, a, begins);
        }
        news.Clear();
    }

    /// <summary>Drops who left and sorts the others from left to right; false when nothing can touch.</summary>
    static bool Gather()
    {
        var (count, triggers) = (0, touching.Count);
        for (var i = 0; i < present.Count; i++)
        {
            var collider = present[i];
            collider.Entered = collider.Present;
            if (!collider.Present)
                continue;
            triggers += collider.Trigger ? 1 : 0;
            present[count++] = collider;
        }
        present.RemoveRange(count, present.Count - count);
        if (triggers == 0)
            return false;
        for (var i = 0; i < count; i++)
        {
            var collider = present[i];
            collider.Follow();
            var place = i;
            for (; place > 0 && present[place - 1].Low.X > collider.Low.X; place--)
                present[place] = present[place - 1];
            present[place] = collider;
        }
        return true;
    }

    static void Test(Collider a, Collider b)
    {
        if (!(a.Trigger || b.Trigger) || !Near(a.Low, a.High, b.Low, b.High) || !a.Solid || !b.Solid
            || a.Canvas != b.Canvas || a.Object == b.Object || !Overlap.Between(a, b))
            return;
        var pair = a.Number < b.Number ? (a, b) : (b, a);
        touching.Add(pair);
        if (!before.Contains(pair))
            news.Add((pair.Item1, pair.Item2, true));
    }

    static void Tell(Collider whose, Collider other, bool begins)
    {
        if (!whose.Present)
            return;
        var parts = whose.Object.Components;
        for (var i = 0; i < parts.Count; i++)
            if (parts[i] is IContact listener)
                try
                {
                    if (begins)
                        listener.OnContact(other);
                    else
                        listener.OnContactEnd(other);
                }
                catch (Exception e)
                {
                    Log.Error($"{parts[i]}: {e}");
                }
    }
}
