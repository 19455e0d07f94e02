using System.Runtime.CompilerServices;
using KAVRO.Toys;

namespace KAVRO.Home.Ui;

/// <summary>The way to the toys. A hand points at it while one has a new item or a new level.</summary>
public sealed class PanelToysButtons() : PanelAtEdge(-90, HideX)
{
    const float HideX = 170;

    [Set] ButtonControllerScalable buttonToysList = null!;
    [Set] ControllerHandHelperUi clickTrainHand = null!;

    public event Action? OnActionButtonToysListClick;

    protected override void InitializeInherit()
    {
        clickTrainHand.Deactivate();
        buttonToysList.OnClickAction += _ => OnActionButtonToysListClick?.Invoke();
    }

    protected override void EnableInherit()
    {
        UpdateHand();
        base.EnableInherit();
    }

    public void UpdateHand()
    {
        if (GetSelector().GetSettings<SettingsToysInventory>().GetToyInventoryAttractAttention() != TToyInventory.None
            || Array.Exists(GetSelector().GetSettings<SettingsToys>().GetToys(TToyTeam.Friends), toy => toy.HasLevelUpAction()))
            ActivateClickTrain();
        else
            clickTrainHand.Deactivate();
    }

    public void ActivateClickTrain()
    {
        if (clickTrainHand.IfActive())
            return;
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
            new UiHand(panel.clickTrainHand = new()),
        }.Anchor(1, 0).Object.Active = false;
        return panel;
    }
}
