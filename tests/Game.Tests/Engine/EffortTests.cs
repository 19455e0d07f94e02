/*
 * Runs Effort on simulated time: Play charges the cost of the step now chosen and hands it to
 * Judge, so a change of step alters the next frame's cost.
 */
using KAVRO.Engine.Window;

namespace KAVRO.Tests.Engine;

public class EffortTests
{
    /// <summary>The share of the time that is spent at a step.</summary>
    static double Play(Effort effort, double seconds, int step, double refreshTime, params double[] costs)
    {
        double there = 0;
        for (double time = 0; time < seconds * 1000; time += costs[effort.Step])
        {
            there += effort.Step == step ? costs[effort.Step] : 0;
            effort.Judge(costs[effort.Step], refreshTime);
        }
        // The last frame may run past the end, so the share can be slightly above 1.
        return there / (seconds * 1000);
    }

    /// <summary>
    /// At costs of 90, 60, 40 and 30 no step reaches 16.7, so the last one must hold; 0.98 of 600
    /// seconds leaves 12 for getting there.
    /// </summary>
    [Theory]
    [InlineData(0, 16.7, new[] { 16.7, 16.7, 16.7, 16.7 })]
    [InlineData(1, 16.7, new[] { 33.3, 16.7, 16.7, 16.7 })]
    [InlineData(3, 16.7, new[] { 90.0, 60, 40, 30 })]
    [InlineData(0, 33.3, new[] { 33.3, 33.3, 33.3, 33.3 })]
    public void It_settles_at_the_finest_step_that_keeps_pace(int step, double refreshTime, double[] costs) =>
        Assert.InRange(Play(new(), 600, step, refreshTime, costs), 0.98, 1.01);

    [Fact]
    public void It_comes_back_when_the_machine_is_free_again()
    {
        var effort = new Effort();
        Play(effort, 10, 0, 16.7, 50, 50, 50, 50);
        Assert.Equal(3, effort.Step);
        Play(effort, 40, 0, 16.7, 10, 10, 10, 10);
        Assert.Equal(0, effort.Step);
    }
}
