using KAVRO.Home;

namespace KAVRO.Pet
{
    /// <summary>A close look at the pet, in which holding it leads into tickling. What begins here comes back here.</summary>
    public sealed class PlayerInteractionManager : Manager
    {
        const float PressRadius = 1.8f, Accuracy = 0.01f;

        /// <summary>Seconds of holding before it is tickled.</summary>
        const float tickleStartDelay = 0.5f;

        KAVRO_Timer? tickleManagerActivateTimer;
        float originalRadiusCollider;

        static ControllerPlayer Pet => ObjectReferences.playerController!;

        protected override void OnWake() => ObjectReferences.playerInteractionManager = this;

        public override ManagerType GetManagerType() => ManagerType.PLAYER_INTERACTION;

        public override void Activate(MainManager mainManager)
        {
            originalRadiusCollider = Pet.ChangeRadiusCollider(PressRadius);
            var (place, turn) = (Pet.GetPlayerCamPosition(ControllerPlayer.PlayerCam.INTERACTION), Pet.GetPlayerCamQuaternion(ControllerPlayer.PlayerCam.INTERACTION));
            var camera = ObjectReferences.mainCameraController!;
            if (mainManager.GetPrevManager()?.GetManagerType() is ManagerType.PAT_A_CAKE or ManagerType.TICKLE or ManagerType.FOOTBALL)
                camera.MoveToPosition(place, turn, ObjectReferences.footballSettings!.GetCamMoveSpeed(), Accuracy);
            else
                camera.MoveToPosition(place, turn);
            Pet.EnableLookAtMainCamera();
            Pet.StopMoving();
            GameEngine.PanelClose().Offer(GameEngine.ActivateFreeRoam);
        }

        public override void Deactivate(MainManager mainManager)
        {
            GameEngine.PanelClose().Withdraw(GameEngine.ActivateFreeRoam);
            Pet.ChangeRadiusCollider(originalRadiusCollider);
            tickleManagerActivateTimer = null;
        }

        protected override void OnFrame()
        {
            if (!IfActive())
                return;
            if (!Pet.IfMouseDown())
                tickleManagerActivateTimer = null;
            else if ((tickleManagerActivateTimer ??= new KAVRO_Timer().Wait(tickleStartDelay)).IfReady())
                ObjectReferences.mainManager!.ActivateManager(ObjectReferences.tickleManager!);
        }
    }
}

namespace KAVRO.Framework
{
    partial class ObjectReferences
    {
        public static Pet.PlayerInteractionManager? playerInteractionManager { get => field.OrNone(); set; }
    }
}
