/*
 * Turns requests for a MusicType into voices on scene objects; flat sounds share one node made in
 * InitializeInherit, which must have run before anything plays. A request passes the player's
 * switch, waits in delayedAudioList if it has a delay, and reaches Launch, which asks Repeats,
 * takes an idle voice, sets it up and starts it. Fades and most stops are queued as volume
 * changes, and UpdateInherit steps these and the waiting sounds. Background tracks are also
 * remembered in settingsManagerMusic, so that they can be resumed after the music was switched
 * off.
 */
namespace KAVRO.Framework;

/// <summary>
/// Plays every sound and all music of a scene: flat, or from an object in the scene. A sound that doesn't exist is
/// silence. Lengths and delays are seconds of game time.
/// </summary>
public sealed class ManagerMusic : ManagerGlobalBase
{
    public sealed class Settings
    {
        /// <summary>
        /// A looping sound also skips Repeats: it is neither held back nor raised in pitch.
        /// </summary>
        public bool loop;

        /// <summary>-1 is the sound's own.</summary>
        public float volume = -1;
        public float fadeIn;

        /// <summary>2 is an octave higher.</summary>
        public float pitch = 1;

        /// <summary>Seconds into the sound; -1 is the sound's own.</summary>
        public float startTime = -1;

        /// <summary>Under the music switch, and remembered until other music takes its place.</summary>
        public bool isBackground;

        /// <summary>Ends all other background music.</summary>
        public bool isBackgroundStopPrevBackground;
    }

    /// <summary>A volume on its way. It ends when the voice has gone over to another sound.</summary>
    sealed record VolumeChange(Voice audioSource, Sound? audioClip, float targetValue, float changeSpeedInSeconds, KAVRO_Timer delayTimer)
    {
        /// <summary>
        /// Null until the first step, so that the speed is worked out from the volume the voice has
        /// when the delay is over, not when the change was queued.
        /// </summary>
        float? changeSpeed;

        /// <summary>True at its end.</summary>
        public bool Step()
        {
            // IdleSource hands stopped voices to new sounds, so a voice may hold another sound by
            // now, whose volume isn't ours to change.
            if (!audioSource.Alive() || audioSource.Sound != audioClip)
                return true;
            // From 0.8 to 0.2 in 3 seconds gives 0.2 a second. A time of 0 gives infinity instead
            // of a division by zero.
            changeSpeed ??= changeSpeedInSeconds > 0 ? MathF.Abs(targetValue - audioSource.Volume) / changeSpeedInSeconds : float.PositiveInfinity;
            audioSource.Volume = ModifierBase.CalculateValue(audioSource.Volume, targetValue, changeSpeed.Value);
            // Compared exactly: the change ends only if CalculateValue lands on the target itself,
            // not just near it.
            if (audioSource.Volume != targetValue)
                return false;
            // Stopping, not just silencing, is what lets IdleSource use the voice again.
            if (targetValue <= 0)
                audioSource.Stop();
            return true;
        }
    }

    /// <summary>
    /// Keeps the caller's Settings object itself, not a copy: what is changed in it during the wait
    /// is heard at the launch.
    /// </summary>
    sealed record DelayedAudio(SceneObject on, MusicType musicType, Settings settings, KAVRO_Timer delayTimer);

    /// <summary>
    /// Shared by all calls that pass no settings, so nothing may write to it.
    /// </summary>
    static readonly Settings defaults = new();

    /// <summary>Seconds into each tune: where it stops it goes on later, also in another scene.</summary>
    static readonly PerStart<Dictionary<Sound, float>> reached = new(() => []);

    /// <summary>
    /// Stopped voices stay here for reuse. Those whose object has ended stay too, until IdleSource
    /// finds nothing to reuse, so check Alive before relying on one.
    /// </summary>
    readonly List<Voice> audioSources = [];
    readonly List<VolumeChange> audioSourcesVolumeChangeList = [];
    readonly List<DelayedAudio> delayedAudioList = [];
    /// <summary>
    /// Used only within one UpdateInherit; a field, so that no new set is made in each step.
    /// </summary>
    readonly HashSet<Voice> changed = [];
    readonly Repeats repeats = new();
    SettingsManagerMusic settingsManagerMusic;
    RepositoryManagerMusic repositoryManagerMusic;
    SceneObject sounds2DObject;
    /// <summary>
    /// Null when nothing was asked for; empty when all is loaded and the callback is due in the
    /// next physics step.
    /// </summary>
    List<MusicType>? preloadAudioTypes;
    Action? preloadAudioDispatcherOnfinish;

