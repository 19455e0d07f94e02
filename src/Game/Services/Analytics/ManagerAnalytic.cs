namespace KAVRO.Services;

/// <summary>
/// Takes reports of what the player does, with a picture of how far he is. They go to the maker's service in batches when
/// there is one, and to a local log when the player wants it; else they are dropped at once. An analytics SDK hears of them
/// as well, if one is installed.
/// </summary>
public sealed class ManagerAnalytic : ManagerGlobalBase
{
    const int MostInBatch = 100;
    const int MostWaiting = 1000;
    const float RetrySeconds = 5;
    const float EmptySeconds = 2;

    sealed record Data(SettingsAnalytic.Category category, SettingsAnalytic.Action action, JsonNode value, string lable, string dateTime);

    sealed class Shared
    {
        /// <summary>The oldest first; a batch is cut off the front.</summary>
        public readonly List<Data> dataList = [];
        public KAVRO_Timer? sendDataTimer;
        public int sendDataIncrementer;
        public bool isSendDataEnabled = true;
        public List<AnalyticsBase>? analyticsList;
    }

    static readonly PerStart<Shared> shared = new(() => new());

    SettingsAnalytic settingsAnalytic;
    SettingsGameEngineBase settingsGameEngineBase;
    ManagerHttp? managerHttp;
    int fakeUserSid = -1;

    /// <summary>A batch of this scene is on its way. The next scene doesn't wait for it.</summary>
    bool isDataSending;

    protected override void InitializeInherit()
    {
        settingsAnalytic = GetSelector().GetSettings<SettingsAnalytic>();
        settingsGameEngineBase = GetSelector().GetSettings<SettingsGameEngineBase>();
        if (shared.Value.analyticsList != null)
            return;
        shared.Value.analyticsList = AnalyticsSdk.Installed is { } sdk ? [new AnalyticsSdk(sdk)] : [];
        foreach (var backEnd in shared.Value.analyticsList)
            Log.Guard(backEnd.Initialize);
    }

    /// <summary>Never without a service.</summary>
    public bool IfSendDataEnabled() => shared.Value.isSendDataEnabled && settingsAnalytic.GetUrl() != "";

    public void ForceSendDataEnabled(bool value)
    {
        Log.Warning("ManagerAnalytic Force Activate.\r\n\r\n");
        shared.Value.isSendDataEnabled = value;
    }

    /// <summary>To be sent instead of the player's own number; -1 is none.</summary>
    public void SetFakeUserSid(int value) => fakeUserSid = value;
    public void ResetFakeUserSid() => SetFakeUserSid(-1);
    public int GetUserSid() => fakeUserSid == -1 ? settingsGameEngineBase.GetUserSid() : fakeUserSid;

    // --- reports

    /// <summary>
    /// Reports to the running scene's manager; between two scenes nobody hears it. It returns at once, and whatever goes wrong
    /// with it, the game goes on:
    /// <code>ManagerAnalytic.Send(TAnalytics.level_up, ("Level", 7), ("Place", place));</code>
    /// </summary>
    public static void Send(TAnalytics tAnalytics, params (string Name, object? Value)[] param) =>
        Log.Guard(() => GameEngineBase.GetManagerGlobal<ManagerAnalytic>()?.SendEvent(tAnalytics, param));

    /// <summary>Of several values for one name the first counts.</summary>
    public void SendEvent(TAnalytics tAnalytics, params (string Name, object? Value)[] param)
    {
        var merged = new OrderedDictionary<string, object?>();
        foreach (var (name, value) in param)
            merged.TryAdd(name, value);
        var json = JsonNode.Object();
        foreach (var (name, value) in merged)
            json[name] = JsonNode.Of(value is int or float or double ? value : value?.ToString() ?? "");
        SendEvent(tAnalytics, json);
        foreach (var backEnd in shared.Value.analyticsList!)
            Log.Guard(() => backEnd.SendEvent(tAnalytics.ToString(), merged));
    }

    /// <summary>For the maker's service and the local log alone.</summary>
    public void SendEvent(TAnalytics tAnalytics, JsonNode json)
    {
        if (!IfSendDataEnabled() && !settingsAnalytic.IfLogEnabled())
            return;
        AddRequiredFields(json);
        if (settingsAnalytic.IfLogEnabled())
            Log.Guard(() => File.AppendAllText(settingsAnalytic.GetLogPath(), $"{DateTimeExtensions.GetDateTime()} {tAnalytics} {json}\n"));
        AddData(SettingsAnalytic.Category.App, SettingsAnalytic.Action.Default, json, tAnalytics.ToString());
    }

