using KAVRO.Quests;
using KAVRO.Services;

namespace KAVRO.Race;

/// <summary>The screen before a race: tries the links until one answers, then lets the runners gather.</summary>
public sealed class ModuleCompetitionsOnlineList : ModuleBase
{
    const float TimeOutSeconds = 8;

    /// <summary>Links that refuse at once would be asked without a pause.</summary>
    const float SecondsBeforeNextCycle = 3;

    PanelOnlineConnecting? panelOnlineConnecting;
    Camera? homeCamera;

    public event Action<TOnline>? OnActionReadyToLaunch;
    public event Action? OnActionClose;

    protected override void InitializeInherit()
    {
        homeCamera = Camera.Main;
        homeCamera?.Seeing = false;
    }

    protected override void DestroyInherit()
    {
        homeCamera?.Seeing = true;
        panelOnlineConnecting.OrNone()?.Destroy();
        OnActionClose?.Invoke();
    }

    public void ConnectingStart(TOnline tOnline)
    {
        var panel = GetSelector().InterfaceCanvas.OpenPanel<PanelOnlineConnecting>();
        panelOnlineConnecting = panel;
        panel.Enable();
        panel.OnActionClose += Destroy;
        panel.OnLaunchReadyAction += () =>
        {
            if (!isDestroyed)
                OnActionReadyToLaunch?.Invoke(tOnline);
        };
        panel.ActivateState(PanelOnlineConnecting.State.Connecting);
        ConnectingRequest(tOnline, 0, 0);
    }

    /// <param name="incrementer">The link to try; after the last they begin anew.</param>
    public void ConnectingRequest(TOnline tOnline, int incrementer, float delay)
    {
        var settingsOnline = GetSelector().GetSettings<SettingsOnline>();
        if (settingsOnline.GetLinkToPingServer(incrementer) == null)
        {
            // who has no network must not be stuck with a task that he can't do
            ManagerQuests.Running?.CheckQuestComplete(new(TQuest.Online));
            incrementer = 0;
            delay = SecondsBeforeNextCycle;
        }
        if (settingsOnline.GetLinkToPingServer(incrementer) is { } url)
            GameEngineBase.GetManagerGlobal<ManagerHttp>()?.GET(url, Answer, useHash: false, TimeOutSeconds, delay);

        void Answer(ControllerHttp.UrlRequestResult answer)
        {
            if (isDestroyed || panelOnlineConnecting.OrNone() is not { } panel || panel.IfDestroyFinalized())
                return;
            if (answer.IfSuccess())
            {
                panel.ActivateState(PanelOnlineConnecting.State.WaitingForPlayers,
                    new(!settingsOnline.IfFirstGamePlayed(), tOnline, PanelOnlineConnecting.LaunchGameType.WithConnection));
                return;
            }
            panel.ButtonCloseAttractAttention();
            ConnectingRequest(tOnline, incrementer + 1, 0);
        }
    }
}
