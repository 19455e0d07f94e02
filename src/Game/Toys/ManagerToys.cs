/*
 * Creates toys, the items they wear, modifier markers and health bars, and finds them again.
 * InitializeInherit has to run first: it sets the containers, canvas and camera, and registers the
 * repositories from which controllers are made or taken out of a pool. A toy is built as a bare
 * body and then dressed item by item. No list of toys is kept here; a search goes over the
 * controllers enabled at that moment, so its result is a snapshot.
 */
using static KAVRO.Toys.SettingsToys;

namespace KAVRO.Toys;

/// <summary>Makes toys with all that they wear, and what accompanies them in the scene and on the screen; and finds them again.</summary>
public sealed partial class ManagerToys : ManagerBase
{
    RepositoryManagerToys repositoryManagerToys;
    RepositoryManagerToysInventory repositoryManagerToysInventory;
    UiRect canvasRectTransform;
    Camera? camera;
    SceneNode container;
    UiRect containerUi;

    protected override void InitializeInherit()
    {
        var selector = GetSelector();
        // The containers come before the AddControllersForCreate calls, which take them as
        // arguments. The main camera is read once here and serves as the default for later health
        // bars.
        container = CreateContainer("ManagerToysContainer");
        canvasRectTransform = selector.InterfaceCanvas.Rect;
        containerUi = CreateContainerUi("ManagerToysContainer");
        camera = Camera.Main;
        repositoryManagerToys = selector.Repository<RepositoryManagerToys>();
        repositoryManagerToysInventory = selector.Repository<RepositoryManagerToysInventory>();
        AddControllersForCreate(repositoryManagerToys, container, usePool: true);
        AddControllersForCreate(repositoryManagerToysInventory, container, usePool: true);
        AddControllersForCreate(selector.Repository<RepositoryManagerToysUi>(), containerUi, usePool: true);
        InitializeCells();
    }

    partial void InitializeCells();

    // --- toys

    /// <summary>With all that it wears.</summary>
    public ControllerToyBase? CreateToy(Toy toy, Vector3 position)
    {
        // Without a template for the kind there is no body, so the method ends before it makes any
        // item.
        if (CreateToy(toy.tToyType, toy.toyIndex, position) is not { } model)
            return null;
        foreach (var worn in toy.toyInventories)
        {
            // An item unknown to the repository is left out, and the rest are still put on.
            if (repositoryManagerToysInventory.GetToyInventoryItem(worn.tToyInventory) is not { } asset)
                continue;
            var colour = asset.GetToyMaterial(worn.colorIndex);
            // A skin has no model of its own. The null goes on to SetToyInventoryItem, which then
            // only paints the toy's own meshes with the colour.
            var item = asset.isSkin ? null : CreateToyInventory(worn.tToyInventory);
            item?.SetMaterial(colour.material);
            model.SetToyInventoryItem(worn.tToyInventory, worn.tToyInventorySlotType, colour, item);
        }
        return model;
    }

    public ControllerToyBase? CreateToy(TToyType kind, ToyIndex toyIndex, Vector3 position)
    {
        if (repositoryManagerToys.GetControllerToy(kind) is not { } template)
            return null;
        var model = (ControllerToyBase?)CreateController(template, container, position);
        // Index and kind are written at each creation, because EnableInherit leaves both alone and
        // a toy from the pool would otherwise keep its earlier ones. Team and room are not set
        // here, though the searches by team and room depend on them.
        model?.SetToyIndex(toyIndex);
        model?.SetTToyType(kind);
        return model;
    }

    /// <summary>
    /// The last argument narrows the pool: a free model is taken up again only when it is of the
    /// same item, since a hat can't stand in for a wand.
    /// </summary>
    ControllerToyInventoryBase? CreateToyInventory(TToyInventory item) => CreateController<ControllerToyInventoryBase>(
        default, made => made.SetTToyInventory(item), free => free.GetTToyInventory() == item);

