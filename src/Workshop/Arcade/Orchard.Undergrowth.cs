/*
 * Lays out a garden of sprites on a lawn and makes the sprites for it. Undergrowth works from the
 * ground up: patches, clover and path stones get fixed orders, then tufts, flowers, bushes and two
 * fences are sorted by their height on the screen. What varies is worked out from the seed by
 * Between, PathAt and Strewn, so that the parts agree on where the path runs. The sprites are
 * static fields of Plants, made once and shared by the gardens; flat ones are drawn, and standing
 * ones are photographed from clay models.
 */
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

partial class Orchard
{
    /// <summary>Over all tiles.</summary>
    const int GroundOrder = 200;
    /// <summary>
    /// Plant takes 100 off for each unit of height: y 5 gives 1500 and y -5 gives 2500, so lower
    /// things cover higher ones, and even the fence stays far above the ground's 200 to 202.
    /// </summary>
    const int PlantsOrder = 2000;
    const float FenceY = 7.35f;
    /// <summary>
    /// Has to agree with the sprite: its posts stand 24 apart in the model, and at Scale 30 that
    /// makes 720.
    /// </summary>
    const float FenceLength = 7.2f;

    /// <summary>
    /// What grows and lies on a lawn that fills the screen, 10.8 by 19.2: another garden for each seed. The middle stays
    /// calm, and bushes keep to the edges.
    /// </summary>
    public static SceneNode Undergrowth(int seed)
    {
        var garden = new SceneNode("Undergrowth");
        // The same number gives the same draw, so loops shift it, as by 20 or 9, where they want
        // sizes of their own.
        float Between(float from, float to, int number) => float.Lerp(from, to, Vary(seed + 1, number));
        // The middle of the winding path at a height, at most 2 to either side. Stones, plants and
        // the gate all ask here, and so stay in line.
        float PathAt(float y) => MathF.Sin(y * 0.33f + seed * 1.9f) * 2;

        for (var i = 0; i < 12; i++)
            Lay(Plants.Patches[i % 2], Strewn(i, 12), Between(1.6f, 2.8f, i), GroundOrder);
        for (var i = 0; i < 60; i++)
            Lay(Plants.Clover, Strewn(i, 60), Between(0.7f, 1.2f, i), GroundOrder + 1);
        for (var i = 0; i < 20; i++)
        {
            // Twenty stones, 0.92 apart, run from -9.4 to 8.08.
            var y = i * 0.92f - 9.4f;
            Lay(Plants.Stones[i % 3], new(PathAt(y) + Between(-0.2f, 0.2f, i), y), Between(0.85f, 1.1f, i + 20), GroundOrder + 2);
        }
        for (var i = 0; i < 44; i++)
        {
            var place = Strewn(i, 44);
            // Keeps the path free for 1.2 to either side; a plant that falls there is dropped, not
            // moved, so fewer than 44 may grow.
            if (MathF.Abs(place.X - PathAt(place.Y)) > 1.2f)
                Plant(i % 3 == 0 ? Plants.Flowers[i / 3 % 4] : Plants.Tufts[i % 4], place, Between(0.85f, 1.2f, i));
        }
        for (var i = 0; i < 8; i++)
        {
            // Even sums stand at -5.4 and odd ones at 5.4, so bushes change sides by turns. This
            // counts on i + seed not being negative.
            var place = new Vector2((i + seed) % 2 * 10.8f - 5.4f, i * 1.9f - 7.6f + Between(-0.6f, 0.6f, i));
            // The kind changes after each pair, so both sides get both kinds.
            Plant(Plants.Bushes[i / 2 % 2], place, Between(0.85f, 1.15f, i + 9));
        }
        // The pivot is the left post, so this fence starts its whole length further left; the two
        // leave a gate 1.9 wide around the path.
        Plant(Plants.Fence, new(PathAt(FenceY) - 0.95f - FenceLength, FenceY), 1);
        Plant(Plants.Fence, new(PathAt(FenceY) + 0.95f, FenceY), 1);
        return garden;

        // steps of the golden ratio leave neither heaps nor holes
        Vector2 Strewn(int i, int count) => new(
            (i * 0.618034f + seed * 0.27f + count * 0.1f) % 1 * 10.4f - 5.2f + Between(-0.4f, 0.4f, i + count),
            (i + 0.5f) / count * 16.6f - 9.5f);

        void Plant(Sprite sprite, Vector2 place, float size) => Lay(sprite, place, size, PlantsOrder - (int)(place.Y * 100));

        void Lay(Sprite sprite, Vector2 place, float size, int order)
        {
            var node = new SceneNode(sprite.Name, place.X, place.Y) { new SpriteRenderer(sprite) { Order = order } };
            node.LocalScale = new(size);
            garden.Add(node);
        }
    }

    /// <summary>
    /// Undergrowth picks from these arrays with fixed remainders, so their lengths must stay 2, 3,
    /// 4, 4 and 2, or its numbers must change too.
    /// </summary>
    static class Plants
    {
        /// <summary>
        /// Static fields are set in the order they are written, so this one stands before the
        /// drawings that use it.
        /// </summary>
        static readonly Colour shade = Colour.Hex("5FC23E");

