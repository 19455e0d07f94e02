/*
 * Recognises the toilet activity at home and lets it run: Play does nothing, and only Leave acts,
 * by pressing Escape.
 */
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>The dog needs no help here.</summary>
[Skill(SkillLayer.Activity)]
sealed class ToiletSkill : Skill
{
    public override bool IsRunning => AtHome == ManagerType.TOILET;

    public override void Play() { }
    public override void Leave() => Hands.Press(KeyName.Escape);
}
