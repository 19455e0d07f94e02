namespace KAVRO.MiniGames.SpellFight;

/// <summary>Short words for what all parts of the fight do.</summary>
static class FightExtensions
{
    /// <summary>One unit long, or zero.</summary>
    public static Vector3 Unit(this Vector3 v) => v.LengthSquared() < 1e-10f ? default : Vector3.Normalize(v);

    public static Vector3 Level(this Vector3 v) => v with { Y = 0 };

    /// <summary>0 to 180 degrees.</summary>
    public static float AngleTo(this Vector3 from, Vector3 to) => KAVRO_Helper.Angle(from, to);

    /// <summary>The same, negative when the other lies to the left as seen from above.</summary>
    public static float SignedAngleTo(this Vector3 from, Vector3 to) =>
        from.AngleTo(to) * KAVRO_Helper.GetTurnSideBetweenVectors(from, to, Vector3.UnitY);

    /// <summary>Degrees to the right of where the node looks.</summary>
    public static float YawTo(this SceneNode node, Vector3 direction)
    {
        var local = Vector3.Transform(direction, Quaternion.Inverse(node.Rotation));
        return direction == Vector3.Zero ? 0 : float.RadiansToDegrees(MathF.Atan2(local.X, local.Z));
    }

    /// <summary>The kinds with legs: they roll, and a healer looks after them.</summary>
    public static bool IsBot(this GameObjectType kind) =>
        kind is GameObjectType.PLAYER or GameObjectType.SOLDER or GameObjectType.GENERAL;

    public static T Require<T>(this Component beside) where T : class =>
        beside.Get<T>() ?? throw new InvalidOperationException($"{beside.Object} has no {typeof(T).Name}");

    /// <summary>From a pool that can always make one more.</summary>
    public static T Take<T>(this PoolContainer<T> pool) where T : class, IPoolObject =>
        pool.GetObject() ?? throw new InvalidOperationException($"The pool of {typeof(T).Name} makes nothing");

    /// <summary>Makes so many more, which wait asleep.</summary>
    public static void Stock<T>(this PoolContainer<T> pool, int count) where T : Component, IPoolObject
    {
        for (var i = 0; i < count; i++)
            pool.GetObject(selectObjectAdditionalConditionMethod: _ => false)?.Object.Active = false;
    }

    /// <param name="volume">-1 is the sound's own.</param>
    public static void PlaySound(this Component from, MusicType sound, float volume = -1) =>
        GameEngineBase.GetManagerGlobal<ManagerMusic>()?.PlayAudioClip(from.Object, sound, new() { volume = volume });
}
