/*
 * Collects a scene's pool containers and finds them again by the type they hold; the manager
 * registers itself in ObjectReferences when it wakes.
 */
namespace Tolvex
{
    /// <summary>The pools of a scene by what they hold.</summary>
    public sealed class PoolManager : Component
    {
        readonly List<PoolContainerBase> poolContainers = [];

        protected override void OnWake() => ObjectReferences.poolManager = this;

        public PoolContainer<T> AddPoolConTainer<T>(PoolContainer<T> container) where T : class, IPoolObject
        {
            poolContainers.Add(container);
            return container;
        }

        /// <summary>
        /// The first one added for T wins; null when there is none, and GetPoolObject passes that
        /// null on.
        /// </summary>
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