    /// <summary>
    /// A fresh array, so a caller may create or destroy toys while going through it.
    /// </summary>
    public ControllerToyBase[] FindToysAll() => [.. GetControllersEnabledAll().OfType<ControllerToyBase>()];
    public ControllerToyBase[] FindToysAll(TToyTeam team) => Array.FindAll(FindToysAll(), toy => toy.GetTToyTeam() == team);

    public ControllerToyBase[] GetToysList(TToyTeam team, RoomType roomType) =>
        Array.FindAll(FindToysAll(team), toy => toy.GetRoomType() == roomType);

    /// <summary>
    /// If two enabled toys share an index, the later one in the list wins; null if none has it.
    /// </summary>
    public ControllerToyBase? FindToy(ToyIndex toyIndex) => Array.FindLast(FindToysAll(), toy => toy.GetToyIndex() == toyIndex);

    /// <summary>Those that are there, from the last index to the first.</summary>
    public ControllerToyBase[] FindToys(ToyIndex[] indexes) =>
        [.. Enumerable.Reverse(indexes).Select(FindToy).OfType<ControllerToyBase>()];

    // --- beside them in the scene

    public ControllerToyModifierBase? CreateToyModifier(TToyModifier kind, Vector3 position)
    {
        // Only these two kinds have a marker. Another kind gives null, and nothing is created.
        ControllerToyModifierBase? marker = kind switch
        {
            TToyModifier.AttackReduce => CreateController<ControllerToyModifierAttackReduce>(position),
            TToyModifier.Protection => CreateController<ControllerToyModifierProtection>(position),
            _ => null,
        };
        marker?.SetTToyModifier(kind);
        return marker;
    }

    public ControllerToyHealth3D CreateControllerToyHealth3D(Vector3 position) =>
        Create<ControllerToyHealth3D>(position);
    public ControllerToySlot3D CreateControllerToySlot3D(Vector3 position) => Create<ControllerToySlot3D>(position);

    // --- over them on the screen

    /// <param name="seenBy">Without one, the scene's main camera.</param>
    public ControllerToyHealth CreateControllerToyHealth(ControllerToyBase toy, SceneNode parent, Camera? seenBy = null)
    {
        var bar = Create<ControllerToyHealth>();
        bar.SetParent(parent, resetTransform: true, worldPositionStays: false);
        // The bar is tied to its toy here, and FindControllerToyHealth later finds it by that same
        // reference.
        bar.SetParameters(canvasRectTransform, toy, seenBy ?? camera);
        return bar;
    }

    public ControllerToyHealth? FindControllerToyHealth(ControllerToyBase toy) =>
        GetControllersEnabled<ControllerToyHealth>().Find(bar => bar.GetToy() == toy);

    public ControllerToyHealth[] GetControllerToyHealthAll() => [.. GetControllersEnabled<ControllerToyHealth>()];

    /// <summary>It hangs on the bar. A number that still hangs there takes the amount up.</summary>
    public ControllerToyHealthChangeInfo CreateControllerToyHealthChangeInfo(
        ControllerToyHealth bar, int damage, TToyHealthChangeAction action)
    {
        var isHeal = action == TToyHealthChangeAction.Heal;
        // Healing and harm are kept apart on one bar. With a 5 from damage still hanging there, 3
        // more by fire makes it 8, while a heal of 4 gets a number of its own. Whatever isn't Heal
        // counts as harm here, poison too.
        var number = GetControllerToyHealthChangeInfoAll().Find(other => other.Node.Parent == bar.Node && other.IfHeal() == isHeal);
        var earlier = number?.GetAmount() ?? 0;
        number ??= Create<ControllerToyHealthChangeInfo>();
        // This is done for a reused number as well, so that it starts again from its first place
        // on the bar.
        number.SetParent(bar.Node, resetTransform: true, worldPositionStays: false);
        // The newest action goes with the whole sum: 5 by Damage and then 2 by Poison is set as 7
        // with Poison.
        number.SetAmount(earlier + damage, action);
        number.Activate(bar);
        return number;
    }

    public List<ControllerToyHealthChangeInfo> GetControllerToyHealthChangeInfoAll() =>
        GetControllersEnabled<ControllerToyHealthChangeInfo>();
}
