namespace KAVRO.Workshop;

/// <summary>The dog as scene objects: hang <see cref="Node"/> where it shall stand, and play its motions on it or above it.</summary>
public sealed class DogFigure
{
    readonly SceneNode[] bones;

    public DogFigure(string skin = "Skin1", string suit = "Suit1", string eyes = "Eyes1")
    {
        Body = new(Dog.Body, Dog.Looks[skin], Dog.Looks[suit]);
        bones = Body.GrowBones(Node);
        Body.Shadowless = [Bone("tail"), Bone("tailTip")];
        // it goes with the hips, so that a dog that lies in its bed counts as seen there
        var hips = Dog.Bones[0].Place;
        var trim = new MeshRenderer { Bones = bones };
        var body = new SceneNode("Body", -hips.X, -hips.Y, -hips.Z)
        {
            Body,
            new SceneNode("Trim") { trim, new SuitTrim(Body, trim) },
        };
        bones[0].Add(body);
        // photographs and canvases draw in the order of the tree, and the face goes over the skin
        body.SiblingIndex = 0;

        SceneNode[] dials = [.. Dog.MoodDials.Select(dial => new SceneNode(dial.Name)), new(Dog.GazeDial)];
        foreach (var dial in dials)
            Bone("head").Add(dial);
        MeshRenderer Drawn(Mesh patch, Material look) => new(patch, look) { Bones = bones, Dials = dials };
        LeftEye = Drawn(Dog.LeftEye, Dog.Looks[eyes]);
        RightEye = Drawn(Dog.RightEye, Dog.Looks[eyes]);
        Mouth = Drawn(Dog.Mouth, Dog.MouthLook);
        var neck = Dog.PlaceOf("head");
        Bone("head").Add(new SceneNode("Face", -neck.X, -neck.Y, -neck.Z)
        {
            new SceneNode("Nose") { new MeshRenderer(Dog.Nose, Dog.NoseLook) },
            new SceneNode("LeftEye") { LeftEye },
            new SceneNode("RightEye") { RightEye },
            new SceneNode("Mouth") { Mouth },
        });
        foreach (var (name, bone, place, _) in Dog.Anchors)
            if (name != bone)
                Bone(bone).Add(new SceneNode(name, place.X, place.Y, place.Z));
        Life = new(bones, dials);
        Node.Add(Life);
    }

    public SceneNode Node { get; } = new("Dog");

    /// <summary>Wears the skin in its first slot and the suit in its second.</summary>
    public MeshRenderer Body { get; }
    public MeshRenderer LeftEye { get; }
    public MeshRenderer RightEye { get; }
    public MeshRenderer Mouth { get; }
    public DogLife Life { get; }

    /// <summary>Stands still as in one moment of a motion: for photographs.</summary>
    public DogFigure Pose(string motion, float time) => Hold(Dog.Motions[motion], time);

    /// <summary>Makes a face, for photographs: one of <see cref="Dog.Moods"/>, or the words of a pose.</summary>
    public DogFigure Mood(string face)
    {
        foreach (var (dial, _) in Dog.MoodDials)
            Bone(dial).LocalPosition = default;
        Bone("jaw").LocalPosition = Dog.Bones[Dog.IndexOf("jaw")].Place;
        var clip = Dog.Overlay("Mood", face);
        return Hold(clip, clip.Length);
    }

    public DogFigure Hold(Clip clip, float time)
    {
        foreach (var track in clip.Tracks)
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
