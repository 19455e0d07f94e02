/*
 * Turns a TEffect into its resource path and loads the template filed there by EffectTemplates,
 * which uses the same path.
 */
namespace KAVRO.Services;

[FullName("KAVRO.Managers.ManagerEffects.RepositoryManagerEffects")]
public sealed class RepositoryManagerEffects : RepositoryBase
{
    /// <summary>
    /// The number picks the folder: ToyHitEffect9 is 109 and gives
    /// "Effects/ToyHitEffect/ControllerEffectToyHitEffect9", while 301 and up go to the Magic
    /// folder.
    /// </summary>
    public static string GetParticlePath(TEffect tEffect) => "Effects/" + (int)tEffect switch
    {
        < 100 => "",
        < 300 => "ToyHitEffect/",
        _ => "ToyHitEffect/Magic/",
    } + "ControllerEffect" + tEffect;

    /// <param name="dispatcher">Gets the template when it is loaded, or nothing.</param>
    public void GetEffectTemplate(IResourcesLoader loader, TEffect tEffect, Action<ControllerEffectBase?> dispatcher) =>
        LoadResAsync<ControllerEffectBase>(loader, GetParticlePath(tEffect), useHash: true, (template, _) => dispatcher(template));

    /// <summary>
    /// None and undefined numbers have no registered template, so they give null before any
    /// loading.
    /// </summary>
    public T? GetEffectTemplate<T>(IResourcesLoader loader, TEffect tEffect) where T : ControllerEffectBase =>
        Enum.IsDefined(tEffect) && tEffect != TEffect.None ? LoadRes<T>(loader, GetParticlePath(tEffect), useHash: true) : null;
}
