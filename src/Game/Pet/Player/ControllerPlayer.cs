using KAVRO.Customization;
using KAVRO.Home;

namespace KAVRO.Pet;

/// <summary>
/// The pet at home: goes where it is sent, turns, tells when it comes and leaves, and takes the player's touch. All
/// that happens in the rooms reaches it through <see cref="ObjectReferences"/>.
/// </summary>
public sealed partial class ControllerPlayer : Component, IPointerDown, IPointerUp, ICustomizablePlayer
{
    public enum BoneType { LEFT_FOOT, RIGHT_FOOT, LEFT_HAND, RIGHT_HAND, SPINE, HEAD, TEATH, SHOWER_HEAD, SHOWER_BODY, MOUTH }
    public enum PlayerCam { INTERACTION, PAT_A_CAKE, FOOTBALL, TICKLE }

    const float CloseAccuracy = 0.01f;

    /// <summary>Seconds of a press until it is tickling, and from hearts to hearts before that.</summary>
    const double PressToTickle = 0.3;
    const double HeartsApart = 0.1;
    const int HeartsAtOnce = 5;

    /// <summary>Pixels to the side after which a finger is beside it, and back by which it shows that it rubs.</summary>
    const float BesideThePet = 200;
    const float TurnedBack = 10;

    /// <summary>Seconds for which it looks at a pointer that has moved.</summary>
    const float PointerInterest = 3;

    readonly Tolvex_Timer tickleManagerActivateEnableTimer = new();
    readonly Tolvex_Timer pointerTimer = new();
    readonly Tolvex_Timer doubleClickTimer = new();
    readonly List<PlayerAnimation> playerAnimations = [];
    PlayerAnimationLocomotion playerAnimationLocomotion;
    Tolvex_Timer createHartTimer = new();
    Tolvex_Timer activateTicleManagerTimer = new();
    ColliderMouseDrag? drag;
    Vector2 pointer;
    SceneObject? hat;
    Flies? flies;
    SceneNode? watched;
    PointerEvent? finger;
    float farthest;
    bool isMouseDown;
    int touches;
    bool isVisible = true;
    bool playerInteractionEnable;

    /// <summary>Where it stood when it woke: the height at which it walks, and the depth of its walking line.</summary>
    Vector3 offset;

    /// <summary>Something that flies along beside it, where a scene gives it that; the home gives none.</summary>
    public SceneNode? birds;

    static readonly Vector3 birdsPosition = new(-5, 5.5f, 0);

    public event Action? OnLeftHandClickAction;
    public event Action? OnRightHandClickAction;

    /// <summary>Drags on the pet: the start comes with the way from the finger to the pet, the others with places.</summary>
    public event Action<Vector3>? OnMouseDragStart;
    public event Action<Vector3>? OnMouseDragAction;
    public event Action<Vector3>? OnMouseDragStop;

    protected override void OnWake()
    {
        ObjectReferences.playerController = this;
        offset = Node.Position;
        foreach (var animation in (PlayerAnimation[])
        [
            Object.GetOrAdd<PlayerAnimationBed>(), playerAnimationLocomotion = Object.GetOrAdd<PlayerAnimationLocomotion>(),
            Object.GetOrAdd<PlayerAnimationDinnerTable>(), Object.GetOrAdd<PlayerAnimationPatACake>(),
            Object.GetOrAdd<PlayerAnimationFootball>(), Object.GetOrAdd<PlayerAnimationTickle>(), Object.GetOrAdd<PlayerAnimationChair>(),
            Object.GetOrAdd<PlayerAnimationToilet>(), Object.GetOrAdd<PlayerAnimationTeath>(), Object.GetOrAdd<PlayerAnimationShower>(),
            Object.GetOrAdd<PlayerAnimationCommon>(), Object.GetOrAdd<PlayerAnimationRingside>(), Object.GetOrAdd<PlayerAnimationStartGame>(), Object.GetOrAdd<PlayerAnimationCarousel>(),
        ])
        {
            animation.SetAnimator(animator);
            playerAnimations.Add(animation);
        }
        animator.Carried += Carried;
    }