        public static readonly Sprite[] Patches =
        [
            Patch("A", Shape.Oval(70, 26).At(-14, 8).Join(Shape.Oval(50, 20).At(36, -14), 14)),
            Patch("B", Shape.Oval(56, 24).At(20, 10).Join(Shape.Oval(44, 17).At(-40, -12), 14)),
        ];

        public static readonly Sprite Clover = Drawing.Sprite("OrchardClover", 40, 24, d => d
            .Fill(Shape.Oval(6, 8).At(0, 9).Around(3).Turn(20).Stretch(1, 0.55f), shade.WithAlpha(0.55f), 1.5f));

        public static readonly Sprite[] Stones =
            [.. Enumerable.Range(0, 3).Select(i => Standing($"Stone{i}", [Stone(i, 1.3f).At(0, 0.12f, 0).In(Cream)], 150, 110, 42, footY: 0.45f))];

        /// <summary>
        /// Whole-number division makes the seeds 0, 1, 3 and 4.
        /// </summary>
        public static readonly Sprite[] Tufts = [.. Enumerable.Range(0, 4).Select(i => Standing($"Tuft{i}", Tuft(i * 3 / 2), 110, 70, 48))];

        public static readonly Sprite[] Flowers =
        [
            Posy(White),
            Posy(Violet),
            Posy(Pink),
            Standing("Tulips", [.. Tulip(Yellow).At(-0.3f, 0, 0.2f), .. Tulip(Yellow, 0.9f).At(0.35f, 0, -0.1f)], 120, 100, 44),
        ];

        public static readonly Sprite[] Bushes =
        [
            Standing("Bush0", Shrub(2), 340, 240, 42, footY: 0.3f),
            Standing("Bush1", Shrub(8), 340, 240, 36, footY: 0.3f),
        ];

        /// <summary>From its pivot to the right, with a gatepost at either end.</summary>
        public static readonly Sprite Fence = Photographer.Sprite("OrchardFence", () => Model("Fence", Pales()), 820, 190,
            Shots.GardenPlant with { Scale = 30, Pivot = new(0.08f, 0.1f) });

        public static IEnumerable<Sprite> All => [.. Patches, Clover, Fence, .. Stones, .. Tufts, .. Flowers, .. Bushes];

        static Sprite Patch(string name, Shape shape) =>
            Drawing.Sprite("OrchardPatch" + name, 210, 100, d => d.Fill(shape, shade.WithAlpha(0.17f), 14), fineness: 1.5f);

        /// <summary>
        /// Uses three seeds in a row: 2 takes 2 to 4 and 8 takes 8 to 10, so the two bushes share
        /// no crown.
        /// </summary>
        static Clay[] Shrub(int seed) =>
        [
            Crown(seed, 1.9f).At(0, 1.2f, 0).Material(1),
            Crown(seed + 1, 1.2f).At(-1.9f, 0.7f, -0.5f).Material(1),
            Crown(seed + 2, 1.3f).At(1.8f, 0.8f, -0.3f).Material(1),
        ];

        /// <summary>
        /// Pales stand at 1.5 to 22.5, between posts at 0 and 24; the rails are 24 long around 12
        /// to reach both.
        /// </summary>
        static Clay[] Pales() =>
        [
            .. Enumerable.Range(1, 15).Select(i =>
                Clay.Slab(Shape.Polygon(0.16f, (-0.48f, 0), (0.48f, 0), (0.48f, 3), (0, 3.6f), (-0.48f, 3)), 0.36f, 0.14f)
                    .At(i * 1.5f, 0, 0).In(White).Net(0.1f)),
            .. new[] { 1, 2.4f }.Select(y => Clay.Block(24, 0.45f, 0.3f).At(12, y, 0.3f).In(Cream).Net(0.12f)),
            .. new[] { 0, 24 }.SelectMany(x => new[]
            {
                Clay.Block(1, 3.9f, 1, 0.2f).At(x, 1.95f, 0).In(White).Net(0.12f),
                Clay.Ball(0.58f).At(x, 4.35f, 0).In(Coral).Net(0.1f),
            }),
        ];

        static Sprite Posy(Crayon petals) => Standing($"Posy{petals}",
        [
            .. Flower(petals, 0.9f, 0.32f).At(0, 0, 0.3f),
            .. Flower(petals, 0.55f, 0.3f).At(-0.6f, 0, -0.1f),
            .. Flower(petals, 0.5f, 0.28f).At(0.55f, 0, -0.3f),
        ], 130, 100, 46);

        /// <summary>
        /// The pivot is where the thing meets the ground, since Plant sorts by it and Lay scales
        /// around it.
        /// </summary>
        static Sprite Standing(string name, Clay[] things, float width, float height, float scale, float footY = 0.2f) =>
            Photographer.Sprite("Orchard" + name, () => Model(name, things), width, height,
                Shots.GardenPlant with { Scale = scale, Pivot = new(0.55f, footY) });
    }
}
