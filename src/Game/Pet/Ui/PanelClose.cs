using System.Runtime.CompilerServices;

namespace KAVRO.Pet.Ui;

/// <summary>The way out of everything that is done in the rooms. Whoever is active shows it and listens to it.</summary>
public sealed class PanelClose : PanelBase
{
    static readonly Vector3 shown = new(-100, -200, 0), hidden = new(150, -200, 0);

    [Set] ButtonControllerScalable buttonClose = null!;

    public event Action? OnCloseButtonClickAction;

    protected override void InitializeInherit() => buttonClose.OnClickAction += _ => OnCloseButtonClickAction?.Invoke();

    protected override void EnableInherit() => GetModifier<ModifierMoveTo>().Activate(shown, new() { moveSpeed = 900 });

    protected override DisableRules? DisableInherit()
    {
        GetModifier<ModifierMoveTo>().Activate(hidden, new() { moveSpeed = 900 }, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        return null;
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>Upper right, beyond the edge.</summary>
    public static PanelClose Build()
    {
        var panel = new PanelClose();
        new UiRect("PanelClose", hidden.X, hidden.Y, 130, 130)
        {
            panel,
            new UiButton(panel.buttonClose = new(), 0, 0, 130, Palette.Pink, Signs.Close),
        }.Anchor(1, 1).Object.Active = false;
        return panel;
    }
}
