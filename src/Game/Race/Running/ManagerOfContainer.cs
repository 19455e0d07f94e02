namespace KAVRO.Race.Running;

/// <summary>Pools the templates that its repository lists for it, below an object of its own name.</summary>
public abstract class ManagerOfContainer<TRepository> : ManagerBase where TRepository : RepositoryBase
{
    SceneNode container = null!;

    protected override void InitializeInherit()
    {
        container = World.Add(new SceneNode($"{GetType().Name}Container"));
        AddControllersForCreate(GetSelector().GetRepository<TRepository>()!, container, usePool: true);
    }

    protected override DestroyRules? DestroyInherit()
    {
        DestroyContainer(container.Object);
        return null;
    }

    protected T Create<T>(Vector3 position) where T : ControllerBase =>
        CreateController<T>(position) ?? throw new InvalidOperationException($"{typeof(TRepository).Name} lacks {typeof(T).Name}");
}
