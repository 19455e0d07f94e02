/*
 * Puts a cache for one scene in front of the store that PrefsObject stands for. GetPref and
 * SetPref choose one of the dictionaries by the type of the value, build the key with
 * GetKeyForPref, and go through Known and Keep, which touch both cache and store. Lists travel as
 * Json text over the same path, while arrays have dictionaries and helpers of their own.
 * Initialize has to run before any value is touched, because every key starts with the identifier
 * that it sets.
 */
using System.Runtime.InteropServices;

namespace KAVRO.Framework;

/// <summary>
/// What a feature keeps between sessions. A value is stored, enciphered, under the class's full name, the names of its
/// keys and its slots, one after the other; the class must choose names that can't be mixed up. Each value is read
/// from the store once a scene; the first read settles what a missing one counts as.
/// </summary>
public abstract partial class SettingsBase
{
    /// <summary>
    /// A null text is remembered too, so a missing value whose default is null is looked up in the
    /// store once.
    /// </summary>
    readonly Dictionary<string, string?> hashStringList = [];
    /// <summary>
    /// Bools live here as well, as 1 and 0, under the same kind of key as ints.
    /// </summary>
    readonly Dictionary<string, int> hashIntList = [];
    readonly Dictionary<string, long> hashLongList = [];
    readonly Dictionary<string, float> hashFloatList = [];
    readonly Dictionary<string, double> hashDoubleList = [];
    readonly Dictionary<string, string[]> hashStringArrayList = [];
    readonly Dictionary<string, int[]> hashIntArrayList = [];
    /// <summary>
    /// Finished keys for reads with at most one slot, so that frequent reads don't join texts
    /// again. They contain the identifier, so they are valid only for the one they were built with.
    /// </summary>
    readonly Dictionary<(string Names, string Slot), string> prefKeys = [];
    string uniqueRepositoryIdentifier = "";
    SelectorForSettings? selector;
    bool isInitialized;

    /// <summary>One key value, or several whose names follow each other.</summary>
    public readonly record struct PrefKey(string Names)
    {
        /// <summary>
        /// Boxes the value and works out its name at each use; Of avoids both for values read in
        /// every frame, but needs a value that the enumeration declares, as GetName gives null for
        /// others.
        /// </summary>
        public static implicit operator PrefKey(Enum key) => new(key.ToString());

        /// <summary>The same without garbage, for what is read all the time.</summary>
        public static PrefKey Of<T>(T key) where T : struct, Enum => new(Enum.GetName(key)!);
        /// <summary>
        /// The names are joined without a separator: { Key.UserSid, Key.UserId } becomes
        /// "UserSidUserId", so the order of the array is part of the key.
        /// </summary>
        public static implicit operator PrefKey(Enum[] keys) => new(string.Concat<Enum>(keys));
    }

    /// <summary>Works out computed fields. Other settings can't be reached yet.</summary>
    protected virtual void InitializeInherit() { }

    /// <summary>The place to reach other settings.</summary>
    protected virtual void InitializeInheritPost() { }

    /// <summary>Deletes what the class stores.</summary>
    protected virtual void ResetInherit() { }

    /// <summary>
    /// Without isForce a second call changes nothing. The selector is stored after
    /// InitializeInherit, so a first run of that method finds none, and before
    /// InitializeInheritPost, which may use it.
    /// </summary>
    public void Initialize(SelectorForSettings selector, bool isForce)
    {
        if (isInitialized && !isForce)
            return;
        uniqueRepositoryIdentifier = FullNameAttribute.Of(GetType());
        // A key built before the identifier was set would lack its beginning, so none may survive
        // from then.
        prefKeys.Clear();
        ResetHash();
        InitializeInherit();
        this.selector = selector;
        isInitialized = true;
        InitializeInheritPost();
    }

    /// <summary>
    /// Gives null, with an error in the log, until Initialize has stored the selector.
    /// </summary>
    public SelectorForSettings? GetSelector()
    {
        if (selector == null)
            Log.Error("Selector can't be used in method InitializeInherit(), use instead InitializeInheritPost().");
        return selector;
    }

    /// <summary>Back to the defaults.</summary>
    public void Reset()
    {
        // The order matters: the cache is emptied and the stored values are deleted first, so that
        // fields computed in InitializeInherit are worked out from defaults. InitializeInheritPost
        // isn't run again, and the selector stays.
        ResetHash();
        ResetInherit();
        InitializeInherit();
    }

    /// <summary>The next read of each value goes to the store again.</summary>
    public void ResetHash()
    {
        // The finished keys in prefKeys may stay, since they don't depend on the values.
        hashStringList.Clear();
        hashIntList.Clear();
        hashLongList.Clear();
        hashFloatList.Clear();
        hashDoubleList.Clear();
        hashStringArrayList.Clear();
        hashIntArrayList.Clear();
    }

    // --- values

