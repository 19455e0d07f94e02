namespace KAVRO.Engine;

/// <summary>
/// How the <see cref="Photographer"/> stands before a model. Without a <see cref="Lens"/> there is no perspective: a
/// length is as long in every part of the picture.
/// </summary>
public sealed record Shot
{
    /// <summary>Degrees above the ground: 0 is from the front (from -z), 90 straight down with +z at the top.</summary>
    public float Pitch { get; init; } = 18;

    /// <summary>Degrees round to the right (towards +x); 180 sees the face of what looks along +z.</summary>
    public float Yaw { get; init; } = 22;

    /// <summary>
    /// Fixes the frame: one unit of the model is so many of the sprite, and what doesn't fit is cut off. At 100 the
    /// sprite is as large in a scene as its model. Without it the model is shown whole, as large as fits.
    /// </summary>
    public float? Scale { get; init; }

    /// <summary>In a fixed frame, the point of the model that lies at the <see cref="Pivot"/>.</summary>
    public Vector3 Aim { get; init; }

    /// <summary>The sprite's pivot: (0, 0) is the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// <summary>The radius of the picture's corners in units of the sprite, for a model that fills the frame.</summary>
    public float Corner { get; init; }

    /// <summary>Pixels to a unit of the sprite.</summary>
    public float Fineness { get; init; } = 1.5f;

    /// <summary>Takes what a camera sees, from this place and with this field of view. The frame is the whole picture.</summary>
    public (Vector3 Eye, float FieldOfView)? Lens { get; init; }

    /// <summary>In the model's own space; without it the sun stands at the photographer's upper right.</summary>
    public Light? Light { get; init; }

    /// <summary>The model's parts throw shadows on each other, as in a room.</summary>
    public bool SelfShadows { get; init; }

    /// <summary>The colour of a soft shadow on an unseen ground at height 0; none if not given.</summary>
    public Colour? GroundShadow { get; init; }

    internal Quaternion Rotation => Turn.Euler(Pitch, -Yaw, 0);

    /// <summary>From the model's space to the photographer's: x to the right, y up, z away.</summary>
    internal Matrix4x4 ToView =>
        Matrix4x4.CreateTranslation(-(Lens?.Eye ?? default)) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation));

    internal Light Lighting => Light ?? Sun.Beside(Rotation);

    /// <summary>Lays every point where its shadow falls on the ground.</summary>
    internal Matrix4x4 ToGround
    {
        get
        {
            var way = Lighting.Way;
            var fall = Math.Max(-way.Y, 0.1f);
            return Matrix4x4.Identity with { M21 = way.X / fall, M22 = 0, M23 = way.Z / fall };
        }
    }
}
