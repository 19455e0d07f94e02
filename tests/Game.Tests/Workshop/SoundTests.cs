using KAVRO.Workshop;

namespace KAVRO.Tests.Workshop;

public class SoundTests
{
    public static TheoryData<string> Names => [.. SoundShelf.All.Select(sound => sound.Name)];

    [Theory, MemberData(nameof(Names))]
    public void A_sound_keeps_its_length_and_its_peaks_and_starts_and_ends_in_silence(string name)
    {
        var sound = SoundShelf.Get(name)!;
        var data = sound.MakeNow();
        var samples = data.Samples;
        Assert.Equal(sound.Length, samples.Length / data.Channels / (float)SoundData.Rate, 0.001f);
        Assert.All(samples, sample => Assert.True(Math.Abs(sample) <= Tape.Ceiling + 0.001f));
        Assert.InRange(samples.Max(), 0.1f, Tape.Ceiling);
        Assert.InRange(Math.Abs(samples[0]), 0, 0.002f);
        Assert.InRange(Math.Abs(samples[^1]), 0, 0.002f);
    }
}
