/*
 * Asks the pet's animation which paws are up and taps the bone of that hand, changing sides from
 * clap to clap while both are up.
 */
using KAVRO.Pet;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Pat-a-cake: claps the paw that is up, and of two one after the other.</summary>
[Skill(SkillLayer.Activity)]
sealed class ClapSkill : Skill
{
    bool leftWasLast;

    public override bool IsRunning => AtHome == ManagerType.PAT_A_CAKE;

    public override void Play()
    {
        if (Eyes.First<ControllerPlayer>() is not { } pet || pet.GetAnimationController<PlayerAnimationPatACake>() is not { } paws)
            return;
        var both = paws.PlayBothIdleHand() || paws.PlayBothHand();
        var left = both ? !leftWasLast : paws.PlayLeftIdleHand() || paws.PlayLeftHand();
        if (!both && !left && !paws.PlayRightIdleHand() && !paws.PlayRightHand())
            return;
        // The side is remembered only when the tap is taken, so after a refused one the same paw
        // is tried again.
        if (Hands.Tap(pet.GetBoneTransform(left ? ControllerPlayer.BoneType.LEFT_HAND : ControllerPlayer.BoneType.RIGHT_HAND)))
            leftWasLast = left;
    }

    public override void Leave() => Hands.Press(KeyName.Escape);
}
