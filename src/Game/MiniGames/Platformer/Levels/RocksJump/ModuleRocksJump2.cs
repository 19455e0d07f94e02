/*
 * Configures the crystal rocks level on top of ModuleRocksJump and adds spheres that float up and
 * down in the gaps. Unlike the bush level, it keeps the rock, stone and sphere templates in the
 * level's own repository, which GetRocksRepository hands back. Decorate may add a sphere for a
 * place in the row, and the collision listener ends whichever hazard was hit before it hurts the
 * hero.
 */
using KAVRO.MiniGames.Platformer.CaveRun;
using KAVRO.Services;

namespace KAVRO.MiniGames.Platformer.RocksJump;

/// <summary>Level 9: the crystal canyon, with stones on its rocks and spheres that float through the row.</summary>
public sealed class ModuleRocksJump2() : ModuleRocksJump(
    new(BacksCount: 13, NextRockDelay: 0.2f, FirstSign: 35, HazardPlace: new(0.058f, 1.235f, 0)))
{
    const int createSphereChance = 10;
    const int FirstSphereStep = 8;
    const float FreeOfSpheres = 35;
    const float SphereLife = 20;

    /// <summary>They float from so far below the middle to as far above.</summary>
    const float SphereRange = 5.5f;
    const float SphereSpeed = 2.5f;

    protected override void InitializeInherit()
    {
        Use<RepositoryRocksJump2, SettingsRocksJump2>();
        base.InitializeInherit();
    }

    public override float GetAddCoinsMultiplier() => 0.5f;

    protected override RepositoryBase GetRocksRepository() => repositoryGameLevelBase;
    protected override ControllerBase CreateHazard() => managerRocksForJump.GetControllerStone();
    protected override float DrawSignGap() => DrawCloseSignGap();

    protected override void Decorate(float x, int nextStep)
    {
        // The start and the end of the row stay free. With the last rock at 300, an x of 264 may
        // get a sphere, but 265 may not, since 265 + 35 reaches 300.
        if (nextStep < FirstSphereStep || x + FreeOfSpheres >= LastRockX || !Chance.Happens(createSphereChance))
            return;
        var height = Chance.Int(-5, 5);
        var sphere = managerRocksForJump.GetControllerCaveSphere();
        sphere.Node.LocalPosition = new(x, firstBackPositionY + height, 0);
        // The limits count from the sphere's own height, so that height is taken off again to keep
        // the band centred on the middle of the background. A sphere put at 3 gets -8.5 and 2.5,
        // which is again -5.5 to 5.5 around the middle.
        sphere.SetFluctuationValues(-SphereRange - height, SphereRange - height, SphereSpeed);
        sphere.Sparkle(this);
        sphere.Destroy(SphereLife);
    }

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        var place = controller.Node.Position;
        // A hazard already in its destroy state fails both tests and ends in the return, so
        // effect, sound and hurt come only for a fresh one.
        if (controller is ControllerStone stone && !stone.IfInDestroyState())
        {
            // The sparkle is placed from the rock that carries the stone, or from the stone itself
            // if it has no parent.
            place = (stone.Node.Parent?.Position ?? place) + 0.76f * Vector3.UnitY;
            stone.EnableDestroyState();
        }
        else if (controller is ControllerCaveSphere sphere && !sphere.IfInDestroyState())
            sphere.EnableDestroyState();
        else
            return;
        PlayEffect(TSpriteAnimation.sparkle_1, place, 1);
        ManagerMusic.Play(MusicType.sparkler_1);
        HurtPlayer();
    }
}

[FullName("KAVRO.Bramblit.Modules.RocksJump2.RepositoryRocksJump2")]
public sealed class RepositoryRocksJump2() : RepositoryGameLevelBase(level: 9)
{
    [AttributeRepositoryController(typeof(ManagerRocksForJump))]
    readonly ControllerRocksForJump controllerRocksForJump =
        Template.Of(() => ControllerRocksForJump.Build(PlatformerProps.CrystalRocks));

    [AttributeRepositoryController(typeof(ManagerRocksForJump))]
    readonly ControllerStone controllerStone = Template.Of(ControllerStone.Build);

    [AttributeRepositoryController(typeof(ManagerRocksForJump))]
    readonly ControllerCaveSphere controllerCaveSphere = Template.Of(ControllerCaveSphere.Build);

    public ControllerRocksForJump GetControllerRocksForJump() => controllerRocksForJump;
    public ControllerStone GetControllerStone() => controllerStone;
    public ControllerCaveSphere GetControllerCaveSphere() => controllerCaveSphere;
}

[FullName("KAVRO.Modules.RocksJump2.SettingsRocksJump2")]
public sealed class SettingsRocksJump2() : SettingsGameLevelBase(cameraOffsetY: 0);
