/*
 * Makes and finds the cells of the toy screens: toy cards, line-up slots and inventory cells. Each
 * kind goes through CreateCell, which creates it, hangs it up and places it, and is then given its
 * team or its contents. CreateCard builds on this for a stored toy, adding its icons, its purse
 * and the lock for a rest that still runs. The Get methods keep no lists of their own but ask for
 * the enabled controllers on each call.
 */
using ToyInventory = KAVRO.Toys.SettingsToysInventory.ToyInventory;

namespace KAVRO.Toys;

// the cells of the toy screens
partial class ManagerToys
{
    RepositoryManagerToysInventoryUi repositoryManagerToysInventoryUi;

    partial void InitializeCells()
    {
        repositoryManagerToysInventoryUi = GetSelector().Repository<RepositoryManagerToysInventoryUi>();
        // The cells are pooled, so a cell may have served before; what its EnableInherit doesn't
        // reset has to be set by the create methods or their callers.
        AddControllersForCreate(repositoryManagerToysInventoryUi, containerUi, usePool: true);
    }

    public ControllerToySelect CreateControllerToySelect(TToyTeam tToyTeam, Vector2 position, SceneNode parent)
    {
        var card = CreateCell<ControllerToySelect>(position, parent);
        card.SetTToyTeam(tToyTeam);
        return card;
    }

    public ControllerToySlot CreateControllerToySlot(TToyTeam tToyTeam, Vector2 position, SceneNode parent)
    {
        var slot = CreateCell<ControllerToySlot>(position, parent);
        slot.SetTToyTeam(tToyTeam);
        return slot;
    }

    /// <param name="toyInventory">None for an empty cell, whose background the caller sets.</param>
    public ControllerToyInventorySlot CreateControllerToyInventorySlot(
        ToyInventory? toyInventory, Vector2 position, SceneNode parent)
    {
        var cell = CreateCell<ControllerToyInventorySlot>(position, parent);
        cell.SetToyInventory(toyInventory);
        // An empty cell ends here: there is no slot type to choose a background by.
        if (toyInventory == null)
            return cell;
        cell.SetBackground(repositoryManagerToysInventoryUi.GetBackground(toyInventory.tToyInventorySlotType));
        // Without an icon in the repository the cell keeps the one it has after being created.
        if (repositoryManagerToysInventory.GetIcon(toyInventory.tToyInventory, toyInventory.colorIndex) is { } icon)
            cell.SetIcon(icon);
        return cell;
    }

    T CreateCell<T>(Vector2 position, SceneNode parent) where T : ControllerUiBase
    {
        var cell = Create<T>();
        cell.SetParent(parent, resetTransform: false, worldPositionStays: false);
        // Set after the parent, because an anchored position counts from the parent's rectangle.
        cell.Rect.AnchoredPosition = position;
        return cell;
    }

    public List<ControllerToySelect> GetControllerToySelectAll() => GetControllersEnabled<ControllerToySelect>();
    public List<ControllerToyInventorySlot> GetControllerToyInventorySlotList() =>
        GetControllersEnabled<ControllerToyInventorySlot>();

    /// <summary>
    /// FindAll returns a new list, so a caller may change it without touching the manager's
    /// controllers.
    /// </summary>
    public List<ControllerToySelect> GetToysSelectList(TToyTeam tToyTeam) =>
        GetControllerToySelectAll().FindAll(card => card.GetTToyTeam() == tToyTeam);

    public List<ControllerToySlot> GetToysSlotsList(TToyTeam tToyTeam) =>
        GetControllersEnabled<ControllerToySlot>().FindAll(slot => slot.GetTToyTeam() == tToyTeam);

    /// <summary>The icon of the skin that it wears, or its portrait in that and its hat.</summary>
    public Sprite? GetToyIcon(SettingsToys.Toy toy)
    {
        // The first worn item that is a skin decides. A hat in Accessory0 asks for a portrait
        // drawn with both, otherwise the skin's own icon will do; a toy that wears no skin gets
        // null, which hides the picture on the card.
        foreach (var worn in toy.toyInventories)
            if (repositoryManagerToysInventory.GetToyInventoryItem(worn.tToyInventory) is { isSkin: true } skin)
                return toy.GetToyInventory(TToyInventorySlotType.Accessory0) is { } hat
                    ? Toybox.Portrait($"{worn.tToyInventory}", worn.colorIndex, $"{hat.tToyInventory}", hat.colorIndex)
                    : skin.GetToyMaterial(worn.colorIndex).icon;
        return null;
    }

    /// <summary>Only plush toys show what they fight with.</summary>
    public void UpdateToyIcon(SettingsToys.Toy toy, ControllerToySelect card)
    {
        card.SetIcon(GetToyIcon(toy));
        // Hidden first, so a weapon that was taken off, or that has no icon, doesn't stay on the
        // card.
        card.HideWeaponIcon();
        if (toy.tToyType.IfFriend() && toy.GetToyInventoryWeaponItem() is { } weapon
            && repositoryManagerToysInventory.GetIcon(weapon.tToyInventory, weapon.colorIndex) is { } icon)
            card.SetWeaponIcon(weapon.tToyInventory, icon);
    }

    /// <summary>The card of a stored toy, locked while the toy rests.</summary>
    public ControllerToySelect CreateCard(
        SettingsToys.Toy toy, ControllerContainerElements column, ControllerToySelect.Side side)
    {
        var card = CreateControllerToySelect(toy.tToyTeam, default, column.Content);
        card.Activate();
        card.SetSide(side);
        card.SetToyIndex(toy.toyIndex);
        UpdateToyIcon(toy, card);
        // Asked by toy index from the stored settings, so a rest goes on when the card is made
        // anew. Zero or less means that the toy is awake, and the card stays open.
        var rest = GetSelector().GetSettings<SettingsToys>().GetToyTimer(SettingsToys.ToyTimers.FightBlock, toy.toyIndex);
        // The purse looks up the price when it is asked, so it may be set before the lock has
        // worked one out.
        card.SetPurse(GetSelector().GetSettings<SettingsItems>());
        if (rest > 0)
            card.SetLockWithTimer(rest);
        return card;
    }
}
