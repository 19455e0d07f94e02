namespace KAVRO.MiniGames.Platformer.RocksJump;

/// <summary>Makes the rocks, and those of the hazards that its repository has.</summary>
public sealed class ManagerRocksForJump() : ManagerProps("ManagerRocksForJumpContainer")
{
    RepositoryBase? repository;

    /// <summary>Before it is initialized.</summary>
    public void SetRepository(RepositoryBase value) => repository = value;

    protected override RepositoryBase? GetTemplates() => repository;

    public ControllerRocksForJump GetControllerRocksForJump() => Create<ControllerRocksForJump>();
    public ForestRun.ControllerBush GetControllerBush() => Create<ForestRun.ControllerBush>();
    public ControllerStone GetControllerStone() => Create<ControllerStone>();
    public CaveRun.ControllerCaveSphere GetControllerCaveSphere() => Create<CaveRun.ControllerCaveSphere>();
}

/// <summary>Lies on a rock.</summary>
public sealed class ControllerStone : ControllerFading
{
    public static ControllerStone Build() => Build<ControllerStone>("Stone", PlatformerProps.SmallStone, Ball(0.5f, -0.05f));
}
