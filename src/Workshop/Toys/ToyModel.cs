namespace KAVRO.Workshop;

/// <summary>
/// A friend or a monster as it is sculpted: about 6.5 high, feet at the origin, looking along +z, its left at -x.
/// </summary>
sealed class ToyModel(string name, Bone[] bones, ToyFace face, Clay[] pieces)
{
    public ToyMeshes Body { get; } =
        ToyMeshes.Of(name, face.IsSewn ? ToyMeshes.FriendTriangles : ToyMeshes.MonsterTriangles, pieces, bones);

    public ToyFace Face { get; } = face;
    public ToyMeshes FacePatch { get; } = face.Patch(name);

    /// <summary>Degrees by which the left ear slides down the head under a hat, and by which it then droops.</summary>
    public (float Slide, float Droop) EarsUnderHat { get; init; }

    /// <summary>Its ears are too long for any helmet, and stand out of the top.</summary>
    public bool HasLongEars { get; init; }

    /// <summary>How far hats and glasses move to suit eyes that stand high.</summary>
    public Vector3 HatShift { get; init; }
    public Vector3 GlassesShift { get; init; }

    /// <summary>Degrees to its right, for those who would else show only their side in a fight.</summary>
    public float Yaw { get; init; }

    /// <summary>Bones from their names, parents and places on the standing body; what is left gets a twin.</summary>
    public static Bone[] Rig(params (string Name, string Parent, Vector3 Place)[] joints)
    {
        static string Right(string name) => name.Replace("left", "right");

        var all = joints.Concat(
            from joint in joints
            where joint.Name.StartsWith("left")
            select (Name: Right(joint.Name), Parent: Right(joint.Parent), Place: joint.Place with { X = -joint.Place.X }))
            .ToList();
        return
        [
            .. from joint in all
               let parent = all.FindIndex(other => other.Name == joint.Parent)
               select new Bone(joint.Name, parent, parent < 0 ? joint.Place : joint.Place - all[parent].Place),
        ];
    }
}
