namespace KAVRO.Home.Ui;

/// <summary>A button that unfolds the switches for music and sound, and folds them away by itself.</summary>
public sealed partial class PanelSettings() : PanelAtEdge(FoldedX, HideX, isForGuests: true)
{
    const float autoCloseTimerDelay = 4, hideButtonsDelay = 2, HideX = 170, FoldedX = -90, OpenX = -280;

    [Set] ButtonControllerScalable buttonSettingsOpen = null!, buttonMusic = null!, buttonSound = null!, buttonVibration = null!;
    [Set] UiImage buttonSettingsOpenSprite = null!, buttonMusicSprite = null!, buttonSoundSprite = null!, buttonVibrationSprite = null!;
    KAVRO_Timer? autoCloseTimer, hideButtonsTimer = new();
    bool isOpen, isVibrationButtonHidden;

    public event Action? OnButtonMusicClickAction, OnButtonSoundClickAction, OnButtonVibrationClickAction;

    protected override void InitializeInherit()
    {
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

    void Switch(Action? tell)
    {
        autoCloseTimer = new KAVRO_Timer().Wait(autoCloseTimerDelay);
        tell?.Invoke();
    }

    public void ShowPanel()
    {
        isOpen = true;
        autoCloseTimer = new KAVRO_Timer().Wait(autoCloseTimerDelay);
        hideButtonsTimer = null;
        buttonSettingsOpenSprite.Sprite = Signs.ArrowRight;
        ShowSwitches(true);
        SlideTo(OpenX);
    }

    public void HidePanel()
    {
        isOpen = false;
        autoCloseTimer = null;
        hideButtonsTimer = new KAVRO_Timer().Wait(hideButtonsDelay);
        buttonSettingsOpenSprite.Sprite = Signs.Gear;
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
        if (hideButtonsTimer?.IfReady() != true)
            return;
        hideButtonsTimer = null;
        ShowSwitches(false);
    }

    public void SetButtonMusicState(bool value) =>
        ShowState(buttonMusic, buttonMusicSprite, value, value ? Signs.Music : Signs.MusicOff);

    public void SetButtonSoundState(bool value) =>
        ShowState(buttonSound, buttonSoundSprite, value, value ? Signs.Sound : Signs.SoundOff);

    public void SetButtonVibrationState(bool value) =>
        ShowState(buttonVibration, buttonVibrationSprite, value, value ? Signs.Vibration : Signs.VibrationOff);

    /// <summary>For good: nothing here can vibrate.</summary>
    public void HideButtonVibration()
    {
        isVibrationButtonHidden = true;
        buttonVibration.Object.Active = false;
    }
}
