using System.Reflection;

namespace KAVRO.Framework;

/// <summary>
/// The name that stored keys and resource paths of a class are built from. It stays when the class moves, so no
/// saved game is ever lost to a moved file.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class FullNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;

    public static string Of(Type type) => type.GetCustomAttribute<FullNameAttribute>(false)?.Name ?? type.FullName!;
}
