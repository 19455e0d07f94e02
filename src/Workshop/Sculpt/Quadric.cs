namespace KAVRO.Workshop;

/// <summary>
/// A weighted sum of squares of linear functions of a place, such as its distances from many planes. In double
/// precision, since a small error is the difference of large terms.
/// </summary>
struct Quadric
{
    double xx;
    double yy;
    double zz;
    double xy;
    double xz;
    double yz;
    double x;
    double y;
    double z;
    double constant;

    public void Add(in Linear f, double weight)
    {
        xx += weight * f.X * f.X;
        yy += weight * f.Y * f.Y;
        zz += weight * f.Z * f.Z;
        xy += weight * f.X * f.Y;
        xz += weight * f.X * f.Z;
        yz += weight * f.Y * f.Z;
        x += weight * f.X * f.Offset;
        y += weight * f.Y * f.Offset;
        z += weight * f.Z * f.Offset;
        constant += weight * f.Offset * f.Offset;
    }

    public void Add(in Quadric other)
    {
        xx += other.xx;
        yy += other.yy;
        zz += other.zz;
        xy += other.xy;
        xz += other.xz;
        yz += other.yz;
        x += other.x;
        y += other.y;
        z += other.z;
        constant += other.constant;
    }

    public readonly double At(Vector3 p) =>
        p.X * (xx * p.X + 2 * (xy * p.Y + xz * p.Z + x))
        + p.Y * (yy * p.Y + 2 * (yz * p.Z + y))
        + p.Z * (zz * p.Z + 2 * z)
        + constant;
}

/// <summary>A linear function of a place.</summary>
record struct Linear(double X, double Y, double Z, double Offset)
{
    /// <summary>The one that has a given value at a point.</summary>
    public static Linear Through(Vector3 point, float value, Vector3 gradient)
    {
        var f = new Linear(gradient.X, gradient.Y, gradient.Z, 0);
        return f with { Offset = value - f.At(point) };
    }

    public readonly double At(Vector3 p) => X * p.X + Y * p.Y + Z * p.Z + Offset;

    public void Add(in Linear other, double weight)
    {
        X += other.X * weight;
        Y += other.Y * weight;
        Z += other.Z * weight;
        Offset += other.Offset * weight;
    }
}
