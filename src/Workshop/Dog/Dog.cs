using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

/// <summary>
/// The dog, 6 units high, feet at the origin, looking along +z; its left is at -x.
/// All shapes are told where they are on the standing body.
/// </summary>
public static partial class Dog
{
    const float Height = 6;

    /// <summary>Name, parent and place on the standing body; what is left has a twin on the right.</summary>
    static readonly (string Name, string Parent, Vector3 Place)[] joints =
    [
        ("hips", "", new(0, 1.45f, 0)),
        ("spine", "hips", new(0, 2.1f, -0.05f)),
        ("head", "spine", new(0, 3.05f, 0)),
        ("jaw", "head", new(0, 3.55f, 0.45f)),
        ("leftEar", "head", new(-1.25f, 5.3f, -0.05f)),
        ("leftEarTip", "leftEar", new(-2.0f, 4.7f, -0.05f)),
        ("leftArm", "spine", new(-0.66f, 2.62f, 0)),
        ("leftForearm", "leftArm", new(-1.16f, 2.3f, 0.02f)),
        ("leftHand", "leftForearm", new(-1.52f, 2.02f, 0.05f)),
        ("leftLeg", "hips", new(-0.45f, 1.2f, 0)),
        ("leftKnee", "leftLeg", new(-0.48f, 0.75f, 0.03f)),
        ("leftFoot", "leftKnee", new(-0.5f, 0.35f, 0)),
        ("tail", "hips", new(0, 1.5f, -0.8f)),
        ("tailTip", "tail", new(0, 2.05f, -1.35f)),
    ];

    public static IReadOnlyList<Bone> Bones { get; } = MakeBones();

    static Bone[] MakeBones()
    {
        var all = new List<(string Name, string Parent, Vector3 Place)>();
        foreach (var joint in joints)
        {
            all.Add(joint);
            if (joint.Name.StartsWith("left"))
                all.Add(("right" + joint.Name[4..], joint.Parent.StartsWith("left") ? "right" + joint.Parent[4..] : joint.Parent,
                    joint.Place * new Vector3(-1, 1, 1)));
        }
        return [.. from joint in all
                   let parent = all.FindIndex(j => j.Name == joint.Parent)
                   select new Bone(joint.Name, parent, parent < 0 ? joint.Place : joint.Place - all[parent].Place)];
    }

    public static int IndexOf(string bone) => indices.GetValueOrDefault(bone, -1);

    static readonly Dictionary<string, int> indices = Bones.Select((b, i) => (b.Name, i)).ToDictionary(b => b.Name, b => b.i);

    /// <summary>Where a bone is on the standing body.</summary>
    public static Vector3 PlaceOf(string bone)
    {
        var place = Vector3.Zero;
        for (var i = IndexOf(bone); i >= 0; i = Bones[i].Parent)
            place += Bones[i].Place;
        return place;
    }

    /// <summary>The names from the hips down to a bone, as clips give them.</summary>
    public static string PathOf(int bone) =>
        Bones[bone].Parent < 0 ? Bones[bone].Name : $"{PathOf(Bones[bone].Parent)}/{Bones[bone].Name}";

    /// <summary>
    /// What the game touches and aims at: a name, the bone that carries it, its place seen from that bone, and
    /// the radius of the ball that takes touches.
    /// </summary>
    public static IReadOnlyList<(string Name, string Bone, Vector3 Place, float Radius)> Anchors { get; } =
    [
        ("leftHand", "leftHand", default, 0.6f),
        ("rightHand", "rightHand", default, 0.6f),
        ("head", "head", new(0, 1.45f, 0), 1.6f),
        ("teath", "head", new(0, 0.4f, 1.5f), 0.6f),
        ("mouth", "head", new(0, 0.42f, 1.5f), 0),
        ("showerHead", "head", new(0, 2, 0.2f), 1.5f),
        ("showerBody", "spine", new(0, -0.1f, 0.2f), 1.2f),
    ];

    /// <summary>From where a camera looks at the standing dog's face: height above its feet, and how far in front.</summary>
    public static IReadOnlyDictionary<string, (float Height, float Ahead)> Views { get; } = new Dictionary<string, (float, float)>
    {
        ["camInteraction"] = (3.4f, 10.5f), ["camPartACake"] = (3.6f, 8.5f), ["camFootball"] = (4.3f, 19.5f), ["camTickle"] = (3.4f, 9),
    };

    /// <summary>The face fills the screen at times, and what is drawn on it must lie close to the skin.</summary>
    const float CloseUp = 0.5f;

    /// <summary>The four colours of a coat.</summary>
    const int Coat = 0;
    const int Light = 1;
    const int Dark = 2;
    const int Skin = 3;

