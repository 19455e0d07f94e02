/*
 * Models the monsters PlantaGeezer, PlantaQueen, PlantaSlave and RabbyYoung, which the Kinds table
 * of this class reaches by key. Their methods first shape the head and keep it in a variable,
 * because the face is laid on the same clay that then hangs on the "head" bone. Name, Rig, face
 * and a list of parts then go into a ToyModel. Positions are in the monster's own space with left
 * at negative x, and Twin adds the mirrored part. A limb's start and its pivot in Rig are separate
 * numbers, so whoever moves one has to move the other.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.ToyFace;

namespace KAVRO.Workshop;

// those that came in from the garden
static partial class Monster
{
    /// <summary>It grows upwards from the origin.</summary>
    static Clay Leaf(float length, float width) =>
        Join(0.3f,
            Egg(width / 2, length * 0.42f, 0.2f).At(0, length * 0.52f, 0),
            Limb(default, new(0, length, 0), 0.16f, 0.1f));

    static ToyModel Cactus()
    {
        // The radius widens from 1.25 at y 2.6 to 1.5 at y 4.3, so the trunk reaches from 1.35 up
        // to 5.8. The blossom at 5.9 and the "top" pivot at 5.6 depend on that height.
        var trunk = Limb(new(0, 2.6f, 0), new(0, 4.3f, 0), 1.25f, 1.5f);
        var face = new ToyFace(trunk, new(0.62f, 4.25f, 0.42f), new(2.72f, 0.42f), Lips.Smile, "B8702E") { Lids = 0.3f };
        return new("PlantaGeezer", Rig(1.8f, 5.6f, new(-1.1f, 2.9f, 0), new(-0.6f, 0.5f, 0)), face,
        [
            trunk.On("head"),
            Limb(new(-1.1f, 5, -0.3f), new(-1.55f, 5.4f, -0.4f), 0.17f, 0.07f).Paint(Light).On("head").Twin(),
            Limb(new(-2.7f, 3.8f, 0), new(-3.1f, 4, 0), 0.15f, 0.07f).Paint(Light).On("leftArm").Twin(),
            Join(0.05f, Drum(1.1f, 1.4f, 1.45f, 0.2f).At(0, 1, 0), Drum(1.65f, 0.55f, round: 0.22f).At(0, 1.75f, 0))
                .Paint(Trim).On("body"),
            Egg(0.48f, 0.3f, 0.7f).At(-0.65f, 0.3f, 0.65f).On("leftLeg").Twin(),
            Tube(0.42f, 0.52f, new(-1, 2.9f, 0), new(-2, 3, 0), new(-2.3f, 4, 0)).On("leftArm").Twin(),
            Tube(0.36f, 0.12f, new(-0.25f, 3.42f, 1.45f), new(-0.85f, 3.2f, 1.35f), new(-1.4f, 3.45f, 1.05f))
                .Paint(Light).On("head").Twin(),
            Limb(new(-0.3f, 4.75f, 1.38f), new(-1.1f, 5.05f, 0.95f), 0.17f, 0.26f).Paint(Light).On("head").Twin(),
            Slab(Shape.Circle(0.36f).At(0, 0.45f).Around(5) + Shape.Circle(0.4f), 0.36f, 0.18f).Turn(-50, 0, 0)
                .At(0.4f, 5.9f, 0.2f)
                .Paint(Extra).On("top"),
        ]);
    }

    static ToyModel Flower()
    {
        var head = Egg(1.45f, 1.35f, 1.05f).At(0, 4.2f, 0.2f);
        var face = new ToyFace(head, new(0.58f, 4.35f, 0.42f), new(3.52f, 0.45f), Lips.Fangs, "8F5FD8")
        {
            HasLashes = true,
            Lids = 0.28f,
            Cross = 0.3f,
        };
        // Eight circles of radius 0.72 sit 1.6 from the middle and so reach out to 2.32; the
        // circle of 1.5 fills the space between them.
        var petals = Shape.Circle(0.72f).At(0, 1.6f).Around(8) + Shape.Circle(1.5f);
        // The corners run once around the outline, from the base at 0 to the middle tip at 1.35.
        // Placed at y 5.4, the base sinks 0.15 into the head, whose top is at 5.55.
        var crown = Shape.Polygon(0.08f, (-0.55f, 0), (0.55f, 0), (0.9f, 1.15f), (0.32f, 0.65f), (0, 1.35f),
            (-0.32f, 0.65f), (-0.9f, 1.15f));
        // The five leaves at the foot are tilted by 35 degrees, moved out by 0.85 and only then
        // turned about the upright axis in steps of 72 degrees. Turning before the move would
        // leave them in one spot.
        return new("PlantaQueen", Rig(2.8f, 5.4f, new(-0.3f, 2.1f, 0.1f), new(-0.4f, 0.6f, 0)), face,
        [
            head.Paint(Light).On("head"),
            Slab(petals, 0.6f, 0.3f).At(0, 4.3f, -0.2f).On("head"),
            Slab(crown, 0.5f, 0.16f).At(0, 5.4f, 0.42f).Paint(Extra).On("top"),
            Join(0.3f,
            [
                Limb(new(0, 1, 0), new(0, 3, -0.1f), 0.7f, 0.3f),
                .. Enumerable.Range(0, 5)
                    .Select(i => Egg(0.65f, 0.4f, 0.95f).Turn(35, 0, 0).At(0, 0.65f, 0.85f).Turn(0, i * 72, 0)),
            ]).Paint(Trim).On("body"),
            Leaf(2.1f, 1).Turn(0, 0, 95).At(-0.3f, 2, 0.3f).Paint(Trim).On("leftArm").Twin(),
        ]);
    }

    static ToyModel Radish()
    {
        // The small balls draw the egg out at the top and bottom. The upper one ends at 4.25, so
        // leaves rooted at 3.9 start inside the bulb.
        var bulb = Join(0.6f, Egg(1.8f, 1.55f, 1.6f).At(0, 2.35f, 0), Ball(0.5f).At(0, 3.75f, 0),
            Ball(0.4f).At(0, 0.85f, 0));
        var face = new ToyFace(bulb, new(0.72f, 2.7f, 0.5f), new(1.78f, 0.6f), Lips.Teeth, "46B556") { Cross = 0.45f };
        // A Leaf grows from the origin, so moving it to y 3.9 puts its root at the height of the
        // "top" pivot and it wobbles from there. The wide egg in the head only dyes: it colours
        // the bulb up to about y 1.55 and adds no bulk.
        return new("PlantaSlave", Rig(1.4f, 3.9f, new(-1.6f, 2.1f, 0.1f), new(-0.6f, 1, 0)), face,
        [
            Join(0, bulb, Egg(3, 1.2f, 3).At(0, 0.35f, 0).Dye(Light, 0.5f)).On("head"),
            Leaf(2.5f, 1.3f).Turn(-8, 0, 0).At(0, 3.9f, -0.1f).Paint(Trim).On("top"),
            Leaf(2.2f, 1.15f).Turn(0, 0, 48).At(0, 3.9f, 0.05f).Paint(Extra).On("top").Twin(),
            Limb(new(-1.6f, 2.1f, 0.1f), new(-2.3f, 1.9f, 0.4f), 0.22f, 0.38f).On("leftArm").Twin(),
            Join(0.2f, Limb(new(-0.6f, 1.1f, 0), new(-0.7f, 0.4f, 0), 0.24f),
                Egg(0.42f, 0.28f, 0.6f).At(-0.75f, 0.28f, 0.25f))
                .Paint(Light).On("leftLeg").Twin(),
        ]);
    }

    static ToyModel Rabbit()
    {
        // The cheeks belong to this clay, so that the face is laid on the same surface that is
        // shown.
        var ball = Join(0.5f,
            Egg(1.9f, 1.85f, 1.7f).At(0, 2.3f, 0),
            Limb(new(-1.4f, 2.2f, 0.2f), new(-2.15f, 2.45f, 0.2f), 0.5f, 0.12f).Soft(0.2f).Twin());
        var face = new ToyFace(ball, new(0.75f, 2.95f, 0.5f), new(2, 0.7f), Lips.Teeth, "E89A2C") { Cross = 0.55f };
        // The ears differ, one upright at the right and one folded over at the left, so neither
        // has a Twin. The long Trim piece hangs on "rightArm" and passes near (2.18, 1.5, 0.99),
        // close to where the mirrored left arm ends at (2.05, 1.5, 0.9); if the arm moves, this
        // piece and its two Extra tips must follow.
        return new("RabbyYoung", Rig(1.2f, 3.9f, new(-1.5f, 1.7f, 0.4f), new(-0.9f, 0.7f, 0)), face,
        [
            Join(0, ball, Egg(1.3f, 1.2f, 1.2f).At(0, 1.25f, 1.4f).Dye(Light, 0.25f)).On("head"),
            Egg(0.2f, 0.14f, 0.14f).At(0, 2.36f, 1.72f).Paint(Trim).On("head"),
            Join(0.1f, Egg(0.52f, 1.45f, 0.34f), Egg(0.26f, 0.9f, 0.22f).At(0, 0.15f, 0.34f).Paint(Light).Cut())
                .Turn(0, 0, -12).At(0.85f, 5.1f, 0).On("top"),
            Tube(0.34f, 0.48f, new(-0.6f, 3.8f, 0), new(-0.9f, 5.1f, 0), new(-1.5f, 5.35f, 0.1f),
                new(-1.95f, 4.7f, 0.2f)).On("top"),
            Limb(new(-1.5f, 1.7f, 0.4f), new(-2.05f, 1.5f, 0.9f), 0.32f, 0.4f).On("leftArm").Twin(),
            Limb(new(2.1f, 1.2f, 0.95f), new(2.6f, 3.2f, 1.2f), 0.16f, 0.46f).Paint(Trim).On("rightArm"),
            Join(0.1f,
                Limb(new(2.65f, 3.5f, 1.2f), new(2.5f, 4.2f, 1.2f), 0.12f, 0.24f),
                Limb(new(2.65f, 3.5f, 1.2f), new(3.05f, 4.05f, 1.25f), 0.12f, 0.24f)).Paint(Extra).On("rightArm"),
            Egg(0.58f, 0.36f, 1).Turn(0, -18, 0).At(-1, 0.36f, 0.6f).Paint(Light).On("leftLeg").Twin(),
            Ball(0.55f).At(0, 1.2f, -1.65f).Paint(Light).On("body"),
        ]);
    }
}
