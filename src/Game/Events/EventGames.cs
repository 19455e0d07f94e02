using System.Reflection;
using System.Runtime.CompilerServices;

namespace KAVRO.Events;

/// <summary>The games of the road. Each makes itself known from its own folder.</summary>
public static class EventGames
{
    sealed record Game(Func<SelectorForGameEngines, ModuleEventBase> GetModule, Func<int, Preload> GetPictures, Lazy<Task> Compiling);

    static readonly Dictionary<TEvent, Game> games = [];

    /// <param name="pictures">All that a level shows. It is asked for as soon as the road offers that level.</param>
    public static void Register<T>(TEvent tEvent, Func<int, Preload> pictures) where T : ModuleEventBase, new()
    {
        games[tEvent] = new(selector => selector.GetModule<T>(), pictures, new(() => Task.Run(() => Compile(typeof(T)))));
        BuiltActivities.Add(tEvent);
    }

    public static ModuleEventBase GetModule(TEvent tEvent, SelectorForGameEngines selector) => Find(tEvent).GetModule(selector);

    /// <summary>Has the level's pictures made, and holds them for as long as it stands in the scene.</summary>
    public static UiRect GetPictures(TEvent tEvent, int level)
    {
        _ = Find(tEvent).Compiling.Value;
        return new("Pictures") { Find(tEvent).GetPictures(level) };
    }

    /// <summary>The code of a game and of what surrounds it, which would else be compiled in its first frame and make that long.</summary>
    static void Compile(Type module)
    {
        const BindingFlags all = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic
            | BindingFlags.Instance | BindingFlags.Static;
        foreach (var type in module.Assembly.GetTypes())
            if (type.Namespace == module.Namespace || type.Namespace == typeof(EventGames).Namespace)
                foreach (var method in type.GetMembers(all).OfType<MethodBase>())
                    if (method is { IsAbstract: false, ContainsGenericParameters: false })
                        RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }

    static Game Find(TEvent tEvent) => games.GetValueOrDefault(tEvent) ?? throw new ArgumentException($"There is no event {tEvent}");
}
