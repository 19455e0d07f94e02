/*
 * Switches one card between three looks, of which one shows at a time: empty, connecting with a
 * spinner and a count of seconds, or the runner's flag, country and level. Each Activate method
 * first calls Show, which sets the containers and the connecting flag, and then fills in its own
 * part. The physics step reads that flag and counts the seconds up only while it is set.
 */
namespace KAVRO.Race;

/// <summary>The card of one runner before a race: empty, on his way, or there with flag and level.</summary>
public sealed partial class ControllerPlayerInfo : ControllerUiBase
{
    const float SpinnerFadeSpeed = 2;

    [Set] UiRect connectingInfoContainer;
    [Set] ControllerPreloader connectingPreloader;
    [Set] UiText connectingTimer;
    [Set] UiRect playerInfoContainer;
    [Set] UiText playerInfoLevel;
    [Set] UiText playerInfoCountryName;
    [Set] UiImage playerInfoFlagIcon;
    [Set] UiImage plate;
    [Set] UiRect playerMark;
    [Set] Animator animator;

    readonly KAVRO_Timer _connectingTimer = new();
    bool isConnectingState;
    int shownSeconds;

    protected override void EnableInherit()
    {
        plate.Sprite = Plates.Card(Palette.Blue);
        playerMark.Object.Active = false;
    }

    protected override void FixedUpdateInherit()
    {
        // After Wait(0) the time left falls below zero, so its negative is the time waited: -3
        // left shows as 3.
        var seconds = -_connectingTimer.GetLeftTimeInSeconds();
        if (!isConnectingState || seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        connectingTimer.Text = $"{seconds}";
    }

    public bool IfConnectingState() => isConnectingState;

    public void MarkAsPlayer()
    {
        plate.Sprite = Plates.Card(Palette.Coin);
        playerMark.Object.Active = true;
    }

    public void ActivateEmptyState()
    {
        Show(isConnecting: false, isThere: false);
        connectingPreloader.Deactivate(SpinnerFadeSpeed, 0);
        connectingTimer.Text = "";
        animator.Trigger("Pop");
    }

    public void ActivateConnectingState()
    {
        Show(isConnecting: true, isThere: false);
        connectingPreloader.Active(SpinnerFadeSpeed, 0);
        _connectingTimer.Wait(0);
        // No wait gives -1, so the next physics step writes the text even when the count is 0.
        shownSeconds = -1;
    }

    public void ActivatePlayerInfoState(int level, string countryName, Sprite? flagIcon)
    {
        Show(isConnecting: false, isThere: true);
        playerInfoLevel.Text = $"{level}";
        playerInfoCountryName.Text = countryName;
        playerInfoFlagIcon.Sprite = flagIcon;
        playerInfoFlagIcon.Rect.AnchoredPosition = new(0, countryName == "" ? LoneFlagY : FlagY);
        animator.Trigger("Pop");
    }

    void Show(bool isConnecting, bool isThere)
    {
        isConnectingState = isConnecting;
        // The empty card keeps this container too, so the spinner can fade out in it.
        connectingInfoContainer.Object.Active = !isThere;
        playerInfoContainer.Object.Active = isThere;
    }
}
