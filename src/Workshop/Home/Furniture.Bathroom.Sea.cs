/*
 * Models the same bathroom furniture as sea creatures: fish, clam, jellyfish, whale and waves.
 * Local functions shape one rib or arm from its index, and Many repeats them into an array that is
 * melted by Join or added as it is. As with the fruit, a model stands around its own origin until
 * its last line moves it to its place, and it shares Basin, MugLedge, Hose, Nozzles, Paper and
 * Hinges with that set. Fronts look along -z.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;

namespace KAVRO.Workshop;

static partial class Furniture
{
    static Clay[] FishCarpet()
    {
        var fish = FishShape(8.6f);
        // Two bands that bulge towards +x, crossing the body at about x = -1.3 and 0.7. They are
        // longer than the fish is high there, so they are cropped by its outline below; the white
        // of the eye is added after that.
        var stripes = Shape.Arc(3, -60, 60, 0.75f).At(-4.3f, 0) + Shape.Arc(3, -60, 60, 0.6f).At(-2.3f, 0);
        Clay[] carpet =
        [
            Rug(Shape.Oval(1.6f, 0.9f).Turn(12).At(-0.4f, 2.2f)
                + Shape.Oval(1, 0.7f).Turn(-30).At(-0.3f, -2.3f), 0).Paint(1),
            Rug(fish, 1),
            Rug((stripes & fish) + Shape.Circle(0.62f).At(-2.9f, 0.55f), 2).Fixed(White),
            Rug(Shape.Circle(0.36f).At(-2.95f, 0.55f) + Shape.Arc(0.7f, 235, 320, 0.2f).At(-3.4f, -0.1f), 3)
                .Fixed(Cocoa),
        ];
        return OnBathroomFloor(carpet);
    }

    /// <summary>A clam on a stock of coral holds the basin; its other half stands behind the glass.</summary>
    static Clay[] ShellMirror()
    {
        // One of nine ribs that fan out from the hinge at y = 4.9. The middle one, i = 4, goes
        // straight up to 10.6; the outer ones, at 1.88 radians, end at x = 2.43 on either side and
        // y = 6.8.
        Clay Rib(int i)
        {
            var (sin, cos) = MathF.SinCos((i - 4) * 0.47f);
            return Limb(new(sin * 0.5f, 4.9f, 0), new(sin * 2.55f, 7.7f + cos * 2.9f, 0), 0.4f, 0.78f);
        }
        // One of fourteen, evenly around the foot. Their ends lie on an oval of 2.6 by 1.45, just
        // within the rim of 2.85 by 1.65 that closes the bowl.
        Clay BowlRib(int i)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            return Limb(new(sin * 0.5f, 2.1f, cos * 0.3f), new(sin * 2.6f, 3.65f, cos * 1.45f), 0.35f, 0.55f);
        }
        // The pearls hide the edge of the glass: 22 on a radius of 2.25 are 0.64 apart, which is
        // their width, so they just touch. Change number, size and radius together.
        Clay[] mirror =
        [
            Egg(2.3f, 0.5f, 1.5f).At(0, 0.05f, 0).Fixed(Cream).Net(0.16f),
            Join(0.3f,
                Limb(new(0, 0.3f, 0), new(0, 2, 0), 0.7f, 0.5f),
                Tube(0.36f, 0.24f, new(0, 0.6f, 0), new(1.2f, 1.1f, -0.3f), new(1.6f, 2, -0.4f)).Twin(),
                Limb(new(1.2f, 1.1f, -0.3f), new(2.1f, 1.4f, -0.3f), 0.24f, 0.2f).Twin()).Paint(1).Net(0.13f),
            Starfish(0.7f).Turn(35, 0, 15).At(-0.9f, 0.6f, -1).Fixed(Yellow),
            Join(0.12f, Many(14, BowlRib)).At(0, 0, 0.1f).Net(0.15f),
            Drum(2.85f, 0.5f, round: 0.14f).Stretch(1, 1, 0.58f).At(0, 3.97f, 0.1f).Paint(2).Net(0.13f),
            .. Basin(),
            Tube(0.15f, 0.13f, new(0, 4.2f, 1.1f), new(0, 5.1f, 1.1f), new(0, 5.25f, 0.6f), new(0, 4.95f, 0.3f))
                .Fixed(Brass).Net(0.1f),
            MugLedge().Paint(2),
            Scallop(0.9f).Turn(25, -15, 0).At(-2.1f, 4.25f, 0).Fixed(Violet),

            Join(0.1f, Many(9, Rib)).Stretch(1, 1, 0.55f).At(0, 0, 2.3f).Net(0.15f),
            Block(2.6f, 1.3f, 0.8f, 0.35f).At(0, 4.5f, 2),
            Things.MirrorGlass(Shape.Circle(2.2f), 0.4f).At(0, 7.5f, 1.95f).Fixed(Glass),
            Join(0.05f, Many(22, i => Ball(0.32f).At(0, 2.25f, 0).Turn(0, 0, i * 360f / 22))).At(0, 7.5f, 1.8f)
                .Fixed(White).Net(0.11f),
        ];
        return mirror.At(washstand);
    }

    /// <summary>A jellyfish, whose arms are the curtain.</summary>
    static Clay[] JellyfishShower()
    {
        // Kept uncut for Face, while the visible bell is cut flat at y = 10.6 and the frill covers
        // that edge.
        var bell = Egg(3.4f, 3, 3.4f).At(0, 10.7f, 0);
        // Zigzags by 0.3 to both sides while it goes down in five steps. Even arms step by 1.9 and
        // end at y = 0.9, odd ones by 1.74 and end at 1.7. Nine arms, 21 degrees apart, take up
        // 168 degrees at the back, which leaves the front open to step in.
        Clay Arm(int i) => Tube(0.5f, 0.3f,
            [.. Enumerable.Range(0, 6).Select(k => new Vector3(k % 2 * 0.6f - 0.3f, 10.4f - k * (1.9f - i % 2 * 0.16f), 3))])
            .Turn(0, -76 + i * 21, 0).Paint(1 + i % 2).Net(0.22f);
        Clay[] shower =
        [
            Join(0.2f, bell, Block(8, 4, 8, 0.1f).At(0, 8.6f, 0).Cut()).Net(0.2f),
            Join(0.25f, Many(14, i => Egg(0.8f, 0.45f, 0.45f).At(0, 10.55f, 3.15f).Turn(0, i * 360f / 14, 0)))
                .Paint(1).Net(0.18f),
            .. Face(bell, 11.65f, 2.4f),
            .. Many(9, Arm),
            Drum(3.2f, 0.3f, round: 0.1f).At(0, -0.02f, 0).Fixed(Cream).Net(0.14f),
            Rug(Shape.Circle(2.3f).Join(Shape.Circle(0.7f).At(0, 2).Around(7), 0.4f), 2).Fixed(Sky),
            Starfish(0.7f).Turn(60, 0, 10).At(2.3f, 0.4f, -2).Fixed(Orange),
            Scallop(1).Turn(40, 0, 0).At(-2.2f, 0.2f, -2.2f).Fixed(Coral),
        ];
        return shower.Turn(22).At(showerTray);
    }

    /// <summary>The jellyfish's little one.</summary>
    static Clay[] JellyfishHead()
    {
        // Cut flat at y = -3.05, with the frill of ten balls around that edge. Eyes and mouth are
        // placed by hand on the front and turn with the rest at the end.
        var bell = Egg(0.98f, 1.05f, 0.98f).At(0, -2.85f, 0);
        Clay[] head =
        [
            Hose(-0.8f),
            Join(0.1f, bell, Block(3, 2, 3).At(0, -4.05f, 0).Cut()).Net(0.1f),
            Join(0.1f, Many(10, i => Ball(0.24f).At(0, -3, 0.88f).Turn(0, i * 36, 0))).Paint(1).Net(0.09f),
            Egg(0.1f, 0.13f, 0.08f).At(0.33f, -2.5f, -0.85f).Twin().Paint(3),
            Slab(Shape.Arc(0.15f, 210, 330, 0.07f), 0.2f).At(0, -2.52f, -0.88f).Paint(3).Net(0.03f),
            .. Nozzles(),
        ];
        return head.Turn(30);
    }

    /// <summary>A small whale, its tail for a back rest, behind a wall of waves.</summary>
    static Clay[] WhaleToilet()
    {
        // Apart from the Join, because Face needs the plain body and not the one with tail and
        // fins.
        var body = Egg(1.85f, 1.45f, 1.75f).At(0, 1.05f, 0);
        // The cut levels the back at y = 1.8, where the seat goes, and ends at z = 1.4, so that
        // the tail can rise behind it as a back rest. The last egg adds no clay: it only dyes the
        // belly.
        Clay[] whale =
        [
            Join(0.5f,
                body,
                Block(5, 2, 3.4f).At(0, 2.8f, -0.3f).Soft(0.15f).Cut(),
                Tube(1, 0.42f, new(0, 0.9f, 1.5f), new(0, 1.9f, 2.7f), new(0, 3.5f, 2.9f), new(0, 4.6f, 2.5f)),
                Egg(1.25f, 0.62f, 0.34f).Turn(0, 0, 32).At(1, 5.2f, 2.4f).Twin(),
                Egg(0.85f, 0.22f, 0.5f).Turn(0, 0, -25).At(2.05f, 0.6f, 0).Soft(0.2f).Twin(),
                Egg(1.7f, 0.6f, 1.6f).At(0, 0, -0.7f).Dye(1, 0.12f)).Net(0.14f),
            .. Face(body, 1.12f, 1.5f),
            Ring(1.08f, 0.26f).Stretch(1, 1, 1.1f).At(0, 1.85f, 0).Paint(1).Net(0.13f),
            Drum(0.95f, 0.2f).Stretch(1, 1, 1.1f).At(0, 1.78f, 0).Fixed(Sky),
        ];
        // The wave wall is turned to run along z, 8 long around 5.9, so it starts at 1.9, right
        // behind the post at 1.65.
        Clay[] stall =
        [
            .. whale.At(-49.17f, 0, 6),
            Slab(Waves(8, 4, 4), 0.4f, 0.18f).Turn(0, 90, 0).At(-46.3f, 0, 5.9f).Paint(3).Net(0.15f),
            .. new[] { -46.3f, -52.9f }.SelectMany(IEnumerable<Clay> (x) =>
            [
                Drum(0.36f, 4.6f, round: 0.15f).At(x, 2.3f, 1.65f).Paint(2).Net(0.15f),
                Drum(0.46f, 0.5f, round: 0.2f).At(x, 3.9f, 1.65f).Fixed(Cream),
            ]),
            Starfish(0.8f).Turn(0, 0, -12).At(-46.3f, 5.1f, 1.6f).Fixed(Orange),
            .. Paper().At(-46.9f, 2.4f, 5.7f),
        ];
        return stall.At(0, Ground, -1.46f);
    }

    /// <summary>
    /// The lower wave is the thicker one, 0.56 against 0.32, so it stands out before the taller one
    /// instead of vanishing in it. Both are 5.8 wide around x = 3.3 and so begin 0.4 from the
    /// hinges; the lifebuoy hangs in front of them.
    /// </summary>
    static Clay[] WaveDoor() =>
    [
        Slab(Waves(5.8f, 3.4f, 4), 0.32f, 0.15f).At(3.3f, 0.5f, 0).Paint(3).Net(0.1f),
        Slab(Waves(5.8f, 1.7f, 5), 0.56f, 0.15f).At(3.3f, 0.45f, 0).Net(0.1f),
        .. Lifebuoy(1.05f).At(3.3f, 1.9f, -0.45f),
        .. Hinges(1, 2.4f),
    ];
}
