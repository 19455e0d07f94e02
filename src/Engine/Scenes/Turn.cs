namespace KAVRO.Engine;

/// <summary>Turns of a left-handed world, in degrees.</summary>
public static class Turn
{
    const float ToRadians = MathF.PI / 180;

    /// <summary>About z first, then x, then y. Positive y turns forward to the right, positive x turns up to forward.</summary>
    public static Quaternion Euler(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * ToRadians, x * ToRadians, z * ToRadians);

    public static Quaternion Euler(Vector3 degrees) => Euler(degrees.X, degrees.Y, degrees.Z);

    /// <summary>Each angle from 0 up to 360.</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        var forward = Vector3.Transform(Vector3.UnitZ, q);
        var right = Vector3.Transform(Vector3.UnitX, q);
        var x = MathF.Atan2(-forward.Y, MathF.Sqrt(forward.X * forward.X + forward.Z * forward.Z));
        var (y, z) = MathF.Abs(forward.Y) < 0.99999f
            ? (MathF.Atan2(forward.X, forward.Z), MathF.Atan2(right.Y, Vector3.Transform(Vector3.UnitY, q).Y))
            : (MathF.Atan2(-right.Z, right.X), 0);
        return new(Positive(x / ToRadians), Positive(y / ToRadians), Positive(z / ToRadians));
    }

    static float Positive(float degrees)
    {
        degrees = MathF.Round(degrees, 4);
        return degrees < 0 ? degrees + 360 : degrees;
    }

    /// <summary>Unit length; all zero is no turn.</summary>
    public static Quaternion Normal(Quaternion q)
    {
        var length = q.Length();
        return length < 1e-6f ? Quaternion.Identity : MathF.Abs(length - 1) < 1e-6f ? q : q * (1 / length);
    }

    /// <summary>The turn that brings forward to the given direction.</summary>
    public static Quaternion Look(Vector3 forward, Vector3? up = null)
    {
        if (forward.LengthSquared() < 1e-12f)
            return Quaternion.Identity;
        var z = Vector3.Normalize(forward);
        var x = Vector3.Cross(up ?? Vector3.UnitY, z);
        x = x.LengthSquared() < 1e-8f ? Vector3.UnitX : Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.CreateFromRotationMatrix(new(
            x.X, x.Y, x.Z, 0,
            y.X, y.Y, y.Z, 0,
            z.X, z.Y, z.Z, 0,
            0, 0, 0, 1));
    }

    /// <summary>Degrees between two turns, 0 to 180.</summary>
    public static float Angle(Quaternion a, Quaternion b)
    {
        var dot = Math.Min(MathF.Abs(Quaternion.Dot(a, b)), 1);
        return dot > 0.9999999f ? 0 : 2 * MathF.Acos(dot) / ToRadians;
    }

    /// <summary>At most that many degrees nearer; lands on the target exactly.</summary>
    public static Quaternion Towards(Quaternion from, Quaternion to, float degrees)
    {
        var angle = Angle(from, to);
        return angle <= degrees ? to : Quaternion.Slerp(from, to, degrees / angle);
    }
}
