using System.Net.Sockets;
using KAVRO.Framework;

namespace KAVRO.Play;

// a maker's service behind the game
partial class Robot
{
    /// <summary>A frame takes at least so long while there is one: its answers come in real time.</summary>
    const int ServiceMilliseconds = 2;

    LocalServer? service;

    /// <summary>
    /// service: the game is given the address of a small one on this machine. Of the links of the race the first is dead.
    /// </summary>
    [BeforeStart]
    void DoService(Step step)
    {
        service = new(Serve);
        options = options with { Service = service.Address };
    }

    Task Serve(string path, NetworkStream to) => path.Split('?')[0].Split('/')[^1] switch
    {
        "parameters_request.php" => LocalServer.Say(to, $$"""{"Version":"7","LinkToGetCountryCode":"{{service!.Address}}/country"}"""),
        "save_data.php" => LocalServer.Say(to, """{"userSid":532}"""),
        "country" => LocalServer.Say(to, """{"country_code":"FR"}"""),
        "ping.php" => to.ReadAsync(new byte[1]).AsTask(),
        _ => LocalServer.Say(to, "here"),
    };

    /// <summary>asked "userSid=532" 60: until the service was asked with that in the address, or in what was sent.</summary>
    void DoAsked(Step step)
    {
        var wanted = step.Word(0, "what");
        Until(step, $"nobody asked the service for \"{wanted}\"", () => service?.Asked.Any(asked => (asked.Line + asked.Body).Contains(wanted)) == true);
    }

    void EndService()
    {
        service?.Dispose();
        service = null;
        SettingsGameEngineBase.Service = "";
    }
}
