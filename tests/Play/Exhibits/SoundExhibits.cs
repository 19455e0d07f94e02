using KAVRO.Workshop;

namespace KAVRO.Play;

static class SoundExhibits
{
    /// <summary>The wave forms of all sounds: how loud they are, how they begin, and how they end.</summary>
    [Exhibit("Sounds")]
    static void Show(Stage stage)
    {
        Typeface.Default = Letters.Face;
        const int width = 240, height = 90;
        var place = 0;
        foreach (var sound in SoundShelf.All)
        {
            var wave = new Sprite(sound.Name, width, height, () => Wave(sound.MakeNow().ToWave(), width, height));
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
}
