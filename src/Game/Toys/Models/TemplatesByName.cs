namespace KAVRO.Toys;

/// <summary>A template for each value that has a class named after it, built when it is first asked for.</summary>
sealed class TemplatesByName<TKey, T>(string classPrefix, Func<TKey, T, T> build)
    where TKey : struct, Enum where T : ControllerBase
{
    readonly Dictionary<TKey, T> templates = [];

    public T? Get(TKey key)
    {
        if (templates.TryGetValue(key, out var known))
            return known;
        if (Type.GetType($"{typeof(T).Namespace}.{classPrefix}{key}") is not { } type)
            return null;
        return templates[key] = Template.Of(() => build(key, (T)Activator.CreateInstance(type)!));
    }
}
