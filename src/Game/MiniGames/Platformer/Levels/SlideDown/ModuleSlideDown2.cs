/*
 * Adds stones to the snowball slide. Initialization makes a level timer and subscribes Burst to
 * the meeting of snowball and obstacle; StartGame arms the timer, and each running frame may then
 * place one stone ahead of the hero and arm the timer again. The repository holds the templates of
 * both obstacles.
 */
using KAVRO.Services;

namespace KAVRO.MiniGames.Platformer.SlideDown;

/// <summary>Level 8: stones lie ahead too, and a snowball that meets one bursts.</summary>
public sealed class ModuleSlideDown2() : ModuleSlideDown(new(
    FirstSnowball: 17,
    AfterSingle: (3, 6.5f),
    BouncerSpeed: 7.5f,
    TSpriteAnimation.firework_2,
    MusicType.snowball_explodes_2))
{
    const float FirstStone = 4;
    /// <summary>
    /// Even the shortest wait, 13, is longer than StoneLife, 10, so one stone's time is up before
    /// the next is placed.
    /// </summary>
    const float createStoneMinDelay = 13;
    const float createStoneMaxDelay = 21;
    const float StoneAhead = 14;
    const float StoneHeight = 0.3f;
    const float StoneLife = 10;

    static readonly Vector2 stoneHalfSize = new(0.9f, 0.95f);

    KAVRO_Timer createStoneTimer;

    protected override void InitializeInherit()
    {
        Use<RepositorySlideDown2, SettingsSlideDown2>();
        createStoneTimer = NewLevelTimer();
        base.InitializeInherit();
        managerSlideDownObstacle.OnSnowballColideObstacleForAllAction += Burst;
    }

    public override void StartGame()
    {
        base.StartGame();
        createStoneTimer.Wait(FirstStone);
    }

    protected override void UpdateStarted()
    {
        // The way is tested first: while it is too short, the timer isn't asked and no stone is
        // placed.
        if (IsWayLongEnough && createStoneTimer.IfReady())
        {
            createStoneTimer.Wait(Chance.Real(createStoneMinDelay, createStoneMaxDelay));
            var stone = managerSlideDownObstacle.GetControllerStone();
            stone.Node.LocalPosition = FindSnow(HeroPlace.X + StoneAhead) + StoneHeight * Vector3.UnitY;
            stone.Destroy(StoneLife);
            // The function gives a sign a new place HighSign above the snow found at the sign's
            // own X, clear of the box around the stone.
            KeepSignsOut(new(
                stone.Node.LocalPosition.AsVector2(), stoneHalfSize, sign => FindSnow(sign.X) + HighSign * Vector3.UnitY));
        }
        base.UpdateStarted();
    }
}

[FullName("KAVRO.Bramblit.Modules.SlideDown2.RepositorySlideDown2")]
public sealed class RepositorySlideDown2() : RepositoryGameLevelBase(level: 8)
{
    [AttributeRepositoryController(typeof(ManagerSlideDownObstacle))]
    readonly ControllerSnowball controllerSnowball = Template.Of(ControllerSnowball.Build);

    [AttributeRepositoryController(typeof(ManagerSlideDownObstacle))]
    readonly ControllerStone controllerStone = Template.Of(ControllerStone.Build);

    public ControllerSnowball GetControllerSnowball() => controllerSnowball;
    public ControllerStone GetControllerStone() => controllerStone;
}

[FullName("KAVRO.Modules.SlideDown2.SettingsSlideDown2")]
public sealed class SettingsSlideDown2 : SettingsSlideDown;
