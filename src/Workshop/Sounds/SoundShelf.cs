namespace KAVRO.Workshop;

/// <summary>
/// All sounds of the game by name. Everything with a pitch is in C major or A minor, so that what sounds
/// together fits together. Music lies 10 dB below the effects.
/// </summary>
public static partial class SoundShelf
{
    static readonly Dictionary<string, (Sound Sound, float Spread)> sounds = [];

    static SoundShelf()
    {
        FillInterface();
        FillHome();
        FillPet();
        FillFight();
        FillLevels();
        FillMusic();
    }

    public static IEnumerable<Sound> All => sounds.Values.Select(entry => entry.Sound);

    /// <summary>The sound of that name, or none.</summary>
    public static Sound? Get(string name) => sounds.GetValueOrDefault(name).Sound;

    /// <summary>How far the pitch may stray at each playing, up and down: noises do, notes stay in key.</summary>
    public static float Spread(string name) => sounds.GetValueOrDefault(name).Spread;

    static void Noise(string name, float seconds, Func<Tape, Tape> play, float loud = 1) =>
        sounds.Add(name, (new(name, seconds, () => play(new(seconds)).Finish(loud)), 0.06f));

    static void Notes(string name, float seconds, Func<Tape, Tape> play, float loud = 1) =>
        sounds.Add(name, (new(name, seconds, () => play(new(seconds)).Finish(loud)), 0));
}
