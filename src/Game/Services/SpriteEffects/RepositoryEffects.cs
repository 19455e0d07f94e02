/*
 * Supplies the frames of each flip-book and the two controller templates that show them. Register
 * files an EffectAsset for each TSpriteAnimation as the module loads, and GetEffectSprites loads
 * it by the same path. ManagerEffectsSpritesAnimation registers both templates for creation, then
 * gives the frames to the effects it creates.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Services;

/// <summary>The flip-books that are played as effects.</summary>
public enum TSpriteAnimation
{
    /// <summary>
    /// Names are matched by case, as they become the path and the FlipBooks key: Firework1 is 3 and
    /// firework_1 is 7, two different books.
    /// </summary>
    light_1, explosion_1, flare_1, Firework1,
    IsometricArea2 = 5, Modifier3, firework_1, explosion_2, ice_1, sparkle_1, sparkle_2, firework_2, cloud_explosion,
}

/// <param name="effectSprites">In playing order.</param>
public sealed record EffectAsset(Sprite[] effectSprites);

[FullName("KAVRO.Managers.EffectsSpritesAnimation.RepositoryEffects")]
public sealed class RepositoryEffects : RepositoryBase
{
    readonly ControllerEffects controllerEffects = Template.Of(() => ControllerAnimationSprite2D.InScene<ControllerEffects>("SpriteEffect"));

    readonly ControllerEffectsUi controllerEffectsUi = Template.Of(() =>
    {
        // The picture is made first because two places need it: the controller as its
        // spriteRenderer, and the child node that shows it.
        var (effect, picture) = (new ControllerEffectsUi(), new UiImage());
        effect.spriteRenderer = picture;
        _ = new UiRect("SpriteEffect") { effect, new UiRect("Sprite") { picture } };
        return effect;
    });

    [ModuleInitializer]
    internal static void Register()
    {
        foreach (var effect in Enum.GetValues<TSpriteAnimation>())
            Resources.Register(GetPath(effect), () => new EffectAsset(FlipBooks.Get($"{effect}")!));
    }

    public ControllerEffects GetControllerEffects() => controllerEffects;
    public ControllerEffectsUi GetControllerEffectsUi() => controllerEffectsUi;

    /// <summary>
    /// Shared by Register and GetEffectSprites, so that both sides agree on the path.
    /// </summary>
    public static string GetPath(TSpriteAnimation tSpriteAnimation) => "SpriteEffects/" + tSpriteAnimation;

    /// <summary>The frames are known at once, and drawn as soon as they are made.</summary>
    public Sprite[] GetEffectSprites(IResourcesLoader loader, TSpriteAnimation tSpriteAnimation)
    {
        // A missing asset or missing frames end as an empty array, so the result is never null.
        var frames = LoadRes<EffectAsset>(loader, GetPath(tSpriteAnimation), useHash: true)?.effectSprites ?? [];
        // Only the first frame is asked for here, and an empty book asks for nothing.
        frames.FirstOrDefault()?.Picture.Ask(1);
        return frames;
    }

    /// <param name="dispatcher">Gets the frames and how many seconds they were waited for: none.</param>
    public void GetEffectSprites(IResourcesLoader loader, TSpriteAnimation tSpriteAnimation, Action<Sprite[], double>? dispatcher) =>
        dispatcher?.Invoke(GetEffectSprites(loader, tSpriteAnimation), 0);
}
