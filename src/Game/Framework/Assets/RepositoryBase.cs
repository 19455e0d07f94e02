using System.Reflection;

namespace KAVRO.Framework;

/// <summary>
/// The templates and paths of one feature. The class is its own asset: what it holds stands in its fields. It is
/// there for as long as somebody uses it.
/// </summary>
public abstract class RepositoryBase
{
    readonly List<ControllersForCreate> controllersForCreate = [];
    SelectorForRepositories selector;
    bool isInitialized;
    int usedByAmount;

    protected virtual void InitializeInherit() { }

    /// <summary>A new scene begins with nothing counted and nothing set up.</summary>
    public void Reset() => (isInitialized, usedByAmount) = (false, 0);

    public void Initialize(GameEngineToken token, SelectorForRepositories selector)
    {
        if (isInitialized)
            return;
        this.selector = selector;
        controllersForCreate.Clear();
        foreach (var field in GetType().GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            foreach (var attribute in field.GetCustomAttributes<AttributeRepositoryController>())
                foreach (var creator in attribute.Types)
                    GetControllersForCreate(creator, true)!.controllers.Add(field.GetValue(this) as ControllerBase);
        InitializeInherit();
        isInitialized = true;
    }

    public void IncreaseUsedAmount() => usedByAmount++;
    public void ReduceUsedAmount() => usedByAmount = Math.Max(usedByAmount - 1, 0);
    public bool IfOutOfUse() => usedByAmount == 0;
    public SelectorForRepositories GetSelector() => selector;

    /// <summary>The templates that a manager of that class may make.</summary>
    public ControllersForCreate? GetControllersForCreate(Type creator, bool createNewIfAbsent = false)
    {
        foreach (var known in controllersForCreate)
            if (known.creator == creator)
                return known;
        if (!createNewIfAbsent)
            return null;
        var added = new ControllersForCreate(creator, []);
        controllersForCreate.Add(added);
        return added;
    }

    // --- loading on behalf of an owner, who gives it back when he ends

    /// <param name="useHash">Counts the same owner once, however often he asks.</param>
    public T? LoadRes<T>(IResourcesLoader loader, string filePath, bool useHash) where T : class =>
        selector.LoadRes<T>(loader, filePath, useHash);

    public T[] LoadResAll<T>(IResourcesLoader loader, string filePath, bool useHash) where T : class =>
        selector.LoadResAll<T>(loader, filePath, useHash);

    /// <summary>The dispatcher gets the asset, or nothing, and the seconds it took; inside this call when the asset is there.</summary>
    public void LoadResAsync<T>(IResourcesLoader loader, string filePath, bool useHash, Action<T?, double>? dispatcher, float delay = 0) where T : class =>
        selector.LoadResAsync(loader, filePath, useHash, dispatcher, delay);

    public void UnLoadRes(IResourcesLoader loader, string? filePath = null, Type? type = null) =>
        selector.UnLoadRes(loader, filePath, type);

    public void UnLoadRes<T>(IResourcesLoader loader, string? filePath = null) => UnLoadRes(loader, filePath, typeof(T));

    /// <summary>Templates by the class of the manager that makes them; an empty entry is a field left empty.</summary>
    public sealed record ControllersForCreate(Type creator, List<ControllerBase?> controllers);
}

/// <summary>On a field with a template: managers of these classes may make it.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class AttributeRepositoryController(params Type[] types) : Attribute
{
    public Type[] Types { get; } = types;
}

/// <summary>Loads a repository from this path instead of the one that its name gives.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AttributeRepositoryCustomPath(string path) : Attribute
{
    public string Path { get; } = path;
}
