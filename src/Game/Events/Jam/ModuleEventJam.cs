/*
 * Runs the jam game on two timers, one for batches of berries and one for chances of a new jar. A
 * tap reaches ListenerControllerBerryClickAction through the panel, which also knows whether a jar
 * of that kind stands in the row. Fill then counts the berry, pays for it and sends a full jar
 * away. Once the game is finished, both the timers and the taps are ignored.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Jam;

/// <summary>Berries come and go; those that have a jar are picked into it, and a full jar counts most.</summary>
public sealed class ModuleEventJam : ModuleEventBase
{
    readonly KAVRO_Timer createBerryTimer = new();
    readonly KAVRO_Timer createJarTimer = new();
    PanelEventJam panelEventJam;

    /// <summary>
    /// Runs when the assembly is loaded, so the game is known before anything asks for it.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => EventGames.Register<ModuleEventJam>(TEvent.Jam, _ => new()
    {
        PanelEventJam.Build(),
        ControllerBerry.Build(),
        ControllerJar.Build(),
        JamPictures.All.SelectMany(kind => new[] { kind.Berry, kind.Jam, kind.Label }),
    });

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        panelEventJam = AddGamePanel<PanelEventJam>();
        panelEventJam.OnControllerBerryClickAction += ListenerControllerBerryClickAction;
        // The two jars below come at once; this holds back the first chance of a third.
        createJarTimer.Wait(Numbers.FirstJarSeconds);
        panelEventJam.CreateJarRandom();
        panelEventJam.CreateJarRandom();
        panelEventJam.CreateControllerBerry(Numbers.FirstBerries);
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        if (isGameFinished)
            return;
        if (createBerryTimer.IfReady())
        {
            createBerryTimer.Wait(Chance.Real(Numbers.ShortestBatchSeconds, Numbers.LongestBatchSeconds));
            // This is only a request: the panel makes fewer berries when kinds or places run out.
            panelEventJam.CreateControllerBerry(Chance.Int(1, Numbers.LargestBatch + 1));
        }
        if (createJarTimer.IfReady())
        {
            // The wait starts again before the roll, so a failed roll also costs the full three
            // seconds.
            createJarTimer.Wait(Numbers.JarSeconds);
            // With three jars or more the index is past the table and the chance is 0, so a fourth
            // is not added.
            if (Chance.Happens(Numbers.NewJarPercents.ElementAtOrDefault(panelEventJam.GetJarsCount())))
                panelEventJam.CreateJarRandom();
        }
    }

    void ListenerControllerBerryClickAction(ControllerBerry controller)
    {
        if (isGameFinished)
            return;
        var jar = panelEventJam.GetJar(controller.GetBerryType());
        if (jar == null)
        {
            ShowFailure();
            controller.Shake();
        }
        else
            Fill(jar);
        // The berry leaves after a miss too, and then gets null for its jar. After a hit the jar
        // may already be on its way out.
        controller.HideAction(jar);
    }

    void Fill(ControllerJar jar)
    {
        jar.AddBerriesCount(1);
        // The count is raised first, so the fourth berry earns the jar's points instead of its
        // own: a jar brings 2 + 2 + 2 + 10 = 16.
        AddPoints(jar.IfFull() ? Numbers.JarPoints : Numbers.BerryPoints, null, 0);
        ManagerMusic.Play(MusicType.coin);
        if (!jar.IfFull())
            return;
        jar.HideAction();
        // The next jar gets its chance without the rest of the wait. HideAction has already taken
        // this one out of the row, so the roll uses the better odds of a shorter row.
        createJarTimer.Complete();
    }

    protected override Vector3? GetHint() => panelEventJam.FindBerryWithJar()?.Node.Position;

    protected override void GameFinishedActionInherit() => DestroyOnce(panelEventJam);
    protected override void DestroyInherit() => DestroyOnce(panelEventJam);
}
