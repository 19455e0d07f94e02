using System.Globalization;

namespace KAVRO.Framework;

/// <summary>Fetches a JSON document once, for scenes without an engine. The first one lives on through all scenes.</summary>
public sealed class ParametersLoader : Component
{
    public enum ParameterType { ADS }

    static ParametersLoader? instance;
    readonly Dictionary<ParameterType, JsonNode?> parameterContainers = [];
    JsonNode? recievedJsonObject;

    /// <summary>Address of the document; without one nobody is asked.</summary>
    public string urlLink = "";
    public float currentVersion;

    public static ParametersLoader? GetInstance() => instance.OrNone();

    protected override void OnWake()
    {
        if (instance.Alive())
        {
            Object.Destroy();
            return;
        }
        instance = this;
        Object.Survives = true;
    }

    protected override void OnStart()
    {
        if (urlLink != "")
            GET($"{urlLink}?version={currentVersion.ToString("G7", CultureInfo.InvariantCulture)}", ListenerRecivedResult);
    }

    public void GET(string url, Action<WebAnswer> dispatcher) => StartRoutine(Web.Send(url, null, dispatcher));

    public void POST(string url, Dictionary<string, string> fields, Action<WebAnswer> dispatcher) =>
        StartRoutine(Web.Send(url, new FormUrlEncodedContent(fields), dispatcher));

    void ListenerRecivedResult(WebAnswer answer) =>
        recievedJsonObject = answer.Error != "" ? null : SettingsBase.Json.TryParse(answer.Text)?.GetJsonObject();

    /// <summary>Nothing until the answer has come, and for what it doesn't hold.</summary>
    public JsonNode? GetParameters(ParameterType type)
    {
        if (recievedJsonObject == null)
            return null;
        if (!parameterContainers.TryGetValue(type, out var parameters))
            parameterContainers[type] = parameters = type == ParameterType.ADS ? recievedJsonObject["AdParameters"] : null;
        return parameters;
    }
}
