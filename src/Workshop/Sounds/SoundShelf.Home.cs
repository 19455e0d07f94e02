using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    static void FillHome()
    {
        // a lid pops off, and something good is inside
        Notes("box_open", 1.4f, t => t
            .Put(0, Hiss(0.09f, [(0, 500), (0.09f, 1500)], Swell(0.07f, 0.09f), 0.5f), 0.4f)
            .Put(0.08f, Thud(140, 0.16f)).Put(0.08f, Drop(300, 0.07f), 0.6f)
            .Put(0.2f, Bell("c5", 0.8f), 0.5f).Put(0.27f, Bell("e5", 0.8f), 0.5f).Put(0.34f, Bell("g5", 0.8f), 0.55f)
            .Put(0.43f, Bell("c6", 0.95f), 0.7f)
            .Room(0.25f));

        // the button, the rush, the swirl, the last gulps
        Noise("toilet_flush", 3.2f, t =>
        {
            t.Put(0, Thud(190, 0.1f), 0.5f)
                .Put(0.08f, Hiss(2.6f, [(0, 700), (0.4f, 1500), (1.6f, 1000), (2.6f, 350)],
                    [(0, 0.01f), (0.25f, 0.6f), (1.5f, 0.5f), (2.5f, 0.01f)], 1.4f))
                .Put(0.3f, Crackle(2.2f, [(0, 900), (2.2f, 400)], [(0, 0.01f), (0.5f, 0.8f), (2.2f, 0.01f)], 60, 0.2f));
            for (var i = 0; i < 9; i++)
                t.Put(1.6f + 0.13f * i + 0.02f * (i * i % 5), Drop(190 + 37 * (i * 7 % 5), 0.09f), 0.5f - 0.03f * i);
            return t.Room(0.3f, 0.5f);
        }, 0.7f);

        // warm rain on tiles
        clips.Add("shower_flush", new(new("shower_flush", 4, () => new Tape(4, round: true)
            .Put(0, Hiss(8, 2100, Over(8), 1.2f), 0.3f)
            .Put(0, Hiss(7.9f, 800, Over(7.9f)), 0.3f)
            .Put(0, Crackle(8, 1900, Over(8), 350, 0.5f), 0.5f)
            .Room(0.2f, 0.4f).Finish(0.35f))));

        // bristles, there and back
        Noise("teeth_brush", 0.24f, t => t
            .Put(0, Hiss(0.12f, [(0, 1900), (0.12f, 3000)], Swell(0.04f, 0.12f), 0.8f), 0.6f)
            .Put(0.1f, Hiss(0.12f, [(0, 2800), (0.12f, 1700)], Swell(0.04f, 0.12f), 0.8f), 0.45f), 0.5f);

        // rubber meets floor
        Noise("ball_ground_clap", 0.3f, t => t
            .Put(0, Thud(125, 0.22f))
            .Put(0, Tone(0.16f, [(0, 420), (0.16f, 330)], Hit(0.002f, 0.15f)), 0.2f)
            .Put(0, Hiss(0.03f, 1400, Hit(0.001f, 0.028f)), 0.3f)
            .Room(0.12f, 0.3f));

        // a squeaky toy for each note
        string[] notes = ["e5", "g5", "a5", "c6", "d6", "e6", "g6", "a6"];
        for (var i = 0; i < notes.Length; i++)
        {
            var note = notes[i];
            Notes($"toy_hit_default_{i + 1}", 0.32f, t => t
                .Put(0, Thud(150, 0.09f), 0.5f)
                .Put(0.008f, Squeak(note, 0.17f))
                .Put(0.19f, Squeak(Note.Hz(note) * 0.75f, 0.08f), 0.25f)
                .Room(0.1f, 0.3f), 0.4f);
        }
    }

    /// <summary>Loudness of half of a sound that runs over its loop's end: rises, then falls as it rose.</summary>
    static Glide Over(float seconds) => [(0, 0), (seconds / 2, 1), (seconds, 0)];
}
