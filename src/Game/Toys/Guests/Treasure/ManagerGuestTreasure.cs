/*
 * Makes chests, prize cards and hint cards from the repository's prefabs and takes them from
 * pools. InitializeInherit registers the three kinds, so it has to run before any of the Get
 * methods. Taps on all chests made here come together in OnTreasureChestClickAction, which names
 * the chest, so a listener need not subscribe to each one.
 */
namespace KAVRO.Toys;

/// <summary>Makes chests and their cards.</summary>
public sealed class ManagerGuestTreasure : ManagerBase
{
    public event Action<ControllerTreasureChest>? OnTreasureChestClickAction;

    protected override void InitializeInherit()
    {
        var repository = GetSelector().Repository<RepositoryGuestTreasure>();
        var container = CreateContainer("ManagerGuestTreasureContainer");
        container.Add(new Preload { ControllerTreasureInfo.Build() });
        AddControllerForCreate(repository.GetControllerTreasureChestPrefab(), container, usePool: true);
        AddControllerForCreate(repository.GetControllerTreasureInfoPrefab(), container, usePool: true);
        AddControllerForCreate(repository.GetControllerTreasureGuessInfoPrefab(), container, usePool: true);
    }

    public ControllerTreasureChest GetControllerTreasureChest(Vector3 localPosition)
    {
        var chest = Create<ControllerTreasureChest>(localPosition);
        // Added for each use of a chest and taken off again in ListenerDestroy. As chests are
        // pooled, a listener left behind would report a single tap twice on the next use.
        chest.OnClickAction += ListenerClick;
        chest.OnDestroyAction += ListenerDestroy;
        return chest;

        // A local function, so that it knows its chest and can also remove itself.
        void ListenerDestroy(ControllerBase _)
        {
            chest.OnClickAction -= ListenerClick;
            chest.OnDestroyAction -= ListenerDestroy;
        }
    }

    void ListenerClick(ControllerTreasureChest chest) => OnTreasureChestClickAction?.Invoke(chest);

    public ControllerTreasureInfo GetControllerTreasureInfo(Vector3 localPosition) =>
        Create<ControllerTreasureInfo>(localPosition);

    public ControllerTreasureGuessInfo GetControllerTreasureGuessInfo(Vector3 localPosition) =>
        Create<ControllerTreasureGuessInfo>(localPosition);
}
