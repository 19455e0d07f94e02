/*
 * Models trees, plants, rocks, clouds and crystals out of simple solids that are joined, cut,
 * moved and coloured. A public property builds its miniature when first read and then hands out
 * that same one, so a change to it reaches all its users. Paint and Dye choose by position,
 * counted from 0, from the row of hex colours that the miniature is given. Rock, Crystal, Leafage
 * and Times return plain clay, from which PlatformerProps builds its own models too. The side
 * towards negative Z is the front.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>What the platformer's stages are built from. Here the land and what grows; things stand on their origin.</summary>
static partial class Miniatures
{
    /// <summary>A ball of radius 1 around its origin: stretched, it is a hill, a drift or a patch.</summary>
    public static Miniature Mound => field ??= new("Mound", "FFFFFF", Ball(1).Net(0.04f)) { IsGround = true };

    /// <summary>The same for what stays small.</summary>
    public static Miniature Pebble => field ??= new("Pebble", "FFFFFF", Ball(1).Net(0.2f));

    public static Miniature Boulder => field ??= new("Boulder", "B9B2AC", Rock(3, 2.2f, 1.7f).At(0, 0.5f, 0).Net(0.08f));

    public static Miniature Oak => field ??= new("Oak", "93D070 5CA65A A9714A",
        Leafage(2, 2.9f, 2.3f, 1).At(0, 6, 0),
        Trunk(6.4f, 3.6f).Paint(2).Net(0.14f));

    /// <summary>
    /// The marks share a Join with the trunk because Dye colours the clay it meets and adds none.
    /// </summary>
    public static Miniature Birch => field ??= new("Birch", "C3E27A 8CC463 FFF6E6 8A7566",
        Leafage(5, 1.75f, 2.5f, 0.78f).At(0, 6, 0),
        Join(0, [
            Limb(new(0, -0.3f, 0), new(0.1f, 5, 0), 0.3f, 0.2f).Paint(2),
            .. Times(5, i => Egg(0.26f, 0.08f, 0.6f).At(i % 2 * 0.44f - 0.2f, 0.6f + i * 0.7f, 0).Dye(3, 0.09f)),
        ]).Net(0.06f));

    public static Miniature Foliage => field ??= new("Foliage", "93D070 5CA65A", Leafage(7, 1.5f, 1.5f, 0.58f));

    public static Miniature Pine => field ??= Conifer("Pine", "4A9870 6CBC86 96633F", snowy: false);

    /// <summary>
    /// The flag changes the shape too: snow is a separate piece on each tier, where Pine only dyes
    /// its boughs.
    /// </summary>
    public static Miniature SnowyPine => field ??= Conifer("SnowyPine", "3F9A86 FAFDFF 96633F", snowy: true);

    public static Miniature Hedge => field ??= new("Hedge", "7FC46C", Bush(4, 1)[0].Paint(0));

    public static Miniature Grass => field ??= new("Grass", "6DB85C", Tuft(1, 0.6f)[0].Paint(0));

    public static Miniature Daisy => field ??= new("Daisy", "FFFAF0 FBD36B 62A35B",
        Painted(Flower(Crayon.White, 0.55f, 0.26f), 2, 0, 1));

    public static Miniature Blossom => field ??= new("Blossom", "FFB3C1 FBD36B",
        Join(0.05f, Times(5, i => Egg(0.42f, 0.52f, 0.2f).At(0, 0.56f, 0).Turn(0, 0, i * 72))).Net(0.06f),
        Ball(0.3f).At(0, 0, -0.15f).Paint(1));

    /// <summary>
    /// Nearest seats each dot on the cap's skin, so the dots follow if the cap changes shape.
    /// </summary>
    public static Miniature Toadstool => field ??= new("Toadstool", "F0806E FFEFD4 FFFAF0",
        Join(0.15f, Limb(default, new(0.04f, 0.7f, 0), 0.2f, 0.14f)).Paint(1).Net(0.035f),
        Cap.Net(0.03f),
        Join(0, Times(7, i => Ball(0.06f + i % 3 * 0.015f)
            .At(Cap.Nearest(new(i * 0.19f - 0.57f, 0.84f + i % 2 * 0.3f, -0.45f))))).Paint(2).Net(0.025f));

    /// <summary>A toadstool as tall as a tree.</summary>
    public static Miniature Parasol => field ??= new("Parasol", "5FE8D0 C8F5E8", [
        Tube(0.36f, 0.2f, new(0, -0.3f, 0), new(0.25f, 1.8f, 0), new(0, 3.7f, 0)).Paint(1).Net(0.08f),
        Ring(0.28f, 0.12f).At(0.16f, 2.7f, 0).Paint(1),
        Cap.Stretch(2.8f, 2.2f, 2.8f).At(0, 2.3f, 0).Net(0.08f),
        .. Times(6, i => Ball(0.13f + i % 3 * 0.03f)
            .At(Egg(1.5f, 0.88f, 1.5f).Nearest(new(i * 0.5f - 1.25f, 0.35f + i % 2 * 0.7f, -1.1f))).At(0, 3.75f, 0)
                .Paint(1)),
    ]);

    public static Miniature Leaf => field ??= new("Leaf", "7FCB62 B2E58A",
        Join(0.3f, Egg(0.62f, 0.44f, 0.12f).At(0.7f, 0, 0), Limb(new(0.9f, 0, 0), new(1.55f, 0, 0), 0.12f, 0.04f))
            .Net(0.04f),
        Limb(new(0, 0, -0.05f), new(1.2f, 0, -0.12f), 0.06f, 0.03f).Paint(1).Net(0.03f));

    /// <summary>Two stems that wind round each other; upside down it is the same, and a picture's height holds it twice.</summary>
    public static Miniature Vine => field ??= new("Vine", "6FBF5A 94D66E", Times(2, strand =>
        Tube(0.34f, 0.34f, [.. Enumerable.Range(-7, 15).Select(i =>
        {
            // Six steps make a full turn. The second strand runs half a turn ahead, so turning the
            // vine upside down carries one strand onto the other.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6 + strand * MathF.PI);
            // Six steps reach a quarter of Scenery.Length, so two full turns fill half of it; the
            // seventh step at each end overlaps the next copy.
            return new Vector3(cos * 0.36f, i * Scenery.Length / 24, sin * 0.36f);
        })]).Paint(strand).Net(0.1f)));

    public static Miniature Cactus => field ??= new("Cactus", "6DB57A FF9BB0",
        Join(0.2f,
            Limb(new(0, -0.3f, 0), new(0, 3, 0), 0.46f),
            Tube(0.28f, 0.3f, new(0, 1.2f, 0), new(-0.85f, 1.35f, 0), new(-1.02f, 2.2f, 0)),
            Tube(0.28f, 0.3f, new(0, 1.7f, 0), new(0.85f, 1.85f, 0), new(1, 2.6f, 0))).Net(0.08f),
        Join(0.03f, Times(5, i => Ball(0.13f).At(0.15f, 0, 0).Turn(0, i * 72, 0))).At(0.1f, 3.48f, -0.1f).Paint(1));

    /// <summary>
    /// Fronds and nuts are built round the origin and then moved to the trunk's end, so a new last
    /// point for the trunk needs new offsets here. Twin comes before that move, since it mirrors
    /// about x = 0.
    /// </summary>
    public static Miniature Palm => field ??= new("Palm", "5FBB6A C99A62 8A5A3A",
        Tube(0.26f, 0.16f, new(0, -0.3f, 0), new(0.15f, 1.6f, 0), new(0.6f, 3.2f, 0)).Paint(1).Net(0.08f),
        Join(0.1f, Times(6, i => Tube(0.26f, 0.1f, default, new(0.8f, 0.5f - i % 2 * 0.25f, 0),
            new(1.6f, -0.1f - i % 2 * 0.5f, 0))
            .Turn(0, i * 61 + 8, 0))).At(0.6f, 3.25f, 0).Net(0.07f),
        Ball(0.18f).At(0.18f, 0, 0).Twin().At(0.6f, 3, -0.3f).Paint(2));

    /// <summary>
    /// k % 2 throws the points 0.15 to either side, which makes the wave. The distance of i from
    /// 0.8 shortens the steps, so the three tips reach about 3.17, 3.83 and 2.73.
    /// </summary>
    public static Miniature Kelp => field ??= new("Kelp", "3FB59A", Join(0.12f, Times(3, i =>
        Tube(0.24f, 0.1f, [.. Enumerable.Range(0, 6).Select(k =>
            new Vector3((i - 1) * (0.25f + k * 0.13f) + (k % 2 - 0.5f) * 0.3f,
                k * (0.85f - Math.Abs(i - 0.8f) * 0.22f) - 0.2f, i * 0.2f))])))
        .Net(0.07f));

    /// <summary>5 high; the second colour caps it.</summary>
    public static Miniature Peak => field ??= new("Peak", "8FA9D6 FFFFFF",
        Join(0.5f,
            Drum(4.2f, 6, 0.35f, 0.3f).At(0, 2, 0),
            Drum(3, 4, 0.35f, 0.3f).At(-2.3f, 1, -0.6f),
            Drum(2.6f, 3.4f, 0.35f, 0.3f).At(2.5f, 0.7f, -0.8f)).Net(0.2f),
        Cover(1.45f, 1.7f, 0.36f, 8).At(0, 3.4f, 0).Paint(1));

    /// <summary>A table of fluted rock on its scree, 5 high.</summary>
    public static Miniature Mesa => field ??= new("Mesa", "E8935C F7C08A",
        Drum(3.4f, 2.4f, 1.8f, 0.3f).Stretch(1, 1, 0.6f).At(0, 0.3f, 0).Paint(1).Net(0.16f),
        Join(0.12f, Times(6, i =>
        {
            // The outer columns stop at 0.7 + 2.4 = 3.1 and at 3.8, as steps at the sides. The
            // inner four come to 4.6 or so, where the slab with its underside at 4.54 covers them.
            var height = i == 0 ? 2.4f : i == 5 ? 3.1f : 3.9f + Vary(8, i) * 0.35f;
            // Adding half the height keeps the feet at 0.7, inside the scree, however tall the
            // column.
            return Block(0.95f, height, 1.4f, 0.25f).Turn(0, Vary(3, i) * 50 - 25, (i - 2.5f) * 1.2f)
                .At(i * 0.62f - 1.55f, 0.7f + height / 2, i % 2 * 0.2f - 0.3f);
        })).Net(0.09f),
        Block(3.1f, 0.42f, 2, 0.2f).At(0, 4.75f, -0.2f).Paint(1));

    public static Miniature Arch => field ??= new("Arch", "E8935C F7C08A", Join(0.5f, [
        Tube(1.1f, 1, new(-2.7f, -0.5f, 0), new(-2.2f, 2.8f, 0), new(0, 4.3f, 0), new(2.1f, 3, 0), new(2.7f, -0.5f, 0))
            .Grow(-0.25f),
        Egg(1.4f, 1.2f, 1.2f).At(2.7f, 0.2f, 0).Twin(),
        .. Times(3, i => Block(9, 0.55f, 4).At(0, 1.2f + i * 1.4f, 0).Dye(1, 0.35f)),
    ]).Net(0.14f));

    /// <summary>Where floor and roof of a cave have grown together, 11 high.</summary>
    public static Miniature Column => field ??= new("Column", "8A7BA8", Join(0.7f, Times(11, i =>
    {
        // The square keeps the waist slim for long and flares the ends: i = 5 gives about 0.55, i
        // = 0 about 2.01 and i = 10 about 1.7.
        var girth = 0.55f + MathF.Pow(Math.Abs(i - 5.3f) / 5, 2) * 1.3f;
        // Eggs 1.7 high stand 1.1 apart, so each overlaps the next by 0.6 and no gap opens.
        return Egg(girth, 0.85f, girth).At(Vary(6, i) * 0.35f, i * 1.1f, 0);
    })).Unshaded().Net(0.16f));

    public static Miniature Crystals => field ??= new Miniature("Crystals", "8FE3F5",
        Crystal(0.42f, 2.6f),
        Crystal(0.32f, 1.7f).Turn(0, 0, 26).At(-0.3f, 0, -0.2f),
        Crystal(0.28f, 1.35f).Turn(0, 0, -32).At(0.3f, 0, -0.25f)) { Gloss = 0.6f };

    /// <summary>A heap of cloud around its origin, 4 wide.</summary>
    public static Miniature Puff => field ??= new("Puff", "FFFFFF", Join(0.2f,
        Ball(0.95f).At(-0.2f, 0.25f, 0),
        Ball(0.72f).At(0.8f, 0.1f, -0.1f),
        Ball(0.6f).At(-1.2f, -0.1f, -0.1f),
        Ball(0.48f).At(1.5f, -0.2f, 0),
        Egg(1.7f, 0.45f, 0.8f).At(0.1f, -0.35f, -0.1f)).Unshaded().Net(0.08f));

    /// <summary>A ball of cloud, which has no up and down.</summary>
    public static Miniature Billow => field ??= new("Billow", "FFFFFF", Join(0.14f, [
        Ball(0.95f),
        .. Times(7, i => Ball(0.5f + Vary(2, i) * 0.22f).At(0.85f, 0, -0.1f).Turn(0, 0, i * 51)),
    ]).Unshaded().Net(0.07f));

    /// <summary>A piece of meadow that floats; its origin is on the grass.</summary>
    public static Miniature Island => field ??= new("Island", "9BDA78 C99A78",
        Join(0.1f, [Egg(1.7f, 0.3f, 1.2f),
            .. Times(12, i => Ball(0.27f).At(1.45f, -0.12f, 0).Turn(0, i * 30, 0).Stretch(1, 1, 0.72f))])
            .At(0, -0.15f, 0).Net(0.07f),
        Join(0.2f, Times(4, i => Limb(new(i * 0.66f - 1, -0.65f, 0), new(i * 0.5f - 0.7f, -1.1f - i % 3 * 0.4f, 0),
            0.55f, 0.2f)))
            .Paint(1).Net(0.09f));

    /// <summary>
    /// The block's top at 0.62 takes away the egg below it and leaves a dome with a flat underside.
    /// Parasol stretches this cap but seats its dots on an egg of its own at 3.75, which is about
    /// 0.66 * 2.2 + 2.3, so change the two together.
    /// </summary>
    static Clay Cap => Join(0, Egg(0.56f, 0.42f, 0.56f).At(0, 0.66f, 0), Block(2, 1, 2).At(0, 0.12f, 0).Soft(0.1f).Cut());

    /// <summary>A ball with flat faces knocked off it.</summary>
    public static Clay Rock(int seed, float width, float height) => Join(0.07f, [
        Ball(1.2f),
        .. Times(18, i => Block(4, 4, 2, 0.02f).At(0, 0, -1.84f - Vary(seed, i) * 0.14f)
            .Turn(MathF.Asin((i + 0.5f) / 9 - 1) * 57, i * 137.5f + seed * 40, 0).Cut()),
    ]).Stretch(width / 2, height / 2, width / 2.4f);

    /// <summary>
    /// The first six cuts stand radius away from the axis and leave a hexagonal prism; the other
    /// six tilt and meet in the tip at height. The block must be wider than the prism's corners:
    /// they lie at 1.155 times the radius, its sides at 1.2. The side cuts reach 6 up, so height
    /// must stay below that.
    /// </summary>
    public static Clay Crystal(float radius, float height) => Join(0.04f, [
        Block(radius * 2.4f, height + 0.1f, radius * 2.4f, 0.02f).At(0, height / 2 - 0.05f, 0),
        .. Times(6, i => Block(4, 12, 2, 0.02f).At(0, 0, -1 - radius).Turn(0, i * 60 + 12, 0).Cut()),
        .. Times(6, i => Block(4, 4, 2, 0.02f).At(0, 0, -1).Turn(36, i * 60 + 12, 0).At(0, height, 0).Cut()),
    ]).Net(radius * 0.13f);

    /// <summary>A crown of round clumps, whose lower half has the second colour.</summary>
    public static Clay Leafage(int seed, float halfWidth, float halfHeight, float clump)
    {
        // The core is smaller than the crown by 0.9 of a clump, so the clumps on it end near the
        // size asked for. Both half sizes must therefore exceed 0.9 * clump.
        var core = new Vector3(halfWidth - clump * 0.9f, halfHeight - clump * 0.9f, halfWidth * 0.55f);
        // The count follows the front's area measured in clumps. Oak has a core of 2 by 1.4 and a
        // clump of 1: 5 + 10.64, cut to 15.
        var count = (int)(5 + 3.8f * core.X * core.Y / (clump * clump));
        return Join(clump * 0.14f, [
            Egg(core.X + clump * 0.4f, core.Y + clump * 0.4f, core.Z),
            .. Times(count, i =>
            {
                // The root spreads the clumps evenly over the disc, and the half step keeps aside
                // below 1, as the root of 1 - aside * aside needs.
                var aside = MathF.Sqrt((i + 0.5f) / count);
                // Steps of 2.4 radians, near the golden angle, keep the clumps out of rows; the
                // seed turns the whole spiral.
                var (sin, cos) = MathF.SinCos(i * 2.4f + seed);
                // The minus sign puts the clumps on the front half alone; the back is the bare
                // egg.
                var way = new Vector3(cos * aside, sin * aside, -MathF.Sqrt(1 - aside * aside)) * 1.08f;
                return Ball(clump * (0.85f + Vary(seed, i) * 0.22f)).At(way * core);
            }),
            Block(halfWidth * 4, halfHeight * 2, halfWidth * 4).At(0, -halfHeight * 1.3f, 0).Dye(1, halfHeight * 1.4f),
        ]).Net(clump * 0.13f);
    }

    /// <summary>The second colour lies on each tier: snow, or the light.</summary>
    static Miniature Conifer(string name, string colours, bool snowy) => new(name, colours, [
        .. Enumerable.Range(0, 4).SelectMany(i => Tier(1.9f - i * 0.38f, 2 - i * 0.12f, i, snowy).At(0, 1 + i * 1.2f, 0)),
        Limb(new(0, -0.5f, 0), new(0, 1.4f, 0), 0.34f).Paint(2),
    ]);

    /// <summary>
    /// Returns one piece for a plain tier and two for a snowy one, so Conifer flattens the tiers
    /// into one list.
    /// </summary>
    static Clay[] Tier(float radius, float height, int seed, bool snowy)
    {
        // The hem turns 17 degrees further on each tier, so the bulges of neighbouring tiers don't
        // line up.
        var boughs = Join(0.16f, [
            Drum(radius, height, 0.16f, 0.15f).At(0, height / 2, 0),
            .. Times(10, i => Ball(radius * 0.22f).At(radius * 0.8f, 0.12f, 0).Turn(0, i * 36 + seed * 17, 0)),
        ]);
        if (!snowy)
            return [Join(0, boughs, Block(6, 3, 6).At(0, -1.1f, 0).Dye(1, 1.2f)).Net(0.08f)];
        // Laid at 0.38 of the tier's height and 0.7 of it high, the snow ends at 1.08 and hides
        // the tier's own tip.
        var snow = Cover(radius * 0.76f + 0.08f, height * 0.7f, radius * 0.11f + 0.07f, 10);
        return [boughs.Net(0.1f), snow.Turn(0, seed * 30, 0).At(0, height * 0.38f, 0).Paint(1)];
    }

    /// <summary>A cone with drops along its hem, to lie on another.</summary>
    static Clay Cover(float radius, float height, float drop, int drops) => Join(drop, [
        Drum(radius, height, drop * 0.5f + 0.12f, drop * 0.5f + 0.11f).At(0, height / 2, 0),
        .. Times(drops, i => Limb(new(radius - drop * 1.7f, drop, 0),
            new(radius - drop * (0.7f - i % 2 * 0.3f), -i % 2 * drop * 0.5f, 0), drop)
            .Turn(0, i * 360f / drops, 0)),
    ]).Net(drop * 0.42f);

    /// <summary>
    /// Calls make at once with 0 to count - 1, in that order; a count of 0 gives an empty array.
    /// </summary>
    public static Clay[] Times(int count, Func<int, Clay> make) => [.. Enumerable.Range(0, count).Select(make)];

    /// <summary>
    /// Places are matched to pieces by position: too few of them throw, and spare ones are ignored.
    /// </summary>
    static Clay[] Painted(Clay[] pieces, params int[] places) => [.. pieces.Select((piece, i) => piece.Paint(places[i]))];
}
