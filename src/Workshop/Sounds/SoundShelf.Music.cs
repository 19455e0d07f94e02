using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    /// <summary>In LUFS. An effect is some 5 dB louder.</summary>
    const double Loud = -23.5;

    /// <summary>A lullaby.</summary>
    const double Soft = -26;

    /// <summary>What is heard through an open window.</summary>
    const double Outside = -31;

    const float NatureLength = 97;

    /// <summary>Where such tunes have the second half of a beat.</summary>
    const float Skipping = 0.57f;

    static void FillMusic()
    {
        Music("background_motivation", 96, 448, Motivation, Skipping);
        Music("background_sweet", 76, 129, Sweet);
        Music("background_islands", 80, 152, Islands);
        Music("background_Valorbout", 112, 224, Valorbout);
        Music("background_Bramblit", 126, 192, Bramblit, Skipping);
        Music("background_Crushwick", 112, 192, Crushwick);
        Music("BackgroundRaceDrums", 140, 144, RaceDrums);
        Music("background_nature", NatureLength, Nature);
    }

    static void Music(string name, float beatsPerMinute, int beats, Func<Score, SoundData> play, float lilt = 0.5f) =>
        Music(name, beats * 60 / beatsPerMinute, () => play(new(beatsPerMinute, lilt)));

    static void Music(string name, float seconds, Func<SoundData> play) =>
        clips.Add(name, new(new(name, seconds, play) { Role = SoundRole.Music }));

    static float[] Kick() => Thud(52, 0.22f);
    static float[] Tom() => Thud(92, 0.3f);

    // with the stick's noise on them, which small speakers can play
    static float[] Skin() => Skin(165);
    static float[] HighSkin() => Skin(220);
    static float[] Skin(float pitch) => Sum(Thud(pitch, 0.2f), Hiss(0.08f, pitch * 5, Hit(0.001f, 0.075f) * 0.5f, 0.8f));

    static float[] Shaker() => Hiss(0.07f, 7500, Swell(0.025f, 0.07f), 0.8f);
    static float[] Snare() => Hiss(0.16f, 2400, Hit(0.001f, 0.15f), 1.6f);
    static float[] Block() => Marimba("g5", 0.09f);

    static float[] Snap() => Hiss(0.09f, 1900, Hit(0.001f, 0.085f), 0.6f);

    /// <summary>An open window: wind in the leaves, and birds that call and answer.</summary>
    static SoundData Nature()
    {
        var roll = new NoteRoll();
        var chance = new Grain(11);
        // no two gusts follow each other alike, though there are only two, and leaves for each
        float[][] gusts = [Gust(7.5f, 560), Gust(9, 420)];
        float[][] leaves = [Leaves(5), Leaves(6.5f)];
        for (var (at, gust) = (0f, 0); at < NatureLength - 3; at += 3.6f + chance.Next(), gust++)
        {
            roll.Put(at, gusts[gust % 2], 0.1f + 0.03f * chance.Next(), 0.6f * chance.Next());
            roll.Put(at + 1 + chance.Next(), leaves[gust / 2 % 2], 0.035f + 0.01f * chance.Next(), 0.6f * chance.Next());
        }
        // five birds, each with a place and a song of its own
        float[][] songs = [Chirp(3100, 4, 0.13f), Chirp(4300, 7, 0.075f), Chirp(2500, 2, 0.24f), Chirp(3700, 3, 0.1f), Chirp(2900, 5, 0.17f)];
        for (var at = 0.8f; at < NatureLength - 2; at += 2.3f + 1.6f * chance.Next())
        {
            var bird = (int)((chance.Next() + 1) * 2.499f);
            roll.Put(at, songs[bird], 0.16f + 0.06f * chance.Next(), -0.8f + 0.4f * bird);
            // now and then one calls again from where it is
            if (chance.Next() > 0.4f)
                roll.Put(at + 1.1f, songs[bird], 0.11f, -0.8f + 0.4f * bird);
        }
        return roll.Finish(NatureLength, Outside, 0.5f, 1.6f);
    }

    static float[] Gust(float seconds, float pitch) =>
        Hiss(seconds, [(0, pitch), (seconds / 2, pitch * 1.5f), (seconds, pitch)], Swell(seconds / 2, seconds), 0.9f);

    static float[] Leaves(float seconds) => Crackle(seconds, 5200, Swell(seconds / 3, seconds), 90, 0.7f);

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
