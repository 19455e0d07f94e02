using System.Diagnostics.CodeAnalysis;

namespace KAVRO.Engine;

/// <summary>
/// The one test for "is it still there". Fields of the dead stay readable and calls on them do nothing,
/// so references may be kept as long as this is asked before they count.
/// </summary>
public static class Life
{
    public static bool Alive([NotNullWhen(true)] this Component? component) =>
        component is { Dead: false, Attached: true } && !component.Object.Dead;

    public static bool Alive([NotNullWhen(true)] this SceneObject? it) => it is { Dead: false };

    public static bool Alive([NotNullWhen(true)] this SceneNode? node) => node is { Object.Dead: false };

    /// <summary>The thing itself while it lives, else nothing.</summary>
    public static T? OrNone<T>(this T? component) where T : Component => component.Alive() ? component : null;
}
