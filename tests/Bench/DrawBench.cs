/*
 * Measures DrawList.Draw on two worlds, a home of meshes under an interface and a long way of
 * sprites, with a drawing that counts calls in place of a real one. BenchmarkDotNet runs the setup
 * named for a benchmark before it. The setups fill the static World and run one frame, so that
 * this first frame is not in the measured time.
 */
using BenchmarkDotNet.Attributes;
using KAVRO.Tests.Engine;

namespace KAVRO.Bench;

/// <summary>What deciding on a picture costs, with the drawing calls counted only: at most 0.5 ms and 0 bytes each.</summary>
[MemoryDiagnoser, ShortRunJob]
public class DrawBench
{
    readonly DrawList list = new(new CountedDrawing());
    readonly List<SceneNode> moving = [];
    float step;

    static readonly Sprite sprite = new("Sprite", 100, 100, () => new(1, 1)) { Border = new(20) };

    static void Begin()
    {
        World.Reset();
        World.Add(new SceneNode("Sun") { new Sun() }).LocalEuler = new(50, -30, 0);
        World.Add(new SceneNode("Camera", 0, 0, -25) { new Camera() }).Object.Tag = Camera.MainTag;
    }

    /// <summary>500 meshes with shadows, a tenth of them moving, below 300 images and texts.</summary>
    [GlobalSetup(Target = nameof(Home))]
    public void BuildHome()
    {
        Begin();
        // The bounds are given up front, and the builder throws if anything asks for the geometry
        // itself.
        var mesh = new Mesh("Mesh", new(new(-0.3f), new(0.3f)), () => throw new InvalidOperationException());
        for (var i = 0; i < 500; i++)
        {
            // A grid of 20 by 25, from -9.5 to 9.5 across and -12 to 12 up, at seven depths.
            var node = new SceneNode("Thing", i % 20 - 9.5f, i / 20 - 12, i % 7) { new MeshRenderer(mesh, Material.Plain("Clay", Colour.White)) };
            World.Add(node);
            if (i % 10 == 0)
                moving.Add(node);
        }
        var face = new Typeface("Face", new("Face", 4, 4, () => new(4, 4)),
            "0123456789lev ".ToDictionary(c => c, _ => new Glyph(0.5f, default, Vector2.One, default)));
        var canvas = UiCanvas.New("Canvas");
        for (var i = 0; i < 150; i++)
            canvas.Add(new UiRect("Plate", i % 10 * 100 - 450, i / 10 * 100 - 700, 90, 90) { new UiImage(sprite), new UiRect("Text") { new UiText($"level {i}", 20) { Typeface = face } } });
        World.Add(canvas);
        World.Frame();
    }

    [Benchmark]
    public void Home()
    {
        // The step alternates between 0.01 and 0, so the nodes shift by +0.005 and then -0.005:
        // they move on every call but never wander off.
        step = 0.01f - step;
        foreach (var node in moving)
            node.LocalPosition += new Vector3(step - 0.005f, 0, 0);
        list.Draw();
    }

    /// <summary>A long way of 9,000 sprites, of which the camera sees 300.</summary>
    [GlobalSetup(Target = nameof(Way))]
    public void BuildWay()
    {
        Begin();
        // Twelve in a row make 750 rows, which reach from y -14 up to about 847.
        for (var i = 0; i < 9000; i++)
            World.Add(new SceneNode("Tile", i % 12 * 1.2f - 6.6f, i / 12 * 1.15f - 14, 0) { new SpriteRenderer(sprite) });
        World.Frame();
    }

    [Benchmark]
    public void Way() => list.Draw();
}
