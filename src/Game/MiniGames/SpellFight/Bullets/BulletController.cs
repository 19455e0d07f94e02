/*
 * Carries what all balls share: movement, life time, pausing, the phases of their look and the
 * values their thrower sets. Build makes the node once, and a pool can then reuse the ball through
 * Activate and Deactevate. Each frame moves it along moveVector, while each physics step turns its
 * sprite and runs FixedUpdateInherit, where a subclass decides about its course or landing. A
 * flight ends in Deactevate, by life time or by the subclass. Owner, target, damage, speed and
 * direction outlive a flight, so whoever launches the ball must set them again.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A ball in flight. It moves itself, and shows one phase of its flip-book at a time.</summary>
public abstract class BulletController(BulletType bulletType) : Component, IGameObject, IPoolObject, IContact
{
    public const string PhaseStart = "PhaseStart";
    public const string PhaseMove = "PhaseMove";
    public const string PhaseStop = "PhaseStop";
    public const string PhaseRestart = "PhaseRestart";
    public const string PhaseRestartMove = "PhaseRestartMove";

    readonly KAVRO_Timer lifeTimer = new();
    [Set] SphereCollider hashSphereCollider;
    ParticlePhase[] particlePhases = [];
    HumanoidController? shotBy;
    /// <summary>
    /// The pool's sign that the ball is taken. It is separate from isPaused, since a paused ball is
    /// still in use.
    /// </summary>
    bool isActive;
    bool isPaused;

    /// <summary>Borrowed for its first flight, and kept.</summary>
    protected SimpleSpellController? simpleSpellController;
    protected ParticlePhase? activePhase;
    protected HumanoidController? target;
    protected HumanoidController? owner;
    protected Vector3 moveVector;
    protected float moveSpeed;
    protected float speedExtraValue;
    protected int damage;
    protected int playerTeam;

    public event Action<BulletController>? OnDestroyAction;

    /// <summary>
    /// The type parameter names the node. Particles get child nodes that begin switched off, and a
    /// phase without particles gets none.
    /// </summary>
    public static T Build<T>(float radius, params ParticlePhase[] phases) where T : BulletController, new()
    {
        var bullet = new T();
        bullet.particlePhases = phases;
        bullet.hashSphereCollider = new() { Radius = radius, Trigger = true };
        var root = new SceneNode(typeof(T).Name) { bullet, bullet.hashSphereCollider };
        foreach (var phase in phases)
        {
            if (phase.particle is not { } particle)
                continue;
            var specks = new SceneNode(phase.id) { particle };
            specks.Object.Active = false;
            root.Add(specks);
        }
        return bullet;
    }

    protected abstract void ActivateInherit(Vector3 position);
    protected abstract void FixedUpdateInherit();
    protected abstract void UpdateSpellContainerRotation(SimpleSpellController sprite);
    protected virtual SpellAnimationType BookOf(ParticlePhase phase) => phase.spellAnimationType;
    protected virtual void PauseInherit() { }
    protected virtual void ResumeInherit() { }
    public abstract void OnContact(Collider other);

    // --- life

    public void Activate(Vector3 position)
    {
        Node.LocalPosition = position;
        isActive = true;
        speedExtraValue = 0;
        Object.Active = true;
        ActivateInherit(position);
        // Comes last so that the timers and the sprite which ActivateInherit has just set up run
        // too, even if the ball was paused when its last flight ended.
        Resume();
    }

    public void Deactevate()
    {
        // Listeners are told first, while the ball still counts as active, so they can read its
        // state and the pool can't lend it out in the middle of the call.
        OnDestroyAction?.Invoke(this);
        isActive = false;
        Object.Active = false;
    }

    public void Pause()
    {
        isPaused = true;
        // one that has just flown into somebody hits when the match goes on
        hashSphereCollider.Solid = false;
        lifeTimer.Pause();
        simpleSpellController?.Pause();
        PauseInherit();
    }

    public void Resume()
    {
        isPaused = false;
        hashSphereCollider.Solid = true;
        lifeTimer.Resume();
        simpleSpellController?.Resume();
        ResumeInherit();
    }

    protected override void OnFrame()
    {
        // A ball at speed 0 skips the life check as well, so it doesn't expire while it stands
        // still.
        if (isPaused || GetMoveSpeed() == 0)
            return;
        // The length of moveVector counts too. With length 1, speed 20 and a frame of 0.02 seconds
        // the ball moves 0.4.
        Node.Position += moveVector * (Clock.Delta * GetMoveSpeed());
        if (lifeTimer.IfReady())
            Deactevate();
    }

    protected override void OnPhysicsStep()
    {
        if (isPaused)
            return;
        if (simpleSpellController != null)
            UpdateSpellContainerRotation(simpleSpellController);
        FixedUpdateInherit();
    }

    // --- its look

    protected SimpleSpellController AttachSprite(float height) => simpleSpellController = ObjectReferences.spellsManager
        .GetSimpleSpellController()
        .Activate()
        .SetParent(Node)
        .FaceCamera()
        .SetLocalPosition(new(0, height, 0))
        .SetSpriteLayer(SortingLayer.SpellsAndBullets);

    /// <summary>
    /// Gives null for an id that this ball wasn't built with. If two phases share an id, the first
    /// one wins.
    /// </summary>
    public ParticlePhase? GetPhase(string phaseId)
    {
        foreach (var phase in particlePhases)
            if (phase.id == phaseId)
                return phase;
        return null;
    }

    /// <summary>
    /// Ends the old phase before it starts the new one, since both use the same sprite. An unknown
    /// id leaves no phase active. BookOf is asked at this moment, so a change of owner shows only
    /// from the next phase on.
    /// </summary>
    public void ActivatePhase(string phaseId)
    {
        activePhase?.Deactivate(simpleSpellController);
        activePhase = GetPhase(phaseId);
        activePhase?.Activate(simpleSpellController, BookOf(activePhase));
    }

    /// <summary>Specks can't be turned once they fly, so those of the present phase begin anew.</summary>
    void TurnParticles()
    {
        // Each phase gets the angle, not just the present one, so that later phases also start out
        // right. A signed angle of 90 gives 180 - 90 = 90.
        var startRotation = 180 - moveVector.SignedAngleTo(Vector3.UnitZ).Floor(2);
        foreach (var phase in particlePhases)
            phase.SetStartRotation(startRotation);
        activePhase?.Restart();
    }

    // --- what it is

    public GameObjectType GetGameObjectType() => GameObjectType.BULLET;
    public void GameObjectCollisionAction(Component other) { }
    public bool PoolIfObjectActive() => isActive;
    public BulletType GetBulletType() => bulletType;
    public ParticlePhase? GetActivePhases() => activePhase;
    public HumanoidController? GetOwner() => owner;
    public HumanoidController? GetTarget() => target;
    public HumanoidController? ShotBy() => shotBy;
    public Vector3 GetPosition() => Node.Position;
    public Vector3 GetMoveVector() => moveVector;
    /// <summary>
    /// The speed in effect. Subclasses slow down or speed up through the extra part and leave
    /// moveSpeed as the value to return to.
    /// </summary>
    public float GetMoveSpeed() => moveSpeed + speedExtraValue;
    public float GetSpeedExtraValue() => speedExtraValue;
    public int GetDamage() => damage;
    public int GetPlayerTeam() => playerTeam;

    public BulletController SetOwner(HumanoidController? value) => With(ref owner, value);
    public BulletController ShotBy(HumanoidController value) => With(ref shotBy, value);
    public BulletController SetTarget(HumanoidController? value) => With(ref target, value);
    public BulletController SetMoveSpeed(float value) => With(ref moveSpeed, value);
    public BulletController SetSpeedExtraValue(float value) => With(ref speedExtraValue, value);
    /// <summary>
    /// The constructor parameter is the stored type, and this changes it. Subclasses should
    /// therefore ask GetBulletType() and not hold on to their own parameter.
    /// </summary>
    public BulletController SetBulletType(BulletType value) => With(ref bulletType, value);
    public BulletController SetDamage(int value) => With(ref damage, value);

    /// <summary>The team that is credited with what a falling ball does.</summary>
    public BulletController SetPlayerTeam(int value) => With(ref playerTeam, value);

    /// <summary>
    /// The time runs from this call. Activate doesn't start it again, so each flight needs its own
    /// call.
    /// </summary>
    public BulletController SetLifeTime(float seconds)
    {
        lifeTimer.Wait(seconds);
        return this;
    }

    /// <summary>
    /// Use this rather than writing the field, because the look has to turn with the course. A
    /// sprite is turned in place; particles are restarted only for a fire bullet without a sprite.
    /// </summary>
    public BulletController SetMoveVector(Vector3 value)
    {
        moveVector = value;
        if (simpleSpellController != null)
            UpdateSpellContainerRotation(simpleSpellController);
        else if (bulletType == BulletType.FIRE_BULLET)
            TurnParticles();
        return this;
    }

    /// <summary>
    /// The setters return the base type, so a method that only a subclass has, such as
    /// SetSqrRadius, can't follow them in a chain.
    /// </summary>
    BulletController With<T>(ref T field, T value)
    {
        field = value;
        return this;
    }
}
