/*
 * Supplies the parts from which toys, items and markers are put together: nodes with their
 * renderers, the animation machine, signs and materials. ToyFigure's nodes are where a friend's
 * things are hung.
 */
namespace KAVRO.Toys;

// bare figures, until the sculpted ones are there
public sealed class ToyFigure
{
    /// <summary>
    /// Body and the three nodes already exist here, since property initialisers run before the
    /// constructor's body.
    /// </summary>
    public ToyFigure(string name) => Node = new(name) { Body, Head, Back, Hand };

    public SceneNode Node { get; }
    public MeshRenderer Body { get; } = new();
    public SceneNode Head { get; } = new("Head");
    public SceneNode Back { get; } = new("Back");
    public SceneNode Hand { get; } = new("Hand");
}

sealed class ToyItem
{
    public ToyItem(string name) => Node = new(name) { Renderer };

    public SceneNode Node { get; }
    public MeshRenderer Renderer { get; } = new();
}

static class ToyMotions
{
    public static readonly Machine Friend = new("Toy", values: ["animation", "AttackType"], lapsing: ["ActionAttack", "Flinch"],
        layers: [new([new("Idle", new Clip("Idle", 1))], [])]);

    /// <summary>
    /// The same machine object as the friends', so a change to one is a change to both.
    /// </summary>
    public static Machine Monster => Friend;
}

static class ToyMarkers
{
    public static Sprite Slot => Plates.White;
    public static SceneNode AttackReduce() => new("AttackReduce");
    public static SceneNode Protection() => new("Protection");
}

static class Toybox
{
    /// <summary>
    /// "Sword04" gives 4 materials, a friend's skin 5 and another skin 3. A name that starts with
    /// "Skin" must be a value of TToyInventory, or Enum.Parse throws.
    /// </summary>
    public static Material[] Colours(string name) =>
        [.. Enumerable.Range(0, !name.StartsWith("Skin") ? 4 : Enum.Parse<TToyInventory>(name).IfFriendSkin() ? 5 : 3).Select(_ => new Material(name))];

    public static Sprite Icon(string name, int colour) => Signs.Block;
}
