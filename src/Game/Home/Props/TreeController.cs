/*
 * Answers a touch at height 10 or above with a burst of leaves at the touched point. Build puts
 * the tree and its collider on one node and takes its foliage from a template made by Leaves.
 * OnPointerDown copies that foliage, doubles its size and triggers the clip, and End destroys the
 * copy. Each touch has its own copy and routine, so bursts can overlap.
 */
using System.Collections;

namespace KAVRO.Home;

/// <summary>Touched high in its crown it rustles there and loses some leaves.</summary>
public sealed class TreeController : Component, IPointerDown
{
    const float CrownFrom = 10;
    const float Seconds = 1;

    [Set] Animator foliage;

    /// <param name="collider">Around trunk and crown.</param>
    public static TreeController Build(BoxCollider collider)
    {
        var tree = new TreeController { foliage = Template.Of(Leaves) };
        _ = new SceneNode("Tree") { tree, collider };
        return tree;
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (e.Point.Y < CrownFrom)
            return;
        var leaves = KAVRO_Helper.Instantiate(foliage, Node, Node.ToLocal(e.Point));
        leaves.Node.LocalScale *= 2;
        leaves.Trigger("AnimationPlay");
        StartRoutine(End(leaves));
    }

    static IEnumerator End(Animator leaves)
    {
        // One second outlasts the longest leaf life of 0.95, so the copy goes only after its
        // leaves have faded.
        for (var end = Clock.Now + Seconds; Clock.Now < end;)
            yield return null;
        leaves.Object.Destroy();
    }

    static Animator Leaves()
    {
        var animator = new Animator(rustle);
        var specks = new SceneNode("Leaves")
        {
            new Particles(new(leaf)
            {
                Burst = 14, Life = (0.6f, 0.95f), Source = Source.Ball, Area = new(1, 0.8f, 0.4f), Speed = (0.6f, 1.8f), Way = new(0, 0.4f, -1), Spread = 80,
                Gravity = 3.2f,
                Size = (0.28f, 0.5f), Sizes = [0.3f, 1, 1, 0.6f], Turn = (0, 360), Spin = (-240, 240), Flutter = (1, 2),
                Tints = [Palette.Leaf, Colour.Hex("6FB65E"), Colour.Hex("A9DD7C")],
            }),
        };
        // Off until the Rustle clip switches it on. The clip's track finds this node by the name
        // Leaves, so both names must stay the same.
        specks.Object.Active = false;
        _ = new SceneNode("Foliage") { animator, specks };
        return animator;
    }

    static readonly Sprite leaf = Drawing.Sprite("TreeLeaf", 60, 40,
        d => d.Fill(Shape.Blob((-26, 0), (-6, 14), (26, 2), (-4, -13)), Colour.White).Fill(Shape.Line(-20, 0, 16, 1, 2.5f), Colour.Hex("00000030")));

    static readonly Machine rustle = new("Foliage", triggers: ["AnimationPlay"], layers:
    [
        new([new("Still"), new("Rustle", new Clip("Rustle", 1, new Track("Leaves", Channel.Active, new Key(0, Vector3.One))))],
            [new("Still", "Rustle", "AnimationPlay", Fade: 0)]),
    ]);
}
