namespace KAVRO.Engine;

/// <param name="Tag">What the game is told when it is opened by this alarm, on systems that do so.</param>
/// <param name="Ticker">Short enough for a task bar.</param>
public sealed record Alarm(int Id, string Tag, string Ticker, string Title, string Text, string Sound, TimeSpan Delay);

/// <summary>
/// Calls the player back to a minimised game. They are over as soon as he comes, and end with the game: a closed one can't
/// call.
/// </summary>
public static class Alarms
{
    sealed record Waiting(Alarm Alarm, double At);

    /// <summary>The id of the general one.</summary>
    const int Default = 8;

    static readonly PerStart<List<Waiting>> waiting = new(() => []);

    /// <summary>Draws the player's eye to the game until it is told to end that, with nothing; nothing where it can't.</summary>
    public static Action<Alarm?>? Call { get; set; }

    public static void Start(Alarm alarm) => waiting.Value.Add(new(alarm, Clock.UnixMilliseconds + alarm.Delay.TotalMilliseconds));

    public static void StartDefault(Alarm alarm) => Start(alarm with { Id = Default });

    public static void Stop()
    {
        waiting.Value.Clear();
        Call?.Invoke(null);
    }

    /// <summary>For whoever keeps a minimised game alive: rings those that are due.</summary>
    public static void Ring()
    {
        foreach (var due in waiting.Value.FindAll(one => one.At <= Clock.UnixMilliseconds))
        {
            waiting.Value.Remove(due);
            Call?.Invoke(due.Alarm);
        }
    }
}
