/*
 * Checks the global music manager by what can be heard: tests ask it to play, stop or fade, move
 * time on with Seconds or Frames, and then look at the voices in the world. A voice that has ended
 * stays there and is used again, so the number of voices and the number playing are different
 * things. The constructor opens a scene and takes the manager. A test that opens another scene has
 * to take the manager again, as the next one gets no voices from the old.
 */
using KAVRO.Framework;
using MusicType = KAVRO.Framework.SettingsManagerMusic.MusicType;

namespace KAVRO.Tests.Framework;

public class SoundTests : SceneTest
{
    readonly ManagerMusic music;

    public SoundTests()
    {
        OpenScene();
        music = GameEngineBase.ManagerGlobal<ManagerMusic>();
    }

    /// <summary>
    /// Collected anew at each use and includes voices that are silent by now; ask Playing to tell
    /// them apart.
    /// </summary>
    static List<Voice> Voices => World.All<Voice>();

    /// <summary>
    /// The numbers are pinned so that a member moved or put in between is noticed, and the paths
    /// show that the folder depends on the kind of sound.
    /// </summary>
    [Theory]
    [InlineData(MusicType.None, 0, "Audio/None")]
    [InlineData(MusicType.background_nature, 2, "Audio/Scenes/Home/background_nature")]
    [InlineData(MusicType.eat, 10, "Audio/Mossgroves/Barkwell/eat")]
    [InlineData(MusicType.Spell_Mass_Pull, 21, "Audio/Games/Valorbout/Spell_Mass_Pull")]
    [InlineData(MusicType.event_win, 37, "Audio/Events/event_win")]
    [InlineData(MusicType.WindowOpen, 58, "Audio/Ui/WindowOpen")]
    public void Each_sound_has_its_number_and_place(MusicType type, int number, string path)
    {
        Assert.Equal(number, (int)type);
        Assert.Equal(path, SettingsManagerMusic.GetPathFilePath(type));
    }

    /// <summary>
    /// None has the value 0 and so comes first; it is skipped because it has no sound.
    /// </summary>
    [Fact]
    public void No_sound_is_missing() =>
        Assert.All(Enum.GetValues<MusicType>().Skip(1), type => Assert.NotNull(KAVRO.Workshop.SoundShelf.Get(type.ToString())));

    [Fact]
    public void Voices_are_used_again_and_the_same_sound_may_overlap_but_not_begin_twice_at_once()
    {
        // Two requests in one frame make one voice. A tenth of a second later the first is still
        // playing, so the third request needs a second voice.
        music.PlayAudioClip(MusicType.eat);
        music.PlayAudioClip(MusicType.eat);
        Assert.True(music.IfPlaying(MusicType.eat));
        Assert.Single(Voices);
        Seconds(0.1);
        music.PlayAudioClip(MusicType.eat);
        Assert.Equal(2, Voices.Count);
        Seconds(5);
        Assert.False(music.IfPlaying(MusicType.eat));
        // By now both voices are free, and the star takes one of them after its half second:
        // silent at 0.4, heard at 0.6, and still two voices in all.
        music.PlayAudioClip(MusicType.star, delayExtra: 0.5f);
        Seconds(0.4);
        Assert.False(music.IfPlaying(MusicType.star));
        Seconds(0.2);
        Assert.True(music.IfPlaying(MusicType.star));
        Assert.Equal(2, Voices.Count);
        music.PlayAudioClip(MusicType.None);
        Assert.Equal(2, Voices.Count);
    }

    [Fact]
    public void What_is_collected_climbs_one_after_the_other_until_there_is_a_pause()
    {
        // Three requests at once sound one by one: only the first has a voice now, and each 0.2
        // seconds bring the next, with its pitch raised to 9/8 and then 5/4.
        for (var i = 0; i < 3; i++)
            music.PlayAudioClip(MusicType.star);
        Assert.Equal([1], Voices.Select(voice => voice.Pitch));
        Seconds(0.2);
        Assert.Equal([1, 9 / 8f], Voices.Select(voice => voice.Pitch));
        Seconds(0.2);
        Assert.Equal([1, 9 / 8f, 5 / 4f], Voices.Select(voice => voice.Pitch));
        // After the pause the climb begins again at pitch 1, and just one voice is playing.
        Seconds(3);
        music.PlayAudioClip(MusicType.star);
        Assert.Equal(1, Voices.Single(voice => voice.Playing).Pitch);
    }

    [Fact]
    public void Many_toys_squeak_no_more_than_a_few()
    {
        // Eight different squeaks are asked for in turn, one in each frame, so the limit must hold
        // for them together. Of those that began less than 0.3 seconds ago there are one to three.
        for (var frame = 0; frame < 60; frame++)
        {
            music.PlayAudioClip(MusicType.toy_hit_default_1 + frame % 8);
            Frames(1);
            Assert.InRange(Voices.Count(voice => voice.Playing && voice.Time < 0.3f), 1, 3);
        }
    }

