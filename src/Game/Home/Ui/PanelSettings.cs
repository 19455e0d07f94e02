/*
 * Clicks on the settings button go to ShowPanel or HidePanel depending on isOpen, and both swap
 * the button's picture and slide the panel. Two timers carry the rest, polled in
 * FixedUpdateInherit: autoCloseTimer folds an open panel after 4 seconds, and hideButtonsTimer
 * turns the switches off 2 seconds after folding. A null timer means that nothing is pending, so
 * each method clears the timer that belongs to the other state. The switches themselves change no
 * setting here: they raise events, and the SetButton...State methods show the result.
 */
using static KAVRO.Home.Ui.RepositoryCommon.ButtonType;

namespace KAVRO.Home.Ui;

/// <summary>A button that unfolds the switches for music and sound, and folds them away by itself.</summary>
public sealed partial class PanelSettings() : PanelAtEdge(FoldedX, HideX, isForGuests: true)
{
    const float autoCloseTimerDelay = 4;
    const float hideButtonsDelay = 2;
    const float HideX = 170;
    const float FoldedX = -90;
    const float OpenX = -280;

    [Set] ButtonControllerScalable buttonSettingsOpen;
    [Set] ButtonControllerScalable buttonMusic;
    [Set] ButtonControllerScalable buttonSound;
    [Set] ButtonControllerScalable buttonVibration;
    [Set] UiImage buttonSettingsOpenSprite;
    [Set] UiImage buttonMusicSprite;
    [Set] UiImage buttonSoundSprite;
    [Set] UiImage buttonVibrationSprite;
    RepositoryCommon repositoryCommon;
    KAVRO_Timer? autoCloseTimer;
    /// <summary>
    /// Not null from the start, so the switches get turned off without HidePanel having been
    /// called.
    /// </summary>
    KAVRO_Timer? hideButtonsTimer = new();
    bool isOpen;
    bool isVibrationButtonHidden;

    public event Action? OnButtonMusicClickAction;
    public event Action? OnButtonSoundClickAction;
    public event Action? OnButtonVibrationClickAction;

    protected override void InitializeInherit()
    {
        repositoryCommon = GetSelector().Repository<RepositoryCommon>();
        buttonSettingsOpen.OnClickAction += _ =>
        {
            if (isOpen)
                HidePanel();
            else
                ShowPanel();
        };
        buttonMusic.OnClickAction += _ => Switch(OnButtonMusicClickAction);
        buttonSound.OnClickAction += _ => Switch(OnButtonSoundClickAction);
        buttonVibration.OnClickAction += _ => Switch(OnButtonVibrationClickAction);
    }

    /// <summary>
    /// Each press restarts the 4 seconds: one made 3 seconds after opening moves the folding to
    /// second 7. The timer is set before the event, so a subscriber that calls HidePanel isn't left
    /// with a new closing pending.
    /// </summary>
    void Switch(Action? tell)
    {
        autoCloseTimer = new KAVRO_Timer().Wait(autoCloseTimerDelay);
        tell?.Invoke();
    }

    public void ShowPanel()
    {
        isOpen = true;
        buttonSettingsOpen.Closes = true;
        autoCloseTimer = new KAVRO_Timer().Wait(autoCloseTimerDelay);
        // Reopening within 2 seconds of folding would otherwise let the old timer turn the
        // switches off while the panel is open.
        hideButtonsTimer = null;
        buttonSettingsOpenSprite.Sprite = repositoryCommon.GetButtonSprite(ButtonSettingsOff);
        ShowSwitches(true);
        SlideTo(OpenX);
        LateClicks.AwaitShortRest();
    }

    public void HidePanel()
    {
        isOpen = false;
        buttonSettingsOpen.Closes = false;
        autoCloseTimer = null;
        // The switches stay active while the panel slides back, and FixedUpdateInherit turns them
        // off later.
        hideButtonsTimer = new KAVRO_Timer().Wait(hideButtonsDelay);
        buttonSettingsOpenSprite.Sprite = repositoryCommon.GetButtonSprite(ButtonSettings);
        SlideTo(FoldedX);
    }

    void ShowSwitches(bool value)
    {
        buttonMusic.Object.Active = buttonSound.Object.Active = value;
        buttonVibration.Object.Active = value && !isVibrationButtonHidden;
    }

    protected override void FixedUpdateInherit()
    {
        if (autoCloseTimer?.IfReady() == true)
            HidePanel();
        if (!KAVRO_Timer.IfRunOut(ref hideButtonsTimer))
            return;
        ShowSwitches(false);
    }

    public void SetButtonMusicState(bool value) =>
        ShowState(buttonMusic, buttonMusicSprite, value, value ? ButtonMusic : ButtonMusicDisabled);

    public void SetButtonSoundState(bool value) =>
        ShowState(buttonSound, buttonSoundSprite, value, value ? ButtonSound : ButtonSoundDisabled);

    public void SetButtonVibrationState(bool value) =>
        ShowState(buttonVibration, buttonVibrationSprite, value, value ? ButtonVibration : ButtonVibrationDisabled);

    /// <summary>For good: nothing here can vibrate.</summary>
    public void HideButtonVibration()
    {
        // The flag keeps later calls of ShowPanel from bringing the button back; the next line
        // hides it now.
        isVibrationButtonHidden = true;
        buttonVibration.Object.Active = false;
    }
}
