namespace KAVRO.Services;

/// <summary>Somebody who has adverts to show.</summary>
public abstract class PlatformBase
{
    /// <param name="ids">Of the maker's account; without them its SDK stays asleep.</param>
    public virtual PlatformBase Initialize(params string[] ids) => this;

    public abstract SettingsAd.AdPlatforms GetAdsPlatformType();

    /// <summary>One of that kind could be shown now.</summary>
    public abstract bool IfReady(ManagerAd.ShowAdType showAdType);

    /// <summary>The callback comes once, when an advert that was shown has ended, from any thread.</summary>
    public abstract ManagerAd.ShowAdResult Show(ManagerAd.ShowAdType showAdType, Action<ManagerAd.ShowAdResult, ManagerAd.ShowAdState> showAdResultCallBack);
}
