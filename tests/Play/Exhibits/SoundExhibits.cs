/*
 * Draws the game's sounds as pictures on the stage's canvas. Both exhibits filter SoundShelf.All
 * by role, so a sound appears either as a wave form or, if it is music, as a spectrogram. Each
 * hands its Sprite a function that makes the sound and paints the Pixels, through Wave or
 * Spectrogram. Both painters fill the picture column by column, with time running to the right and
 * row 0 at the top.
 */
using KAVRO.Workshop;

namespace KAVRO.Play;

static class SoundExhibits
{
    /// <summary>The wave forms of all sounds but music: how loud they are, how they begin, and how they end.</summary>
    [Exhibit("Sounds")]
    static void Show(Stage stage)
    {
        Typeface.Default = Letters.Face;
        const int width = 240, height = 90;
        var place = 0;
        foreach (var sound in SoundShelf.All.Where(sound => sound.Role != SoundRole.Music))
        {
            var wave = new Sprite(sound.Name, width, height, () => Wave(sound.MakeNow().ToWave(), width, height));
            // Four columns, filled row by row: the fifth sound (place 4) starts the second row at
            // x -402, y 764.
            var (x, y) = (place % 4 * 268 - 402, 890 - place / 4 * 126);
            stage.Canvas.Add(new UiRect(sound.Name, x, y, width, height) { new UiImage(wave) });
            stage.Canvas.Add(new UiRect("Name", x, y - 54, 260, 30) { new UiText($"{sound.Name} {sound.Length:0.0}", 22, Palette.Outline) { OutlineWidth = 0 } });
            place++;
        }
    }

    static Pixels Wave(float[] samples, int width, int height)
    {
        var picture = new Pixels(width, height);
        for (var x = 0; x < width; x++)
        {
            // Scaling each start by itself keeps the last slice within the array: 1000 samples
            // over 240 columns give slices of 4, the last from 995 to 999. With fewer samples than
            // columns the slices are empty, and low and high stay 0.
            var part = samples.AsSpan(x * samples.Length / width, samples.Length / width);
            float low = 0, high = 0;
            foreach (var sample in part)
                (low, high) = (Math.Min(low, sample), Math.Max(high, sample));
            for (var y = 0; y < height; y++)
            {
                var level = 1 - 2 * (y + 0.5f) / height;
                var inside = level >= low - 0.01f && level <= high + 0.01f;
                var at = (y * width + x) * 4;
                (picture.Bytes[at], picture.Bytes[at + 1], picture.Bytes[at + 2], picture.Bytes[at + 3]) = inside ? ((byte)61, (byte)120, (byte)190, (byte)255) : ((byte)255, (byte)246, (byte)226, (byte)255);
            }
        }
        return picture;
    }

    /// <summary>What sounds when in each tune: from left to right the time, from 50 Hz upwards the pitch, an octave to a line.</summary>
    [Exhibit("SoundTunes")]
    static void ShowTunes(Stage stage)
    {
        Typeface.Default = Letters.Face;
        const int width = 1040, height = 190;
        var y = 820;
        foreach (var sound in SoundShelf.All.Where(sound => sound.Role == SoundRole.Music))
        {
            var picture = new Sprite($"spectrogram {sound.Name}", width, height, () => Spectrogram(sound.MakeNow(), width, height));
            stage.Canvas.Add(new UiRect(sound.Name, 0, y, width, height) { new UiImage(picture) });
            stage.Canvas.Add(new UiRect("Name", 0, y + height / 2 + 18, width, 30)
            {
                new UiText($"{sound.Name} {sound.Length:0} s", 22, Palette.Outline) { OutlineWidth = 0 },
            });
            y -= 235;
        }
    }

    static Pixels Spectrogram(SoundData sound, int width, int height)
    {
        const double lowest = 50, octaves = 8, softest = 70;
        var picture = new Pixels(width, height);
        // The step is the seconds that one column covers; Take keeps a surplus look from running
        // past the picture's right edge.
        var looks = Spectrum.Looks(sound.ToWave(), sound.Channels, sound.Length / width).Take(width).ToList();
        var loudest = looks.Max(look => look.Max());
        for (var x = 0; x < looks.Count; x++)
            for (var y = 0; y < height; y++)
            {
                // Turns a row into a place in the spectrum: row 0 is 12800 Hz, row 95 of 190 is
                // 800 Hz, the bottom edge 50 Hz.
                double Place(double row) => lowest * Math.Pow(2, octaves * (1 - row / height)) * Spectrum.Window / SoundData.Rate;
                var (from, to) = ((int)Place(y + 1), (int)Place(y));
                // Deep rows can span less than one entry, so at least one is read.
                var energy = looks[x].AsSpan(from, Math.Max(1, to - from)).ToArray().Max();
                // Decibels below the tune's loudest entry: a thousandth of its energy is -30 dB,
                // which gives 1 - 30/70 = 0.57. The tiny addend keeps silence from reaching the
                // logarithm of zero.
                var light = Math.Clamp(1 + 10 * Math.Log10(energy / loudest + 1e-12) / softest, 0, 1);
                var isLine = (height - y) % (height / octaves) < 1;
                var at = (y * width + x) * 4;
                picture.Bytes[at] = (byte)(40 + 215 * light);
                picture.Bytes[at + 1] = (byte)((isLine ? 60 : 30) + 200 * light * light);
                picture.Bytes[at + 2] = (byte)(60 + 90 * light * (1 - light) * 2);
                picture.Bytes[at + 3] = 255;
            }
        return picture;
    }
}
