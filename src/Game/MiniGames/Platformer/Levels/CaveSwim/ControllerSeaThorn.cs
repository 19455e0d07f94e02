/*
 * Moves a thorn by two independent means: UpdateInherit bobs and turns it, while ModifierMoveTo
 * carries it to the left. The level creates it in place, then sets the bob and calls MoveLeft.
 */
namespace KAVRO.MiniGames.Platformer.CaveSwim;

/// <summary>A spiky ball that bobs, turns and drifts towards the hero.</summary>
public sealed class ControllerSeaThorn() : ControllerFading(fadeSpeed: 1)
{
    const float SpinSpeed = 40;
    const float FarLeft = 50;

    readonly Fluctuation fluctuation = new();

    ModifierMoveTo Mover => GetModifier<ModifierMoveTo>();

    public static ControllerSeaThorn Build() => Build<ControllerSeaThorn>("Thorn", PlatformerProps.Thorn, Ball(0.8f));

    protected override void EnableInherit()
    {
        // Enabling starts a new bob and stops any drift, so MoveLeft has to be called after it.
        base.EnableInherit();
        fluctuation.ResetToEitherSide();
        Mover.Deactivate();
    }

    protected override void PauseInherit() => Mover.Pause();
    protected override void ResumeInherit() => Mover.Resume();

    protected override void UpdateInherit()
    {
        // A touched thorn stays where it is while it fades.
        if (IfInDestroyState())
            return;
        fluctuation.Move(Node);
        Node.LocalRotation *= Turn.Euler(0, 0, SpinSpeed * Clock.Delta);
    }

    public void SetFluctuationValues(float minValue, float maxValue, float speed) =>
        fluctuation.Set(minValue, maxValue, speed);
    /// <summary>
    /// The target is counted from the place at the time of the call. At the level's top speed of
    /// 2.5 it is 20 seconds away, more than the 9 a thorn lives there.
    /// </summary>
    public void MoveLeft(float speed) =>
        Mover.Activate(Node.LocalPosition - FarLeft * Vector3.UnitX, new() { moveSpeed = speed });

    /// <summary>It goes when its own time is up.</summary>
    public override void EnableDestroyState()
    {
        Fade();
        Mover.Deactivate();
    }
}
