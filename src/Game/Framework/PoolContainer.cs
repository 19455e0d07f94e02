namespace KAVRO.Framework;

/// <summary>Something that is used again and again.</summary>
public interface IPoolObject
{
    /// <summary>In use now.</summary>
    bool PoolIfObjectActive();
}