    /// <summary>Plays a flat sound in the running scene; between two scenes nothing. If it can't, the game goes on without.</summary>
    public static void Play(MusicType musicType, Settings? settings = null, float delayExtra = 0) =>
        Log.Guard(() => GameEngineBase.GetManagerGlobal<ManagerMusic>()?.PlayAudioClip(musicType, settings, delayExtra));

    protected override void InitializeInherit()
    {
        settingsManagerMusic = GetSelector().GetSettings<SettingsManagerMusic>();
        repositoryManagerMusic = GetSelector().Repository<RepositoryManagerMusic>();
        // Being on this object is what makes a voice flat: IdleSource, Sources and StopAudioAll
        // all compare with it.
        sounds2DObject = World.Add(new SceneNode("ManagerMusicSounds")).Object;
    }

    protected override DestroyRules? DestroyInherit()
    {
        // Voices also sit on objects that aren't the manager's own, so destroying sounds2DObject
        // alone would leave those behind.
        foreach (var source in audioSources)
        {
            source.Stop();
            source.RemoveFromObject();
        }
        audioSources.Clear();
        audioSourcesVolumeChangeList.Clear();
        delayedAudioList.Clear();
        preloadAudioTypes = null;
        settingsManagerMusic.ResetBackgroundMusic();
        sounds2DObject.Destroy();
        return null;
    }

    // --- playing

    public void PlayAudioClip(MusicType musicType, Settings? settings = null, float delayExtra = 0) =>
        PlayAudioClip(sounds2DObject, musicType, settings, delayExtra);

    /// <summary>Heard from where the object is. Nothing is played, or remembered, while its switch is off.</summary>
    public void PlayAudioClip(SceneObject sceneObject, MusicType musicType, Settings? settings = null, float delayExtra = 0)
    {
        settings ??= defaults;
        if (!IfSoundAvailable(settings.isBackground))
            return;
        // The caller's delay and the sound's own add up: 0.5 and 0.2 wait 0.7 seconds. Asking here
        // also loads the sound before its wait begins. A missing one adds 0, and Launch drops it.
        var delay = delayExtra + (repositoryManagerMusic.GetAudioClip(this, musicType)?.delayTime ?? 0);
        if (delay > 0)
            delayedAudioList.Add(new(sceneObject, musicType, settings, new KAVRO_Timer().Wait(delay)));
        else
            Launch(sceneObject, musicType, settings);
    }

