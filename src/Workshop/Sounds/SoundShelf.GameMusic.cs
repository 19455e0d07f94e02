/*
 * Writes four tunes as text, each on the Score that it is given. A tune opens a section, lets its
 * helper (March, Hops, Orchard or Feet) lay the accompaniment there, and adds melodies; the next
 * Section call moves on in time, and Finish must come last. Eight steps make a bar of four beats,
 * so 96 beats are 24 bars. A part shorter than its section repeats, but must fit a whole number of
 * times, or Score throws. Finish sets the loudness of the whole, so the numbers of the parts
 * matter only against each other.
 */
using static KAVRO.Workshop.Score;
using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    /// <summary>Tin soldiers march out: drums, horns, and a bass that never stands still.</summary>
    static SoundData Valorbout(Score score)
    {
        // Six bars of eight: each use adds its own two. The first time they stop on g#4 over E,
        // which wants to go on; the second time they come home to a4 over Am. The closing "| " is
        // needed, or the bar that follows would run into the last one, and Score would throw.
        const string call =
            "a4 - - e4 a4 - b4 - | c5 - - b4 a4 - - . | g4 - - e4 g4 - a4 - | b4 - - - d5 - b4 . | "
            + "c5 - - a4 c5 - d5 - | f5 - - e5 c5 - a4 . | ";

        // the march
        March(score.Section(96), "Am F C G Am F G E Am Am F F G G Am E Am F C G Am F G Am")
            .Play(Horn, call + "b4 - - c5 d5 - b4 - | b4 - - - g#4 - - . | " + Rests(4)
                + ". . . . d5 - b4 - | g4 - - - - - . . | . . . . e5 - c5 - | b4 - - - g#4 - b4 - | "
                + call + "d5 - - c5 b4 - g4 - | a4 - - - - - . . | ", 0.4f, 0.15f)
            .Play(Horn, Rests(8) + "a3 - - - e4 - - . | a3 - - - e4 - - . | f3 - - - c4 - - . | f3 - - - c4 - - . | " + Rests(4)
                + Bars("2---3--.", "Am F C G Am F G Am", 3), 0.28f, -0.3f);

        // the smallest of them dance, and a horn calls them back
        March(score.Section(64), "F G Am Am F G C E Dm Am E Am F G E E")
            .Play(Marimba, "a4 . c5 . f5 . c5 . | b4 . d5 . g5 . d5 . | c5 . e5 . a5 . e5 . | c5 . . . . . . . | "
                + "a4 . c5 . f5 . a5 . | g5 . d5 . b4 . d5 . | e5 . g5 . e5 . c5 . | b4 . . . . . . . | "
                + "d5 . f5 . a5 . f5 . | e5 . c5 . a4 . c5 . | b4 . e5 . g#5 . e5 . | a5 . . . . . . . | "
                + "f5 . a5 . c6 . a5 . | g5 . b5 . d6 . b5 . | b5 . g#5 . e5 . g#5 . | b4 . . . . . . . | ", 0.45f, 0.2f, ring: 0.2f)
            .Play(Horn, Rests(3) + ". . . . e4 - a4 - | " + Rests(3) + ". . . . e4 - b4 - | "
                + Rests(3) + ". . . . c5 - e5 - | " + Rests(3) + ". . g#4 - b4 - - . | ", 0.32f, -0.2f);

        // a flag over the hill
        return March(score.Section(64), "Am F C G F C G Am Am F C G F E Am Am")
            .Play(Horn, "e5 - - - - - c5 - | a4 - - - - - c5 - | g5 - - - - - e5 - | d5 - - - - - . . | "
                + "f5 - - - a5 - f5 - | e5 - - - d5 - c5 - | b4 - - - d5 - b4 - | a4 - - - - - . . | "
                + "e5 - - - - - a5 - | f5 - - - - - c5 - | e5 - - - - - g5 - | d5 - - - - - . . | "
                + "c5 - - - a4 - c5 - | b4 - - - g#4 - b4 - | a4 - - - - - - . | " + Rests(1), 0.36f, 0.15f)
            .Play(Marimba, Rests(3) + ". . . . b4 . d5 g5 | " + Rests(3) + ". . . . c5 . e5 a5 | "
                + Rests(3) + ". . . . b4 . d5 g5 | " + Rests(3) + "a5 . e5 . c5 . e5 . | ", 0.4f, -0.2f, ring: 0.2f)
            .Finish(Loud, 0.2f);
    }

    /// <summary>
    /// Gives each chord one bar, so the number of chords must divide the bars of the section. The
    /// bass takes root and third note, the latter above the root: for F, f2 and c3. The upper
    /// strings hold the middle note of the nearest grip, so that Am F C G moves just by steps: e4
    /// f4 e4 d4. Tom and snare patterns last two bars and end in a fill, so a section needs an even
    /// number of bars.
    /// </summary>
    static Score March(Score score, string chords) => score
        .Play(Pluck, Bars("11.11.31", chords, 2), 0.7f, ring: 0.2f)
        .Play(Strings, Bars("1-------", chords, 3), 0.14f, -0.4f, ring: 0.2f)
        .Play(Strings, Bars("b-------", chords), 0.1f, 0.4f, ring: 0.2f)
        .Beat(Kick, "x.....x.x.......", 0.5f)
        .Beat(Tom, "x..x..x...x.x...x..x..x...x.xxxx", 0.32f, -0.2f)
        .Beat(Snare, "....x..o....x.oo....x..o....xoxo", 0.35f, 0.1f);

    /// <summary>Hop over a bush, hop over a stone.</summary>
    static SoundData Bramblit(Score score)
    {
        // Six bars, played twice by the marimba: first with two bars that stay open over G, then
        // with the end below.
        const string tune =
            "g5 . e5 . g5 a5 g5 . | e5 . c5 . e5 . . . | a5 . f5 . a5 c6 a5 . | g5 . e5 . g5 . . . | "
            + "g5 . e5 . g5 a5 g5 . | e5 . a4 . c5 e5 . . | ";
        // Three pairs of bars in one rhythm begin on f5, e5 and d5, as the chords go F, C, Dm; the
        // last pair runs down to g4 over G, back towards the tune.
        const string middle =
            "f5 . f5 g5 a5 . c6 . | a5 - - . f5 . . . | e5 . e5 f5 g5 . c6 . | g5 - - . e5 . . . | "
            + "d5 . d5 e5 f5 . a5 . | f5 - - . d5 . . . | g5 . a5 . b5 . a5 . | g5 f5 e5 d5 b4 . g4 . | ";
        // Closes the tune over G and C, and stands last in its parts.
        const string end = "f5 . e5 . d5 . b4 . | c5 . g4 . c5 . . . |";

        // The result can be dropped, as the score itself keeps the notes. The marimba rests for
        // eight bars while the whistle has the middle, then both play the tune together.
        Hops(score.Section(96), "C C F C C Am Dm G F F C C Dm Dm G G C C F C C Am G C")
            .Play(Marimba, tune + "f5 e5 d5 . f5 . a5 . | g5 . f5 . d5 . b4 . | " + Rests(8) + tune + end, 0.42f, 0.15f, ring: 0.2f)
            .Play(Whistle, Rests(8) + middle + tune + end, 0.3f, -0.1f);

        // through the shade, with a look back after every few steps
        Hops(score.Section(64), "Am Em F C Am Em F G F G Em Am Dm G C C")
            .Play(Whistle, "e5 - - c5 e5 - a5 - | g5 - - e5 b4 - . . | a5 - - f5 a5 - c6 - | g5 - - - . . . . | "
                + "e5 - - c5 e5 - a5 - | b5 - - g5 e5 - . . | c6 - - a5 f5 - a5 - | g5 - - - . . . . | "
                + "a5 - f5 - c5 - f5 - | b5 - g5 - d5 - g5 - | g5 - b5 - g5 - e5 - | a5 - - - . . . . | "
                + "f5 - d5 - f5 - a5 - | g5 - f5 - d5 - b4 - | c5 - - - - - . . | " + Rests(1), 0.32f, 0.1f)
            .Play(Marimba, Rests(3) + ". . . . e5 g5 e5 c5 | " + Rests(3) + ". . . . b4 d5 g5 b5 | "
                + Rests(3) + ". . . . c5 e5 a5 c6 | " + Rests(2) + ". . . . . . e5 g5 | c6 . g5 . e5 . c5 . | ", 0.42f, -0.15f, ring: 0.2f);

        // on tiptoe
        return score.Section(32)
            .Play(Marimba, "c4 . e4 . g4 . e4 . | c4 . e4 . g4 a4 g4 . | f4 . a4 . c5 . a4 . | f4 . a4 . c5 d5 c5 . | "
                + "d4 . f4 . a4 . f4 . | a4 . c5 . e5 . c5 . | g4 . b4 . d5 . f5 . | g5 . . . . . . . | ", 0.5f, 0.1f, ring: 0.2f)
            .Play(Pluck, Bars("1.......", "C C F F Dm Am G G", 2), 0.5f, ring: 0.2f)
            .Play(Whistle, Rests(7) + ". . g5 - a5 - b5 - | ", 0.3f)
            .Beat(Block, "..o...x...o.x...", 0.16f, 0.45f)
            .Beat(Shaker, "o.x.o.x.", 0.16f, -0.4f)
            .Finish(Loud, 0.12f, 0.5f);
    }

    /// <summary>
    /// Bass on beats one and three, chords on two and four. The four notes of a chord start 0.006 s
    /// apart, the last one 0.018 s late, and each sounds at 0.3 / √4 = 0.15. The section on tiptoe
    /// doesn't call this: it brings its own bass, block and shaker, so changes here don't reach it.
    /// </summary>
    static Score Hops(Score score, string chords) => score
        .Play(Pluck, Bars("1...3...", chords, 2), 0.5f, ring: 0.2f)
        .Play(Pluck, Bars("..x...x.", chords), 0.3f, -0.3f, strum: 0.006f, ring: 0.06f)
        .Beat(Kick, "x.......x.......", 0.35f)
        .Beat(Snap, "....x.......x..o", 0.3f, 0.1f)
        .Beat(Block, "..o...x...o.x...", 0.14f, 0.45f)
        .Beat(Shaker, "o.x.o.x.", 0.16f, -0.4f);

    /// <summary>A warm evening in the orchard, on wooden bars.</summary>
    static SoundData Crushwick(Score score)
    {
        // Eight whole bars that end at rest on c5, so they can stand both before and after the
        // middle.
        const string tune =
            "e5 . . e5 . d5 c5 . | a5 . . g5 . f5 . . | g5 . . f5 . d5 b4 . | c5 . e5 . g5 . . . | "
            + "e5 . . e5 . g5 e5 . | f5 . . a5 . c6 . . | b5 . a5 . g5 . f5 . | e5 . . . c5 . . . | ";
        // Starts high over Am, and its last bar climbs over G to d6, which leads back into the
        // tune.
        const string middle =
            "c6 . . b5 . a5 . e5 | f5 . . g5 . a5 . . | b5 . . a5 . g5 . d5 | e5 . . f5 . g5 . . | "
            + "c6 . . b5 . a5 . e5 | f5 . . g5 . a5 . c6 | b5 . . . a5 . . . | g5 . a5 . b5 . d6 . | ";

        // The bell doubles the marimba in the middle alone, at less than half its loudness; eight
        // bars of rests on either side keep it in place.
        Orchard(score.Section(96), "C F G C C F G C Am F G C Am F G G C F G C C F G C")
            .Play(Marimba, tune + middle + tune, 0.45f, 0.1f, ring: 0.3f)
            .Play(Bell, Rests(8) + middle + Rests(8), 0.2f, 0.35f, ring: 0.5f);

        // somebody whistles down from a ladder
        Orchard(score.Section(64), "F C G C F C G G Am Em F C F G C C")
            .Play(Whistle, "c6 - - a5 - f5 - . | g5 - - e5 - c5 - . | d5 - - g5 - b5 - . | c6 - - - - - . . | "
                + "a5 - - c6 - a5 - . | g5 - - c6 - g5 - . | b5 - - a5 - g5 - . | d5 - - - - - . . | "
                + "e5 - - a5 - c6 - . | b5 - - g5 - e5 - . | f5 - - a5 - c6 - . | g5 - - - - - . . | "
                + "a5 - - f5 - c5 - . | d5 - - g5 - b4 - . | c5 - - - - - . . | " + Rests(1), 0.3f, 0.1f)
            .Play(Marimba, Rests(3) + ". . . . . . g5 e5 | " + Rests(3) + ". . . . . . b4 d5 | "
                + Rests(3) + ". . . . . . e5 g5 | " + Rests(2) + ". . . . . . g5 e5 | c5 . e5 . g5 . . . | ", 0.42f, -0.2f, ring: 0.3f);

        // baskets are carried home
        return score.Section(32)
            .Play(Marimba, "c5 e5 g5 . . e5 . . | b4 d5 g5 . . d5 . . | a4 c5 e5 . . c5 . . | g4 b4 e5 . . b4 . . | "
                + "a4 c5 f5 . . c5 . . | g4 c5 e5 . . g5 . . | b4 d5 f5 . . d5 . . | g5 . f5 . d5 . b4 . | ", 0.45f, 0.1f, ring: 0.4f)
            .Play(Bell, Rests(1) + ". . . . . . b5 d6 | " + Rests(1) + ". . . . . . g5 b5 | "
                + Rests(1) + ". . . . . . c6 e6 | " + Rests(2), 0.25f, 0.35f, ring: 0.6f)
            .Play(Pluck, Bars("1..3..1.", "C G Am Em F C G G", 2), 0.55f, ring: 0.25f)
            .Beat(Shaker, "xooxooxoxooxooxo", 0.18f, 0.4f)
            .Finish(Loud, 0.15f, 0.6f);
    }

    /// <summary>
    /// The marimba takes the upper two notes of the nearest grip and leaves the root to the bass: C
    /// gives e4 and g4, F gives f4 and a4, G gives d4 and g4. Bass and shaker both count three,
    /// three, two. The last section writes its own bass and shaker, so a change of rhythm must be
    /// made there too.
    /// </summary>
    static Score Orchard(Score score, string chords) => score
        .Play(Marimba, Bars("..bc.bc.", chords), 0.26f, -0.3f, ring: 0.2f)
        .Play(Pluck, Bars("1..3..1.", chords, 2), 0.55f, ring: 0.25f)
        .Beat(Kick, "x.....x.x.......", 0.3f)
        .Beat(Snap, "............x...", 0.3f)
        .Beat(Shaker, "xooxooxoxooxooxo", 0.18f, 0.4f)
        .Beat(Block, "x..x..x...x.x...", 0.12f, -0.5f);

    /// <summary>Feet on the track: drums above all, and horns before the first bend.</summary>
    static SoundData RaceDrums(Score score)
    {
        // Written over the four bars of bass in Feet, twice round. Its even bars fall silent after
        // the fifth step, which leaves room for an answer.
        const string chase =
            "a4 . c5 . e5 . . d5 | . c5 . . a4 . . . | a4 . c5 . f5 . . e5 | . d5 . . b4 . . . | "
            + "a4 . c5 . e5 . . d5 | . c5 . . e5 . . . | f5 . a5 . f5 . c5 . | b4 . d5 . g5 . . . | ";
        // Fits the same bass as the chase, so the two can sound together in the last section.
        const string fanfare =
            "e5 - - - - - c5 - | a4 - - - - - . . | f5 - - - - - c5 - | d5 - - - b4 - - . | "
            + "e5 - - - - - a5 - | g5 - e5 - c5 - . . | f5 - - - a5 - f5 - | g5 - - - d5 - - . | ";

        // Drums and bass alone, for one round of the four bars.
        Feet(score.Section(16));
        // The horn answers in the even bars, mostly from the seventh step, once the chase has
        // paused.
        Feet(score.Section(32))
            .Play(Marimba, chase, 0.4f, 0.2f, ring: 0.15f)
            .Play(Horn, Rests(1) + ". . . . . . e5 - | " + Rests(1) + ". . . . . . d5 - | "
                + Rests(1) + ". . . . . . a4 - | " + Rests(1) + ". . . . g4 - b4 - | ", 0.3f, -0.2f);
        // Now the horn leads, and the marimba fills the two steps that it leaves free in bars two
        // and six.
        Feet(score.Section(32))
            .Play(Horn, fanfare, 0.34f, -0.15f)
            .Play(Marimba, Rests(1) + ". . . . . . c5 e5 | " + Rests(3) + ". . . . . . c5 e5 | " + Rests(2), 0.4f, 0.2f, ring: 0.15f);

        // neck and neck
        Feet(score.Section(32))
            .Play(Marimba, "e5 . . e5 . . e5 . | d5 . . d5 . . c5 . | c5 . . c5 . . c5 . | b4 . . b4 . . d5 . | "
                + "e5 . . e5 . . e5 . | g5 . . g5 . . e5 . | f5 . . f5 . . a5 . | g5 . . . . . . . | ", 0.4f, 0.2f, ring: 0.15f)
            .Play(Horn, Rests(7) + ". . g4 - b4 - d5 - | ", 0.3f, -0.2f);
        // Both melodies at once, each softer than when it led: the horn goes from 0.34 to 0.32,
        // the marimba from 0.4 to 0.32.
        return Feet(score.Section(32))
            .Play(Horn, fanfare, 0.32f, -0.15f)
            .Play(Marimba, chase, 0.32f, 0.2f, ring: 0.15f)
            .Finish(Loud, 0.14f, 0.5f);
    }

    /// <summary>
    /// Takes no chords: the bass is written out in four bars, so a section must be a multiple of 16
    /// beats. Both skins have patterns of two bars, one to each side, and end in a roll that leads
    /// into the next two.
    /// </summary>
    static Score Feet(Score score) => score
        .Play(Pluck, "a3 . a3 a3 . a3 c4 . | a3 . a3 a3 . a3 g3 . | f3 . f3 f3 . f3 a3 . | g3 . g3 g3 . g3 b3 . | ", 0.5f, ring: 0.12f)
        .Beat(Kick, "x...x...x...x.x.", 0.3f)
        .Beat(Skin, "..x..x..x..x..x...x..x..x.xxx.xx", 0.45f, -0.3f)
        .Beat(HighSkin, "x..x..x.x..x..x.x..x..x.....xxxx", 0.4f, 0.3f)
        .Beat(Snare, "....x.......x..o", 0.35f)
        .Beat(Shaker, "xoxoxoxo", 0.2f, 0.4f);
}
