using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Quests;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Brushes to and fro across the teeth until the bar is full.</summary>
[Skill(SkillLayer.Activity)]
sealed class TeethSkill : Skill
{
    /// <summary>Seconds of one go, and how far the brush goes to each side, in pixels.</summary>
    const float Go = 4;
    static readonly Vector2 reach = new(190, 15);

    public override bool IsRunning => AtHome == ManagerType.MIRROR;

    public override void Play()
    {
        if (Eyes.First<ControllerQuestProgressBar>() is not { } bar || bar.IfFinished()
            || Eyes.First<ControllerPlayer>()?.GetBoneTransform(ControllerPlayer.BoneType.TEATH) is not { } teeth)
            return;
        var middle = Eyes.PixelOf(teeth.Position);
        Hands.Stroke(Go, time => middle + reach * MathF.Sin(time * 15));
    }

    public override void Leave() => Hands.Press(KeyName.Escape);

    [Prepared("unbrushed")]
    static void Unbrushed(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.CleanTeeth));
    }
}
