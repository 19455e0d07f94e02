/*
 * Short effects for the levels are built by laying simple voices over each other on a tape, each
 * with its start in seconds and often a loudness. FillLevels gives every effect a name, a length
 * and a function that fills the tape. Shapes needed twice have helpers: Snow for the two
 * snowballs, Swish for the two whooshes, while Run, shared with the interface sounds, sets out a
 * row of notes.
 */
using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    /// <summary>Running, jumping, smashing fruit and racing.</summary>
    static void FillLevels()
    {
        // through a bush: a gust and many leaves
        Noise("wind_slow_1", 0.8f, t => t
            .Put(0, Thud(130, 0.12f), 0.5f)
            .Put(0, Hiss(0.75f, [(0, 500), (0.2f, 1100), (0.75f, 450)], Swell(0.12f, 0.74f), 0.8f), 0.6f)
            .Put(0, Crackle(0.6f, 4200, Hit(0.03f, 0.59f), 420, 0.8f), 0.6f), 0.85f);

        // up on a spring
        Notes("jump", 0.34f, t => t
            .Put(0, Tone(0.3f, [(0, 262), (0.05f, 330), (0.24f, 784)], [(0, 0), (0.01f, 1), (0.2f, 0.5f), (0.3f, 0.002f)], 0.25f, 0.08f))
            .Put(0, Hiss(0.12f, 1200, Hit(0.01f, 0.11f)), 0.15f)
            .Room(0.1f, 0.3f), 0.75f);

        // Small and bright: the hiss falls from 2600 to about 867, a third, and the crackle sits
        // at 4160.
        Noise("snowball_explodes_1", 0.45f, t => Snow(t, 150, 2600));
        // A heavier ball: the thud drops to 95, the hiss falls from 1700 to about 567. The layers
        // still end at 0.41 seconds, so the extra length is only tail.
        Noise("snowball_explodes_2", 0.6f, t => Snow(t, 95, 1700));

        // All three layers start together but end in turn: the hiss after 0.05 seconds, the wood
        // after 0.18, the thud after 0.2.
        Noise("hit", 0.28f, t => t
            .Put(0, Thud(115, 0.2f))
            .Put(0, Marimba("a3", 0.18f), 0.4f)
            .Put(0, Hiss(0.05f, 1700, Hit(0.001f, 0.048f)), 0.45f));

        // down the stairs and gone
        Notes("disappear_magic", 1, t => Run(t, 0.055f, Bell, "e6 c6 a5 g5 e5 c5")
            .Put(0, Hiss(0.7f, [(0, 6500), (0.7f, 700)], Swell(0.06f, 0.69f), 0.5f), 0.2f).Room(0.35f));

        // The three bells start at uneven moments and each is softer than the one before. The last
        // ends at 0.68 seconds, while the crackle still runs.
        Noise("sparkler_1", 0.9f, t => t
            .Put(0, Crackle(0.85f, 2600, [(0, 0.01f), (0.06f, 1), (0.5f, 0.6f), (0.85f, 0.002f)], 130, 0.6f))
            .Put(0, Hiss(0.5f, 1800, Hit(0.02f, 0.48f), 0.6f), 0.2f)
            .Put(0.03f, Bell("e6", 0.35f), 0.2f).Put(0.19f, Bell("c6", 0.35f), 0.17f).Put(0.33f, Bell("g6", 0.35f), 0.14f)
            .Room(0.2f), 0.8f);

        // Pitch and loudness both peak at two fifths of the way, here 0.192 seconds, and the pitch
        // ends at 480, below its start.
        Noise("whoosh_1", 0.5f, t => t.Put(0, Swish(0.48f, 600, 2100)), 0.65f);
        // Shorter and higher, with its peak at 0.132 seconds.
        Noise("Whoosh", 0.35f, t => t.Put(0, Swish(0.33f, 800, 2900)), 0.8f);

        // The squeak waits until 0.05 seconds, when the falling tone is over, so the bang comes
        // first.
        Noise("balloon_explosion", 0.35f, t => t
            .Put(0, Hiss(0.07f, [(0, 3500), (0.07f, 900)], Hit(0.0006f, 0.068f), 2))
            .Put(0, Tone(0.05f, [(0, 700), (0.05f, 160)], Hit(0.001f, 0.048f)), 0.7f)
            .Put(0.05f, Squeak(620, 0.12f), 0.12f)
            .Room(0.3f, 0.35f));

        // ripe, and from high up
        Noise("fruit_smash", 0.5f, t => t
            .Put(0, Thud(135, 0.13f), 0.8f)
            .Put(0, Crackle(0.3f, [(0, 1900), (0.3f, 600)], Hit(0.004f, 0.29f), 500, 0.4f))
            .Put(0.04f, Drop(340, 0.08f), 0.5f).Put(0.11f, Drop(520, 0.06f), 0.35f).Put(0.2f, Drop(430, 0.06f), 0.2f)
            .Room(0.1f, 0.3f));

        // The crackle starts a hundredth of a second late, which leaves the very first moment to
        // the thud and the wood.
        Noise("CompetitionRunnerObstacleCollide", 0.4f, t => t
            .Put(0, Thud(95, 0.25f)).Put(0, Marimba("c4", 0.2f), 0.6f)
            .Put(0.01f, Crackle(0.25f, 1500, Hit(0.002f, 0.24f), 250), 0.6f).Room(0.12f, 0.3f));

        // Deeper than the other collision, with a hiss for the crackle and a second wooden note at
        // 0.06 seconds, like a knock that bounces.
        Noise("CompetitionRunnerObstacleCollide2", 0.45f, t => t
            .Put(0, Thud(75, 0.3f)).Put(0, Marimba("a3", 0.2f), 0.5f).Put(0.06f, Marimba("e4", 0.2f), 0.4f)
            .Put(0.01f, Hiss(0.2f, [(0, 1800), (0.2f, 500)], Hit(0.002f, 0.19f)), 0.5f).Room(0.12f, 0.3f));
    }

    /// <summary>
    /// The grain sets hiss and crackle together, so one number makes the snow finer or coarser, and
    /// weight changes only the thud. The tape comes back for the caller to hand on.
    /// </summary>
    static Tape Snow(Tape tape, float weight, float grain) => tape
        .Put(0, Thud(weight, 0.16f), 0.8f)
        .Put(0, Hiss(0.3f, [(0, grain), (0.3f, grain / 3)], Hit(0.004f, 0.28f), 1.1f), 0.8f)
        .Put(0.01f, Crackle(0.4f, grain * 1.6f, Hit(0.01f, 0.38f), 500), 0.5f);

    /// <summary>Something quick goes by.</summary>
    static float[] Swish(float seconds, float low, float high) => Hiss(seconds,
        [(0, low), (seconds * 0.4f, high), (seconds, low * 0.8f)], Swell(seconds * 0.4f, seconds), 0.5f);
}
