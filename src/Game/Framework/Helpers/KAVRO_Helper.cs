namespace KAVRO.Framework;

/// <summary>Clones, directions, weighted choice and the tap's ray.</summary>
public static class KAVRO_Helper
{
    /// <summary>
    /// A clone of a template, awake when this returns. Its place becomes <paramref name="position"/> seen from the parent;
    /// turn and scale are the template's, or none and the template's when the position is not a local one.
    /// </summary>
    public static T Instantiate<T>(T target, SceneNode? parent, Vector3 position, bool isLocalPosition = true) where T : Component
    {
        var clone = Template.Clone(target);
        if (!isLocalPosition)
            clone.Node.LocalRotation = Quaternion.Identity;
        if (parent == null)
        {
            clone.Node.LocalPosition = position;
            World.Add(clone.Node);
            return clone;
        }
        // an interface rectangle knows its place only below its parent, so it sleeps until it has both
        var active = clone.Object.Active;
        clone.Object.Active = false;
        parent.Add(clone.Node);
        clone.Node.LocalPosition = position;
        clone.Object.Active = active;
        return clone;
    }

    // --- directions, in degrees

    /// <summary>0 to 180, between where an object looks and where the target lies.</summary>
    public static float GetAngleBetweenTwoObjects(Vector3 objectPosition, Vector3 objectForward, Vector3 targetPosition) =>
        Angle(objectForward, targetPosition - objectPosition);

    /// <summary>1 or -1: the side of <paramref name="fromVector"/> on which the other lies, seen along the axis.</summary>
    public static float GetTurnSideBetweenVectors(Vector3 fromVector, Vector3 toVector, Vector3 axis) =>
        Vector3.Dot(Vector3.Cross(fromVector, toVector), axis) >= 0 ? 1 : -1;

    /// <summary>The side is taken between the two places as seen from the world's origin.</summary>
    public static float GetAngleBetweenTwoObjectsWithSign(Vector3 objectPosition, Vector3 objectForvard, Vector3 targetPosition, Vector3 axis) =>
        GetAngleBetweenTwoObjects(objectPosition, objectForvard, targetPosition) * GetTurnSideBetweenVectors(objectPosition, targetPosition, axis);

    /// <summary>A turn about the upright axis from straight ahead towards the target.</summary>
    public static Quaternion GetQuaternionLookAtTargetLike2D(Vector3 objectPosition, Vector3 targetPosition)
    {
        var angle = Angle(targetPosition - objectPosition, Vector3.UnitZ);
        return Turn.Euler(0, objectPosition.X > targetPosition.X ? -angle : angle, 0);
    }

    /// <summary>A turn in the picture's plane that brings +x to the target.</summary>
    public static Quaternion GetQuaternionBetweenTwoObjects(Vector3 objectPosition, Vector3 targetPosition) =>
        Turn.Euler(0, 0, float.RadiansToDegrees(MathF.Atan2(targetPosition.Y - objectPosition.Y, targetPosition.X - objectPosition.X)));

    /// <summary>-180 to 180 from +y towards +x: where the first lies, seen from the second.</summary>
    public static float GetAngle2D(Vector2 vector1, Vector2 vector2) =>
        float.RadiansToDegrees(MathF.Atan2(vector1.X - vector2.X, vector1.Y - vector2.Y));

    /// <summary>One unit long, or zero when both are the same place.</summary>
    public static Vector3 GetMoveVectorToTarget(Vector3 objectPosition, Vector3 targetPosition) =>
        objectPosition == targetPosition ? Vector3.Zero : Vector3.Normalize(targetPosition - objectPosition);

    public static Vector2 GetRadianToVector2(float radian) => new(MathF.Cos(radian), MathF.Sin(radian));
    public static Vector2 GetDegreeToVector2(float degree) => GetRadianToVector2(float.DegreesToRadians(degree));

