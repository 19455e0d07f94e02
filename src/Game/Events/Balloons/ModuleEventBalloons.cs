/*
 * Runs the rules of the balloon game on top of PanelEventBalloons, which keeps the guns, balls and
 * buttons. Activate picks the guns by level and lists one reload for each; the fixed update then
 * creates a balloon whenever its timer is ready and loads the guns whose reload is over. A shot
 * comes back through OnShootButtonClickAction and starts that gun's reload. A hit comes back
 * through OnBalloonExplosionAction and brings points and, for a special balloon, its effect on the
 * neighbours.
 */
using System.Runtime.CompilerServices;
using static KAVRO.Events.Balloons.ControllerEventBalloonsBalloon;
using static KAVRO.Events.Balloons.PanelEventBalloons;

namespace KAVRO.Events.Balloons;

/// <summary>
/// Balloons sink through the room, and swinging guns shoot at them. A ball flies through plain ones; a bomb takes its
/// neighbours along, and a wind balloon blows them away.
/// </summary>
public sealed class ModuleEventBalloons : ModuleEventBase
{
    /// <summary>The reload of one gun. It begins ready; while the gun is loaded there is no timer.</summary>
    sealed record CreateBulletTimer(ButtonShootNumber buttonShootNumber, int gunIndex)
    {
        public KAVRO_Timer? delayTimer = new();
    }

    /// <summary>
    /// A new timer is ready at once, so the first balloon comes with the first fixed update of the
    /// game.
    /// </summary>
    readonly KAVRO_Timer createBalloonTimer = new();
    readonly List<CreateBulletTimer> createBulletTimerList = [];
    PanelEventBalloons panelEventBalloons;

    [ModuleInitializer]
    internal static void Register() => EventGames.Register<ModuleEventBalloons>(TEvent.Balloons, _ => new()
    {
        PanelEventBalloons.Build(),
        ControllerEventBalloonsBalloon.Build(),
        ControllerEventBalloonsBalloonAbsorb.Build(),
        ControllerEventBalloonsBalloonExplosion.Build(),
        ControllerEventBalloonsGun.Build(),
        BalloonPictures.Plain.Select(look => look.Sprite),
    });

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        panelEventBalloons = AddGamePanel<PanelEventBalloons>();
        panelEventBalloons.OnShootButtonClickAction += ListenerShootButtonClickAction;
        panelEventBalloons.OnBalloonExplosionAction += ListenerBalloonExplosionAction;
    }

    public override void Activate(TEvent tEvent, int level, int time, int[] points)
    {
        base.Activate(tEvent, level, time, points);
        var state = level switch
        {
            1 or 6 => State.DoubleGun,
            3 or 5 => State.DoubleGunConnected,
            _ => State.SingleGun,
        };
        createBulletTimerList.Add(new(ButtonShootNumber.Number1, 1));
        // Connected guns hang on one button: on level 3 the list is (Number1, 1), (Number1, 2),
        // while on level 6 it is (Number1, 1), (Number2, 2).
        if (state != State.SingleGun)
            createBulletTimerList.Add(new(state == State.DoubleGun ? ButtonShootNumber.Number2 : ButtonShootNumber.Number1, 2));
        // This creates the guns to which the reloads refer by index. It has to happen before a
        // fixed update loads a ball, or GetGun would look into an empty list.
        panelEventBalloons.Activate(state);
        if (level == 0)
            panelEventBalloons.ShowTutorial();
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        if (isGameFinished)
            return;
        if (createBalloonTimer.IfReady())
        {
            createBalloonTimer.Wait(Numbers.BalloonSeconds);
            panelEventBalloons.CreateBalloon(DrawBalloonType());
        }
        foreach (var reload in createBulletTimerList)
        {
            // A null timer means that the gun is loaded: the call then gives null, which differs
            // from true, and the gun is skipped until a shot sets a new timer.
            if (reload.delayTimer?.IfReady() != true)
                continue;
            reload.delayTimer = null;
            panelEventBalloons.CreateBullet(reload.gunIndex);
            panelEventBalloons.ShowShootButton(reload.buttonShootNumber);
        }
    }

    /// <summary>
    /// The arms are tried from the top, and a draw that fails falls through to the plain balloon.
    /// Levels without an arm, such as 0 and 1, get plain ones alone.
    /// </summary>
    BalloonType DrawBalloonType() => level switch
    {
        2 or 3 when Chance.Happens(Numbers.SpecialPercent) => BalloonType.Explosion,
        4 or 5 when Chance.Happens(Numbers.SpecialPercent) => BalloonType.Absorb,
        6 when Chance.Happens(Numbers.MixedSpecialPercent) => BalloonType.Absorb,
        6 when Chance.Happens(Numbers.MixedSpecialPercent) => BalloonType.Explosion,
        _ => BalloonType.Default,
    };

    /// <summary>
    /// The reload is found by gun and not by button, since two guns can share a button. For
    /// connected guns the panel raises the event once for each, so both wait their 2 seconds.
    /// </summary>
    void ListenerShootButtonClickAction(int gunIndex) =>
        createBulletTimerList.Find(reload => reload.gunIndex == gunIndex)?.delayTimer =
            new KAVRO_Timer().Wait(Numbers.ReloadSeconds);

    void ListenerBalloonExplosionAction(ControllerEventBalloonsBalloon balloon, ControllerEventBalloonsBullet bullet)
    {
        AddPoints(Numbers.BalloonPoints, balloon.Rect, 0);
        ManagerMusic.Play(MusicType.ball_ground_clap);
        if (balloon.GetBalloonType() == BalloonType.Default)
            return;
        bullet.ActionHide();
        var isBomb = balloon.GetBalloonType() == BalloonType.Explosion;
        var reach = isBomb ? Numbers.BombReach : Numbers.WindReach;
        balloon.ShowReach(reach);
        foreach (var other in panelEventBalloons.GetAllBalloonsEnabled())
        {
            // The list still holds balloons that have just popped, and IfAlive keeps them from
            // scoring twice. Wind balloons are left out of both effects: a bomb doesn't pop them,
            // and a gust doesn't move them.
            if (!other.IfAlive() || other.GetBalloonType() == BalloonType.Absorb || !other.IfCloserThan(balloon, reach))
                continue;
            if (isBomb)
            {
                other.ActionExplosion(Numbers.BombSeconds);
                // The panel raises its event only for a balloon that a ball has hit, so the points
                // for those caught by the bomb are added here.
                AddPoints(Numbers.BalloonPoints, other.Rect, 0);
            }
            else
                other.AdditionalMoveVector(balloon.GetDirectionTo(other), Numbers.WindSpeed, Numbers.WindSeconds);
        }
    }

    protected override void GameFinishedActionInherit() => panelEventBalloons.Destroy();

    protected override void DestroyInherit() => DestroyOnce(panelEventBalloons);
}
