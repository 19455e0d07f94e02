/*
 * Records a run frame by frame and measures it at the end. Listen must be called once for each
 * frame, as the clock is the length of the mix so far and not real time. It keeps music and
 * effects apart, adds them into the mix, and notes when each sound began. Finish then writes the
 * sound and the list, and leaves the figures in a static field, from which Read answers by name.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>
/// Hears what a player would: the whole mix, and music and effects each for themselves. Where nothing is made, it makes the
/// sounds by itself.
/// </summary>
sealed class Recorder(string name)
{
    const int Ears = 2;
    const int PerFrame = SoundData.Rate / 60;

    /// <summary>Of a run that is over, for plays to read.</summary>
    static RecordedFigures? last;

    /// <summary>
    /// Shared by all recorders, so a sound is made once however many runs play it. The name is the
    /// only key: two different sounds must not share one.
    /// </summary>
    static readonly Dictionary<string, SoundData> made = [];

    readonly Mixer mixer = new(static sound => made.TryGetValue(sound.Name, out var known) ? known : made[sound.Name] = sound.MakeNow());
    readonly List<float> mix = [];
    readonly List<float> music = [];
    readonly List<float> effects = [];
    readonly List<Heard> heard = [];
    /// <summary>
    /// A voice with its take stands for one start of a sound. A sound that lasts many frames is
    /// noted once, and the same voice with a new take is noted again.
    /// </summary>
    readonly HashSet<(Voice, int)> known = [];
    readonly List<(double At, Heard Sound)> begun = [];
    float rawPeak;

    /// <summary>
    /// Seconds recorded so far. The mix holds both ears in turn, hence the division by Ears.
    /// </summary>
    double Now => (double)mix.Count / Ears / SoundData.Rate;

    static bool IsMusic(Sound sound) => sound.Role == SoundRole.Music;

    /// <summary>After each frame.</summary>
    public void Listen()
    {
        // This comes before the mix grows, so a sound is dated to the start of the frame in which
        // it is first heard.
        Voice.CopyHeard(heard);
        foreach (var sound in heard)
            if (known.Add((sound.Voice, sound.Take)))
                begun.Add((Now, sound));
        mixer.Listen();
        var (some, others) = (new float[PerFrame * Ears], new float[PerFrame * Ears]);
        // The two filters are opposites, so a sound lands in one of the buffers and not in both.
        mixer.Add(some, IsMusic);
        mixer.Add(others, static sound => !IsMusic(sound));
        // Must be copied before the loop below, which turns this buffer from music into the whole
        // mix.
        music.AddRange(some);
        effects.AddRange(others);
        for (var i = 0; i < some.Length; i++)
        {
            some[i] += others[i];
            rawPeak = Math.Max(rawPeak, Math.Abs(some[i]));
        }
        // Only the mix is pressed. The raw peak is taken before, and music and effects are kept as
        // they were.
        Mixer.Press(some);
        mix.AddRange(some);
    }

    /// <summary>Leaves the sound and a list of what began when, and prints the figures.</summary>
    public void Finish(string folder)
    {
        var sound = new SoundData([.. mix], Ears);
        WaveFile.Write(Path.Combine(folder, name + ".wav"), sound);
        var musicAlone = Loudness.Whole([.. music], Ears);
        var moments = Loudness.Moments([.. effects], Ears);
        List<double> above = [];
        using (var list = File.CreateText(Path.Combine(folder, name + ".txt")))
            foreach (var (at, one) in begun)
            {
                var line = $"{at,8:0.00}  {one.Sound.Name,-34} volume {one.Volume:0.00}  pitch {one.Pitch:0.00}";
                // Moments are tenths of a second: a sound begun at 2.37 s looks at moment 23.
                // Music gets no figure, nor does a sound that began too late to have a moment.
                if (!IsMusic(one.Sound) && (int)(at * 10) is var moment && moment < moments.Length)
                {
                    above.Add(moments[moment] - musicAlone);
                    line += $"  {above[^1],5:0.0} dB over the music";
                }
                list.WriteLine(line);
            }
        // Sorted so that the median and the nine-tenths mark can be picked by place: of 20
        // figures, those at index 10 and 18. Without effects both are 0.
        above.Sort();
        last = new(Loudness.Whole([.. mix], Ears), musicAlone, rawPeak,
            above.ElementAtOrDefault(above.Count / 2), above.ElementAtOrDefault(above.Count * 9 / 10), above.Count);
        Console.WriteLine(SoundFigures.Header);
        Console.WriteLine(SoundFigures.Of(name, sound));
        Console.WriteLine($"  {last}");
    }

    /// <summary>
    /// Reads the run finished last, and throws if there is none or the figure is unknown. Here
    /// "effects" is the median over the music, not the number of effects.
    /// </summary>
    [Number("heard")]
    static double Read(string figure) => last == null ? throw new PlayException("nothing has been recorded") : figure switch
    {
        "loudness" => last.Loudness,
        "music" => last.Music,
        "peak" => last.RawPeak,
        "effects" => last.Median,
        "loudest" => last.Loud,
        _ => throw new PlayException("a recording has loudness, music, peak, effects and loudest"),
    };
}

/// <summary>In LUFS and dB; the peak is that before the mixer presses it.</summary>
sealed record RecordedFigures(double Loudness, double Music, float RawPeak, double Median, double Loud, int Effects)
{
    public override string ToString() =>
        $"music {Music:0.0} LUFS, raw peak {RawPeak:0.00}, {Effects} effects: median {Median:0.0} dB over the music, loudest tenth {Loud:0.0}";
}