    public string GetKeyForPref(PrefKey key, params ReadOnlySpan<string?> slots)
    {
        // Several slots are joined anew at each call and not remembered. The slots "1" and "2"
        // after the name "Level" end the key with "Level12", just as the single slot "12" would.
        if (slots.Length > 1)
            return uniqueRepositoryIdentifier + key.Names + string.Concat(slots);
        // No slot, a null slot and an empty one all lead to the same key.
        var slot = slots.IsEmpty ? "" : slots[0] ?? "";
        // One search both finds the entry and makes room for it. The reference holds only as long
        // as nothing is added to prefKeys, so the key must be filled in before anything else uses
        // the dictionary.
        ref var known = ref CollectionsMarshal.GetValueRefOrAddDefault(prefKeys, (key.Names, slot), out _);
        return known ??= uniqueRepositoryIdentifier + key.Names + slot;
    }

    /// <summary>An int, long, bool, float, double, text, enumeration value or <see cref="Json"/>.</summary>
    public T GetPref<T>(PrefKey key, T defaultValue, params ReadOnlySpan<string?> slots)
    {
        var prefKey = GetKeyForPref(key, slots);
        // The kind is read off the default value, not off T. A null default matches none of these
        // tests and goes on to the texts below.
        if (defaultValue is int whole)
            return (T)(object)Known(hashIntList, prefKey, whole);
        if (defaultValue is long wide)
            return (T)(object)Known(hashLongList, prefKey, wide);
        // Only a stored 1 counts as true; any other number reads as false.
        if (defaultValue is bool flag)
            return (T)(object)(Known(hashIntList, prefKey, flag ? 1 : 0) == 1);
        if (defaultValue is float single)
            return (T)(object)Known(hashFloatList, prefKey, single);
        if (defaultValue is double real)
            return (T)(object)Known(hashDoubleList, prefKey, real);

        var text = Known(hashStringList, prefKey, defaultValue?.ToString());
        if (typeof(T) == typeof(string))
            return (T)(object)text!;
        // Enumeration values are stored by name, so their numbers may change but their names may
        // not. A text that yields no value of T gives the default of this call.
        if (typeof(T).IsEnum)
            return KAVRO_Helper.FindEnum(typeof(T), text) is T value ? value : defaultValue;
        if (typeof(T) != typeof(Json))
            throw new NotSupportedException($"{GetType().Name} can't store a {typeof(T).Name}");
        // A missing value arrives as the text of the default and is parsed like a stored one. The
        // default object itself comes back only when that text is empty or can't be parsed.
        return string.IsNullOrEmpty(text) || Json.TryParse(text) is not { } json ? defaultValue : (T)(object)json;
    }

    public T? GetPref<T>(PrefKey key) => GetPref<T?>(key, default);

    /// <summary>
    /// The answer is remembered even if it is just the default: a missing int read with default 5
    /// and then with 7 gives 5 both times, until it is set or deleted or the cache is emptied.
    /// </summary>
    static T Known<T>(Dictionary<string, T> hash, string prefKey, T defaultValue)
    {
        if (!hash.TryGetValue(prefKey, out var value))
            hash[prefKey] = value = PrefsObject.GetInstance().GetPref(prefKey, defaultValue, true);
        return value;
    }

    /// <summary>
    /// Here the kind comes from the value itself. It must be read back with a default of the same
    /// type, or the read looks in another dictionary and asks the store for another kind.
    /// </summary>
    public void SetPref<T>(PrefKey key, T value, params ReadOnlySpan<string?> slots)
    {
        var prefKey = GetKeyForPref(key, slots);
        switch (value)
        {
            case int whole: Keep(hashIntList, prefKey, whole); break;
            case long wide: Keep(hashLongList, prefKey, wide); break;
            case bool flag: Keep(hashIntList, prefKey, flag ? 1 : 0); break;
            case float single: Keep(hashFloatList, prefKey, single); break;
            case double real: Keep(hashDoubleList, prefKey, real); break;
            // A null of whatever type is kept as a null text, not deleted.
            case null or string or Enum or Json: Keep(hashStringList, prefKey, value?.ToString()); break;
            default: throw new NotSupportedException($"{GetType().Name} can't store a {value.GetType().Name}");
        }
    }

    /// <summary>
    /// Cache and store change together, so a read right after sees the new value without asking the
    /// store.
    /// </summary>
    static void Keep<T>(Dictionary<string, T> hash, string prefKey, T value)
    {
        hash[prefKey] = value;
        PrefsObject.GetInstance().SetPref(prefKey, value, true);
    }

    /// <summary>Whether it was ever written.</summary>
    public bool IfHas(PrefKey key, params ReadOnlySpan<string?> slots) => PrefsObject.GetInstance().IfHas(GetKeyForPref(key, slots), true);

    public void Delete(PrefKey key, params ReadOnlySpan<string?> slots)
    {
        // The kind isn't known from the key, so it is taken out of every cache. A copy left behind
        // would go on answering reads in this scene, though the store has lost the value.
        var prefKey = GetKeyForPref(key, slots);
        hashStringList.Remove(prefKey);
        hashIntList.Remove(prefKey);
        hashLongList.Remove(prefKey);
        hashFloatList.Remove(prefKey);
        hashDoubleList.Remove(prefKey);
        hashStringArrayList.Remove(prefKey);
        hashIntArrayList.Remove(prefKey);
        PrefsObject.GetInstance().Delete(prefKey, true);
    }

