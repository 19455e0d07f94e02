using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    static void FillInterface()
    {
        // a bubble pops under a finger, never twice quite alike
        clips.Add("button_click_1", new(Made("button_click_1", 0.14f, t => t
            .Put(0, Tone(0.12f, [(0, 330), (0.022f, 784), (0.12f, 880)], Hit(0.003f, 0.11f), 0.15f))
            .Put(0, Hiss(0.02f, 2600, Hit(0.001f, 0.018f)), 0.12f), 0.8f), Spread: 0.03f));

        // a wooden tongue slips off a peg
        Noise("wheel_tick", 0.09f, t => t
            .Put(0, Tone(0.07f, [(0, 1320), (0.03f, 1047)], Hit(0.001f, 0.05f), 0.15f))
            .Put(0, Hiss(0.02f, 3200, Hit(0.0005f, 0.015f)), 0.5f), 0.7f);

        // two little discs of metal touch, the second higher
        Collected("coin", 0.6f, t => t
            .Put(0, Hiss(0.015f, 6000, Hit(0.0005f, 0.012f)), 0.15f)
            .Put(0, Cling("c6", 0.25f), 0.55f)
            .Put(0.065f, Cling("g6", 0.6f))
            .Room(0.15f, 0.3f), 0.65f);

        // a twinkle that climbs and stays in the air
        Collected("star", 1.1f, t => t
            .Put(0, Bell("c5", 0.5f), 0.4f)
            .Put(0.05f, Bell("g5", 0.5f), 0.55f)
            .Put(0.1f, Bell("c6", 0.6f), 0.6f)
            .Put(0.16f, Bell("g6", 0.95f), 0.6f)
            .Room(0.3f, 0.8f), 0.4f);

        // a hand runs over a small harp
        Notes("magic_sound_1", 0.95f, t => Run(t, 0.035f, Pluck, "g4 c5 d5 e5 g5 c6")
            .Put(0.2f, Bell("g6", 0.7f), 0.4f)
            .Put(0, Hiss(0.4f, [(0, 1500), (0.3f, 7000)], Swell(0.2f, 0.38f), 0.5f), 0.08f)
            .Room(0.25f), 0.8f);

        // a cloud of glass opens
        Notes("magic_sound_2", 1.3f, t => Run(t, 0.06f, Bell, "e5 a5 b5 e6 a6 b6")
            .Put(0, Hiss(0.8f, [(0, 800), (0.5f, 8000)], Swell(0.35f, 0.75f), 0.4f), 0.12f)
            .Put(0, Tone(1.1f, "a4", Swell(0.3f, 1.05f), 0.3f, 0.1f), 0.25f)
            .Room(0.35f, 0.9f), 0.7f);

        // well done, in three notes
        Collected("magic_sound_3", 0.9f, t => t
            .Put(0, Marimba("c5", 0.35f), 0.8f).Put(0, Bell("c5", 0.3f), 0.3f)
            .Put(0.085f, Marimba("g5", 0.35f), 0.8f).Put(0.085f, Bell("g5", 0.3f), 0.3f)
            .Put(0.17f, Marimba("c6", 0.5f), 0.8f).Put(0.17f, Bell("c6", 0.7f), 0.6f).Put(0.17f, Bell("g6", 0.5f), 0.15f)
            .Room(0.25f), 0.75f);

        // crystals pour into a purse
        Notes("PurchaseGems", 1.4f, t => Run(t, 0.055f, Cling, "c6 g6 e6 c7 a6 d7 g6 e7")
            .Put(0.46f, Bell("c6", 0.9f), 0.6f).Put(0.46f, Bell("e6", 0.9f), 0.5f).Put(0.46f, Bell("g6", 0.9f), 0.5f)
            .Room(0.3f));

        // a sheet of card slides in and stands
        Notes("WindowOpen", 0.5f, t => t
            .Put(0, Hiss(0.2f, [(0, 500), (0.16f, 2200)], Swell(0.12f, 0.2f), 0.7f), 0.3f)
            .Put(0.1f, Marimba("c5", 0.3f), 0.7f)
            .Put(0.15f, Marimba("g5", 0.35f), 0.8f)
            .Room(0.15f), 0.7f);

        Jingle("event_win", 2.4f, t => t
            .Put(0, Horn("g4", 0.16f), 0.8f).Put(0.17f, Horn("c5", 0.16f), 0.8f).Put(0.34f, Horn("e5", 0.16f), 0.8f)
            .Put(0.51f, Horn("g5", 0.3f)).Put(0.51f, Horn("c5", 0.3f), 0.5f)
            .Put(0.85f, Horn("e5", 0.14f), 0.8f)
            .Put(1.02f, Horn("g5", 0.95f)).Put(1.02f, Horn("e5", 0.95f), 0.6f).Put(1.02f, Horn("c5", 0.95f), 0.6f)
            .Put(1.02f, Thud(65, 0.4f), 0.6f).Put(0.51f, Thud(65, 0.3f), 0.5f).Put(0, Thud(65, 0.3f), 0.4f)
            .Put(1.04f, Bell("c6", 0.8f), 0.3f).Put(1.12f, Bell("e6", 0.8f), 0.3f).Put(1.2f, Bell("g6", 0.8f), 0.3f)
            .Put(1.28f, Bell("c7", 1f), 0.35f)
            .Room(0.3f, 0.9f), 0.8f);

        // three steps down and a sigh: no drama
        Jingle("event_lose", 1.7f, t => t
            .Put(0, Pluck("e5", 0.5f)).Put(0, Horn("e4", 0.24f), 0.4f)
            .Put(0.28f, Pluck("d5", 0.5f)).Put(0.28f, Horn("d4", 0.24f), 0.4f)
            .Put(0.56f, Pluck("c5", 0.5f)).Put(0.56f, Horn("c4", 0.24f), 0.4f)
            .Put(0.84f, Pluck("a4", 0.8f)).Put(0.84f, Horn([(0, 220)], 0.6f), 0.45f).Put(0.84f, Pluck("c4", 0.8f), 0.5f)
            .Room(0.25f), 0.8f);
    }

    /// <summary>Notes one after the other, each a little louder.</summary>
    static Tape Run(Tape tape, float step, Func<Glide, float, float[]> voice, string notes)
    {
        var all = notes.Split(' ');
        for (var i = 0; i < all.Length; i++)
            tape.Put(i * step, voice(all[i], 0.6f), 0.5f + 0.4f * i / all.Length);
        return tape;
    }
}
