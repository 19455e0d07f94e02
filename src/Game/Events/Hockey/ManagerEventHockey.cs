/*
 * Makes a puck of the class that belongs to a type, and lists the enabled pucks. Each class must
 * return that same type, because the module reads it back from the puck.
 */
using static KAVRO.Events.Hockey.ControllerWasher;

namespace KAVRO.Events.Hockey;

public sealed class ManagerEventHockey : ManagerOfContainerUi<RepositoryManagerEventHockey>
{
    /// <summary>
    /// Types without a case of their own become plain pucks.
    /// </summary>
    public ControllerWasher CreateWasher(WasherType washerType, Vector2 position, SceneNode parent) => washerType switch
    {
        WasherType.Gold => Create<ControllerWasherGold>(position, parent),
        WasherType.Absorb => Create<ControllerWasherAbsorb>(position, parent),
        WasherType.Ice => Create<ControllerWasherIce>(position, parent),
        _ => Create<ControllerWasher>(position, parent),
    };

    /// <summary>Also those that have just been taken.</summary>
    public List<ControllerWasher> GetAllWashersEnabled() => [.. GetControllersEnabledAll().OfType<ControllerWasher>()];
}
