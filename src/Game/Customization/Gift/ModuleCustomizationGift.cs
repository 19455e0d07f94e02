using KAVRO.Services;

namespace KAVRO.Customization;

/// <summary>A present for a new level: coins, gems, and what is in the box. It opens and closes by itself, too.</summary>
public sealed class ModuleCustomizationGift : ModuleBase
{
    const int Coins = 15, Gems = 2;
    const float AutoClickDelay = 4, AutoCloseDelay = 3, ViewDelay = 0.5f;

    PanelLevelUpGift panelLevelUpGift = null!;
    KAVRO_Timer? autoClickGiftTimer, autoCloseTimer;

    TAnalyticsOpenPlace tAnalyticsOpenPlace;

    public event Action? OnCloseAction;

    /// <summary>Before it begins.</summary>
    public void SetTAnalyticsOpenPlace(TAnalyticsOpenPlace place) => tAnalyticsOpenPlace = place;

    protected override void InitializeInherit()
    {
        autoClickGiftTimer = new KAVRO_Timer().Wait(AutoClickDelay);
        panelLevelUpGift = GetSelector().GetCanvasByInterface<ICanvasInterface>()!.AddPanel<PanelLevelUpGift>()!;
        var items = GetSelector().GetSettings<SettingsItems>();
        items.AddItem(TItem.Coins, Coins);
        items.AddItem(TItem.Gems, Gems);
        panelLevelUpGift.Enable();
        panelLevelUpGift.SetMoney(Coins, Gems);
        panelLevelUpGift.OnGiftClickAction += ListenerGiftClickAction;

        panelLevelUpGift.SetMoneyGift(Coins);
        items.AddItem(TItem.Coins, Coins);
        panelLevelUpGift.ActivateGiftView(ViewDelay);
        GameEngineBase.GetManagerGlobal<ManagerAnalytic>()?.SendEvent(TAnalytics.gift, ("Place", tAnalyticsOpenPlace));
    }

    protected override void DestroyInherit() => panelLevelUpGift.Destroy();

    public void ListenerGiftClickAction()
    {
        if (panelLevelUpGift.IfGiftExplosionState())
            return;
        autoClickGiftTimer = null;
        panelLevelUpGift.ActivateExplosion();
        panelLevelUpGift.ActivateGiftView(ViewDelay);
        autoCloseTimer = new KAVRO_Timer().Wait(AutoCloseDelay);
    }

    protected override void FixedUpdateInherit()
    {
        if (autoClickGiftTimer?.IfReady() == true)
            ListenerGiftClickAction();
        if (autoCloseTimer?.IfReady() != true)
            return;
        autoCloseTimer = null;
        OnCloseAction?.Invoke();
    }
}
