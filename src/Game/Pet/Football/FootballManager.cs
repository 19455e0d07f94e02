/*
 * Activate brings the camera to the yard; the room change sends the pet to its spot, and its
 * arrival sets up the bar, the wall and the camera's view. OnFrame then calls the ball out through
 * MoveToCenterRoom and ends the game once the bar is full. OnPhysicsStep finds the ball's playing
 * component, listens for its kicks and checks the two idle timers. Deactivate removes the
 * listeners, bar and wall, and sends the ball home through OnDeactivate.
 */
using KAVRO.Home;
using KAVRO.Pet.Ui;
using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>Football in the yard: the pet takes its place, the ball rolls out, and each return fills the bar.</summary>
public sealed class FootballManager : Manager
{
    /// <summary>Seconds without a first kick until the hand comes, and from then until the game ends.</summary>
    const float TrainDelay = 9;
    const float AutoCloseDelay = 6;

    const float SpotTolerance = 0.5f;
    const float CameraAccuracy = 0.1f;

    static readonly Vector3 playGravity = new(0, -20, 0);
    static readonly Vector3 trainOffset = new(0, 0.9f, -1.2f);
    static readonly Dictionary<string, string> exitParameters = new() { ["InteractionEnableDelay"] = "true" };

    ControllerPlayer playerController;
    ControllerCamera mainCameraController;
    FootballSettings footballSettings;
    Gravity gravity;

    ControllerItem? ballController;
    FootballBallController? footballBallController;
    ControllerQuestProgressBar? uiProgressBar;
    SceneNode? wall;
    ClickTrain? clickTrain;
    KAVRO_Timer? startTrainTimer;
    KAVRO_Timer? autoCloseManagerTimer;
    /// <summary>
    /// The pet's spot, not the ball's: GetPositionInstBall takes 9 off its z of 2.5 to get the play
    /// point at -6.5.
    /// </summary>
    Vector3 positionInstBall;
    /// <summary>
    /// Share of the bar for one return: 1.0001 / 15, so fifteen returns add up to just over 1.
    /// </summary>
    float additionalNamber;
    /// <summary>
    /// Set once the pet stands on its spot and the bar and wall exist; until then OnFrame does
    /// nothing.
    /// </summary>
    bool ballActivate;

    /// <summary>The ball has been called in this game.</summary>
    bool lookAtMainCamera;

    public event Action? OnDeactivate;

    /// <summary>The ball may come to the play point.</summary>
    public event Action? MoveToCenterRoom;

    /// <summary>The pet has reached its spot.</summary>
    public event Action? MovedToCenterRoom;

    protected override void OnWake() => ObjectReferences.footballManager = this;

    protected override void OnStart()
    {
        // The settings register themselves in their own OnWake, so they are fetched a stage later.
        footballSettings = ObjectReferences.footballSettings!;
        gravity = Object.GetAbove<Gravity>()!;
    }

    public override ManagerType GetManagerType() => ManagerType.FOOTBALL;

    /// <summary>The play point.</summary>
    public Vector3 GetPositionInstBall() => positionInstBall - new Vector3(0, 0, footballSettings.GetDistanceFromTheBall());

    /// <summary>
    /// Called at each kick by the pet; without a bar, before arrival or after the game, it adds
    /// nothing.
    /// </summary>
    public void AddSliderValue() => uiProgressBar?.IncreaceValue(additionalNamber);

    // --- coming and going

    public override void Activate(MainManager mainManager)
    {
        playerController = InHome.Pet;
        mainCameraController = InHome.Camera;
        ballController ??= InHome.Items.FindItem(ItemType.BALL);
        // This Gravity sits above the football node and is not the game's own, so Deactivate has
        // to set it back to the usual pull.
        gravity.Pull = playGravity;
        ballActivate = false;
        lookAtMainCamera = false;
        additionalNamber = footballSettings.GetAdditionalNumber();
        // Both listeners must be in place before the camera is moved below, or the pet would not
        // be sent on.
        mainCameraController.OnRoomChanged += ListenerRoomChanged;
        playerController.OnMoveToFinished += ListenerPlayerArrived;

        var rooms = InHome.Rooms;
        mainCameraController.NormalizePosition();
        // A camera already in the yard needs no room change, so the listener is called by hand.
        if (rooms.GetClosestRoom()?.type == RoomType.YARD)
            ListenerRoomChanged(default, mainCameraController.GetExtraDist());
        else
            mainCameraController.RoomChange(rooms.GetRoomCenter(RoomType.YARD));

        GameEngine.PanelClose().Offer(Exit);
        autoCloseManagerTimer = null;
        // Counted from activation, so the pet's walk is included: with no kick the hand comes
        // after 9 seconds and the game closes after 9 + 6 = 15.
        startTrainTimer = new KAVRO_Timer().Wait(TrainDelay);
    }

    void ListenerRoomChanged(Vector3 target, float extraDistance)
    {
        var centre = InHome.Rooms.GetClosestRoomCenter(mainCameraController.Node.Position.X);
        playerController.NormalizePosition(new(centre, 0, 0), extraDistance);
        positionInstBall = new(centre, 0, footballSettings.GetCatFadesIntoTheDistance());
        playerController.MoveTo3D(positionInstBall);
        playerController.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
    }

