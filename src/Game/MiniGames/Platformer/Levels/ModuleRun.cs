using static KAVRO.MiniGames.ModifierForce2D;
using static KAVRO.MiniGames.Platformer.ControllerPlayer;

namespace KAVRO.MiniGames.Platformer;

/// <summary>A run: the right button jumps over what stands, the left one crawls under what hangs.</summary>
public abstract class ModuleRun(int backsCount) : ModuleToTheRight(backsCount)
{
    const float WhileHeld = 9999;
    const float SignLife = 8;
    const float NearObstacle = 5;
    const float JumpedSign = 5.6f;
    const float CrawledSign = 1.4f;

    /// <summary>Above the ground: what hangs leaves so much free, and what stands is no higher.</summary>
    const float Headroom = 2.75f;
    const float StandingHeight = 1.6f;

    /// <summary>The first six suit a jump, the last five a crawl.</summary>
    static readonly float[] signHeights = [5.6f, 5.6f, 5.6f, 1.4f, 5.6f, 3.5f, 1.4f, 1.4f, 1.4f, 1.4f];

    protected bool isPrevObscaleTop;

    public override void StartGame()
    {
        base.StartGame();
        player.SetSnapToGround(true);
    }

    protected static float DrawObstacleGap() => Chance.Int(10, 20);

    /// <summary>Signs in the obstacle that was just made go below it if it hangs, and above it if it stands.</summary>
    protected void KeepSignsOutOfObstacle(float halfWidth)
    {
        var bottom = GroundY + (isPrevObscaleTop ? Headroom : 0);
        var top = GroundY + (isPrevObscaleTop ? SettingsBacks.backHeight : StandingHeight);
        var safe = GroundY + (isPrevObscaleTop ? CrawledSign : JumpedSign);
        KeepSignsOut(new(
            new(nextObstacleCreateX, (bottom + top) / 2), new(halfWidth, (top - bottom) / 2), sign => sign with { Y = safe }));
    }

    protected override void CreateSign()
    {
        var isNear = MathF.Abs(nextSignCreateX - nextObstacleCreateX) < NearObstacle;
        var height = signHeights[!isNear ? Chance.Int(0, 10) : isPrevObscaleTop ? Chance.Int(5, 10) : Chance.Int(0, 6)];
        PutSign(nextSignCreateX, GroundY + height, SignLife).SetSortingOrder(++signOrderIncrementer);
    }

    /// <summary>In the air it drops, and crawls on from where it lands.</summary>
    protected override void ListenerControllerLeftDownAction()
    {
        if (player.GetPlayerState() == PlayerState.JUMP)
        {
            if (!player.IfHasForce(ForceType.FALL))
                player.Fall(true, ForceSide.DOWN);
            player.SetCreepAfterFall(true);
        }
        else if (player.GetPlayerState() != PlayerState.CREEP)
            player.Creep(MoveSide.RIGHT, WhileHeld);
    }

    protected override void ListenerControllerLeftUpAction()
    {
        if (player.GetPlayerState() == PlayerState.CREEP)
            player.CreepStop();
        else
            player.SetCreepAfterFall(false);
    }
}
