/*
 * Listens to the mixer without a sound device: Play runs a frame of the world, lets the mixer take
 * in the voices with Listen and collects what Mix writes. Samples for left and right alternate, so
 * a part holds twice PerFrame numbers. The sounds are tones or steady levels whose result can be
 * worked out, and one test checks TunePlayer by itself.
 */
namespace KAVRO.Tests.Engine;

public class MixerTests : WorldTest
{
    const int PerFrame = SoundData.Rate / 60;
    readonly Mixer mixer = new();
    readonly Voice voice = new();

    public MixerTests() => World.Add(new SceneNode("Radio") { voice });

    /// <summary>A steady tone of whole waves.</summary>
    static Sound Tone(float length)
    {
        // A wave is 100 samples long, so the 4400 samples used below are 44 whole waves and the
        // end joins the start smoothly.
        var sound = new Sound($"tone {length}", length, () =>
            new([.. Enumerable.Range(0, (int)(length * SoundData.Rate)).Select(i => 0.5f * MathF.Sin(i * MathF.Tau / 100))]));
        // Making is switched on only for this sound, and it is finished on return, so a voice can
        // begin at once.
        Maker.On = true;
        sound.Ask();
        Maker.Finish();
        Maker.On = false;
        return sound;
    }

    float[] Play(int frames)
    {
        var all = new List<float>();
        var part = new float[PerFrame * 2];
        for (var i = 0; i < frames; i++)
        {
            World.Frame();
            mixer.Listen();
            mixer.Mix(part);
            all.AddRange(part);
        }
        return [.. all];
    }

    /// <summary>
    /// Two places on is the next sample of the same side; neighbours belong to different ears.
    /// </summary>
    static float LargestStep(float[] samples) =>
        Enumerable.Range(0, samples.Length - 2).Max(i => MathF.Abs(samples[i + 2] - samples[i]));

    [Fact]
    public void A_loop_has_no_gap_and_stopping_no_click()
    {
        voice.Sound = Tone(4400f / SoundData.Rate);
        voice.Loops = true;
        voice.Play();
        var sounding = Play(30);
        Assert.InRange(sounding.Max(), 0.49f, 0.51f);
        voice.Stop();
        var ending = Play(5);
        Assert.InRange(LargestStep([.. sounding, .. ending]), 0.01f, 0.04f); // a wave's own steepest step is 0.031
        // Only the very end has to be silent, since the stop fades out before it.
        Assert.All(ending[^PerFrame..], s => Assert.Equal(0, s));
    }

    [Fact]
    public void A_minimised_game_is_silent_and_sounds_again_afterwards()
    {
        voice.Sound = Tone(4400f / SoundData.Rate);
        voice.Loops = true;
        voice.Play();
        Play(30);
        App.SetPaused(true);
        var part = new float[PerFrame * 2];
        // The world has no frames while the game is paused, but the device goes on asking. Each
        // pass overwrites the part, so only the last is judged and there is time to fade.
        for (var i = 0; i < 5; i++)
        {
            mixer.Listen();
            mixer.Mix(part);
        }
        Assert.All(part, sample => Assert.Equal(0, sample));
        App.SetPaused(false);
        Assert.InRange(Play(30).Max(), 0.49f, 0.51f);
    }

    [Fact]
    public void A_sound_is_heard_once_to_its_end_however_the_clocks_differ()
    {
        voice.Sound = Tone(4400f / SoundData.Rate);
        voice.Play();
        var heard = 0;
        var part = new float[PerFrame * 2 + 200]; // the device is a little faster than the game
        for (var i = 0; i < 20; i++)
        {
            World.Frame();
            mixer.Listen();
            mixer.Mix(part);
            // Counts the left side only. The wave meets zero twice in 100 samples, up to 88 times
            // in 4400, which the slack of 100 covers.
            heard += part.Where((s, at) => at % 2 == 0 && s != 0).Count();
        }
        Assert.InRange(heard, 4400 - 100, 4400); // less its zeroes
    }

    [Fact]
    public void Music_comes_and_goes_softly_and_steps_back_for_a_jingle()
    {
        // Music is a constant 0.4 and the jingle pure silence, so the last sample shows the
        // music's loudness and nothing else.
        Sound Steady(SoundRole role) => new($"steady {role}", 60, () => new([.. Enumerable.Repeat(role == SoundRole.Music ? 0.4f : 0, 60 * SoundData.Rate)]))
        {
            Role = role,
        };
        Maker.On = true;
        var jingle = new Voice { Sound = Steady(SoundRole.Jingle) };
        voice.Object.Add(jingle);
        voice.Sound = Steady(SoundRole.Music);
        voice.Loops = true;
        voice.Play();
        // Play asks for the sound and it begins once it is made, so the fade is timed from here.
        Maker.Finish();
        Assert.Equal(0.2f, Play(18)[^1], 0.02f); // 0.3 s
        Assert.Equal(0.4f, Play(24)[^1], 0.01f);
        jingle.Play();
        Maker.Finish();
        // The jingle presses the music to half its level within 24 frames, and 36 frames after it
        // stops the music is back.
        Assert.Equal(0.2f, Play(24)[^1], 0.01f);
        jingle.Stop();
        Assert.Equal(0.4f, Play(36)[^1], 0.01f);
        voice.Stop();
        // Going is quicker than coming: half is reached after 12 frames here, against 18 at the
        // start.
        Assert.Equal(0.2f, Play(12)[^1], 0.03f);
        Assert.Equal(0, Play(15)[^1]);
        Maker.On = false;
    }

    [Fact]
    public void A_tune_goes_round_with_what_rings_at_its_end_and_can_begin_anywhere()
    {
        short[] note = [1000, 2000, 3000, 4000];
        var tune = new Tune(6, [new(1, 0, 4, 1, 0), new(4, 0, 4, 0, 2)], RoomWet: 0, RoomAnswer: 1);
        var kept = new MemoryStream();
        new SoundData(note, 2) { Tune = tune }.Write(new(kept));
        kept.Position = 0;
        var data = SoundData.Read(new(kept));
        // The first note fills places 1 to 4 on the left. The second starts at 4 on the right,
        // twice as loud, and its last two samples run over the end of 6 into places 0 and 1.
        int[] left = [0, 1000, 2000, 3000, 4000, 0];
        int[] right = [6000, 8000, 0, 0, 2000, 4000];
        for (var start = 0; start < 6; start++)
        {
            // In the check below Next stands before the test of the place, so the player moves on
            // even where nothing is compared.
            var player = new TunePlayer(data.Samples, data.Tune!, start);
            // what began before the first round's start isn't known yet
            for (var at = start; at < start + 12; at++)
                if (player.Next() is var heard && at >= 6)
                    Assert.Equal((left[at % 6], right[at % 6]), ((int)heard.X, (int)heard.Y));
        }
    }

    [Fact]
    public void Many_loud_voices_are_pressed_not_cut()
    {
        var tone = Tone(1);
        for (var i = 0; i < 10; i++)
        {
            var other = new Voice { Sound = tone };
            voice.Object.Add(other);
            other.Play();
        }
        var samples = Play(10);
        // Ten tones of 0.5 in step would add up to 5; the peak must stay loud yet below 1.
        Assert.InRange(samples.Max(), 0.9f, 0.9999f);
    }
}
