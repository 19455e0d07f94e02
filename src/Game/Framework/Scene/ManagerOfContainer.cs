namespace KAVRO.Framework;

/// <summary>Pools the templates that its repository lists for it, below an object of its own name.</summary>
public abstract class ManagerOfContainer<TRepository> : ManagerBase where TRepository : RepositoryBase
{
    protected TRepository repository;

    protected override void InitializeInherit()
    {
        repository = GetSelector().Repository<TRepository>();
        AddControllersForCreate(repository, MakeContainer($"{GetType().Name}Container"), usePool: true);
    }

    private protected virtual SceneNode MakeContainer(string name) => CreateContainer(name);
}

/// <summary>The same on the interface's canvas.</summary>
public abstract class ManagerOfContainerUi<TRepository> : ManagerOfContainer<TRepository> where TRepository : RepositoryBase
{
    private protected override SceneNode MakeContainer(string name) => CreateContainerUi(name);

    /// <summary>As the last child of the parent, unturned and in its own size, at that anchored position.</summary>
    public T Create<T>(Vector2 position, SceneNode parent) where T : ControllerUiBase
    {
        var piece = Create<T>();
        piece.SetParent(parent, resetTransform: true, worldPositionStays: false);
        piece.Rect.AnchoredPosition = position;
        return piece;
    }
}
