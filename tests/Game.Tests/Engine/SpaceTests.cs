/*
 * Tests rays, overlaps and contacts between colliders. Two tests build random turned, stretched
 * and mirrored shapes and compare the engine's answer with a plain point test, Inside, which works
 * in the shape's own axes; the others use a few placed shapes whose results can be reckoned by
 * hand. Rays answer at once, while contacts are told as time passes, so those tests run frames
 * before they read a Listener. World.Reset empties the world between random rounds, so that
 * earlier shapes cannot be met.
 */
namespace KAVRO.Tests.Engine;

public class SpaceTests : WorldTest
{
    static T Put<T>(T collider, Vector3 place, Vector3 turn = default, Vector3? scale = null) where T : Collider
    {
        World.Add(new SceneNode("Thing") { collider }).LocalPosition = place;
        collider.Node.LocalEuler = turn;
        // The default of a Vector3 is zero, which would shrink the thing to nothing, so a missing
        // scale is null and becomes one. Place, turn and scale are set after the collider is in
        // the world, so it has to follow them.
        collider.Node.LocalScale = scale ?? Vector3.One;
        return collider;
    }

    static Vector3 Any(float size) => new(Chance.Real(-size, size), Chance.Real(-size, size), Chance.Real(-size, size));

    static Collider AnyShape()
    {
        var collider = Chance.Int(3) switch
        {
            0 => new SphereCollider { Radius = Chance.Real(0.2f, 1) },
            1 => new CapsuleCollider { Radius = Chance.Real(0.2f, 0.6f), Height = Chance.Real(0.5f, 3) },
            _ => (Collider)new BoxCollider { Size = new(Chance.Real(0.2f, 2), Chance.Real(0.2f, 2), Chance.Real(0.2f, 2)) },
        };
        collider.Centre = Any(0.5f);
        // Half of the shapes get a negative scale across, which mirrors them.
        var size = Chance.Real(0.5f, 2) * (Chance.Int(2) == 0 ? -1 : 1);
        // A box may be stretched differently along X and Y. Round shapes get the same amount on
        // both, since Inside measures their radius by the X scale alone.
        return Put(collider, Any(2), Any(180), collider is BoxCollider ? new(size, Chance.Real(0.5f, 2), 1) : new(size, MathF.Abs(size), 1));
    }

    /// <summary>Whether a point lies in a shape, reckoned in the shape's own measures.</summary>
    static bool Inside(Collider collider, Vector3 point)
    {
        var scale = MathF.Abs(collider.Node.LocalScale.X);
        // Only place and turn are undone, not scale, so local is still in world lengths and the
        // sizes below have to be multiplied by the scale.
        var local = Vector3.Transform(point - collider.Node.ToWorld(collider.Centre), Quaternion.Inverse(collider.Node.Rotation));
        switch (collider)
        {
            case BoxCollider box:
                // A mirrored box would have a negative half width, which no point could be within,
                // hence the absolute value.
                var half = Vector3.Abs(box.Size * box.Node.LocalScale / 2);
                return MathF.Abs(local.X) < half.X && MathF.Abs(local.Y) < half.Y && MathF.Abs(local.Z) < half.Z;
            case CapsuleCollider capsule:
                // Height includes both caps. With a height of 0.5 and a radius of 0.6 nothing is
                // left of the middle line, and the capsule is a sphere.
                var line = Math.Max(0, capsule.Height / 2 - capsule.Radius) * scale;
                // Distance to the nearest point of the middle line, found by clamping the height
                // to its ends.
                return Vector3.Distance(local, new(0, Math.Clamp(local.Y, -line, line), 0)) < capsule.Radius * scale;
            default:
                return local.Length() < ((SphereCollider)collider).Radius * scale;
        }
    }

    [Fact]
    public void Rays_enter_turned_stretched_and_mirrored_shapes_where_they_begin()
    {
        var hits = 0;
        for (var round = 0; round < 400; round++)
        {
            World.Reset();
            var shape = AnyShape();
            var origin = Any(4);
            // Aimed near the shape rather than anywhere, so that a good share of the rays meet it.
            var direction = Vector3.Normalize(shape.Node.Position + Any(1.5f) - origin);
            // The direction is three units long on purpose: reach and distance must count in world
            // lengths all the same.
            var met = Space.Ray(origin, direction * 3, 8, out var hit);
            // NaN stands for "no entry expected". It stays if the ray begins inside the shape,
            // since a ray passes what it starts in.
            var expected = float.NaN;
            // Walking in steps of 0.01 finds the entry at most 0.01 too late, which the tolerance
            // of 0.011 below allows for.
            if (!Inside(shape, origin))
                for (var way = 0f; way < 8 && float.IsNaN(expected); way += 0.01f)
                    if (Inside(shape, origin + direction * way))
                        expected = way;
            if (float.IsNaN(expected))
                // a corner may be cut between two samples
                Assert.True(!met || !Inside(shape, origin) && Inside(shape, hit.Point + direction * 1e-3f), $"round {round}: hit nothing at {hit.Distance}");
            else
                Assert.True(met && MathF.Abs(hit.Distance - expected) < 0.011f, $"round {round}: {hit.Distance} instead of {expected}");
            hits += met ? 1 : 0;
        }
        // Guards the test itself: unless both hits and misses come up often, the rounds would
        // prove little.
        Assert.InRange(hits, 40, 360);
    }

