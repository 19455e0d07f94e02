using KAVRO.Services;

namespace KAVRO.Home;

// music, sound and vibration
partial class GameEngine
{
    void InitializeSettingsPanel()
    {
        var music = GetSelector().GetSettings<SettingsManagerMusic>();
        panelSettings.SetButtonMusicState(music.IfMusicActive());
        panelSettings.SetButtonSoundState(music.IfSoundActive());
        panelSettings.OnButtonMusicClickAction += ListenerButtonMusicClickAction;
        panelSettings.OnButtonSoundClickAction += ListenerButtonSoundClickAction;

        var vibration = GetSelector().GetSettings<SettingsManagerVibration>();
        panelSettings.SetButtonVibrationState(vibration.IfVibrationActive());
        panelSettings.OnButtonVibrationClickAction += () =>
        {
            vibration.SetVibrationActive(!vibration.IfVibrationActive());
            panelSettings.SetButtonVibrationState(vibration.IfVibrationActive());
        };
        if (!vibration.IfSupportsVibration())
            panelSettings.HideButtonVibration();
    }

    void ListenerButtonMusicClickAction()
    {
        var music = GetManagerGlobal<ManagerMusic>()!;
        music.MusicChangeActive();
        var isActive = GetSelector().GetSettings<SettingsManagerMusic>().IfMusicActive();
        panelSettings.SetButtonMusicState(isActive);
        if (isActive && !music.IfPlaying(MusicType.background_motivation))
            PlayMusic();
    }

    void ListenerButtonSoundClickAction()
    {
        GetManagerGlobal<ManagerMusic>()!.SoundChangeActive();
        panelSettings.SetButtonSoundState(GetSelector().GetSettings<SettingsManagerMusic>().IfSoundActive());
    }

    /// <summary>Two tracks that play on top of each other.</summary>
    static void PlayMusic()
    {
        ManagerMusic.Play(MusicType.background_nature, new() { loop = true, isBackground = true });
        ManagerMusic.Play(MusicType.background_motivation, new() { loop = true, isBackground = true });
    }
}
