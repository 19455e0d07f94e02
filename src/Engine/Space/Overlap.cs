/*
 * Sorts a pair of colliders by kind and hands it to one of three tests: two round shapes compare
 * the distance of their lines with their reaches, a round one and a box search along the line, and
 * two boxes look for a direction that parts them. All of them read the world's shape as Follow
 * last left it and don't call it themselves, so both colliders must be brought in line with their
 * nodes first. A shape without reach, or a box without width or height, touches nothing.
 */
namespace KAVRO.Engine;

/// <summary>Whether two shapes have a point in common.</summary>
static class Overlap
{
    public static bool Between(Collider a, Collider b) => (a, b) switch
    {
        (RoundCollider r, RoundCollider s) => Rounds(r, s),
        (RoundCollider r, BoxCollider box) => RoundAndBox(r, box),
        (BoxCollider box, RoundCollider r) => RoundAndBox(r, box),
        (BoxCollider p, BoxCollider q) => Boxes(p, q),
        _ => false,
    };

    static bool Rounds(RoundCollider a, RoundCollider b)
    {
        // where endless lines come nearest; from there one step each way finds the nearest points of these
        Vector3 along = a.To - a.From, other = b.To - b.From, way = a.From - b.From;
        float mixed = Vector3.Dot(along, other), length = other.LengthSquared();
        var slant = along.LengthSquared() * length - mixed * mixed;
        // Lines that cross at right angles over the middle of a, each 2 long, give 4 * 2 / 16 =
        // 0.5. Parallel lines and points have no slant to divide by; there a's start serves as
        // well.
        var part = slant < 1e-9f ? 0 : (mixed * Vector3.Dot(other, way) - length * Vector3.Dot(along, way)) / slant;
        var q = OnLine(b, a.From + along * Math.Clamp(part, 0, 1));
        var reach = a.Reach + b.Reach;
        return a.Reach > 0 && b.Reach > 0 && Vector3.DistanceSquared(OnLine(a, q), q) < reach * reach;
    }

    static Vector3 OnLine(RoundCollider line, Vector3 point)
    {
        var way = line.To - line.From;
        var length = way.LengthSquared();
        return length <= 0 ? line.From : line.From + way * Math.Clamp(Vector3.Dot(point - line.From, way) / length, 0, 1);
    }

    static bool RoundAndBox(RoundCollider round, BoxCollider box)
    {
        // Without reach the limit of the loop below would be zero.
        if (round.Reach <= 0 || Flat(box))
            return false;
        var (from, to) = (round.From, round.To);
        // along the line the distance falls, then rises: close in on its lowest point
        while (Vector3.DistanceSquared(from, to) > round.Reach * round.Reach * 1e-4f)
        {
            // Each pass keeps 0.6 of the piece, until it is no longer than a hundredth of the
            // reach: about 14 passes for a line of 10 reaches. A ball needs none.
            var (a, b) = (Vector3.Lerp(from, to, 0.4f), Vector3.Lerp(from, to, 0.6f));
            if (Away(box, a) < Away(box, b))
                to = b;
            else
                from = a;
        }
        return Away(box, from) < round.Reach * round.Reach;
    }

    static float Away(BoxCollider box, Vector3 point) => Vector3.DistanceSquared(point, InBox(box, point));

    static Vector3 InBox(BoxCollider box, Vector3 point)
    {
        var way = point - box.Middle;
        return box.Middle + Part(box.X) + Part(box.Y) + Part(box.Z);

        Vector3 Part(Vector3 edge)
        {
            // A flat box has no z edge: it adds nothing, and nothing is divided by zero.
            var length = edge.LengthSquared();
            return length <= 0 ? Vector3.Zero : edge * Math.Clamp(Vector3.Dot(way, edge) / length, -1, 1);
        }
    }

    /// <summary>A thing scaled to nothing; only its depth may be zero.</summary>
    static bool Flat(BoxCollider box) => box.X.LengthSquared() <= 0 || box.Y.LengthSquared() <= 0;

    /// <summary>Apart if any direction of a face, or across two edges, keeps them apart.</summary>
    static bool Boxes(BoxCollider a, BoxCollider b)
    {
        if (Flat(a) || Flat(b))
            return false;
        ReadOnlySpan<Vector3> edgesA = [a.X, a.Y, a.Z], edgesB = [b.X, b.Y, b.Z];
        var way = b.Middle - a.Middle;
        for (var i = 0; i < 3; i++)
        {
            // Faces come from two edges each, so a box without depth still has the one across x
            // and y.
            if (Apart(Vector3.Cross(edgesA[i], edgesA[(i + 1) % 3]), edgesA, edgesB, way)
                || Apart(Vector3.Cross(edgesB[i], edgesB[(i + 1) % 3]), edgesA, edgesB, way))
                return false;
            for (var j = 0; j < 3; j++)
                if (Apart(Vector3.Cross(edgesA[i], edgesB[j]), edgesA, edgesB, way))
                    return false;
        }
        return true;

        static bool Apart(Vector3 direction, ReadOnlySpan<Vector3> edgesA, ReadOnlySpan<Vector3> edgesB, Vector3 way)
        {
            // Parallel edges span no direction, so they can't prove a gap.
            if (direction.LengthSquared() < 1e-12f)
                return false;
            var reach = 0f;
            for (var k = 0; k < 3; k++)
                reach += MathF.Abs(Vector3.Dot(direction, edgesA[k])) + MathF.Abs(Vector3.Dot(direction, edgesB[k]));
            // Both sides grow with the direction's length, so it needn't be 1. Unit cubes 1.5
            // apart along x give 0.375 > 0.25: apart. At a distance of 1 both are 0.25, and they
            // touch.
            return MathF.Abs(Vector3.Dot(direction, way)) > reach;
        }
    }
}