    void Launch(SceneObject on, MusicType musicType, Settings settings)
    {
        // Checked here and not at the request, because the object may have ended while the sound
        // waited.
        if (!on.Alive() || repositoryManagerMusic.GetAudioClip(this, musicType) is not { } asset)
            return;
        var climb = 1f;
        if (asset.IfClimbs && !settings.loop)
        {
            // Too close to the last one, it is put off, not dropped. Of five requests at one
            // moment the first sounds, three wait and the fifth is left out. When the waits end
            // together, one sounds and the others come back here to wait again.
            if (repeats.WaitFor(musicType) is var wait and > 0)
            {
                if (delayedAudioList.Count(delayed => delayed.musicType == musicType) < Repeats.MostWaiting)
                    delayedAudioList.Add(new(on, musicType, settings, new KAVRO_Timer().Wait(wait)));
                return;
            }
            // Climb also records the time and the place in the row, so it may be called only once
            // the sound is certain to play.
            climb = repeats.Climb(musicType);
        }
        else if (!settings.loop && repeats.IfTooMuch(musicType))
            return;
        var source = IdleSource(on);
        // what was left of a change for the sound before must not touch this one
        audioSourcesVolumeChangeList.RemoveAll(change => change.audioSource == source);
        // Only a negative volume means the sound's own; 0 is taken as given.
        var volume = settings.volume < 0 ? asset.volume : settings.volume;
        source.Sound = asset.audioClip;
        source.Loops = settings.loop;
        // The factors multiply: the second of a row, asked for at pitch 2, has 2 * 9/8 = 2.25
        // before the sound's own range is applied.
        source.Pitch = settings.pitch * climb * Chance.Real(asset.pitchMin, asset.pitchMax);
        source.Volume = settings.fadeIn > 0 ? 0 : volume;
        // The caller's start comes first, 0 included, then the sound's own range, then the place a
        // tune had reached. Only music is recorded there, so other sounds begin at 0.
        source.Time = settings.startTime >= 0 ? settings.startTime
            : asset.startTimeMax > 0 ? Chance.Real(asset.startTimeMin, asset.startTimeMax)
            : reached.Value.GetValueOrDefault(asset.audioClip);
        source.Play();
        // Comes after the new sound is set, because ChangeVolume notes the voice's sound and Step
        // gives up if it differs.
        if (settings.fadeIn > 0)
            ChangeVolume(source, volume, settings.fadeIn, 0);
        if (!settings.isBackground)
            return;
        if (settings.isBackgroundStopPrevBackground)
        {
            // Needs the remembered tracks to find their voices, so it runs before the reset; the
            // new track is added after both. The new voice is passed to be spared.
            StopBackgroundMusic(source, 0, 0);
            settingsManagerMusic.ResetBackgroundMusic();
        }
        settingsManagerMusic.AddBackgroundMusic(musicType);
    }

    /// <summary>
    /// Reuses a stopped voice of the same object, or adds one. The old sound, volume and pitch are
    /// still on it, so the caller has to set them all.
    /// </summary>
    Voice IdleSource(SceneObject on)
    {
        foreach (var known in audioSources)
            if (known.Alive() && known.Object == on && !known.Playing)
                return known;
        // those that ended with their objects
        audioSources.RemoveAll(static source => !source.Alive());
        var source = new Voice { Placed = on != sounds2DObject };
        on.Add(source);
        audioSources.Add(source);
        return source;
    }

    /// <summary>
    /// The earliest in the list when several voices hold the sound. Sources looks only at loaded
    /// sounds, so asking never loads one.
    /// </summary>
    Voice? Source(SceneObject on, MusicType musicType) => Sources(on, musicType).FirstOrDefault();

    /// <summary>Flat sounds count only while they play.</summary>
    IEnumerable<Voice> Sources(SceneObject on, MusicType musicType) =>
        repositoryManagerMusic.IfAudioClipLoaded(musicType) && repositoryManagerMusic.GetAudioClip(this, musicType) is { } asset
            ? audioSources.Where(source => source.Alive() && source.Object == on && source.Sound == asset.audioClip && (source.Playing || on != sounds2DObject))
            : [];

    public void RemoveAudioFromDelay(MusicType musicType) => delayedAudioList.RemoveAll(delayed => delayed.musicType == musicType);
    public void RemoveAudioFromDelayAll() => delayedAudioList.Clear();

    // --- volume; at 0 a sound is stopped

    public void ChangeVolume(Voice? audioSource, float volume, float speedInSeconds, float delay)
    {
        // Null is let through, so that callers can pass on a search that found nothing.
        if (audioSource != null)
            audioSourcesVolumeChangeList.Add(new(audioSource, audioSource.Sound, volume, speedInSeconds, new KAVRO_Timer().Wait(delay)));
    }

    public void ChangeVolume(MusicType musicType, float volume, float speedInSeconds, float delay) =>
        ChangeVolume(Source(sounds2DObject, musicType), volume, speedInSeconds, delay);

    public void ChangeVolume(SceneObject sceneObject, MusicType musicType, float volume, float speedInSeconds, float delay)
    {
        var source = Source(sceneObject, musicType);
        // A sound that was never loaded can't be playing, so only a loaded one without a voice is
        // worth a warning.
        if (source == null && repositoryManagerMusic.IfAudioClipLoaded(musicType))
            Log.Warning($"Audio source not found: {musicType}, volume {volume}");
        ChangeVolume(source, volume, speedInSeconds, delay);
    }

