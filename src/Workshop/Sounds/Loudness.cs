namespace KAVRO.Workshop;

/// <summary>
/// How loud samples are to ears, as broadcasters measure it (ITU-R BS.1770), in LUFS: a full sine of 997 Hz in one
/// channel is -3.01. Channels take turns.
/// </summary>
public static class Loudness
{
    const int Hop = SoundData.Rate / 10;

    /// <summary>A moment lasts 400 ms, and the next begins 100 ms later.</summary>
    const int HopsInMoment = 4;

    const double Silence = -70;
    const double BelowTheRest = 10;

    /// <summary>Of all that isn't silence or much softer than the rest.</summary>
    public static double Whole(ReadOnlySpan<float> samples, int channels)
    {
        var heard = Power(samples, channels).Where(power => Decibel(power) > Silence).ToList();
        if (heard.Count == 0)
            return double.NegativeInfinity;
        var gate = Decibel(heard.Average()) - BelowTheRest;
        return Decibel(heard.Where(power => Decibel(power) > gate).Average());
    }

    /// <summary>Of the loudest 400 ms: a short sound counts as one with silence behind it.</summary>
    public static double Loudest(ReadOnlySpan<float> samples, int channels) => Decibel(Power(samples, channels).Max());

    /// <summary>Of each moment.</summary>
    public static double[] Moments(ReadOnlySpan<float> samples, int channels) => Array.ConvertAll(Power(samples, channels), Decibel);

    static double Decibel(double power) => 10 * Math.Log10(power) - 0.691;

    static double[] Power(ReadOnlySpan<float> samples, int channels)
    {
        var hops = new double[Math.Max(HopsInMoment, samples.Length / channels / Hop)];
        for (var channel = 0; channel < channels; channel++)
        {
            var head = Biquad.Shelf();
            var deep = Biquad.HighPass();
            for (int i = channel, at = 0; i < samples.Length && at / Hop < hops.Length; i += channels, at++)
            {
                var heard = deep.Pass(head.Pass(samples[i]));
                hops[at / Hop] += heard * heard / (Hop * HopsInMoment);
            }
        }
        var moments = new double[hops.Length - HopsInMoment + 1];
        for (var i = 0; i < moments.Length; i++)
            moments[i] = hops.AsSpan(i, HopsInMoment).ToArray().Sum();
        return moments;
    }

    /// <summary>The two filters that stand for a listener's head.</summary>
    struct Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        double one;
        double two;

        public double Pass(double value)
        {
            var passed = b0 * value + one;
            one = b1 * value - a1 * passed + two;
            two = b2 * value - a2 * passed;
            return passed;
        }

        /// <summary>A head throws back what is high: 4 dB more above 1.7 kHz.</summary>
        public static Biquad Shelf()
        {
            const double width = 0.7071752;
            var k = Math.Tan(Math.PI * 1681.9745 / SoundData.Rate);
            var high = Math.Pow(10, 3.9998439 / 20);
            var middle = Math.Pow(high, 0.4996668);
            var all = 1 + k / width + k * k;
            return new((high + middle * k / width + k * k) / all, 2 * (k * k - high) / all, (high - middle * k / width + k * k) / all,
                2 * (k * k - 1) / all, (1 - k / width + k * k) / all);
        }

        /// <summary>The deep end counts for less.</summary>
        public static Biquad HighPass()
        {
            const double width = 0.5003270;
            var k = Math.Tan(Math.PI * 38.135471 / SoundData.Rate);
            var all = 1 + k / width + k * k;
            return new(1, -2, 1, 2 * (k * k - 1) / all, (1 - k / width + k * k) / all);
        }
    }
}
