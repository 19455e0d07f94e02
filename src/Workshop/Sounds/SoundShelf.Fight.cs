/*
 * Composes the sounds of fights by laying noises and notes on a tape, each at its own second and
 * loudness, and mostly adding a room at the end. FillFight hands each recipe over under its name,
 * together with a length. Pitches and loudness that move are written as points of (seconds,
 * value). Blast is the common core of two explosions, and its callers add to the tape that it
 * returns.
 */
using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    /// <summary>
    /// The number after a name is the length in seconds, and what is put should end within it: the
    /// crackle in bot_death ends at 0.5 + 0.25 = 0.75 of 0.9.
    /// </summary>
    static void FillFight()
    {
        // a toy runs down and tips over
        Notes("bot_death", 0.9f, t => t
            .Put(0, Squeak("e5", 0.12f), 0.7f).Put(0.13f, Squeak("c5", 0.12f), 0.7f).Put(0.26f, Squeak("g4", 0.22f), 0.8f)
            .Put(0.5f, Thud(110, 0.2f)).Put(0.5f, Crackle(0.25f, 1800, Hit(0.002f, 0.24f), 200), 0.3f)
            .Room(0.15f));

        // The hiss falls by equal ratios: halfway from 2600 to 700 it is near 1350, not 1650.
        Noise("Bullet_fire_launch", 0.4f, t => t
            .Put(0, Thud(120, 0.14f), 0.7f)
            .Put(0, Hiss(0.35f, [(0, 2600), (0.35f, 700)], Hit(0.012f, 0.34f), 0.7f), 0.8f), 0.7f);

        Noise("Bullet_fire_explosian", 0.8f, t => Blast(t, 75, 1100).Room(0.25f));

        // The blow at 0.28 comes before the falling tone ends at 0.3, so no gap parts them.
        Noise("Bullet_fall_fire_explosian", 1.2f, t => t
            .Put(0, Tone(0.3f, [(0, 1500), (0.3f, 500)], Swell(0.2f, 0.3f)), 0.2f)
            .Put(0.28f, Thud(55, 0.5f)).Put(0.28f, Hiss(0.8f, [(0, 1600), (0.8f, 220)], Hit(0.004f, 0.78f), 1.2f), 0.8f)
            .Put(0.34f, Crackle(0.75f, 2400, Hit(0.02f, 0.74f), 160), 0.6f)
            .Room(0.3f));

        // The hiss is put on the tape before Run gets it, and the thud on what Run returns: all
        // share one tape.
        Notes("Bullet_fall_heal_explosian", 1.2f, t => Run(t.Put(0, Hiss(0.5f, [(0, 900), (0.5f, 5000)], Swell(0.1f, 0.5f), 0.4f), 0.15f),
            0.05f, Bell, "c5 g5 c6 e6 g6").Put(0, Thud(98, 0.25f), 0.4f).Room(0.35f));

        // a crack, and the air closes behind it
        Noise("Spell_Lightning_damage", 0.7f, t => t
            .Put(0, Crackle(0.35f, [(0, 3200), (0.35f, 1400)], Hit(0.001f, 0.34f), 900, 1.5f))
            .Put(0.01f, Hiss(0.55f, [(0, 1800), (0.5f, 200)], Hit(0.004f, 0.54f), 1.2f), 0.6f)
            .Put(0, Tone(0.16f, [(0, 1900), (0.16f, 180)], Hit(0.002f, 0.15f), 0.5f, 0.4f, 0.3f), 0.25f)
            .Room(0.25f));

        // The two long tones are a fifth apart and swell under the bells; the upper one takes 0.1
        // longer to rise.
        Notes("Spell_Mass_Heal", 1.5f, t => Run(t, 0.07f, Bell, "c5 e5 g5 c6 e6 g6 c7")
            .Put(0, Tone(1.3f, "c4", Swell(0.4f, 1.3f), 0.5f, 0.3f, 0.1f), 0.35f)
            .Put(0, Tone(1.3f, "g4", Swell(0.5f, 1.3f), 0.3f), 0.25f)
            .Room(0.4f, 1));

        // everything is drawn to one place
        Noise("Spell_Mass_Pull", 1.1f, t => t
            .Put(0, Hiss(0.85f, [(0, 300), (0.8f, 2800)], [(0, 0.01f), (0.78f, 1), (0.85f, 0.001f)], 0.5f), 0.8f)
            .Put(0, Tone(0.85f, [(0, 110), (0.8f, 440)], [(0, 0.01f), (0.78f, 0.7f), (0.85f, 0.001f)], 0.4f, 0.2f), 0.5f)
            .Put(0.83f, Thud(80, 0.25f))
            .Room(0.2f));

        // The high bell at 0.2 joins the end of the run, whose notes are 0.07 apart.
        Notes("Robot_support_cast", 0.8f, t => Run(t, 0.07f, Marimba, "a4 e5 a5 e6").Put(0.2f, Bell("a6", 0.55f), 0.35f).Room(0.25f), 0.8f);

        // Five notes 0.09 apart take 0.45, so the thud falls where a sixth would.
        Notes("Robot_support_death", 1, t => Run(t, 0.09f, Marimba, "e6 c6 a5 e5 a4")
            .Put(0.45f, Thud(100, 0.25f), 0.9f).Put(0.45f, Crackle(0.4f, 2200, Hit(0.003f, 0.39f), 120), 0.4f).Room(0.2f));

        // cogs, springs, and the big drum that they fall on
        Noise("Robot_death", 1.5f, t => Blast(t, 50, 800)
            .Put(0.12f, Tone(0.7f, [(0, 330), (0.7f, 82)], Hit(0.01f, 0.7f), 0.5f, 0.35f, 0.25f), 0.4f)
            .Put(0.3f, Cling(900, 0.3f), 0.2f).Put(0.47f, Cling(1250, 0.3f), 0.18f).Put(0.6f, Cling(760, 0.4f), 0.16f)
            .Put(0.75f, Thud(70, 0.3f), 0.6f)
            .Room(0.3f, 0.8f));
    }

    /// <summary>
    /// One number sets the thud, the other both noises: with air at 800 the hiss falls from 1600 to
    /// 200, three octaves, while the crackle stays at 1600.
    /// </summary>
    static Tape Blast(Tape tape, float deep, float air) => tape
        .Put(0, Thud(deep, 0.4f))
        .Put(0, Hiss(0.6f, [(0, air * 2), (0.6f, air / 4)], Hit(0.003f, 0.58f), 1.2f), 0.8f)
        .Put(0.02f, Crackle(0.4f, air * 2, Hit(0.01f, 0.39f), 200), 0.4f);
}
