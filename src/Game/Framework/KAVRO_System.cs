namespace KAVRO.Framework;

public static class KAVRO_System
{
    /// <summary>The frame's length, but never more than a tenth of a second.</summary>
    public static float deltaTime => Math.Min(Clock.Delta, 0.1f);

    public delegate T Action<T>();
    public delegate T Action2<T>(T value);
    public delegate bool Action3<T>(T value);
}
