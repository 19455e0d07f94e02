using static KAVRO.Workshop.Voices;

namespace KAVRO.Workshop;

/// <summary>All sounds of the game by name. Everything with a pitch is in C major, so that what sounds together fits together.</summary>
public static class SoundShelf
{
    static readonly Dictionary<string, Sound> sounds = [];

    static SoundShelf()
    {
        // a bubble pops under a finger
        Effect("button_click_1", 0.14f, t => t
            .Put(0, Tone(0.12f, [(0, 330), (0.022f, 784), (0.12f, 880)], Hit(0.003f, 0.11f), 0.15f))
            .Put(0, Hiss(0.02f, 2600, Hit(0.001f, 0.018f)), 0.12f));

        // two little discs of metal touch, the second higher
        Effect("coin", 0.65f, t => t
            .Put(0, Hiss(0.015f, 7000, Hit(0.0005f, 0.012f)), 0.2f)
            .Put(0, Cling("g5", 0.25f), 0.55f)
            .Put(0.065f, Cling("e6", 0.7f))
            .Put(0.065f, Cling("c8", 0.25f), 0.12f)
            .Room(0.15f, 0.3f));

        // a twinkle that climbs and stays in the air
        Effect("star", 1.1f, t => t
            .Put(0, Bell("c6", 0.5f), 0.5f)
            .Put(0.05f, Bell("e6", 0.5f), 0.55f)
            .Put(0.1f, Bell("g6", 0.6f), 0.6f)
            .Put(0.16f, Bell("c7", 0.95f), 0.7f)
            .Put(0.02f, Hiss(0.5f, [(0, 5000), (0.3f, 9500)], Swell(0.12f, 0.45f), 0.4f), 0.06f)
            .Room(0.3f, 0.8f));
    }

    /// <summary>The sound of that name, or none.</summary>
    public static Sound? Get(string name) => sounds.GetValueOrDefault(name);

    public static IReadOnlyCollection<Sound> All => sounds.Values;

    static void Effect(string name, float seconds, Func<Tape, Tape> play) =>
        sounds.Add(name, new(name, seconds, () => play(new(seconds)).Finish()));
}
