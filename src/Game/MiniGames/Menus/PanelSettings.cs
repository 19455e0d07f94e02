/*
 * Runs the panel with the music and sound switches and the buttons to play, replay, go home or see
 * an advert. InitializeInherit wires the clicks: the three ways on go through TellAndClose, and
 * the switches go through Switch to ManagerMusic. The signs are read back from
 * SettingsManagerMusic, so they follow the settings and not the clicks.
 */
namespace KAVRO.MiniGames.Menus;

/// <summary>The two switches, alone or as a pause with its three ways on.</summary>
public sealed partial class PanelSettings() : PanelMenu(shownY: 0, hiddenY: -1300, destroyDelay: 2)
{
    const float PulseDelay = 2;

    [Set] ButtonDefault buttonShowAds;
    [Set] ButtonDefault buttonHome;
    [Set] ButtonDefault buttonPlay;
    [Set] ButtonDefault buttonReplay;
    [Set] ButtonSoundsChanger buttonMusic;
    [Set] ButtonSoundsChanger buttonSound;
    SettingsManagerMusic settingsManagerMusic;

    public event Action? OnButtonShowAdsClickAction;
    public event Action? OnButtonHomeClickAction;
    public event Action? OnButtonPlayClickAction;
    public event Action? OnButtonReplayClickAction;

    protected override void InitializeInherit()
    {
        settingsManagerMusic = GetSelector().GetSettings<SettingsManagerMusic>();
        buttonHome.OnClickAction += _ => TellAndClose(OnButtonHomeClickAction);
        buttonPlay.OnClickAction += _ => TellAndClose(OnButtonPlayClickAction);
        buttonReplay.OnClickAction += _ => TellAndClose(OnButtonReplayClickAction);
        buttonShowAds.OnClickAction += _ => OnButtonShowAdsClickAction?.Invoke();
        buttonMusic.OnClickAction += _ => Switch(music => music.MusicChangeActive());
        buttonSound.OnClickAction += _ => Switch(music => music.SoundChangeActive());
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // Each enabling hides the advert button, so ShowButtonShowAds takes effect only when
        // called afterwards.
        HideButtonShowAds();
        UpdateSoundButtonsView();
    }

    /// <summary>
    /// Listeners run while the panel is still enabled; without any, the click just closes it.
    /// </summary>
    void TellAndClose(Action? listeners)
    {
        listeners?.Invoke();
        Disable();
    }

    void Switch(Action<ManagerMusic> change)
    {
        // Without a manager nothing is switched, but the signs are still refreshed.
        if (GameEngineBase.GetManagerGlobal<ManagerMusic>() is { } music)
            change(music);
        UpdateSoundButtonsView();
    }

    /// <summary>
    /// Needs the settings that InitializeInherit fetches, so it can't be called before that.
    /// </summary>
    public void UpdateSoundButtonsView()
    {
        buttonMusic.SetSprite(settingsManagerMusic.IfMusicActive() ? Signs.Music : Signs.MusicOff);
        buttonSound.SetSprite(settingsManagerMusic.IfSoundActive() ? Signs.Sound : Signs.SoundOff);
    }

    public void ShowButtonResume()
    {
        buttonPlay.Object.Active = true;
        buttonPlay.AttractAttentionAnimationStart(PulseDelay);
    }

    public void HideButtonResume() => buttonPlay.Object.Active = false;
    public void HideButtonShowAds() => buttonShowAds.Object.Active = false;
    public void ShowButtonShowAds(bool isScreenOrientationHorizontal) => buttonShowAds.Object.Active = true;
    public void EnableHorizontalState() => Node.LocalEuler = default;
    /// <summary>
    /// Turns the whole panel with its buttons; EnableHorizontalState sets the rotation back to
    /// zero.
    /// </summary>
    public void EnableVerticalState() => Node.LocalEuler = new(0, 0, 90);
}
