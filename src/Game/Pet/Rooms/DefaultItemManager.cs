/*
 * Holds the pet at a thing, with free roam offered as the way out from activation until
 * deactivation.
 */
using KAVRO.Home;

namespace KAVRO.Pet;

/// <summary>A thing at which the pet just is, until the player calls it back.</summary>
public sealed class DefaultItemManager : ItemManager
{
    protected override void OnWake() => ObjectReferences.defaultItemManager = this;

    public override void Activate(MainManager mainManager)
    {
        GameEngine.PanelClose().Offer(GameEngine.ActivateFreeRoam);
        base.Activate(mainManager);
    }

    public override void PlayerCloseSet(bool value)
    {
        base.PlayerCloseSet(value);
        // Only true starts the influence on the needs, after the base has taken the value.
        if (value)
            ParameterInfluence();
    }

    public override void Deactivate(MainManager mainManager)
    {
        // Takes back what Activate offered, so it must name the same method.
        GameEngine.PanelClose().Withdraw(GameEngine.ActivateFreeRoam);
        base.Deactivate(mainManager);
    }
}
