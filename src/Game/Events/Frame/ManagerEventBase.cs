namespace KAVRO.Events;

/// <summary>Hands out the pieces of a game on the canvas, pooled, from the templates that a repository lists for it.</summary>
public abstract class ManagerEventBase<TRepository> : ManagerBase where TRepository : RepositoryBase
{
    protected TRepository repository = null!;

    protected override void InitializeInherit()
    {
        repository = GetSelector().GetRepository<TRepository>()!;
        var container = CreateContainerUi($"{GetType().Name}Container");
        AddControllersForCreate(repository, container, usePool: true);
    }

    /// <summary>As the last child of the parent, unturned and in its own size, at that anchored position.</summary>
    public T Create<T>(Vector2 position, SceneNode parent) where T : ControllerUiBase
    {
        var piece = CreateController<T>(default)
            ?? throw new InvalidOperationException($"{typeof(TRepository).Name} has no {typeof(T).Name}");
        piece.SetParent(parent, resetTransform: true, worldPositionStays: false);
        piece.Rect.AnchoredPosition = position;
        return piece;
    }
}
