using BenchmarkDotNet.Attributes;

namespace KAVRO.Bench;

/// <summary>
/// A steady frame of 5,000 objects, 1,000 with a frame step, 500 moving: at most 1 ms and 0 bytes.
/// Ten minutes of an empty scene: at most a second.
/// </summary>
[MemoryDiagnoser, ShortRunJob]
public class WorldBench
{
    static readonly List<SceneNode> nodes = [];

    sealed class Stepper : Component
    {
        public float Speed;
        protected override void OnFrame()
        {
            if (Speed != 0)
                Node.LocalPosition += new Vector3(Speed * Clock.Delta, 0, 0);
        }
    }

    [GlobalSetup(Target = nameof(SteadyFrame))]
    public void FillScene() => Fill(colliders: 0, animators: 0, walkers: 0);

    [GlobalSetup(Target = nameof(LivelyFrame))]
    public void FillLivelyScene() => Fill(colliders: 1000, animators: 200, walkers: 5);

    [GlobalSetup(Target = nameof(TenMinutesOfNothing))]
    public void Empty() => World.Reset();

    static void Fill(int colliders, int animators, int walkers)
    {
        World.Reset();
        nodes.Clear();
        Chance.Seed(1);
        var wave = Machine.Loop("Wave", new("wave", 1, new Track("", Channel.Turn, new Key(0, default), new Key(1, new(0, 360, 0)))) { Loops = true });
        // trees of ten: a thing with its parts, as most of a scene is
        for (var i = 0; i < 500; i++)
        {
            var root = new SceneNode("Thing", Chance.Real(-50, 50), 0, Chance.Real(-10, 10));
            root.Add(new Stepper { Speed = i < 250 ? 0.1f : 0 });
            for (var part = 0; part < 9; part++)
            {
                var child = new SceneNode("Part", 0, part, 0);
                if (part == 0)
                    child.Add(new Stepper { Speed = i < 250 ? 0.1f : 0 });
                if (part is 1 or 2 && colliders-- > 0)
                    child.Add(new SphereCollider { Trigger = part == 1 && i % 5 == 0 });
                if (part == 3 && animators-- > 0)
                    child.Add(new Animator(wave));
                root.Add(child);
                nodes.Add(child);
            }
            nodes.Add(root);
            World.Add(root);
        }
        if (walkers > 0)
            World.Add(new SceneNode("Floor") { new WalkableStrip(200, 20, new FloorArea(0, 0, 4, 10)) });
        for (var i = 0; i < walkers; i++)
        {
            var walker = new Walker { Speed = 0.01f };
            World.Add(new SceneNode("Walker", -20, 0, i) { walker });
            walker.Destination = new(50, 0, 0);
        }
        for (var i = 0; i < 10; i++)
            World.Frame();
    }

    [Benchmark]
    public float SteadyFrame() => FrameAndPlaces();

    /// <summary>The same with 1,000 colliders, 100 of them triggers, 200 animators and 5 walkers.</summary>
    [Benchmark]
    public float LivelyFrame() => FrameAndPlaces();

    /// <summary>Asks for the place of everything, as drawing does.</summary>
    static float FrameAndPlaces()
    {
        World.Frame();
        var sum = 0f;
        foreach (var node in nodes)
            sum += node.WorldMatrix.M41;
        return sum;
    }

    [Benchmark]
    public void TenMinutesOfNothing()
    {
        for (var i = 0; i < 36_000; i++)
            World.Frame();
    }
}
