namespace KAVRO.Workshop;

/// <summary>
/// A toy's face and stitches. They are drawn on a patch of its skin, so they cost few triangles, stay clean at every
/// size, and change with the dials that motions turn.
/// </summary>
/// <param name="Skin">What it lies on, seen from the front.</param>
/// <param name="Eye">Place of the right eye (at x 0 it is the only one), and its radius.</param>
/// <param name="Mouth">Height and half of the width.</param>
sealed partial record ToyFace(Clay Skin, Vector3 Eye, Vector2 Mouth, ToyFace.Lips Kind, string Iris)
{
    public enum Lips { Muzzle, Smile, Fangs, Teeth, Tongue, Whiskers, Nibbler }

    public const string LifeDial = "life";

    /// <summary>The dials that clips turn, and the word of a pose for each of their numbers.</summary>
    public static readonly (string Name, string[] Words)[] MoodDials =
    [
        ("eyes", ["lids", "glad", "wince"]),
        ("lips", ["mouth", "cross", "dizzy"]),
    ];

    /// <summary>A plush has buttons for eyes, and seams.</summary>
    public bool IsSewn { get; init; }
    public bool HasLashes { get; init; }

    /// <summary>How heavy its lids and how cross its brows are at rest.</summary>
    public float Lids { get; init; }
    public float Cross { get; init; }

    /// <summary>
    /// The ovals (x, y and two radii) that hold the drawing; without any, one goes round eyes and mouth.
    /// </summary>
    public Vector4[] Ovals { get; init; } = [];

    public Material Look => field ??= new("ToyFace" + Iris)
    {
        Palette = [Colour.Hex(Iris)],
        Decal = Drawing,
        CastsShadow = false,
    };

    public SceneNode[] Dials() =>
    [
        .. MoodDials.Select(dial => new SceneNode(dial.Name)),
        new(LifeDial),
        new("eyePlace", Eye.X, Eye.Y, Eye.Z),
        new("mouthPlace", Mouth.X, Mouth.Y, (int)Kind),
        new("temper", Lids, Cross),
        new("make", IsSewn ? 1 : 0, HasLashes ? 1 : 0),
    ];

    public ToyMeshes Patch(string name)
    {
        var top = Eye.Y + Eye.Z * 2.3f;
        var bottom = Mouth.X - Mouth.Y - 0.2f;
        Vector4 whole = new(0, (top + bottom) / 2, Eye.X + Eye.Z * 1.9f, (top - bottom) / 2 + 0.1f);
        return SkinPatch.Of(name + "Face", Skin, Ovals.Length > 0 ? Ovals : [whole]);
    }
}
