/*
 * Turns the animations that the game asks of a monster into the numbers and triggers of its
 * animator. The base class does all the work, and the empty sealed classes only give each kind a
 * type of its own. Their names matter, because TemplatesByName finds them by the value of
 * TToyType.
 */
namespace KAVRO.Toys;

/// <summary>One of the eleven monsters. Its weapon isn't seen: it only decides the special attack.</summary>
public abstract class ControllerToyMonsterBase : ControllerToyBase
{
    const int Idle = 1;
    const int Walk = 2;
    const int Stunned = 5;

    public override void AnimationPlay(Animation animation, float delay)
    {
        // An animation that isn't listed here changes nothing: the motion that was set last goes
        // on.
        switch (animation)
        {
            case Animation.Idle or Animation.IdleFight:
                AnimationPlayInt(Motion, Idle, delay);
                break;
            case Animation.RotateRight or Animation.RotateLeft or Animation.MoveToWalk:
                AnimationPlayInt(Motion, Walk, delay);
                break;
            case Animation.Stanned:
                AnimationPlayInt(Motion, Stunned, delay);
                break;
            case Animation.Attack0 or Animation.Attack2:
                // The type is set without delay, so that it is already in place when the delayed
                // trigger starts the blow. Both attacks look alike.
                AnimationPlayInt(AttackType, 0, 0);
                AnimationPlayTrigger(ActionAttack, delay);
                break;
        }
    }

    /// <summary>
    /// An empty array, not null, tells that the item doesn't colour the body.
    /// </summary>
    public override MeshRenderer[] GetMeshSkinnedForToyInventory(TToyInventory item) =>
        item.IfMonsterSkin() ? [mainModelMeshRenderer] : [];

    public void DisableBoxCollider() => boxCollider.Solid = false;
}

// pools go by class
public sealed class ControllerToyOctopusA : ControllerToyMonsterBase;
public sealed class ControllerToyOctopusC : ControllerToyMonsterBase;
public sealed class ControllerToyKrakeA : ControllerToyMonsterBase;
public sealed class ControllerToyPuffeA : ControllerToyMonsterBase;
public sealed class ControllerToyCrabA : ControllerToyMonsterBase;
public sealed class ControllerToyStarfishA : ControllerToyMonsterBase;
public sealed class ControllerToyStarfishB : ControllerToyMonsterBase;
public sealed class ControllerToyPlantaGeezer : ControllerToyMonsterBase;
public sealed class ControllerToyPlantaQueen : ControllerToyMonsterBase;
public sealed class ControllerToyPlantaSlave : ControllerToyMonsterBase;
public sealed class ControllerToyRabbyYoung : ControllerToyMonsterBase;
