/*
 * Joins the level bar to the panels it opens, with a desk of buttons in place of a home.
 * InitializeInherit fetches the settings, enables the desk and the bar, and connects their events;
 * each Open method then adds a panel, enables it and destroys it on closing. Coins, gems and steps
 * live in SettingsItems and experience in SettingsLevel, so the panels share them through the
 * settings. UpdateInherit opens the level road by itself once a level-up is pending and the desk's
 * timer has run out.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>The level bar and all that it opens, without a home: earning and spending at the tap of a button.</summary>
sealed class PurseScene : GameEngineBase
{
    SettingsLevel levels = null!;
    SettingsItems items = null!;
    PanelLevel bar = null!;
    PanelPurseDesk desk = null!;

    CanvasBase Canvas => GetSelector().GetCanvasByInterface<ICanvasInterface>()!;

    [ModuleInitializer]
    internal static void Register() => Scenes.Register(nameof(PurseScene), () => SceneBuilder.Scene(
        new PurseScene(), [new CanvasNode(new GalleryCanvas()) { PanelPurseDesk.Build() }], new("Scene")));

    protected override void InitializeInherit()
    {
        levels = GetSelector().GetSettings<SettingsLevel>();
        items = GetSelector().GetSettings<SettingsItems>();
        desk = GetSelector().Panel<PanelPurseDesk>();
        desk.Enable();
        bar = Canvas.AddPanel<PanelLevel>()!;
        bar.Enable();

        bar.OnActionCoinsMore += place => OpenCoins(place);
        // Opened from the bar there is no panel below, so nothing has to come back when the gems
        // are closed.
        bar.OnActionGemsMore += place => OpenGems(null, place);
        bar.OnActionMoneybox += place => OpenMoneybox(place);
        bar.OnActionShowLevel += () => OpenRoad(false);
        bar.OnActionBuyStars += BuyStars;

        desk.buttonEarn.OnClickAction += _ => items.AddItem(TItem.Coins, 30);
        desk.buttonSpend.OnClickAction += _ => items.SpendItem(TItem.Coins, 20);
        desk.buttonPlay.OnClickAction += _ => items.SpendItem(TItem.StepsGamesBase, 1);
        desk.buttonQuest.OnClickAction += _ => AddExp(2, desk.buttonQuest.Rect);
        desk.buttonLeaves.OnClickAction += _ => desk.StartRoutine(Rustle());
    }

    /// <summary>
    /// The road opens only if no ModuleLevelUp exists yet; without that test it would be opened
    /// anew in each update until the pending level-up is taken off.
    /// </summary>
    protected override void UpdateInherit()
    {
        // as the home does, a moment after it has happened
        if (levels.HasLevelUpAction() && !GetSelector().IfModuleCreated<ModuleLevelUp>() && desk.wait.IfReady())
            OpenRoad(true);
        // With 65 seconds left the label ends in "(1:05)"; with 0 the brackets are left out.
        var left = items.RestoreItemGetSecondsLeft(TItem.StepsGamesBase);
        desk.textSteps.Text = items.GetItem(TItem.StepsGamesBase) + (left == 0 ? "" : $" ({left / 60}:{left % 60:00})");
    }

    void AddExp(int amount, UiRect from)
    {
        // The settings get the whole amount at once, while the bar shows it one by one, 0.25
        // apart. The wait afterwards keeps the road closed while that is shown.
        levels.AddExp(amount, true);
        for (var i = 0; i < amount; i++)
            bar.ActionAddExp(from, i * 0.25f);
        desk.wait.Wait(2.5f);
    }

    void BuyStars()
    {
        var pack = GetSelector().GetSettings<SettingsPrices>().GetPackForGems(SettingsPrices.PackForGemsType.StarsAdditional1)!;
        // With too few gems the gem panel opens instead and the purchase ends here; it isn't taken
        // up again when that panel closes.
        if (!items.IfEnough(TItem.Gems, pack.price))
        {
            OpenGems(null, TAnalyticsOpenPlace.PanelLevel_NotEnough_BuyStars);
            return;
        }
        items.SpendItem(TItem.Gems, pack.price);
        AddExp(pack.addAmount, bar.GetExpProgressBar());
    }

    void OpenCoins(params TAnalyticsOpenPlace[] places)
    {
        var panel = Canvas.AddPanel<PanelCoinsMore>()!;
        panel.Enable();
        panel.SendAnalyticsOpenEvent(places, "Home");
        panel.OnActionClose += () => panel.Destroy();
        // The way to the gems is passed on as the places so far plus the newest, so the event
        // shows the whole path.
        panel.OnActionGemsMore += place => OpenGems(panel, [.. places, place]);
    }

    void OpenMoneybox(params TAnalyticsOpenPlace[] places)
    {
        var panel = Canvas.AddPanel<PanelMoneybox>()!;
        panel.Enable();
        panel.SendAnalyticsOpenEvent(places, "Home");
        panel.OnActionClose += () =>
        {
            panel.Destroy();
            bar.UpdateViewMoneybox();
        };
        panel.OnActionGemsMore += place => OpenGems(panel, [.. places, place]);
    }

    /// <summary>Over another panel, which comes back afterwards.</summary>
    void OpenGems(PanelBase? below, params TAnalyticsOpenPlace[] places)
    {
        // Only disabled, not destroyed, because the same panel is enabled again when the gems are
        // closed.
        below?.Disable();
        var panel = Canvas.AddPanel<PanelGemsMore>()!;
        panel.Enable();
        panel.SendAnalyticsOpenEvent(places, "Home");
        panel.OnActionClose += () =>
        {
            panel.Destroy();
            below?.Enable();
        };
    }

    void OpenRoad(bool isLevelUp)
    {
        var road = GetSelector().GetModule<ModuleLevelUp>();
        // The start is the current level less the level-ups still pending: at level 7 with 2
        // pending it is 5.
        road.Activate(isLevelUp, levels.GetCurrentLevel() - levels.GetLevelUpAction());
        road.OnCloseAction += () =>
        {
            // Only a road opened for a level-up uses one up. If another is pending, UpdateInherit
            // opens the road again after the wait below.
            if (isLevelUp)
                levels.ReduceLevelUpAction();
            road.Destroy();
            desk.wait.Wait(1);
        };
    }

    /// <summary>Closes the leaves, and opens them a second later.</summary>
    IEnumerator Rustle()
    {
        var leaves = GetSelector().GetManager<ManagerUiLeaves>();
        // Gives control back in each round until a second has passed, so the scene goes on running
        // meanwhile.
        for (var end = Clock.Now + 1; Clock.Now < end;)
            yield return null;
        leaves.Destroy();
    }
}

sealed class PanelPurseDesk : PanelBase
{
    [Set] internal ButtonControllerScalable buttonQuest = null!;
    [Set] internal ButtonControllerScalable buttonLeaves = null!;
    [Set] internal ButtonControllerScalable buttonEarn = null!;
    [Set] internal ButtonControllerScalable buttonSpend = null!;
    [Set] internal ButtonControllerScalable buttonPlay = null!;
    [Set] internal UiText textSteps = null!;
    /// <summary>
    /// Holds back the road in PurseScene: for 2.5 after experience is added and for 1 after the
    /// road closes.
    /// </summary>
    internal readonly KAVRO_Timer wait = new();

    public static UiRect Build()
    {
        var panel = new PanelPurseDesk();
        return new UiRect("PanelPurseDesk")
        {
            panel,
            new UiRect("Wall") { new UiImage(null) { Colour = Palette.Wall } }.Stretch(),
            new UiRect("Floor", 0, 260, 0, 520) { new UiImage(null) { Colour = Palette.Floor } }.Anchor(0, 0, 1, 0),
            Button(panel.buttonQuest = new(), 100, Palette.Violet, "Quest"),
            Button(panel.buttonEarn = new(), -50, Palette.Go, "Earn 30"),
            Button(panel.buttonSpend = new(), -200, Palette.Pink, "Spend 20"),
            Button(panel.buttonPlay = new(), -350, Palette.Blue, "Play"),
            Button(panel.buttonLeaves = new(), -500, Palette.Orange, "Leaves"),
            new UiRect(panel.textSteps = UiLabel.Ink("", 56), 350, -350, 260, 80),
        }.Stretch();
    }

    /// <summary>
    /// Unless a name is given, the compiler passes the text of the button argument, such as
    /// "panel.buttonQuest = new()", so renaming a field changes the name handed to UiButton.
    /// </summary>
    static UiRect Button(ButtonController button, float y, (Colour, Colour) colours, string text, [CallerArgumentExpression(nameof(button))] string name = "") =>
        new UiButton(button, 0, y, 420, 130, colours, name) { new UiLabel(new UiText(text, 56)) };
}
