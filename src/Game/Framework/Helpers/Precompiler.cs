using System.Reflection;
using System.Runtime.CompilerServices;

namespace KAVRO.Framework;

/// <summary>Compiles code beside the game that would else be compiled in the frame that first runs it, and make that long.</summary>
public static class Precompiler
{
    const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic
        | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>All that shares a namespace with one of these types, when the task is first asked for.</summary>
    public static Lazy<Task> Around(params Type[] types) => new(() => Task.Run(() => Array.ForEach(types, Compile)));

    static void Compile(Type known)
    {
        foreach (var type in known.Assembly.GetTypes().Where(type => type.Namespace == known.Namespace))
            foreach (var method in type.GetMembers(All).OfType<MethodBase>())
                if (method is { IsAbstract: false, ContainsGenericParameters: false } && !type.IsSubclassOf(typeof(Delegate)))
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
