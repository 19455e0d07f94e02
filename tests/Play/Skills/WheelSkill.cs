using KAVRO.Framework;
using KAVRO.Quests;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Pulls the rope of the wheel of fortune, more or less far.</summary>
[Skill(SkillLayer.Activity)]
sealed class WheelSkill : Skill
{
    public override bool IsRunning => AtHome == ManagerType.ModuleQuestWheelOfFortune;

    public override void Play()
    {
        if (World.All<ControllerRope>().Find(rope => rope.IfDragEnable()) is not { } rope
            || Math.Abs(rope.Rect.AnchoredPosition.Y - ControllerRope.RestY) > 1
            || rope.Node.Find("Grip") is not { } grip)
            return;
        var handle = Finder.PixelOf(grip);
        Hands.Drag(handle, handle - new Vector2(0, Hands.Dice.Next(150, 700)), 0.6f);
        Hands.Rest(1);
    }

    /// <summary>There is no way out but a spin.</summary>
    public override void Leave() => Play();

    [Prepared("wheel")]
    static void Wheel(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.WheelOfFortune));
    }
}