    protected override void OnStart()
    {
        ActivateDragging();
        OnPress(BoneType.LEFT_HAND, () =>
        {
            Life.Clap(left: true);
            OnLeftHandClickAction?.Invoke();
        });
        OnPress(BoneType.RIGHT_HAND, () =>
        {
            Life.Clap(left: false);
            OnRightHandClickAction?.Invoke();
        });
        foreach (var bone in (BoneType[])[BoneType.LEFT_HAND, BoneType.RIGHT_HAND, BoneType.TEATH, BoneType.SHOWER_HEAD, BoneType.SHOWER_BODY])
            DeactivateBone(bone);
    }

    void OnPress(BoneType bone, Action told) => GetBoneTransform(bone)!.Object.GetOrAdd<ColliderMouseDown>().OnMouseDownAction += told;

    protected override void OnFrame()
    {
        if (!isVisible)
            return;
        TakePress();
        if (flies.Alive())
            flies.Node.Position = AboveHead();
        if (birds != null && birds.Object.Alive())
            birds.Position = Node.Position + birdsPosition;
        Look();
        Go();
    }

    /// <summary>Its eyes follow that; with nothing they are free again.</summary>
    public void Watch(SceneNode? thing) => watched = thing;

    // --- touched

    public void OnPointerDown(PointerEvent e)
    {
        if (!PermissionsSystem.GetInstance().IfPlayerInteractionManagerAvailable() || Input.Touches.Count > 1)
            return;
        isMouseDown = true;
        finger = e;
        farthest = 0;
        AnswerTouch();
        createHartTimer = new();
        activateTicleManagerTimer = new Tolvex_Timer().Wait(PressToTickle);
    }

    /// <summary>It beams; at every second touch it also jumps for joy.</summary>
    void AnswerTouch()
    {
        if (ObjectReferences.mainManager?.GetActiveManager()?.GetManagerType() != ManagerType.DEFAULT)
        {
            Life.Poke();
            return;
        }
        DogGreeting.AnswerTouch();
        Life.Please();
        if (touches++ % 2 == 1)
            AnimationController<PlayerAnimationCommon>().ActivateJoy(0);
    }

    public void OnPointerUp(PointerEvent e)
    {
        isMouseDown = false;
        doubleClickTimer.Wait(LateClicks.DoubleClickSeconds);
    }

    /// <summary>It may have walked on: a second click isn't meant for what stood behind it.</summary>
    public bool IfJustTouched() => !doubleClickTimer.IfReady();

    /// <summary>A finger that is still down from brushing or kicking doesn't mean to tickle.</summary>
    public void ForgetPress() => isMouseDown = false;

    /// <summary>A held press sends hearts up, and leads into tickling if the pet may play.</summary>
    void TakePress()
    {
        var main = ObjectReferences.mainManager;
        if (!isMouseDown || main?.GetActiveManager()?.GetManagerType() != ManagerType.DEFAULT)
            return;
        if (ObjectReferences.gameManager?.IfSlidingOrZooming() == true && finger != null && IfDragLeaves(finger))
        {
            ForgetPress();
            return;
        }
        if (activateTicleManagerTimer.IfReady() && playerInteractionEnable && tickleManagerActivateEnableTimer.IfReady()
            && !GameEngine.GetSettingsLevel().IfNewcomer() && ObjectReferences.tickleManager is { } tickle)
            main.ActivateManager(tickle);
        else if (createHartTimer.IfReady())
        {
            createHartTimer.Wait(HeartsApart);
            ObjectReferences.heartManager?.CreateHarts(Node.Position + new Vector3(0, 2, 1), HeartsAtOnce);
        }
    }

    /// <summary>
    /// A finger that slides the room may also rub the pet: it is waited for as long as it goes ever farther. A long stroke
    /// goes beyond the pet, but comes back at once.
    /// </summary>
    bool IfDragLeaves(PointerEvent finger)
    {
        var way = MathF.Abs(finger.Position.X - finger.PressPosition.X);
        if (way > BesideThePet)
            return activateTicleManagerTimer.IfReady();
        if (way > farthest)
        {
            farthest = way;
            activateTicleManagerTimer.Wait(PressToTickle);
        }
        else if (way < farthest - TurnedBack)
            farthest = BesideThePet;
        return false;
    }

