using System.Reflection;

namespace KAVRO.Framework;

static class Events
{
    static readonly Dictionary<Type, FieldInfo[]> known = [];

    /// <summary>Calls every listener; one that fails is logged and stops neither the others nor the caller.</summary>
    public static void Tell<T>(Action<T>? listeners, T argument)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            try
            {
                listener(argument);
            }
            catch (Exception e)
            {
                Log.Error($"A listener of {argument} failed: {e}");
            }
    }

    /// <summary>Drops every listener of every public event of the object, those of its base classes included.</summary>
    public static void Clear(Component component)
    {
        if (!known.TryGetValue(component.GetType(), out var fields))
            known[component.GetType()] = fields = [.. Fields(component.GetType())];
        foreach (var field in fields)
            field.SetValue(component, null);
    }

    // an event's listeners are kept in a private field of the event's name
    static IEnumerable<FieldInfo> Fields(Type type)
    {
        for (Type? at = type; at != null && at != typeof(Component); at = at.BaseType)
            foreach (var e in at.GetEvents(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (at.GetField(e.Name, BindingFlags.Instance | BindingFlags.NonPublic) is { } field)
                    yield return field;
    }
}
