using System.Collections;

namespace KAVRO.Engine;

/// <summary>
/// Names what a scene or panel will show or play later. It is made before the scene opens, also when its object is
/// hidden at first, and held for as long as that stands in the scene. On a panel that comes later it is asked for
/// when the panel wakes.
/// <code>
/// new SceneNode("Garden") { new Preload { Foods.All, Signs.Star, bulletTemplate, PanelResult.Build() }, ... }
/// </code>
/// </summary>
public sealed class Preload : Component, IEnumerable<Made>
{
    readonly List<Made> things = [];
    bool isAtLeisure;
    bool isForNextScene;

    /// <summary>For much that isn't shown at once: the scene doesn't wait for it, and it is made in turn beside the play.</summary>
    public static Preload AtLeisure(params Preload[] groups)
    {
        var preload = new Preload { groups.SelectMany(group => group) };
        preload.isAtLeisure = true;
        return preload;
    }

    /// <summary>At leisure too, for the scene that comes after the home: it goes with that one, and isn't kept for the home.</summary>
    public static Preload ForNextScene(Preload things)
    {
        var preload = AtLeisure(things);
        preload.isForNextScene = true;
        return preload;
    }

    /// <summary>Meshes, pictures, sounds.</summary>
    public void Add(params IEnumerable<Made?> more) => things.AddRange(more.OfType<Made>());

    public void Add(params IEnumerable<Sprite> sprites) => Add(sprites.Select(sprite => sprite.Picture).Distinct());

    /// <summary>All that a sleeping tree shows, hidden parts too.</summary>
    public void Add(SceneNode tree) => Collect(tree, things, hiddenToo: true);

    public void Add(Component template) => Add(template.Node);

    protected internal override void OnWake()
    {
        Holdings.Expect(things, isAtLeisure ? Maker.AtLeisure : 0);
        if (isForNextScene)
            things.ForEach(thing => thing.Holding.OfNextScene = true);
    }

    protected internal override void CollectMade(List<Made> into) => into.AddRange(things);

    /// <summary>What a tree shows, and what it names for later.</summary>
    internal static void Collect(SceneNode tree, List<Made> into, bool hiddenToo)
    {
        Walk(tree, shown: true);

        void Walk(SceneNode node, bool shown)
        {
            shown &= hiddenToo || node.Object.Active;
            if (!hiddenToo && node.Object.Get<Offstage>() != null)
                return;
            foreach (var component in node.Object.Components)
                if (component is Preload preload ? hiddenToo || !preload.isAtLeisure : shown)
                    component.CollectMade(into);
            foreach (var child in node.Children)
                Walk(child, shown);
        }
    }

    public IEnumerator<Made> GetEnumerator() => things.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

/// <summary>No camera turns to this tree for as long as the scene is open, so nobody waits for what stands there.</summary>
public sealed class Offstage : Component;
