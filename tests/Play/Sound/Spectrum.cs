/*
 * Splits a sound into overlapping looks and finds the energy of each pitch in them. Share adds up
 * the energies that Looks yields, and Looks gets them from Transform, a recursive fast Fourier
 * transform.
 */
using System.Numerics;

namespace KAVRO.Play;

/// <summary>What pitches are in a sound.</summary>
static class Spectrum
{
    /// <summary>Samples of one look: 46 ms.</summary>
    public const int Window = 2048;

    /// <summary>The share of the energy that lies between two pitches in hertz.</summary>
    public static double Share(float[] samples, int channels, double from, double to)
    {
        double inside = 0, all = 0;
        // Looks overlap by half, so what is faded out at the edge of one lies near the middle of
        // the next. Band 0 is skipped: it is a constant offset, not a pitch.
        foreach (var look in Looks(samples, channels, Window / 2))
            for (var i = 1; i < look.Length; i++)
            {
                all += look[i];
                // The upper end is excluded, so neighbouring ranges share no band. At 44100
                // samples a second bands lie 21.5 Hz apart, and 0 to 150 takes bands 1 to 6.
                if (i * (double)SoundData.Rate / Window is var hz && hz >= from && hz < to)
                    inside += look[i];
            }
        // Silence has no energy to divide by and gives 0.
        return all > 0 ? inside / all : 0;
    }

    /// <summary>For each step through the sound the energies of its pitches, which rise evenly to 22 kHz.</summary>
    public static IEnumerable<double[]> Looks(float[] samples, int channels, int step)
    {
        var wave = new Complex[Window];
        for (var start = 0; start < samples.Length / channels; start += step)
        {
            for (var i = 0; i < Window; i++)
            {
                var at = (start + i) * channels;
                double sum = 0;
                // Channels are added into one. Past the end of the sound the sum stays 0, which
                // fills up the last looks.
                for (var channel = 0; channel < channels && at < samples.Length; channel++)
                    sum += samples[at + channel];
                // Fades each look in from 0 to 1 at its middle and out again, since hard edges
                // would show up as pitches that aren't there.
                wave[i] = sum * (0.5 - 0.5 * Math.Cos(Math.Tau * i / Window));
            }
            var pitches = Transform(wave);
            // For real samples the upper half mirrors the lower, so half is enough.
            yield return [.. pitches.Take(Window / 2).Select(pitch => pitch.Real * pitch.Real + pitch.Imaginary * pitch.Imaginary)];
        }
    }

    /// <summary>
    /// The length must be a power of two, as it is halved down to 1. Two values a and b become a +
    /// b and a - b.
    /// </summary>
    static Complex[] Transform(Complex[] wave)
    {
        if (wave.Length == 1)
            return wave;
        var half = wave.Length / 2;
        var (even, odd) = (new Complex[half], new Complex[half]);
        for (var i = 0; i < half; i++)
            (even[i], odd[i]) = (wave[2 * i], wave[2 * i + 1]);
        (even, odd) = (Transform(even), Transform(odd));
        var all = new Complex[wave.Length];
        for (var i = 0; i < half; i++)
        {
            var turned = odd[i] * Complex.FromPolarCoordinates(1, -Math.Tau * i / wave.Length);
            (all[i], all[i + half]) = (even[i] + turned, even[i] - turned);
        }
        return all;
    }
}