    [Fact]
    public void Shapes_overlap_when_they_share_a_point()
    {
        int shared = 0, apart = 0;
        for (var round = 0; round < 400; round++)
        {
            World.Reset();
            var (a, b) = (AnyShape(), AnyShape());
            a.Trigger = true;
            var contact = new Listener();
            a.Object.Add(contact);
            // Steps come at 50 a second and frames at 60, so one frame may bring no step, but two
            // bring at least one.
            Frames(2);

            // look for a shared point where both are; a thin one may be missed, but never one that stays when both shrink
            bool Shares(int samples)
            {
                for (var i = 0; i < samples; i++)
                    if (a.Node.Position + Any(3.5f) is var point && Inside(a, point) && Inside(b, point))
                        return true;
                return false;
            }
            // Not finding a shared point proves nothing for certain, so the effort differs: 3000
            // samples suffice to catch a missed contact, but 100,000 are spent before a reported
            // one is doubted.
            if (contact.Began.Count == 0)
                Assert.False(Shares(3000), $"round {round}: {a.GetType().Name} and {b.GetType().Name} were missed");
            else if (!Shares(100_000))
            {
                // then they only just touch: a little apart they are apart
                var way = Vector3.Normalize(a.Node.ToWorld(a.Centre) - b.Node.ToWorld(b.Centre));
                a.Node.Position += way * 0.35f;
                Frames(2);
                Assert.True(contact.Ended.Count == 1, $"round {round}: {a.GetType().Name} and {b.GetType().Name} touch from afar");
            }
            // Only the increments matter; the discard lets the conditional stand as a statement.
            _ = contact.Began.Count == 0 ? apart++ : shared++;
        }
        Assert.True(shared > 50 && apart > 50);
    }

    [Fact]
    public void A_ray_meets_what_is_there_now_and_passes_what_it_starts_in()
    {
        // The box is 1 high with its centre 0.5 below the node, so its top lies at y = -3 and the
        // ray from y = 0 meets it after 3.
        var ground = Put(new BoxCollider { Size = new(10, 1, 8), Centre = new(5, -0.5f, 0) }, new(0, -3, 0));
        ground.Object.Layer = 10;
        var cloud = Put(new SphereCollider(), Vector3.Zero);
        bool Down(out Hit hit, int layer = -1) => Space.Ray(new(1, 0, 0), -Vector3.UnitY, 100, out hit, layer);

        Assert.True(Down(out var hit) && hit.Object == ground.Object);
        Assert.Equal((new Vector3(1, -3, 0), 3), (hit.Point, hit.Distance));
        // No frame runs before the next ray, so a move must show at once.
        cloud.Node.LocalPosition = new(1, -1, 0);
        Assert.True(Down(out hit) && hit.Collider == cloud);
        Assert.True(Down(out hit, layer: 10) && hit.Collider == ground);
        Assert.False(Down(out _, layer: 3));
        // The ray now begins 0.2 from the sphere's centre, inside it, and must go on to the
        // ground.
        cloud.Node.LocalPosition = new(1, 0.2f, 0);
        Assert.True(Down(out hit) && hit.Collider == ground);

        cloud.Node.LocalPosition = new(1, -1, 0);
        // Each pair takes the cloud out of the ray's way and puts it back. Destruction comes last,
        // as nothing undoes it; Alive then turns the expectation around.
        foreach (var (hide, show) in new (Action, Action)[]
        {
            (() => cloud.Solid = false, () => cloud.Solid = true),
            (() => cloud.Object.Active = false, () => cloud.Object.Active = true),
            (() => cloud.Node.LocalScale = Vector3.Zero, () => cloud.Node.LocalScale = Vector3.One),
            (() => cloud.Object.Destroy(), () => { }),
        })
        {
            hide();
            Assert.True(Down(out hit) && hit.Collider == ground);
            show();
            Assert.Equal(cloud.Alive(), Down(out hit) && hit.Collider == cloud);
        }
    }

    sealed class Listener : Component, IContact
    {
        public readonly List<Collider> Began = [];
        public readonly List<Collider> Ended = [];
        public void OnContact(Collider other) => Began.Add(other);
        public void OnContactEnd(Collider other) => Ended.Add(other);
    }

    [Fact]
    public void A_contact_is_told_once_to_both_until_they_part()
    {
        var (brush, tooth) = (Put(new SphereCollider { Trigger = true }, new(5, 0, 0)), Put(new SphereCollider(), Vector3.Zero));
        var wall = Put(new BoxCollider(), Vector3.Zero);
        var (a, b, c) = (new Listener(), new Listener(), new Listener());
        brush.Object.Add(a);
        tooth.Object.Add(b);
        wall.Object.Add(c);
        Seconds(0.1);
        // Tooth and wall overlap from the start, but neither is a trigger, so nothing is told.
        Assert.Empty(b.Began);

        brush.Node.LocalPosition = new(0.9f, 0, 0);
        Seconds(0.5);
        Assert.Equal([brush], b.Began);
        // The brush meets tooth and wall, one contact each, though half a second holds 25 steps.
        Assert.Equal(2, a.Began.Count);
        brush.Node.LocalPosition = new(5, 0, 0);
        Seconds(0.5);
        Assert.Equal((1, 2), (b.Ended.Count, a.Ended.Count));

        // a thing that comes back is met anew, though both stayed where they were
        brush.Node.LocalPosition = new(0.9f, 0, 0);
        Seconds(0.1);
        brush.Object.Active = false;
        brush.Object.Active = true;
        Seconds(0.1);
        tooth.Solid = false;
        Seconds(0.1);
        tooth.Solid = true;
        Seconds(0.1);
        // The tooth is met on the first visit, on the return, after the brush was off and on, and
        // after its own spell of not being solid: 4. Its one end is from the parting; disappearing
        // tells it none. The wall shares all but the last of these: 3.
        Assert.Equal((4, 1), (b.Began.Count, b.Ended.Count));
        Assert.Equal(3, c.Began.Count);
    }
}
