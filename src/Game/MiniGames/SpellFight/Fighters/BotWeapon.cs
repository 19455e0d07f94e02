namespace KAVRO.MiniGames.SpellFight;

/// <summary>A pup throws its bolts with either paw; the clip says how far the arm is drawn towards the throw.</summary>
public sealed class BotWeapon(BotController bot) : HumanoidWeapon(bot, SpellType.FIRE_BULLET), IClipValue
{
    const float ThrowHeight = 1.5f;

    Vector3 handThrowVector;
    float handWeight;
    bool isLeftHand;

    public float GetClipValue(string name) => handWeight;
    public void SetClipValue(string name, float value) => handWeight = value;

    protected override void ActivateShotAnimationInherit(SpellType spellType)
    {
        isLeftHand = Node.YawTo(handThrowVector) < 0;
        humanoidController.GetAnimator().Trigger(isLeftHand ? "IsShootingLeftHand" : "IsShootingRightHand");
        handThrowVector = spellType != SpellType.FORCE_PUSH && Ai.GetTarget() is { } target
            ? (target.GetPosition() - Node.Position).Unit()
            : Node.Forward;
    }

    protected override void OnLate()
    {
        // only over a pose of this frame, or the turns would add up
        if (handWeight <= 0 || humanoidController.IfPaused() || !humanoidController.GetAnimator().SwitchedOn)
            return;
        var (shoulder, paw) = ((BotController)humanoidController).GetArm(isLeftHand);
        var from = (paw.Position - shoulder.Position).Unit();
        var to = (Node.Position + handThrowVector + Vector3.UnitY * ThrowHeight - shoulder.Position).Unit();
        var swing = Turn.Normal(new(Vector3.Cross(from, to), 1 + Vector3.Dot(from, to)));
        shoulder.Rotation = Quaternion.Slerp(Quaternion.Identity, swing, handWeight) * shoulder.Rotation;
    }
}
