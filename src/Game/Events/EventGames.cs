namespace KAVRO.Events;

/// <summary>The games of the road. Each makes itself known from its own folder.</summary>
public static class EventGames
{
    sealed record Game(Func<SelectorForGameEngines, ModuleEventBase> GetModule, Func<int, Preload> GetPictures, Lazy<Task> Compiling);

    static readonly Dictionary<TEvent, Game> games = [];

    /// <param name="pictures">All that a level shows. It is asked for as soon as the road offers that level.</param>
    public static void Register<T>(TEvent tEvent, Func<int, Preload> pictures) where T : ModuleEventBase, new() =>
        games[tEvent] = new(selector => selector.GetModule<T>(), pictures, Precompiler.Around(typeof(T), typeof(EventGames)));

    public static ModuleEventBase GetModule(TEvent tEvent, SelectorForGameEngines selector) => Find(tEvent).GetModule(selector);

    /// <summary>Has the level's pictures made, and holds them for as long as it stands in the scene.</summary>
    public static UiRect GetPictures(TEvent tEvent, int level)
    {
        _ = Find(tEvent).Compiling.Value;
        return new("Pictures") { Find(tEvent).GetPictures(level) };
    }

    static Game Find(TEvent tEvent) => games.GetValueOrDefault(tEvent) ?? throw new ArgumentException($"There is no event {tEvent}");
}
