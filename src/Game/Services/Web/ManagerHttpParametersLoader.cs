namespace KAVRO.Services;

/// <summary>
/// A small document with which the maker can change rules without a new version of the game. It is fetched once a start;
/// without a service it is the file "parameters.json" beside the saved games, if there is one. Until it is there, and for
/// whatever it doesn't hold, the game's own rules are in force.
/// </summary>
public sealed class ManagerHttpParametersLoader : ManagerGlobalBase
{
    public enum ParameterType { AdParameters, Version, Quests, LinkToGetCountryCode }

    const string FileName = "parameters.json";
    const float RetrySeconds = 7;

    sealed class Shared
    {
        public JsonNode? recievedJsonObject;
    }

    static readonly PerStart<Shared> shared = new(() => new());

    public event Action? OnParametersLoadCompleteAction;

    /// <summary>Notes in the log when they have come.</summary>
    public bool isLogOnActionLoaded;

    protected override void InitializeInherit() => SendRequest(0);

    public void SendRequest(float delay)
    {
        if (IfParametersLoaded())
            return;
        var url = GetSelector().GetSettings<SettingsGameEngineBase>().GetUrlForParametersLoader();
        if (url != "")
            // an answer that was no good isn't taken from memory again
            GameEngineBase.GetManagerGlobal<ManagerHttp>()?.GET(url, ListenerRecivedResult, useHash: delay == 0, timeOut: 30, delay);
        else if (App.DataFolder != "" && Path.Combine(App.DataFolder, FileName) is var path && File.Exists(path))
            TakeFile(path);
    }

    void TakeFile(string path)
    {
        try
        {
            Take(File.ReadAllText(path), path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.WarnOnce($"The parameters from {path} can't be read: {e.Message}");
        }
    }

    void ListenerRecivedResult(ControllerHttp.UrlRequestResult answer)
    {
        if (!answer.IfSuccess())
            Log.WarnOnce($"No parameters from {answer.url}: {answer.error}");
        else if (Take(answer.result!, answer.url))
            return;
        // each scene has a loader, which asks for itself
        if (!IfDestroyed())
            SendRequest(RetrySeconds);
    }

    bool Take(string text, string from)
    {
        try
        {
            shared.Value.recievedJsonObject = JsonNode.Parse(text);
        }
        catch (FormatException e)
        {
            Log.WarnOnce($"The parameters from {from} can't be read: {e.Message}");
            return false;
        }
        if (isLogOnActionLoaded)
            Log.Note("ManagerHttpParametersLoader LOADED.");
        if (OnParametersLoadCompleteAction is { } told)
            Log.Guard(told);
        return true;
    }

    public bool IfParametersLoaded() => shared.Value.recievedJsonObject != null;
    public JsonNode? GetParameters(ParameterType parameterType) => shared.Value.recievedJsonObject?[parameterType.ToString()];
    public bool IfHasParameters(ParameterType parameterType) => GetParameters(parameterType) != null;
}
