/*
 * Runs the swimming level: it draws reefs and thorns, keeps signs clear of the reefs, and lets the
 * hero breathe out bubbles. Obstacles and signs are placed by their height from
 * firstBackPositionY, the middle of the course. A collision starts the obstacle's own way of
 * going, releases a set of bubbles around it and hurts the hero. The buttons work by replacing the
 * forces on the hero, so a new stroke can begin before the last one ends.
 */
using static KAVRO.MiniGames.ModifierForce2D;

namespace KAVRO.MiniGames.Platformer.CaveSwim;

/// <summary>Level 3: a swim between reefs and thorns. The right button is a stroke upwards, the left one a dive.</summary>
public sealed class ModuleCaveSwim1() : ModuleToTheRight(backsCount: 13)
{
    /// <summary>The hero rises no higher above the middle.</summary>
    const float Highest = 0.25f * SettingsBacks.backHeight - 1.5f;
    const float LeastGap = 10;
    const float MostGap = 16;
    const float Life = 9;

    /// <summary>So far from a reef's middle a sign is well clear of its tip.</summary>
    const float PastReef = 4;

    /// <summary>A thorn bobs between the middle and twice so far above or below.</summary>
    const float ThornRange = 2;
    const float ThornBobSpeed = 1.5f;
    const float ThornMostSpeed = 2.5f;
    /// <summary>
    /// Used for thorns about the middle, which therefore swing 1.5 to either side of it.
    /// </summary>
    const float HardThornRange = 1.5f;
    const int HardThornPercent = 30;
    const int HighThornPercent = 35;

    /// <summary>
    /// The wait between breaths until the game starts; after that createBubbleTimerDelay applies.
    /// </summary>
    const float BreathAtRest = 2;
    const float createBubbleTimerDelay = 1.5f;

    static readonly Vector2 reefHalfSize = new(1.3f, 2.4f);
    static readonly Vector3 mouth = new(0.9f, -0.52f, Depth.BeforeHero);
    /// <summary>
    /// The bubble sets are offsets from the touched obstacle's position, so they have to be changed
    /// along with its picture.
    /// </summary>
    static readonly Vector2[] floorReefBubbles = [new(0, 0), new(-2.28f, 0), new(0.63f, -2.08f), new(-3.2f, -2.08f)];
    static readonly Vector2[] ceilingReefBubbles =
        [new(0, -3.44f), new(-2.28f, -3.44f), new(0.63f, -2.08f), new(-3.2f, -2.08f)];
    static readonly Vector2[] thornBubbles = [new(-1.2f, -2.29f), new(-1.2f, -0.69f), new(-2, -1.49f), new(-0.4f, -1.49f)];

    ManagerCaveSwimObstacle managerCaveSwimObstacle;
    ManagerBubble managerBubble;
    /// <summary>
    /// Null until ActivateInherit and again after Finish, which is what ends the breathing.
    /// </summary>
    KAVRO_Timer? createBubbleTimer;

    /// <summary>Lets in a third kind of thorn, which bobs about the middle. Every game starts without it.</summary>
    public bool dSeaThornHard;

    protected override void InitializeInherit()
    {
        Use<RepositoryCaveSwim1, SettingsCaveSwim1>();
        managerCaveSwimObstacle = GetLevelManager<ManagerCaveSwimObstacle>();
        // bubbles go on rising in a pause
        managerBubble = GetSelector().GetManager<ManagerBubble>();
        base.InitializeInherit();
    }

    protected override void ActivateInherit()
    {
        base.ActivateInherit();
        player.EnableSwimStateState();
        createBubbleTimer = new KAVRO_Timer().Wait(createBubbleTimerDelay);
    }

    public override void StartGame()
    {
        base.StartGame();
        // A value set before StartGame is lost here, so hard thorns have to be switched on
        // afterwards.
        dSeaThornHard = false;
        player.SetEnvironment(ModifierForce2D.Environment.WATER);
        player.SetSnapToGround(true);
        // The range is lopsided: the hero may go twice as far below the middle as above it.
        player.SetPositionYLimitation(true, firstBackPositionY - 2 * Highest, firstBackPositionY + Highest);
    }

    protected override void UpdateInherit()
    {
        // The comparison with true also covers a missing timer, for which no bubble is made.
        if (createBubbleTimer?.IfReady() == true)
        {
            createBubbleTimer.Wait(IfGameStarted() ? createBubbleTimerDelay : BreathAtRest);
            managerBubble.GetControllerBubble(HeroPlace + mouth);
        }
        base.UpdateInherit();
    }

