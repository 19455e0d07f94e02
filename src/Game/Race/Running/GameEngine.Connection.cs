using KAVRO.Services;

namespace KAVRO.Race.Running;

// all that can end a race early, for one runner or for everybody
partial class GameEngine
{
    const float FirstCheckDelay = 1;
    const float CheckInternetConnectionTimerDelay = 5;
    const float CheckTimeOut = 7;

    /// <summary>Real seconds between two steps, and seconds of loading, that the rivals don't wait for.</summary>
    const float CheckGameLaggTimerDelay = 4;
    const float LongestLoad = 20;
    const int PauseCallIncrementerDisconect = 3;

    const float LongestRivalLoad = 13;

    /// <summary>Whole seconds up to, but without, the end.</summary>
    static readonly (int From, int End) usualLoad = (3, 12);

    const int LeaveChance = 6;
    const float EarliestLeave = 10;
    const float LatestLeave = 40;

    readonly StallWatch checkGameLaggTimer = new(CheckGameLaggTimerDelay);
    KAVRO_Timer? checkInternetConnectionTimer;
    int pauseCallIncrementer;
    bool isDisconectState;

    /// <summary>
    /// The rivals began to load when the player did. He may have been quicker than anybody is expected to be; they would
    /// keep him waiting for it.
    /// </summary>
    void WaitForRivals()
    {
        checkInternetConnectionTimer = new KAVRO_Timer().Wait(FirstCheckDelay);
        var ownLoadTime = isTestMode ? 0 : ModuleSceneLoaderWrapper.GetTimeSinceSceneLoadStart();
        var loadTime = Math.Max(ownLoadTime, Chance.Int(usualLoad.From, usualLoad.End));
        if (loadTime > LongestLoad)
        {
            ActivateDisconnectState();
            return;
        }
        foreach (var rival in (Racer[])[bot2, bot1])
            if (Chance.Real(0, LongestRivalLoad) - loadTime is > 0 and var rest)
                rival.Info.ActivateConnectingState(rest);
        if (Chance.Happens(LeaveChance))
        {
            var leaver = Chance.Happens(50) ? bot1 : bot2;
            leaver.Player.SetDisconectDelay(Chance.Real(EarliestLeave, LatestLeave));
        }
        StartGameTry();
    }

    void WatchConnection()
    {
        if (checkInternetConnectionTimer?.IfReady() == true)
            ConnectionCheck();
        if (checkGameLaggTimer.IfStalled())
            ActivateDisconnectState();
    }

    protected override void ApplicationPauseInherit()
    {
        if (++pauseCallIncrementer == PauseCallIncrementerDisconect)
            ActivateDisconnectState();
    }

    void ConnectionCheck()
    {
        checkInternetConnectionTimer = null;
        ConnectionCheckRequest(0);
    }

    void ConnectionCheckRequest(int incrementer)
    {
        if (settingsOnline.GetLinkToPingServer(incrementer) is not { } link)
        {
            ActivateDisconnectState();
            return;
        }
        GetManagerGlobal<ManagerHttp>()?.GET(link, ListenerAnswer, useHash: false, CheckTimeOut, delay: 0);

        void ListenerAnswer(ControllerHttp.UrlRequestResult answer)
        {
            // the queue outlives the scene
            if (IfDestroyed())
                return;
            if (answer.IfSuccess())
                checkInternetConnectionTimer = new KAVRO_Timer().Wait(CheckInternetConnectionTimerDelay);
            else
                ConnectionCheckRequest(incrementer + 1);
        }
    }

    /// <summary>Once, and never over a race that has been paid.</summary>
    void ActivateDisconnectState()
    {
        if (isDisconectState || isGameFinished)
            return;
        isDisconectState = true;
        Panel<PanelDisconected>().Enable();
        panelStartGameTimer.Disable();
        panelButtons.ActivateButtons(isButtonMoveRight: false, isButtonMoveLeft: false, isButtonNext: false, isButtonClose: true);
        panelButtons.ButtonCloseAttractAttention();
        foreach (var racer in racers)
        {
            racer.Player.MoveStop();
            racer.Player.SetMood(RunnerMood.Sorry);
            racer.Disconnect();
        }
    }

    void ListenerPlayerDisconectAction(Racer racer)
    {
        if (isDisconectState || isGameFinished)
            return;
        racer.Disconnect();
        StartGameTry();
    }
}