    void ListenerPlayerArrived()
    {
        // Raised at every stop, even one short of the spot, so that a ball in play takes the pet's
        // latest position.
        MovedToCenterRoom?.Invoke();
        playerController.EnableLookAtMainCamera();
        var pet = playerController.Node.Position;
        // The spot is at z 2.5, so a stop below 2.5 - 0.5 = 2, such as on the walking line, does
        // not start the game.
        if (pet.Z < footballSettings.GetCatFadesIntoTheDistance() - SpotTolerance)
            return;
        // The pet may arrive more than once in a game; bar and wall are made only the first time,
        // while the camera is aimed again each time.
        if (!ballActivate)
        {
            ballActivate = true;
            uiProgressBar = GameEngine.GetPanelQuestProgressBar().CreateQuestProgressBar(TQuest.PlayBall);
            uiProgressBar.Activate();
            wall = new("Wall", pet.X, 13, pet.Z + 5) { new BoxCollider { Size = new(30, 30, 1) } };
            // clicks in quick succession lift the ball higher and higher: a lid keeps it in the picture
            wall.Add(new BoxCollider { Centre = new(0, -2, -10), Size = new(30, 1, 20) });
            Node.Add(wall);
        }
        const ControllerPlayer.PlayerCam view = ControllerPlayer.PlayerCam.FOOTBALL;
        mainCameraController.MoveToPosition(playerController.GetPlayerCamPosition(view),
            playerController.GetPlayerCamQuaternion(view), footballSettings.GetCamMoveSpeed(), CameraAccuracy);
    }

    /// <summary>Back to where it was begun: the close-up with the pet, or free roam.</summary>
    void Exit()
    {
        var main = InHome.MainManager;
        if (main.GetPrevManager() is PlayerInteractionManager interaction)
            main.ActivateManager(interaction);
        else
            main.ActivateManager(InHome.FreeRoam, parameters: exitParameters);
    }

    public override void Deactivate(MainManager mainManager)
    {
        footballBallController?.OnBallHitAction -= ListenerBallHit;
        // Forgetting the component makes the next game look it up and subscribe afresh.
        footballBallController = null;
        GameEngine.PanelClose().Withdraw(Exit);
        mainCameraController.OnRoomChanged -= ListenerRoomChanged;
        playerController.OnMoveToFinished -= ListenerPlayerArrived;
        uiProgressBar?.Deactivate();
        uiProgressBar = null;
        gravity.Pull = Gravity.Usual;
        playerController.DisableLookAtMainCamera();
        playerController.ForgetPress();
        ballActivate = false;
        wall?.Object.Destroy();
        wall = null;
        // Whichever controller the ball has at this moment listens to this and travels home.
        OnDeactivate?.Invoke();
        DestroyTrain();
    }

    // --- the game

    protected override void OnFrame()
    {
        if (!IfActive() || !ballActivate)
            return;
        if (uiProgressBar?.IfFinished() == true)
        {
            // Only a full bar reports the quest; leaving by the panel or the idle timer does not.
            ReportDone(TQuest.PlayBall);
            Exit();
        }
        else if (!lookAtMainCamera && playerController.IfRotateToMainCameraFinished() && MoveToCenterRoom != null)
        {
            // nobody listens while the ball is still on its way home from the last game
            lookAtMainCamera = true;
            MoveToCenterRoom();
        }
    }

    protected override void OnPhysicsStep()
    {
        if (!IfActive())
            return;
        // The ball swaps its component on reaching the play point and again on reaching home, so a
        // held one can go stale and is looked up anew. While the ball rests in the yard there is
        // none to find, and the search repeats each step.
        if (!footballBallController.Alive())
        {
            footballBallController = ballController?.Get<FootballBallController>();
            footballBallController?.OnBallHitAction += ListenerBallHit;
        }
        if (startTrainTimer?.IfReady() == true)
            ShowTrain();
        if (autoCloseManagerTimer?.IfReady() == true)
            Exit();
    }

    void ShowTrain()
    {
        startTrainTimer = null;
        // Started before the ball is looked for, so the game still closes by itself when no hand
        // can be shown.
        autoCloseManagerTimer = new KAVRO_Timer().Wait(AutoCloseDelay);
        if (ballController?.Node is not { Parent: { } parent } ball)
            return;
        // The hand hangs on the ball's parent, hence the ball's local position: 0.9 above it and
        // 1.2 towards negative z.
        clickTrain = ObjectReferences.trainingManager!.CreateClickTrain(false, parent, ball.LocalPosition + trainOffset);
        TrainingHand.Aim(clickTrain.GetHand(), off: new(0.3f, -0.5f), lean: 30, size: 1);
    }

    void ListenerBallHit()
    {
        // One kick ends both countdowns for the rest of the game, as only Activate starts them
        // again.
        startTrainTimer = null;
        autoCloseManagerTimer = null;
        DestroyTrain();
    }

    void DestroyTrain()
    {
        clickTrain?.Destroy(animated: true);
        clickTrain = null;
    }
}
