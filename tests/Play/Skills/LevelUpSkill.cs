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
}
