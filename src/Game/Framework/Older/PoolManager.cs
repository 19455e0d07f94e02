namespace Tolvex
{
    /// <summary>A thing that is handed out again once it isn't in use.</summary>
    public interface IPoolObject
    {
        bool PoolIfObjectActive();
    }

    public abstract class PoolContainerBase;

    public sealed class PoolContainer<T> : PoolContainerBase where T : class, IPoolObject
    {
        readonly List<T> poolObjects = [];
        Func<T?>? createObjectFunction;

        public PoolContainer<T> SetCreateObjectFunction(Func<T?> create)
        {
            createObjectFunction = create;
            return this;
        }

        /// <summary>The oldest free one, else a new one.</summary>
        public T? GetObject()
        {
            poolObjects.RemoveAll(static known => known is Component part && !part.Alive());
            foreach (var known in poolObjects)
                if (!known.PoolIfObjectActive())
                    return known;
            var made = createObjectFunction?.Invoke();
            if (made != null)
                poolObjects.Add(made);
            return made;
        }

        /// <summary>In use or not.</summary>
        public IReadOnlyList<T> GetAllPoolObjects() => poolObjects;
    }

    /// <summary>The pools of a scene by what they hold.</summary>
    public sealed class PoolManager : Component
    {
        readonly List<PoolContainerBase> poolContainers = [];

        protected override void OnWake() => KAVRO.Framework.ObjectReferences.poolManager = this;

        public PoolContainer<T> AddPoolConTainer<T>(PoolContainer<T> container) where T : class, IPoolObject
        {
            poolContainers.Add(container);
            return container;
        }

        public PoolContainer<T>? GetPoolContainer<T>() where T : class, IPoolObject => poolContainers.OfType<PoolContainer<T>>().FirstOrDefault();
        public T? GetPoolObject<T>() where T : class, IPoolObject => GetPoolContainer<T>()?.GetObject();
    }
}

namespace KAVRO.Framework
{
    partial class ObjectReferences
    {
        public static Tolvex.PoolManager? poolManager { get => field.OrNone(); set; }
    }
}
