namespace KAVRO.Services;

/// <summary>Somebody who hears of events as they happen, with nothing but what their senders say.</summary>
public abstract class AnalyticsBase
{
    public virtual void Initialize() { }
    public virtual void SendEvent(string eventName, IReadOnlyDictionary<string, object?>? param) { }
    public virtual void OnApplicationPause(bool isPaused) { }
}

/// <summary>What an analytics SDK must be able to do.</summary>
public interface IAnalyticsSdk
{
    /// <summary>Makes itself ready. Answers once, from any thread: with nothing, or with what is in the way.</summary>
    void Prepare(Action<string?> answered);

    /// <param name="parameters">Each is a long, a double or a text.</param>
    void LogEvent(string name, IReadOnlyDictionary<string, object> parameters);
}

/// <summary>Hands events to an SDK, and holds them back until it is ready.</summary>
public sealed class AnalyticsSdk(IAnalyticsSdk sdk) : AnalyticsBase
{
    /// <summary>Nobody, unless a maker sets one before the game starts.</summary>
    public static IAnalyticsSdk? Installed { get; set; }

    sealed record PostponedEvent(string eventName, IReadOnlyDictionary<string, object?>? param);

    readonly Lock handingOver = new();

    /// <summary>Nothing once the SDK has answered.</summary>
    List<PostponedEvent>? postponedEventsList = [];

    bool isReady;

    public override void Initialize() => sdk.Prepare(ListenerPrepared);

    void ListenerPrepared(string? obstacle)
    {
        List<PostponedEvent> postponed;
        lock (handingOver)
        {
            postponed = postponedEventsList ?? [];
            postponedEventsList = null;
            isReady = obstacle == null;
        }
        if (obstacle != null)
            Log.Error($"The analytics SDK can't be used: {obstacle}");
        else
            NewestFirst.Walk(postponed, this, static (late, self) =>
            {
                self.SendEvent(late.eventName, late.param);
                return true;
            });
    }

    public override void SendEvent(string eventName, IReadOnlyDictionary<string, object?>? param)
    {
        lock (handingOver)
        {
            postponedEventsList?.Add(new(eventName, param));
            if (!isReady)
                return;
        }
        var parameters = new Dictionary<string, object>();
        foreach (var (name, value) in param ?? new Dictionary<string, object?>())
            if (value is int whole)
                parameters[name] = (long)whole;
            else if (value is long or double or string)
                parameters[name] = value;
        sdk.LogEvent(eventName, parameters);
    }
}
