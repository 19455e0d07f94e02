namespace KAVRO.Services;

[FullName("KAVRO.Managers.ManagerEffects.RepositoryManagerEffects")]
public sealed class RepositoryManagerEffects : RepositoryBase
{
    public static string GetParticlePath(TEffect tEffect) => "Effects/" + (int)tEffect switch
    {
        < 100 => "",
        < 300 => "ToyHitEffect/",
        _ => "ToyHitEffect/Magic/",
    } + "ControllerEffect" + tEffect;

    public T? GetEffectTemplate<T>(IResourcesLoader loader, TEffect tEffect) where T : ControllerEffectBase =>
        Enum.IsDefined(tEffect) && tEffect != TEffect.None ? LoadRes<T>(loader, GetParticlePath(tEffect), useHash: true) : null;
}
