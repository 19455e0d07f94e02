/*
 * Runs the clapping game from Activate to Deactivate. Once the pet has turned to the camera,
 * OnPhysicsStep starts its animation, shows a hint after a pause and counts a clap on both paws;
 * taps on the paws arrive through the pet's click events and end in Clap, which counts single
 * claps at once. Each counted clap moves the progress bar, and OnFrame reports the quest and
 * leaves when the bar is finished. The hand flags are shared by these three paths, so a change to
 * one must be checked against the others.
 */
using KAVRO.Home;
using KAVRO.Pet.Ui;
using KAVRO.Quests;
using KAVRO.Services;

namespace KAVRO.Pet;

/// <summary>
/// The pet raises a paw, the other, or both, and the player claps them. The order is the pet's own; one paw counts once
/// until the other had its turn.
/// </summary>
public sealed class PatACakeManager : Manager
{
    /// <summary>From the close look at the pet, and back to it.</summary>
    public const float CameraMoveSpeed = 0.2f;

    const float durationForVibro = 0.15f;

    /// <summary>Where the hints point, seen from the pet. Its left paw is to the player's right.</summary>
    static Vector3 LeftPalm => IsDog ? new(0.7f, 2.6f, -2.7f) : new(0.4f, 2.43f, -2.7f);
    /// <summary>
    /// The sign of x also tells Point to which side the hint hand is moved and leaned.
    /// </summary>
    static Vector3 RightPalm => IsDog ? new(-0.9f, 2.6f, -2.7f) : new(-0.6f, 2.43f, -2.7f);
    static bool IsDog => GameEngine.GetTMossgrove() == TMossgrove.Barkwell;

    /// <summary>How far from the middle a finger's tip must be to touch the lower edge of a raised paw.</summary>
    const float FingerAside = 1.05f;

    /// <summary>
    /// Set again by each accepted clap and each hint, so after the first one a hint needs 5 seconds
    /// without a clap.
    /// </summary>
    readonly KAVRO_Timer showHelpTimer = new();
    /// <summary>
    /// Made anew by each Activate; nothing may add to it before that.
    /// </summary>
    ControllerQuestProgressBar uiProgressBar;
    PlayerAnimationPatACake playerAnimationPatACake;
    /// <summary>
    /// Null means that no hint is shown for this paw.
    /// </summary>
    ClickTrain? leftHandClickTrain;
    ClickTrain? rightHandClickTrain;
    float additionalNumber;
    /// <summary>
    /// These two are for raised pairs: a paw tapped while both are up, waiting for the other.
    /// </summary>
    bool leftHand;
    bool rightHand;
    /// <summary>
    /// These two are for single paws: the one clapped last is refused until the other had its turn.
    /// </summary>
    bool clickedLeft;
    bool clickedRight;
    /// <summary>
    /// True from a counted pair until the pet's joy, so that one pair can't count twice.
    /// </summary>
    bool hitThePalms;

    protected override void OnWake() => ObjectReferences.patACakeManager = this;
    /// <summary>
    /// The pet collects its animations in its own OnWake, and AnimationController throws if one is
    /// missing, so this must come later.
    /// </summary>
    protected override void OnStart() => playerAnimationPatACake = Pet.AnimationController<PlayerAnimationPatACake>();

    public override ManagerType GetManagerType() => ManagerType.PAT_A_CAKE;

