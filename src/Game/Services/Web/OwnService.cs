namespace KAVRO.Services;

/// <summary>Addresses that the game answers itself, because nobody on the net stands behind it.</summary>
public static class OwnService
{
    public const string Ping = "game:ping";
    public const string Country = "game:country";

    /// <summary>Whoever answers one of these is a network. The last two are small pictures, as any server has them.</summary>
    public static string[] Pings => SettingsGameEngineBase.Service is not "" and var service
        ? [$"{service}/scripts/mossgroves/competition_online_runner/ping.php", $"{service}/images/ping1.png", $"{service}/images/ping2.png"]
        : [Ping, Ping, Ping];

    /// <summary>As if there were no network.</summary>
    public static bool IsOff { get; set; }

    /// <summary>As far as the player's system tells: "ru-RU" is from RU, "zh-Hans-CN" from CN, and "en" from nowhere.</summary>
    static string Region => App.Region.Split('-', '@').Skip(1).FirstOrDefault(part => part.Length == 2) ?? "";

    /// <summary>Nothing for the addresses of others, unless they can't be reached either.</summary>
    internal static WebAnswer? Answer(string url) => url switch
    {
        _ when IsOff => new("", "No network"),
        Ping => new("1", ""),
        Country => new($"{{\"country_code\":\"{Region}\"}}", ""),
        _ => null,
    };
}
