/*
 * Tickles the pet at home by rubbing from its position to a point above and beside it, 4 seconds
 * at a time.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

[Skill(SkillLayer.Activity)]
sealed class TickleSkill : Skill
{
    public override bool IsRunning => AtHome == ManagerType.TICKLE;

    public override void Play()
    {
        if (Eyes.Tappable<ControllerPlayer>() is not { Node: var pet })
            return;
        Hands.Rub(Finder.PixelOf(pet), Eyes.PixelOf(pet.Position + new Vector3(0.8f, 2, 0)), 4);
    }

    /// <summary>A beginner has no way out but through.</summary>
    public override void Leave()
    {
        // When no closing button can be tapped, leaving is one more rub.
        if (!Hands.Tap(Eyes.Tappable<ButtonController>(button => button.Closes)))
            Play();
    }
}
