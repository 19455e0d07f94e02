using System.Reflection;

namespace KAVRO.Play;

/// <summary>Finds what is made known by an attribute, so that nobody has to keep a list.</summary>
static class Marked
{
    const BindingFlags Static = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    public static IEnumerable<(T Mark, MethodInfo Method)> Methods<T>() where T : Attribute =>
        from type in typeof(Marked).Assembly.GetTypes()
        from method in type.GetMethods(Static)
        from mark in method.GetCustomAttributes<T>()
        select (mark, method);
}
