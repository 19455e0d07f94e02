/*
 * Measures a sound by loudness, peak and the share of low and high pitches, and prints it as a row
 * of a table. Of does the measuring with the help of Loudness, Spectrum and Peak. Print takes
 * names that may be recordings on disk or beginnings of names on the sound shelf, and makes the
 * shelf's sounds anew to measure them.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>What can be said of a sound without hearing it.</summary>
sealed record SoundFigures(string Name, float Seconds, double Whole, double Loudest, double TruePeak, double Deep, double Shrill)
{
    const double DeepEnd = 150;
    const double ShrillStart = 6000;

    /// <summary>Between two samples the speaker's way may lead higher than both: looked at in four places.</summary>
    const int Places = 4;
    /// <summary>
    /// Samples weighed on each side of a place between two samples, so 12 in all.
    /// </summary>
    const int Reach = 6;

    /// <summary>
    /// The widths must match those in ToString, or the columns drift apart.
    /// </summary>
    public static string Header => $"{"",-34} {"s",6} {"LUFS",6} {"400 ms",6} {"peak",6} {"<150Hz",6} {">6kHz",6}";

    public static SoundFigures Of(string name, SoundData sound)
    {
        var wave = sound.ToWave();
        // a single channel is heard with both ears
        var ears = sound.Channels == 1 ? 10 * Math.Log10(2) : 0;
        // The 3 dB for a single channel go to both loudness figures but not to the peak. Silence
        // has a peak of minus infinity. The upper end for shrill lies above the highest pitch
        // looked at, so it cuts nothing off.
        return new(name, sound.Length / (float)SoundData.Rate,
            Loudness.Whole(wave, sound.Channels) + ears,
            Loudness.Loudest(wave, sound.Channels) + ears,
            20 * Math.Log10(Peak(wave, sound.Channels)),
            Spectrum.Share(wave, sound.Channels, 0, DeepEnd),
            Spectrum.Share(wave, sound.Channels, ShrillStart, SoundData.Rate));
    }

    public override string ToString() =>
        $"{Name,-34} {Seconds,6:0.0} {Whole,6:0.0} {Loudest,6:0.0} {TruePeak,6:0.0} {Deep,6:0%} {Shrill,6:0%}";

    /// <summary>Without names those of the whole shelf.</summary>
    public static void Print(IEnumerable<string> names)
    {
        var wanted = names.DefaultIfEmpty("").ToList();
        Console.WriteLine(Header);
        foreach (var file in wanted.Where(File.Exists))
            Console.WriteLine(Of(Path.GetFileName(file), WaveFile.Read(file)));
        // Filtering the shelf, not the names, prints a sound once even if several names fit it.
        var sounds = SoundShelf.All.Where(sound => wanted.Any(name => sound.Name.StartsWith(name, StringComparison.Ordinal)));
        // Sounds are made in parallel, but the rows keep the order of the shelf.
        foreach (var figures in sounds.AsParallel().AsOrdered().Select(sound => Of(sound.Name, sound.MakeNow())))
            Console.WriteLine(figures);
    }

    /// <summary>
    /// Returns the highest level as a factor, not in dB. It starts from the samples themselves and
    /// can only rise from there; a sound shorter than 12 samples a channel gets just that.
    /// </summary>
    static double Peak(float[] wave, int channels)
    {
        var highest = 0f;
        foreach (var sample in wave)
            highest = Math.Max(highest, Math.Abs(sample));
        var most = (double)highest;
        // Starts at 1, because place 0 is the sample itself, already counted. This also keeps away
        // from ever being zero in the division below.
        for (var place = 1; place < Places; place++)
        {
            var pull = new double[2 * Reach];
            for (var i = 0; i < pull.Length; i++)
            {
                // For place 1 the distances run from -5.25 to 5.75 samples, times pi. The cosine
                // fades the weights out towards both ends.
                var away = Math.PI * (i - Reach + 1 - place / (double)Places);
                pull[i] = Math.Sin(away) / away * (0.5 + 0.5 * Math.Cos(away / Reach));
            }
            // Leaves room at both ends, as the sum reaches from 5 samples before to 6 after. Steps
            // of channels keep it within one ear.
            for (var i = Reach * channels; i < wave.Length - Reach * channels; i++)
            {
                // what is far below the highest sample won't pass it
                if (Math.Abs(wave[i]) < highest / 2 && Math.Abs(wave[i + channels]) < highest / 2)
                    continue;
                var sum = 0.0;
                for (var k = 0; k < pull.Length; k++)
                    sum += wave[i + (k - Reach + 1) * channels] * pull[k];
                most = Math.Max(most, Math.Abs(sum));
            }
        }
        return most;
    }
}
