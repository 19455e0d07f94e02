namespace KAVRO.Framework;

/// <summary>Something that is used again and again.</summary>
public interface IPoolObject
{
    /// <summary>In use now.</summary>
    bool PoolIfObjectActive();
}

/// <summary>Lets pools of different classes stand in one list.</summary>
public abstract class PoolContainerBase
{
    /// <summary>Every object the pool has made, in that order.</summary>
    public abstract IReadOnlyList<IPoolObject> GetAllPoolObjects();
}

/// <summary>Hands out the first object that is free, and makes a new one when there is none.</summary>
public sealed class PoolContainer<T> : PoolContainerBase where T : class, IPoolObject
{
    readonly List<T> poolObjects = [];
    KAVRO_System.Action<T?>? createObjectMethod;

    public override List<T> GetAllPoolObjects() => poolObjects;

    public PoolContainer<T> SetCreateObjectFunction(KAVRO_System.Action<T?> createObjectMethod)
    {
        this.createObjectMethod = createObjectMethod;
        return this;
    }

    /// <param name="justInstantiatedDispatcher">Gets the object only when it is new.</param>
    public T? GetObject(Action<T>? justInstantiatedDispatcher = null, KAVRO_System.Action3<T>? selectObjectAdditionalConditionMethod = null)
    {
        // what ended with its parent never comes back
        poolObjects.RemoveAll(static o => o is Component component && !component.Alive());
        foreach (var known in poolObjects)
            if (!known.PoolIfObjectActive() && selectObjectAdditionalConditionMethod?.Invoke(known) != false)
                return known;
        var made = createObjectMethod?.Invoke();
        if (made == null)
            return null;
        poolObjects.Add(made);
        justInstantiatedDispatcher?.Invoke(made);
        return made;
    }

    public void Dispose() => poolObjects.Clear();
}
