namespace KAVRO.Framework;

/// <summary>Chance and choice over anything counted. What is empty gives the default, which is no object or zero.</summary>
public static class EnumerableExtensions
{
    public static T? PickRandom<T>(this IEnumerable<T> source) => source.ElementAtOrDefault(source.PickRandomIndex());

    /// <summary>Gives the excepted element's draws to the one after it.</summary>
    public static T? PickRandom<T>(this IEnumerable<T> source, T except)
    {
        var (count, drawn) = (source.Count(), source.PickRandomIndex());
        if (count > 0 && EqualityComparer<T>.Default.Equals(source.ElementAt(drawn), except))
            drawn = count == 1 ? -1 : (drawn + 1) % count;
        return source.ElementAtOrDefault(drawn);
    }

    /// <summary>That many different elements, or all, in chance order; drawn anew each time the result is walked.</summary>
    public static IEnumerable<T> PickRandom<T>(this IEnumerable<T> source, int count) => source.Shuffle().Take(count);

    public static T[] PickRandomToArray<T>(this IEnumerable<T> source, int count) => [.. source.PickRandom(count)];

    public static T PickRandom<T>(this IEnumerable<T> source, float[] chances, int[]? exceptIndexes) =>
        KAVRO_Helper.PickRandomValue([.. source], chances, exceptIndexes);

    public static int PickRandomIndex<T>(this IEnumerable<T> source) => Chance.Int(source.Count());

    /// <summary>An excepted index gives its draws to the next one allowed.</summary>
    public static int PickRandomIndex<T>(this IEnumerable<T> source, int[]? exceptIndexes) =>
        source.PickRandomIndexWithChance([.. source.Select(_ => 100f)], exceptIndexes);

    public static int PickRandomIndexWithChance<T>(this IEnumerable<T> source, float[] chances, int[]? exceptIndexes) =>
        KAVRO_Helper.PickRandomIndex(chances, exceptIndexes);

    /// <summary>All elements in chance order, drawn anew each time the result is walked.</summary>
    public static IEnumerable<T> Shuffle<T>(this IEnumerable<T> source) => source.OrderBy(_ => Chance.Int(int.MaxValue));

    /// <summary>Changes the list itself.</summary>
    public static void Shuffle<T>(this List<T> source)
    {
        for (var n = source.Count; n > 1; n--)
        {
            var k = Chance.Int(n);
            (source[k], source[n - 1]) = (source[n - 1], source[k]);
        }
    }

    public static bool Contains<T>(this IEnumerable<T> source, T[] array) => source.Any(s => ArrayExtensions.Contains(array, s));
}

/// <summary>Arrays that grow and shrink by giving a new one.</summary>
public static class ArrayExtensions
{
    public static T[] Add<T>(this T[]? array, params T[]? values) => [.. array ?? [], .. values ?? []];

    /// <summary>Empty when there is no such index.</summary>
    public static T[] RemoveAt<T>(this T[]? array, int index) =>
        array == null || (uint)index >= array.Length ? [] : [.. array[..index], .. array[(index + 1)..]];

    public static void Fill<T>(this T[] array, T value) => Array.Fill(array, value);

    // as a call on the array it would be mistaken for the language's own, which gives a reversed view
    public static void Reverse<T>(T[] array) => Array.Reverse(array);
    public static void Flip<T>(this T[] array) => Array.Reverse(array);

    /// <summary>What is absent is never contained.</summary>
    public static bool Contains<T>(this T[] array, T value) => value is not null && Array.IndexOf(array, value) >= 0;

    public static bool Contains<T>(this T[] array, T[] array2) => array2.Any(v => Contains(array, v));
}

public static class EnumExtensions<T> where T : struct, Enum
{
    static readonly T[] all = [.. Enum.GetValues<T>().Order()];

    public static int Count() => Enum.GetNames<T>().Length;

    /// <summary>In ascending order.</summary>
    public static T[] GetValues() => [.. all];
    public static T[] GetValues(params T[] exept) => [.. all.Except(exept)];

    /// <summary>An excepted value gives its draws to the next one allowed; when all are excepted, any comes.</summary>
    public static T PickRandom(params T[]? except)
    {
        var drawn = Chance.Int(all.Length);
        for (var i = 0; except != null && i < all.Length; i++)
            if (!except.Contains(all[(drawn + i) % all.Length]))
                return all[(drawn + i) % all.Length];
        return all.Length == 0 ? default : all[drawn];
    }

    public static T Parse(string value) => KAVRO_Helper.ParseEnum<T>(value);
    public static T Parse(string value, T defaultValue) => KAVRO_Helper.ParseEnum(value, defaultValue);
}