    public bool IfMouseDown() => isMouseDown;

    /// <summary>Whether a press may lead into tickling.</summary>
    public void EnablePlayerInteractionEnable() => playerInteractionEnable = true;
    public void DisablePlayerInteractionEnable() => playerInteractionEnable = false;

    /// <summary>For so long a press doesn't lead into tickling again.</summary>
    public void SetTickleManagerActivateEnableTimer(float seconds) => tickleManagerActivateEnableTimer.Wait(seconds);

    public void ActivateDragging()
    {
        if (drag == null)
        {
            drag = Object.GetOrAdd<ColliderMouseDrag>();
            drag.OnMouseDragStart += offset => OnMouseDragStart?.Invoke(offset);
            drag.OnMouseDragAction += place => OnMouseDragAction?.Invoke(place);
            drag.OnMouseDragStop += place => OnMouseDragStop?.Invoke(place);
        }
        drag.Enable();
    }

    public void DeactivateDragging() => drag?.Disable();

    /// <summary>It watches the pointer for a while whenever that has moved; else it looks about, or where it goes.</summary>
    void Look()
    {
        if (Input.PointerPosition != pointer || isMouseDown)
        {
            pointer = Input.PointerPosition;
            pointerTimer.Wait(PointerInterest);
        }
        Life.Wag = isMouseDown ? 1 : 0.35f;
        Life.LookAt = watched.Alive() ? watched.Position : _isMoveing || pointerTimer.IfReady() || Camera.Main is not { } camera ? null
            : camera.FromScreen(new(pointer, Math.Max(1, camera.ToScreen(Node.Position).Z - 6)));
    }

    // --- flies and birds

    /// <summary>They follow it until it is washed; a guest's pet is always clean.</summary>
    public void ActivateFlies()
    {
        if (flies.Alive() || PermissionsSystem.GetInstance().IfGuest() || ObjectReferences.commonSettings is not { } settings)
            return;
        flies = Template.Clone(settings.GetFlies());
        flies.Node.LocalPosition = AboveHead();
        World.Add(flies.Node);
    }

    public void DeactivateFlies()
    {
        flies?.Object.Destroy();
        flies = null;
    }

    public void DeactivateBirds()
    {
        birds?.Object.Destroy();
        birds = null;
    }

    Vector3 AboveHead() => Node.Position + ObjectReferences.commonSettings!.GetFliesPosition();

    // --- what it offers

    /// <summary>Nothing for the feet and the spine.</summary>
    public SceneNode? GetBoneTransform(BoneType bone) => bones.GetValueOrDefault(bone);

    public void ActivateBone(BoneType bone) => SwitchBone(bone, true);
    public void DeactivateBone(BoneType bone) => SwitchBone(bone, false);

    void SwitchBone(BoneType bone, bool on)
    {
        if (GetBoneTransform(bone)?.Object.Get<Collider>() is { } collider)
            collider.Solid = on;
    }

    public Vector3 GetLeftHandPosition() => bones[BoneType.LEFT_HAND].Position;
    public Vector3 GetRightHandPosition() => bones[BoneType.RIGHT_HAND].Position;

    /// <summary>From where a camera looks into its face once it has turned to it.</summary>
    public Vector3 GetPlayerCamPosition(PlayerCam camera)
    {
        if (!views.TryGetValue(camera, out var view))
            return Node.Position;
        var fromLine = camera is PlayerCam.PAT_A_CAKE or PlayerCam.TICKLE
            || camera == PlayerCam.INTERACTION && ObjectReferences.mainManager?.GetPrevManager()?.GetManagerType() == ManagerType.FOOTBALL;
        return new(Node.Position.X, Node.Position.Y + view.Height, (fromLine ? offset.Z : Node.Position.Z) - view.Ahead);
    }

    public Quaternion GetPlayerCamQuaternion(PlayerCam camera) => views.ContainsKey(camera) ? Quaternion.Identity : default;

