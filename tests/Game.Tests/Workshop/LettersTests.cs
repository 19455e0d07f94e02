/*
 * Checks the drawn letters of both typefaces and the numbers for setting them. Look draws a face's
 * sheet, finds the cell of each letter in it and reads the alpha of its pixels.
 */
using KAVRO.Workshop;

namespace KAVRO.Tests;

public class LettersTests
{
    const string Needed =
        "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789 .,:;!?+-×÷%/()&'\"«»—–…№" +
        "АБВГДЕЁЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯабвгдеёжзийклмнопрстуфхцчшщъыьэюя";

    [Fact]
    public void EveryLetterHasInkInsideItsCellAndClearEdges() => Look(Letters.Face, Needed);

    [Fact]
    public void SoHaveThoseThatOnlySomeLanguagesNeed()
    {
        Look(Letters.FullFace, Letters.FullFace.Glyphs.Keys);
        // The dots must sit higher over the capital than over the small letter.
        Assert.True(Letters.FullFace.Marks['Ä'].Offset.Y > Letters.FullFace.Marks['ä'].Offset.Y);
    }

    static void Look(Typeface face, IEnumerable<char> letters)
    {
        var sheet = face.Sheet.MakeNow();
        // Both kinds of space have no ink to look for.
        foreach (var letter in letters.Where(c => c is not ' ' and not '\u00a0'))
        {
            Assert.True(face.Glyphs.TryGetValue(letter, out var glyph), $"no letter {letter}");
            // A cell is stored as shares of the sheet: X and Y its corner, Z and W its size.
            int left = (int)MathF.Round(glyph.Cell.X * sheet.Width), top = (int)MathF.Round(glyph.Cell.Y * sheet.Height);
            int width = (int)MathF.Round(glyph.Cell.Z * sheet.Width), height = (int)MathF.Round(glyph.Cell.W * sheet.Height);
            byte most = 0, edge = 0;
            for (var y = 0; y < height; y++)
                for (var x = 0; x < width; x++)
                {
                    // Four bytes make a pixel, the last of them its alpha.
                    var alpha = sheet.Bytes[((top + y) * sheet.Width + left + x) * 4 + 3];
                    most = Math.Max(most, alpha);
                    if (x == 0 || y == 0 || x == width - 1 || y == height - 1)
                        edge = Math.Max(edge, alpha);
                }
            // An empty outermost row keeps neighbours on the sheet from showing when a letter is
            // drawn smoothly.
            Assert.True(most > 150 && edge == 0, $"{letter}: {most} inside, {edge} at the edge");
            Assert.InRange(glyph.Advance, 0.1f, 1);
        }
    }

    [Fact]
    public void OpenPairsMoveTogether()
    {
        Assert.True(Letters.Face.Kerning[('A', 'V')] < -0.03f);
        Assert.True(Letters.Face.Kerning[('Г', 'д')] < -0.03f);
        // Pairs with upright sides have no entry at all, not one of zero.
        Assert.False(Letters.Face.Kerning.ContainsKey(('н', 'п')));
    }
}
