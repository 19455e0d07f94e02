/*
 * Keeps the player's music and sound switches as preferences, lists the background tracks that
 * were started, and maps each sound to a resource path. Before the class is first used, its static
 * constructor goes through MusicType and registers a factory, under the path from GetPathFilePath,
 * for each sound that SoundShelf has a clip for. The factory makes a
 * SettingsManagerMusicSongInstance, which wraps the clip and adds volume, delay and start times.
 * The switches and the track list don't affect each other.
 */
namespace KAVRO.Framework;

/// <summary>The player's two switches, the music that is on, and what sounds there are.</summary>
[FullName("KAVRO.GameFramework.ManagersGlobal.ManagerMusic.SettingsManagerMusic")]
public sealed class SettingsManagerMusic : SettingsBase
{
    /// <summary>A sound's name is that of its recipe.</summary>
    public enum MusicType
    {
        /// <summary>
        /// The order counts: folders cuts this list into ranges by value, so a new sound belongs
        /// inside the range of its folder.
        /// </summary>
        None,
        background_sweet, background_nature, background_motivation, box_open, toilet_flush, shower_flush, ball_ground_clap,
        purr_at_start, purr_long, eat, hand_clap, sneez,
        background_Valorbout, bot_death, Bullet_fall_fire_explosian, Bullet_fall_heal_explosian, Bullet_fire_explosian, Bullet_fire_launch,
        Spell_Lightning_damage, Spell_Mass_Heal, Spell_Mass_Pull, Robot_support_death, Robot_support_cast, Robot_death,
        background_Bramblit, wind_slow_1, jump, snowball_explodes_1, snowball_explodes_2, hit, disappear_magic, sparkler_1, whoosh_1, balloon_explosion,
        background_Crushwick, fruit_smash,
        event_win, event_lose,
        BackgroundRaceDrums, CompetitionRunnerObstacleCollide, CompetitionRunnerObstacleCollide2, Whoosh,
        toy_hit_default_1, toy_hit_default_2, toy_hit_default_3, toy_hit_default_4, toy_hit_default_5, toy_hit_default_6, toy_hit_default_7, toy_hit_default_8,
        button_click_1, magic_sound_1, magic_sound_2, magic_sound_3, star, coin, PurchaseGems, WindowOpen,
        teeth_brush,
        wheel_tick,
        dog_huff,
        background_islands,
    }

    enum Key { MusicActive, SoundActive }

    /// <summary>
    /// Each row holds for the members after the previous row's Last up to its own, so the rows have
    /// to stand in enum order. For example, eat is 10: beyond ball_ground_clap at 7 and not beyond
    /// sneez at 12, so it gets the Mossgroves folder. The Mossgrove name is read once, when the
    /// class is initialised.
    /// </summary>
    static readonly (MusicType Last, string Folder)[] folders =
    [
        (MusicType.None, ""),
        (MusicType.ball_ground_clap, "Scenes/Home/"),
        (MusicType.sneez, $"Mossgroves/{SettingsGameEngineBase.GetTMossgrove()}/"),
        (MusicType.Robot_death, "Games/Valorbout/"),
        (MusicType.balloon_explosion, "Games/Bramblit/"),
        (MusicType.fruit_smash, "Games/Crushwick/"),
        (MusicType.event_lose, "Events/"),
        (MusicType.Whoosh, "Online/"),
        (MusicType.toy_hit_default_8, "Toys/HitEffect/"),
        (MusicType.WindowOpen, "Ui/"),
        (MusicType.teeth_brush, "Scenes/Home/"),
        (MusicType.wheel_tick, "Ui/"),
        (MusicType.dog_huff, $"Mossgroves/{SettingsGameEngineBase.GetTMossgrove()}/"),
        (MusicType.background_islands, "Scenes/Journey/"),
    ];

    readonly List<MusicType> musicBackground = [];

    static SettingsManagerMusic()
    {
        foreach (var type in Enum.GetValues<MusicType>())
            if (SoundShelf.Find(type.ToString()) is { } clip)
                Resources.Register(GetPathFilePath(type), () => new SettingsManagerMusicSongInstance(clip));
    }

    /// <summary>
    /// A member after the last row would find the default tuple, whose null folder adds nothing,
    /// and get "Audio/" and its name.
    /// </summary>
    public static string GetPathFilePath(MusicType type) =>
        "Audio/" + folders.FirstOrDefault(f => type <= f.Last).Folder + type;

    // stored as 1 and 0, and on until the player says otherwise
    public bool IfMusicActive() => GetPref(Key.MusicActive, 1) == 1;
    public bool IfSoundActive() => GetPref(Key.SoundActive, 1) == 1;
    public void SetMusicActive(bool value) => SetPref(Key.MusicActive, value ? 1 : 0);
    public void SetSoundActive(bool value) => SetPref(Key.SoundActive, value ? 1 : 0);

    // --- the background tracks started since the last reset, in order; one may be there twice

    public bool IfBackgroundMusic(MusicType type) => musicBackground.Contains(type);
    public void AddBackgroundMusic(MusicType type) => musicBackground.Add(type);
    /// <summary>
    /// Takes out the first entry of this type only: after A, B, A it leaves B, A, and A still
    /// counts as on.
    /// </summary>
    public void RemoveBackgroundMusic(MusicType type) => musicBackground.Remove(type);
    public void ResetBackgroundMusic() => musicBackground.Clear();
    /// <summary>
    /// The live list, not a copy: it follows later calls, and adding or removing a track inside a
    /// foreach over it makes the loop throw.
    /// </summary>
    public IReadOnlyList<MusicType> GetBackgroundMusic() => musicBackground;
}

/// <summary>A sound and how it is played.</summary>
public sealed class SettingsManagerMusicSongInstance(ShelfSound clip)
{
    public Sound audioClip => clip.Sound;
    /// <summary>
    /// A spread of 0.1 gives pitches from 0.9 to 1.1.
    /// </summary>
    public float pitchMin => 1 - clip.Spread;
    public float pitchMax => 1 + clip.Spread;
    public bool IfClimbs => clip.Climbs;

    public float volume { get; init; } = 1;

    /// <summary>Seconds before every start.</summary>
    public float delayTime { get; set; }

    /// <summary>It begins somewhere between these seconds, unless the caller says where.</summary>
    public float startTimeMin { get; set; }
    public float startTimeMax { get; set; }
}
