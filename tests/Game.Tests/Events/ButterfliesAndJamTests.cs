/*
 * Plays the butterfly counting and jam events by tapping their buttons and berries, then reads
 * points, positions and the number of objects. Flock and Answer find the right number from the
 * butterflies that are out, so a test needs no knowledge of the random draw. Turns need game time
 * between them: the old buttons go first, and the new ones come a little later.
 */
using KAVRO.Events;
using KAVRO.Events.Butterflies;
using KAVRO.Events.Jam;
using KAVRO.Framework;
using static KAVRO.Events.Jam.ControllerBerry;

namespace KAVRO.Tests.Events;

public class ButterfliesAndJamTests : EventGameTest
{
    /// <summary>
    /// Hidden butterflies stay in the world for later use, so they have to be left out of the
    /// count.
    /// </summary>
    static List<ControllerButterfly> Flock =>
        World.All<ControllerButterfly>().FindAll(one => one.task != ControllerButterfly.Task.Hide);

    /// <summary>
    /// The comparison reads from the left: whether the value equals the count, and then whether
    /// that is what was asked for.
    /// </summary>
    static void Answer(PanelEventButterflies panel, bool isRight) =>
        Tap(panel.GetActiveButtons().First(one =>
            one.GetValue() == Flock.Count == isRight).Object.GetBelow<ButtonController>()!);

    /// <summary>
    /// A wrong answer takes one of 3 points. On level 3 the second wrong answer ends the turn with
    /// 0, on level 4 the first does, so no right answer is given there.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 3)]
    [InlineData(1, 2, 1)]
    [InlineData(2, 1, 2)]
    [InlineData(3, 2, 0)]
    [InlineData(4, 1, 0)]
    public void Wrong_answers_cost_points_and_on_later_levels_the_turn(int level, int wrongAnswers, int points)
    {
        var panel = Begin<PanelEventButterflies>(TEvent.Butterflies, level);
        for (var i = 0; i < wrongAnswers; i++)
            Answer(panel, isRight: false);
        if (points > 0)
            Answer(panel, isRight: true);
        Seconds(1.2);
        Assert.Equal((points, 0, 0), (Points, Flock.Count, panel.GetActiveButtons().Count));

        Seconds(0.2);
        Assert.Equal(3, panel.GetActiveButtons().DistinctBy(button => button.GetValue()).Count());
        // A label may be a sum such as 2+3; splitting at the plus handles a plain number too.
        foreach (var button in panel.GetActiveButtons())
            Assert.Equal(button.GetValue(), button.Object.GetBelow<UiText>()!.Text.Split('+').Sum(int.Parse));
    }

    [Fact]
    public void Every_butterfly_is_in_view_and_none_hides_another_for_long()
    {
        const float covering = 40;
        var panel = Begin<PanelEventButterflies>(TEvent.Butterflies, 4);
        var canvas = panel.Object.GetAbove<UiCanvas>()!;
        var field = new Vector2(1020, 1850);
        for (var turn = 0; turn < 6; turn++)
        {
            Seconds(2);
            var flock = Flock;
            // Holds, for a pair with b below a, how many frames in a row they have been closer
            // than covering. Parting sets it back to 0, so many short crossings are allowed but
            // not 61 frames on end.
            var hiddenFrames = new int[flock.Count, flock.Count];
            for (var frame = 0; frame < 5 * 60; frame++)
            {
                Frames(1);
                var places = flock.ConvertAll(one => canvas.ToScreen(one.Figure.Position));
                // Clamp changes nothing only when the place is already inside, from (20, 700) to
                // (1020, 1850).
                Assert.All(places, place => Assert.Equal(place, Vector2.Clamp(place, new(20, 700), field)));
                for (var a = 0; a < flock.Count; a++)
                    for (var b = 0; b < a; b++)
                        hiddenFrames[a, b] = Vector2.Distance(places[a], places[b]) < covering ? hiddenFrames[a, b] + 1 : 0;
                Assert.InRange(hiddenFrames.Cast<int>().Max(), 0, 60);
            }
            Answer(panel, isRight: true);
            Seconds(1.4);
        }
    }

    [Fact]
    public void Quick_turns_pile_up_no_butterflies_and_a_full_sky_still_gives_a_place()
    {
        var panel = Begin<PanelEventButterflies>(TEvent.Butterflies, 4);
        for (var turn = 0; turn < 15; turn++)
        {
            Answer(panel, isRight: true);
            Seconds(1.4);
        }
        // Hidden ones count here as well, so the number would grow with the turns if butterflies
        // were not used again.
        Assert.InRange(World.All<ControllerButterfly>().Count, 4, 40);

        // 80 taken places, x from -5 to 4 and y from 0 to 7, cover the sky. A search that insisted
        // on a free place would find none, yet one in range must come back.
        List<Vector3> everywhere = [.. from x in Enumerable.Range(-5, 10) from y in Enumerable.Range(0,
            8) select new Vector3(x, y, 0)];
        Assert.InRange(ModuleEventButterflies.DrawFreePlace(everywhere).Y, 1, 6);
    }

    [Fact]
    public void Four_berries_fill_a_jar_and_one_without_a_jar_is_lost()
    {
        var panel = Begin<PanelEventJam>(TEvent.Jam);
        var kinds = Enum.GetValues<BerryType>().ToLookup(kind => panel.GetJar(kind) != null);
        var jars = kinds[true].Select(kind => panel.GetJar(kind)!).ToList();
        Assert.Equal([-150, 150], jars.Select(jar => MathF.Round(jar.Rect.AnchoredPosition.X)).Order());

        int Pick(BerryType kind)
        {
            // Hides the berries already out, so that the new one doesn't depend on what the field
            // drew.
            World.All<ControllerBerry>().FindAll(one => !one.IfHiding()).ForEach(one => one.HideAction());
            var berry = panel.CreateControllerBerry(kind)!;
            Tap(berry);
            // The second tap must add nothing, as the berry is already hiding.
            Tap(berry);
            Assert.True(berry.IfHiding());
            return Points;
        }

        Assert.Equal(0, Pick(kinds[false].First()));
        // Points are running totals: 2 for a berry, and 10 for the fourth, which fills the jar.
        Assert.Equal([2, 4, 6, 16], Enumerable.Repeat(jars[0].GetBerryType(), 4).Select(Pick));
        // The full jar leaves the count at once, but its object stays for a while before it is
        // switched off.
        Assert.Equal(1, panel.GetJarsCount());
        Seconds(1.5);
        Assert.False(jars[0].Object.Active);
    }

    [Fact]
    public void Left_alone_the_field_keeps_two_berries_of_a_kind_and_three_jars()
    {
        var panel = Begin<PanelEventJam>(TEvent.Jam);
        for (var second = 0; second < 55; second++)
        {
            Seconds(1);
            var berries = World.All<ControllerBerry>().FindAll(one => !one.IfHiding());
            // Max throws when there are no berries at all, so this also checks that the field is
            // not empty at any of the 55 looks.
            Assert.InRange(berries.CountBy(berry => berry.GetBerryType()).Max(kind => kind.Value), 1, 2);
        }
        Assert.Equal(3, panel.GetJarsCount());
    }
}
