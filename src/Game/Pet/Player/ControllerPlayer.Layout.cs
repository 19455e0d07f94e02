namespace KAVRO.Pet;

partial class ControllerPlayer
{
    [Set] Animator animator = null!, shadowAnimator = null!;
    [Set] MeshRenderer mainModel = null!, eyeLeftRenderer = null!, eyeRightRenderer = null!;
    [Set] CapsuleCollider capsule = null!;
    [Set] Walker navMeshAgent = null!;
    [Set] DogLife life = null!;
    readonly Dictionary<BoneType, SceneNode> bones = [];

    static readonly (BoneType Bone, string Name)[] boneNames =
    [
        (BoneType.LEFT_HAND, "leftHand"), (BoneType.RIGHT_HAND, "rightHand"), (BoneType.HEAD, "head"), (BoneType.TEATH, "teath"),
        (BoneType.SHOWER_HEAD, "showerHead"), (BoneType.SHOWER_BODY, "showerBody"), (BoneType.MOUTH, "mouth"),
    ];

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
            mainModel = figure.Body, eyeLeftRenderer = figure.LeftEye, eyeRightRenderer = figure.RightEye,
            capsule = new() { Radius = 1.3f, Height = 6, Centre = new(0, 3, 0) },
            navMeshAgent = new() { Acceleration = 1000 },
            life = figure.Life,
        };
        foreach (var (bone, name) in boneNames)
        {
            var node = pet.bones[bone] = figure.Bone(name);
            var (_, carrier, place, radius) = Dog.Anchors.First(anchor => anchor.Name == name);
            if (radius > 0)
                node.Add(new SphereCollider { Radius = radius, Centre = name == carrier ? place : default });
        }
        var node2 = figure.Node;
        node2.Add(pet);
        node2.Add(pet.navMeshAgent);
        node2.Add(pet.animator);
        node2.Add(pet.capsule);
        node2.Add(new SceneNode("Shadow") { (pet.shadowAnimator = new(shadowMachine)) });
        return pet;
    }

    static readonly Machine shadowMachine = new("PetShadow", lapsing: ["Show", "Hide"], layers:
    [
        new([new("Shown"), new("Hidden")], [new("Shown", "Hidden", "Hide"), new("Hidden", "Shown", "Show")]),
    ]);
}
