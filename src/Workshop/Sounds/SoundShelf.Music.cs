using static KAVRO.Workshop.Score;
using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    const string Rest = ". . . . . . . . | ";
    const string Rest4 = Rest + Rest + Rest + Rest;
    const string Rest8 = Rest4 + Rest4;

    /// <summary>In LUFS. An effect is some 5 dB louder.</summary>
    const double Loud = -24;

    /// <summary>What is heard through an open window.</summary>
    const double Outside = -31;

    static void FillMusic()
    {
        Music("background_motivation", 104, 96, Motivation);
        Music("background_sweet", 76, 48, Sweet);
        Music("background_Valorbout", 112, 96, Valorbout);
        Music("background_Bramblit", 126, 96, Bramblit);
        Music("background_Crushwick", 112, 96, Crushwick);
        Music("BackgroundRaceDrums", 140, 128, RaceDrums);
        Music("background_nature", 38, Nature);
    }

    static void Music(string name, float beatsPerMinute, int beats, Func<Score, SoundData> play) =>
        Music(name, beats * 60 / beatsPerMinute, () => play(new Score(beatsPerMinute).Section(beats)));

    static void Music(string name, float seconds, Func<SoundData> play) =>
        clips.Add(name, new(new(name, seconds, play) { Role = SoundRole.Music }));

    static float[] Kick() => Thud(52, 0.22f);
    static float[] Tom() => Thud(92, 0.3f);
    static float[] HighTom() => Thud(130, 0.2f);
    static float[] Shaker() => Hiss(0.07f, 7500, Swell(0.025f, 0.07f), 0.8f);
    static float[] Snare() => Hiss(0.16f, 2400, Hit(0.001f, 0.15f), 1.6f);
    static float[] Block() => Marimba("g5", 0.09f);

    static float[] Snap() => Hiss(0.09f, 1900, Hit(0.001f, 0.085f), 0.6f);

    /// <summary>A small guitar and somebody who whistles while tidying up.</summary>
    static SoundData Motivation(Score score)
    {
        const string chords = "C G Am F C G F G F C Dm Am F C Dm G C G Am F C F G C";
        const string tune =
            "e5 - g5 . a5 g5 e5 . | d5 - - . e5 d5 b4 . | c5 - e5 . g5 e5 c5 . | a4 - - - . . c5 d5 | ";
        return score
            .Play(Pluck, Bars("x.xx.xx.", chords), 0.3f, -0.25f, strum: 0.011f, ring: 0.35f)
            .Play(Pluck, Bars("1...3.1.", chords, 2), 0.65f, ring: 0.5f)
            .Play(Whistle, tune
                + "e5 - g5 . a5 g5 e5 . | d5 - g5 - - . b4 d5 | c5 - a4 . c5 - f5 . | e5 d5 b4 - d5 - - . | "
                + Rest8 + tune
                + "e5 - g5 . c6 - g5 . | a5 - f5 . a5 g5 f5 . | g5 - d5 . e5 f5 d5 . | c5 - - - . . . . |", 0.4f, 0.2f)
            .Play(Bell, Rest8
                + "a5 . . . f5 . c5 . | g5 . . . e5 . c5 . | f5 . a5 . f5 . d5 . | e5 . . . . . . . | "
                + "a5 . . . c6 . a5 . | g5 . . . e5 . g5 . | f5 . e5 . d5 . a4 . | d5 . . . . g5 b5 d6 | "
                + "e6 . . . . . . . | . . . . . . . . | c6 . . . . . . . | . . . . a5 . c6 . | "
                + "e6 . . . . . . . | f6 . . . . . . . | d6 . . . b5 . . . | c6 . g5 . e5 . c5 . |", 0.32f, 0.35f, ring: 0.8f)
            .Beat(Kick, "x.......x.....o.", 0.5f)
            .Beat(Snap, "....x.......x...", 0.5f, 0.15f)
            .Beat(Shaker, "o.x.o.x.o.x.o.xo", 0.2f, -0.4f)
            .Finish(Loud, 0.16f);
    }

    /// <summary>A music box on the night table.</summary>
    static SoundData Sweet(Score score)
    {
        const string chords = "C Am F G C Am Dm G F C Dm Am F C G C";
        return score
            .Play(Bell, "g5 - - - e5 - | c6 - - - a5 - | a5 - g5 - f5 - | g5 - - - - - | g5 - - - e5 - | c6 - - - a5 - | f5 - a5 - f5 - | d5 - - - - - | "
                + "c6 - - - a5 - | g5 - - - e5 - | f5 - e5 - d5 - | e5 - - - c5 - | c6 - - - a5 - | g5 - e5 - c5 - | d5 - f5 - b4 - | c5 - - - - - |",
                0.55f, 0.15f, ring: 1.4f)
            .Play(Bell, Bars("1.2.3.", chords), 0.28f, -0.25f, ring: 1)
            .Play(Strings, Bars("1-----", chords, 3), 0.4f, -0.4f, ring: 0.5f)
            .Play(Strings, Bars("3-----", chords, 3), 0.3f, 0.4f, ring: 0.5f)
            .Finish(Loud, 0.3f, 1.4f);
    }

    /// <summary>Tin soldiers march out: drums, horns, and a bass that never stands still.</summary>
    static SoundData Valorbout(Score score)
    {
        const string chords = "Am F C G Am F G E Am Am F F G G Am E Am F C G Am F G Am";
        const string call =
            "a4 - - e4 a4 - b4 - | c5 - - b4 a4 - - . | g4 - - e4 g4 - a4 - | b4 - - - d5 - b4 . | "
            + "c5 - - a4 c5 - d5 - | e5 - - d5 c5 - a4 . | ";
        return score
            .Play(Horn, call + "b4 - - c5 d5 - b4 - | b4 - - - g#4 - - . | " + Rest4
                + ". . . . d5 - b4 - | g4 - - - - - . . | . . . . e5 - c5 - | b4 - - - g#4 - b4 - | "
                + call + "d5 - - c5 b4 - g4 - | a4 - - - - - . . |", 0.42f, 0.15f)
            .Play(Horn, Rest8 + "a3 - - - e4 - - . | a3 - - - e4 - - . | f3 - - - c4 - - . | f3 - - - c4 - - . | " + Rest4
                + Bars("2---3--.", "Am F C G Am F G Am", 3), 0.3f, -0.3f)
            .Play(Pluck, Bars("11.11.31", chords, 2), 0.8f, ring: 0.2f)
            .Play(Strings, Bars("1-------", chords, 3), 0.35f, -0.4f, ring: 0.2f)
            .Play(Strings, Bars("2-------", chords, 4), 0.22f, 0.4f, ring: 0.2f)
            .Beat(Kick, "x.....x.x.......", 0.6f)
            .Beat(Tom, "x..x..x...x.x...x..x..x...x.xxxx", 0.4f, -0.2f)
            .Beat(Snare, "....x..o....x.oo....x..o....xoxo", 0.4f, 0.1f)
            .Finish(Loud, 0.2f);
    }

    /// <summary>Hop over a bush, hop over a stone.</summary>
    static SoundData Bramblit(Score score)
    {
        const string chords = "C C F C C Am Dm G F F C C Dm Dm G G C C F C C Am G C";
        const string tune =
            "g5 . e5 . g5 a5 g5 . | e5 . c5 . e5 . . . | a5 . f5 . a5 c6 a5 . | g5 . e5 . g5 . . . | "
            + "g5 . e5 . g5 a5 g5 . | e5 . a4 . c5 e5 . . | ";
        const string middle =
            "f5 . f5 g5 a5 . c6 . | a5 - - . f5 . . . | e5 . e5 f5 g5 . c6 . | g5 - - . e5 . . . | "
            + "d5 . d5 e5 f5 . a5 . | f5 - - . d5 . . . | g5 . a5 . b5 . a5 . | g5 f5 e5 d5 b4 . g4 . | ";
        const string end = "f5 . e5 . d5 . b4 . | c5 . g4 . c5 . . . |";
        return score
            .Play(Marimba, tune + "f5 e5 d5 . f5 . a5 . | g5 . f5 . d5 . b4 . | " + Rest8 + tune + end, 0.5f, 0.15f, ring: 0.2f)
            .Play(Whistle, Rest8 + middle + tune + end, 0.3f, -0.1f)
            .Play(Pluck, Bars("1...3...", chords, 2), 0.6f, ring: 0.2f)
            .Play(Pluck, Bars("..x...x.", chords), 0.3f, -0.3f, strum: 0.006f, ring: 0.06f)
            .Beat(Kick, "x.......x.......", 0.45f)
            .Beat(Snap, "....x.......x..o", 0.3f, 0.1f)
            .Beat(Block, "..o...x...o.x...", 0.16f, 0.45f)
            .Beat(Shaker, "o.x.o.x.", 0.18f, -0.4f)
            .Finish(Loud, 0.12f, 0.5f);
    }

    /// <summary>A warm evening in the orchard, on wooden bars.</summary>
    static SoundData Crushwick(Score score)
    {
        const string chords = "C F G C C F G C Am F G C Am F G G C F G C C F G C";
        const string tune =
            "e5 . . e5 . d5 c5 . | a5 . . g5 . f5 . . | g5 . . f5 . d5 b4 . | c5 . e5 . g5 . . . | "
            + "e5 . . e5 . g5 e5 . | f5 . . a5 . c6 . . | b5 . a5 . g5 . f5 . | e5 . . . c5 . . . | ";
        const string middle =
            "c6 . . b5 . a5 . e5 | f5 . . g5 . a5 . . | b5 . . a5 . g5 . d5 | e5 . . f5 . g5 . . | "
            + "c6 . . b5 . a5 . e5 | f5 . . g5 . a5 . c6 | b5 . . . a5 . . . | g5 . a5 . b5 . d6 . | ";
        return score
            .Play(Marimba, tune + middle + tune, 0.55f, 0.1f, ring: 0.3f)
            .Play(Bell, Rest8 + middle + Rest8, 0.22f, 0.35f, ring: 0.5f)
            .Play(Marimba, Bars("..23.23.", chords), 0.3f, -0.3f, ring: 0.2f)
            .Play(Pluck, Bars("1..3..1.", chords, 2), 0.6f, ring: 0.25f)
            .Beat(Kick, "x.....x.x.......", 0.4f)
            .Beat(Snap, "............x...", 0.45f)
            .Beat(Shaker, "xooxooxoxooxooxo", 0.2f, 0.4f)
            .Beat(Block, "x..x..x...x.x...", 0.14f, -0.5f)
            .Finish(Loud, 0.15f, 0.6f);
    }

    /// <summary>Feet on the track: drums above all.</summary>
    static SoundData RaceDrums(Score score)
    {
        const string bass = "a2 . a2 a2 . a2 c3 . | a2 . a2 a2 . a2 g2 . | f2 . f2 f2 . f2 a2 . | g2 . g2 g2 . g2 b2 . | ";
        return score
            .Play(Pluck, bass, 0.95f, ring: 0.12f)
            .Play(Marimba, Rest8 + "a4 . c5 . e5 . . d5 | . c5 . . a4 . . . | a4 . c5 . f5 . . e5 | . d5 . . b4 . . . | "
                + "a4 . c5 . e5 . . d5 | . c5 . . e5 . . . | f5 . e5 . c5 . a4 . | b4 . d5 . g5 . . . | ", 0.4f, 0.2f, ring: 0.15f)
            .Play(Horn, Rest8 + Rest8 + Rest8 + "a4 - - - - - e4 - | g4 - - - - - . . | f4 - - - - - a4 - | g4 - - - b4 - - . | "
                + "a4 - - - - - c5 - | e5 - - - - - . . | f5 - - - e5 - c5 - | d5 - - - b4 - - . |", 0.28f, -0.2f)
            .Beat(Kick, "x...x...x...x.x.", 0.7f)
            .Beat(Tom, "..x..x..x..x..x...x..x..x.xxx.xx", 0.5f, -0.3f)
            .Beat(HighTom, "x..x..x.x..x..x.x..x..x.....xxxx", 0.35f, 0.3f)
            .Beat(Snare, "....x.......x..o", 0.3f)
            .Beat(Shaker, "xoxoxoxo", 0.22f, 0.4f)
            .Finish(Loud, 0.14f, 0.5f);
    }

    /// <summary>An open window: wind in the leaves, and birds that call and answer.</summary>
    static SoundData Nature()
    {
        const float length = 38;
        var tape = new NoteRoll();
        var chance = new Grain(11);
        for (var gust = 0; gust < 8; gust++)
        {
            var seconds = 9 + 2 * chance.Next();
            var pitch = 520 + 160 * chance.Next();
            Glide sway = [(0, pitch), (seconds / 2, pitch * 1.5f), (seconds, pitch)];
            tape.Put(gust * length / 8, Hiss(seconds, sway, Swell(seconds / 2, seconds), 0.9f), 0.1f, 0.6f * chance.Next());
            tape.Put(gust * length / 8 + 1, Crackle(seconds - 2, 5200, Swell(seconds / 3, seconds - 2), 90, 0.7f), 0.035f, 0.6f * chance.Next());
        }
        // four birds, each with a place and a song of its own
        float[][] songs = [Chirp(3100, 4, 0.13f), Chirp(4300, 7, 0.075f), Chirp(2500, 2, 0.24f), Chirp(3700, 3, 0.1f)];
        for (var at = 0.8f; at < length - 1; at += 1.7f + 1.1f * chance.Next())
        {
            var bird = (int)((chance.Next() + 1) * 1.999f);
            tape.Put(at, songs[bird], 0.16f + 0.06f * chance.Next(), -0.75f + 0.5f * bird);
        }
        return tape.Finish(length, Outside, 0.5f, 1.6f);
    }

    static float[] Chirp(float pitch, int notes, float step)
    {
        var song = new float[Samples(notes * step + 0.1f)];
        for (var i = 0; i < notes; i++)
        {
            var top = pitch * (1 + 0.12f * (i * 5 % 3));
            var note = Tone(step * 0.8f, [(0, top * 0.82f), (step * 0.25f, top), (step * 0.8f, top * 0.7f)], Swell(step * 0.25f, step * 0.8f));
            note.CopyTo(song, Samples(i * step));
        }
        return song;
    }
}
