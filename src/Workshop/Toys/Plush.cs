/*
 * Models six animals that share a skeleton, a trunk with limbs and the basic face settings. A
 * method picked from Kinds shapes its own muzzle, ears and tail, gets a face from Face and the
 * remaining parts from Body, and returns a ToyModel. Skull, trunk and tummy are static clay built
 * once and reused; the frog alone replaces the skull with a head of its own. Bone pivots are given
 * in the toy's own space, so those of ears and hands have to match the clay that hangs on them.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.ToyFace;

namespace KAVRO.Workshop;

/// <summary>The six friends: one rig, one skull that all hats fit, and ears, muzzles and tails of their own.</summary>
static class Plush
{
    /// <summary>
    /// Colour numbers for Paint and Dye. The fourth one differs in meaning from the monsters' list,
    /// so parts can't be copied across unchecked.
    /// </summary>
    const int Coat = 0;
    const int Light = 1;
    const int Trim = 2;
    const int Nose = 3;

    /// <summary>
    /// Holds methods, not models, so it can stand before the static clay below, which is needed
    /// only once an entry is called.
    /// </summary>
    public static readonly Dictionary<string, Func<ToyModel>> Kinds = new()
    {
        ["Bear"] = Bear,
        ["Bunny"] = Bunny,
        ["Cat"] = Cat,
        ["Dog"] = Puppy,
        ["Frog"] = Frog,
        ["Monkey"] = Monkey,
    };

    /// <summary>What is held leans away from the big head.</summary>
    public static readonly Vector3 Grip = new(8, 0, -24);

    /// <summary>
    /// Serves as the pivot of "leftHand", the end of the arm and the base of the paw, which keeps
    /// the three together when it is changed.
    /// </summary>
    static readonly Vector3 hand = new(-1.85f, 1.95f, 0.3f);
    /// <summary>
    /// X is the distance from the midline and Y the height. Frog and Monkey override it for their
    /// own faces.
    /// </summary>
    static readonly Vector3 eye = new(0.9f, 4.28f, 0.39f);
    /// <summary>
    /// Middle, half width and half height: it spans y 2.8 to 5.8. The array is shared, so a face
    /// that needs other ovals must get a new array, as Frog does, and not alter this one.
    /// </summary>
    static readonly Vector4[] faceOval = [new(0, 4.3f, 1.85f, 1.5f)];

    static readonly Clay skull = Join(0.4f,
        Egg(1.85f, 1.6f, 1.62f).At(0, 4.35f, 0),
        Egg(2, 1.15f, 1.55f).At(0, 3.85f, 0.03f));

    static readonly Clay trunk = Join(0.4f,
        Egg(1.25f, 1.05f, 1.1f).At(0, 1.6f, 0),
        Ball(0.9f).At(0, 2.3f, 0));

    static readonly Clay tummy = Egg(0.84f, 0.88f, 0.5f).At(0, 1.68f, 0.8f);

    /// <summary>
    /// Must stay below trunk and tummy, since static members are initialised from top to bottom and
    /// this one reads both. It joins them without a blend, just as Body shows them, so the patch
    /// fits the visible surface. The oval keeps 0.1 inside the tummy's outline of 0.84 by 0.88.
    /// </summary>
    public static ToyMeshes TummyPatch { get; } =
        SkinPatch.Of("Tummy", Join(0, trunk, tummy), new Vector4(0, 1.68f, 0.74f, 0.78f));

    /// <summary>
    /// An ear's seat turns about the middle of the head and its root where it grows; clips move only the ear.
    /// </summary>
    static Bone[] Rig(Vector3 ear) => ToyModel.Rig(
        ("root", "", default),
        ("body", "root", new(0, 1.2f, 0)),
        ("head", "body", new(0, 2.9f, 0)),
        ("tail", "body", new(0, 1.25f, -0.9f)),
        ("leftEarSeat", "head", new(0, 4.3f, 0)),
        ("leftEarRoot", "leftEarSeat", ear),
        ("leftEar", "leftEarRoot", ear),
        ("leftArm", "body", new(-0.9f, 2.45f, 0)),
        ("leftHand", "leftArm", hand),
        ("leftLeg", "root", new(-0.6f, 1.1f, 0)));

    /// <summary>
    /// The tail comes with its own shape and colour, and only its bone is set here. Paws left at
    /// Coat stay plain while the soles turn Light; with another colour, paws and soles share it.
    /// </summary>
    static Clay[] Body(Clay tail, int paws = Coat) =>
    [
        trunk.On("body"),
        tummy.Paint(Light).On("body"),
        Join(0, Limb(new(-0.9f, 2.45f, 0), hand, 0.38f, 0.5f),
            Ball(0.62f).At(hand + new Vector3(-0.2f, -0.1f, 0)).Dye(paws, 0.2f))
            .On("leftArm").Twin(),
        Join(0.3f,
            Limb(new(-0.6f, 1.1f, 0), new(-0.68f, 0.55f, 0.05f), 0.52f),
            Egg(0.58f, 0.42f, 0.76f).At(-0.7f, 0.42f, 0.25f),
            Ball(0.55f).At(-0.72f, 0.4f, 1.05f).Dye(paws == Coat ? Light : paws, 0.2f)).On("leftLeg").Twin(),
        tail.On("tail"),
    ];

    /// <summary>
    /// The skin has to include the muzzle, or the mouth would be laid on the skull behind it. Mouth
    /// is a height and wide its reach to the side; anything else an animal needs is changed on the
    /// result using "with".
    /// </summary>
    static ToyFace Face(Clay skin, Lips lips, string button, float mouth = 3.36f, float wide = 0.36f) =>
        new(skin, eye, new(mouth, wide), lips, button) { IsSewn = true, Ovals = faceOval };

    /// <summary>
    /// The inner shape is carved out of the outer one, and its paint becomes the lining of the
    /// hollow. It must sit further forward to open at the front: the bear's reaches back to z 0.12
    /// in an ear 0.42 deep to either side.
    /// </summary>
    static Clay Ears(Clay outer, Clay inner, int lining = Trim) =>
        Join(0.12f, outer, inner.Paint(lining).Cut()).On("leftEar").Twin();

    static ToyModel Bear()
    {
        // Kept apart from the skull so that it can be painted Light, but joined to it for the
        // face.
        var muzzle = Egg(0.82f, 0.66f, 0.62f).At(0, 3.55f, 1.3f);
        return new("Bear", Rig(new(-1.25f, 5.4f, 0)), Face(Join(0, skull, muzzle), Lips.Muzzle, "A8642E"),
        [
            skull.On("head"),
            muzzle.Paint(Light).On("head"),
            Egg(0.3f, 0.21f, 0.2f).At(0, 3.84f, 1.85f).Paint(Nose).On("head"),
            Ears(Egg(0.72f, 0.72f, 0.42f).At(-1.48f, 5.68f, 0), Egg(0.42f, 0.42f, 0.3f).At(-1.52f, 5.74f, 0.42f)),
            .. Body(Ball(0.42f).At(0, 1.25f, -1.2f)),
        ])
        { EarsUnderHat = (20, 0) };
    }

    static ToyModel Bunny()
    {
        var muzzle = Egg(0.72f, 0.52f, 0.45f).At(0, 3.5f, 1.28f);
        // Ear and lining go through the same turn and move, so the hollow stays centred in the
        // leaning ear.
        static Clay Placed(Clay ear) => ear.Turn(0, 0, 13).At(-0.72f, 5.55f, 0);
        return new("Bunny", Rig(new(-0.72f, 5.6f, 0)), Face(Join(0, skull, muzzle), Lips.Nibbler, "8A5AC8", 3.42f),
        [
            skull.On("head"),
            muzzle.Paint(Light).On("head"),
            Egg(0.22f, 0.16f, 0.16f).At(0, 3.78f, 1.68f).Paint(Nose).On("head"),
            Ears(Placed(Egg(0.58f, 1.35f, 0.36f).At(0, 1.15f, 0)), Placed(Egg(0.3f, 0.85f, 0.24f).At(0, 1.3f, 0.36f))),
            .. Body(Ball(0.55f).At(0, 1.25f, -1.3f).Paint(Light)),
        ])
        { EarsUnderHat = (48, 92), HasLongEars = true };
    }

    static ToyModel Cat()
    {
        var muzzle = Egg(0.7f, 0.5f, 0.45f).At(0, 3.5f, 1.28f);
        // Narrows from wide to 0.24 of it at the tip, 0.8 to 0.192 for the outer ear. The
        // flattening comes before At; otherwise it would also shrink the lining's z of 0.36 to
        // 0.216 and make the hollow shallower.
        static Clay Ear(float wide, float tip, float z) =>
            Limb(default, new(0, tip, 0), wide, wide * 0.24f).Stretch(1, 1, 0.6f).Turn(0, 0, 26).At(-1.1f, 5.4f, z);
        var face = Face(Join(0, skull, muzzle), Lips.Whiskers, "3FA864") with { HasLashes = true };
        return new("Cat", Rig(new(-1.1f, 5.4f, 0)), face,
        [
            Join(0.25f, skull, Limb(new(-1.5f, 3.8f, 0.1f), new(-2.05f, 3.6f, 0.1f), 0.5f, 0.2f).Twin()).On("head"),
            muzzle.Paint(Light).On("head"),
            Egg(0.2f, 0.15f, 0.15f).At(0, 3.76f, 1.69f).Paint(Nose).On("head"),
            Ears(Ear(0.8f, 1.2f, 0), Ear(0.48f, 0.95f, 0.36f)),
            .. Body(Tube(0.26f, 0.34f, new(0, 1.2f, -0.9f), new(0, 1.2f, -1.8f), new(0, 2, -2.3f),
                new(0, 2.7f, -2.1f)), Light),
        ])
        { EarsUnderHat = (16, 0) };
    }

    static ToyModel Puppy()
    {
        var muzzle = Egg(0.92f, 0.66f, 0.72f).At(0, 3.5f, 1.3f);
        // The dyed egg has no Twin, so just the right eye gets a Light patch. The hanging ears
        // have no hollow and therefore bypass Ears.
        return new("Dog", Rig(new(-1.55f, 5.3f, 0)), Face(Join(0, skull, muzzle), Lips.Muzzle, "3F7FE0", 3.32f, 0.42f),
        [
            Join(0, skull, Egg(0.68f, 0.74f, 1).At(0.98f, 4.4f, 1.2f).Dye(Light, 0.14f)).On("head"),
            muzzle.Paint(Light).On("head"),
            Egg(0.36f, 0.26f, 0.24f).At(0, 3.82f, 1.92f).Paint(Nose).On("head"),
            Join(0.4f,
                Limb(new(-1.35f, 5.45f, 0), new(-2, 5.15f, 0), 0.36f),
                Egg(0.4f, 1.05f, 0.7f).Turn(0, 0, -12).At(-2.22f, 4.4f, 0)).Paint(Trim).On("leftEar").Twin(),
            .. Body(Limb(new(0, 1.25f, -0.9f), new(0, 2, -1.75f), 0.34f, 0.22f).Paint(Trim), Light),
        ])
        { EarsUnderHat = (14, -10) };
    }

    static ToyModel Frog()
    {
        // The eyeballs are blended into the head, so the face can be laid over them.
        var head = Join(0.35f,
            Egg(1.75f, 1.4f, 1.55f).At(0, 4.2f, 0),
            Egg(2.12f, 1.08f, 1.62f).At(0, 3.78f, 0.06f),
            Ball(0.74f).At(-0.98f, 5.05f, 0.68f).Twin());
        // The eyes move up onto the balls, so each ball gets an oval of its own and the third one
        // holds the wide mouth.
        var face = Face(head, Lips.Smile, "E8A02C", 3.68f, 0.95f) with
        {
            Eye = new(1, 5.02f, 0.41f),
            Ovals = [new(-1, 5.1f, 0.68f, 0.72f), new(1, 5.1f, 0.68f, 0.72f), new(0, 3.85f, 1.9f, 0.85f)],
        };
        // The ear bones exist here too but carry no clay. The glasses rise by 0.74, exactly the
        // step from the shared eye height of 4.28 to this one's 5.02.
        return new("Frog", Rig(new(-1, 5, 0)), face,
        [
            Join(0, head, Egg(2.2f, 0.8f, 1.9f).At(0, 2.85f, 0.6f).Dye(Light, 0.2f)).On("head"),
            Limb(new(0, 2.55f, 1.1f), new(-0.48f, 2.55f, 1.05f), 0.14f, 0.28f).Twin().Paint(Trim).On("body"),
            .. Body(Ball(0.25f).At(0, 1.2f, -1.05f), Trim),
        ])
        { HatShift = new(0, 0.32f, -0.25f), GlassesShift = new(0, 0.74f, -0.12f) };
    }

    static ToyModel Monkey()
    {
        var mask = Join(0.15f,
            Egg(0.8f, 0.88f, 0.5f).Turn(0, -22, 0).At(-0.68f, 4.32f, 1.24f).Twin(),
            Egg(1.12f, 0.7f, 0.66f).At(0, 3.52f, 1.26f));
        // The eyes move in from 0.9 to 0.78, nearer to the middles of the mask's eye patches at
        // 0.68.
        var face = Face(Join(0, skull, mask), Lips.Smile, "B8702E", 3.35f, 0.6f) with { Eye = eye with { X = 0.78f } };
        return new("Monkey", Rig(new(-1.8f, 4.2f, 0)), face,
        [
            Join(0.2f, skull, Limb(new(0, 5.7f, 0.2f), new(0.2f, 6.15f, 0.3f), 0.3f, 0.14f)).On("head"),
            mask.Paint(Light).On("head"),
            Egg(0.2f, 0.12f, 0.12f).At(0, 3.8f, 1.86f).Paint(Nose).On("head"),
            Ears(Egg(0.7f, 0.72f, 0.34f).At(-2.25f, 4.25f, 0), Egg(0.42f, 0.45f, 0.26f).At(-2.35f, 4.25f, 0.34f), Light),
            .. Body(Tube(0.24f, 0.22f,
                new(0, 1.2f, -0.9f), new(0, 1.1f, -1.9f), new(0, 1.9f, -2.5f), new(0, 2.6f, -2.1f),
                    new(0, 2.2f, -1.7f)), Light),
        ]);
    }
}
