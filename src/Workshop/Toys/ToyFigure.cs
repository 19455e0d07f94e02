namespace KAVRO.Workshop;

/// <summary>
/// A friend or a monster as scene objects, 0.65 high. Hang <see cref="Node"/> below the object on which one of the
/// <see cref="ToyMotions"/> plays.
/// </summary>
public sealed class ToyFigure
{
    const float Size = 0.1f;

    readonly ToyModel model;
    readonly ToyLife life;

    public ToyFigure(string kind)
    {
        model = Toybox.Model(kind);
        Node = new("Figure") { LocalScale = new(Size), LocalEuler = new(0, model.Yaw, 0) };
        var skin = new SceneNode("Skin");
        Node.Add(skin);
        Body = model.Body.ShowOn(skin, Toybox.Colours("Skin" + kind)[0]);
        Body.GrowBones(Node);

        var dials = model.Face.Dials();
        foreach (var dial in dials)
            Node.Add(dial);
        model.FacePatch.ShowOn(Carried("Face", "head"), model.Face.Look).Dials = dials;
        if (Toybox.Friends.Contains(kind))
            Plush.TummyPatch.ShowOn(Carried("Tummy", "body"), model.Face.Look).Dials = dials;

        Head = Carried("HeadMount", "head");
        Back = Carried("BackMount", "body");
        Hand = new("HandMount") { LocalEuler = Plush.Grip };
        (Node.Find("rightHand") ?? Part("rightArm")).Add(Hand);
        life = new(model, Head, Part(ToyFace.LifeDial));
        Node.Add(life);
    }

    public SceneNode Node { get; }
    public MeshRenderer Body { get; }

    /// <summary>Where a friend wears a <see cref="ToyItem"/>, unmoved and unturned.</summary>
    public SceneNode Head { get; }
    public SceneNode Back { get; }
    public SceneNode Hand { get; }

    /// <summary>Puts on an item or a skin, for photographs.</summary>
    public ToyFigure Wear(string name, int colour = 0)
    {
        Material[] look = [Toybox.Colours(name)[colour]];
        if (name.StartsWith("Skin"))
        {
            Body.Materials = look;
            return this;
        }
        var item = new ToyItem(name);
        item.Renderer.Materials = look;
        var mount = item.Fit switch
        {
            ToyFit.Hand => Hand,
            ToyFit.Neck => Back,
            _ => Head,
        };
        mount.Add(item.Node);
        life.FitHat();
        return this;
    }

    /// <summary>Stands still as in one moment of a motion, for photographs.</summary>
    public ToyFigure Hold(Clip clip, float time)
    {
        foreach (var track in clip.Tracks)
        {
            var node = Part(track.Target);
            var value = track.At(time);
            if (track.Channel == Channel.Turn)
                node.LocalRotation = Turn.Euler(value);
            else if (track.Channel == Channel.Place)
                node.LocalPosition += value;
            else
                node.LocalScale *= value;
        }
        return this;
    }

    SceneNode Part(string name) => Node.Find(name) ?? throw new ArgumentException($"The toy has no part \"{name}\".");

    /// <summary>A node that goes with a bone, and in which all is told where it is on the standing body.</summary>
    SceneNode Carried(string name, string bone)
    {
        var carrier = Part(bone);
        var node = new SceneNode(name) { LocalPosition = -carrier.Position / Size };
        node.LocalPosition = Vector3.Transform(node.LocalPosition, Quaternion.Conjugate(Node.LocalRotation));
        carrier.Add(node);
        return node;
    }
}
