/*
 * Sculpts two robots once, each on the same six bones, and lets every figure share the mesh of its
 * sort. The constructor picks mesh and team material together and hangs the bones and the body
 * under Node. The material slots are the team's, Gear and Display, in that order, and the pieces
 * choose among them by Material(1) and Material(2). Left wings and fists are modelled alone and
 * doubled by Twin.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.FighterLooks;

namespace KAVRO.Workshop;

/// <summary>A machine that hovers, around its origin: a spiky one that throws fire, or a round and kind one that heals.</summary>
public sealed class RobotFigure
{
    /// <summary>The face looks this far up, to the camera.</summary>
    const float FaceTilt = -26;

    /// <summary>
    /// The second value is the index of the parent: -1 for none, 0 for the hull, which must
    /// therefore stay first. The list must also stay above the meshes, whose Sculpt reads it while
    /// the class is being set up.
    /// </summary>
    static readonly Bone[] bones =
    [
        new("hull", -1, default),
        new("lid", 0, new(0, 0.3f, -0.3f)),
        new("leftWing", 0, new(-0.45f, 0.1f, -0.15f)),
        new("rightWing", 0, new(0.45f, 0.1f, -0.15f)),
        new("leftFist", 0, new(-0.72f, -0.2f, 0.3f)),
        new("rightFist", 0, new(0.72f, -0.2f, 0.3f)),
    ];

    /// <summary>
    /// The hull is turned by FaceTilt like the face, so the screen lies flat on it. The screen is
    /// 0.24 deep about 0.48, so its front is at 0.6, where the eyes are centred: half of each
    /// stands out. The three spikes of the lid fan out at -34, 0 and 34 degrees.
    /// </summary>
    static readonly Mesh spiky = Sculpt("RobotSpiky",
    [
        Join(0.05f, Block(1.14f, 1, 1.1f, 0.3f).Turn(FaceTilt, 0, 0), Drum(0.18f, 0.3f, 0.36f).At(0, -0.52f, 0)).Paint(Coat).On("hull"),
        Join(0.05f,
        [
            Egg(0.52f, 0.22f, 0.44f).Turn(FaceTilt, 0, 0).At(0, 0.44f, -0.22f),
            .. Enumerable.Range(-1, 3).Select(i => Spike(0.5f).Turn(-14, 0, i * 34).At(-i * 0.22f, 0.52f, -0.22f)),
            Spike(0.45f).Turn(-70, 0, 0).At(0, 0.36f, -0.45f),
        ]).Paint(Cloth).On("lid"),
        Join(0.05f, Egg(0.16f, 0.28f, 0.3f), Spike(0.48f).Turn(0, 0, 66)).At(-0.56f, 0.12f, -0.12f).Paint(Cloth).On("leftWing").Twin(),
        Join(0.04f,
            Ball(0.19f),
            Spike(0.3f).Scale(0.7f).Turn(90, 0, 0).At(-0.09f, 0, 0.1f).Twin()).At(-0.72f, -0.2f, 0.3f).Paint(Pale).On("leftFist").Twin(),
        OnFace(Block(0.86f, 0.58f, 0.24f, 0.11f), 0.48f).Paint(Ink).Material(1),
        OnFace(Slab(Shape.Polygon(0.025f, (-0.33f, 0.18f), (-0.06f, 0.05f), (-0.1f, -0.04f), (-0.3f, -0.02f)), 0.07f).Twin(), 0.6f)
            .Paint(Gold).Material(2).Net(0.025f),
        OnFace(Block(0.08f, 0.09f, 0.06f).At(-0.06f, -0.16f, 0).Twin(), 0.6f).Paint(White).Material(2),
    ]);

    /// <summary>
    /// Wood with Material(2) is not wood but the second colour of Display, 8CFFB4, used for the
    /// cross, the eyes and the mouth. The hull is not painted as a whole, for that would cover the
    /// Pale of its belly.
    /// </summary>
    static readonly Mesh round = Sculpt("RobotRound",
    [
        Join(0.1f, Egg(0.62f, 0.56f, 0.58f), Drum(0.14f, 0.3f, 0.3f).At(0, -0.55f, 0), Ball(0.5f).At(0, -0.5f, 0.4f).Dye(Pale, 0.06f))
            .On("hull"),
        Join(0.04f, Egg(0.4f, 0.16f, 0.36f).At(0, 0.46f, -0.16f), Limb(new(0, 0.5f, -0.16f), new(0, 0.8f, -0.24f), 0.05f))
            .Paint(Cloth).On("lid"),
        Slab(Shape.Box(0.46f, 0.17f, 0.06f) + Shape.Box(0.17f, 0.46f, 0.06f), 0.14f).Turn(-45, 0, 0).At(0, 0.94f, -0.28f)
            .Paint(Wood).Material(2).On("lid").Net(0.04f),
        Join(0.05f, Egg(0.3f, 0.07f, 0.17f), Egg(0.22f, 0.06f, 0.13f).Turn(0, -30, 0).At(0.04f, -0.02f, -0.16f))
            .Turn(0, 0, -24).At(-0.78f, 0.26f, -0.15f).Paint(Pale).On("leftWing").Twin(),
        Ball(0.16f).At(-0.68f, -0.2f, 0.3f).Paint(Pale).On("leftFist").Twin(),
        OnFace(Egg(0.45f, 0.33f, 0.2f), 0.44f).Paint(Ink).Material(1),
        OnFace(Slab(Shape.Arc(0.085f, 10, 170, 0.07f).At(0.18f, 0.02f).Mirror(), 0.1f), 0.6f).Paint(Wood).Material(2).Net(0.025f),
        OnFace(Slab(Shape.Arc(0.1f, 210, 330, 0.06f).At(0, -0.06f), 0.1f), 0.6f).Paint(Wood).Material(2).Net(0.025f),
    ]);

    /// <summary>
    /// The names must be in the table of FighterLooks, or Of throws.
    /// </summary>
    public RobotFigure(bool kind)
    {
        Body = new(kind ? round : spiky, Of("Set1", kind ? "RobotSupport" : "Robot"), Gear, Display);
        // Node exists already, since its initialiser runs before the constructor's body.
        Body.GrowBones(Node);
        Node.Add(new SceneNode("Body") { Body });
    }

    /// <summary>
    /// Bones and body both hang under this node, so moving it moves the whole robot.
    /// </summary>
    public SceneNode Node { get; } = new("Robot");

    /// <summary>Wears its team's material in the first slot.</summary>
    public MeshRenderer Body { get; }

    static Mesh Sculpt(string name, Clay[] pieces) => new Sculpture(name, pieces) { Bones = bones, Coarseness = 1.6f }.Mesh();

    /// <summary>
    /// Stands on the origin and narrows upward, so a later Turn swings it about its base.
    /// </summary>
    static Clay Spike(float length) => Limb(default, new(0, length, 0), 0.16f, 0.045f);

    /// <summary>
    /// Moves the piece ahead first and tilts it after, about the robot's middle, so it lands on the
    /// tilted face: 0.6 ahead ends about 0.54 ahead and 0.26 up.
    /// </summary>
    static Clay OnFace(Clay piece, float ahead) => piece.At(0, 0, ahead).Turn(FaceTilt, 0, 0).On("hull");
}