    static readonly Clay trunk = Join(0.5f,
        Egg(0.98f, 0.95f, 0.86f).At(0, 1.72f, 0).On("hips"),
        Egg(0.8f, 0.8f, 0.7f).At(0, 2.5f, -0.03f).On("spine"));

    static readonly Clay neck = Limb(new(0, 2.6f, 0), new(0, 3.4f, 0), 0.55f).On("spine");

    static readonly Clay leg = Join(0.15f,
        Limb(new(-0.46f, 1.25f, 0), new(-0.48f, 0.75f, 0.02f), 0.5f, 0.42f).On("leftLeg"),
        Limb(new(-0.48f, 0.75f, 0.02f), new(-0.5f, 0.4f, 0), 0.42f, 0.4f).On("leftKnee"));

    /// <summary>Hands hang close to the hips, and a foot stands beside the other.</summary>
    const float LooseGrip = 4;

    static readonly Clay foot = Egg(0.46f, 0.33f, 0.6f).At(-0.52f, 0.33f, 0.14f).On("leftFoot").Grip(LooseGrip);

    static readonly Clay arm = Join(0.12f,
        Limb(new(-0.6f, 2.62f, 0), new(-1.16f, 2.3f, 0.02f), 0.33f, 0.3f).On("leftArm"),
        Limb(new(-1.16f, 2.3f, 0.02f), new(-1.5f, 2.04f, 0.05f), 0.3f).On("leftForearm").Grip(LooseGrip));

    static readonly Clay hand = Egg(0.4f, 0.4f, 0.38f).At(-1.6f, 1.96f, 0.06f).On("leftHand").Grip(LooseGrip);

    /// <summary>What clothes can cover.</summary>
    static readonly Clay figure = Figure(foot);

    static Clay Figure(Clay foot) => Join(0.3f,
        trunk, neck,
        leg.Twin(), foot.Soft(0.15f).Twin(),
        arm.Unshaded().Twin(), hand.Soft(0.12f).Unshaded().Twin());

    static readonly Clay body = Join(0.3f, figure,
        Tube(0.27f, 0.22f, new(0, 1.4f, -0.6f), new(0, 1.62f, -1.05f), new(0, 2.05f, -1.35f)).On("tail"),
        Tube(0.22f, 0.2f, new(0, 2.05f, -1.35f), new(0, 2.5f, -1.42f), new(0, 2.85f, -1.22f)).On("tailTip").Soft(0.05f),
        Egg(0.66f, 1.0f, 0.7f).At(0, 1.9f, 0.75f).Dye(Light, 0.2f),
        Egg(0.7f, 0.48f, 0.9f).At(-0.55f, 0.1f, 0.2f).Twin().Dye(Light, 0.15f),
        Ball(0.5f).At(-1.7f, 1.88f, 0.06f).Twin().Dye(Light, 0.15f),
        Ball(0.42f).At(0, 2.9f, -1.2f).Dye(Light, 0.15f)).Net(0.11f);

    /// <summary>Skull, cheeks, muzzle and chin are one skin, on which the face is drawn.</summary>
    static readonly Clay head = Join(0.4f,
        Egg(1.72f, 1.45f, 1.42f).At(0, 4.5f, 0).On("head"),
        Egg(0.95f, 0.85f, 0.9f).At(-0.78f, 3.98f, 0.25f).On("head").Twin(),
        Egg(0.52f, 0.36f, 0.5f).At(-0.25f, 3.86f, 1.33f).On("head").Twin().Soft(0.3f),
        Egg(0.36f, 0.32f, 0.42f).At(0, 4.02f, 1.45f).On("head").Soft(0.3f),
        Egg(0.7f, 0.5f, 0.72f).At(0, 3.56f, 0.98f).On("jaw").Soft(0.3f),
        Egg(0.98f, 0.72f, 1.05f).At(0, 3.55f, 1.45f).Dye(Light, 0.2f),
        Egg(0.2f, 0.95f, 0.8f).At(0, 5f, 1.3f).Dye(Light, 0.22f)).Net(0.085f);

    static readonly Clay ears = Join(0.3f,
        Limb(new(-1.15f, 5.32f, 0), new(-1.95f, 4.85f, 0), 0.36f, 0.42f).On("leftEar"),
        Limb(new(-1.95f, 4.85f, 0), new(-2.12f, 3.9f, 0), 0.42f, 0.52f).On("leftEarTip")).Stretch(1, 1, 0.62f).Paint(Dark).Twin().Net(0.11f);

    /// <summary>What ends clothes is far deeper than the body: where it grazed the back, it would leave a hem there.</summary>
    const float Deep = 4;

    static readonly Clay torso = Block(6, 1.4f, Deep, 0.02f).At(0, 2.15f, 0);
    static readonly Clay legs = Block(2.4f, 0.8f, Deep, 0.02f).At(0, 1.05f, 0);

