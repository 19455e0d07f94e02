/*
 * Configures one rocks level on top of ModuleRocksJump: it hands the base the layout numbers and
 * supplies the hazard, the sign gaps and the reaction to a collision. The rock and bush templates
 * lie in RepositoryRocksForJump, apart from the level's own repository, so GetRocksRepository asks
 * the selector for that one. A bush that is hit is broken, its leaves go to the rock, and the hero
 * is hurt.
 */
using KAVRO.MiniGames.Platformer.ForestRun;

namespace KAVRO.MiniGames.Platformer.RocksJump;

/// <summary>Level 5: the canyon, with bushes on its rocks.</summary>
public sealed class ModuleRocksJump1() : ModuleRocksJump(
    new(BacksCount: 9, NextRockDelay: 0, FirstSign: 15, HazardPlace: new(0.14f, 0.97f, 0)))
{
    protected override void InitializeInherit()
    {
        Use<RepositoryRocksJump1, SettingsRocksJump1>();
        base.InitializeInherit();
    }

    protected override RepositoryBase GetRocksRepository() => GetSelector().Repository<RepositoryRocksForJump>();
    protected override ControllerBase CreateHazard() => managerRocksForJump.GetControllerBush();
    /// <summary>
    /// Seven gaps in ten are 4 to 8 wide and the rest 1 to 3, so now and then signs come close
    /// together.
    /// </summary>
    protected override float DrawSignGap() => Chance.Happens(70) ? Chance.Real(4, 8) : Chance.Real(1, 3);

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        // A bush already in its destroy state must not hurt the hero again.
        if (controller is not ControllerBush bush || bush.IfInDestroyState())
            return;
        var leaves = BreakPlant(bush);
        // Without a parent the leaves stay where BreakPlant left them.
        if (bush.Node.Parent is { } rock)
            leaves.SetParent(rock);
        HurtPlayer();
    }
}

[FullName("KAVRO.Bramblit.Modules.RocksJump1.RepositoryRocksJump1")]
public sealed class RepositoryRocksJump1() : RepositoryGameLevelBase(level: 5);

[FullName("KAVRO.Bramblit.Managers.RocksForJump.RepositoryRocksForJump")]
public sealed class RepositoryRocksForJump : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerRocksForJump))]
    readonly ControllerRocksForJump controllerRocksForJump =
        Template.Of(() => ControllerRocksForJump.Build(PlatformerProps.CanyonRocks));

    [AttributeRepositoryController(typeof(ManagerRocksForJump))]
    readonly ControllerBush controllerBush = Template.Of(ControllerBush.Build);

    public ControllerRocksForJump GetControllerRocksForJump() => controllerRocksForJump;
    public ControllerBush GetControllerBush() => controllerBush;
}

[FullName("KAVRO.Bramblit.Modules.RocksJump1.SettingsRocksJump1")]
public sealed class SettingsRocksJump1() : SettingsGameLevelBase(cameraOffsetY: 0);
