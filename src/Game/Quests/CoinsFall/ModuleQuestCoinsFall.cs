/*
 * Sets up the coin panel, pays for each coin touched in it, and reports the quest as done when the
 * panel says that its coins are out. That same signal starts a 1.5 second timer, whose end closes
 * the module. Destroying the module destroys the panel too, but the panel lingers by its own rule,
 * and its clicks still reach the listener here.
 */
using KAVRO.Home;
using KAVRO.Services;

namespace KAVRO.Quests;

/// <summary>Coins drift over the screen, and each that is touched is the player's.</summary>
public sealed class ModuleQuestCoinsFall : ModuleBase
{
    const float CloseDelay = 1.5f;
    const float BurstScale = 3;

    SettingsItems settingsItems;
    ManagerEffectsSpritesAnimation managerEffects;
    PanelQuestCoinsFall panelQuestCoinsFallp;
    KAVRO_Timer? deactivateTimer;

    protected override void InitializeInherit()
    {
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        var template = GetSelector().Repository<RepositoryQuestCoinsFall>().GetPanelQuestCoinsFall();
        panelQuestCoinsFallp = GetSelector().InterfaceCanvas.AddPanel(template, Vector2.Zero);
        panelQuestCoinsFallp.Enable();
        panelQuestCoinsFallp.OnCompleteAction += ListenerCompleteAction;
        panelQuestCoinsFallp.OnCoinClickAction += ListenerCoinClickAction;
        managerEffects = GetSelector().GetManager<ManagerEffectsSpritesAnimation>();
        managerEffects.PreLoadEffect(TSpriteAnimation.cloud_explosion);
    }

    protected override void DestroyInherit() => panelQuestCoinsFallp.Destroy();

    protected override void FixedUpdateInherit()
    {
        if (!KAVRO_Timer.IfRunOut(ref deactivateTimer))
            return;
        GameEngine.ModuleQuestCoinsFallClose();
        LateClicks.AwaitRest();
        // the last coins still pay
        panelQuestCoinsFallp.Node.SiblingIndex = int.MaxValue;
    }

    void ListenerCompleteAction()
    {
        // The timer is set before the report, so the module closes even if the report fails.
        deactivateTimer = new KAVRO_Timer().Wait(CloseDelay);
        Log.Guard(() => ManagerQuests.Running?.CheckQuestComplete(new(TQuest.CoinsFall)));
    }

    /// <summary>The panel outlives the module, and its last coins still pay.</summary>
    void ListenerCoinClickAction(ControllerCoin coin)
    {
        // The place is read before the coin is destroyed, as coins go back to a pool. It is local
        // to the panel, so the burst gets the panel as its parent first and the place after.
        var place = coin.Node.LocalPosition;
        coin.Destroy();
        settingsItems.AddItem(TItem.Coins, 1);
        ManagerMusic.Play(MusicType.coin);
        // Payment and sound come before this check, so a coin touched after the module's end still
        // counts, only without a burst.
        if (isDestroyed)
            return;
        managerEffects.GetControllerEffectsUi(TSpriteAnimation.cloud_explosion)
            .SetParent(panelQuestCoinsFallp.Node)
            .SetLocalPosition(place)
            .SetLocalScale(new(BurstScale))
            .SetDestroyOnFinalSpriteShownAction(true);
    }
}
