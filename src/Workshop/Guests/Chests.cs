/*
 * Makes pictures of nine treasure chests in three states: shut, open with coins, and open on an
 * empty cushion. Photograph goes through the looks and has Model put together box, lid, filling
 * and emblem, which Photographer then turns into sprites with one common shot. The same index
 * means the same chest in all three arrays. Static fields are set from top to bottom, so shapes,
 * looks and shot must stay above the pictures that use them.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

/// <summary>The chests of the neighbours, as a room's camera sees them. Each is 1.3 wide, with its pivot at its front feet.</summary>
public static class Chests
{
    enum Lid { Barrel, Flat, Cushioned }

    /// <param name="Colours">Two for its boards, one for the fittings, one for the emblem.</param>
    sealed record Look(Lid Lid, Shape Emblem, string Colours);

    /// <summary>
    /// Width and Depth are centred on zero, so the front is at z = -0.33. Rim is the height at
    /// which the box ends and the lid turns.
    /// </summary>
    const float Width = 1.14f;
    const float Depth = 0.66f;
    const float Rim = 0.56f;

    static readonly Shape heart = Shape.Heart(0.26f);
    static readonly Shape star = Shape.Star(5, 0.16f, 0.085f, 0.015f);

    static readonly Shape bone =
        Shape.Line(-0.1f, 0, 0.1f, 0, 0.08f) + (Shape.Circle(0.052f).At(0.11f, 0.04f) + Shape.Circle(0.052f).At(0.11f, -0.04f)).Mirror();

    /// <summary>
    /// Own(n) in the models counts these colours from 0: 0 and 1 for boards, 2 for fittings, 3 for
    /// the emblem. Only the order of this list ties a look to its pictures.
    /// </summary>
    static readonly Look[] looks =
    [
        new(Lid.Barrel, bone, "D98446 BA6634 FFD24A FFFAF0"),
        new(Lid.Flat, star, "68A5E0 4F86C8 FFFAF0 FFC53A"),
        new(Lid.Cushioned, heart, "FF9BB0 F07C9A FFE9A8 E65E55"),
        new(Lid.Barrel, star, "A985E8 8E66D2 FFD24A 7BE0F2"),
        new(Lid.Flat, bone, "7FCB66 5FAE50 F3C565 FFFAF0"),
        new(Lid.Cushioned, star, "55BDBC 3E9FA2 FFD24A F2907F"),
        new(Lid.Barrel, heart, "E65E55 C8463F FFD24A FFFAF0"),
        new(Lid.Flat, heart, "FBD36B F5B445 B9713F E65E55"),
        new(Lid.Cushioned, bone, "FFEFD4 F3D9AE F08A7B 68A5E0"),
    ];

    /// <summary>
    /// Shared by the three states, so angle and scale don't change when a chest opens. It aims at
    /// floor height, 0.45 before the middle of the box.
    /// </summary>
    static readonly Shot shot = new()
    {
        Pitch = 22,
        Yaw = 6,
        Scale = 96,
        Aim = new(0, 0, -Depth / 2 - 0.12f),
        Pivot = new(0.5f, 0.02f),
        Fineness = 2,
        SelfShadows = true,
    };

    public static readonly Sprite[] Shut = Photograph("Shut", 130, lidAngle: 0, hasCoins: false);
    public static readonly Sprite[] Open = Photograph("Open", 165, lidAngle: 98, hasCoins: true);
    public static readonly Sprite[] OpenOnCushion = Photograph("OnCushion", 165, lidAngle: 98, hasCoins: false);

    /// <summary>To be laid on the floor.</summary>
    public static readonly Sprite Shadow = Drawing.Sprite("ChestShadow", 170, 130,
        d => d.Fill(Shape.Box(128, 84, 30), Palette.Outline.WithAlpha(0.4f), 30), fineness: 0.5f);

    static Sprite[] Photograph(string state, float height, float lidAngle, bool hasCoins) =>
    [
        .. looks.Select((look, i) =>
            Photographer.Sprite($"GuestChest{i}{state}", () => Model(i, lidAngle, hasCoins), 160, height, shot)),
    ];

    static SceneNode Model(int index, float lidAngle, bool hasCoins)
    {
        var look = looks[index];
        // Moved forward by half its depth, so that its back edge lies on its origin, which then
        // serves as the hinge. The position below moves it back by as much, and the shut lid
        // covers the box exactly. At 98 degrees it leans 8 beyond upright. The name holds the kind
        // and not the index, since chests with the same kind have the same lid pieces.
        var lid = Land.Model($"GuestChestLid{look.Lid}", LidOf(look.Lid).At(0, 0, -Depth / 2), look.Colours, gloss: 0.45f);
        lid.LocalPosition = new(0, Rim, Depth / 2);
        lid.LocalEuler = new(lidAngle, 0, 0);
        var chest = Land.Model("GuestChestBox", Box(), look.Colours, gloss: 0.45f);
        chest.Add(lid);
        // The shut chest gets the cushion too, under its lid.
        chest.Add(hasCoins
            ? Land.Model("GuestChestCoins", Coins(), look.Colours, gloss: 0.45f)
            : Land.Model("GuestChestCushion", [Cushion(0.94f, 0.22f, 0.5f).At(0, Rim - 0.02f, 0).In(Red)], look.Colours));
        // The plate behind it ends at z = -0.365; the emblem reaches from -0.355 to -0.425 and so
        // is rooted in the plate.
        chest.Add(Land.Model($"GuestChestEmblem{index}",
            [Slab(look.Emblem, 0.07f, 0.025f).Net(0.01f).At(0, 0.31f, -Depth / 2 - 0.06f).Own(3)], look.Colours, gloss: 0.6f));
        return chest;
    }

    /// <summary>
    /// Three boards, 0.18 high and 0.16 apart, overlap a little and take colours 0, 1, 0. They are
    /// solid and end at 0.54, so there is no hollow: whatever the chest holds has to rise above
    /// that, within the frame that the cut leaves at the rim.
    /// </summary>
    static Clay[] Box() =>
    [
        .. Enumerable.Range(0, 3).Select(i => Block(Width - 0.06f, 0.18f, Depth - 0.05f, 0.045f).At(0, 0.13f + i * 0.16f, 0).Own(i % 2)),
        Block(0.14f, 0.52f, Depth + 0.02f, 0.035f).At(0.39f, 0.29f, 0).Twin().Own(2),
        Join(0, Block(Width, 0.08f, Depth + 0.03f, 0.035f), Block(Width - 0.16f, 1, Depth - 0.14f, 0.03f).Cut())
            .Net(0.016f).At(0, Rim - 0.03f, 0).Own(2),
        Ball(0.09f).At(0.46f, 0.06f, -0.25f).Twin().Own(2),
        Ball(0.09f).At(0.46f, 0.06f, 0.25f).Twin().Own(2),
        Drum(0.2f, 0.07f, round: 0.03f).Turn(90, 0, 0).At(0, 0.31f, -Depth / 2).Own(2),
        .. Enumerable.Range(0, 2).Select(i => Ball(0.03f).At(0.39f, 0.2f + i * 0.2f, -Depth / 2 - 0.01f).Twin().Own(3)),
    ];

    /// <summary>
    /// Coins lie on a flat egg and sink by 0.3 of their distance from the middle, to follow its
    /// curve: at 0 they are 0.08 above the rim, at 0.2 only 0.02. That distance is taken before the
    /// places are stretched to the width of the box.
    /// </summary>
    static Clay[] Coins() =>
    [
        Egg(0.46f, 0.1f, 0.24f).At(0, Rim - 0.05f, 0).In(Brass),
        .. Land.Strewn(2, 16, 0.2f).Select(coin => Drum(0.075f, 0.03f)
            .Turn(-25, coin.Number * 50, 0)
            .At(coin.Place.X * 2, Rim + 0.08f - coin.Place.Length() * 0.3f, coin.Place.Z * 0.8f)
            .In(Yellow)),
    ];

    static Clay[] LidOf(Lid kind)
    {
        // Takes away whatever is below 0.02 (-0.48 and half of 1). The shapes are centred on zero,
        // so just their upper halves remain, and the lid's height is half of what is given: 0.25
        // for the flat one.
        var below = Block(3, 1, 3).At(0, -0.48f, 0).Soft(0.02f).Cut();
        var top = Join(0, kind switch
        {
            Lid.Barrel => Drum(Depth / 2, Width - 0.04f, round: 0.05f).Turn(0, 0, 90),
            Lid.Flat => Block(Width - 0.04f, 0.5f, Depth, 0.09f),
            _ => Block(Width - 0.02f, 0.62f, Depth, 0.26f),
        }, below);
        // The straps are the lid itself, grown by 0.028 and kept only where two upright blocks
        // cross it, so they follow any of its curves. Their 0.39 and 0.14 must match the straps of
        // the box. The band around the bottom hides the cut edge.
        return
        [
            top.Net(0.022f).Own(0),
            Join(0, top.Grow(0.028f), Block(0.14f, 1, 1, 0.01f).At(0.39f, 0.5f, 0).Twin().Keep()).Net(0.014f).Own(2),
            Block(Width + 0.03f, 0.08f, Depth + 0.06f, 0.035f).At(0, 0.05f, 0).Own(2),
            Cushion(Width - 0.2f, 0.07f, Depth - 0.16f).At(0, 0.01f, 0).In(Red),
            Block(0.16f, 0.15f, 0.06f, 0.03f).At(0, 0.05f, -Depth / 2 - 0.04f).Own(2),
            .. kind == Lid.Barrel ? (Clay[])[] : [Egg(0.1f, 0.07f, 0.1f).At(0, kind == Lid.Flat ? 0.26f : 0.32f, 0).Own(3)],
        ];
    }
}
