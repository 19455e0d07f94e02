/*
 * Flies a bolt in straight legs and lets its flip-book steer the changes between them. When the
 * trajectory timer runs out, PhaseStop slows the bolt; its last sprite starts PhaseRestart and
 * calls Aim, which picks the target and the new direction. PhaseRestartMove and PhaseMove follow
 * through Cruise, back at normal speed. The physics step meanwhile watches for a miss and keeps
 * the ray target up to date. SetChangeTrajectoryDelay belongs before Activate, which starts the
 * timer with the stored delay.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A bolt. It flies straight, and now and then slows down, turns to its target and sets off again.</summary>
public abstract class MainBullet(BulletType bulletType) : BulletController(bulletType)
{
    const float MissAngle = 70;

    /// <summary>Of its speed, with each frame of the book while it stops or starts.</summary>
    const float SpeedStep = 0.1f;
    const float AimHeight = 1.2f;
    const float RaySeconds = 2;

    readonly KAVRO_Timer changeTrajectoryTimer = new();
    SceneObject? rayTarget;
    float changeTrajectoryDelay;
    bool isChangeTrajectoryRequested;
    bool changeTarget;
    bool isMissed;

    public event Action<MainBullet>? OnMoveVectorChangeAction;

    public bool IfMissed() => isMissed;

    /// <summary>Whom it would hit if nobody moved.</summary>
    public SceneObject? GetRayTarget() => rayTarget;
    /// <summary>
    /// Either is enough: the fighter it was aimed at, or one who merely stands in its line.
    /// </summary>
    public bool IfComesFor(HumanoidController fighter) => target == fighter || rayTarget == fighter.Object;
    public int GetChangeTrajectoryleftTime() => changeTrajectoryTimer.GetLeftTimeInSeconds();
    /// <summary>
    /// Sets the wait for the present leg only. The stored delay stays, and the next leg uses it
    /// again.
    /// </summary>
    public void IncreaseChangeTrajectoryTimer(float value) => changeTrajectoryTimer.Wait(value);
    public void SetChangeTrajectoryDelay(float value) => changeTrajectoryTimer.Wait(changeTrajectoryDelay = value);

    protected override void PauseInherit() => changeTrajectoryTimer.Pause();
    protected override void ResumeInherit() => changeTrajectoryTimer.Resume();

    protected override void ActivateInherit(Vector3 position)
    {
        if (simpleSpellController == null)
        {
            var sprite = AttachSprite(0.1f);
            // Subscribed only when the sprite is attached, because the ball keeps it. Doing so on
            // each flight would run the listeners several times and multiply the speed steps.
            sprite.OnFinalSpriteReachedAction += ListenerFinalSpriteReachedAction;
            sprite.OnFirstSpriteReachedAction += ListenerFirstSpriteReachedAction;
            sprite.OnSpriteChanged += ListenerSpriteChanged;
        }
        // whatever frame its last flight ended in
        simpleSpellController?.SetCurrentFrame(0);
        ActivatePhase(PhaseStart);
        SetMoveVector(moveVector);
        changeTrajectoryTimer.Wait(changeTrajectoryDelay);
        isChangeTrajectoryRequested = false;
        rayTarget = null;
        changeTarget = false;
        isMissed = false;
    }

    protected override void UpdateSpellContainerRotation(SimpleSpellController sprite)
    {
        var heading = moveVector.Level().SignedAngleTo(ObjectReferences.cameraController.Node.Forward.Level());
        // The fire book is turned half a circle against the others: a heading of 90 gives -90 for
        // fire and 90 for ice or poison.
        var turn = heading.Floor(2) - (GetBulletType() == BulletType.FIRE_BULLET ? 180 : 0);
        sprite.FaceCamera().SetSpriteContainerRotation(turn, Vector3.UnitZ);
    }

    protected override void FixedUpdateInherit()
    {
        // A target more than 70 degrees off the course counts as missed. The flag stops the draw
        // for a new target from being repeated at each step; Aim clears it for the next leg.
        if (!isMissed && target.Alive() && moveVector.AngleTo((target.GetPosition() - GetPosition()).Level()) > MissAngle)
        {
            isMissed = true;
            changeTarget = Chance.Int(10) > 4;
        }
        if (!changeTrajectoryTimer.IfReady())
        {
            UpdateRayTarget();
            return;
        }
        ActivatePhase(PhaseStop);
        isChangeTrajectoryRequested = true;
        // Started again at once, or the next step would find the timer ready and begin PhaseStop
        // anew.
        changeTrajectoryTimer.Wait(changeTrajectoryDelay);
    }

    public void UpdateRayTarget()
    {
        // The ray reaches as far as the bolt flies in two seconds, so 40 at a speed of 20. A bolt
        // that stands still looks 1 ahead.
        var length = GetMoveSpeed() > 0 ? RaySeconds * GetMoveSpeed() : 1;
        KAVRO_HelperCollides.IfCollides(out Collider? met, GetPosition(), moveVector, FightLayers.Fighters, length);
        rayTarget = met?.Object;
    }

    /// <summary>It passes through its own side, as long as it has one.</summary>
    public override void OnContact(Collider other)
    {
        var met = other.Get<IGameObject>();
        // Without an owner the right side is null and equals no team, so the bolt then hits both
        // sides.
        if (met is HumanoidController fighter && fighter.GetTeam() == owner?.GetTeam())
            return;
        // The fighter is told before the bolt ends, while it is still active. Something that is no
        // game object just stops it.
        met?.GameObjectCollisionAction(this);
        Deactevate();
    }

    // --- the book drives the flight

    void ListenerSpriteChanged(SimpleSpellController sprite)
    {
        if (activePhase?.id == PhaseStop)
            speedExtraValue -= GetMoveSpeed() * SpeedStep;
        else if (activePhase?.id is PhaseStart or PhaseRestart)
            speedExtraValue += GetMoveSpeed() * SpeedStep;
    }

    void ListenerFirstSpriteReachedAction(SimpleSpellController sprite)
    {
        if (activePhase?.id is PhaseRestart or PhaseRestartMove)
            Cruise();
    }

    void ListenerFinalSpriteReachedAction(SimpleSpellController sprite)
    {
        if (activePhase?.id is PhaseStart or PhaseRestart or PhaseRestartMove)
            Cruise();
        else if (activePhase?.id == PhaseStop)
        {
            ActivatePhase(PhaseRestart);
            if (isChangeTrajectoryRequested)
                Aim();
        }
    }

    void Cruise()
    {
        // PhaseRestart leads to PhaseRestartMove, and the other phases lead to PhaseMove, so a
        // restart passes through here twice.
        ActivatePhase(activePhase?.id == PhaseRestart ? PhaseRestartMove : PhaseMove);
        speedExtraValue = 0;
    }

    void Aim()
    {
        isChangeTrajectoryRequested = false;
        isMissed = false;
        if (changeTarget || !target.Alive())
        {
            changeTarget = false;
            target = BulletsManagerSettings.ChangeTarget(target.OrNone(), this);
            // A bolt that had to choose anew belongs to nobody, so it no longer spares its
            // thrower's side.
            owner = null;
        }
        // With nobody left to aim at it keeps its course, and the timer that FixedUpdateInherit
        // started brings the next try.
        if (target == null)
            return;
        SetMoveVector((target.GetPosition() + Vector3.UnitY * AimHeight - GetPosition()).Unit().Level());
        UpdateRayTarget();
        OnMoveVectorChangeAction?.Invoke(this);
        // Counted again from the turn, so that the time spent on stopping doesn't shorten the new
        // leg.
        changeTrajectoryTimer.Wait(changeTrajectoryDelay);
    }
}

public sealed class MainBulletFire() : MainBullet(BulletType.FIRE_BULLET)
{
    /// <summary>Ours burn blue, for as long as they can't hurt our own.</summary>
    protected override SpellAnimationType BookOf(ParticlePhase phase) =>
        owner?.GetTeam() == GameEngineValorbout.Ours ? SpellAnimationType.SPELL_1 : phase.spellAnimationType;
}

public sealed class MainBulletIce() : MainBullet(BulletType.ICE_BULLET);

public sealed class MainBulletPoison() : MainBullet(BulletType.POISON_BULLET);
