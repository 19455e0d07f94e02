/*
 * Closes the level panel with Escape as soon as it is open, reads level and experience as numbers,
 * and prepares players who stand just short of a new level.
 */
using KAVRO.Framework;
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>The road of levels. After a new level it has no button, and closes when the dog has walked on.</summary>
[Skill(SkillLayer.Panel)]
sealed class LevelUpSkill : Skill
{
    public override bool IsRunning => IsOpen<PanelLevelUp>();

    public override void Play() => Leave();
    public override void Leave() => Hands.Press(KeyName.Escape);

    [Number("level")]
    static int Level() => Saved.Get<SettingsLevel>().GetCurrentLevel();

    /// <summary>Within the present level.</summary>
    [Number("exp")]
    static int Experience() => Saved.Get<SettingsLevel>().GetCurrentLevelExp();

    [Prepared("nearLevel6")]
    static void NearLevel6(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Lack(stores, experience: 7);
    }

    [Prepared("nearLevel21")]
    static void NearLevel21(SelectorForSettings stores)
    {
        Players.Level20(stores);
        Lack(stores, experience: 28);
    }

    [Prepared("nearLevel50")]
    static void NearLevel50(SelectorForSettings stores)
    {
        // The exp given here does not last, because Lack overwrites it.
        Players.Come(stores, quests: 900, level: 49, exp: 0, coins: 2400, gems: 500, moneybox: 0);
        Lack(stores, experience: 4);
    }

    /// <summary>
    /// Call it after the level is set, since the need is read for the current level. If that need
    /// were 100, a lack of 7 would store 93.
    /// </summary>
    static void Lack(SelectorForSettings stores, int experience)
    {
        var levels = stores.GetSettings<SettingsLevel>();
        levels.SetCurrentLevelExp(levels.GetCurrentLevelNeedExp() - experience);
    }
}
