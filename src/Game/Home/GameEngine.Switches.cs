/*
 * Ties the switches for music, sound and vibration to the stored settings and starts the home's
 * two background tracks. InitializeSettingsPanel shows the stored states and subscribes to the
 * clicks. Each click changes the state first and then reads it back for the button, so the button
 * shows what is stored and not what the click expected.
 */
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
        var music = ManagerGlobal<ManagerMusic>();
        music.MusicChangeActive();
        var isActive = GetSelector().GetSettings<SettingsManagerMusic>().IfMusicActive();
        panelSettings.SetButtonMusicState(isActive);
        // One track is asked for both, since PlayMusic starts them together. If it is still
        // playing, nothing is started over.
        if (isActive && !music.IfPlaying(MusicType.background_motivation))
            PlayMusic(isFromStart: true);
    }

    void ListenerButtonSoundClickAction()
    {
        ManagerGlobal<ManagerMusic>().SoundChangeActive();
        panelSettings.SetButtonSoundState(GetSelector().GetSettings<SettingsManagerMusic>().IfSoundActive());
    }

    /// <summary>Two tracks that play on top of each other.</summary>
    /// <param name="isFromStart">Or else from where each track chooses.</param>
    static void PlayMusic(bool isFromStart)
    {
        foreach (var track in (MusicType[])[MusicType.background_nature, MusicType.background_motivation])
            ManagerMusic.Play(track, new() { loop = true, isBackground = true, startTime = isFromStart ? 0 : -1 });
    }
}
