/*
 * Models the ball once, as a white core with a pentagon at each corner of an icosahedron. Corners
 * gives the twelve directions, and Patch builds a pentagon facing +z and turns it towards one of
 * them.
 */
using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>The ball in the yard: twelve coloured patches, so that it is seen to roll.</summary>
public static class Football
{
    public const float Radius = 0.75f;

    const float Golden = 1.618034f;

    /// <summary>
    /// Has to stay above Model, whose initializer reads it: static initializers run in the order of
    /// the text. Corners come in threes, so each colour gets four patches.
    /// </summary>
    static readonly Crayon[] colours = [Crayon.Red, Crayon.Blue, Crayon.Orange];

    /// <summary>Around its origin.</summary>
    public static Prop Model { get; } = new(new Sculpture("Football",
    [
        Ball(Radius - 0.02f).In(Crayon.White),
        .. Corners().Select((corner, i) => Patch(corner).In(colours[i % colours.Length])),
    ]) { Coarseness = 2 }.Mesh(), Crayons.Materials);

    /// <summary>Of an icosahedron.</summary>
    static IEnumerable<Vector3> Corners() =>
        from a in (float[])[-1, 1]
        from b in (float[])[-Golden, Golden]
        from corner in (Vector3[])[new(0, a, b), new(a, b, 0), new(b, 0, a)]
        select corner;

    static Clay Patch(Vector3 towards)
    {
        // The first point is straight up, at (0, 0.25); the neighbour given to Look settles how
        // the patch is rolled.
        var points = Enumerable.Range(0, 5)
            .Select(i => (0.25f * MathF.Sin(i * MathF.Tau / 5), 0.25f * MathF.Cos(i * MathF.Tau / 5)));
        var turn = Turn.ToEuler(Turn.Look(towards, Corners().First(other => IsNeighbour(towards, other))));
        // Cropping by a ball of 0.765 rounds the slab's face, which then stands 0.035 out of the
        // white one of 0.73.
        return Join(0.03f,
                Slab(Shape.Polygon(0.03f, [.. points]), 0.3f, 0.02f).At(0, 0, Radius - 0.05f),
                Ball(Radius + 0.015f).Keep())
            .Turn(turn.X, turn.Y, turn.Z)
            .Net(0.025f);
    }

    /// <summary>
    /// Corners with these coordinates are 2 apart along an edge and at least 3.23 otherwise; a
    /// corner isn't its own neighbour, at distance 0.
    /// </summary>
    static bool IsNeighbour(Vector3 corner, Vector3 other) => MathF.Abs(Vector3.Distance(corner, other) - 2) < 0.01f;
}
