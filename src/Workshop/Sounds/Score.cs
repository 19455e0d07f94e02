namespace KAVRO.Workshop;

/// <summary>
/// Music as written notes, in a circle of sections. A part is a text of equal steps: a note ("e5"), several together
/// ("c4+e4+g4"), "-" to hold the last one, "." for silence; bars end with "|". A text shorter than its section
/// starts again, so a rhythm is written once.
/// </summary>
/// <param name="lilt">Where the second half of a beat begins: with 0.5 a tune marches, with 0.6 it skips.</param>
public sealed class Score(float beatsPerMinute, float lilt = 0.5f)
{
    const int BeatsOfBar = 4;

    /// <summary>Seconds for which a closing chord rings.</summary>
    const float LastRing = 2;

    readonly float beat = 60 / beatsPerMinute;
    readonly NoteRoll roll = new();
    readonly Dictionary<(Func<Glide, float, float[]>, string, float), float[]> sounds = [];
    readonly Dictionary<Func<float[]>, float[]> drums = [];
    Grain hand = new(7);
    int start;
    int beats;

    /// <summary>What follows is played in the next so many beats.</summary>
    public Score Section(int length)
    {
        start += beats;
        beats = length;
        return this;
    }

    /// <summary>So many bars of eight steps in which a part is silent.</summary>
    public static string Rests(int bars) => string.Concat(Enumerable.Repeat(". . . . . . . . | ", bars));

    /// <summary>
    /// One bar for each chord, all in one rhythm: "x" strikes the chord as a small guitar holds it; 1, 2 and 3 play
    /// its notes from the root up, 4 to 6 the same an octave higher; a, b and c play them from the lowest up where a hand
    /// finds them, so that from chord to chord no voice leaps.
    /// </summary>
    public static string Bars(string rhythm, string chords, int octave = 4) => string.Concat(chords.Split(' ').Select(name =>
    {
        var (grip, tones) = known[name];
        var steps = rhythm.Select(c => c switch
        {
            'x' => grip,
            >= '1' and <= '6' => Tone(tones, c - '1', octave),
            >= 'a' and <= 'c' => Near(tones, c - 'a', octave),
            _ => c.ToString(),
        });
        return string.Join(' ', steps) + " | ";
    }));

    static string Tone(string[] tones, int index, int octave)
    {
        const string scale = "cdefgab";
        var tone = tones[index % 3];
        return tone + (octave + index / 3 + (scale.IndexOf(tone[0]) < scale.IndexOf(tones[0][0]) ? 1 : 0));
    }

    static string Near(string[] tones, int index, int octave)
    {
        const string hand = "bcdefga";
        var tone = tones.OrderBy(tone => hand.IndexOf(tone[0])).ElementAt(index);
        return tone + (tone[0] == 'b' ? octave - 1 : octave);
    }

    static readonly Dictionary<string, (string Grip, string[] Tones)> known = new()
    {
        ["C"] = ("g4+c4+e4+c5", ["c", "e", "g"]),
        ["Dm"] = ("a4+d4+f4+a4", ["d", "f", "a"]),
        ["Em"] = ("g4+b3+e4+b4", ["e", "g", "b"]),
        ["E"] = ("g#4+b3+e4+b4", ["e", "g#", "b"]),
        ["F"] = ("a4+c4+f4+a4", ["f", "a", "c"]),
        ["G"] = ("g4+d4+g4+b4", ["g", "b", "d"]),
        ["Am"] = ("a4+c4+e4+a4", ["a", "c", "e"]),
    };

    /// <summary>Adds a part. Steps to a beat; how far a chord's notes lie apart; how long struck notes ring on.</summary>
    /// <param name="closes">Of its last bar it plays only the first beat, and lets it ring.</param>
    public Score Play(Func<Glide, float, float[]> voice, string notes, float loud, float side = 0, int steps = 2, float strum = 0,
        float ring = 0, bool closes = false)
    {
        var tokens = Steps(notes, steps);
        var total = beats * steps;
        for (var i = 0; i < total; i++)
        {
            var token = tokens[i % tokens.Count];
            if (token is "." or "-" || closes && i > total - BeatsOfBar * steps)
                continue;
            var held = 1;
            while (i + held < total && tokens[(i + held) % tokens.Count] == "-")
                held++;
            var seconds = held * beat / steps + (closes && i == total - BeatsOfBar * steps ? LastRing : ring);
            var chord = token.Split('+');
            for (var n = 0; n < chord.Length; n++)
            {
                if (!sounds.TryGetValue((voice, chord[n], seconds), out var sound))
                    sounds[(voice, chord[n], seconds)] = sound = voice(chord[n], seconds);
                // a hand is never quite even
                var even = 1 + 0.08f * hand.Next() + (i % (2 * steps) == 0 ? 0.1f : 0);
                roll.Put(At(i, steps) + n * strum + 0.003f * (1 + hand.Next()), sound, loud * even / MathF.Sqrt(chord.Length), side);
            }
        }
        return this;
    }

    /// <summary>Adds a drum: "x" hits, "o" hits softly, "." rests.</summary>
    public Score Beat(Func<float[]> drum, string rhythm, float loud, float side = 0, int steps = 4, bool closes = false)
    {
        var hits = rhythm.Replace(" ", "").Replace("|", "");
        if (beats * steps % hits.Length != 0)
            throw new FormatException($"{hits.Length} steps don't fill {beats} beats: {rhythm}");
        if (!drums.TryGetValue(drum, out var sound))
            drums[drum] = sound = drum();
        var total = beats * steps;
        for (var i = 0; i < total; i++)
            if (hits[i % hits.Length] is var hit and not '.' && !(closes && i > total - BeatsOfBar * steps))
                roll.Put(At(i, steps) + 0.002f * (1 + hand.Next()), sound, loud * (hit == 'x' ? 1 : 0.45f) * (1 + 0.1f * hand.Next()), side);
        return this;
    }

    float At(int step, int steps)
    {
        var part = step % steps / (float)steps;
        part = part < 0.5f ? part * 2 * lilt : 1 - (1 - part) * 2 * (1 - lilt);
        return (start + step / steps + part) * beat;
    }

    List<string> Steps(string notes, int steps)
    {
        var all = new List<string>();
        var bars = notes.Split('|', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var length = 0;
        foreach (var bar in bars)
        {
            var tokens = bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            length = length == 0 ? tokens.Length : length;
            if (tokens.Length != length)
                throw new FormatException($"A bar of {tokens.Length} steps among bars of {length}: {bar}");
            all.AddRange(tokens);
        }
        if (beats * steps % all.Count != 0)
            throw new FormatException($"{all.Count} steps don't fill {beats} beats: {notes}");
        return all;
    }

    /// <summary>Brings the tune to a loudness in LUFS, in a room that answers for so many seconds.</summary>
    public SoundData Finish(double loud, float room, float answer = 0.8f) => roll.Finish((start + beats) * beat, loud, room, answer);
}
