/*
 * Lists the levels by number, with the module that plays each and the effects and sounds to make
 * ready for it. Of looks a level up; its CreateModule makes the module only when it is called with
 * a selector. What a module plays should stand in its row or in CommonSounds, as cloud_explosion
 * and whoosh_1 do for ModuleCloudJump2.
 */
using KAVRO.Services;
using static KAVRO.Framework.SettingsManagerMusic.MusicType;
using static KAVRO.Services.TSpriteAnimation;

namespace KAVRO.MiniGames.Platformer;

/// <summary>What must be known of a level before its scene opens: who plays it, and what is made behind the splash.</summary>
sealed record Level(
    Func<SelectorForGameEngines, ModuleGameLevelBase> CreateModule,
    TSpriteAnimation[] Effects,
    MusicType[] Sounds,
    bool IsUpright)
{
    public static readonly MusicType[] CommonSounds = [coin, wind_slow_1, button_click_1, jump, event_win, event_lose];

    /// <summary>
    /// The place in the array is the level's number, so the order must not change: ModuleCloudJump2
    /// stands at 10, as its repository says. Numbers run from 0 to 11; -1 or 12 gives the forest.
    /// </summary>
    static readonly Level[] all =
    [
        Played<ForestRun.ModuleForestRun1>([explosion_1], []),
        Played<CloudJump.ModuleCloudJump1>([], [], isUpright: true),
        Played<SlideDown.ModuleSlideDown1>([firework_1], [snowball_explodes_1]),
        Played<CaveSwim.ModuleCaveSwim1>([], []),
        Played<ClimbUp.ModuleClimbUp1>([explosion_1, explosion_2], [hit], isUpright: true),
        Played<RocksJump.ModuleRocksJump1>([explosion_1], []),
        Played<SkyFall.ModuleSkyFall1>([ice_1], [disappear_magic], isUpright: true),
        Played<CaveRun.ModuleCaveRun1>([sparkle_1, sparkle_2], [sparkler_1]),
        Played<SlideDown.ModuleSlideDown2>([firework_2], [snowball_explodes_2]),
        Played<RocksJump.ModuleRocksJump2>([sparkle_1, sparkle_2], [sparkler_1]),
        Played<CloudJump.ModuleCloudJump2>([cloud_explosion], [whoosh_1], isUpright: true),
        Played<SkyFly.ModuleSkyFly1>([], [balloon_explosion]),
    ];

    /// <summary>The forest for a number that is no level.</summary>
    public static Level Of(int number) => all.ElementAtOrDefault(number) ?? all[0];

    /// <summary>
    /// The orientation is given by hand, since no module exists yet that could be asked.
    /// </summary>
    static Level Played<T>(TSpriteAnimation[] effects, MusicType[] sounds, bool isUpright = false)
        where T : ModuleGameLevelBase, new() => new(selector => selector.GetModule<T>(), effects, sounds, isUpright);
}
