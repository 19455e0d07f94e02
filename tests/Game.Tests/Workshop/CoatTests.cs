/*
 * Checks that the marks of the dog's coat lie whole on both bodies, the near one and the far one.
 * A pattern gives each corner of the mesh a place in a plane where the middles of the marks lie on
 * the x axis, 64 apart; MarkOf tells whose mark a place belongs to and Local where it lies from
 * that middle. MarkedTriangles picks the triangles around the marks, and the tests measure either
 * the rim of these patches or the points of the body under their middles.
 */
using System.Numerics;
using KAVRO.Engine;
using KAVRO.Workshop;

namespace KAVRO.Tests.Workshop;

public class CoatTests
{
    /// <summary>Marks of a picture are that far apart.</summary>
    const float Apart = 64;

    /// <summary>A mark is painted up to here, where its picture ends at 1.</summary>
    const float Painted = 0.88f;

    /// <summary>
    /// Built once and shared by the tests, which only read them.
    /// </summary>
    static readonly Lazy<MeshData> near = new(Dog.Body.MakeNow);
    static readonly Lazy<MeshData> far = new(Dog.FarBody.MakeNow);

    public static TheoryData<string> Bodies => ["near", "far"];

    /// <summary>What a mark's triangles don't cover is missing from it.</summary>
    [Theory]
    [MemberData(nameof(Bodies))]
    public void No_mark_of_a_coat_is_cut(string body)
    {
        var data = body == "near" ? near.Value : far.Value;
        foreach (var places in new[] { data.Pattern, data.OtherPattern })
        {
            var marked = MarkedTriangles(data, places);
            Assert.InRange(marked.Count, 100, data.Slots[0].Length / 3);
            // Counts how many triangles share each side. The key takes positions and not corner
            // numbers, because two corners may lie at the same point, and the mark's number, so
            // that neighbouring marks stay apart.
            var sides = new Dictionary<(Vector3, Vector3, float), (Vector2 From, Vector2 To, int Count)>();
            foreach (var corners in marked)
                for (var i = 0; i < 3; i++)
                {
                    var (a, b) = (corners[i], corners[(i + 1) % 3]);
                    // Two neighbours run along their common side in opposite directions; sorting
                    // its ends gives both the same key.
                    if (Before(data.Positions[b], data.Positions[a]))
                        (a, b) = (b, a);
                    var key = (data.Positions[a], data.Positions[b], MarkOf(places[a]));
                    sides[key] = (Local(places[a]), Local(places[b]), sides.GetValueOrDefault(key).Count + 1);
                }
            // A side with a single triangle is where the patch ends.
            var rim = sides.Values.Where(side => side.Count == 1).Min(side => FromMiddle(side.From, side.To));
            Assert.True(rim > Painted, $"A mark ends {rim} from its middle.");
        }
    }

    [Fact]
    public void A_runner_has_the_same_marks_as_at_home()
    {
        foreach (var (atHome, running) in new[] { (near.Value.Pattern, far.Value.Pattern), (near.Value.OtherPattern, far.Value.OtherPattern) })
        {
            var middles = Middles(near.Value, atHome);
            var middlesOfRunner = Middles(far.Value, running);
            Assert.Equal(middles.Count, middlesOfRunner.Count);
            // The bodies have different triangles, so a middle only has to be found close by.
            Assert.All(middles, middle => Assert.Contains(middlesOfRunner, other => Vector3.Distance(middle, other) < 0.08f));
        }
    }

    /// <summary>Where the middle of each mark lies on the body.</summary>
    static List<Vector3> Middles(MeshData data, Vector2[] places)
    {
        static float Side(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
        var middles = new List<Vector3>();
        foreach (var corners in MarkedTriangles(data, places))
        {
            var (a, b, c) = (Local(places[corners[0]]), Local(places[corners[1]]), Local(places[corners[2]]));
            // The weights with which the three corners give the mark's middle, (0, 0). For (1, 0),
            // (-1, 1), (-1, -1) the sides are 2, 1 and 1, so the weights are 0.5, 0.25 and 0.25.
            // Dividing by the sum makes them positive inside whichever way the triangle turns; a
            // negative one means the middle lies outside.
            var parts = new Vector3(Side(b, c), Side(c, a), Side(a, b)) / (Side(b, c) + Side(c, a) + Side(a, b));
            if (parts.X < 0 || parts.Y < 0 || parts.Z < 0)
                continue;
            var middle = data.Positions[corners[0]] * parts.X + data.Positions[corners[1]] * parts.Y + data.Positions[corners[2]] * parts.Z;
            // it may lie on a corner, which several triangles share
            if (!middles.Exists(other => Vector3.Distance(middle, other) < 0.02f))
                middles.Add(middle);
        }
        return middles;
    }

    /// <summary>
    /// One corner within 16 of a middle is enough, so triangles across a mark's edge are taken too.
    /// </summary>
    static List<int[]> MarkedTriangles(MeshData data, Vector2[] places) =>
        [.. data.Slots[0].Chunk(3).Where(corners => corners.Any(corner => Local(places[corner]).Length() < Apart / 4))];

    /// <summary>
    /// Rounds to the nearest middle: x = 130 gives 2, and Local then leaves x = 2.
    /// </summary>
    static float MarkOf(Vector2 place) => MathF.Floor(place.X / Apart + 0.5f);

    static Vector2 Local(Vector2 place) => place - new Vector2(MarkOf(place) * Apart, 0);

    static bool Before(Vector3 a, Vector3 b) => (a.X, a.Y, a.Z).CompareTo((b.X, b.Y, b.Z)) < 0;

    /// <summary>
    /// The distance from (0, 0) to the nearest point of the side, not of its endless line. From (1,
    /// -1) to (1, 1) the share is 2 / 4 = 0.5, the point (1, 0) and the distance 1. The tiny lower
    /// limit keeps a side without length from dividing by zero.
    /// </summary>
    static float FromMiddle(Vector2 from, Vector2 to)
    {
        var way = to - from;
        return (from + way * Math.Clamp(-Vector2.Dot(from, way) / MathF.Max(way.LengthSquared(), 1e-9f), 0, 1)).Length();
    }
}
