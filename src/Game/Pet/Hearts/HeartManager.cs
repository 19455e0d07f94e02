/*
 * Lets hearts rise from the pet, either on a direct call to CreateHarts or by watching its
 * animations. Each physics step looks for the first settings row whose animation is playing, and
 * createTimer spaces the bursts by that row's delays. Hearts come from a pool that calls Create
 * when it needs a new one.
 */
namespace KAVRO.Pet;

/// <summary>Sends hearts up from the pet: at once, or while it does something that it loves.</summary>
public sealed class HeartManager : Component
{
    readonly PoolContainer<HeartController> hearts = new();
    readonly KAVRO_Timer createTimer = new();
    HeartManagerSettings heartManagerSettings;
    SceneNode? hearContainer;
    bool isActivated;

    protected override void OnWake() => ObjectReferences.heartManager = this;

    protected override void OnStart()
    {
        heartManagerSettings = ObjectReferences.heartManagerSettings!;
        hearts.SetCreateObjectFunction(Create);
    }

    HeartController Create()
    {
        // The container is a node of its own in the world, so hearts already on their way do not
        // follow the pet.
        hearContainer ??= World.Add(new SceneNode("HearContainer"));
        var heart = Template.Clone(heartManagerSettings.GetHeart()).SetParameters(
            heartManagerSettings.GetHeartMinAgle(), heartManagerSettings.GetHeartMaxAgle(), heartManagerSettings.GetHeartMoveSpeed());
        // Stays off until Activate gives it a place and a direction.
        heart.Object.Active = false;
        hearContainer.Add(heart.Node);
        return heart;
    }

    public void CreateHarts(Vector3 position, int amount)
    {
        for (var i = 0; i < amount; i++)
            hearts.GetObject()!.Activate(position);
    }

    protected override void OnPhysicsStep()
    {
        // among the pieces of an event they would be taken for pieces
        if (ObjectReferences.playerController is not { } pet || Home.GameEngine.IfEventPlayed())
            return;
        foreach (var row in heartManagerSettings.GetAnimations())
        {
            if (!pet.GetAnimator().InState(row.animation, row.layer))
                continue;
            // The first step in a loved animation only starts the wait; hearts follow once
            // startDelay is over, then after each betweenDelay.
            if (!isActivated)
            {
                isActivated = true;
                createTimer.Wait(row.startDelay);
            }
            else if (createTimer.IfReady())
            {
                createTimer.Wait(row.betweenDelay);
                CreateHarts(pet.Node.Position + row.position, row.amount);
            }
            // The first matching row wins, so the order of rows decides when several match.
            return;
        }
        // Reached when no row matches, so the next loved animation begins with its startDelay
        // again.
        isActivated = false;
    }
}
