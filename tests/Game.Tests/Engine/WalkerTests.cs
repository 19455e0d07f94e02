/*
 * Lays floors with blocked areas into the test world, sets walkers on them and checks way, speed,
 * turning and height frame by frame. The random test compares CanReach and the real walk with a
 * flood fill over unit cells, worked out without the walker. The others use small floors whose
 * shortest way can be reckoned by hand. Floors are laid before a walker gets its destination.
 */
namespace KAVRO.Tests.Engine;

public class WalkerTests : WorldTest
{
    static Walker NewWalker(float x, float z, float speed = 10)
    {
        var walker = new Walker { Speed = speed };
        World.Add(new SceneNode("Pet", x, 0, z) { walker });
        return walker;
    }

    /// <summary>
    /// Blocked areas are given relative to the middle of the floor, not in world places.
    /// </summary>
    static void Lay(float x, float y, float z, float length, float depth, params FloorArea[] blocked) =>
        World.Add(new SceneNode("Floor", x, y, z) { new WalkableStrip(length, depth, blocked) });

    /// <summary>
    /// The edge itself counts as outside, so a walker may slide along furniture without being in
    /// it.
    /// </summary>
    static bool In(FloorArea area, Vector3 place) =>
        MathF.Abs(place.X - area.X) < area.Length / 2 && MathF.Abs(place.Z - area.Z) < area.Depth / 2;

    /// <summary>Random rooms full of furniture, and a walk in each; a grid laid over the floor knows what can be reached.</summary>
    [Fact]
    public void Nobody_walks_through_furniture_and_everybody_arrives()
    {
        var (arrived, cutOff) = (0, 0);
        for (var round = 0; round < 150; round++)
        {
            World.Reset();
            // two rooms with a door between them; sizes in whole units, so that much stands flush
            FloorArea[] rooms = [new(-10, 0, 18, 14), new(10, 0, 18, 14), new(0, Chance.Int(-5, 6), 2, 2)];
            var blocks = Enumerable.Range(0, 12)
                .Select(_ => new FloorArea(Chance.Int(-18, 19), Chance.Int(-7, 8), Chance.Int(1, 5) * 2, Chance.Int(1, 5) * 2)).ToArray();
            foreach (var room in rooms)
                Lay(room.X, 0, room.Z, room.Length, room.Depth, [.. blocks.Select(b => b with { X = b.X - room.X, Z = b.Z - room.Z })]);

            // Room and block edges lie on whole units, so the middle of a cell is never on an edge
            // and a cell is either wholly free or wholly covered.
            bool Free(int x, int z) =>
                new Vector3(x + 0.5f, 0, z + 0.5f) is var cell && rooms.Any(r => In(r, cell)) && !blocks.Any(b => In(b, cell));
            var cells = (from x in Enumerable.Range(-20, 40) from z in Enumerable.Range(-8, 16) where Free(x, z) select (x, z)).ToArray();
            var (start, end) = (Chance.Of(cells), Chance.Of(cells));
            var known = new HashSet<(int, int)> { start };
            var next = new Queue<(int X, int Z)>([start]);
            // Only the four straight neighbours count: two blocks that touch at a corner leave no
            // gap to slip through diagonally.
            while (next.TryDequeue(out var cell))
                foreach (var (x, z) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) })
                    if (Free(cell.X + x, cell.Z + z) && known.Add((cell.X + x, cell.Z + z)))
                        next.Enqueue((cell.X + x, cell.Z + z));