    protected override float CreateObstacle()
    {
        // Half of the obstacles are thorns. The other half is split evenly, so each kind of reef
        // has a quarter.
        ControllerBase obstacle = Chance.Happens(50) ? CreateThorn()
            : Chance.Happens(50) ? managerCaveSwimObstacle.GetControllerRifUp(At(Chance.Real(2.51f, 4.24f)))
            : managerCaveSwimObstacle.GetControllerRifDown(At(Chance.Real(-4.24f, -2.53f)));
        obstacle.Destroy(Life);
        // The sign goes to the open side: below a ceiling reef, hence the minus, and above a floor
        // reef.
        if (obstacle is ControllerRif)
            KeepSignsOutOfReef(obstacle.Node.LocalPosition, obstacle is ControllerRifUp ? -PastReef : PastReef);
        return Chance.Real(LeastGap, MostGap);
    }

    /// <summary>
    /// A sign inside the box keeps its X and gets a new height. With a ceiling reef at 3 it moves
    /// to 3 - 4 = -1, well outside the half height of 2.4.
    /// </summary>
    void KeepSignsOutOfReef(Vector3 reef, float aside) =>
        KeepSignsOut(new(reef.AsVector2(), reefHalfSize, sign => sign with { Y = reef.Y + aside }));

    ControllerSeaThorn CreateThorn()
    {
        // With hard thorns the draw starts at 0 and gives 30 percent about the middle, 35 above
        // and 35 below. Without them it starts at 30, so the first case cannot occur and the other
        // two get 35 of 70 each, an even split. The range equals the height in those two, so the
        // swing just touches the middle.
        var (height, range) = Chance.Int(dSeaThornHard ? 0 : HardThornPercent, 100) switch
        {
            < HardThornPercent => (0, HardThornRange),
            < HardThornPercent + HighThornPercent => (ThornRange, ThornRange),
            _ => (-ThornRange, ThornRange),
        };
        var thorn = managerCaveSwimObstacle.GetControllerSeaThorn(At(height));
        thorn.SetFluctuationValues(-range, range, ThornBobSpeed);
        // Comes after the thorn has its place, from which the drift is measured. A draw near 0
        // leaves it almost still.
        thorn.MoveLeft(Chance.Real(0, ThornMostSpeed));
        return thorn;
    }

    Vector3 At(float height) => new(nextObstacleCreateX, firstBackPositionY + height, 0);

    protected override void CreateSign() => PutSign(nextSignCreateX, firstBackPositionY + Chance.Real(-3.14f, 3.3f), Life);
    protected override float DrawSignGap() => DrawWideSignGap();

    protected override void Finish()
    {
        base.Finish();
        createBubbleTimer = null;
    }

    protected override void ListenerPlayerCollideAction(ControllerBase controller)
    {
        // An obstacle that is already going leads to the return, so each one hurts the hero only
        // once while it goes.
        if (controller is ControllerRif reef && !reef.IfInDestroyState())
            reef.DestroyAnimation();
        else if (controller is ControllerSeaThorn thorn && !thorn.IfInDestroyState())
            thorn.EnableDestroyState();
        else
            return;
        var bubbles = controller switch
        {
            ControllerRifDown => floorReefBubbles,
            ControllerRifUp => ceilingReefBubbles,
            _ => thornBubbles,
        };
        foreach (var offset in bubbles)
            managerBubble.GetControllerBubble(controller.Node.Position + new Vector3(offset, Depth.BeforeHero));
        HurtPlayer();
        ManagerMusic.Play(MusicType.wind_slow_1);
    }

    protected override void ListenerControllerLeftDownAction()
    {
        // The dive only cuts a stroke short; outside the JUMP state the button does nothing.
        if (player.GetPlayerState() != ControllerPlayer.PlayerState.JUMP)
            return;
        player.RemoveFoece(ForceType.FALL);
        player.Fall(true, ForceSide.DOWN);
    }

    protected override void ListenerControllerRightDownAction()
    {
        // There is no test of the state here, so the hero can stroke again while still rising.
        // Both forces are removed first, and the new stroke starts without what was left of them.
        player.RemoveFoece(ForceType.FALL);
        player.RemoveFoece(ForceType.JUMP);
        player.Jump(ForceSide.UP);
    }
}
