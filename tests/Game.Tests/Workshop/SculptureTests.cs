/*
 * Checks the meshes made from clay shapes by measuring their vertices, not by comparing them with
 * stored models. The checks build a mesh, call MakeNow and read the arrays it returns: positions,
 * triangle indices by slot, palette shares, normals, and bones with their weights. One theory
 * tests whole models for closedness, direction and bounds, while the facts test scaling, thinning,
 * skinning and placing. The order of the shared bone table gives the indices that the skinning
 * checks expect.
 */
using KAVRO.Workshop;
using static KAVRO.Workshop.Clay;

namespace KAVRO.Tests.Workshop;

public class SculptureTests
{
    /// <summary>
    /// The second value is the index of the parent, -1 for the root. Vertices refer to bones by
    /// their place here, so leftArm is 1 and rightArm is 2 in the assertions below.
    /// </summary>
    static readonly Bone[] bones = [new("hips", -1, new(0, 1, 0)), new("leftArm", 0, new(-1, 0, 0)), new("rightArm", 0, new(1, 0, 0))];

    public static TheoryData<string, Mesh> Models => new()
    {
        { "each form alone", new Sculpture("forms", Ball(0.5f), Egg(1, 0.2f, 0.5f).At(3, 0, 0), Block(4, 0.2f, 2).At(0, 3, 0),
            Cushion(2, 0.6f, 2).At(-3, 0, 0), Drum(1, 2, 0.3f).At(0, 0, 4), Ring(1, 0.2f).At(0, -2, 0)).Mesh() },
        { "drawn and turned", new Sculpture("drawn", Tube(0.1f, 0.3f, new(0, 0, 0), new(1, 1, 0), new(2, 0, 1)),
            Lathe(Shape.Curve(0.2f, (0, 0), (1, 0), (1.2f, 1))).Turn(30, 20, 70).At(4, 1, 0),
            Slab(Shape.Star(5, 1.5f, 0.8f, 0.1f), 0.5f).Stretch(2, 1, 1).At(0, 4, 0)).Mesh() },
        { "joined, cut and dyed", new Sculpture("joined", Join(0.3f, Ball(1), Ball(0.6f).At(1, 0.5f, 0), Block(0.6f, 4, 0.6f).Cut(),
            Ball(0.5f).At(-1, 0, 0).Dye(2), Block(8, 8, 8).At(0, -3.3f, 0).Soft(0.1f).Keep())).Mesh() },
        { "flat box", FlatMesh.Box("flat", 1, 2, 3) },
    };

    [Theory, MemberData(nameof(Models))]
    public void SkinIsClosedLooksOutAndFillsItsBounds(string what, Mesh mesh)
    {
        var data = mesh.MakeNow();
        // corners that lie on one another count as one: flat boxes have their own for each side
        var same = new Dictionary<Vector3, int>();
        // The count is read before the new entry goes in, so distinct positions are numbered 0, 1,
        // 2 and so on. Only exactly equal positions share a number.
        var ids = data.Positions.Select(p => same.TryGetValue(p, out var id) ? id : same[p] = same.Count).ToArray();
        var edges = new Dictionary<(int, int), int>();
        var volume = 0.0;
        foreach (var indices in data.Slots)
            for (var i = 0; i < indices.Length; i += 3)
            {
                Vector3 a = data.Positions[indices[i]], b = data.Positions[indices[i + 1]], c = data.Positions[indices[i + 2]];
                // Signed volume of the tetrahedron between the origin and the triangle. Over a
                // closed skin the parts outside the body cancel out, and the sum is positive only
                // if the triangles face outwards.
                volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
                for (var e = 0; e < 3; e++)
                {
                    // The direction of the edge is kept, and the modulo closes the triangle from
                    // its third corner back to its first.
                    var edge = (ids[indices[i + e]], ids[indices[i + (e + 1) % 3]]);
                    edges[edge] = edges.GetValueOrDefault(edge) + 1;
                }
            }
        // Neighbours run along a shared edge in opposite directions, so each direction must occur
        // as often as its reverse. At a hole the counts would be 1 and 0.
        Assert.All(edges, e => Assert.Equal(e.Value, edges.GetValueOrDefault((e.Key.Item2, e.Key.Item1))));
        Assert.True(volume > 0.3, $"{what} is turned inside out: {volume}");

        Vector3 low = data.Positions.Aggregate(Vector3.Min), high = data.Positions.Aggregate(Vector3.Max);
        for (var axis = 0; axis < 3; axis++)
        {
            Assert.InRange(low[axis], mesh.Bounds.Min[axis] - 0.01f, mesh.Bounds.Max[axis]);
            Assert.InRange(high[axis], mesh.Bounds.Min[axis], mesh.Bounds.Max[axis] + 0.01f);
        }
        // The range checks above would also pass with far too roomy bounds, so the diagonal of the
        // mesh must exceed 70% of theirs.
        Assert.True((high - low).Length() > mesh.Bounds.Size.Length() * 0.7f, $"{what}: bounds {mesh.Bounds} are much larger than {low} {high}");
        Assert.All(data.Palette, p => Assert.Equal(255, p.A + p.B + p.C + p.D));
        Assert.All(data.Normals, s => Assert.InRange(s.Length(), 0.99f, 1.01f));
    }

