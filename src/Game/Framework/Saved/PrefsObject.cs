using System.Globalization;
using System.Text;

namespace KAVRO.Framework;

/// <summary>
/// The one way to what the game stores. Enciphered, neither key nor value can be read at a glance. What is missing
/// or can't be deciphered never fails: it reads as the caller's default, or as an empty text.
/// </summary>
public sealed class PrefsObject
{
    const char ArrayMark = '|';
    const byte StringArray = 3;

    static PrefsObject? instance;

    public static PrefsObject GetInstance() => instance ??= new();

    /// <summary>A text, int, long, float or double; anything else is written as an empty text.</summary>
    public void SetPref<T>(string key, T value, bool useEncrypt) =>
        TextStore.Set(Encipher(key, useEncrypt), Encipher(Text(value), useEncrypt));

    public T GetPref<T>(string key, T defaultValue, bool useEncrypt)
    {
        if (TextStore.Get(Encipher(key, useEncrypt)) is not { } stored)
            return defaultValue;
        var text = Decipher(stored, useEncrypt);
        object? value = null;
        if (typeof(T) == typeof(string))
            value = text;
        else if (typeof(T) == typeof(int) && int.TryParse(text, CultureInfo.InvariantCulture, out var whole))
            value = whole;
        else if (typeof(T) == typeof(long) && long.TryParse(text, CultureInfo.InvariantCulture, out var wide))
            value = wide;
        else if (typeof(T) == typeof(float) && float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var single))
            value = single;
        else if (typeof(T) == typeof(double) && double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var real))
            value = real;
        return value == null ? defaultValue : (T)value;
    }

    public bool IfHas(string key, bool useEncrypt) => TextStore.Has(Encipher(key, useEncrypt));
    public void Delete(string key, bool useEncrypt) => TextStore.Delete(Encipher(key, useEncrypt));

    // --- arrays: one entry whose head holds a code and the length of each element

    /// <summary>False, and nothing written, when an element is missing or too long.</summary>
    public bool SetArray<T>(string key, IEnumerable<T> value, bool useEncrypt)
    {
        var storeKey = Encipher(key, useEncrypt);
        var head = new List<byte> { StringArray };
        var all = new StringBuilder();
        foreach (var element in value)
        {
            if (element == null)
            {
                Log.Error("Can't save null entries in the string array when setting " + storeKey);
                return false;
            }
            var text = Encipher(Text(element), useEncrypt);
            if (text.Length > byte.MaxValue)
            {
                Log.Error("Strings cannot be longer than 255 characters when setting " + storeKey);
                return false;
            }
            head.Add((byte)text.Length);
            all.Append(text);
        }
        TextStore.Set(storeKey, Convert.ToBase64String(head.ToArray()) + ArrayMark + all);
        return true;
    }

    /// <summary>Writes the array with one more element at its end.</summary>
    public bool SetArray<T>(string key, IEnumerable<T> value, T newValue, bool useEncrypt) =>
        SetArray(key, value.Append(newValue), useEncrypt);

    /// <summary>Ints or texts. An int that isn't one reads as 0.</summary>
    public T[] GetArray<T>(string key, bool useEncrypt)
    {
        var storeKey = Encipher(key, useEncrypt);
        if (TextStore.Get(storeKey) is not { } stored)
            return [];
        var mark = stored.IndexOf(ArrayMark);
        var head = new byte[Math.Max(mark, 0)];
        if (mark < 4)
            return Corrupt("Corrupt preference file for " + storeKey);
        if (!Convert.TryFromBase64String(stored[..mark], head, out var headLength))
            return [];
        if (headLength == 0 || head[0] != StringArray)
            return Corrupt(storeKey + " is not a string array");

        var values = new T[headLength - 1];
        var at = mark + 1;
        for (var i = 0; i < values.Length; i++)
        {
            int length = head[i + 1];
            if (at + length > stored.Length)
                return Corrupt("Corrupt preference file for " + storeKey);
            var text = Decipher(stored.Substring(at, length), useEncrypt);
            at += length;
            if (typeof(T) == typeof(string))
                values[i] = (T)(object)text;
            else if (typeof(T) == typeof(int) && int.TryParse(text, CultureInfo.InvariantCulture, out var whole))
                values[i] = (T)(object)whole;
        }
        return values;

        static T[] Corrupt(string text)
        {
            Log.Warning(text);
            return [];
        }
    }

    static string Text<T>(T value) => value switch
    {
        string text => text,
        int whole => whole.ToString(CultureInfo.InvariantCulture),
        long wide => wide.ToString(CultureInfo.InvariantCulture),
        float single => single.ToString("G7", CultureInfo.InvariantCulture),
        double real => real.ToString("G15", CultureInfo.InvariantCulture),
        _ => "",
    };

    static string Encipher(string text, bool useEncrypt) => useEncrypt ? Cipher.Instance.Encipher(text) : text;
    static string Decipher(string text, bool useEncrypt) => useEncrypt ? Cipher.Instance.Decipher(text) : text;
}

/// <summary>The older keys: a group's name before the key.</summary>
public static class PrefsKeys
{
    public enum ClassType { TEAM_SELECT = 4 }

    public static string GetKey(ClassType type, string key) => type + key;
}
