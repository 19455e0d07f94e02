/*
 * Sends out pucks and pays for those that are caught. Each time the timer runs out in the fixed
 * update, one plain or gold puck enters, and on some levels a special one with it. The panel
 * reports a touch of the stick; the listener then adds points, bursts the puck, and by its type
 * freezes the stick or blows other pucks away.
 */
using System.Runtime.CompilerServices;
using static KAVRO.Events.Hockey.ControllerWasher;

namespace KAVRO.Events.Hockey;

/// <summary>
/// Pucks slide down from wall to wall, and a stick that follows the finger takes them. Gold counts thrice, ice slows
/// the stick, and a wind puck blows the others away.
/// </summary>
public sealed class ModuleEventHockey : ModuleEventBase
{
    readonly KAVRO_Timer createWasherTimer = new();
    PanelEventHockey panelEventHockey;

    [ModuleInitializer]
    internal static void Register() => EventGames.Register<ModuleEventHockey>(TEvent.Hockey, _ => new()
    {
        PanelEventHockey.Build(),
        ControllerWasher.Build(),
        ControllerWasherGold.Build(),
        ControllerWasherAbsorb.Build(),
        ControllerWasherIce.Build(),
    });

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        panelEventHockey = AddGamePanel<PanelEventHockey>();
        panelEventHockey.OnControllerWasherCollideAction += ListenerControllerWasherCollideAction;
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        if (isGameFinished || !createWasherTimer.IfReady())
            return;
        createWasherTimer.Wait(Numbers.WasherSeconds);
        var main = Chance.Happens(Numbers.GoldPercent) ? WasherType.Gold : WasherType.Default;
        // The special puck comes besides the main one and is never put in the mist.
        if (DrawExtraWasher() is { } extra)
            panelEventHockey.CreateWasher(extra, isMistState: false);
        panelEventHockey.CreateWasher(main, isMistState: level is 3 or 4);
    }

    /// <summary>
    /// A failed draw goes on to the next case. On level 5 that is 25% wind, then 25% of the other
    /// 75% for ice, about 19%, and nothing in about 56%.
    /// </summary>
    WasherType? DrawExtraWasher() => level switch
    {
        1 or 4 or 5 when Chance.Happens(Numbers.SpecialPercent) => WasherType.Absorb,
        2 when Chance.Happens(Numbers.FirstIcePercent) => WasherType.Ice,
        5 when Chance.Happens(Numbers.SpecialPercent) => WasherType.Ice,
        _ => null,
    };

    void ListenerControllerWasherCollideAction(ControllerWasher washer)
    {
        // The panel outlives the game by its fade, and pucks caught then earn nothing.
        if (isGameFinished)
            return;
        ManagerMusic.Play(MusicType.coin);
        var type = washer.GetWasherType();
        // Gold pays at 0, 0.25 and 0.5 seconds, one point each.
        for (var i = 0; i < (type == WasherType.Gold ? Numbers.GoldPoints : 1); i++)
            AddPoints(1, washer.Rect, i * Numbers.GoldPointSeconds);
        washer.ActionExplosion(0);
        panelEventHockey.ShowHit();
        if (type == WasherType.Ice)
            panelEventHockey.ActivateFrozenState();
        else if (type == WasherType.Absorb)
            BlowAwayFrom(washer);
    }

    void BlowAwayFrom(ControllerWasher washer)
    {
        washer.ShowReach(Numbers.WindReach);
        // The "or" belongs to the pattern, so both types must be within reach. The wind puck
        // itself falls out by its type.
        foreach (var other in panelEventHockey.GetAllWashersEnabled())
            if (other.GetWasherType() is WasherType.Default or WasherType.Gold && other.IfCloserThan(washer, Numbers.WindReach))
                other.AdditionalMoveVector(washer.GetDirectionTo(other), Numbers.WindSpeed, Numbers.WindSeconds);
    }

    protected override void GameFinishedActionInherit() => panelEventHockey.Destroy();

    protected override void DestroyInherit() => DestroyOnce(panelEventHockey);
}
