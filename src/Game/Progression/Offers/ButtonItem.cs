using System.Runtime.CompilerServices;
using KAVRO.Services;
using static KAVRO.Services.ControllerEffectBase;

namespace KAVRO.Progression;

/// <summary>
/// Shows how much the player has of an item, and follows it: a change is counted up or down, and what is gained flies to
/// the icon first.
/// </summary>
public sealed class ButtonItem(TItem tItem) : ButtonControllerScalable
{
    const int mostEffects = 5;

    /// <summary>How long a gain is under way: an effect takes half of its speed.</summary>
    const float effectSpeed = 1;
    const float effectDelay = 0.25f;
    const float effectSeconds = 0.5f / effectSpeed;

    static readonly Machine bounce = Machine.Once("CounterIcon", "ActionBounce", new("Bounce", 0.3f,
        new Track("", Channel.Scale,
            new(0, Vector3.One, Ease.Out),
            new(0.1f, new(1.35f), Ease.Smooth),
            new(0.3f, Vector3.One))));

    readonly TItem tItem = tItem;
    [Set] Animator itemIconAnimator;
    [Set] UiRect itemMoveToTarget;
    [Set] UiText itemText;
    SettingsItems settingsItems;
    PanelBase panelBase;
    ManagerEffects managerEffects;
    bool isAutoUpdateActivated;
    KAVRO_Timer? autoUpdateDelayTimer;

    /// <summary>Where gains come from; without it they come from beside the counter.</summary>
    public UiRect? GainsFrom { get; set; }

    /// <summary>A counter as a piece of a screen: <c>ButtonItem.Counter(buttonCoins = new(TItem.Coins), 0, 500)</c>.</summary>
    public static UiRect Counter(ButtonItem button, float x, float y, float width = 250, float height = 84, [CallerArgumentExpression(nameof(button))] string name = "")
    {
        var sign = button.tItem == TItem.Gems ? Signs.Gem : Signs.Coin;
        var counter = new UiCounter(button, sign, button.itemText = UiLabel.Ink("0", height * 0.68f), x, y, width, height, name, nameof(itemText));
        counter.Icon.Add(button.itemIconAnimator = new(bounce));
        counter.Add(button.itemMoveToTarget = new UiRect(nameof(itemMoveToTarget), height / 2, 0, 0, 0).Anchor(0, 0.5f));
        return counter;
    }

    public void ActivateAutoUpdate(SettingsItems settingsItems, ManagerEffects managerEffects, PanelBase panelBase)
    {
        if (this.settingsItems != null)
            return;
        this.settingsItems = settingsItems;
        this.managerEffects = managerEffects;
        this.panelBase = panelBase;
        isAutoUpdateActivated = true;
        settingsItems.OnActionItemsAmountChangeAdd(tItem, ListenerItemAmountChanged);
        // what flies must lie above all that the panel shows
        itemMoveToTarget.SetParent(panelBase.Node.FindChildByName("Container", nameCanBeSubstring: false) ?? panelBase.Node);
        itemMoveToTarget.SiblingIndex = int.MaxValue;
        UpdateViewItems(false, 0, 0);
    }

    public void DisableAutoUpdateActivated() => isAutoUpdateActivated = false;
    public void EnableAutoUpdateActivated() => isAutoUpdateActivated = true;

    /// <summary>Holds the next animated change back for so many seconds.</summary>
    public void SetAutoUpdateDelay(float delay) => autoUpdateDelayTimer = new KAVRO_Timer().Wait(delay);

    /// <summary>Makes up for a gain that came while it wasn't following.</summary>
    public void ShowGain(int amount, UiRect from)
    {
        GainsFrom = from;
        ListenerItemAmountChanged(tItem, settingsItems.GetItem(tItem), amount);
        GainsFrom = null;
    }

    void ListenerItemAmountChanged(TItem tItem, int newAmount, int changedAmount)
    {
        if (!isAutoUpdateActivated || !panelBase.Alive() || !panelBase.IfEnable() || panelBase.IfRequestForDestroy())
            return;
        if (!Object.ActiveInHierarchy || !IfActive())
        {
            UpdateViewItems(false, 0, 0);
            return;
        }
        var delay = (float)Math.Max(0, autoUpdateDelayTimer?.GetLeftTime() ?? 0);
        var flies = changedAmount > 0 && tItem is TItem.Coins or TItem.Gems;
        if (flies)
            FlyEffects(tItem == TItem.Gems ? TEffect.GemsAdd : TEffect.CoinsAdd, Math.Clamp(changedAmount / 3, 1, mostEffects), delay);
        UpdateViewItems(true, changedAmount, flies ? delay + effectSeconds : delay);
    }

    void FlyEffects(TEffect tEffect, int count, float delay)
    {
        var first = Chance.Int(2);
        for (var i = 0; i < count; i++)
        {
            if (managerEffects.CreateEffect(tEffect, default) is not { } effect)
                return;
            effect.SetParent(itemMoveToTarget, resetTransform: true, worldPositionStays: false);
            var isDown = (first + i) % 2 == 1;
            var way = isDown ? MoveToType.Down : MoveToType.Up;
            if (GainsFrom.Alive())
            {
                effect.Node.Position = GainsFrom.Position;
                way = isDown ? MoveToType.DownWithoutScale : MoveToType.UpWithoutScale;
            }
            else
                effect.GetRectTransform().AnchoredPosition = new(300, -50);
            effect.ActivateMoveToTarget(way, itemMoveToTarget, Vector2.Zero, effectSpeed, delay + effectDelay * i, _ => itemIconAnimator.Trigger("ActionBounce"));
        }
    }

    /// <summary>A gain is counted slower than a loss. One that still counts goes on to the new amount.</summary>
    public void UpdateViewItems(bool isAnimated, int changedAmount, float delay)
    {
        var count = GetModifier<ModifierTextAmountAnimatedChange>();
        count.Deactivate();
        if (isAnimated)
            count.Activate(itemText, settingsItems.GetItem(tItem), 0.1f, changedAmount >= 0 ? 0.1f : 0.05f, delay, "", itemText.Colour);
        else
            itemText.Text = settingsItems.GetItem(tItem).ToString();
    }

    public void UpdateViewItems(SettingsItems settingsItems) => UpdateViewItems(false, 0, 0);
}