    [Fact]
    public void A_tune_goes_on_where_it_stopped_also_in_the_next_scene()
    {
        // No start time is given here, unlike in the first request, which asks for 0. That is what
        // lets the tune go on from where it stood, at 7 seconds, although another manager plays
        // it.
        ManagerMusic.Settings track = new() { isBackground = true, loop = true };
        music.PlayAudioClip(MusicType.background_Crushwick, new() { isBackground = true, loop = true, startTime = 0 });
        Seconds(7);
        OpenScene();
        var next = GameEngineBase.ManagerGlobal<ManagerMusic>();
        next.PlayAudioClip(MusicType.background_Crushwick, track);
        Assert.Equal(7, next.GetCurrentTime(MusicType.background_Crushwick), 0.1f);
    }

    [Fact]
    public void A_switch_that_is_off_lets_nothing_through()
    {
        // With sounds off the coin does not even get a voice, while background music has its own
        // switch and still comes through.
        music.SoundChangeActive();
        music.PlayAudioClip(MusicType.coin);
        Assert.Empty(Voices);
        ManagerMusic.Settings track = new() { isBackground = true, loop = true };
        music.PlayAudioClip(MusicType.background_nature, track);
        music.PlayAudioClip(MusicType.background_motivation, track);
        Seconds(200);
        Assert.True(music.IfPlaying(MusicType.background_nature) && music.IfPlaying(MusicType.background_motivation));
        music.MusicChangeActive();
        Frames(1);
        Assert.False(music.IfPlaying(MusicType.background_nature) || music.IfPlaying(MusicType.background_motivation));
        // Asked for while music is off, this tune is not kept for later: switching on brings back
        // the two that were playing, and not this one.
        music.PlayAudioClip(MusicType.background_sweet, track);
        music.MusicChangeActive();
        Assert.True(music.IfPlaying(MusicType.background_nature) && music.IfPlaying(MusicType.background_motivation));
        Assert.False(music.IfPlaying(MusicType.background_sweet));
        // The sound switch is still off in the next scene, and the old voices are gone with
        // theirs.
        OpenScene();
        Assert.False(GameEngineBase.ManagerGlobal<ManagerMusic>().IfSoundAvailable(isBackground: false));
        Assert.Empty(Voices);
    }

    [Fact]
    public void New_background_music_takes_the_place_of_the_old()
    {
        music.PlayAudioClip(MusicType.background_nature, new() { isBackground = true, loop = true });
        // The flag ends the tune before it. Stopping and resuming the background then brings back
        // the newer tune only, so the replaced one must have been forgotten.
        music.PlayAudioClip(MusicType.background_sweet, new() { isBackground = true, loop = true, isBackgroundStopPrevBackground = true, fadeIn = 1 });
        Frames(1);
        Assert.False(music.IfPlaying(MusicType.background_nature));
        music.StopBackgroundMusic(0, 0);
        Frames(1);
        music.ResumeBackgroundMusic(0);
        Assert.Equal((false, true), (music.IfPlaying(MusicType.background_nature), music.IfPlaying(MusicType.background_sweet)));
    }

    [Fact]
    public void Music_that_starts_again_is_heard_once_and_ends_with_its_switch()
    {
        // Starting a tune anew can move it to another voice. The old voice has to be found and
        // ended, or the tune would be heard twice.
        ManagerMusic.Settings anew = new() { isBackground = true, loop = true, isBackgroundStopPrevBackground = true };
        music.PlayAudioClip(MusicType.coin);
        music.PlayAudioClip(MusicType.background_sweet, anew);
        Seconds(5);
        // the coin's voice is free again, and comes before that of the music
        music.PlayAudioClip(MusicType.background_sweet, anew);
        Frames(1);
        Assert.Single(Voices, voice => voice.Playing);
        // This time nothing asks the former music to stop; the switch must still silence whatever
        // voice holds the tune.
        music.PlayAudioClip(MusicType.background_sweet, new() { isBackground = true, loop = true });
        music.MusicChangeActive();
        Frames(1);
        Assert.DoesNotContain(Voices, voice => voice.Playing);
    }

    [Fact]
    public void Volumes_go_evenly_and_the_newest_change_wins()
    {
        // The fade runs evenly from 0 to 0.8 in two seconds, so it is at 0.4 after one.
        music.PlayAudioClip(MusicType.background_nature, new() { loop = true, fadeIn = 2, volume = 0.8f });
        var voice = Voices.Single();
        Assert.Equal(0, voice.Volume);
        Seconds(1);
        Assert.Equal(0.4f, voice.Volume, 0.02f);
        // A change without duration applies in the next frame. Ten more frames show that the
        // fade-in, which had a second to go, no longer pulls the volume back.
        music.ChangeVolume(MusicType.background_nature, 1, 0, 0);
        Frames(1);
        Assert.Equal(1, voice.Volume);
        Frames(10);
        Assert.Equal(1, voice.Volume);
        // After a wait of half a second the volume falls from 1 to 0 within one second, so one
        // second from now it is half way, at 0.5.
        music.StopAudio(MusicType.background_nature, 1, delay: 0.5f);
        Seconds(1);
        Assert.Equal(0.5f, voice.Volume, 0.02f);
        // the voice goes over to another sound, which must not fade with the first
        voice.Stop();
        music.PlayAudioClip(MusicType.background_sweet, new() { loop = true });
        Seconds(2);
        Assert.Equal((1, true), (Voices.Single().Volume, voice.Playing));
    }