    public static T[] GetAllKeys<T>() where T : struct, Enum => Enum.GetValues<T>();

    // --- lists: a new one at each read, written as a whole

    enum JsonSavePrivatelyKey { list }

    public void SetPrefListString(PrefKey key, List<string> list, params ReadOnlySpan<string?> slots) => SetList(key, list, slots);
    public void SetPrefListInt(PrefKey key, List<int> list, params ReadOnlySpan<string?> slots) => SetList(key, list, slots);
    public void SetPrefListFloat(PrefKey key, List<float> list, params ReadOnlySpan<string?> slots) => SetList(key, list, slots);
    public void SetPrefListEnum<T>(PrefKey key, List<T> list, params ReadOnlySpan<string?> slots) where T : struct, Enum => SetList(key, list, slots);

    /// <summary>
    /// SetPref turns the Json into text at once, so later changes to the caller's list aren't
    /// stored until it is set again.
    /// </summary>
    void SetList(PrefKey key, object list, ReadOnlySpan<string?> slots) =>
        SetPref(key, new Json().AddField(JsonSavePrivatelyKey.list, list), slots);

    public List<string?> GetPrefListString(PrefKey key, params ReadOnlySpan<string?> slots) => GetList(key, slots)?.GetFieldListString(JsonSavePrivatelyKey.list) ?? [];
    public List<int> GetPrefListInt(PrefKey key, params ReadOnlySpan<string?> slots) => GetList(key, slots)?.GetFieldListInt(JsonSavePrivatelyKey.list) ?? [];
    public List<float> GetPrefListFloat(PrefKey key, params ReadOnlySpan<string?> slots) => GetList(key, slots)?.GetFieldListFloat(JsonSavePrivatelyKey.list) ?? [];

    /// <summary>Names that T doesn't have are left out.</summary>
    public List<T> GetPrefListEnum<T>(PrefKey key, params ReadOnlySpan<string?> slots) where T : struct, Enum => GetList(key, slots)?.GetFieldListEnum<T>(JsonSavePrivatelyKey.list) ?? [];

    /// <summary>
    /// A missing or unreadable text gives null, which the callers turn into an empty list; they
    /// can't tell it from a list stored empty.
    /// </summary>
    Json? GetList(PrefKey key, ReadOnlySpan<string?> slots) => GetPref<Json?>(key, null, slots);

    // --- arrays: the array itself is kept, and given back

    public void SetArray(PrefKey key, string[] value, params ReadOnlySpan<string?> slots) => KeepArray(hashStringArrayList, GetKeyForPref(key, slots), value);
    public void SetArray(PrefKey key, int[] value, params ReadOnlySpan<string?> slots) => KeepArray(hashIntArrayList, GetKeyForPref(key, slots), value);
    /// <summary>
    /// What is cached are the texts, so GetArray parses new Json values at each read.
    /// </summary>
    public void SetArray(PrefKey key, Json[] value, params ReadOnlySpan<string?> slots) => SetArray(key, Array.ConvertAll(value, json => json.ToString()), slots);

    /// <summary>
    /// The cache follows only when the store reports success; otherwise reads keep giving what they
    /// gave before. As the caller's own array is cached, changing an element later shows in reads
    /// at once but reaches the store only with another SetArray.
    /// </summary>
    static void KeepArray<T>(Dictionary<string, T[]> hash, string prefKey, T[] value)
    {
        if (PrefsObject.GetInstance().SetArray(prefKey, value, true))
            hash[prefKey] = value;
    }

    /// <summary>Texts, ints or <see cref="Json"/> values.</summary>
    public T[] GetArray<T>(PrefKey key, params ReadOnlySpan<string?> slots)
    {
        var prefKey = GetKeyForPref(key, slots);
        // The casts through object hold because T was compared first. Any T besides int and Json
        // is taken for string, so float, for instance, fails at the last cast.
        if (typeof(T) == typeof(int))
            return (T[])(object)KnownArray(hashIntArrayList, prefKey);
        var texts = KnownArray(hashStringArrayList, prefKey);
        // A text that can't be parsed becomes an empty Json, so the length and the positions stay
        // as stored.
        return typeof(T) == typeof(Json)
            ? (T[])(object)Array.ConvertAll(texts, text => Json.TryParse(text) ?? new())
            : (T[])(object)texts;
    }

    /// <summary>
    /// Readers of one key share the same array, so a change made by one is seen by the others.
    /// </summary>
    static T[] KnownArray<T>(Dictionary<string, T[]> hash, string prefKey)
    {
        if (!hash.TryGetValue(prefKey, out var value))
            hash[prefKey] = value = PrefsObject.GetInstance().GetArray<T>(prefKey, true);
        return value;
    }
}