    /// <summary>
    /// A fade to 0, after which Step stops the voice. Despite its name, speedInSeconds is how long
    /// the fade takes, not a rate.
    /// </summary>
    public void StopAudio(MusicType musicType, float speedInSeconds = 0, float delay = 0) => ChangeVolume(musicType, 0, speedInSeconds, delay);

    /// <summary>Every voice of the object that holds the sound.</summary>
    public void StopAudio(MusicType musicType, SceneObject sceneObject, float speedInSeconds = 0, float delay = 0)
    {
        // Sources reads audioSources while this loop runs. ChangeVolume only queues, so the list
        // stays unchanged; adding or removing voices here would break the loop.
        foreach (var source in Sources(sceneObject, musicType))
            ChangeVolume(source, 0, speedInSeconds, delay);
    }

    public void StopAudio(MusicType[] musicTypes, SceneObject sceneObject, float speedInSeconds = 0, float delay = 0)
    {
        foreach (var type in musicTypes)
            StopAudio(type, sceneObject, speedInSeconds, delay);
    }

    /// <summary>All flat sounds, and all that still wait.</summary>
    public void StopAudioAll(float speedInSeconds = 0, float delay = 0)
    {
        RemoveAudioFromDelayAll();
        // Voices on other objects play on. Without time or delay they stop right here, not at the
        // next update.
        foreach (var source in audioSources)
            if (!source.Alive() || source.Object != sounds2DObject || !source.Playing)
                continue;
            else if (speedInSeconds == 0 && delay == 0)
                source.Stop();
            else
                ChangeVolume(source, 0, speedInSeconds, delay);
    }

    // --- background music

    /// <summary>The tracks stay remembered, to be resumed.</summary>
    public void StopBackgroundMusic(float speedInSeconds, float delay, MusicType exceptAudio = MusicType.None) =>
        StopBackgroundMusic(Source(sounds2DObject, exceptAudio), speedInSeconds, delay);

    /// <summary>
    /// Spares one voice, not a track: when a track replaces itself, the older voice ends and the
    /// new one goes on. Null spares none.
    /// </summary>
    public void StopBackgroundMusic(Voice? exceptAudioSource, float speedInSeconds, float delay)
    {
        // a track that was started twice plays on two voices
        foreach (var type in settingsManagerMusic.GetBackgroundMusic())
            foreach (var source in Sources(sounds2DObject, type))
                if (source != exceptAudioSource)
                    ChangeVolume(source, 0, speedInSeconds, delay);
    }

    public void ResumeBackgroundMusic(float delay)
    {
        // Copied first, because the reset empties what is remembered and each launch adds its
        // track again. The music switch must be on by now, or PlayAudioClip turns the tracks away
        // and they are forgotten.
        var types = settingsManagerMusic.GetBackgroundMusic().ToArray();
        settingsManagerMusic.ResetBackgroundMusic();
        foreach (var type in types)
            PlayAudioClip(type, new() { loop = true, isBackground = true }, delay);
    }

    // --- the player's switches

    public void SoundChangeActive() => settingsManagerMusic.SetSoundActive(!settingsManagerMusic.IfSoundActive());

    public void MusicChangeActive()
    {
        // Set before resuming, because PlayAudioClip asks this switch.
        settingsManagerMusic.SetMusicActive(!settingsManagerMusic.IfMusicActive());
        if (settingsManagerMusic.IfMusicActive())
            ResumeBackgroundMusic(0);
        else
            StopBackgroundMusic(0, 0);
    }

    public bool IfSoundAvailable(bool isBackground) =>
        isBackground ? settingsManagerMusic.IfMusicActive() : settingsManagerMusic.IfSoundActive();

    // --- questions

    public bool IfPlaying(MusicType musicType) => IfPlaying(musicType, sounds2DObject);
    /// <summary>
    /// Sources also returns silent voices of objects other than the flat one, so Playing has to be
    /// asked again.
    /// </summary>
    public bool IfPlaying(MusicType musicType, SceneObject sceneObject) => Sources(sceneObject, musicType).Any(source => source.Playing);

