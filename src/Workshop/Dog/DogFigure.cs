namespace KAVRO.Workshop;

/// <summary>The dog as scene objects: hang <see cref="Node"/> where it shall stand, and play its motions on it or above it.</summary>
public sealed class DogFigure
{
    readonly SceneNode[] bones;

    public DogFigure(string skin = "Skin1", string suit = "Suit1", string eyes = "Eyes1")
    {
        Body = new(Dog.Body, Dog.Looks[skin], Dog.Looks[suit]);
        bones = Body.GrowBones(Node);
        // it goes with the hips, so that a dog that lies in its bed counts as seen there
        var hips = Dog.Bones[0].Place;
        bones[0].Add(new SceneNode("Body", -hips.X, -hips.Y, -hips.Z) { Body });
        bones[0].Add(new SceneNode("Face", -hips.X, -hips.Y, -hips.Z) { new MeshRenderer(Dog.Face, Dog.FaceLook) { Bones = bones } });
        LeftEye = new(Dog.LeftEye, Dog.Looks[eyes]);
        RightEye = new(Dog.RightEye, Dog.Looks[eyes]);
        Bone("leftEye").Add(LeftEye);
        Bone("rightEye").Add(RightEye);
        foreach (var (name, bone, place, _) in Dog.Anchors)
            if (name != bone)
                Bone(bone).Add(new SceneNode(name, place.X, place.Y, place.Z));
        Life = new(bones);
        Node.Add(Life);
    }

    public SceneNode Node { get; } = new("Dog");

    /// <summary>Wears the skin in its first slot and the suit in its second.</summary>
    public MeshRenderer Body { get; }
    public MeshRenderer LeftEye { get; }
    public MeshRenderer RightEye { get; }
    public DogLife Life { get; }

    /// <summary>Stands still as in one moment of a motion: for photographs.</summary>
    public DogFigure Pose(string motion, float time)
    {
        foreach (var track in Dog.Motions[motion].Tracks)
        {
            var node = track.Target == "" ? Node : Bone(track.Target[(track.Target.LastIndexOf('/') + 1)..]);
            var value = track.At(time);
            if (track.Channel == Channel.Turn)
                node.LocalRotation = Turn.Euler(value);
            else if (track.Channel == Channel.Place)
                node.LocalPosition += value;
            else if (track.Channel == Channel.Scale)
                node.LocalScale *= value;
        }
        return this;
    }

    /// <summary>A bone, or one of the anchors.</summary>
    public SceneNode Bone(string name) => Dog.IndexOf(name) is var i and >= 0 ? bones[i]
        : bones[0].Find(name) ?? throw new ArgumentException($"The dog has no bone \"{name}\".");
}