    [Fact]
    public void ShrunkenClayCanBeMade()
    {
        var tree = Things.Tree(1, 6, 3);
        Assert.InRange(Width(tree.Scale(0.2f)) / Width(tree), 0.19f, 0.21f);
        // stretching leaves the blends as wide as they were, so this one swells beyond its bounds
        Assert.True(Width([tree[0].Stretch(0.1f, 0.1f, 0.1f)]) > Width([tree[0]]) * 0.1f);

        static float Width(Clay[] clay)
        {
            var places = new Sculpture("shrunken", clay).Mesh().MakeNow().Positions;
            return places.Max(p => p.X) - places.Min(p => p.X);
        }
    }

    /// <summary>A rod's shape needs no vertices between its ends: only the stripe and the elbow can keep them there.</summary>
    [Fact]
    public void ThinningKeepsShapeColourBordersAndJoints()
    {
        var rod = Join(0,
            Limb(new(-3, 0, 0), default, 0.5f).On("leftArm"),
            Limb(default, new(3, 0, 0), 0.5f).On("rightArm"),
            Block(0.6f, 2, 2).At(1.5f, 0, 0).Dye(1)).Net(0.06f);
        var whole = new Sculpture("whole", rod) { Bones = bones, Coarseness = 0 }.Mesh().MakeNow();
        var thin = new Sculpture("thin", rod) { Bones = bones }.Mesh().MakeNow();
        Assert.True(thin.Slots[0].Length * 5 < whole.Slots[0].Length);
        foreach (var triangle in thin.Slots[0].Chunk(3))
        {
            // A flat triangle tends to stray furthest from a round surface at its middle. Chords
            // of a rod sink inwards, hence more room on the negative side, which is inside.
            var middle = triangle.Aggregate(Vector3.Zero, (sum, i) => sum + thin.Positions[i]) / 3;
            Assert.InRange(rod.Distance(middle), -0.05f, 0.01f);
            var fromStripe = MathF.Abs(middle.X - 1.5f);
            // The stripe reaches 0.3 to each side of X 1.5. Triangles between 0.2 and 0.45 may
            // straddle its border and are left out.
            if (fromStripe is < 0.2f or > 0.45f)
                Assert.Equal(fromStripe < 0.2f ? 1 : 0, triangle.Average(i => thin.Palette[i].B / 255.0), 0.25);
            if (middle.X is < -0.8f or > 0.8f)
                Assert.Equal(middle.X < 0 ? 1 : 0, triangle.Average(LeftWeight), 0.25);
        }

        // If the strongest entry isn't leftArm, all remaining weight is taken as the left arm's: a
        // first weight of 200 for rightArm gives 55 / 255, about 0.22.
        double LeftWeight(int i) => (thin.Bones[i].A == 1 ? thin.Weights[i].A : 255 - thin.Weights[i].A) / 255.0;
    }

    [Fact]
    public void EachVertexFollowsTheBonesThatAreNear()
    {
        var data = new Sculpture("body", Join(0.2f, Ball(1).On("hips"), Limb(new(-0.8f, 0, 0), new(-3, 0, 0), 0.3f).On("leftArm").Twin())) { Bones = bones }
            .Mesh().MakeNow();
        for (var i = 0; i < data.Positions.Length; i++)
        {
            Assert.Equal(255, data.Weights[i].A + data.Weights[i].B + data.Weights[i].C + data.Weights[i].D);
            // Beyond 2 the ball of radius 1 is too far away to share in the skin, so one arm must
            // hold nearly all the weight. Twin mirrors the limb, and its copy must follow
            // rightArm.
            if (MathF.Abs(data.Positions[i].X) > 2)
            {
                Assert.Equal(data.Positions[i].X < 0 ? 1 : 2, data.Bones[i].A);
                Assert.True(data.Weights[i].A > 250);
            }
        }
    }

    [Fact]
    public void ModelSculptedInItsRoomLiesThereOnceItIsPlaced()
    {
        (Vector3 Place, Vector3 Turn) stand = (new(-44, 2, 1), new(13, 90, -178));
        var shape = Egg(1, 0.5f, 2).At(-43, 4, 0);
        var mesh = new Sculpture("stands", shape) { Stands = stand }.Mesh();
        var turn = Quaternion.CreateFromYawPitchRoll(stand.Turn.Y * MathF.PI / 180, stand.Turn.X * MathF.PI / 180, stand.Turn.Z * MathF.PI / 180);
        // Turning a vertex and then moving it to its place must bring it back onto the surface of
        // the shape as sculpted, where the distance is 0.
        Assert.All(mesh.MakeNow().Positions, p => Assert.InRange(shape.Distance(Vector3.Transform(p, turn) + stand.Place), -0.01f, 0.01f));
    }
}
