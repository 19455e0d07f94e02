namespace KAVRO.Workshop;

/// <summary>A sound, and how it is played when it comes often.</summary>
/// <param name="Spread">How far the pitch may stray at each playing, up and down: noises do, notes stay in key.</param>
/// <param name="Climbs">
/// What is collected in a row climbs from note to note. Such a sound is made of octaves and fifths on C, so that every step
/// stays in key.
/// </param>
public sealed record ShelfSound(Sound Sound, float Spread = 0, bool Climbs = false);

/// <summary>
/// All sounds of the game by name. Everything with a pitch is in C major or A minor, so that what sounds
/// together fits together.
/// </summary>
public static partial class SoundShelf
{
    const float Strays = 0.06f;

    static readonly Dictionary<string, ShelfSound> clips = [];

    static SoundShelf()
    {
        FillInterface();
        FillHome();
        FillPet();
        FillFight();
        FillLevels();
        FillMusic();
    }

    public static IEnumerable<Sound> All => clips.Values.Select(clip => clip.Sound);

    public static ShelfSound? Find(string name) => clips.GetValueOrDefault(name);

    /// <summary>The sound of that name, or none.</summary>
    public static Sound? Get(string name) => Find(name)?.Sound;

    static void Noise(string name, float seconds, Func<Tape, Tape> play, float loud = 1) =>
        clips.Add(name, new(Made(name, seconds, play, loud), Strays));

    static void Notes(string name, float seconds, Func<Tape, Tape> play, float loud = 1) =>
        clips.Add(name, new(Made(name, seconds, play, loud)));

    static void Collected(string name, float seconds, Func<Tape, Tape> play, float loud = 1) =>
        clips.Add(name, new(Made(name, seconds, play, loud), Climbs: true));

    static void Jingle(string name, float seconds, Func<Tape, Tape> play, float loud = 1) =>
        clips.Add(name, new(Made(name, seconds, play, loud, SoundRole.Jingle)));

    static Sound Made(string name, float seconds, Func<Tape, Tape> play, float loud, SoundRole role = SoundRole.Effect) =>
        new(name, seconds, () => play(new(seconds)).Finish(loud)) { Role = role };
}
