/*
 * Carries a robot from activation to its end. Activation resets the shell, pose, engine glow,
 * shield and strength; while the robot lives, UpdateInherit lets the AI act. Death starts the
 * break clip, and the event in that clip, not a timer, deactivates the robot. The engine glow is
 * made once in StartInherit and then only switched on and off.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// What the two machines share: they hover on a glowing engine, open and shut, and end when their clip says so.
/// </summary>
/// <param name="enginePlace">With the scale, where the glow sits on the model.</param>
public abstract partial class RobotControllerBase(
    float strength, MusicType deathSound, Vector3 enginePlace, Vector3 engineScale)
    : HumanoidController, IClipEvent
{
    const float Shield = 0.5f;
    const int EngineLastFrame = 24;
    const float EngineChangeDelay = 0.03f;

    readonly HealGlow healGlow = new();
    [Set] Animator hashMainModelAnimator;
    [Set] SceneNode hashMainModel;
    SimpleSpellController? engineSimpleSpellController;
    /// <summary>
    /// While this is null, OnLate turns the glow to the camera.
    /// </summary>
    Quaternion? deactivateEnginRotation;

    protected override void StartInherit() => engineSimpleSpellController = ObjectReferences.spellsManager
        .Play(SpellAnimationType.GLOW_SPHERE, 0, EngineLastFrame, EngineChangeDelay)
        .SetSpriteLayer(SortingLayer.Default)
        .SetParent(hashMainModel)
        .SetLocalPosition(enginePlace)
        .SetLocalScale(engineScale)
        .FaceCamera();

    protected override void ActivateInherit(Vector3 position)
    {
        EnableIdleOpen();
        EnableIdleClose();
        hashAnimator.Play("Idle");
        // The glow is null until StartInherit has run, hence the null checks wherever it is used.
        engineSimpleSpellController?.Object.Active = true;
        SetShild(Shield);
        SetStrength(strength);
    }

    protected override void DeactivateInherit()
    {
        healGlow.End();
        hashMainModel.LocalPosition = Vector3.Zero;
    }

    protected override void UpdateInherit()
    {
        // The AI rests while the robot is dead, confused or jumping, so it can't give orders that
        // would cut across those states.
        if (!IfDead() && !IfConfusion() && !hashHumanoidJumpMode.IfJumpModeActive())
            humanoidAi.UpdateAi();
    }

    protected override void OnLate()
    {
        engineSimpleSpellController?.SetSpriteContainerRotation(
            deactivateEnginRotation ?? ObjectReferences.cameraController.Node.Rotation);
        healGlow.FaceCamera();
    }

    protected override void PauseInherit() => hashMainModelAnimator.Speed = 0;
    protected override void ResumeInherit() => hashMainModelAnimator.Speed = 1;

    protected override void DeathActionInherit()
    {
        healGlow.End();
        // An IdleAction left over from before would lead straight out of Break and back to Idle.
        hashAnimator.ResetTrigger("IdleAction");
        this.PlaySound(deathSound);
        engineSimpleSpellController?.Object.Active = false;
        // From here on an open shell can't shut; ActivateInherit allows it again.
        DisableIdleClose();
        hashAnimator.Trigger("DeathAction");
    }

    protected override void CreateSpellInherit(SpellType spellType)
    {
        if (spellType == SpellType.HEAL_GLOW)
            healGlow.Show(hashMainModel, Vector3.Zero, 1);
    }

    public void OnClipEvent(string name)
    {
        // The clip has to carry this method's exact name, so renaming the method without the clip
        // event would leave a dead robot active. Other names are ignored, as
        // RobotMainModelController passes every event to both weapon and robot.
        if (name == nameof(ListenerAnimationDieEvent))
            ListenerAnimationDieEvent();
    }

    public void ListenerAnimationDieEvent()
    {
        DisableMovement();
        Deactivate();
    }

    public void EnableIdleOpen() => hashMainModelAnimator.Set("IdleCanBeOpen", true);
    public void DisableIdleOpen() => hashMainModelAnimator.Set("IdleCanBeOpen", false);
    public void EnableIdleClose() => hashMainModelAnimator.Set("IdleCanBeClose", true);
    public void DisableIdleClose() => hashMainModelAnimator.Set("IdleCanBeClose", false);

    /// <summary>From now on the glow keeps this turn instead of facing the camera.</summary>
    public void DeactivateEnginRotation(Quaternion rotation) => deactivateEnginRotation = rotation;
}
