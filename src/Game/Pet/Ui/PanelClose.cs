using System.Runtime.CompilerServices;

namespace KAVRO.Pet.Ui;

/// <summary>The way out of everything that is done in the rooms. Whoever is active shows it and listens to it.</summary>
public sealed class PanelClose() : PanelAtEdge(-100, HideX, speed: 900, isForGuests: true)
{
    const float HideX = 150;

    [Set] ButtonControllerScalable buttonClose;

    public event Action? OnCloseButtonClickAction;

    protected override void InitializeInherit() => buttonClose.OnClickAction += _ => OnCloseButtonClickAction?.Invoke();

    /// <summary>Shows the way out; a tap on it leads there.</summary>
    public void Offer(Action listener)
    {
        OnCloseButtonClickAction += listener;
        Enable();
    }

    public void Withdraw(Action listener)
    {
        OnCloseButtonClickAction -= listener;
        Disable();
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>Upper right, beyond the edge.</summary>
    public static PanelClose Build()
    {
        var panel = new PanelClose();
        new UiRect("PanelClose", HideX, -78, 124, 124)
        {
            panel,
            new UiButton(panel.buttonClose = new(), 16, 0, 124, Palette.Pink, Signs.Close),
        }.Anchor(1, 1).Object.Active = false;
        return panel;
    }
}
