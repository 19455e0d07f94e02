using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Lets the dog sleep until it wakes.</summary>
[Skill(SkillLayer.Activity)]
sealed class BedSkill : Skill
{
    public override bool IsRunning => AtHome == ManagerType.BED;

    public override void Play() { }
    public override void Leave() => Hands.Press(KeyName.Escape);
}