            var walker = NewWalker(start.x + 0.5f, start.z + 0.5f);
            var goal = new Vector3(end.x + 0.5f, 0, end.z + 0.5f);
            Assert.True(known.Contains(end) == walker.CanReach(goal), $"round {round}: from {start} to {end}");
            walker.Destination = goal;
            for (var frame = 0; frame < 900 && walker.Remaining > 0; frame++)
            {
                Frames(1);
                var place = walker.Node.Position;
                // The rooms are widened by 0.005 on each side because In leaves out the edge,
                // where a walker may well stand, as at the seam between room and door. Blocks get
                // no such margin.
                Assert.True(rooms.Any(r => In(r with { Length = r.Length + 0.01f, Depth = r.Depth + 0.01f }, place))
                    && !blocks.Any(b => In(b, place)), $"round {round}: it stands at {place}");
            }
            Assert.Equal(0, walker.Remaining);
            // With a goal out of reach Remaining ends at 0 as well, so only the position tells
            // arriving from giving up.
            Assert.Equal(known.Contains(end), walker.Node.Position == goal);
            _ = known.Contains(end) ? arrived++ : cutOff++;
        }
        // Guards the test itself: random rooms that were nearly all open or all cut off would
        // prove little.
        Assert.True(arrived > 40 && cutOff > 10, $"{arrived} and {cutOff}");
    }

    [Fact]
    public void It_goes_the_short_way_turns_to_it_and_slows_down_at_the_end()
    {
        Lay(0, 0, 0, 20, 10, new FloorArea(0, -1, 4, 8));
        var walker = NewWalker(-5, 0, speed: 4);
        walker.Destination = new(5, 0, 0);
        // The block covers x from -2 to 2 and z from -5 to 3, so the way bends at (-2, 3) and (2,
        // 3): two slanting legs of 4.24 and a straight one of 4, about 12.5.
        Assert.Equal(2 * MathF.Sqrt(9 + 9) + 4, walker.Remaining, 0.1f);
        Seconds(0.5);
        Assert.Equal(45, walker.Node.Euler.Y, 1f);
        Assert.Equal(4, walker.Velocity.Length(), 0.01f);
        // At full speed 12.5 units take 3.1 seconds; the 3.9 given here leave room for slowing
        // down. The last leg runs towards +x and -z, hence the turn of 135.
        Seconds(3.4);
        Assert.Equal((0, new Vector3(5, 0, 0)), (walker.Remaining, walker.Node.Position));
        Assert.Equal(135, walker.Node.Euler.Y, 1f);
        Frames(1);
        Assert.Equal(Vector3.Zero, walker.Velocity);
    }

    [Fact]
    public void It_rests_when_told_and_does_not_fight_who_moves_it()
    {
        Lay(0, 0, 0, 100, 10);
        var walker = NewWalker(0, 0);
        walker.Destination = new(40, 0, 0);
        Seconds(1);
        walker.Stopped = true;
        var there = walker.Node.Position;
        Seconds(1);
        Assert.Equal(there, walker.Node.Position);
        // The destination is kept while stopped, so the walk goes on without setting it again.
        walker.Stopped = false;
        Seconds(1);
        Assert.True(walker.Node.Position.X > there.X + 5);

        // Warp also drops the destination; otherwise the walker would set off for 40 again.
        walker.Warp(new(-20, 0, 0));
        Seconds(1);
        Assert.Equal((-20, 0), (walker.Node.Position.X, walker.Remaining));
        walker.SwitchedOn = false;
        // A destination given while switched off is kept. Once on, the walker starts from where it
        // was put by hand, (30, 3), not from -20.
        walker.Destination = new(40, 0, 0);
        Seconds(1);
        Assert.Equal(-20, walker.Node.Position.X);
        walker.Node.Position = new(30, 0, 3);
        walker.SwitchedOn = true;
        Seconds(2);
        Assert.Equal(new(40, 0, 0), walker.Node.Position);
    }

    [Fact]
    public void A_step_between_two_floors_is_walked_up_and_places_beside_the_floor_are_out_of_reach()
    {
        Lay(-5, 0, 0, 10, 4);
        Lay(5, 0.5f, 0, 10, 4);
        var walker = NewWalker(-5, 0);
        walker.Destination = new(5, 0, 0);
        var highest = 0f;
        while (walker.Remaining > 0)
        {
            var before = walker.Node.Position.Y;
            Frames(1);
            highest = Math.Max(highest, walker.Node.Position.Y - before);
        }
        Assert.Equal(0.5f, walker.Node.Position.Y);
        // The rise of 0.5 must be spread over several frames: at most 0.2 in one, so there is no
        // visible jump.
        Assert.InRange(highest, 0.05f, 0.2f);
        // The floor ends at z = 2. A goal 0.9 beyond it still counts as reachable, one 1.1 beyond
        // does not.
        Assert.True(walker.CanReach(new(8, 0, 2.9f)));
        Assert.False(walker.CanReach(new(8, 0, 3.1f)));
    }
}