    public override void Activate(MainManager mainManager)
    {
        var isBeginner = GameEngine.GetSettingsLevel().IfNewcomer();
        showHelpTimer.Wait(isBeginner ? 3 : 5);
        // The step is set once and kept for later rounds: a newcomer fills the bar with 6 claps of
        // 1/6, others with 9 of 1/9.
        if (IfFirstTimeActivated())
            additionalNumber = 1f / (isBeginner ? 6 : 9);
        Pet.StopMoving();
        // The pet switches the paws' colliders off in its OnStart, so without this they take no
        // taps.
        Pet.ActivateBone(ControllerPlayer.BoneType.LEFT_HAND);
        Pet.ActivateBone(ControllerPlayer.BoneType.RIGHT_HAND);
        Pet.OnLeftHandClickAction += ListenerLeftHandClick;
        Pet.OnRightHandClickAction += ListenerRighHandClick;
        hitThePalms = false;
        clickedRight = false;
        // Marks the left as clapped last, so the first single clap that counts is on the right
        // paw.
        clickedLeft = true;

        // Null makes the camera come from the room in its usual way; the speed is for the short
        // move between two close looks.
        Pet.CallCamera(ControllerPlayer.PlayerCam.PAT_A_CAKE, IfFromInteraction(mainManager) ? CameraMoveSpeed : null);
        Pet.EnableLookAtMainCamera();
        GameEngine.PanelClose().Offer(ListenerButtonExitClick);
        uiProgressBar = GameEngine.GetPanelQuestProgressBar().CreateQuestProgressBar(TQuest.PatACake);
        uiProgressBar.Activate();
    }

    /// <summary>
    /// Undoes Activate step by step; whatever is subscribed or offered there must be taken back
    /// here.
    /// </summary>
    public override void Deactivate(MainManager mainManager)
    {
        Pet.DeactivateBone(ControllerPlayer.BoneType.LEFT_HAND);
        Pet.DeactivateBone(ControllerPlayer.BoneType.RIGHT_HAND);
        Pet.OnLeftHandClickAction -= ListenerLeftHandClick;
        Pet.OnRightHandClickAction -= ListenerRighHandClick;
        GameEngine.PanelClose().Withdraw(ListenerButtonExitClick);
        playerAnimationPatACake.DeactivatePatACake();
        Pet.DisableLookAtMainCamera();
        uiProgressBar.Deactivate();
        DestroyTrainLeftHand();
        DestroyTrainRightHand();
    }

    static bool IfFromInteraction(MainManager mainManager) =>
        mainManager.GetPrevManager()?.GetManagerType() == ManagerType.PLAYER_INTERACTION;

    // --- which paws are up

    bool IfBoth() => playerAnimationPatACake.PlayStartBothHand()
        || playerAnimationPatACake.PlayBothIdleHand() || playerAnimationPatACake.PlayBothHand();
    /// <summary>
    /// A paw counts as up in its start, idle and clap states alike, so a tap needn't wait for the
    /// idle.
    /// </summary>
    bool IfRight() => playerAnimationPatACake.PlayStartRightHand()
        || playerAnimationPatACake.PlayRightIdleHand() || playerAnimationPatACake.PlayRightHand();
    bool IfLeft() => playerAnimationPatACake.PlayStartLeftHand()
        || playerAnimationPatACake.PlayLeftIdleHand() || playerAnimationPatACake.PlayLeftHand();

    protected override void OnPhysicsStep()
    {
        if (!IfActive())
            return;
        if (showHelpTimer.IfReady())
        {
            showHelpTimer.Wait(5);
            Help();
        }
        // Walking keeps the pet's angle at 90, so a pet that must first return to its line starts
        // only after it has arrived and turned to within 1 degree.
        if (Pet.IfRotateToMainCameraFinished() && !playerAnimationPatACake.IsActivated())
            playerAnimationPatACake.ActivatePatACake();
        if (hitThePalms || !leftHand || !rightHand || !IfBoth())
            return;
        playerAnimationPatACake.PressedBothHand(0.15f);
        // A pair adds one step, as much as a single clap.
        AddSliderValue(additionalNumber);
        DestroyTrainLeftHand();
        DestroyTrainRightHand();
        leftHand = false;
        rightHand = false;
        hitThePalms = true;
    }

    void Help()
    {
        // With both up, only paws not yet tapped are pointed at: after a tap on the left, just the
        // right gets a hand.
        var both = IfBoth();
        if (both ? !leftHand : IfLeft())
            CreateLeftHand();
        if (both ? !rightHand : IfRight())
            CreateRightHand();
    }

