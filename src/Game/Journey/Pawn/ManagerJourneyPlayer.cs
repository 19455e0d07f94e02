namespace KAVRO.Journey;

/// <summary>Makes the one dog of a journey.</summary>
public sealed class ManagerJourneyPlayer : ManagerBase
{
    const float Size = 0.25f;

    /// <summary>Leans it so that the camera above sees it as the land was photographed, facing along a row.</summary>
    static readonly Vector3 tilt = new(34.55589f, 58.62408f, 55.02714f);

    ControllerJourneyPlayer? player;

    protected override void InitializeInherit()
    {
        var container = CreateContainer("ManagerJourneyPlayerContainer");
        AddControllerForCreate(GetSelector().Repository<RepositoryJourneyPlayer>().GetPlayer(), container, usePool: true);
    }

    public ControllerJourneyPlayer GetPlayer() => player ??= CreatePlayer(Vector3.Zero);

    public ControllerJourneyPlayer CreatePlayer(Vector3 position)
    {
        var made = Create<ControllerJourneyPlayer>(position);
        made.Node.LocalEuler = tilt;
        made.Node.LocalScale = new(Size);
        return made;
    }
}

[FullName("KAVRO.Mossgroves.Repositories.RepositoryJourneyPlayer")]
public sealed class RepositoryJourneyPlayer : RepositoryBase
{
    readonly ControllerJourneyPlayer barkwell = Template.Of(ControllerJourneyPlayer.Build);

    public ControllerJourneyPlayer GetPlayer() => barkwell;
}
