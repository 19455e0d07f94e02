using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Furniture;

namespace KAVRO.Workshop;

/// <summary>What toys lay on the floor of a room to fight on: the left half is the monsters'. Its middle is the origin.</summary>
public static class ToyMat
{
    /// <summary>Of what one stands on, above the floor.</summary>
    public const float Height = 0.13f;

    public const float Depth = 3.9f;
    public const float Rim = 0.28f;
    const float Round = 0.7f;

    static readonly Dictionary<float, Prop> all = [];

    public static SceneNode Node(float width)
    {
        if (!all.TryGetValue(width, out var mat))
            all[width] = mat = Make(width);
        return mat.Node("ToyMat");
    }

    static Prop Make(float width)
    {
        var field = Shape.Box(width, Depth, Round);
        var half = Shape.Box(width / 2, Depth).At(width / 4, 0);
        var star = Shape.Star(5, 0.34f, 0.19f, 0.06f);
        var stars = Shape.Star(5, 0.2f, 0.11f, 0.04f);
        return new(
            new Sculpture(FormattableString.Invariant($"ToyMat{width:0.00}"),
                Rug(Shape.Box(width + 2 * Rim, Depth + 2 * Rim, Round + Rim), 0).In(Crayon.Cream),
                Rug(field & half.At(-width / 2, 0), 1).In(Crayon.Pink),
                Rug(field & half, 1).In(Crayon.Mint),
                Rug(Shape.Box(0.14f, Depth) + Shape.Circle(0.62f), 2).In(Crayon.Cream),
                Rug(star, 3).In(Crayon.Yellow).Net(0.03f),
                Rug(stars.At(width / 2 - 0.45f, Depth / 2 - 0.45f).Mirror() + stars.At(width / 2 - 0.45f, 0.45f - Depth / 2).Mirror(), 2).In(Crayon.Cream).Net(0.03f))
            { Detail = 2 }.Mesh(),
            Crayons.Shadowless);
    }
}
