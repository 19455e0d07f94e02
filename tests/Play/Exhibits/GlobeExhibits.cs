/*
 * Spreads the flags, with the unknown one appended last, over sheets of 128, each eight across and
 * sixteen down.
 */
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>The flags of the race.</summary>
static class GlobeExhibits
{
    const int FlagsInRow = 8;
    const int FlagsOnSheet = 128;

    [Exhibit("FlagsFirst")]
    static void First(Stage stage) => Sheet(stage, 0);

    [Exhibit("FlagsSecond")]
    static void Second(Stage stage) => Sheet(stage, 1);

    static void Sheet(Stage stage, int sheet)
    {
        var all = Flags.All.Append(new("", "unknown", Flags.Unknown));
        // Index counts from 0 again on each sheet, so places do not depend on the sheet: entry 9
        // stands at -335, 786.
        foreach (var (i, country) in all.Skip(sheet * FlagsOnSheet).Take(FlagsOnSheet).Index())
            stage.Canvas.Add(new UiRect("Country", i % FlagsInRow * 134 - 469, 905 - i / FlagsInRow * 119)
            {
                new UiSign(country.Flag, 0, 0, 128),
                new UiRect(UiLabel.Ink(country.Name, 19), 0, -56, 130, 24),
            });
    }
}
