/*
 * Puts the pet together in code: its fields, its bones with their colliders, the clap stars, the
 * shadow and the small state machine that fades the shadow. Build fills the fields and bones first
 * and adds the components to the figure's node last, because the pet's OnWake and OnStart already
 * use them.
 */
namespace KAVRO.Pet;

partial class ControllerPlayer
{
    [Set] Animator animator;
    [Set] Animator shadowAnimator;
    [Set] DogFigure figure;
    [Set] MeshRenderer mainModel;
    [Set] CapsuleCollider capsule;
    [Set] Walker navMeshAgent;
    /// <summary>
    /// Filled by Build from boneNames; feet and spine aren't in there, so looking them up gives
    /// null.
    /// </summary>
    readonly Dictionary<BoneType, SceneNode> bones = [];

    public DogLife Life => figure.Life;

    /// <summary>For the left paw and the right.</summary>
    readonly SceneNode[] clapBursts = [new("LeftClap"), new("RightClap")];

    /// <summary>
    /// Each name must be among Dog.Anchors, or First throws in Build.
    /// </summary>
    static readonly (BoneType Bone, string Name)[] boneNames =
    [
        (BoneType.LEFT_HAND, "leftHand"), (BoneType.RIGHT_HAND, "rightHand"), (BoneType.HEAD, "head"), (BoneType.TEATH, "teath"),
        (BoneType.SHOWER_HEAD, "showerHead"), (BoneType.SHOWER_BODY, "showerBody"), (BoneType.MOUTH, "mouth"),
    ];

    /// <summary>
    /// The camera stands Height above the pet and Ahead before it, towards smaller z.
    /// </summary>
    static readonly Dictionary<PlayerCam, (float Height, float Ahead)> views = new()
    {
        [PlayerCam.INTERACTION] = Dog.Views["camInteraction"],
        [PlayerCam.PAT_A_CAKE] = Dog.Views["camPartACake"],
        [PlayerCam.FOOTBALL] = Dog.Views["camFootball"],
        [PlayerCam.TICKLE] = Dog.Views["camTickle"],
    };

    /// <summary>Stand it on its walking line, its face to the camera.</summary>
    public static ControllerPlayer Build()
    {
        var figure = new DogFigure();
        var pet = new ControllerPlayer
        {
            animator = new(PetMachine.Machine),
            figure = figure,
            mainModel = figure.Body,
            capsule = new() { Radius = 1.3f, Height = 6, Centre = new(0, 3, 0) },
            navMeshAgent = new() { Acceleration = 1000 },
        };
        foreach (var (bone, name) in boneNames)
        {
            var node = pet.bones[bone] = figure.Bone(name);
            var (_, carrier, place, radius) = Dog.Anchors.First(anchor => anchor.Name == name);
            // With radius 0 no collider is added here. An anchor that is its own carrier has its
            // collider moved to the place; others have it at the node's middle.
            if (radius > 0)
                node.Add(new SphereCollider { Radius = radius, Centre = name == carrier ? place : default });
        }
        // they hang beside head and body, and a tap between them would reach what is behind
        foreach (var ear in (string[])["leftEarTip", "rightEarTip"])
            figure.Bone(ear).Add(new CapsuleCollider { Radius = 0.55f, Height = 2, Centre = new(0, -0.4f, 0) });
        foreach (var burst in pet.clapBursts)
        {
            foreach (var recipe in Bursts.Get("Clap") ?? [])
                burst.Add(new SceneNode("Particles") { new Particles(recipe) { SortingLayer = SortingLayer.MagicFront } });
            // Stays off until ShowClap has moved it to the paw.
            burst.Object.Active = false;
            figure.Node.Add(burst);
        }
        // it lies on the floor, whatever the pet stands on
        var shade = new SceneNode("Shade", 0, 0.03f, 0) { new SpriteRenderer(Signs.Shade) { Order = -100 } };
        // Laid flat, as a sprite stands upright.
        shade.LocalEuler = new(90, 0, 0);
        shade.LocalScale = new(2.6f, 2, 1);
        figure.Node.Object.Name = "Pet";
        foreach (var part in (Component[])[pet, pet.navMeshAgent, pet.animator, pet.capsule])
            figure.Node.Add(part);
        figure.Node.Add(new SceneNode("Shadow") { (pet.shadowAnimator = new(shadowMachine)), shade });
        return pet;
    }

    /// <summary>
    /// Must stay above shadowMachine: static fields are set in the order they are written, and the
    /// machine takes this clip. The track finds its node by the name Shade.
    /// </summary>
    static readonly Clip fade = new("Fade", 0.4f, new Track("Shade", Channel.Opacity, new(0, Vector3.One), new(0.4f, Vector3.Zero)));

    /// <summary>
    /// SwitchShadow fires these triggers by name and resets the opposite one, so the names must
    /// match there.
    /// </summary>
    static readonly Machine shadowMachine = new("PetShadow", lapsing: ["Show", "Hide"], layers:
    [
        new([new("Shown"), new("Hidden", fade)], [new("Shown", "Hidden", "Hide"), new("Hidden", "Shown", "Show", 0.4f)]),
    ]);
}