    /// <summary>Sends the camera before its face: from the room, or with a speed exactly from another close look.</summary>
    public void CallCamera(PlayerCam view, float? speed)
    {
        var camera = InHome.Camera;
        if (speed is { } gentle)
            camera.MoveToPosition(GetPlayerCamPosition(view), GetPlayerCamQuaternion(view), gentle, CloseAccuracy);
        else
            camera.MoveToPosition(GetPlayerCamPosition(view), GetPlayerCamQuaternion(view));
    }

    /// <summary>Of the whole pet; tells the radius that it had.</summary>
    public float ChangeRadiusCollider(float radius)
    {
        var former = capsule.Radius;
        capsule.Radius = radius;
        return former;
    }

    // --- shown or not

    /// <summary>A place of all zeros and a turn of none keep the present ones.</summary>
    public void Visible(bool value, Vector3 position = default, Quaternion? rotation = null)
    {
        if (Object.Active == value)
            return;
        if (value)
        {
            if (position != Vector3.Zero)
                Node.LocalPosition = position;
            if (rotation is { IsIdentity: false } turn)
                Node.Rotation = turn;
            Object.Active = true;
        }
        isVisible = value;
        navMeshAgent.SwitchedOn = value;
        isMouseDown = false;
        Object.Active = value;
        // onto the floor below that place
        if (value && position != Vector3.Zero)
            navMeshAgent.Warp(position);
    }

    /// <summary>Stands on a stage of its own, or returns; a place of all zeros is where it came from.</summary>
    public void StartGameShow(bool show, Vector3 position)
    {
        if (!show)
        {
            ActivateNavMeshAgent();
            navMeshAgent.Warp(position == Vector3.Zero ? uiShowPreposition : position);
            return;
        }
        uiShowPreposition = Node.LocalPosition;
        DeactivateNavMeshAgent();
        Node.Position = position;
        playerAnimationLocomotion.UpdateLocomotion(false, false, 0, 0);
        SetRotation(180);
    }

    public Vector3 GetUiShowPreposition() => uiShowPreposition;

    public void ApplyCustomization(TCustomizationElement tElement, Material? material, SceneNode? item)
    {
        figure.Wear(tElement, material, item);
        if (tElement == TCustomizationElement.Head)
            hat = item?.Object;
    }

    /// <summary>Stars fly from a paw that was clapped, and the ears jump.</summary>
    public void ShowClap(bool left)
    {
        var burst = clapBursts[left ? 0 : 1];
        burst.Position = bones[left ? BoneType.LEFT_HAND : BoneType.RIGHT_HAND].Position + Node.Forward * 0.8f;
        foreach (var part in burst.Children)
            part.Object.Get<Particles>()?.Play();
        burst.Object.Active = true;
        Life.Poke();
    }

    public void HideHat() => ShowHat(false);
    public void ShowHat() => ShowHat(true);

    void ShowHat(bool value)
    {
        if (hat.Alive())
            hat.Active = value;
    }

    public void ShowShadow() => SwitchShadow("Show", "Hide");
    public void HideShadow() => SwitchShadow("Hide", "Show");

    void SwitchShadow(string on, string off)
    {
        shadowAnimator.Trigger(on);
        shadowAnimator.ResetTrigger(off);
    }

    // --- its parts

    /// <summary>The first of its kind, or nothing.</summary>
    public T? GetAnimationController<T>() where T : PlayerAnimation => playerAnimations.OfType<T>().FirstOrDefault();

    /// <summary>The same, where the pet must have it.</summary>
    public T AnimationController<T>() where T : PlayerAnimation =>
        GetAnimationController<T>() ?? throw new InvalidOperationException($"The pet has no {typeof(T).Name}");

    public void PlayIdle(IdleType idleType, bool isForce) => playerAnimationLocomotion.PlayIdle(idleType, isForce);
    public bool IfSleeping() => AnimationController<PlayerAnimationBed>().IfSleeping();
    public Animator GetAnimator() => animator;
    public Animator GetShadowAnimator() => shadowAnimator;
    public MeshRenderer GetMainModel() => mainModel;
    public Material[] GetEyeMaterials() => figure.LeftEye.Materials;
    public void SetMainModel(MeshRenderer value) => mainModel = value;
    public SceneNode GetTransform() => Node;
    public bool IfCameraVisible() => mainModel.Seen;
}
