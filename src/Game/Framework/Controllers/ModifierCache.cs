namespace KAVRO.Framework;

/// <summary>The animators that a controller or panel has asked for, so that a running animation looks nothing up.</summary>
sealed class ModifierCache
{
    readonly List<ModifierBase> known = [];

    public T Get<T>(SceneObject on, Action<T>? dispatcherJustInstantiated = null) where T : ModifierBase, new()
    {
        foreach (var modifier in known)
            if (modifier is T found)
                return found;
        var added = on.GetOrAdd<T>();
        known.Add(added);
        dispatcherJustInstantiated?.Invoke(added);
        return added;
    }

    public bool IfHas<T>() where T : ModifierBase
    {
        foreach (var modifier in known)
            if (modifier is T)
                return true;
        return false;
    }
}
