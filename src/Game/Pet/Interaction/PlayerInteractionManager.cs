/*
 * Runs the close-up of the pet and leads from it into tickling. Activate sets the pet's collider
 * to the press radius and keeps the radius to go back to, which Deactivate restores. In between,
 * OnFrame times a press on the pet and hands over to the tickle manager once the press has lasted
 * the delay from the settings.
 */
using KAVRO.Home;

namespace KAVRO.Pet;

/// <summary>A close look at the pet, in which holding it leads into tickling. What begins here comes back here.</summary>
public sealed class PlayerInteractionManager : Manager
{
    const float PressRadius = 1.8f;

    KAVRO_Timer? tickleManagerActivateTimer;
    float originalRadiusCollider;
    double startTime;

    static float TickleStartDelay => ObjectReferences.playerInteractionSettings!.GetTickleStartDelay();

    protected override void OnWake() => ObjectReferences.playerInteractionManager = this;

    public override ManagerType GetManagerType() => ManagerType.PLAYER_INTERACTION;

    public double GetStartTime() => startTime;

    public override void Activate(MainManager mainManager)
    {
        startTime = Clock.Now;
        originalRadiusCollider = Pet.ChangeRadiusCollider(PressRadius);
        // The camera takes its speed from the manager just left; after any other, or none, the
        // speed passed is null.
        Pet.CallCamera(ControllerPlayer.PlayerCam.INTERACTION, mainManager.GetPrevManager()?.GetManagerType() switch
        {
            ManagerType.PAT_A_CAKE => PatACakeManager.CameraMoveSpeed,
            ManagerType.TICKLE => ObjectReferences.tickleSettings!.GetCamMoveSpeed(),
            ManagerType.FOOTBALL => ObjectReferences.footballSettings!.GetCamMoveSpeed(),
            _ => null,
        });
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
        // Release drops the timer, so presses don't add up: with a delay of 0.5 s, two holds of
        // 0.3 s start no tickling.
        if (!Pet.IfMouseDown())
            tickleManagerActivateTimer = null;
        else if ((tickleManagerActivateTimer ??= new KAVRO_Timer().Wait(TickleStartDelay)).IfReady())
            InHome.MainManager.ActivateManager(ObjectReferences.tickleManager!);
    }
}
