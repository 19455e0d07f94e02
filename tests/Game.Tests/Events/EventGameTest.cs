/*
 * Opens the home, starts one level of an event and returns its panel for derived tests to play on.
 * Begin comes first, because Points and UntilTimeOut need a running event.
 */
using KAVRO.Events;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Events;

/// <summary>One level of an event in the real home.</summary>
public abstract class EventGameTest : HomeTest
{
    protected static int Points => GameEngine.GetModuleEvent()!.GetPoints();

    protected static T Begin<T>(TEvent tEvent, int level = 0, double seconds = 1) where T : PanelBase
    {
        Open();
        GameEngine._EventStart(tEvent, level);
        Seconds(seconds);
        return World.Find<T>()!;
    }

    protected static void Tap(IPointerClick piece) => piece.OnPointerClick(new());
    protected static void UntilTimeOut() => Until(GameEngine.GetModuleEvent()!.IfGameFinished, 80);
}
