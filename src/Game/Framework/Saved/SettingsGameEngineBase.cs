namespace KAVRO.Framework;

/// <summary>Which of the two games this is: the cat's or the dog's.</summary>
public enum TMossgrove { None, Whiskel, Barkwell }

/// <summary>What the whole game needs to know about itself and its player.</summary>
[FullName("KAVRO.GameFramework.Core.SettingsGameEngineBase")]
public sealed class SettingsGameEngineBase : SettingsBase
{
    public enum OsType { Android, iOS, Other }

    enum Key { UserSid, UserId, FirstLaunch, RateUsApplyClicked }

    static readonly TMossgrove tMossgrove = TMossgrove.Barkwell;

    int frameRate;
    string gameId = "";
    string urlForParametersLoader = "";

    /// <summary>Address of the maker's service, such as "https://example.org". Without one the game asks nobody.</summary>
    public static string Service
    {
        get;
        set
        {
            field = App.IsOfWeb(value, out _) ? value.TrimEnd('/') : "";
            if (field == "" && value != "")
                Log.Warning($"\"{value}\" is no address of the web, so there is no service");
        }
    } = "";

    protected override void InitializeInherit()
    {
        frameRate = -1;
        gameId = tMossgrove == TMossgrove.Barkwell ? "barkwell" : "whiskel";
        urlForParametersLoader = Service == "" ? ""
            : $"{Service}/scripts/{gameId}tales/parameters_request.php?version={Uri.EscapeDataString(App.Version)}&osType={GetOsType()}";
    }

    /// <summary>Pictures a second; -1 leaves it to the screen.</summary>
    public int GetFrameRate() => frameRate;

    /// <summary>The game's name in a store.</summary>
    public string GetGameId() => gameId;

    /// <summary>Empty when there is no service.</summary>
    public string GetUrlForParametersLoader() => urlForParametersLoader;

    /// <summary>The game's page in the store, and another where that can't be opened. None without a service.</summary>
    public string[] GetStorePages() => Service == "" ? [] : [$"{Service}/store/details?id={gameId}", $"{Service}/store/{gameId}.html"];

    public static TMossgrove GetTMossgrove() => tMossgrove;

    /// <summary>What the service is told.</summary>
    public static OsType GetOsType() => OsType.Android;

    /// <summary>Whether the game runs inside an editor, where some things are easier.</summary>
    public static bool IfEditor() => false;

    /// <summary>The player's number, -1 until the service gives one.</summary>
    public int GetUserSid() => GetPref(Key.UserSid, -1);
    public void SetUserSid(int value) => SetPref(Key.UserSid, value);
    public bool IfUserSidEmpty() => GetUserSid() == -1;

    public string GetUserId() => GetPref(Key.UserId, "");
    public void SetUserId(string value) => SetPref(Key.UserId, value);

    public bool IfFirstLaunch() => GetPref(Key.FirstLaunch, true);

    /// <summary>True records that the first launch has happened.</summary>
    public void SetFirstLaunchAlreadyBeen(bool value) => SetPref(Key.FirstLaunch, !value);

    /// <summary>Whether the player agreed to rate the game.</summary>
    public bool IfRateUsApplyClicked() => GetPref(Key.RateUsApplyClicked, false);
    public void SetRateUsApplyClicked(bool value) => SetPref(Key.RateUsApplyClicked, value);
}
