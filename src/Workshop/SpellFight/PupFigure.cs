/*
 * Builds a pup from the bare dog by adding a tunic and the gear of its rank, sculpted once per
 * rank and shared by all pups. Each figure has its own DogFigure, whose body gets the shared mesh
 * and two materials: the team's in slot 0 and Gear in slot 1. The paint numbers count within a
 * slot, so Gold without Material(1) would give the coat's colour. The circle of stars waits
 * switched off until PupMotions.Fall turns it on by its node name.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.FighterLooks;

namespace KAVRO.Workshop;

/// <summary>A small wizard on the dog's bones, with its face: a soldier under a helmet, or a general with crown and cape.</summary>
public sealed class PupFigure
{
    public const float SoldierScale = 0.3f;
    public const float GeneralScale = 0.36f;

    /// <summary>The node that circles over a beaten pup.</summary>
    internal const string Stars = "Stars";

    const float Coarseness = 3.4f;

    /// <summary>
    /// Hats come without a bone and are bound to the head here; the cape and the wand bind
    /// themselves.
    /// </summary>
    static readonly Mesh soldier = Sculpt("PupSoldier", [.. Helmet().Select(piece => piece.On("head")), .. Wand(0.55f)]);
    static readonly Mesh general = Sculpt("PupGeneral", [.. Crown().Select(piece => piece.On("head")), .. Cape(), .. Wand(0.7f)]);

    /// <summary>
    /// Each star is moved 1.9 out before the last turn, which therefore carries it round the ring
    /// to 0, 90, 180 or 270 degrees. The second and fourth sit 0.3 higher.
    /// </summary>
    static readonly Mesh stars = new Sculpture("PupStars",
    [
        .. Enumerable.Range(0, 4).Select(i => Star(0.6f).Turn(90, 0, 0).At(0, i % 2 * 0.3f, 1.9f).Turn(0, i * 90, 0)),
    ]) { Coarseness = 5 }.Mesh();

    public PupFigure(bool general)
    {
        // The parameter hides the field of the same name, hence the class name in front.
        Body.Mesh = general ? PupFigure.general : soldier;
        Body.Materials = [Of("Set2", general ? "General" : "Solder"), Gear];
        Figure.LeftEye.Mesh = Dog.FarFace[0];
        Figure.RightEye.Mesh = Dog.FarFace[1];
        Figure.Mouth.Mesh = Dog.FarFace[2];
        // The stars hang under this node and shrink with it: for a soldier 4.2 up becomes 1.26.
        // They lie behind the origin because Fall puts the head there.
        Node.LocalScale = new(general ? GeneralScale : SoldierScale);
        var circle = new SceneNode(Stars, 0, 4.2f, -3.2f) { new MeshRenderer(stars, Display) };
        circle.Object.Active = false;
        Node.Add(circle);
    }

    public DogFigure Figure { get; } = new();
    public SceneNode Node => Figure.Node;

    /// <summary>Wears its team's material in the first slot.</summary>
    public MeshRenderer Body => Figure.Body;

    /// <summary>
    /// Puts the gear on the dog and binds the whole to the dog's bones, so that the dog's poses
    /// move it. The tunic is made from the figure grown by 0.1, to lie outside the coat.
    /// </summary>
    static Mesh Sculpt(string name, Clay[] gear)
    {
        var (body, head, ears, figure) = Dog.Bare;
        var tunic = Block(2.7f, 1.9f, 2.1f, 0.02f).At(0, 1.95f, 0.14f);
        return new Sculpture(name,
        [
            body.Net(0.15f),
            head.Grow(-0.015f),
            ears.Net(0.15f),
            Join(0.05f, figure.Grow(0.1f), tunic.Keep()).Paint(Cloth).Net(0.14f),
            .. gear,
        ]) { Bones = Dog.Bones, Detail = 6, Coarseness = Coarseness }.Mesh();
    }

    /// <summary>It sits far back, for the face is seen from above.</summary>
    static Clay[] Helmet() => OnHead(
    [
        Join(0.1f, Egg(1.62f, 1.3f, 1.52f), Block(5, 3, 5).At(0, -1.5f, 0).Cut()).Paint(Cloth).Net(0.14f),
        Ring(1.5f, 0.2f).Stretch(1.05f, 1, 1).Paint(Cloth).Net(0.14f),
        Tube(0.2f, 0.2f, new(0, 0.25f, 1.5f), new(0, 0.98f, 1.02f), new(0, 1.32f, 0), new(0, 0.98f, -1.02f), new(0, 0.25f, -1.5f))
            .Paint(Gold).Material(1).Net(0.13f),
        Ball(0.36f).At(0, 1.6f, 0).Paint(Gold).Material(1).Net(0.14f),
    ]);

    static Clay[] Crown() => OnHead(
    [
        Egg(1.12f, 0.85f, 1.12f).At(0, 0.65f, 0).Paint(Cloth).Net(0.16f),
        Join(0.14f,
        [
            Ring(1.16f, 0.24f).Stretch(1, 1.5f, 1).At(0, 0.42f, 0),
            .. Enumerable.Range(0, 6).Select(i =>
                Join(0.05f, Limb(new(0, 0.55f, 1.14f), new(0, 1.35f, 1.42f), 0.3f, 0.12f), Ball(0.22f).At(0, 1.45f, 1.45f))
                    .Turn(0, i * 60, 0)),
        ]).Paint(Gold).Material(1).Net(0.11f),
    ]);

    /// <summary>
    /// Hats are modelled upright about their own origin. They must be tilted first and lifted
    /// after, or the tilt would swing them off the head.
    /// </summary>
    static Clay[] OnHead(Clay[] hat) => Array.ConvertAll(hat, piece => piece.Turn(-24, 0, 0).At(0, 5.05f, -0.25f));

    /// <summary>
    /// Hangs from the spine alone, so it follows the back and not the legs.
    /// </summary>
    static Clay[] Cape() =>
    [
        Join(0.5f,
            Limb(new(-0.6f, 2.85f, -0.6f), new(-1.5f, 0.85f, -1.5f), 0.25f, 0.4f).Twin(),
            Limb(new(-0.2f, 2.85f, -0.75f), new(-0.6f, 0.85f, -2), 0.25f, 0.42f).Twin(),
            Limb(new(0, 2.85f, -0.75f), new(0, 1, -1.85f), 0.25f, 0.36f)).Paint(Cloth).On("spine").Net(0.16f),
        Ring(0.78f, 0.3f).At(0, 2.95f, -0.05f).Paint(White).Material(1).On("spine").Net(0.16f),
    ];

    static Clay[] Wand(float star) =>
    [
        Limb(new(1.45f, 1.9f, -0.1f), new(2.75f, 2.5f, 1.3f), 0.15f).Paint(Wood).Material(1).On("rightHand").Net(0.13f),
        Star(star).Turn(58, 18, 0).At(2.95f, 2.65f, 1.6f).Paint(Gold).Material(1).On("rightHand"),
    ];

    /// <summary>
    /// All measures are shares of the radius, so a star keeps its form at any size: one of 0.6 is
    /// 0.33 thick.
    /// </summary>
    static Clay Star(float radius) => Slab(Shape.Star(5, radius, radius * 0.55f, radius * 0.16f), radius * 0.55f).Net(radius * 0.18f);
}
