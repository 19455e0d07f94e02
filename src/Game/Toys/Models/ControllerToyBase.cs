/*
 * Ties together who a toy is, what it wears, its motions and its updates. EnableInherit clears
 * what an earlier use left behind; after that UpdateInherit drives walking, stance, hits, the
 * delayed motion and the markers, and FixedUpdateInherit the strolling. Subclasses bring motions,
 * holding places and skin meshes by overriding virtual methods that do nothing here. Index, kind,
 * team and room are given from outside and outlast EnableInherit.
 */
namespace KAVRO.Toys;

/// <summary>A toy in the scene, friend or monster. It strolls about its room until it is sent to a place in a fight.</summary>
public abstract partial class ControllerToyBase : Controller3DBase, IPointerDown
{
    public enum State { None, Idle, IdleFight, MoveTo, MoveToFight, RotateTo, RotateToFight, Stanned }

    public enum Animation { None, Idle, IdleFight, RotateRight, RotateLeft, MoveToWalk, Attack0, Attack2, Stanned }

    /// <summary>Free in its room, or sent to a fight or a defence line.</summary>
    public enum BehaviourState { None, Default, Fight }

    public enum Side { ToRight, ToLeft }

    public sealed record MoveToPoint(Vector3 position);

    public sealed record TransformForToyInventoryHolder(
        SceneNode transform, Vector3 localPosition = default, Vector3 localRotation = default);

    /// <summary>A trigger is a value of 1.</summary>
    sealed record AnimatorCallDelayHolder(string name, int value, KAVRO_Timer delayTimer);

    protected const string Motion = "animation";
    protected const string AttackType = "AttackType";
    protected const string ActionAttack = "ActionAttack";

    /// <summary>
    /// Far out of sight, for a model that this toy has no place to hold.
    /// </summary>
    static readonly Vector3 parkingPlace = new(-99999, -99999, 0);

    [Set] protected Animator hashAnimator;
    [Set] protected BoxCollider boxCollider;
    [Set] protected MeshRenderer mainModelMeshRenderer;

    /// <summary>
    /// At most one model a slot. A skin makes no entry, so asking for its slot doesn't show it.
    /// </summary>
    readonly Dictionary<TToyInventorySlotType, ControllerToyInventoryBase> controllerToyInventoryAppliedList = [];
    AnimatorCallDelayHolder? animatorCallDelayHolder;
    Vector3 defaultScale;
    State state;
    BehaviourState behaviourState;
    SettingsToys.ToyIndex toyIndex;
    TToyType tToyType;
    TToyTeam tToyTeam;
    RoomType roomType;

    /// <summary>
    /// Has to run before EnableInherit, which writes this scale back through
    /// AppearAfterDeathAction; a scale not yet noted would be zero.
    /// </summary>
    protected override void InitializeInherit() => defaultScale = Node.LocalScale;

    protected override void EnableInherit()
    {
        state = State.None;
        behaviourState = BehaviourState.Default;
        // Must be false before ResetMoveToRandomPointTimer below, which sets no timer while it is
        // true.
        moveToRandomPointBlock = false;
        isInLane = false;
        animatorCallDelayHolder = null;
        // These lists are only emptied: nothing is hidden or destroyed here, and no event is
        // raised.
        attackActionHolderList.Clear();
        controllerToyInventoryAppliedList.Clear();
        controllerToyModifierAppliedList.Clear();
        AppearAfterDeathAction();
        StopMoving();
        ResetMoveToRandomPointTimer(isFromInit: true);
    }

    /// <summary>
    /// Once the toy is gone nothing would move its markers any more, so they are hidden with it.
    /// </summary>
    protected override void DestroyInherit() => ModifierClearAll();

    protected override void UpdateInherit()
    {
        // Walking and stance come first because the markers at the end are placed from the
        // position and stanceTaken of this same frame.
        UpdateMoving();
        UpdateStance();
        UpdateHits();
        if (animatorCallDelayHolder is { } call && call.delayTimer.IfReady())
            AnimationPlayInt(call.name, call.value, 0);
        foreach (var marker in controllerToyModifierAppliedList)
            ModifierUpdatePosition(marker);
    }

    protected override void FixedUpdateInherit() => UpdateWandering();

    public virtual void OnPointerDown(PointerEvent e) => ActionClickDown();
    public virtual void ActionClickDown() { }

    // --- motions

    public virtual void AnimationActivateState(Animation animation) => AnimationPlay(animation, 0);
    public virtual void AnimationPlay(Animation animation, float delay) { }

