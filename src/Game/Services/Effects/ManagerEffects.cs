namespace KAVRO.Services;

/// <summary>Makes particle effects: those of the interface on the scene's canvas, all others in the scene.</summary>
public sealed class ManagerEffects : ManagerBase
{
    RepositoryManagerEffects repositoryManagerEffects;
    SceneNode container;
    UiRect containerUi;

    protected override void InitializeInherit()
    {
        container = CreateContainer("ManagerEffectsContainer");
        containerUi = CreateContainerUi("ManagerEffectsContainer");
        repositoryManagerEffects = GetSelector().Repository<RepositoryManagerEffects>();
    }

    /// <summary>It plays at once, and stays until it is destroyed or its flight ends. Nothing when there is no such effect.</summary>
    public ControllerEffectBase? CreateEffect(TEffect tEffect, Vector3 position) =>
        repositoryManagerEffects.GetEffectTemplate<ControllerEffectBase>(this, tEffect) is { } template
            ? (ControllerEffectBase?)CreateController(template, template.Node is UiRect ? containerUi : container, position)
            : null;
}
