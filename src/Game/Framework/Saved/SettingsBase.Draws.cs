/*
 * Draws a random enumeration value while holding back recent ones. Both public methods lead to
 * Draw, which reads two lists of names stored under the key, marks the barred positions, walks
 * from a random start to a free one and stores the lists with the new value added.
 */
namespace KAVRO.Framework;

// draws that don't repeat themselves: each value comes once in a cycle, and the newest don't open the next one
partial class SettingsBase
{
    /// <summary>
    /// These names are the stored field names, so renaming one loses its list.
    /// </summary>
    enum GetRandomValueFromEnumKey { CurrentCycleUsedValues, UsedValues }

    /// <param name="elementMinRepeatAbility">How many other values come, at the least, before one comes again.</param>
    public T GetRandomValueFromEnum<T>(T defaultValue, PrefKey key, int elementMinRepeatAbility, T[]? exceptValues, params ReadOnlySpan<string?> slots) where T : struct, Enum =>
        Draw(Enum.GetValues<T>(), defaultValue, key, elementMinRepeatAbility, exceptValues ?? [], slots);

    /// <summary>
    /// The array needs at least one value, since its first is read before the draw.
    /// </summary>
    public T GetRandomValueFromEnumArray<T>(T[] array, PrefKey key, int elementMinRepeatAbility, T[]? exceptValues = null) where T : struct, Enum =>
        Draw(array, array[0], key, elementMinRepeatAbility, exceptValues ?? [], null);

    T Draw<T>(T[] array, T unknown, PrefKey key, int elementMinRepeatAbility, T[] exceptValues, ReadOnlySpan<string?> slots) where T : struct, Enum
    {
        var history = GetPref<Json?>(key, null, slots) ?? new();
        var cycle = history.GetFieldListString(GetRandomValueFromEnumKey.CurrentCycleUsedValues);
        var used = history.GetFieldListString(GetRandomValueFromEnumKey.UsedValues);
        // The 1 taken off leaves a value free when a new cycle opens.
        var most = Math.Min(array.Length - exceptValues.Length - 1, elementMinRepeatAbility);

        var marked = new bool[array.Length];
        foreach (var name in cycle)
            Mark(Named(name));
        foreach (var value in exceptValues)
            Mark(value);
        if (!marked.Contains(false))
        {
            cycle.Clear();
            Array.Clear(marked);
            foreach (var value in exceptValues)
                Mark(value);
        }
        // With A, B, C, D drawn and a minimum of 2, the new cycle bars D and C, so A or B comes;
        // after A, both A and D are barred.
        if (most > cycle.Count)
            for (var i = 1; i <= Math.Min(most, used.Count - 1); i++)
                Mark(Named(used[^i]));

        var start = Chance.Int(array.Length);
        var at = start;
        // If a full round finds nothing free, as when all values are excepted, the one at the
        // start is taken although barred.
        while (marked[at])
        {
            at = (at + 1) % array.Length;
            if (at != start)
                continue;
            Log.Warning("randomIndex == startRandomIndex");
            break;
        }

        used.Add(array[at].ToString());
        cycle.Add(array[at].ToString());
        // older ones are never asked for
        used.RemoveRange(0, Math.Max(0, used.Count - array.Length - 1));
        SetPref(key, history.AddField(GetRandomValueFromEnumKey.UsedValues, used).AddField(GetRandomValueFromEnumKey.CurrentCycleUsedValues, cycle), slots);
        return array[at];

        T Named(string? name) => KAVRO_Helper.ParseEnum(name, unknown);

        void Mark(T value)
        {
            var position = Array.IndexOf(array, value);
            if (position >= 0)
                marked[position] = true;
        }
    }
}