    protected override void OnFrame()
    {
        if (!IfActive())
            return;
        // Taps made between the counted pair and the joy have set the flags again; they are
        // dropped here, or they would count towards the next pair.
        if (hitThePalms && playerAnimationPatACake.PlayJoy())
            hitThePalms = leftHand = rightHand = false;
        if (!uiProgressBar.IfFinished())
            return;
        // Reported first, since leaving hands over to another manager.
        ReportDone(TQuest.PatACake);
        ListenerButtonExitClick();
    }

    // --- the player's hands

    public void ListenerLeftHandClick() =>
        Clap(left: true, IfLeft(), ref leftHand, ref clickedLeft, ref clickedRight, DestroyTrainLeftHand);

    public void ListenerRighHandClick() =>
        Clap(left: false, IfRight(), ref rightHand, ref clickedRight, ref clickedLeft, DestroyTrainRightHand);

    /// <summary>
    /// The refs are the tapped hand's own flags and the other hand's, so one body serves both
    /// sides.
    /// </summary>
    void Clap(bool left, bool isUp, ref bool tapped, ref bool clicked, ref bool clickedOther, Action dismissHand)
    {
        var both = IfBoth();
        // Reads as both ? tapped : (!isUp || clicked). With only the left up, its first tap counts
        // and a second is refused until the right was clapped.
        if (both ? tapped : !isUp || clicked)
            return;
        showHelpTimer.Wait(5);
        dismissHand();
        GameEngineBase.GetManagerGlobal<ManagerVibration>()?.Vibration(durationForVibro);
        ManagerMusic.Play(MusicType.hand_clap);
        Pet.ShowClap(left);
        // A pair is only noted here and counted in OnPhysicsStep once both are tapped, in either
        // order; the turns of single paws stay as they were.
        if (both)
        {
            tapped = true;
            return;
        }
        clicked = true;
        clickedOther = false;
        playerAnimationPatACake.PressedHand();
        AddSliderValue(additionalNumber);
    }

    public void AddSliderValue(float value) => uiProgressBar.IncreaceValue(value);

    // --- hints

    public void CreateLeftHand() => leftHandClickTrain ??= Point(LeftPalm);
    /// <summary>
    /// An existing hint is kept, so repeated calls don't pile up hands.
    /// </summary>
    public void CreateRightHand() => rightHandClickTrain ??= Point(RightPalm);

    /// <summary>The hand comes from below and from the middle, so that it hides neither paw nor face.</summary>
    static ClickTrain Point(Vector3 palm)
    {
        // The palm is added in the parent's space, so the pet's own turn doesn't shift it.
        var train = ObjectReferences.trainingManager!
            .CreateClickTrain(false, Pet.Node.Parent!, Pet.Node.LocalPosition + palm, important: false);
        var side = MathF.Sign(palm.X);
        // Palm and offset together always give 1.05 to the side: a palm at 0.7 gets 0.35 and leans
        // -14, one at -0.9 gets -0.15 and leans 14.
        TrainingHand.Aim(train.GetHand(), off: new(side * FingerAside - palm.X, 0.25f), lean: side * -14, size: 0.85f);
        return train;
    }

    public void DestroyTrainLeftHand()
    {
        leftHandClickTrain?.Destroy(animated: true);
        // Must be cleared, or CreateLeftHand would keep the destroyed hint and show no new one.
        leftHandClickTrain = null;
    }

    public void DestroyTrainRightHand()
    {
        rightHandClickTrain?.Destroy(animated: true);
        rightHandClickTrain = null;
    }

    /// <summary>Back to where it was begun: the close-up with the pet, or free roam.</summary>
    public void ListenerButtonExitClick()
    {
        var main = InHome.MainManager;
        main.ActivateManager(IfFromInteraction(main) ? main.GetPrevManager()! : InHome.FreeRoam);
    }
}
