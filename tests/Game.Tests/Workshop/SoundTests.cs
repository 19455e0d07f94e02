/*
 * Measures finished sounds and the tools that make and judge them. Check renders a sound to
 * interleaved samples and tests length, peak, loudness, energy at both ends of the spectrum, and
 * clicks at its start and end. The other facts feed sines, a tone and a short score to the
 * loudness meter, the round tape and the score reader, where the right answer can be worked out by
 * hand.
 */
using KAVRO.Workshop;

namespace KAVRO.Tests.Workshop;

public class SoundTests
{
    /// <summary>These go round without a gap; all others start and end in silence.</summary>
    static readonly string[] loops =
    [
        "background_sweet", "background_nature", "background_motivation", "background_Valorbout", "background_Bramblit",
        "background_Crushwick", "background_islands", "BackgroundRaceDrums", "shower_flush",
    ];

    /// <summary>
    /// Sounds are checked in parallel, so Check must not write to anything shared. Its messages
    /// carry the sound's name because failures of several sounds may arrive together.
    /// </summary>
    [Fact]
    public void Sounds_keep_their_length_and_loudness_and_have_clean_ends() => Parallel.ForEach(SoundShelf.All, Check);

    static void Check(Sound sound)
    {
        var name = sound.Name;
        var data = sound.MakeNow();
        var samples = data.ToWave();
        var music = sound.Role == SoundRole.Music;

        var length = samples.Length / data.Channels / (float)SoundData.Rate;
        Assert.True(Math.Abs(length - sound.Length) < 0.001f, $"{name} is {length} s long, not {sound.Length}");
        var peak = samples.Max(MathF.Abs);
        Assert.True(peak <= (music ? 0.65f : Tape.Ceiling + 0.001f), $"{name} has a peak of {peak}");
        // Music is judged over its whole length, other sounds by their loudest moment, so that a
        // long fade doesn't make an effect count as soft.
        var loudness = music ? Loudness.Whole(samples, data.Channels) : Loudness.Loudest(samples, data.Channels);
        Assert.True(music ? loudness is > -32 and < -22 : loudness is > -32 and < -17.9, $"{name} has {loudness} LUFS");
        var (rumble, hiss) = Edges(samples, data.Channels);
        Assert.True(rumble < 0.15f && hiss < 0.05f, $"{name} has {rumble:P0} of its energy below 60 Hz and {hiss:P0} above 8 kHz");
        // a click is a jump that is larger than any within the sound
        var jump = 0f;
        // Channels are interleaved, so the sample before this one in the same channel lies
        // data.Channels back.
        for (var i = data.Channels; i < samples.Length; i++)
            jump = Math.Max(jump, Math.Abs(samples[i] - samples[i - data.Channels]));
        for (var c = 0; c < data.Channels; c++)
        {
            // A loop may step from its last sample to its first by no more than its own largest
            // jump. Other sounds must be within 0.001 of zero at both ends.
            var (first, last) = (samples[c], samples[samples.Length - data.Channels + c]);
            Assert.True(loops.Contains(name) ? Math.Abs(first - last) <= jump : Math.Max(Math.Abs(first), Math.Abs(last)) < 0.001f,
                $"{name} clicks: it starts at {first} and ends at {last}");
        }
    }

    /// <summary>The parts of the energy that small speakers can't play, and that tire the ear.</summary>
    static (float Rumble, float Hiss) Edges(float[] samples, int channels)
    {
        // Smoothing factors of one-pole low-pass filters at 60 and 8000 Hz.
        float low = 0, high = 0, all = 0, slow = 1 - MathF.Exp(-MathF.Tau * 60 / SoundData.Rate), quick = 1 - MathF.Exp(-MathF.Tau * 8000 / SoundData.Rate);
        for (var channel = 0; channel < channels; channel++)
        {
            // The filters start afresh for each channel, while the energies are summed over all of
            // them.
            float once = 0, twice = 0, smooth = 0, smoother = 0;
            for (var i = channel; i < samples.Length; i += channels)
            {
                once += (samples[i] - once) * slow;
                twice += (once - twice) * slow;
                smooth += (samples[i] - smooth) * quick;
                // The second stage smooths what the first left over, so taking both away leaves a
                // steeper high-pass than one stage would. The order matters: smooth must already
                // hold this sample.
                smoother += (samples[i] - smooth - smoother) * quick;
                var rest = samples[i] - smooth - smoother;
                (low, high, all) = (low + twice * twice, high + rest * rest, all + samples[i] * samples[i]);
            }
        }
        // For pure silence both shares are 0 / 0, which is NaN and fails the caller's comparisons.
        return (low / all, high / all);
    }

    [Fact]
    public void Loudness_is_that_of_broadcasters()
    {
        // the standard's own check; a softer half, 10 LU below the other, doesn't count
        float[] Sine(float loud) => [.. Enumerable.Range(0, 5 * SoundData.Rate).Select(i => loud * MathF.Sin(i * MathF.Tau * 997 / SoundData.Rate))];
        // A full sine has a mean square of 0.5, and 10 * log10(0.5) is -3.01.
        Assert.Equal(-3.01, Loudness.Whole(Sine(1), 1), 0.02);
        // The loud third alone gives -23. Averaged with the soft and silent thirds it would be
        // about -27.7, so this fails if they are counted.
        Assert.Equal(-23, Loudness.Whole([.. Sine(0.1f), .. Sine(0.01f), .. Sine(0)], 1), 0.2);
        // The same sine in two channels has twice the energy, 3 dB more than the -23 of one.
        Assert.Equal(-20, Loudness.Whole([.. Sine(0.1f).SelectMany(sample => (float[])[sample, sample])], 2), 0.05);
        // a tenth of a second fills a quarter of a moment
        Assert.Equal(-3.01 - 6.02, Loudness.Loudest(Sine(1).AsSpan(0, SoundData.Rate / 10), 1), 0.2);
    }

    [Fact]
    public void A_loop_goes_on_at_its_start_with_what_rings_at_its_end()
    {
        // The tone is put in halfway along a round tape, so what runs past the end is laid over
        // the start.
        var tone = Voices.Tone(1, 441, 1);
        var samples = new Tape(1, round: true).Put(0.5f, tone).Finish().ToWave();
        for (var i = 1; i < samples.Length; i++)
            Assert.Equal(samples[i - 1], samples[(i + 99) % samples.Length], 0.01f);
    }

    [Fact]
    public void A_bar_with_a_step_too_many_is_named()
    {
        // The first bar has four steps and the second five. The error must quote the faulty bar,
        // so that it can be found in a long score.
        var score = new Score(60).Section(8);
        var error = Assert.Throws<FormatException>(() => score.Play(Voices.Bell, "c4 . . . | c4 . d4 . . |", 1, steps: 1));
        Assert.Contains("c4 . d4 . .", error.Message);
    }
}
