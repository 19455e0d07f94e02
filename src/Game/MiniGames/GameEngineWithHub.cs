using KAVRO.Customization;
using KAVRO.Services;

namespace KAVRO.MiniGames;

/// <summary>A game with levels: it keeps the rules, and the hub counts, shows the boards and pays.</summary>
public abstract class GameEngineWithHub : GameEngineBase
{
    /// <summary>From this level of the player on a win is a place for an advert.</summary>
    const int AdvertsFromLevel = 4;
    const float AdvertDelay = 2;

    protected ModuleGameCommon moduleGameCommon;

    /// <summary>Stops the play and shows the fail, the win, or else the pause.</summary>
    public abstract void PauseGame(bool isFail, bool isWin);
    public abstract void ResumeGame();

    /// <summary>After a fail the player has bought so many more seconds, lives or fighters.</summary>
    protected abstract void ListenerLimitBought(int addLimit);

    public void FailAction() => PauseGame(isFail: true, isWin: false);
    public void WinAction() => PauseGame(isFail: false, isWin: true);

    protected void OpenHub(TGame tGame, int level)
    {
        moduleGameCommon = GetSelector().GetModule<ModuleGameCommon>(beforeInitializeDispatcher: module =>
        {
            module.SetTGame(tGame);
            module.SetLevel(level);
            module.SetDogLook(GetSelector().GetSettings<SettingsCustomizationPlayer>().GetLook());
        });
        moduleGameCommon.OnActionLoadHome += () => GetSceneLoader().LoadHome();
        moduleGameCommon.OnActionLoadGame += (nextGame, nextLevel) => GetSceneLoader().LoadGame(nextGame, nextLevel);
        moduleGameCommon.OnActionResumeGame += ResumeGame;
        moduleGameCommon.OnActionLimitBought += ListenerLimitBought;
    }

    protected void PayWin(int coins)
    {
        moduleGameCommon.WinState(coins);
        if (GetSelector().GetSettings<SettingsLevel>().GetCurrentLevel() >= AdvertsFromLevel)
            GetManagerGlobal<ManagerAd>()?.ShowAd(SettingsAd.ShowAdAction.Action_GameWin, delay: AdvertDelay);
    }

    ModuleSceneLoaderWrapper GetSceneLoader() => GetSelector().GetModule<ModuleSceneLoaderWrapper>();
}
