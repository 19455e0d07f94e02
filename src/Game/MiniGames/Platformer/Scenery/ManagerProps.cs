namespace KAVRO.MiniGames.Platformer;

/// <summary>A thing that knows the how-manieth its manager has made.</summary>
public interface INumbered
{
    int GetSid();
    void SetSid(int value);
}

/// <summary>Hands out pooled things of a level from one container, and pauses those that are out.</summary>
public abstract class ManagerProps(string containerName) : ManagerBase
{
    int createIncrementer;

    /// <summary>Its templates are those that the repository lists for the manager's class.</summary>
    protected abstract RepositoryBase? GetTemplates();

    protected override void InitializeInherit()
    {
        var container = CreateContainer(containerName);
        var repository = GetTemplates() ?? throw new InvalidOperationException($"{GetType().Name} has no repository");
        AddControllersForCreate(repository, container, usePool: true);
    }

    protected override void PauseInherit() => GetControllersEnabledAll().ForEach(prop => prop.Pause());
    protected override void ResumeInherit() => GetControllersEnabledAll().ForEach(prop => prop.Resume());

    public int GetCreateIncrementer() => createIncrementer;

    protected new T Create<T>(Vector3 localPosition = default) where T : ControllerBase
    {
        var prop = base.Create<T>(localPosition);
        (prop as INumbered)?.SetSid(++createIncrementer);
        return prop;
    }
}