    /// <summary>Seconds into the sound, 0 when it isn't there.</summary>
    public float GetCurrentTime(SceneObject sceneObject, MusicType musicType) => Source(sceneObject, musicType)?.Time ?? 0;

    public float GetCurrentTime(MusicType musicType, bool isSearchInObjects = false)
    {
        if (Source(sounds2DObject, musicType) is { } flat)
            return flat.Time;
        // Only with isSearchInObjects: goes through the objects of all living voices, and the
        // first that holds the sound answers.
        foreach (var source in audioSources)
            if (isSearchInObjects && source.Alive() && Source(source.Object, musicType) is { } found)
                return found.Time;
        return 0;
    }

    // --- making sounds before they are needed

    public void PreLoadAudio(IEnumerable<MusicType> types)
    {
        foreach (var type in types)
            repositoryManagerMusic.GetAudioClip(this, type);
    }

    /// <summary>One in each physics step; the callback comes when none is left.</summary>
    public void PreLoadAudioAsync(IEnumerable<MusicType> types, Action? dispatcherOnfinish)
    {
        (preloadAudioTypes ??= []).AddRange(types);
        // Types of several calls share one queue, and the latest callback is the one kept.
        preloadAudioDispatcherOnfinish = dispatcherOnfinish;
    }

    public void UnLoadAudio(IEnumerable<MusicType> types)
    {
        foreach (var type in types)
        {
            // Left in the queue, it would be loaded again by a later physics step.
            preloadAudioTypes?.RemoveAll(queued => queued == type);
            repositoryManagerMusic.UnLoadAudio(this, type);
        }
    }

    // --- steps

    protected override void UpdateInherit()
    {
        // the newest change of a voice wins
        changed.Clear();
        // Newer changes are further back, so walking backwards meets them first, and removing one
        // doesn't shift those still to come.
        for (var i = audioSourcesVolumeChangeList.Count - 1; i >= 0; i--)
        {
            var change = audioSourcesVolumeChangeList[i];
            // A change that still waits isn't entered in changed, so an older fade runs on until
            // the newer one's delay is over; then the older is removed without a step.
            if (change.delayTimer.IfReady() && (!changed.Add(change.audioSource) || change.Step()))
                audioSourcesVolumeChangeList.RemoveAt(i);
        }
        for (var i = delayedAudioList.Count - 1; i >= 0; i--)
            if (delayedAudioList[i] is var delayed && delayed.delayTimer.IfReady())
            {
                // Removed before the launch, so that it doesn't count among those waiting if
                // Launch puts it off again. What is added then goes to the end, which this loop
                // has already passed.
                delayedAudioList.RemoveAt(i);
                Launch(delayed.on, delayed.musicType, delayed.settings);
            }
        // Noted in every update, so the place is known however the tune ends.
        foreach (var source in audioSources)
            if (source is { Playing: true, Sound.Role: SoundRole.Music })
                reached.Value[source.Sound] = source.Time;
    }

    protected override void FixedUpdateInherit()
    {
        if (preloadAudioTypes == null)
            return;
        // One type a step, then one more step for the callback: two types load in steps one and
        // two, and the third calls back.
        if (preloadAudioTypes.Count > 0)
        {
            repositoryManagerMusic.GetAudioClip(this, preloadAudioTypes[0]);
            preloadAudioTypes.RemoveAt(0);
            return;
        }
        // Cleared before the callback, so that a new PreLoadAudioAsync made from within it keeps
        // its queue.
        preloadAudioTypes = null;
        preloadAudioDispatcherOnfinish?.Invoke();
    }

    protected override void PauseInherit()
    {
        audioSources.ForEach(source => source.Pause());
        // Held along with the voices, or a delay would run out during the pause and the fade would
        // come too early in the sound.
        audioSourcesVolumeChangeList.ForEach(change => change.delayTimer.Pause());
    }

    protected override void ResumeInherit()
    {
        audioSources.ForEach(source => source.Resume());
        audioSourcesVolumeChangeList.ForEach(change => change.delayTimer.Resume());
    }
}