    /// <summary>
    /// The pairs are an end at once, a fade, and a fade after a wait. Only in the first is the coin
    /// silent straight away.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0)]
    [InlineData(1, 1)]
    public void Silence_ends_all_but_the_sounds_of_things_and_nothing_that_waited_begins(float seconds, float delay)
    {
        var bell = World.Add(new SceneNode("Bell")).Object;
        ManagerMusic.Settings endless = new() { loop = true };
        music.PlayAudioClip(MusicType.background_nature, endless);
        music.PlayAudioClip(MusicType.coin, endless);
        // The same coin sound, but tied to an object, which StopAudioAll leaves alone; its voice
        // is found by the object.
        music.PlayAudioClip(bell, MusicType.coin, endless);
        music.PlayAudioClip(MusicType.star, endless, delayExtra: 0.5f);
        music.StopAudioAll(seconds, delay);
        Assert.Equal(seconds + delay > 0, music.IfPlaying(MusicType.coin));
        Seconds(seconds + delay + 0.1);
        Assert.Same(bell, Assert.Single(Voices, voice => voice.Playing).Object);
        // The star was to begin after half a second. In the shortest case only 0.1 has passed, so
        // another second is needed to be sure that it does not come.
        Seconds(1);
        Assert.False(music.IfPlaying(MusicType.star));
    }

    [Fact]
    public void Sounds_from_objects_end_with_them()
    {
        // A sound tied to an object is not found when asked for without it; both the object and
        // the search flag of GetCurrentTime lead to it.
        var dog = World.Add(new SceneNode("Dog")).Object;
        music.PlayAudioClip(dog, MusicType.purr_long, new() { loop = true });
        Assert.Equal((true, false), (music.IfPlaying(MusicType.purr_long, dog), music.IfPlaying(MusicType.purr_long)));
        Seconds(1);
        Assert.Equal(1, music.GetCurrentTime(MusicType.purr_long, isSearchInObjects: true), 0.1f);
        // The dog goes while its sound is fading. The fade, a request for the dead object, and a
        // pause with its resume must all cope with that and leave no voice behind.
        music.StopAudio(MusicType.purr_long, dog, 3);
        dog.Destroy();
        music.PlayAudioClip(dog, MusicType.eat);
        music.Pause();
        music.Resume();
        Seconds(5);
        Assert.Empty(Voices);
    }

    [Fact]
    public void A_queue_of_sounds_is_made_one_by_one()
    {
        var done = false;
        // Two sounds are spread over several frames: not done after two, done after five.
        music.PreLoadAudioAsync([MusicType.coin, MusicType.star], () => done = true);
        Frames(2);
        Assert.False(done);
        Frames(3);
        Assert.True(done);
    }

    sealed class Silent : ButtonController
    {
        protected override MusicType OnClickPlaySound() => MusicType.None;
    }

    [Fact]
    public void Buttons_click()
    {
        // A button without a listener makes no sound at all. The silent one goes first, so the
        // check for no voices still holds when the ordinary button has its turn.
        foreach (var button in (ButtonController[])[new Silent(), new()])
        {
            Canvas.Node.Add(new UiRect("Button") { button });
            button.OnPointerClick(new());
            Assert.Empty(Voices);
            button.OnClickAction += _ => { };
            Seconds(0.1);
            button.OnPointerClick(new());
        }
        Assert.True(music.IfPlaying(MusicType.button_click_1));
        Assert.Single(Voices);
    }

    [Fact]
    public void A_sound_may_wait_by_itself_and_begin_somewhere_within_its_range()
    {
        // The wait and the range are set on the asset itself, which the manager reads when it is
        // asked to play.
        var asset = Resources.Load<SettingsManagerMusicSongInstance>(SettingsManagerMusic.GetPathFilePath(MusicType.background_sweet))!;
        asset.delayTime = 0.5f;
        asset.startTimeMin = 4;
        asset.startTimeMax = 6;
        // Both waits add up, 0.5 and 0.25: nothing at 0.7 seconds, playing at 0.8. The asset is
        // already unloaded by then, so the request must have taken over what it needs. The upper
        // bound of 6.1 allows for the moment already played.
        music.PlayAudioClip(MusicType.background_sweet, delayExtra: 0.25f);
        Resources.Unload(asset);
        Seconds(0.7);
        Assert.Empty(Voices);
        Seconds(0.1);
        Assert.InRange(music.GetCurrentTime(MusicType.background_sweet), 4, 6.1);
    }
}
