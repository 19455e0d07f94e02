/*
 * Runs the shop behind PanelFridge: opens it, sets the shelf prices and turns each tap on a food
 * into a purchase. The panel only reports taps; this module checks the coins, takes them, has the
 * panel drop a copy into the basket and stores the food in SettingsFridge. Closing and the wish
 * for more coins are passed on to its own listeners.
 */
using KAVRO.Services;

namespace KAVRO.Pet;

/// <summary>The food shop: sells one piece a tap.</summary>
public sealed class ModuleFridge : ModuleBase
{
    PanelFridge panelFridge;

    public event Action? OnActionClose;

    /// <summary>The player wants more coins, or has too few for a food.</summary>
    public event Action<TAnalyticsOpenPlace>? OnActionMoreCoins;

    protected override void InitializeInherit()
    {
        panelFridge = GetSelector().InterfaceCanvas.OpenPanel<PanelFridge>();
        panelFridge.OnActionFoodClick += ListenerActionFoodClick;
        panelFridge.OnActionClose += () => OnActionClose?.Invoke();
        panelFridge.OnActionMoreCoins += place => OnActionMoreCoins?.Invoke(place);
        panelFridge.Enable();
        LateClicks.AwaitShortRest();
        // Must come before ScrollTo: the panel copies the shelf prices into the food buttons as it
        // builds a page, so buttons made earlier would keep a price of 0.
        panelFridge.SetPrices(Numbers.ShelfPrices[0], Numbers.ShelfPrices[1], Numbers.ShelfPrices[2]);
    }

    protected override void DestroyInherit() => panelFridge.Destroy();

    /// <summary>Shows where that food is.</summary>
    public void ScrollTo(TFood tFood) => panelFridge.ActivateDepartment(tFood);

    public void HideAllElements() => panelFridge.HideAllElements();
    public void ShowAllElements() => panelFridge.ShowAllElements();

    void ListenerActionFoodClick(ControllerFoodElement button)
    {
        // another panel lies over the fridge
        if (panelFridge.IfAllElementsHidden())
            return;
        var items = GetSelector().GetSettings<SettingsItems>();
        var price = button.GetPrice();
        // With too few coins it leaves before anything is spent, dropped or stored.
        if (!items.IfEnough(TItem.Coins, price))
        {
            OnActionMoreCoins?.Invoke(TAnalyticsOpenPlace.ModuleFridge_NotEnough_Coins);
            return;
        }
        items.SpendItem(TItem.Coins, price);
        panelFridge.BuyFood(button);
        GetSelector().GetSettings<SettingsFridge>().AddFood(button.GetTFood(), 1);
        ManagerAnalytic.Send(TAnalytics.coins_spend,
            ("Place", "ModuleFridge"), ("Spend", price), ("Item", button.GetTFood()));
    }
}
