/*
 * Releases a set number of pooled coins at random gaps and raises OnCompleteAction a second after
 * the last one. Timers checked in the fixed step drive this, and a null timer means that its step
 * is over or not yet due. The help runs beside it: after four seconds without a touch it looks for
 * a coin near the middle, freezes the coins and their release, and shows the hand until a touch or
 * eight seconds end it. A touched coin gets its +1 here and is then passed on through
 * OnCoinClickAction.
 */
namespace KAVRO.Quests;

/// <summary>Lets the coins loose one by one. For a player who touches none, all stops once and a hand points at one.</summary>
public sealed class PanelQuestCoinsFall : PanelBase
{
    const float CoinDelayLeast = 0.2f;
    const float CoinDelayMost = 0.4f;
    const float CompleteDelay = 1;
    const float LingerSeconds = 4;
    const float HelpDelay = 4;
    const float HelpRetryDelay = 1;
    const float HelpSeconds = 8;
    const float HelpShowSpeed = 0.75f;

    /// <summary>The hand points only at a coin that is nearer to the middle than this.</summary>
    static readonly Vector2 helpReach = new(320, 690);
    static readonly Vector2 helpOffset = new(23, -112);

    [Set] ControllerHandHelperUi handHelp;
    KAVRO_Timer? createCoinTimer;
    KAVRO_Timer? completeActionTimer;
    KAVRO_Timer? helpShowTimer;
    KAVRO_Timer? helpHideTimer;
    int createCoinCount;
    bool isHelpShowAllowed;
    bool isHelpShowen;

    public event Action? OnCompleteAction;
    public event Action<ControllerCoin>? OnCoinClickAction;

    public static PanelQuestCoinsFall Build()
    {
        var panel = new PanelQuestCoinsFall();
        var hand = new UiHand(panel.handHelp = new());
        // the hand stands below the coin, and its finger reaches up to it
        foreach (var picture in hand.Children)
            picture.LocalPosition = new(0, 80, 0);
        _ = new UiRect("PanelQuestCoinsFall") { panel, hand }.Stretch();
        return panel;
    }

    protected override void InitializeInherit()
    {
        var repository = GetSelector().Repository<RepositoryQuestCoinsFall>();
        AddControllerForCreate(repository.GetControllerCoin(), Node, usePool: true);
        AddControllerForCreate(repository.GetControllerPlusOneIcon(), Node, usePool: true);
        handHelp.Deactivate();
    }

    protected override void EnableInherit()
    {
        createCoinTimer = new();
        createCoinCount = Numbers.FallingCoins;
        isHelpShowAllowed = true;
        helpShowTimer = new KAVRO_Timer().Wait(HelpDelay);
    }

    protected override DestroyRules? DestroyInherit()
    {
        // Stops the release at once, while the panel stays four more seconds for the coins still
        // on their way.
        createCoinTimer = null;
        return new() { delayTime = LingerSeconds };
    }

    protected override void FixedUpdateInherit()
    {
        if (createCoinTimer?.IfReady() == true)
        {
            // The wait is set before ReleaseCoin, because that sets the timer to null at the last
            // coin.
            createCoinTimer.Wait(Chance.Real(CoinDelayLeast, CoinDelayMost));
            ReleaseCoin();
        }
        if (KAVRO_Timer.IfRunOut(ref completeActionTimer))
            OnCompleteAction?.Invoke();
        if (helpHideTimer?.IfReady() == true)
            HideHelp();
        if (isHelpShowAllowed && helpShowTimer?.IfReady() == true)
        {
            // Stays null once the hand has been shown, so the help comes once at most. With no
            // coin in reach the search is repeated a second later.
            helpShowTimer = null;
            if (GetEnabledObjects<ControllerCoin>().Find(IfInHelpReach) is { } coin)
                ShowHelp(coin);
            else
                helpShowTimer = new KAVRO_Timer().Wait(HelpRetryDelay);
        }
    }

    void ReleaseCoin()
    {
        Create<ControllerCoin>().OnClickAction += ListenerCoinClickAction;
        // Counts down after creating: from 3 the calls leave 2, 1 and 0, and the third ends the
        // release. A start of 0 would still let one coin out.
        if (--createCoinCount > 0)
            return;
        createCoinTimer = null;
        completeActionTimer = new KAVRO_Timer().Wait(CompleteDelay);
    }

    static bool IfInHelpReach(ControllerCoin coin)
    {
        // The sign is dropped, so all four sides count alike: (300, -680) is in reach, while (320,
        // 0) is not, as the limits themselves are left out.
        var fromMiddle = Vector2.Abs(coin.Rect.AnchoredPosition);
        return fromMiddle.X < helpReach.X && fromMiddle.Y < helpReach.Y;
    }

    public void ShowHelp(ControllerCoin coin)
    {
        helpHideTimer = new KAVRO_Timer().Wait(HelpSeconds);
        isHelpShowen = true;
        createCoinTimer?.Pause();
        handHelp.Activate(clickType: true, HelpShowSpeed);
        handHelp.Rect.AnchoredPosition = coin.Rect.AnchoredPosition + helpOffset;
        handHelp.Node.SiblingIndex = int.MaxValue;
        foreach (var each in GetEnabledObjects<ControllerCoin>())
            each.Pause();
    }

    public void HideHelp()
    {
        helpHideTimer = null;
        isHelpShowen = false;
        // There is no timer left to resume when the last coin is already out or the panel is being
        // destroyed.
        createCoinTimer?.Resume();
        handHelp.Deactivate();
        foreach (var each in GetEnabledObjects<ControllerCoin>())
            each.Resume();
    }

    void ListenerCoinClickAction(ControllerCoin coin)
    {
        isHelpShowAllowed = false;
        if (isHelpShowen)
            HideHelp();
        // The mark takes over the coin's place before the event is raised, as the listener
        // destroys the coin.
        var mark = Create<ControllerPlusOneIcon>(new(coin.Rect.AnchoredPosition, 0));
        OnCoinClickAction?.Invoke(coin);
        // above the puff
        mark.Node.SiblingIndex = int.MaxValue;
    }
}
