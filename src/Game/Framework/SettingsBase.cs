namespace KAVRO.Framework;

/// <summary>What a feature keeps between sessions, by the names of its own keys.</summary>
public abstract class SettingsBase
{
    /// <summary>Works out computed fields. Other settings can't be reached yet.</summary>
    protected abstract void InitializeInherit();
    protected virtual void InitializeInheritPost() { }

    /// <summary>Erases what the class stores.</summary>
    protected virtual void ResetInherit() { }

    public SelectorForSettings? GetSelector() => throw new NotImplementedException();

    public T GetPref<T>(Enum key, T defaultValue, params string?[]? slots) => throw new NotImplementedException();
    public void SetPref<T>(Enum key, T value, params string?[]? slots) => throw new NotImplementedException();
    public bool IfHas(Enum key, params string?[]? slots) => throw new NotImplementedException();
    public void Delete(Enum key, params string?[]? slots) => throw new NotImplementedException();
}
