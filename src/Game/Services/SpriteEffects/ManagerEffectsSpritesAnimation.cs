namespace KAVRO.Services;

/// <summary>
/// Plays flip-books as effects, in the scene or on its canvas. Each goes round until its user ends it:
/// <code>manager.GetControllerEffects(TSpriteAnimation.light_1).SetDestroyOnFinalSpriteShownAction(true)</code>
/// </summary>
public sealed class ManagerEffectsSpritesAnimation : ManagerBase
{
    const float FrameSeconds = 0.03f;

    RepositoryEffects repositoryEffects;

    protected override void InitializeInherit()
    {
        var containerControllerEffects = CreateContainer("ContainerControllerEffects");
        repositoryEffects = GetSelector().Repository<RepositoryEffects>();
        AddControllerForCreate(repositoryEffects.GetControllerEffects(), containerControllerEffects, usePool: true);
        AddControllerForCreate(repositoryEffects.GetControllerEffectsUi(), GetSelector().InterfaceCanvas.Node, usePool: true);
    }

    public ControllerEffects GetControllerEffects(TSpriteAnimation tSpriteAnimation) => Play<ControllerEffects>(tSpriteAnimation);
    public ControllerEffectsUi GetControllerEffectsUi(TSpriteAnimation tSpriteAnimation) => Play<ControllerEffectsUi>(tSpriteAnimation);

    /// <param name="dispatcher">Gets the effect and how many seconds its frames were waited for: none, for they follow by themselves.</param>
    public void GetControllerEffects(TSpriteAnimation tSpriteAnimation, Action<ControllerEffects, double>? dispatcher) =>
        dispatcher?.Invoke(GetControllerEffects(tSpriteAnimation), 0);

    /// <summary>Has its frames made before they are needed.</summary>
    public void PreLoadEffect(TSpriteAnimation tSpriteAnimation) => repositoryEffects.GetEffectSprites(this, tSpriteAnimation);

    T Play<T>(TSpriteAnimation tSpriteAnimation) where T : ControllerAnimationSprite2D
    {
        var effect = Create<T>();
        effect.EnableAnimation(repositoryEffects.GetEffectSprites(this, tSpriteAnimation), 0, -1, FrameSeconds);
        return effect;
    }
}

public class ControllerEffects : ControllerAnimationSprite2D
{
    public void MoveToAndDestroy(Vector3 moveTo, float moveSpeed) => GetModifier<ModifierMoveTo>().Activate(
        moveTo, new() { moveSpeed = moveSpeed }, ModifierMoveTo.BehaviourOnMovingFinish.DestroyController);
}

public sealed class ControllerEffectsUi : ControllerAnimationSpriteUi
{
    public void MoveToAndDestroy(Vector3 moveTo, float moveSpeed) => GetModifier<ModifierMoveTo>().Activate(
        moveTo, new() { moveSpeed = moveSpeed }, ModifierMoveTo.BehaviourOnMovingFinish.DestroyController);
}
