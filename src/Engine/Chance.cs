#pragma warning disable RS0030 // everybody else asks here

namespace KAVRO.Engine;

/// <summary>The game's only source of chance.</summary>
public static class Chance
{
    static Random source = new();

    /// <summary>From now on every draw follows from the seed.</summary>
    public static void Seed(int seed) => source = new(seed);

    /// <summary>A whole number from <paramref name="from"/> up to, but not including, <paramref name="below"/>.</summary>
    public static int Int(int from, int below) => below <= from ? from : source.Next(from, below);

    public static int Int(int below) => Int(0, below);

    /// <summary>A number between both ends, either of which may come.</summary>
    public static float Real(float from, float to) => from + (to - from) * (source.Next(0, 16_777_217) / 16_777_216f);

    /// <summary>True so many times in a hundred.</summary>
    public static bool Happens(int percent) => Int(100) < percent;

    public static T Of<T>(IReadOnlyList<T> items) => items[Int(items.Count)];
}
