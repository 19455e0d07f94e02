/*
 * Holds the four buttons at the top left and passes their clicks on as events of its own, so
 * listeners needn't know the buttons. Build lays them out with the settings and give-up buttons
 * already outside the screen, and InitializeInherit connects them. The Show and Hide methods then
 * only slide those two buttons or change the picture on the pause button; what a click means is
 * left to the listeners.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>Pause and restart; the buttons for the settings and for giving up slide in from the edge.</summary>
public sealed class ExtraPanel : Panel
{
    const float Speed = 1000;
    /// <summary>
    /// Places count from the panel, which lies 45 to the right of the screen's edge. The give-up
    /// button is 172 wide, so at -224 its right end is at -138, or -93 from the edge, and nothing
    /// of it shows.
    /// </summary>
    const float GiveUpShownX = 57.13f;
    const float GiveUpHiddenX = -224;
    const float SettingsShownX = 15;
    const float SettingsHiddenX = -131;

    [Set] HudButton restartButton;
    [Set] HudButton settingsButton;
    [Set] HudButton giveUpButton;
    [Set] ButtonHudScaleController pauseButton;
    [Set] UiImage pauseBackground;
    /// <summary>
    /// Stays set for the life of the panel.
    /// </summary>
    bool isGiveUpClicked;

    public event Action? OnRestartButtonClick;
    public event Action? OnPauseButtonClick;
    public event Action? OnSettingsButtonClick;
    public event Action? OnGiveUpButtonClick;

    public static ExtraPanel Build()
    {
        var panel = new ExtraPanel { pauseBackground = new(HudIcons.Get("ButtonPause")) };
        _ = new UiRect(nameof(ExtraPanel), 45, -56, 0, 0)
        {
            panel,
            Widgets.Button(panel.pauseButton = new(), "pauseButton", 15, 0, 88, panel.pauseBackground),
            Widgets.Button(panel.restartButton = new(), "restartButton", 110, 0, 88, new(HudIcons.Again)),
            Widgets.Button(panel.settingsButton = new(), "settingsButton", SettingsHiddenX, -95, 88, new(HudIcons.Settings)),
            new UiRect(panel.giveUpButton = new(), GiveUpHiddenX, -190, 172, 80)
            {
                new WidgetTouch(),
                new UiImage(Plates.Button(Palette.Pink), takesTaps: true),
                new UiLabel("Give up", 32),
            },
        };
        return panel;
    }

    protected override void InitializeInherit()
    {
        // The lambdas read the events at the moment of the click, so listeners may join after this
        // has run.
        restartButton.OnClickAction += () => OnRestartButtonClick?.Invoke();
        settingsButton.OnClickAction += () => OnSettingsButtonClick?.Invoke();
        pauseButton.OnClickAction += () => OnPauseButtonClick?.Invoke();
        giveUpButton.OnClickAction += ListenerGiveUp;
    }

    void ListenerGiveUp()
    {
        if (isGiveUpClicked)
            return;
        // Set before the event goes out, so that giving up is reported once even if a listener
        // causes another click.
        isGiveUpClicked = true;
        OnGiveUpButtonClick?.Invoke();
    }

    /// <summary>
    /// Sliding is all that happens: the button stays active in its hidden place too.
    /// </summary>
    public void ShowGiveUpButton() => giveUpButton.SlideToX(GiveUpShownX, Speed);
    public void HideGiveUpButton() => giveUpButton.SlideToX(GiveUpHiddenX, Speed);
    public void ShowSettingsButton() => settingsButton.SlideToX(SettingsShownX, Speed);
    public void HideSettingsButton() => settingsButton.SlideToX(SettingsHiddenX, Speed);
    public void ShowResumeButton() => pauseBackground.SetSpriteName("ButtonPlay");

    public void ShowPauseButton()
    {
        pauseBackground.SetSpriteName("ButtonPause");
        // With the pause picture back the button has nothing more to remind of; a pulse under way
        // still finishes.
        pauseButton.AttractAttentionAnimationStop();
    }
}
