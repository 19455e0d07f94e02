/*
 * Compares distances, shifts and turns vectors, and converts colours to and from whole numbers and
 * hex text. The distance tests work on squares, and the flat versions borrow the three-dimensional
 * ones with z at 0. Vectors and colours are returned as new values, so a caller must use the
 * result; the variable it called on stays as it was.
 */
namespace KAVRO.Framework;

public static class Vector3Extensions
{
    /// <summary>
    /// Both sides are squares, which spares a root. The test is strict, as is its counterpart: for
    /// (0, 0, 0) and (3, 4, 0) the square is 25, so at distance 5 the point is neither closer nor
    /// farther. A negative distance counts like its positive.
    /// </summary>
    public static bool IfCloserToTargetThan(this Vector3 v, Vector3 target, float distance, bool debugDistance = false) =>
        Told(v.GetDistance(target), debugDistance) < (double)distance * distance;

    public static bool IfFartherToTargetThan(this Vector3 v, Vector3 target, float distance, bool debugDistance = false) =>
        Told(v.GetDistance(target), debugDistance) > (double)distance * distance;

    /// <summary>The SQUARE of the distance; speeds and tests are made from it.</summary>
    public static double GetDistance(this Vector3 v, Vector3 target)
    {
        // Widening to double before multiplying keeps the squares of large differences from
        // overflowing a float.
        double x = v.X - target.X, y = v.Y - target.Y, z = v.Z - target.Z;
        return x * x + y * y + z * z;
    }

    public static Vector3 Modify(this Vector3 v, Vector3 vector) => v + vector;
    public static Vector3 Modify(this Vector3 v, float x, float y, float z) => v + new Vector3(x, y, z);
    public static Vector3 ModifyAddValues(this Vector3 v, Vector3 vector) => v + vector;
    public static Vector3 ModifyAddValues(this Vector3 v, float x, float y, float z) => v + new Vector3(x, y, z);

    /// <summary>A copy with the given parts in place of its own.</summary>
    public static Vector3 ModifyReplace(this Vector3 v, float? x = null, float? y = null, float? z = null) =>
        new(x ?? v.X, y ?? v.Y, z ?? v.Z);

    /// <summary>
    /// The rotation needs an axis of length one, and a zero axis can't be brought to that, so the
    /// vector then comes back unturned. A turn of 90 about +z brings (1, 0, 0) to about (0, 1, 0).
    /// </summary>
    public static Vector3 ModifyAngle(this Vector3 v, float angle, Vector3 axis) =>
        axis == Vector3.Zero ? v
            : Vector3.Transform(v, Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), float.DegreesToRadians(angle)));

    /// <summary>
    /// Passes the square through unchanged so that it can stand inside a comparison; the log gets
    /// the real distance, 5 for a square of 25.
    /// </summary>
    internal static double Told(double square, bool debug)
    {
        if (debug)
            Log.Note(Math.Sqrt(square).ToString());
        return square;
    }
}

public static class Vector2Extensions
{
    public static bool IfCloserToTargetThan(this Vector2 v, Vector2 target, float distance, bool debugDistance = false) =>
        new Vector3(v, 0).IfCloserToTargetThan(new(target, 0), distance, debugDistance);

    public static bool IfFartherToTargetThan(this Vector2 v, Vector2 target, float distance, bool debugDistance = false) =>
        new Vector3(v, 0).IfFartherToTargetThan(new(target, 0), distance, debugDistance);

    public static Vector2 ModifyAddValues(this Vector2 v, Vector2 vector) => v + vector;
    public static Vector2 ModifyAddValues(this Vector2 v, float x, float y) => v + new Vector2(x, y);
    public static Vector2 ModifyReplaceV2(this Vector2 v, float? x = null, float? y = null) => new(x ?? v.X, y ?? v.Y);

    /// <summary>About an axis that lies in the plane; what leaves the plane is cut off.</summary>
    public static Vector2 ModifyAngle(this Vector2 v, float angle, Vector2 axis)
    {
        // Turning (0, 1) by 60 about (1, 0) gives y = 0.5, as the rest has gone into z; the result
        // is shorter, not just turned.
        var turned = new Vector3(v, 0).ModifyAngle(angle, new(axis, 0));
        return new(turned.X, turned.Y);
    }
}

/// <summary>Whole numbers are parts of 255, others parts of 1.</summary>
public static class ColorExtensions
{
    public static Colour GetColor(this Colour c, int r, int g, int b) => new(r / 255f, g / 255f, b / 255f, c.A);
    /// <summary>
    /// Nothing of the colour it is called on is kept, alpha included.
    /// </summary>
    public static Colour GetColor(this Colour c, int r, int g, int b, int a) => GetColor(r, g, b, a);
    public static Colour GetColor(int r, int g, int b, int a) => new(r / 255f, g / 255f, b / 255f, a / 255f);
    /// <summary>
    /// Digits after the sixth are ignored and fewer than six throw. Alpha is kept but cut down to a
    /// whole 255th: 0.5 becomes 127 / 255.
    /// </summary>
    public static Colour GetColor(this Colour c, string hex) => GetColor(hex, c.A);

    /// <summary>Six digits without a number sign.</summary>
    public static Colour GetColor(string hex, float a) => Colour.Hex(hex[..6]).WithAlpha((int)(a * 255) / 255f);

    public static string GetColorHex(this Colour c)
    {
        // Clamping keeps every part at two digits. Here 0.5 is rounded, 127.5 to 128, and is
        // written 80.
        static int Byte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
        return $"{Byte(c.R):X2}{Byte(c.G):X2}{Byte(c.B):X2}{Byte(c.A):X2}";
    }

    public static Colour GetColorAlphaChange(this Colour c, float a) => c.WithAlpha(a);

    /// <summary>
    /// Null means keep, so 0 is a real value and can be set.
    /// </summary>
    public static Colour ModifyReplace(this Colour c, float? r = null, float? g = null, float? b = null, float? a = null) =>
        new(r ?? c.R, g ?? c.G, b ?? c.B, a ?? c.A);
}
