/*
 * Creates balloons at a given place from the template in the repository and tints each with a
 * colour drawn from the settings.
 */
namespace KAVRO.MiniGames.Platformer.SkyFly;

public sealed class ManagerBalloons() : ManagerProps("ManagerBalloonsContainer")
{
    protected override RepositoryBase? GetTemplates() => GetSelector().GetRepository<RepositoryBalloons>();

    public ControllerBalloons GetControllerBalloons(Vector3 localposition)
    {
        // The place goes in with the creation, because the balloon takes the middle of its bobbing
        // from its position when it is enabled.
        var balloon = Create<ControllerBalloons>(localposition);
        balloon.SetColor(GetSelector().GetSettings<SettingsBalloons>().GatRandomColor());
        return balloon;
    }
}

[FullName("KAVRO.Bramblit.Managers.Balloons.RepositoryBalloons")]
public sealed class RepositoryBalloons : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerBalloons))]
    readonly ControllerBalloons controllerBalloons = Template.Of(ControllerBalloons.Build);

    public ControllerBalloons GetControllerBalloons() => controllerBalloons;
}

[FullName("KAVRO.Managers.Balloons.SettingsBalloons")]
public sealed class SettingsBalloons : SettingsBase
{
    static readonly Colour[] balloonColors =
    [
        new(1, 0, 0.97f), new(0.52f, 0, 1), new(0, 0.41f, 1),
        new(0, 0.87f, 1), new(0, 1, 0.21f), new(1, 0.84f, 0),
        new(1, 0.51f, 0), new(1, 0, 0), new(0.74f, 0.89f, 1),
    ];

    /// <summary>
    /// Each draw stands alone, so two balloons in a row can have the same colour.
    /// </summary>
    public Colour GatRandomColor() => Chance.Of(balloonColors);
}
