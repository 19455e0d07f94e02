/*
 * Holds the table of monsters, the skeleton and shapes they share, and the models of the sea
 * creatures. A lookup in Kinds yields a method; calling it shapes the clay, lays a ToyFace on it
 * and returns a ToyModel with bones from Rig. On ties a part to a bone and Paint to a colour, and
 * both survive a Join, so one blended skin can follow several bones. Rig takes its pivots in the
 * monster's own space, not relative to the parent bone, which is why they resemble the coordinates
 * of the limbs.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.ToyFace;

namespace KAVRO.Workshop;

/// <summary>
/// The monsters: all have the same bones, each where its own body needs them, and so share their motions.
/// </summary>
static partial class Monster
{
    /// <summary>
    /// These numbers go to Paint and Dye to pick one of the toy's colours, and the garden monsters
    /// use the same ones. Renumbering them would recolour the models.
    /// </summary>
    const int Coat = 0;
    const int Light = 1;
    const int Trim = 2;
    const int Extra = 3;

    /// <summary>For those who are lined up almost side-on.</summary>
    const float FrontalYaw = 18;

    /// <summary>
    /// The values are methods, so filling the table builds no model; a model is made when its entry
    /// is called. The key equals the name given to the ToyModel inside the method, and the two
    /// should be changed together.
    /// </summary>
    public static readonly Dictionary<string, Func<ToyModel>> Kinds = new()
    {
        ["OctopusA"] = Octopus,
        ["OctopusC"] = Squid,
        ["KrakeA"] = Kraken,
        ["PuffeA"] = Puffer,
        ["CrabA"] = Crab,
        ["StarfishA"] = Starfish,
        ["StarfishB"] = SunStar,
        ["PlantaGeezer"] = Cactus,
        ["PlantaQueen"] = Flower,
        ["PlantaSlave"] = Radish,
        ["RabbyYoung"] = Rabbit,
    };

    /// <param name="top">The height at which what wobbles on its head begins.</param>
    static Bone[] Rig(float neck, float top, Vector3 arm, Vector3 leg) => ToyModel.Rig(
        ("root", "", default),
        ("body", "root", new(0, leg.Y, 0)),
        ("head", "body", new(0, neck, 0)),
        ("top", "head", new(0, top, 0)),
        ("leftArm", "body", arm),
        ("leftLeg", "root", leg));

    /// <summary>Lies to the left and curls up at its end; then it is turned so many degrees to the front.</summary>
    static Clay Tentacle(float thick, float reach, float turn) =>
        Tube(thick, thick * 0.42f,
            new(-0.6f, 1.9f, 0),
            new(-reach * 0.5f, thick + 0.1f, 0),
            new(-reach * 0.85f, thick * 0.7f, 0),
            new(-reach, thick + 0.45f, 0)).Turn(0, turn, 0).On("leftLeg").Twin();

    /// <summary>A flat bump on the skin, where it is nearest to a point.</summary>
    static Clay Spot(Clay skin, float x, float y, float z, float radius)
    {
        // The ball's centre is sunk below the skin by 0.55 of its radius, so 0.45 stands out: with
        // radius 0.5 the bump is 0.225 high. The result takes neither colour nor bone from the
        // skin, so callers add Paint and On themselves.
        var place = skin.Nearest(new(x, y, z));
        return Ball(radius).At(place - skin.Normal(place, 0.02f) * radius * 0.55f);
    }

    static ToyModel Octopus()
    {
        // Kept in a variable because the face and the four spots are fitted to it as well as the
        // body; changing these eggs moves them along.
        var head = Join(0.6f, Egg(1.95f, 1.8f, 1.8f).At(0, 3.9f, -0.05f), Egg(1.5f, 1, 1.4f).At(0, 2.45f, 0));
        var face = new ToyFace(head, new(0.76f, 3.7f, 0.53f), new(2.62f, 0.55f), Lips.Tongue, "35B8B0") { Cross = 0.3f };
        // Three tentacles and their twins make six, and the pair of arms brings the count to
        // eight. The tentacles are blended into the head within one Join, yet stay on the leg
        // bones.
        return new("OctopusA", Rig(2, 5.5f, new(-1.1f, 1.9f, 0.2f), new(-0.6f, 1.6f, 0)), face,
        [
            Join(0.3f, head.On("head"), Tentacle(0.58f, 2.2f, 62), Tentacle(0.58f, 2.3f, 5), Tentacle(0.58f, 2.2f, -58)),
            Tube(0.45f, 0.24f, new(-1.1f, 2, 0.2f), new(-2, 2, 0.5f), new(-2.5f, 2.6f, 0.6f), new(-2.3f, 3.2f, 0.6f))
                .On("leftArm").Twin(),
            Spot(head, 0.9f, 5.4f, 0.8f, 0.5f).Paint(Trim).On("head"),
            Spot(head, -0.3f, 5.6f, 0.7f, 0.34f).Paint(Trim).On("head"),
            Spot(head, 1.8f, 4.7f, 0, 0.38f).Paint(Trim).On("head"),
            Spot(head, -1.4f, 5.1f, 0, 0.45f).Paint(Trim).On("head"),
        ]);
    }

    static ToyModel Squid()
    {
        var head = Limb(new(0, 3.1f, 0), new(0, 6.2f, -0.2f), 1.55f, 0.35f);
        // An eye distance of 0 puts the eye on the midline. An oval gives a middle, half a width
        // and half a height, so this one spans y 1.8 to 5.3 and takes in both the eye at 3.75 and
        // the mouth at 2.45.
        var face = new ToyFace(head, new(0, 3.75f, 0.75f), new(2.45f, 0.55f), Lips.Teeth, "FF8A3C")
        {
            Cross = 0.25f,
            Ovals = [new(0, 3.55f, 1.35f, 1.75f)],
        };
        // The fin's corners are already written as heights on the body, from 4.4 to 7, so its At
        // shifts only the depth.
        return new("OctopusC", Rig(1.9f, 4.8f, new(-1.1f, 2.2f, 0.1f), new(-0.5f, 1.5f, 0)), face,
        [
            head.On("head"),
            Slab(Shape.Polygon(0.3f, (0, 7), (-2.2f, 4.9f), (0, 4.4f), (2.2f, 4.9f)), 0.5f, 0.25f).At(0, 0, -0.2f)
                .Paint(Trim).On("top"),
            Join(0.2f, Tentacle(0.46f, 1.6f, 60), Tentacle(0.46f, 1.7f, 0), Tentacle(0.46f, 1.6f, -60)).Paint(Extra),
            Join(0.2f,
                Tube(0.3f, 0.22f, new(-1.1f, 2.3f, 0.1f), new(-1.9f, 2.1f, 0.4f), new(-2.3f, 2.7f, 0.6f)),
                Egg(0.42f, 0.55f, 0.3f).At(-2.35f, 3.05f, 0.65f).Paint(Trim)).On("leftArm").Twin(),
        ]);
    }

    static ToyModel Kraken()
    {
        var head = Join(0.6f, Egg(1.8f, 1.8f, 1.7f).At(0, 4.1f, 0), Egg(1.9f, 1.25f, 1.6f).At(0, 2.8f, 0.05f));
        var face = new ToyFace(head, new(0.78f, 3.8f, 0.5f), new(2.72f, 0.85f), Lips.Fangs, "FFB02E") { Cross = 0.7f };
        // Used twice below: once as the arm itself and once as a copy thinner by 0.1 and moved
        // forward by 0.42, which only dyes the front of the arm with Light.
        var arm = Tube(0.62f, 0.26f,
            new(-1.3f, 2, 0), new(-2.4f, 2.3f, 0.1f), new(-2.8f, 3.5f, 0.2f), new(-2.5f, 4.6f, 0.3f),
                new(-2.95f, 5.1f, 0.3f));
        // The cap is an egg slightly larger than the head, of which Keep leaves just what lies
        // inside the block. The block is raised by half its height before it is turned, so its
        // underside tilts about the origin and then becomes the rim at y 4.5.
        return new("KrakeA", Rig(2, 5.2f, new(-1.4f, 2, 0), new(-0.6f, 1.6f, 0)), face,
        [
            Join(0.3f, head.On("head"), Tentacle(0.68f, 2.2f, 55), Tentacle(0.68f, 2.2f, -35)),
            Join(0, arm, arm.Grow(-0.1f).At(0.08f, 0, 0.42f).Dye(Light, 0.2f)).On("leftArm").Twin(),
            Join(0.2f, Egg(1.98f, 1.92f, 1.88f).At(0, 4.15f, 0),
                Block(6, 3, 6).At(0, 1.5f, 0).Turn(-14, 0, 0).At(0, 4.5f, 0).Keep())
                .Paint(Trim).On("head"),
            Join(0.1f,
                Limb(new(1.2f, 5.4f, -0.6f), new(1.7f, 6.3f, -0.7f), 0.18f, 0.36f),
                Limb(new(1.2f, 5.4f, -0.6f), new(2.1f, 5.6f, -0.9f), 0.18f, 0.32f)).Paint(Trim).On("top"),
            Slab(Shape.Star(5, 0.55f, 0.3f, 0.08f), 0.24f).Turn(-42, 0, 0).At(0, 5.48f, 1.33f).Paint(Extra).On("head"),
        ])
        { Yaw = FrontalYaw };
    }

    static ToyModel Puffer()
    {
        var middle = new Vector3(0, 3.3f, 0);
        var ball = Ball(2.05f).At(middle);
        // The spike starts at 1.9, inside the ball of radius 2.05, so no gap shows, and its
        // rounded end reaches 2.75. It points to the front, is raised by up and then swung round
        // by round: (90, 0) points straight up, (50, 180) up and back. The move to the middle
        // comes last, since the turns are about the origin.
        Clay Spike(float up, float round) =>
            Limb(new(0, 0, 1.9f), new(0, 0, 2.65f), 0.36f, 0.1f).Turn(-up, round, 0).At(middle).Paint(Trim).On("head");
        // The mouth is set at height 0, far below the oval, which ends at y 2.4. The ring among
        // the parts forms the lips instead.
        var face = new ToyFace(ball, new(0.88f, 3.75f, 0.56f), new(0, 0.1f), Lips.Smile, "3F8FE0")
        {
            Cross = -0.35f,
            Ovals = [new(0, 3.7f, 1.85f, 1.3f)],
        };
        // Spikes with a round of 0 or 180 lie on the midline and need no Twin; the other five are
        // doubled, which makes thirteen. No part hangs on the leg bones, and the heart-shaped tail
        // uses "top", whose pivot is the ball's middle height.
        return new("PuffeA", Rig(3.2f, 3.3f, new(-1.9f, 2.8f, 0.3f), new(0, 3, 0)), face,
        [
            Join(0, ball, Egg(3, 1.6f, 3).At(0, 1.35f, 0.3f).Dye(Light, 0.25f)).On("head"),
            Ring(0.3f, 0.2f).Turn(100, 0, 0).At(0, 2.75f, 2.02f).Paint(Extra).On("head"),
            Spike(90, 0),
            Spike(55, 0),
            Spike(50, 180),
            Spike(52, 68).Twin(),
            Spike(45, 125).Twin(),
            Spike(18, 85).Twin(),
            Spike(0, 135).Twin(),
            Spike(-48, 70).Twin(),
            Egg(0.75f, 0.5f, 0.18f).Turn(0, -15, 15).At(-2.4f, 2.7f, 0.3f).Paint(Extra).On("leftArm").Twin(),
            Slab(Shape.Heart(2), 0.4f, 0.2f).Turn(0, 90, -90).At(0, 3.2f, -2.55f).Paint(Extra).On("top"),
        ])
        { Yaw = FrontalYaw };
    }

    static ToyModel Crab()
    {
        // Stalks and eyeballs are part of the shell because the face is laid on this clay and its
        // eyes sit on the balls, at x 0.84 on both sides.
        var shell = Join(0.25f,
            Egg(2, 1.3f, 1.5f).At(0, 2.05f, 0),
            Limb(new(-0.65f, 2.8f, 0.4f), new(-0.8f, 4, 0.5f), 0.27f).Twin(),
            Ball(0.76f).At(-0.84f, 4.35f, 0.5f).Twin());
        // Three ovals: one for each eyeball, kept just inside its radius of 0.76, and one for the
        // mouth on the shell.
        var face = new ToyFace(shell, new(0.84f, 4.33f, 0.52f), new(2.15f, 0.85f), Lips.Fangs, "46B556")
        {
            Lids = 0.2f,
            Ovals = [new(-0.84f, 4.35f, 0.72f, 0.72f), new(0.84f, 4.35f, 0.72f, 0.72f), new(0, 2.05f, 1.3f, 0.75f)],
        };
        // x is where the knee is, and z is spread by 1.3 and 1.4 towards the foot. Leg(-1.45, 0.6)
        // runs from (-0.75, 1.4, 0.6) over (-1.45, 1.05, 0.78) to (-1.55, 0.2, 0.84).
        static Clay Leg(float x, float z) =>
            Tube(0.32f, 0.2f, new(x + 0.7f, 1.4f, z), new(x, 1.05f, z * 1.3f), new(x - 0.1f, 0.2f, z * 1.4f))
                .On("leftLeg").Twin();
        // The claw is opened by a wedge from y 3.6 to 5.1, past the egg's top at 4.85. At 2 thick,
        // the wedge also cuts through the egg's whole depth of 1.2, and its Extra paint colours
        // the cut faces.
        return new("CrabA", Rig(1.5f, 3, new(-1.7f, 2.3f, 0.3f), new(-1, 1.4f, 0)), face,
        [
            Join(0, shell, Egg(2.4f, 0.8f, 2.2f).At(0, 0.75f, 0.3f).Dye(Light, 0.2f)).On("head"),
            Leg(-1.45f, 0.6f),
            Leg(-2.25f, -0.3f),
            Join(0.15f,
                Limb(new(-1.7f, 2.3f, 0.3f), new(-2.4f, 2.9f, 0.6f), 0.3f),
                Egg(0.85f, 1.1f, 0.6f).At(-2.55f, 3.75f, 0.7f).Paint(Trim),
                Slab(Shape.Polygon(0, (0, 0), (0.4f, 1.5f), (-0.6f, 1.5f)), 2, 0.02f).At(-2.55f, 3.6f, 0.7f)
                    .Paint(Extra).Cut())
                .On("leftArm").Twin(),
        ])
        { Yaw = FrontalYaw };
    }

    static ToyModel Starfish()
    {
        var middle = new Vector3(0, 2.75f, 0);
        // The limbs get their bones before they are blended, so the star is one smooth skin that
        // still bends at "top", arms and legs.
        var star = Join(0.5f,
            Egg(1.65f, 1.6f, 1.25f).At(middle).On("head"),
            Limb(new(0, 3.3f, 0), new(0, 4.4f, 0), 1, 0.7f).On("head"),
            Limb(new(0, 4.6f, 0), new(0.2f, 5.6f, 0), 0.62f, 0.36f).Soft(0.2f).On("top"),
            Limb(new(-1.3f, 3.1f, 0), new(-2.6f, 3.6f, 0), 0.8f, 0.36f).On("leftArm").Twin(),
            Limb(new(-0.85f, 1.65f, 0), new(-1.55f, 0.42f, 0), 0.85f, 0.42f).On("leftLeg").Twin());
        var face = new ToyFace(star, new(0.62f, 3.15f, 0.47f), new(2.2f, 0.62f), Lips.Fangs, "3F8FE0") { Cross = 0.5f };
        // The spots are sought from z 1, in front of the star, so that they land on its front.
        // Their bone must be that of the limb beneath, or they would drift off it when it moves.
        return new("StarfishA", Rig(2.4f, 4.2f, new(-1.1f, 3, 0), new(-0.7f, 1.9f, 0)), face,
        [
            star,
            Spot(star, 0.1f, 5.15f, 1, 0.24f).Paint(Trim).On("top"),
            Spot(star, 0, 4.6f, 1, 0.3f).Paint(Trim).On("top"),
            Spot(star, -2.15f, 3.42f, 1, 0.28f).Paint(Trim).On("leftArm").Twin(),
            Spot(star, -1.3f, 0.9f, 1, 0.28f).Paint(Trim).On("leftLeg").Twin(),
        ]);
    }

    static ToyModel SunStar()
    {
        var middle = new Vector3(0, 2.95f, 0);
        var disc = Egg(1.65f, 1.65f, 1.2f).At(middle);
        // Starts 1.3 from the middle, inside the disc of 1.65, and is turned before it is moved so
        // that it swings about the disc's centre. A positive turn leans to the left.
        Clay Ray(float turn) => Limb(new(0, 1.3f, 0), new(0, 2.5f, 0), 0.58f, 0.24f).Turn(0, 0, turn).At(middle);
        // Its ball spans 2.33 to 3.17 from the middle and so swallows the ray's end at 2.74.
        Clay Tip(float turn) => Ball(0.42f).At(0, 2.75f, 0).Turn(0, 0, turn).At(middle).Paint(Trim);
        var face = new ToyFace(disc, new(0.62f, 3.25f, 0.46f), new(2.35f, 0.5f), Lips.Tongue, "8F5FD8")
        {
            HasLashes = true,
            Lids = 0.22f,
        };
        // One ray upwards and three pairs make seven, about 51 degrees apart. A Tip needs the same
        // angle and bone as its Ray; the tips stay outside the Join and so keep a clear edge.
        return new("StarfishB", Rig(2.6f, 4.2f, new(-1.3f, 2.7f, 0), new(-0.55f, 1.8f, 0)), face,
        [
            Join(0.3f,
                disc.On("head"),
                Ray(0).On("top"),
                Ray(51).On("head").Twin(),
                Ray(103).On("leftArm").Twin(),
                Ray(156).On("leftLeg").Twin()),
            Tip(0).On("top"),
            Tip(51).On("head").Twin(),
            Tip(103).On("leftArm").Twin(),
            Tip(156).On("leftLeg").Twin(),
        ]);
    }
}