    void AddRequiredFields(JsonNode json)
    {
        var (items, games) = (GetSelector().GetSettings<SettingsItems>(), GetSelector().GetSettings<SettingsGames>());
        (string Name, object Value)[] fields =
        [
            ("ParametersVersion", GetSelector().GetSettings<SettingsHypothesis>().GetParametersVersion()),
            ("Level", GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel()),
            ("Coins", items.GetItem(TItem.Coins)),
            ("Gems", items.GetItem(TItem.Gems)),
            ("Moneybox", items.GetItem(TItem.MoneyboxGems) + items.GetItem(TItem.MoneyboxGemsStorage)),
            ("GameCrushwick", games.GetLastOpenedLevel(TGame.Crushwick)),
            ("GameValorbout", games.GetLastOpenedLevel(TGame.Valorbout)),
            ("GameBramblit", games.GetLastOpenedLevel(TGame.Bramblit)),
            ("EventCommon", GetSelector().GetSettings<KAVRO.Events.SettingsEvents>().GetEventsRoadLastOpenedIndex()),
            ("StepsEvents", ActivitySteps.Events.GetCount(items)),
            ("StepsGames", ActivitySteps.Games.GetCount(items)),
            ("StepsJourney", ActivitySteps.Journey.GetCount(items)),
            ("StepsOnline", ActivitySteps.Online.GetCount(items)),
            ("StepsGuests", ActivitySteps.Guests.GetCount(items)),
        ];
        foreach (var (name, value) in fields)
            json[name] = JsonNode.Of(value);
    }

    /// <param name="value">An int, float, text or <see cref="JsonNode"/>.</param>
    /// <param name="sendImmediately">Alone, instead of with the next batch.</param>
    public void AddData(SettingsAnalytic.Category category, SettingsAnalytic.Action action, object value, string lable, bool sendImmediately = false)
    {
        if (!IfSendDataEnabled())
            return;
        var data = new Data(category, action, JsonNode.Of(value is float real ? real.Floor(5) : value), lable, DateTimeExtensions.GetDateTime());
        if (sendImmediately)
        {
            SendData(Write([data]), 0, () => { });
            return;
        }
        var waiting = shared.Value;
        waiting.sendDataTimer ??= NextBatch();
        waiting.dataList.Add(data);
        // a service that has been away for long doesn't fill the memory
        if (waiting.dataList.Count > MostWaiting)
            waiting.dataList.RemoveAt(0);
    }

    // --- batches

    KAVRO_Timer NextBatch() => new KAVRO_Timer().Wait(settingsAnalytic.GetSendTimerDelay(shared.Value.sendDataIncrementer));

    /// <summary>The next physics step looks for a batch.</summary>
    public void SendDataNowTry() => shared.Value.sendDataTimer = new();

    protected override void FixedUpdateInherit()
    {
        if (shared.Value.sendDataTimer?.IfReady() == true)
            SendBatch(shared.Value);
    }

    void SendBatch(Shared waiting)
    {
        if (waiting.dataList.Count == 0 || isDataSending)
        {
            waiting.sendDataTimer = waiting.dataList.Count == 0 ? new KAVRO_Timer().Wait(EmptySeconds) : NextBatch();
            return;
        }
        isDataSending = true;
        waiting.sendDataIncrementer++;
        var batch = waiting.dataList.GetRange(0, Math.Min(MostInBatch, waiting.dataList.Count));
        waiting.dataList.RemoveRange(0, batch.Count);
        waiting.sendDataTimer = waiting.dataList.Count > 0 ? NextBatch() : null;
        SendData(Write(batch), 0, () => isDataSending = false);
    }

    static string Write(List<Data> batch) => JsonNode.Of(batch.Select(data =>
    {
        var json = JsonNode.Object();
        json["category"] = JsonNode.Of(data.category);
        json["action"] = JsonNode.Of(data.action);
        json["value"] = data.value;
        json["lable"] = JsonNode.Of(data.lable);
        json["dateTime"] = JsonNode.Of(data.dateTime);
        return json;
    })).ToString();

    /// <summary>Goes on trying until it is delivered, through all scenes.</summary>
    void SendData(string batch, float delay, Action delivered)
    {
        var form = new Dictionary<string, string>
        {
            ["gameId"] = settingsAnalytic.GetGameId(),
            ["userSid"] = GetUserSid().ToString(),
            ["osType"] = SettingsGameEngineBase.GetOsType().ToString(),
            ["version"] = App.Version,
            ["data"] = batch,
        };
        managerHttp ??= GameEngineBase.GetManagerGlobal<ManagerHttp>();
        managerHttp?.POST(settingsAnalytic.GetUrl(), form, answer =>
        {
            // the scene may have changed, and the settings of the new one remember what they have read
            var running = GameEngineBase.GetManagerGlobal<ManagerAnalytic>() ?? this;
            if (!answer.IfSuccess())
            {
                running.SendData(batch, RetrySeconds, delivered);
                return;
            }
            delivered();
            running.TakePlayer(answer.result!);
        }, useHash: false, timeOut: 20, delay);
    }

    /// <summary>The service tells the player's number with its first answer.</summary>
    void TakePlayer(string answer)
    {
        if (SettingsBase.Json.TryParse(answer)?.GetJsonObject() is not { } reply)
            return;
        if (reply["userSid"] is { Kind: JsonKind.Number } sid)
            settingsGameEngineBase.SetUserSid((int)(sid.Whole ?? (long)sid.Number));
        if (reply["userId"] is { Kind: JsonKind.Text, Text: not "" } id)
            settingsGameEngineBase.SetUserId(id.Text);
    }
}
