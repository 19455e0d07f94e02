namespace KAVRO.Workshop;

// where the marks of coats and cloth lie
public static partial class Dog
{
    /// <summary>For round marks: spots, hearts.</summary>
    static readonly Marking spots = new((0.3f, 0.27f, 500), (0.2f, 0.18f, 900), (0.13f, 0.12f, 900), (0.085f, 0.08f, 500))
    {
        Gap = 0.14f,
        Lean = 22,
        MostBent = 0.2f,
        Spared = IsFace,
    };

    /// <summary>For long marks that lie across head, trunk, limbs and tail.</summary>
    static readonly Marking stripes = new((0.52f, 0.085f, 700), (0.34f, 0.07f, 900), (0.2f, 0.05f, 900))
    {
        Gap = 0.11f,
        Lean = 6,
        Mirrored = true,
        Up = AlongLimb,
        Spared = IsFace,
    };

    /// <summary>For stars and blossoms on cloth.</summary>
    static readonly Marking prints = new((0.17f, 0.17f, 900), (0.1f, 0.1f, 900))
    {
        Gap = 0.1f,
        Lean = 25,
    };

    /// <summary>A shirt's cloth goes round the trunk, and from a seam at the shoulder round the arms.</summary>
    static readonly Roll trunkCloth = new(new(0, 0, 0), new(0, 1, 0), 5);
    static readonly Roll sleeveCloth = new(new(-0.6f, 2.62f, 0), new(-1.5f, 2.04f, 0.05f), 2.5f)
    {
        Seam = (new(-0.8f, 2.9f, 0), new(-0.979f, 0.204f, 0)),
    };

    /// <summary>Takes all patterns of suits. Say it last.</summary>
    static Clay Printed(this Clay cloth) =>
        cloth.Marked(null, prints).Woven(trunkCloth, sleeveCloth, sleeveCloth.Mirror());

    /// <summary>Boots have a roll each.</summary>
    static readonly Roll bootCloth = new(new(-0.5f, 0, 0.14f), new(-0.5f, 1, 0.14f), 3) { Seam = (default, -Vector3.UnitX) };

    /// <summary>Eyes, with their brows, keep clear of marks.</summary>
    static bool IsFace(Vector3 place)
    {
        // as the eyes are drawn
        var off = new Vector2(MathF.Atan2(MathF.Abs(place.X), place.Z + 0.3f) * 1.7f - 0.8f, place.Y - 4.75f);
        return place.Z > 0 && place.Y > 3 && (off / new Vector2(0.56f, 0.68f)).Length() < 1;
    }

    static Vector3 AlongLimb(Vector3 place, Vector3 normal)
    {
        // over the head they run from ear to ear, and those of the cheeks spread from under the ears
        if (place.Y > 3)
            return Vector3.Cross(normal, Vector3.UnitX);
        if (place.Z < -1)
            return place.Y < 1.9f ? new(0, 0.6f, -0.8f) : Vector3.UnitY;
        return MathF.Abs(place.X) > 0.95f && place.Y > 1.6f ? new(place.X, -0.64f * MathF.Abs(place.X), 0) : Vector3.UnitY;
    }
}
