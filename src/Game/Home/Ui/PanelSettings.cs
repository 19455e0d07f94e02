using System.Runtime.CompilerServices;

namespace KAVRO.Home.Ui;

/// <summary>A button that unfolds the switches for music and sound, and folds them away by itself.</summary>
public sealed class PanelSettings() : PanelAtEdge(FoldedX, HideX, isForGuests: true)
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

    public void SetButtonMusicState(bool value) => buttonMusicSprite.Sprite = value ? Signs.Music : Signs.MusicOff;
    public void SetButtonSoundState(bool value) => buttonSoundSprite.Sprite = value ? Signs.Sound : Signs.SoundOff;
    public void SetButtonVibrationState(bool value) => buttonVibrationSprite.Sprite = value ? Signs.Vibration : Signs.VibrationOff;

    /// <summary>For good: nothing here can vibrate.</summary>
    public void HideButtonVibration()
    {
        isVibrationButtonHidden = true;
        buttonVibration.Object.Active = false;
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelSettings Build()
    {
        var panel = new PanelSettings();
        new UiRect("PanelSettings", HideX, -110, 130, 130)
        {
            panel,
            Round(panel.buttonSettingsOpen = new(), panel.buttonSettingsOpenSprite = new(Signs.Gear), 0, 0, 124, Palette.Orange),
            Round(panel.buttonMusic = new(), panel.buttonMusicSprite = new(Signs.Music), 132, 0, 90, Palette.Blue),
            Round(panel.buttonSound = new(), panel.buttonSoundSprite = new(Signs.Sound), 228, 0, 90, Palette.Go),
            Round(panel.buttonVibration = new(), panel.buttonVibrationSprite = new(Signs.Vibration), 180, -98, 90, Palette.Violet),
        }.Anchor(1, 1).Object.Active = false;
        return panel;

        static UiRect Round(ButtonController button, UiImage sign, float x, float y, float size, (Colour, Colour) colours,
            [CallerArgumentExpression(nameof(button))] string name = "") => new(button, x, y, size, size, name)
            {
                new UiImage(Plates.Round(colours), takesTaps: true),
                new UiRect(sign, 0, size * 0.02f, size * 0.66f, size * 0.66f),
            };
    }
}
