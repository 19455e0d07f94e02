/*
 * Three pieces of background music are written here as text, one bar between upright strokes and
 * one note, hold or rest per step. FillMusic passes Motivation, Sweet and Islands on to be played,
 * each with a new Score. A piece opens section after section in playing order, lets Strummed,
 * Picked, Cradle or Waves lay the accompaniment from a row of chords, then plays its tunes over
 * it, and Finish turns the score into sound. The beats of a piece's sections add up to the count
 * FillMusic gives for it, so a section can't change length without that number.
 */
using static KAVRO.Workshop.Score;
using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    /// <summary>
    /// A small guitar, and somebody who whistles while tidying up. Between the verses he looks out of the window, and only
    /// the birds are heard.
    /// </summary>
    static SoundData Motivation(Score score)
    {
        // Four bars of eight steps, made to fit the chords C G Am F. They come twice in the first
        // verse, and both times those chords lie beneath. The trailing stroke and space let the
        // next bars be joined on directly.
        const string call =
            "e5 - g5 . a5 g5 e5 . | d5 - - . e5 d5 b4 . | c5 - e5 . g5 e5 c5 . | a4 - - - . . c5 d5 | ";
        // The four bars that bring the tune to rest, over C F G C. They end the first verse and
        // the last one, so a changed note is heard in both places and must suit both
        // accompaniments.
        const string home =
            "e5 - g5 . c6 - g5 . | a5 - f5 . a5 g5 f5 . | g5 - d5 . e5 f5 d5 . | c5 - - - . . . . | ";

        // he whistles, and a little bell nods
        Strummed(score.Section(64), "C G Am F C G F G C G Am F C F G C")
            .Play(Whistle, call
                + "e5 - g5 . a5 g5 e5 . | d5 - g5 - - . b4 d5 | c5 - a4 . c5 - f5 . | e5 d5 b4 - d5 - - . | "
                + call + home, 0.32f, 0.2f)
            .Play(Bell, Rests(3) + ". . f5 . a5 . . . | " + Rests(3) + ". . . . . . g5 b5 | "
                + Rests(3) + ". . f5 . a5 . . . | " + Rests(3) + ". . e5 . g5 . c6 . | ", 0.3f, 0.4f, ring: 0.8f);
        // Eight beats with no notes written into them, 5 seconds at 96 beats a minute. The call
        // stands alone because opening a section moves the score on, and the pause counts towards
        // the length of the piece.
        score.Section(8);

        // the bell tells of something; he agrees, softly
        Picked(score.Section(64), "F C Dm Am F C Dm G Am Em F C Dm F G G")
            .Play(Bell, "a5 . . . c6 . a5 . | g5 . . . e5 . . . | f5 . . . a5 . f5 . | e5 . . . . . . . | "
                + "a5 . . . c6 . d6 . | c6 . . . g5 . . . | f5 . g5 . a5 . f5 . | g5 . . . . . . . | "
                + "c6 . . b5 . . a5 . | g5 . . b5 . . . . | a5 . . g5 . . f5 . | e5 . g5 . . . . . | "
                + ". . f5 . a5 . d6 . | c6 . . . a5 . f5 . | b5 . a5 . g5 . d5 . | g5 . . . . . . . | ", 0.5f, 0.3f, ring: 0.8f)
            .Play(Whistle, Rests(3) + ". . . . e5 - c5 - | " + Rests(3) + ". . . . b4 - d5 - | "
                + Rests(3) + ". . . . . . c5 - | " + Rests(3) + ". . d5 - b4 - - - | ", 0.22f, -0.1f);

        // wooden bars take up his tune, and he answers them
        Strummed(score.Section(32), "C G Am F C F G C", "x.x...x.")
            .Play(Marimba, "e5 . g5 . a5 g5 . e5 | d5 . . . . . . . | c5 . e5 . g5 e5 . c5 | a4 . . . . . . . | "
                + "e5 . g5 . a5 g5 . e5 | f5 . a5 . c6 a5 . f5 | g5 . f5 . d5 . b4 . | c5 . . . . . . . | ", 0.5f, 0.25f, ring: 0.3f)
            .Play(Whistle, Rests(1) + ". . b5 - a5 - g5 - | " + Rests(1) + ". . c6 - a5 - f5 - | "
                + Rests(3) + ". . e5 - g5 - c6 - | ", 0.24f, -0.1f);
        // Twice the usual pause, 10 seconds, before the accompaniment thins out.
        score.Section(16);

        // the guitar alone with its thoughts
        score.Section(64)
            .Play(Pluck, "a4 . . c5 . . e5 . | f5 . . e5 . . c5 . | e5 . d5 . . . c5 . | d5 . . . . . . . | "
                + "a4 . . c5 . . e5 . | a5 . . g5 f5 . e5 . | g5 . . . e5 . c5 . | d5 . . . b4 . . . | "
                + ". . c5 . f5 . a5 . | b5 . . . a5 . g5 . | g5 . . e5 . . b4 . | c5 . . . e5 . . . | "
                + "f5 . e5 . c5 . a4 . | b4 . . d5 . . g5 . | e5 . . . d5 . . . | c5 . . . . . . . | ", 0.55f, 0.1f, ring: 1)
            .Play(Pluck, Bars("1.......", thoughts, 2), 0.5f, ring: 1)
            .Play(Strings, Bars("a-------", thoughts, 3), 0.07f, -0.5f, ring: 0.4f)
            .Play(Strings, Bars("c-------", thoughts, 3), 0.06f, 0.5f, ring: 0.4f)
            .Play(Bell, Rests(3) + ". . . . g5 . b5 . | " + Rests(3) + ". . . . . . g5 . | "
                + Rests(3) + ". . . . . . a5 c6 | " + Rests(3) + ". . e5 . g5 . c6 . | ", 0.25f, 0.4f, ring: 0.8f);
        // The dance after this pause has its own strumming, "x..x..x.", which groups the eight
        // steps as 3, 3 and 2.
        score.Section(8);

        // a little dance: who whistles and who hammers take turns
        Strummed(score.Section(64), "F G C Am F G C C F G Em Am Dm G C C", "x..x..x.", closes: false)
            .Play(Whistle, "a5 - - g5 f5 - a5 - | g5 - - f5 d5 - . . | e5 - g5 - c6 - . . | " + Rests(1)
                + "a5 - - g5 f5 - a5 - | b5 - - a5 g5 - . . | c6 - - - g5 - - . | " + Rests(1)
                + "a5 - c6 - a5 - f5 - | b5 - d6 - b5 - g5 - | g5 - b5 - g5 - e5 - | a5 - - - e5 - . . | "
                + "f5 - - e5 d5 - f5 - | g5 - - f5 d5 - b4 - | c5 - - - - - . . | " + Rests(1), 0.3f, 0.15f)
            .Play(Marimba, Rests(1) + ". . . . . . b4 d5 | . . . . . . e5 g5 | a5 . e5 . c5 . e5 . | "
                + Rests(1) + ". . . . . . d5 g5 | . . . . . . . . | e5 . g5 . c5 . . . | "
                + Rests(3) + ". . . . . . c5 e5 | " + Rests(2) + ". . . . e5 . g5 . | c6 . . . . . . . | ", 0.45f, -0.25f, ring: 0.3f);

        // The next verse is built without Strummed, since its bass and its softer strokes have
        // patterns of their own.
        score.Section(8);

        // guitar and wooden bars at one table: one asks, the other turns it round, and at last they say it together
        score.Section(64)
            .Play(Pluck, "g4 . c5 . e5 . d5 c5 | a4 . . . . . . . | a4 . d5 . f5 . d5 . | b4 . . . . . . . | "
                + "g4 . c5 . e5 . g5 e5 | c5 . . . . . . . | a4 . c5 . f5 . . . | d5 . b4 . g4 . . . | "
                + "b4 . . . . . . . | . . . . c5 . d5 e5 | d5 . . . . . . . | . . . . d5 . b4 d5 | "
                + "f5 . e5 . d5 . c5 . | b4 . d5 . g5 . . . | e5 . . d5 . . b4 . | c5 . . . . . . . | ", 0.5f, -0.2f, ring: 0.5f)
            .Play(Marimba, Rests(1) + ". . e5 . c6 . b5 a5 | " + Rests(1) + ". . d5 . b5 . a5 g5 | "
                + Rests(1) + ". . a5 . e5 . a5 c6 | . . . . . . a5 c6 | b5 . g5 . d5 . . . | "
                + "g5 . . b5 . . g5 . | a5 . . e5 . . . . | f5 . . a5 . . f5 . | g5 . . d5 . . . . | "
                + "a5 . g5 . f5 . e5 . | d5 . g5 . b5 . . . | g5 . . f5 . . d5 . | e5 . . . . . . . | ", 0.48f, 0.25f, ring: 0.3f)
            .Play(Pluck, Bars("1.....3.", table, 2), 0.55f, ring: 0.6f, closes: true)
            .Play(Pluck, Bars("..x...x.", table), 0.18f, -0.25f, strum: 0.011f, ring: 0.2f, closes: true)
            .Beat(Snap, "....x.......x...", 0.2f, 0.15f, closes: true)
            .Beat(Shaker, "o.x.o.x.o.x.o.xo", 0.12f, -0.4f, closes: true);

        // half asleep he whistles the bell's tale, and it ends as his own
        Picked(score.Section(32), "F C Dm Am C F G C", closes: true)
            .Play(Whistle, "a5 - - - c6 - a5 - | g5 - - - e5 - - . | f5 - - - a5 - f5 - | e5 - - - - . . . | " + home, 0.27f, 0.2f)
            .Play(Bell, "f5 . . . . . . . | c6 . . . . . . . | d6 . . . . . . . | . . . . c6 . a5 . | "
                + "g5 . . . . . . . | c6 . . . . . . . | b5 . . . . . . . | . . g5 . e5 . c5 . | ", 0.3f, 0.4f, ring: 1.2f);
        // The last 24 beats stay unwritten, 15 seconds for the final notes to fade. With them the
        // sections come to 64 + 8 + 64 + 32 + 16 + 64 + 8 + 64 + 8 + 64 + 32 + 24 = 448 beats, the
        // number given in FillMusic, or 280 seconds.
        return score.Section(24).Finish(Loud, 0.16f);
    }

    /// <summary>
    /// Sixteen chords for 64 beats, four beats each. The bass and both string parts of the lonely
    /// guitar verse read this one row, so they change chord together.
    /// </summary>
    const string thoughts = "Am F C G Am F C G F G Em Am F G C C";
    /// <summary>
    /// Also sixteen chords, shared by the bass and the strokes of the verse for guitar and wooden
    /// bars.
    /// </summary>
    const string table = "C Am Dm G C Am F G Em Am Dm G F G G C";

    /// <summary>
    /// Lays strokes, bass and three kinds of percussion into the section it is given, and returns
    /// the score so that the caller can chain the tune. The chords must fill the section: 64 beats
    /// take sixteen, 32 take eight. All five parts get the same closes, which is true unless the
    /// caller says otherwise.
    /// </summary>
    static Score Strummed(Score score, string chords, string rhythm = "x.xx.xx.", bool closes = true) => score
        .Play(Pluck, Bars(rhythm, chords), 0.3f, -0.25f, strum: 0.011f, ring: 0.35f, closes: closes)
        .Play(Pluck, Bars("1...3.1.", chords, 2), 0.6f, ring: 0.5f, closes: closes)
        .Beat(Kick, "x.......x.....o.", 0.35f, closes: closes)
        .Beat(Snap, "....x.......x...", 0.3f, 0.15f, closes: closes)
        .Beat(Shaker, "o.x.o.x.o.x.o.xo", 0.16f, -0.4f, closes: closes);

    /// <summary>
    /// The quieter accompaniment: broken chords over one bass note a bar, without percussion. Mind
    /// that closes is false by default here and true in Strummed; only the last verse of Motivation
    /// turns it on.
    /// </summary>
    static Score Picked(Score score, string chords, bool closes = false) => score
        .Play(Pluck, Bars("a.b.c.b.", chords), 0.28f, -0.25f, ring: 0.6f, closes: closes)
        .Play(Pluck, Bars("1.......", chords, 2), 0.55f, ring: 1, closes: closes);

    /// <summary>A music box on the night table. A flute hums along, and at last the box runs down.</summary>
    static SoundData Sweet(Score score)
    {
        // One chord for each bar of three beats, so sixteen chords fill 48 beats and the eight in
        // the last row fill 24.
        const string first = "C Am F G C Am Dm G F C Dm Am F C G C";
        const string second = "Am Em F C Dm Am F G Am Em F C F C G C";
        const string last = "F C G Am F C G C";
        // A bar here has six steps, not eight, so the silent bars are spelled out with six dots.
        // Three of them joined make the longer wait between the bell's answers.
        const string rest = ". . . . . . | ";
        const string rests = rest + rest + rest;

        // What the chain returns can be dropped, because the notes stay in the score that the
        // later sections go on with.
        Cradle(score.Section(48), first)
            .Play(Bell, "g5 - - - e5 - | c6 - - - a5 - | a5 - g5 - f5 - | g5 - - - - - | g5 - - - e5 - | c6 - - - a5 - | f5 - a5 - f5 - | d5 - - - - - | "
                + "c6 - - - a5 - | g5 - - - e5 - | f5 - e5 - d5 - | e5 - - - c5 - | c6 - - - a5 - | g5 - e5 - c5 - | d5 - f5 - b4 - | c5 - - - - - | ",
                0.5f, 0.15f, ring: 1);

        // The bell plays only in bars 2, 4, 8, 12 and 16, mostly while the flute holds or ends a
        // long note.
        Cradle(score.Section(48), second)
            .Play(Whistle, "e5 - - - c5 - | b4 - - - - . | c5 - - - a4 - | g4 - - - - . | a4 - d5 - f5 - | e5 - - - c5 - | a4 - c5 - f5 - | d5 - - - - . | "
                + "e5 - - - c5 - | b4 - - - e5 - | f5 - - - c5 - | e5 - - - - . | a4 - c5 - f5 - | e5 - - - g4 - | d5 - b4 - d5 - | c5 - - - - . | ",
                0.22f, 0.1f)
            .Play(Bell, rest + ". . . . g5 b5 | " + rest + ". . . . e5 g5 | " + rests + ". . . . b5 d6 | "
                + rests + ". . . . g5 c6 | " + rests + ". . e5 . g5 . | ", 0.35f, 0.3f, ring: 1);

        // Nine empty beats, three bars, follow the last verse. They bring the sum to 48 + 48 + 24
        // + 9 = 129, as FillMusic has it.
        return Cradle(score.Section(24), last)
            .Play(Bell, "a5 - - - c6 - | g5 - - - - - | b5 - - - g5 - | e5 - - - - - | a5 - - - f5 - | e5 - - - g5 - | d5 - - - b4 - | c5 - - - - - | ",
                0.45f, 0.15f, ring: 1)
            .Section(9)
            .Finish(Soft, 0.3f, 1.4f);
    }

    /// <summary>
    /// Every pattern has six steps, half a beat each, so this fits only music with three beats to
    /// the bar.
    /// </summary>
    static Score Cradle(Score score, string chords) => score
        .Play(Bell, Bars("a.b.c.", chords), 0.26f, -0.25f, ring: 0.6f)
        .Play(Strings, Bars("1-----", chords, 3), 0.13f, -0.4f, ring: 0.3f)
        .Play(Strings, Bars("b-----", chords), 0.1f, 0.4f, ring: 0.3f);

    /// <summary>Warm sand and nothing to do: a flute over wooden bars, and long looks at the sea.</summary>
    static SoundData Islands(Score score)
    {
        // Both rows have sixteen chords, four beats each, to fill a section of 64.
        const string first = "C Em F C Dm Am F G C Em F C F G C C";
        const string second = "Am F C G Am F G G F G Em Am F G C C";

        // The bell answers in the gaps: in bars 4, 6, 8, 10 and 12 its two notes fall on the last
        // two steps, where the flute has dots, and in bar 16 the flute is silent. If a bar of one
        // tune moves, the other has to move with it.
        Waves(score.Section(64), first)
            .Play(Whistle, "g5 - - - e5 - - - | g5 - b5 - - - . . | a5 - - - f5 - g5 - | e5 - - - - - . . | "
                + "f5 - - - a5 - f5 - | e5 - - - c5 - . . | a4 - c5 - f5 - a5 - | g5 - - - - - . . | "
                + "g5 - - - c6 - - - | b5 - g5 - - - . . | a5 - - - c6 - a5 - | g5 - - - - - . . | "
                + "f5 - - - a5 - f5 - | d5 - - - g5 - b4 - | c5 - - - - - - . | " + Rests(1), 0.3f, 0.15f)
            .Play(Bell, Rests(3) + ". . . . . . g5 c6 | " + Rests(1) + ". . . . . . a5 c6 | " + Rests(1) + ". . . . . . b5 d6 | "
                + Rests(1) + ". . . . . . e5 g5 | " + Rests(1) + ". . . . . . e5 g5 | " + Rests(3) + "e6 . c6 . g5 . . . | ",
                0.3f, 0.4f, ring: 1);
        score.Section(8);

        // Now the wooden bars lead. The flute enters only in bars 4, 8, 12 and 16, where they
        // strike one note and leave the rest of the bar free.
        Waves(score.Section(64), second)
            .Play(Marimba, "a4 . . e5 . . c5 . | c5 . . a4 . . f5 . | e5 . . g5 . . e5 . | d5 . . . . . . . | "
                + "a4 . . e5 . . a5 . | a5 . . f5 . . c5 . | d5 . . b4 . . d5 . | g5 . . . . . . . | "
                + "f5 . . a5 . . f5 . | g5 . . b5 . . g5 . | e5 . . g5 . . b5 . | a5 . . . . . . . | "
                + "a5 . . f5 . . c5 . | b4 . . d5 . . g5 . | e5 . . c5 . . g4 . | c5 . . . . . . . | ", 0.5f, 0.2f, ring: 0.6f)
            .Play(Whistle, Rests(3) + ". . . . b4 - d5 - | " + Rests(3) + ". . . . d5 - b4 - | "
                + Rests(3) + ". . . . e5 - c5 - | " + Rests(3) + ". . . . e5 - g5 - | ", 0.2f, -0.1f);
        // Sixteen empty beats, 12 seconds at 80 a minute, let the end die away and complete 64 + 8
        // + 64 + 16 = 152.
        return score.Section(16).Finish(Loud, 0.25f, 1.2f);
    }

    /// <summary>
    /// Broken chords and bass above two faint string parts that sit at opposite places, -0.5 and
    /// 0.5. Each pattern is eight steps, one bar for one chord.
    /// </summary>
    static Score Waves(Score score, string chords) => score
        .Play(Marimba, Bars("a.c.b.c.", chords), 0.26f, -0.3f, ring: 0.4f, closes: true)
        .Play(Pluck, Bars("1.....1.", chords, 2), 0.5f, ring: 0.8f, closes: true)
        .Play(Strings, Bars("1-------", chords, 3), 0.06f, -0.5f, ring: 0.4f)
        .Play(Strings, Bars("2-------", chords), 0.05f, 0.5f, ring: 0.4f);
}
