namespace KAVRO.MiniGames.Platformer;

public sealed class ManagerBacks() : ManagerProps("ContainerManagerBacks")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryBacks>();

    public ControllerBack GetControllerBack(Vector3 localPosition) => Create<ControllerBack>(localPosition);
    public int GetBacksCount() => GetControllersEnabledCount<ControllerBack>();
}

[FullName("KAVRO.Bramblit.Managers.Backs.RepositoryBacks")]
public sealed class RepositoryBacks : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerBacks))]
    readonly ControllerBack controllerBack = Template.Of(ControllerBack.Build);
}

/// <summary>The measures of the strip, and where its next picture goes: at the origin in each new scene.</summary>
[FullName("KAVRO.Managers.Backs.SettingsBacks")]
public sealed class SettingsBacks : SettingsBase
{
    public const float backWidth = 20.48f;
    public const float backHeight = 20.48f;

    /// <summary>Stretches a piece of ground to the width of one picture.</summary>
    public const float backScale = 2.048f;

    public Vector2 NextPosition { get; set; }

    protected override void InitializeInherit() => NextPosition = Vector2.Zero;

    public float GetPrevBackPositionX() => NextPosition.X - backWidth;
    public float GetPrevBackPositionY() => NextPosition.Y - backHeight;
}