    /// <summary>All above the hem of the shorts, so that only this one gets a cord.</summary>
    static readonly Clay legEnds = Block(2.4f, 3.2f, Deep, 0.02f).At(0, 2.25f, 0);

    static readonly Clay sleeveEnd = ArmBelow(0).Twin();

    /// <summary>Takes a sleeve off at the elbow, or so much nearer to the hand.</summary>
    static Clay ArmBelow(float down) => OnForearm(Drum(0.5f, 1.2f, round: 0.02f).At(0, -down, 0));

    /// <summary>Where a shirt ends at the elbow. It is narrow there, or it would reach into the flank.</summary>
    static readonly Clay beyondShirt = OnForearm(Drum(0.62f, 1.2f, 0.4f, 0.02f)).Twin();

    static Clay OnForearm(Clay upright) => upright.Turn(0, 0, -55).At(-1.67f, 1.95f, 0.04f);

    /// <summary>A net is ragged where cloth ends, so cloth ends only under the cord of its hem.</summary>
    const float UnderHem = 0.03f;

    /// <summary>Shirt, shorts and their hems: thin cloth that follows the body.</summary>
    static readonly Clay[] suit =
    [
        Join(0.02f, figure.Grow(0.05f), torso.Grow(UnderHem).Keep(), beyondShirt.Grow(-UnderHem).Cut()).Net(0.085f).Closer(0.75f).Printed(),
        // a foot that hangs down must not pull them out of their hem
        Join(0.02f, Figure(foot.On("leftKnee").Grip(1)).Grow(0.07f), legs.Grow(UnderHem).Keep()).Paint(3).Net(0.085f).Closer(0.75f),
        Join(0, Join(0.3f, trunk, neck, leg.Twin()).Grow(0.045f), torso.Seam(0.065f)).Paint(1).Net(0.045f).Closer(0.55f),
        Join(0, arm.Grow(0.04f).Twin(), sleeveEnd.Seam(0.075f)).Paint(1).Net(0.05f).Closer(0.5f),
        Join(0, Join(0.3f, trunk, leg.Twin()).Grow(0.085f), legEnds.Seam(0.075f)).Paint(1).Net(0.05f).Closer(0.6f),
    ];

    public static Mesh Body { get; } = MakeBody("Dog", CloseUp);

    /// <summary>For other bodies on the same bones.</summary>
    internal static (Clay Body, Clay Head, Clay Ears, Clay Figure) Bare => (body, head, ears, figure);

    /// <summary>With fewer triangles, for where it stays small.</summary>
    public static Mesh FarBody { get; } = MakeBody("FarDog", 2.2f);

    static Mesh MakeBody(string name, float coarseness) => new Sculpture(name, [body.Marked(stripes, spots), head.Marked(stripes, spots),
        // ears fly up, and must leave no shade on the cheeks
        ears.Removable(),
        Pads(hand, new(-0.8f, -0.58f, 0.1f), new(-0.58f, 0.8f, 0), 0.19f).On("leftHand").Twin().Net(0.05f),
        Pads(foot, new(0, -1, 0.1f), Vector3.UnitZ, 0.16f).On("leftFoot").Twin().Net(0.05f),
        .. suit.Select(s => s.Material(1).Removable())]) { Bones = Bones, Coarseness = coarseness }.Mesh();

    /// <summary>The same for every coat.</summary>
    public static Mesh Nose { get; } = new Sculpture("DogNose",
        Join(0.12f, Egg(0.3f, 0.2f, 0.2f).At(0, 4.2f, 1.82f), Egg(0.15f, 0.14f, 0.16f).At(0, 4.06f, 1.85f)))
        { Detail = Height, Coarseness = CloseUp / 2 }.Mesh();

    /// <summary>The soft pads of a paw: a large one and three toes, on the side to which the way leads.</summary>
    static Clay Pads(Clay paw, Vector3 way, Vector3 toes, float size)
    {
        var middle = paw.Bounds.Centre;
        var side = Vector3.Normalize(Vector3.Cross(way, toes)) * size;
        var ahead = Vector3.Normalize(Vector3.Cross(side, way)) * size;
        Clay Pad(float aside, float before, float radius) =>
            Ball(radius).At(Vector3.Lerp(paw.Nearest(middle + way * 0.35f + side * aside + ahead * before), middle, radius * 1.5f));
        return Join(0.02f,
            Pad(0, -0.35f, size),
            Pad(-1.15f, 0.6f, size * 0.52f),
            Pad(0, 1.15f, size * 0.52f),
            Pad(1.15f, 0.6f, size * 0.52f)).Paint(Skin);
    }
}
