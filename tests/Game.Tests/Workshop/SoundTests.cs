using KAVRO.Workshop;

namespace KAVRO.Tests.Workshop;

public class SoundTests
{
    /// <summary>These go round without a gap; all others start and end in silence.</summary>
    static readonly string[] loops =
    [
        "background_sweet", "background_nature", "background_motivation", "background_Valorbout", "background_Bramblit",
        "background_Crushwick", "BackgroundRaceDrums", "shower_flush",
    ];

    public static TheoryData<string> Names => [.. SoundShelf.All.Select(sound => sound.Name)];

    [Theory, MemberData(nameof(Names))]
    public void A_sound_keeps_its_length_its_loudness_and_has_clean_ends(string name)
    {
        var sound = SoundShelf.Get(name)!;
        var data = sound.MakeNow();
        var samples = data.Samples;
        var music = name.StartsWith("background", StringComparison.OrdinalIgnoreCase);

        Assert.Equal(sound.Length, samples.Length / data.Channels / (float)SoundData.Rate, 0.001f);
        Assert.InRange(samples.Max(MathF.Abs), music ? 0.05f : 0.2f, music ? 0.35f : Tape.Ceiling + 0.001f);
        // a click is a jump that is larger than any within the sound
        var jump = 0f;
        for (var i = data.Channels; i < samples.Length; i++)
            jump = Math.Max(jump, Math.Abs(samples[i] - samples[i - data.Channels]));
        for (var c = 0; c < data.Channels; c++)
        {
            var (first, last) = (samples[c], samples[samples.Length - data.Channels + c]);
            if (loops.Contains(name))
                Assert.InRange(Math.Abs(first - last), 0, jump);
            else
                Assert.InRange(Math.Max(Math.Abs(first), Math.Abs(last)), 0, 0.001f);
        }
    }

    [Fact]
    public void A_loop_goes_on_at_its_start_with_what_rings_at_its_end()
    {
        var tone = Voices.Tone(1, 441, 1);
        var samples = new Tape(1, round: true).Put(0.5f, tone).Finish().Samples;
        for (var i = 1; i < samples.Length; i++)
            Assert.Equal(samples[i - 1], samples[(i + 99) % samples.Length], 0.01f);
    }

    [Fact]
    public void A_bar_with_a_step_too_many_is_named()
    {
        var score = new Score(60, 8);
        var error = Assert.Throws<FormatException>(() => score.Play(Voices.Bell, "c4 . . . | c4 . d4 . . |", 1, steps: 1));
        Assert.Contains("c4 . d4 . .", error.Message);
    }
}