    public void AnimationPlayTrigger(string name, float delay) => AnimationPlayInt(name, 1, delay);

    /// <summary>Only one call waits at a time, and none outlasts a newer value of its name.</summary>
    public void AnimationPlayInt(string name, int value, float delay)
    {
        if (delay != 0)
        {
            // A call that was waiting is dropped unplayed, even if it had another name.
            animatorCallDelayHolder = new(name, value, new KAVRO_Timer().Wait(delay));
            return;
        }
        // Without this an older delayed value would come later and overwrite the one set now. A
        // waiting call of another name stays.
        if (animatorCallDelayHolder?.name == name)
            animatorCallDelayHolder = null;
        hashAnimator.Set(name, value);
    }

    // --- what it wears

    public virtual MeshRenderer[] GetMeshSkinnedForToyInventory(TToyInventory item) => [];
    /// <summary>
    /// Null means that the toy can't hold the item, and SetToyInventoryItem then parks the model.
    /// </summary>
    public virtual TransformForToyInventoryHolder? GetTransformForToyInventory(TToyInventory item) => null;

    /// <param name="model">A skin has none. An item that this toy can't hold counts all the same, unseen.</param>
    public void SetToyInventoryItem(
        TToyInventory item, TToyInventorySlotType slotType, ToyInventoryItem.ToyMaterial colour, ControllerToyInventoryBase? model)
    {
        if (model != null)
        {
            if (GetTransformForToyInventory(item) is { } hold)
            {
                // The parent comes first, with the transform reset, so that the place and rotation
                // after it count from the holding node.
                model.SetParent(hold.transform, resetTransform: true, worldPositionStays: false);
                model.Node.LocalPosition = hold.localPosition;
                model.Node.LocalEuler = hold.localRotation;
            }
            else
                model.Park(this, parkingPlace);
            // The slot's former model is destroyed before the new one is entered. The model passed
            // in must therefore not be the one already in this slot.
            GetToyInventoryController(slotType)?.Destroy();
            controllerToyInventoryAppliedList[slotType] = model;
        }
        // Runs with or without a model, as this is how a skin is shown. Each mesh gets this one
        // material in place of all it had.
        foreach (var renderer in GetMeshSkinnedForToyInventory(item))
            renderer.Materials = [colour.material];
    }

    public ControllerToyInventoryBase? GetToyInventoryController(TToyInventorySlotType slotType) =>
        controllerToyInventoryAppliedList.GetValueOrDefault(slotType);

    /// <summary>
    /// None when the weapon slot is empty, and IfCanAttackRanged then asks IfWand of that None.
    /// </summary>
    public TToyInventory GetToyInventoryWeapon() =>
        GetToyInventoryController(TToyInventorySlotType.Weapon0)?.GetTToyInventory() ?? TToyInventory.None;

    public bool IfCanAttackRanged() => GetToyInventoryWeapon().IfWand();

    /// <summary>In a crowd that walks together it is round, and takes no taps.</summary>
    public void ActivateJourneyCollectingMode()
    {
        boxCollider.Size = new(0.8f, 0.55f, 1.2f);
        boxCollider.Solid = false;
        // GetOrAdd lets this be called again without a second capsule or crowd body.
        var capsule = Object.GetOrAdd<CapsuleCollider>();
        capsule.Centre = new(0, 0.3f, 0);
        capsule.Radius = 0.3f;
        capsule.Height = 0.3f;
        Object.GetOrAdd<CrowdBody>();
    }

    // --- who it is

    public State GetState() => state;
    public BehaviourState GetBehaviourState() => behaviourState;
    public Animator GetAnimator() => hashAnimator;
    public SettingsToys.ToyIndex GetToyIndex() => toyIndex;
    public void SetToyIndex(SettingsToys.ToyIndex value) => toyIndex = value;
    public TToyType GetTToyType() => tToyType;
    public void SetTToyType(TToyType value) => tToyType = value;
    public TToyTeam GetTToyTeam() => tToyTeam;
    /// <summary>
    /// Set it before TakeLane and GetFightAngle, which read the team when called: a ring coloured
    /// earlier isn't coloured again.
    /// </summary>
    public void SetTToyTeam(TToyTeam value) => tToyTeam = value;
    public RoomType GetRoomType() => roomType;
    /// <summary>
    /// Goes to the listener that chooses where to stroll, and decides in which room's list the toy
    /// is found.
    /// </summary>
    public void SetRoomType(RoomType value) => roomType = value;
}
