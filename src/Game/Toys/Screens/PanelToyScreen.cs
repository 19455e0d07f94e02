/*
 * Gives the toy screens their shared services, the counters of coins and gems, the close button
 * and the animation of coming and going. InitializeInherit fetches the services and ties the
 * buttons, EnableInherit shows the screen with fresh counts, and DisableInherit and DestroyInherit
 * start the closing animation and ask for a delay. A subclass that overrides these must call the
 * base, or its services stay unset and its animation doesn't run.
 */
using KAVRO.Quests;
using KAVRO.Services;

namespace KAVRO.Toys;

/// <summary>What the list of toys and a toy's own screen share: purse, way out, and how they come and go.</summary>
public abstract class PanelToyScreen : PanelBase
{
    /// <summary>
    /// Leaves the closing animation time to be seen before the screen goes.
    /// </summary>
    const float HideDelay = 1.5f;

    [Set] protected Animator animator;
    [Set] protected ButtonControllerScalable buttonClose;
    [Set] protected ButtonItem buttonCoins;
    [Set] protected ButtonItem buttonGems;
    protected SettingsItems settingsItems;
    protected SettingsToys settingsToys;
    protected SettingsToysInventory settingsToysInventory;
    protected RepositoryManagerToysInventory repositoryManagerToysInventory;
    protected ManagerEffects managerEffects;
    protected ManagerToys managerToys;

    public event Action? OnActionClose;

    protected override void InitializeInherit()
    {
        var selector = GetSelector();
        settingsItems = selector.GetSettings<SettingsItems>();
        settingsToys = selector.GetSettings<SettingsToys>();
        settingsToysInventory = selector.GetSettings<SettingsToysInventory>();
        repositoryManagerToysInventory = selector.Repository<RepositoryManagerToysInventory>();
        managerEffects = selector.GetManager<ManagerEffects>();
        managerToys = selector.GetManager<ManagerToys>();
        buttonCoins.ActivateAutoUpdate(settingsItems, managerEffects, this);
        buttonGems.ActivateAutoUpdate(settingsItems, managerEffects, this);
        buttonClose.OnClickAction += _ => OnActionClose?.Invoke();
    }

    protected override void EnableInherit()
    {
        animator.SetShown(true);
        buttonCoins.UpdateViewItems(settingsItems);
        buttonGems.UpdateViewItems(settingsItems);
    }

    protected override DisableRules DisableInherit()
    {
        animator.SetShown(false);
        // The object is switched off only in the callback; done at once, it would cut the
        // animation short.
        return new() { delayTime = HideDelay, callback = () => Object.Active = false };
    }

    protected override DestroyRules DestroyInherit()
    {
        animator.SetShown(false);
        return new() { delayTime = HideDelay };
    }

    /// <summary>What the hand leads to: the item that a task asks for, else the newest.</summary>
    protected (ToyInventoryItem Item, int Colour)? GetItemToPointAt()
    {
        // The task's card wins if a quest of this kind is active; with no quests running, the item
        // and colour come from settingsToysInventory.
        var (item, colour) = ManagerQuests.Running?.GetQuestFirstActivate(TQuest.ToyInventorySelect) is { } card
            ? (card.GetTToyInventory(), card.GetToyInventoryColor())
            : (settingsToysInventory.GetToyInventoryAttractAttention(), settingsToysInventory.GetToyInventoryAttractAttentionColorIndex());
        // Null when there is nothing to point at, since GetToyInventoryItem gives null for None
        // and for undefined values.
        return repositoryManagerToysInventory.GetToyInventoryItem(item) is { } asset ? (asset, colour) : null;
    }
}