    internal static float Angle(Vector3 a, Vector3 b)
    {
        var lengths = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        return lengths < 1e-15f ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(a, b) / lengths, -1, 1)));
    }

    // --- choice

    public static void RandomReset() => Chance.Seed(Clock.Local.Millisecond);

    public readonly record struct PickRandom<T>(T value, float chance);

    /// <summary>
    /// An index drawn by relative weights; none and less weigh nothing. An excepted index gives its draw to the next
    /// one allowed, and keeps it when all are excepted.
    /// </summary>
    public static int PickRandomIndex(float[] chances, int[]? exceptIndexes = null)
    {
        var total = 0f;
        var last = -1;
        for (var i = 0; i < chances.Length; i++)
            if (chances[i] > 0)
                (total, last) = (total + chances[i], i);
        if (last < 0)
        {
            Log.Warning("GetRandomValue misstake. Or all values excepted.\r\n\r\n");
            return Chance.Int(chances.Length);
        }
        var drawn = 0;
        for (var left = Chance.Real(0, total); drawn < last; drawn++)
            if (chances[drawn] > 0 && (left -= chances[drawn]) < 0)
                break;
        for (var i = 0; exceptIndexes != null && i < chances.Length; i++)
            if (!exceptIndexes.Contains((drawn + i) % chances.Length))
                return (drawn + i) % chances.Length;
        return drawn;
    }

    public static T PickRandomValue<T>(T[] values, float[] chances, int[]? exceptIndexes = null) =>
        values[PickRandomIndex(chances, exceptIndexes)];

    public static T PickRandomValue<T>(PickRandom<T>[] values) =>
        values[PickRandomIndex(Array.ConvertAll(values, v => v.chance))].value;

    public static T ParseEnum<T>(string value) where T : struct, Enum =>
        FindEnum(typeof(T), value) is T found ? found : throw new ArgumentException($"{typeof(T).Name} has no {value}");

    public static T ParseEnum<T>(string? value, T defaultValue) where T : struct, Enum =>
        FindEnum(typeof(T), value) is T found ? found : defaultValue;

    /// <summary>The enumeration's value of that name, whatever its case. Numbers are no names.</summary>
    public static Enum? FindEnum(Type type, string? name)
    {
        var isValue = Enum.TryParse(type, name, ignoreCase: true, out var value);
        var isName = isValue && Enum.GetNames(type).Contains(name, StringComparer.OrdinalIgnoreCase);
        return isName ? value as Enum : null;
    }

    // --- the main camera's sight

    /// <summary>The first collider of that layer under a pixel of the screen.</summary>
    public static bool CameraGetWorldPoint(out Vector3 position, Vector2 screenPoint, int layer, float rayDist) =>
        IfCollidesUiToCamera(out position, out _, screenPoint, layer, rayDist);

    public static bool IfCollidesUiToCamera(out Vector3 position, Vector2 screenPoint, int layer, float rayDist) =>
        IfCollidesUiToCamera(out position, out _, screenPoint, layer, rayDist);

    public static bool IfCollidesUiToCamera(out Vector3 position, out Collider? collider, Vector2 screenPoint, int layer, float rayDist)
    {
        position = default;
        collider = null;
        if (Camera.Main is not { } camera)
            return false;
        var (origin, direction) = camera.Ray(screenPoint);
        if (!Space.Ray(origin, direction, rayDist, out var hit, layer & 31))
            return false;
        position = hit.Point;
        collider = hit.Collider;
        return true;
    }

    /// <summary>The picture of a sprite alone: its own when it fills it, else a copy of its cell.</summary>
    public static Picture SpriteToTexture(Sprite sprite)
    {
        var (picture, cell) = (sprite.Picture, sprite.Cell);
        if (cell.Z == 1)
            return picture;
        int left = (int)MathF.Round(cell.X * picture.Width), top = (int)MathF.Round(cell.Y * picture.Height);
        int width = (int)MathF.Round(cell.Z * picture.Width), height = (int)MathF.Round(cell.W * picture.Height);
        return new($"{sprite.Name} alone", width, height, () =>
        {
            var (whole, part) = (picture.MakeNow(), new Pixels(width, height));
            for (var y = 0; y < height; y++)
                whole.Bytes.AsSpan(((top + y) * whole.Width + left) * 4, width * 4).CopyTo(part.Bytes.AsSpan(y * width * 4));
            return part;
        });
    }
}
