/*
 * Builds the pictures of a chest and a gift box from clay models made in code. Each model method
 * takes an openness from 0, shut, to 1, wide open, and poses a separate lid over a box by it. The
 * pair then goes through one shared step that hangs the lid on the box and turns both. The static
 * fields hand these models to the sprite makers: four stages for each treasure, and single
 * pictures at a fixed openness.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Land;

namespace KAVRO.Workshop;

/// <summary>What is found on the islands, each from shut to wide open.</summary>
public static class Treasures
{
    const string ChestColours = "C9703E A5562F FFD24A F0A21E";
    const string GiftColours = "B58CF0 9A6CE0 FFD24A FF9BB0";
    const float Yaw = -28;

    public static readonly Sprite[] Chest = Opening("Chest", ChestModel);
    public static readonly Sprite[] Gift = Opening("Gift", GiftModel);

    public static readonly Sprite ChestIcon = Photographer.Sprite("ChestIcon", () =>
        ChestModel(0), 100, 100, new() { Yaw = -4 });
    public static readonly Sprite GiftIcon = Photographer.Sprite("JourneyGiftIcon", () =>
        GiftModel(0), 100, 100, new() { Yaw = -4 });

    /// <summary>Large, for the card that tells what was in it.</summary>
    public static readonly Sprite OpenChest = Photographer.Sprite("OpenChest", () =>
        ChestModel(1), 180, 180, new() { Yaw = -4 });

    /// <summary>
    /// Dividing by 3f rather than 3 keeps the fractions: the stages are 0, 1/3, 2/3 and 1, so index
    /// 0 is shut and index 3 fully open.
    /// </summary>
    static Sprite[] Opening(string name, Func<float, SceneNode> model) =>
        [.. Enumerable.Range(0, 4).Select(i => Standing($"{name}{i}", 150, 170, () => model(i / 3f), shade: 1.4f))];

    static SceneNode ChestModel(float open)
    {
        // The cutting block is 1 high with its middle at -0.5, so its top lies at 0 and only the
        // upper half of the lying drum remains.
        var barrel = Join(0, Drum(0.27f, 0.8f, round: 0.04f).Turn(0, 0, 90), Block(2, 1, 2).At(0, -0.5f, 0).Soft(0.02f).Cut());
        var lid = Model("ChestLid", ((Clay[])
        [
            barrel.Net(0.02f).Own(0),
            Join(0, barrel.Grow(0.022f), Block(0.11f, 1, 1, 0.01f).At(0.27f, 0, 0).Twin().Keep()).Net(0.014f).Own(2),
            Block(0.85f, 0.06f, 0.59f, 0.025f).At(0, 0.02f, 0).Own(2),
            Block(0.72f, 0.05f, 0.46f, 0.02f).At(0, -0.012f, 0).In(Red),
            Block(0.16f, 0.2f, 0.06f, 0.03f).At(0, -0.02f, -0.3f).Own(2),
            Egg(0.025f, 0.04f, 0.02f).At(0, -0.03f, -0.325f).In(Cocoa),
        ]).At(0, 0, -0.27f), ChestColours, gloss: 0.5f);
        // Puts the hinge at the back edge: the lid's parts were moved by -0.27, so this 0.27
        // cancels out when shut, and the turn below swings them about that edge. Change both
        // together.
        lid.LocalPosition = new(0, 0.39f, 0.27f);
        lid.LocalEuler = new(open * 100, 0, 0);

        var box = Model("ChestBox",
        [
            .. Enumerable.Range(0, 3).Select(i => Block(0.78f, 0.14f, 0.52f, 0.035f).At(0, 0.07f + i * 0.12f, 0).Own(i % 2)),
            Block(0.11f, 0.38f, 0.57f, 0.025f).At(0.27f, 0.19f, 0).Twin().Own(2),
            Egg(0.34f, 0.12f, 0.22f).At(0, 0.38f, 0).Own(3),
            .. Strewn(1, 12, 0.2f).Select(coin => Drum(0.07f, 0.03f)
                .Turn(-25, coin.Number * 50, 0)
                .At(coin.Place.X * 1.5f, 0.52f - coin.Place.Length() * 0.4f, coin.Place.Z * 0.8f)
                .Own(2)),
        ], ChestColours, gloss: 0.5f);
        return Turned(box, lid);
    }

    static SceneNode GiftModel(float open)
    {
        var loop = Ring(0.1f, 0.045f).Stretch(1.25f, 1.4f, 0.9f).Turn(90, 0, 0).Turn(0, 0, 30).At(0.14f, 0.17f, 0);
        var lid = Model("GiftLid",
        [
            Block(0.66f, 0.15f, 0.66f, 0.04f).Own(0),
            Block(0.14f, 0.17f, 0.68f, 0.03f).Own(2),
            Block(0.68f, 0.17f, 0.14f, 0.03f).Own(2),
            Join(0.02f, loop.Twin(), Ball(0.07f).At(0, 0.12f, 0)).Net(0.016f).Own(2),
        ], GiftColours, gloss: 0.4f);
        // Rises from 0.5 to 0.95 while sliding 0.1 sideways and tipping 22 degrees, so this lid
        // lifts off instead of swinging on a hinge.
        lid.LocalPosition = new(open * 0.1f, 0.5f + open * 0.45f, 0);
        lid.LocalEuler = new(0, 0, open * -22);

        var box = Model("GiftBox",
        [
            Block(0.58f, 0.48f, 0.58f, 0.04f).At(0, 0.24f, 0).Own(1),
            Block(0.13f, 0.47f, 0.6f, 0.02f).At(0, 0.235f, 0).Own(2),
            Block(0.6f, 0.47f, 0.13f, 0.02f).At(0, 0.235f, 0).Own(2),
            Cushion(0.48f, 0.12f, 0.48f).At(0, 0.48f, 0).Own(3),
        ], GiftColours, gloss: 0.4f);
        return Turned(box, lid);
    }

    static SceneNode Turned(SceneNode box, SceneNode lid)
    {
        // As a child, the lid keeps its position relative to the box and shares its turn.
        box.Add(lid);
        box.LocalEuler = new(0, Yaw, 0);
        return box;
    }
}
