/*
 * Keeps a fighter's state from the moment it is taken out of the pool until it goes back, and
 * hands orders on to the components that walk, think, shoot and jump. OnWake has the subclass make
 * those components and then passes their events on. Activate starts a life, DeathAction ends it on
 * the field, and Deactivate takes the fighter off. Unless paused, OnFrame advances the walk, the
 * effects and the subclass. The components read the dead, paused, walking and fight flags through
 * getters, so a changed flag reaches them at their next check.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// A fighter: its life on the field, its health and its walk. It doesn't think; its <see cref="HumanoidAI"/> does.
/// </summary>
public abstract partial class HumanoidController : Component, IPoolObject, ITeam, IGameObject, IPointerClick
{
    const float TargetMarkRadius = 1.15f;
    protected const float SeenRadius = 90;

    [Set] protected MeshRenderer[] modelsWithMaterial;
    [Set] protected Animator hashAnimator;
    [Set] protected CapsuleCollider hashCapsuleCollider;
    [Set] protected Walker hashNavMeshAgent;

    // from the moment it wakes
    protected HumanoidAI humanoidAi;
    protected HumanoidMove hashHumanoidMove;
    protected HumanoidWeapon hashHumanoidWeapon;
    protected HumanoidJumpMode hashHumanoidJumpMode;
    HumanoidModifiers humanoidModifiers;

    ControllerHandHelper? controllerHandHelper;
    FloorMark? targetMark;
    GameObjectType gameObjectType;
    TeamType teamType;
    int team;
    /// <summary>
    /// Kept apart from the animator's own speed, which a pause sets to 0, so that Resume can bring
    /// back a slowed or hastened pace.
    /// </summary>
    float motionSpeed = 1;
    /// <summary>
    /// Stays true through death until Deactivate, so a corpse on the field doesn't count as free
    /// for the pool.
    /// </summary>
    bool isActive;
    bool isDead;
    bool isPaused;
    /// <summary>
    /// Activate turns it on. While it is off, HumanoidMove ignores the animator's root motion and a
    /// bot's step direction isn't refreshed.
    /// </summary>
    bool isFightMode;
    bool isConfusion;
    bool isDemonstrateMode;

    public delegate void CreateBulletDelegate(HumanoidController owner, BulletType bulletType, HumanoidController target,
        Vector3 position, Vector3 direction, float strength);

    public event Action<HumanoidController>? OnActivateEvent;
    public event Action<HumanoidController>? OnDeactivateEvent;
    public event Action<HumanoidController>? OnDeathAction;
    public event Action<HumanoidController>? OnClickAction;
    public event Action<MoveToPoint, HumanoidController>? OnMoveToPointChangedEvent;
    public event Action<HumanoidController>? OnFinishMoveToPointReachedEvent;
    public event CreateBulletDelegate? OnActionCreateBullet;

    /// <summary>Makes the AI, and adds the parts that move, shoot and jump.</summary>
    protected abstract void AwakeInherit();
    protected virtual void StartInherit() { }
    protected abstract void UpdateInherit();
    protected virtual void FixedUpdateInherit() { }
    protected abstract void ActivateInherit(Vector3 position);
    protected abstract void DeactivateInherit();
    protected abstract void DeathActionInherit();
    protected abstract void CreateSpellInherit(SpellType spellType);
    protected abstract void PauseInherit();
    protected abstract void ResumeInherit();

    protected override void OnWake()
    {
        humanoidModifiers = new(this);
        // Must have set humanoidAi and hashHumanoidWeapon by the time it returns, because the
        // subscriptions below read them at once.
        AwakeInherit();
        // The lambda reads the fighter's own event at the moment of the shot, so listeners that
        // join after waking are served as well.
        hashHumanoidWeapon.OnActionCreateBullet += (owner, bulletType, target, position, direction, force) =>
            OnActionCreateBullet?.Invoke(owner, bulletType, target, position, direction, force);
        humanoidAi.OnMoveToPointChangedEvent += point => OnMoveToPointChangedEvent?.Invoke(point, this);
        humanoidAi.OnFinishMoveToPointReachedEvent += _ => OnFinishMoveToPointReachedEvent?.Invoke(this);
    }

    protected override void OnStart() => StartInherit();

    protected override void OnFrame()
    {
        if (isPaused)
            return;
        // The dead neither walk nor have their effects advanced, but UpdateInherit below still
        // runs for them.
        if (!isDead)
        {
            if (isMovingTo)
                MoveToUpdate();
            humanoidModifiers.Update();
        }
        UpdateInherit();
    }

    protected override void OnPhysicsStep()
    {
        if (!isPaused)
            FixedUpdateInherit();
    }

    public void OnPointerClick(PointerEvent e)
    {
        e.NextCounts = true;
        OnClickAction?.Invoke(this);
    }

    // --- life

    public void Activate(Vector3 position)
    {
        // A pooled fighter carries leftovers of its last life. Dying doesn't clear isMovingTo by
        // itself, for instance, and a walk left on would make OnFrame head for the old place.
        controllerHandHelper = null;
        prevPositionRepeatTimes = 0;
        isActive = true;
        isMovingTo = false;
        isConfusion = false;
        // Has to come before EnableMovement, which returns at once for the dead and would leave
        // the speed at 0.
        isDead = false;
        isFightMode = true;
        Object.Active = true;
        SetSolid(true);
        hashNavMeshAgent.Warp(position);
        EnableMovement();
        ShowBotWorldInfoInfo();
        humanoidAi.Reset();
        // Neither death nor Deactivate ends a pause, so one that left the field while paused would
        // come back frozen without this.
        if (isPaused)
            Resume();
        // The subclass is set up before listeners hear of the new life.
        ActivateInherit(position);
        OnActivateEvent?.Invoke(this);
        if (!isDemonstrateMode)
            TakePassiveBonuses();
        Heal(0, SpellType.NONE, 0);
    }

    /// <summary>
    /// Leaves the body visible and the fighter active; Deactivate removes it later. The flag is
    /// raised first, so an effect that ends in LeaveField can't give movement back: EnableMovement
    /// ignores the dead.
    /// </summary>
    public void DeathAction()
    {
        isDead = true;
        SetSolid(false);
        LeaveField();
        DisableMovement();
        OnDeathAction?.Invoke(this);
        DeathActionInherit();
    }

    /// <summary>
    /// Works with or without a death before it. After a death LeaveField runs a second time, so
    /// whatever is added there must bear being repeated.
    /// </summary>
    public void Deactivate()
    {
        isActive = false;
        LeaveField();
        DeactivateInherit();
        Object.Active = false;
        OnDeactivateEvent?.Invoke(this);
    }

    /// <summary>
    /// A body that isn't solid also gives up its elbow room as a walker, so the two always change
    /// together here.
    /// </summary>
    void SetSolid(bool value)
    {
        hashCapsuleCollider.Solid = value;
        hashNavMeshAgent.Radius = value ? Numbers.ElbowRoom : 0;
    }

    /// <summary>Effects end here: undone later, they would spoil the next life.</summary>
    void LeaveField()
    {
        // Also reopens the link of a leap cut short, which would otherwise stay closed to the
        // other fighters.
        hashHumanoidJumpMode.Reset();
        humanoidModifiers.Clear();
        DestroyControllerHandHelper();
        HideBotWorldInfoInfo();
        controllerCharacterHealth = null;
    }

    /// <summary>
    /// Pauses don't nest: a second call does nothing, and one Resume ends the pause however often
    /// it was asked for. A component with timers of its own has to be stopped here and started
    /// again in Resume.
    /// </summary>
    public void Pause()
    {
        if (isPaused)
            return;
        isPaused = true;
        hashAnimator.Speed = 0;
        // the walker keeps its way, a leap and a push for later
        hashNavMeshAgent.SwitchedOn = false;
        humanoidAi.Pause();
        humanoidModifiers.Pause();
        hashHumanoidJumpMode.Pause();
        hashHumanoidWeapon.Pause();
        PauseInherit();
    }

    public void Resume()
    {
        if (!isPaused)
            return;
        isPaused = false;
        hashAnimator.Speed = motionSpeed;
        hashNavMeshAgent.SwitchedOn = true;
        humanoidAi.Resume();
        humanoidModifiers.Resume();
        hashHumanoidJumpMode.Resume();
        hashHumanoidWeapon.Resume();
        ResumeInherit();
    }

    /// <summary>1 is the usual one. In a pause it counts from its end.</summary>
    public void SetMotionSpeed(float value)
    {
        motionSpeed = value;
        if (!isPaused)
            hashAnimator.Speed = value;
    }

    public bool PoolIfObjectActive() => isActive;
    public bool IfDead() => isDead;
    public bool IfPaused() => isPaused;

    // --- spells and effects

    /// <param name="lifeTime">-1 is the effect's own.</param>
    public void AddModifier(ModifierType modifierType, float lifeTime)
    {
        // LeaveField cleared the effects at death. One added to a corpse would not advance, since
        // OnFrame passes the dead by.
        if (!isDead)
            humanoidModifiers.AddModifier(modifierType, lifeTime);
    }

    public void RemoveModifier(ModifierType modifierType) => humanoidModifiers.RemoveModifier(modifierType);
    public bool IfHasModifier(ModifierType modifierType) => humanoidModifiers.IfHasModifier(modifierType);

    /// <summary>Shows a spell on its body, if its kind has a look for it.</summary>
    public void CreateSpell(SpellType spellType) => CreateSpellInherit(spellType);

    /// <summary>
    /// Drops the AI's plans and ends the walk at once. DisableConfusion only lowers the flag, so
    /// the old walk doesn't resume and a new MoveTo is needed.
    /// </summary>
    public void EnableConfusion()
    {
        humanoidAi.Reset();
        StopWalk();
        isConfusion = true;
    }

    public void DisableConfusion() => isConfusion = false;
    public bool IfConfusion() => isConfusion;
    public void EnableFightMode() => isFightMode = true;
    public void DisableFightMode() => isFightMode = false;
    public bool IfFightMode() => isFightMode;

    // --- who it is

    public int GetTeam() => team;
    /// <summary>
    /// Changes the number alone. Which team list holds the fighter is decided by AddHumanoid and
    /// RemoveHumanoid of the registry.
    /// </summary>
    public void SetTeam(int value) => team = value;
    public TeamType GetTeamType() => teamType;
    public void SetTeamType(TeamType value) => teamType = value;
    public GameObjectType GetGameObjectType() => gameObjectType;
    public void SetGameObjectType(GameObjectType value) => gameObjectType = value;

    /// <summary>One that is only shown takes no passive bonuses.</summary>
    public void SetDemonstrateMode(bool value) => isDemonstrateMode = value;

    public void SetMaterial(Material material)
    {
        // Replaces the first material and keeps the others in order: [a, b, c] becomes [material,
        // b, c].
        foreach (var model in modelsWithMaterial)
            model.Materials = [material, .. model.Materials.Skip(1)];
    }

    /// <summary>A hand is slow to appear, so a ring at the feet shows at once who is meant.</summary>
    public void SetControllerHandHelper(ControllerHandHelper hand)
    {
        controllerHandHelper = hand;
        // Made at the first use, then only hidden and shown again.
        targetMark ??= FloorMark.Below(Node, SpellSigns.Target);
        // The node of one that hovers is above the floor, so the ring hangs lower by that height:
        // at a Hover of 1 it lies at Lift - 1 from the node.
        targetMark.Node.LocalPosition = new(0, FloorMark.Lift - GetNavMeshAgent().Hover, 0);
        targetMark.Show(TargetMarkRadius, Colour.White);
    }

    public bool IfHasControllerHandHelper() => controllerHandHelper != null;

    /// <summary>
    /// Does nothing harmful when there is no hand or mark, which LeaveField relies on. The mark is
    /// hidden but kept for the next hand.
    /// </summary>
    public void DestroyControllerHandHelper()
    {
        targetMark?.Hide();
        controllerHandHelper?.Destroy();
        controllerHandHelper = null;
    }

    // --- its parts

    public HumanoidAI GetHumanoidAi() => humanoidAi;
    public HumanoidWeapon GetHumanoidWeapon() => hashHumanoidWeapon;
    public HumanoidJumpMode GetBotJumpMode() => hashHumanoidJumpMode;
    public Animator GetAnimator() => hashAnimator;
    public Walker GetNavMeshAgent() => hashNavMeshAgent;
    public Vector3 GetPosition() => Node.Position;
    /// <summary>
    /// Squared and with the height included, so compare it with a squared reach: within 5 units
    /// means below 25.
    /// </summary>
    public float SqrDistanceTo(Vector3 place) => Vector3.DistanceSquared(Node.Position, place);

    /// <summary>
    /// Returns what it was given, so a subclass can add a component and store it in its field in
    /// one expression.
    /// </summary>
    protected T AddPart<T>(T part) where T : Component
    {
        Object.Add(part);
        return part;
    }
}
