/*
 * Runs the cave level by drawing obstacles at random and answering the hero's collisions with
 * them. CreateObstacle picks a sphere or a rock, Put places it at nextObstacleCreateX with a
 * limited life, and the returned gap tells how far on the next one comes. A touch puts the
 * obstacle into its destroy state, shows an effect and hurts the hero.
 */
using KAVRO.Services;

namespace KAVRO.MiniGames.Platformer.CaveRun;

/// <summary>Level 7: rocks on the floor, rocks from the ceiling, and spheres that float between them.</summary>
public sealed class ModuleCaveRun1() : ModuleRun(backsCount: 19)
{
    const int SpherePercent = 20;
    const int CeilingPercent = 40;
    const float SphereHeight = 3;
    const float SphereSpeed = 2;
    const float CeilingRockHeight = 6.86f;
    const float FloorRockHeight = 0.05f;
    const float RockHalfWidth = 1;
    const float FirstObstacleLife = 15;
    const float ObstacleLife = 10;

    ManagerCaveRun1Obstacle managerCaveRun1Obstacle;

    protected override void InitializeInherit()
    {
        Use<RepositoryCaveRun1, SettingsCaveRun1>();
        managerCaveRun1Obstacle = GetLevelManager<ManagerCaveRun1Obstacle>();
        base.InitializeInherit();
    }

    public override float GetAddCoinsMultiplier() => 0.3f;

    protected override float CreateObstacle()
    {
        var kind = Chance.Int(100);
        // True for spheres as well, since the limit is 20 + 40 = 60. Spheres are therefore tested
        // first, which leaves draws of 20 to 59 for ceiling rocks and those from 60 up for floor
        // rocks.
        isPrevObscaleTop = kind < SpherePercent + CeilingPercent;
        if (kind < SpherePercent)
        {
            var sphere = managerCaveRun1Obstacle.GetControllerCaveSphere();
            // The swing is as wide as the sphere's height: from 3 above the ground, -3 to 3 runs
            // between 0 and 6.
            sphere.SetFluctuationValues(-SphereHeight, SphereHeight, SphereSpeed);
            sphere.Sparkle(this);
            Put(sphere, SphereHeight);
        }
        else if (isPrevObscaleTop)
            Put(managerCaveRun1Obstacle.GetControllerRockUp(), CeilingRockHeight);
        else
            Put(managerCaveRun1Obstacle.GetControllerRockDown(), FloorRockHeight);
        if (kind >= SpherePercent)
            KeepSignsOutOfObstacle(RockHalfWidth);
        return DrawObstacleGap();
    }

    void Put(ControllerBase obstacle, float height)
    {
        obstacle.Node.LocalPosition = new(nextObstacleCreateX, GroundY + height, 0);
        // The count is read after the obstacle has been made. A count of 1 gives it 15, any other
        // count 10.
        obstacle.Destroy(managerCaveRun1Obstacle.GetCreateIncrementer() == 1 ? FirstObstacleLife : ObstacleLife);
    }

    protected override float DrawSignGap() => DrawCloseSignGap();

    protected override void ListenerControllerRightDownAction()
    {
        // A press during a jump is dropped, so a jump cannot be renewed in the air.
        if (player.GetPlayerState() != ControllerPlayer.PlayerState.JUMP)
            player.Jump(ModifierForce2D.ForceSide.UP);
    }

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        // The destroy state is the guard: an obstacle that is already going ends in the return
        // below, so touching it again neither hurts nor plays anything.
        if (controller is ControllerFading rock && !rock.IfInDestroyState())
            rock.EnableDestroyState();
        else if (controller is ControllerCaveSphere sphere && !sphere.IfInDestroyState())
            sphere.EnableDestroyState();
        else
            return;
        var offset = controller switch
        {
            ControllerRockDown => new Vector3(0.1f, 0.15f, 0),
            ControllerRockUp => new Vector3(0.19f, -0.47f, 0),
            _ => Vector3.Zero,
        };
        PlayEffect(TSpriteAnimation.sparkle_1, controller.Node.Position + offset, 1.5f);
        ManagerMusic.Play(MusicType.sparkler_1);
        HurtPlayer();
    }
}
