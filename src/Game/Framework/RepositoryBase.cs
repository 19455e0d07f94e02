namespace KAVRO.Framework;

/// <summary>
/// The templates and paths of one feature. Its class is its own asset: what it is made with stands in its fields.
/// </summary>
public abstract class RepositoryBase
{
    protected abstract void InitializeInherit();
}

/// <summary>A way to a panel by its class, without making it.</summary>
public sealed class LinkPanel;

/// <summary>Holds a scene's fixed objects; found by its class.</summary>
public abstract class SocBase : Component
{
    bool isInitialized;

    protected abstract void InitializeInherit();

    public void Initialize(GameEngineToken token)
    {
        if (isInitialized)
            return;
        InitializeInherit();
        isInitialized = true;
    }
}

/// <summary>On a field with a template: these managers may make it.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public sealed class AttributeRepositoryController(params Type[] types) : Attribute
{
    public Type[] Types { get; } = types;
}

/// <summary>
/// The name that a class's stored keys and resource paths are built from. It stays when the class moves.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class FullNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
