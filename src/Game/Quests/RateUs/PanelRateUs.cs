using KAVRO.Customization;

namespace KAVRO.Quests;

/// <summary>
/// Asks whether the player likes the game. Who says yes gets no new card for it: he is shown the game's page in the store,
/// or thanked where there is none.
/// </summary>
public sealed partial class PanelRateUs : PanelBase
{
    public static readonly Vector2 Away = new(0, 1730);

    const float SlideSpeed = 1000;
    const float SlideSeconds = 2;

    public event Action? OnCloseAction;

    protected override void InitializeInherit()
    {
        ShowDog(GetSelector().GetSettings<SettingsCustomizationPlayer>().GetLook());
        AddButtons(buttonCancel, buttonApply);
        buttonCancel.OnClickAction += _ => Close();
        buttonApply.OnClickAction += _ =>
        {
            Close();
            var settings = GetSelector().GetSettings<SettingsGameEngineBase>();
            settings.SetRateUsApplyClicked(true);
            if (!settings.GetStorePages().Any(App.OpenPage))
                Object.GetAbove<CanvasBase>()?.AddPanel<PanelThankYou>()?.Enable();
        };
    }

    protected override void EnableInherit()
    {
        GetModifier<ModifierMoveTo>().Activate(Vector3.Zero, new() { moveSpeed = SlideSpeed });
        dimmer.Show();
        animator.SetShown(true);
    }

    protected override DisableRules? DisableInherit()
    {
        GetModifier<ModifierMoveTo>().Activate(
            new(Away, 0), new() { moveSpeed = SlideSpeed }, ModifierMoveTo.BehaviourOnMovingFinish.DisableSceneObject);
        dimmer.Hide();
        // the slide is slow, and would carry dead buttons over the thanks and the purse
        animator.SetShown(false);
        return null;
    }

    protected override DestroyRules? DestroyInherit()
    {
        Disable();
        return new() { delayTime = SlideSeconds };
    }

    void Close()
    {
        Destroy();
        OnCloseAction?.Invoke();
    }
}
