namespace KAVRO.Framework;

/// <summary>The one way to what is stored. Enciphered, neither key nor value can be read at a glance.</summary>
public sealed class PrefsObject
{
    static PrefsObject? instance;

    public static PrefsObject GetInstance() => instance ??= new();

    public void SetPref<T>(string key, T value, bool useEncrypt) => throw new NotImplementedException();
    public T GetPref<T>(string key, T defaultValue, bool useEncrypt) => throw new NotImplementedException();
    public bool IfHas(string key, bool useEncrypt) => throw new NotImplementedException();
    public void Delete(string key, bool useEncrypt) => throw new NotImplementedException();
}
