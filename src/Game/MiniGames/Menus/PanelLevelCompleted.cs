/*
 * Shows a level's result as stars, a bar of signs and a wallpaper under locks, and passes button
 * clicks on as events. EnableSignsProgressbar starts the fill, at whose end ListenerFillFinish
 * fades the covers marked SELECTED, provided that the bar is full. It reads the states that
 * SetLockStates stored, so those must be set before the fill ends.
 */
namespace KAVRO.MiniGames.Menus;

/// <summary>The end of a level: a full bar of signs uncovers parts of a wallpaper.</summary>
public sealed partial class PanelLevelCompleted() : PanelMenu(shownY: -95, hiddenY: -1370, destroyDelay: 1.5f)
{
    /// <summary>
    /// HIDDEN is switched off at once; SHOWN and SELECTED are both visible, but only SELECTED fades
    /// after a full bar.
    /// </summary>
    public enum LockState { SHOWN, HIDDEN, SELECTED }

    const float Unlit = 0.25f;

    [Set] UiText signsCount;
    [Set] ControllerProgressbar signsProgressbar;
    [Set] ButtonDefault buttonHome;
    [Set] ButtonDefault buttonNext;
    [Set] ButtonDefault buttonReplay;
    [Set] ButtonDefault buttonGallery;
    [Set] UiImage[] stars;
    [Set] ControllerWallpaperLock lockMain;
    [Set] ControllerWallpaperSubstrate[] substrates;
    LockState lockMainState;
    LockState[] substrateStates = new LockState[4];

    public event Action? OnButtonHomeClickAction;
    public event Action? OnButtonNextClickAction;
    public event Action? OnButtonReplayClickAction;
    public event Action? OnButtonGalleryClickAction;

    protected override void InitializeInherit()
    {
        buttonHome.OnClickAction += _ => OnButtonHomeClickAction?.Invoke();
        buttonNext.OnClickAction += _ => OnButtonNextClickAction?.Invoke();
        buttonReplay.OnClickAction += _ => OnButtonReplayClickAction?.Invoke();
        buttonGallery.OnClickAction += _ => OnButtonGalleryClickAction?.Invoke();
        signsProgressbar.OnFillFinishAction += ListenerFillFinish;
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // This undoes the dimming, so SetStarsCount has to come after the panel is enabled.
        foreach (var star in stars)
            star.Colour = Colour.White;
    }

    public void SetStarsCount(int value, Sprite star1, Sprite star2)
    {
        stars[0].Sprite = star1;
        stars[1].Sprite = star2;
        // A value of 1 leaves the first star opaque and the second at 0.25.
        for (var i = 0; i < stars.Length; i++)
            stars[i].Colour = Colour.White.WithAlpha(value > i ? 1 : Unlit);
    }

    public void EnableSignsProgressbar(int currentCount, int prevCount)
    {
        signsCount.Text = $"{currentCount}/{prevCount}";
        // prevCount is the divisor: 3 of 4 waits a second, then takes 1.5 seconds to reach 0.75.
        // Zero would give no usable quotient, so the bar ends empty and nothing fades.
        signsProgressbar.ActivateFill(0, new()
        {
            startFillDelayTime = 1,
            fillSpeed = 0.5f,
            endFillAmount = prevCount == 0 ? 0 : currentCount / (float)prevCount,
        });
    }

    public void SetLockStates(LockState lockMain, LockState lock1, LockState lock2, LockState lock3, LockState lock4)
    {
        lockMainState = lockMain;
        substrateStates = [lock1, lock2, lock3, lock4];
        this.lockMain.Object.Active = lockMain != LockState.HIDDEN;
        for (var i = 0; i < substrates.Length; i++)
            substrates[i].Object.Active = substrateStates[i] != LockState.HIDDEN;
    }

    void ListenerFillFinish(ControllerProgressbar bar)
    {
        // A fill that stops short of 1 finishes too, and must leave the locks alone.
        if (!bar.IfFull())
            return;
        if (lockMainState == LockState.SELECTED)
            lockMain.HideActive();
        for (var i = 0; i < substrates.Length; i++)
            if (substrateStates[i] == LockState.SELECTED)
                substrates[i].HideActive();
    }
}
