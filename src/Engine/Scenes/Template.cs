namespace KAVRO.Engine;

/// <summary>
/// A template is a builder function. It runs once for a sleeping prototype, which can be read like any
/// object, and again for each clone.
/// </summary>
public static class Template
{
    /// <summary>Builds the prototype: a component on the root of a tree that never wakes.</summary>
    public static T Of<T>(Func<T> build) where T : Component
    {
        var prototype = build();
        prototype.Object.Recipe = build;
        return prototype;
    }

    /// <summary>A new sleeping tree like the prototype's. Place it, then hang it somewhere: that wakes it.</summary>
    public static T Clone<T>(T prototype) where T : Component
    {
        var recipe = prototype.Object.Recipe
            ?? throw new InvalidOperationException($"{prototype} is no template: it was placed, not built by one");
        return (T)recipe();
    }
}
