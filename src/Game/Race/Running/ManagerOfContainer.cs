namespace KAVRO.Race.Running;

/// <summary>Pools the templates that its repository lists for it, below an object of its own name.</summary>
public abstract class ManagerOfContainer<TRepository> : ManagerBase where TRepository : RepositoryBase
{
    protected override void InitializeInherit()
    {
        var container = CreateContainer($"{GetType().Name}Container");
        AddControllersForCreate(GetSelector().GetRepository<TRepository>()!, container, usePool: true);
    }

    protected T Create<T>(Vector3 position) where T : ControllerBase =>
        CreateController<T>(position) ?? throw new InvalidOperationException($"{typeof(TRepository).Name} lacks {typeof(T).Name}");
}
