using System.Runtime.CompilerServices;
using KAVRO.Quests;
using KAVRO.Toys;

namespace KAVRO.Home.Ui;

/// <summary>
/// The way to the toys. A hand points at it when one has a new item or a new level, until the player has followed it or
/// seen it for a while; then only a dot tells of that. While there are tasks it waits: they lead the player already.
/// </summary>
public sealed class PanelToysButtons() : PanelAtEdge(-90, HideX)
{
    const float HideX = 170;
    const float PointingSeconds = 12;

    [Set] ButtonControllerScalable buttonToysList;
    [Set] ControllerHandHelperUi clickTrainHand;
    [Set] UiRect newsDot;
    SettingsToysInventory settingsToysInventory;
    SettingsToys settingsToys;
    string news = "";
    float pointedFor;
    bool isAsked;
    bool isUnseen;

    public event Action? OnActionButtonToysListClick;

    protected override void InitializeInherit()
    {
        settingsToysInventory = GetSelector().GetSettings<SettingsToysInventory>();
        settingsToys = GetSelector().GetSettings<SettingsToys>();
        clickTrainHand.Deactivate();
        buttonToysList.OnClickAction += _ =>
        {
            settingsToysInventory.SetNewsPointedAt(news);
            OnActionButtonToysListClick?.Invoke();
        };
    }

    protected override void EnableInherit()
    {
        UpdateHand();
        base.EnableInherit();
    }

    public void UpdateHand()
    {
        isAsked = false;
        news = FindNews();
        newsDot.Object.Active = news != "";
        isUnseen = news != "" && news != settingsToysInventory.GetNewsPointedAt();
        PointAtNews();
    }

    void PointAtNews()
    {
        if (isUnseen && Object.GetAbove<CanvasBase>()?.GetPanel<PanelQuests>()?.GetQuestCount() is null or 0)
            ShowHand();
        else if (clickTrainHand.IfActive())
            clickTrainHand.Deactivate();
    }

    string FindNews()
    {
        var item = settingsToysInventory.GetToyInventoryAttractAttention();
        var levels = settingsToys.GetToys(TToyTeam.Friends).Sum(toy => toy.GetLevelUpAction());
        return item == TToyInventory.None && levels == 0 ? "" : $"{item} {settingsToysInventory.GetToyInventoryAttractAttentionColorIndex()} {levels}";
    }

    protected override void UpdateInherit()
    {
        if (isAsked)
            return;
        PointAtNews();
        if (!clickTrainHand.IfActive() || (pointedFor += Clock.Delta) < PointingSeconds)
            return;
        settingsToysInventory.SetNewsPointedAt(news);
        isUnseen = false;
    }

    /// <summary>The player is to go there now: the hand stays.</summary>
    public void ActivateClickTrain()
    {
        isAsked = true;
        ShowHand();
    }

    void ShowHand()
    {
        if (clickTrainHand.IfActive())
            return;
        pointedFor = 0;
        clickTrainHand.Activate(true, ToyHands.ShowSpeed);
        clickTrainHand.SetParent(buttonToysList, 0, -110);
        // from the left: the count of wishes stands below
        clickTrainHand.Aim(new(-44, 124), lean: -105, size: 0.65f);
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelToysButtons Build()
    {
        var panel = new PanelToysButtons();
        new UiRect("PanelToysButtons", HideX, HudPlaces.ToysY, 130, 130)
        {
            panel,
            new UiButton(panel.buttonToysList = new(), 0, 0, HudPlaces.ButtonSize, Palette.Gem, ToySigns.Teddy),
            (panel.newsDot = new("newsDot", 40, 42, 40, 40) { new UiImage(Plates.Round(Palette.Alarm)) }),
            new UiHand(panel.clickTrainHand = new()),
        }.Anchor(1, 0).Object.Active = false;
        return panel;
    }
}
