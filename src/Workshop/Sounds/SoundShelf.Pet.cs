/*
 * Registers the pet's noises on the shelf, from the greeting to the sneeze. Each Noise call stores
 * a name and a recipe that is not run here but later, on a fresh tape of the given length. Put
 * mixes a voice in at its time in seconds and drops what runs past the end. Room echoes only what
 * already lies on the tape, so it comes last. A name used twice on the shelf throws.
 */
using static KAVRO.Workshop.Throat;
using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

partial class SoundShelf
{
    static void FillPet()
    {
        // there you are! two questions and two little barks
        Noise("purr_at_start", 1.5f, t => t
            .Put(0, Whimper(520, 880, 0.24f), 0.45f)
            .Put(0.28f, Whimper(600, 1060, 0.3f), 0.6f)
            .Put(0.7f, Woof(430, 0.17f))
            .Put(0.98f, Woof(520, 0.2f))
            .Put(1.19f, Pant(0.22f, 0.6f), 0.15f)
            .Room(0.15f, 0.4f));

        // through the nose, with a little hum
        Noise("dog_huff", 0.45f, t => t
            .Put(0, Sing(0.3f, [(0, 330), (0.1f, 400), (0.3f, 270)], Swell(0.08f, 0.3f), [(0, 0.05f), (0.1f, 0.3f), (0.3f, 0.05f)], 0.25f))
            .Put(0.16f, Pant(0.24f, 0.3f), 0.4f)
            .Room(0.1f, 0.3f), 0.5f);

        // panting, and now and then a hum of content; no two breaths alike
        Noise("purr_long", 30, t =>
        {
            // Made inside the recipe from a fixed seed, so a second making gives the same row of
            // values, from -1 up to 1.
            var chance = new Grain(7);
            for (var (at, breath) = (0f, 0); at < 29.3f; breath++)
            {
                var slow = 0.17f + 0.02f * chance.Next();
                // Turns 8, 17, 26 and so on hum instead, after eight breaths each.
                if (breath % 9 == 8)
                {
                    var tone = 330 + 60 * chance.Next();
                    t.Put(at, Sing(0.75f, [(0, tone * 0.9f), (0.25f, tone), (0.75f, tone * 0.72f)],
                        [(0, 0), (0.2f, 1), (0.45f, 0.7f), (0.74f, 0)], [(0, 0.05f), (0.3f, 0.25f), (0.75f, 0.05f)], 0.1f), 0.5f);
                    at += 0.85f;
                    continue;
                }
                t.Put(at, Pant(slow, 0.75f), 0.6f + 0.1f * chance.Next());
                t.Put(at + slow + 0.02f, Pant(slow * 0.85f, 0.35f), 0.35f + 0.06f * chance.Next());
                // The breath out ends at slow * 1.85 + 0.02, so 0.05 s of rest remain: with slow
                // at 0.17 it ends after 0.3345 s and the next begins after 0.3845.
                at += slow * 1.85f + 0.07f;
            }
            return t;
        }, 0.45f);

        // three bites of something crisp, and a smack of the lips
        Noise("eat", 1.2f, t =>
        {
            // Each bite is duller, sparser and softer: 2600, 2100, then 1600 Hz.
            for (var bite = 0; bite < 3; bite++)
                t.Put(bite * 0.27f, Crackle(0.16f, 2600 - 500 * bite, Hit(0.012f, 0.16f), 700 - 150 * bite, 1.2f), 1 - 0.2f * bite)
                    .Put(bite * 0.27f, Thud(170, 0.09f), 0.13f)
                    .Put(bite * 0.27f + 0.11f, Crackle(0.08f, 1300, Swell(0.03f, 0.08f), 250, 0.6f), 0.4f);
            // The drop ends at 1.09 s, which leaves 0.11 s of tape for the echo.
            return t.Put(0.86f, Sing(0.09f, 300, Hit(0.003f, 0.085f), [(0, 0.1f), (0.05f, 0.9f)], 0.9f), 0.6f)
                .Put(0.99f, Drop(260, 0.1f), 0.16f)
                .Room(0.1f, 0.3f);
        });

        // soft pads, not hard hands: dull air and a little belly
        Noise("hand_clap", 0.28f, t => t
            .Put(0, Hiss(0.012f, 1500, Hit(0.0015f, 0.012f), 0.9f), 0.6f)
            .Put(0.009f, Hiss(0.14f, [(0, 1450), (0.14f, 900)], Hit(0.001f, 0.13f), 0.8f))
            .Put(0.006f, Thud(180, 0.08f), 0.25f)
            .Room(0.2f, 0.35f));

        // a-a-a, tshoo!
        Noise("sneez", 0.95f, t => t
            .Put(0, Sing(0.14f, [(0, 420), (0.14f, 520)], Swell(0.08f, 0.14f), 0.5f, 0.35f), 0.3f)
            .Put(0.19f, Sing(0.2f, [(0, 480), (0.2f, 680)], Swell(0.13f, 0.2f), 0.6f, 0.35f), 0.45f)
            .Put(0.44f, Hiss(0.2f, [(0, 3500), (0.05f, 5200), (0.2f, 2500)], Hit(0.012f, 0.19f), 0.9f), 0.8f)
            .Put(0.46f, Sing(0.24f, [(0, 780), (0.24f, 380)], Hit(0.012f, 0.23f), [(0, 0.7f), (0.24f, 0.2f)], 0.2f))
            .Room(0.15f, 0.4f));
    }
}
