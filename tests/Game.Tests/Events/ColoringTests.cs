/*
 * Checks the colouring pages on a bare sheet, then plays the event in the home. The play tests
 * first let Begin set the panel, on which the helpers depend: Choose taps a pot by comparing it
 * with the sketch, Touch presses on the sheet, and Paint does both and reads the points. Picture
 * is looked up anew at each use, so it follows the panel from one picture to the next.
 */
using KAVRO.Events;
using KAVRO.Events.Coloring;
using KAVRO.Workshop;

namespace KAVRO.Tests.Events;

public class ColoringTests : EventGameTest
{
    PanelEventColoring panel = null!;

    ControllerColoringPicture Picture => panel.GetMainPicture()!;

    public static TheoryData<int> PageIds => [.. Enumerable.Range(0, ColouringPictures.PageCount)];

    [Theory]
    [MemberData(nameof(PageIds))]
    public void Every_area_is_wide_and_takes_its_own_colour_and_no_white_is_left(int id)
    {
        const float narrowest = 70;
        var page = ColouringPictures.Pages[id];
        var sheet = new PaintedSheet("Test");
        sheet.Clear(page.Stencil);
        Assert.InRange(page.Stencil.Middles.Count, 4, 9);
        // Width is twice the distance from the middle to the edge, so 35 is just enough. A middle
        // that is no longer white was reached by an earlier fill, which means that two areas run
        // together.
        foreach (var (x, y) in page.Stencil.Middles)
        {
            var width = 2 * page.Edges.Distance(Stencil.PlaceOf(x, y));
            Assert.True(width >= narrowest, $"The area at {Stencil.PlaceOf(x, y)} is {width} wide");
            Assert.Equal(Colour.White, sheet.GetColor(x, y));
            sheet.Fill(x, y, ColouringPictures.Pots[0].Colour);
        }

        // what has no paint lies under the drawn lines, which are opaque there
        var lines = page.Lines.Picture.MakeNow();
        for (var y = 0; y < Stencil.Size; y++)
            for (var x = 0; x < Stencil.Size; x++)
                if (sheet.GetColor(x, y) != ColouringPictures.Pots[0].Colour)
                {
                    Assert.NotEqual(Colour.White, sheet.GetColor(x, y));
                    // Places have y upwards from the centre, picture pixels y downwards from a
                    // corner. Half the width serves both axes, so the picture must be square.
                    var over = lines.Between(Stencil.PlaceOf(x, y) * new Vector2(1, -1) + new Vector2(lines.Width / 2f));
                    Assert.True(over.W > 0.9f, $"The stencil shows at {Stencil.PlaceOf(x, y)}");
                }
    }

    /// <summary>
    /// Press and release need a frame each, or the game would not see the button go down.
    /// </summary>
    void Touch((int X, int Y) at)
    {
        var pixel = panel.Object.GetAbove<UiCanvas>()!.ToScreen(Picture.GetPosition(at.X, at.Y));
        Input.PutButton(0, true, pixel);
        Frames(1);
        Input.PutButton(0, false, pixel);
        Frames(1);
    }

    /// <summary>
    /// Reads as (same colour) == isRight: false takes the first pot whose colour differs from the
    /// sketch.
    /// </summary>
    void Choose((int X, int Y) at, bool isRight) => Tap(World.All<ButtonColoringSelectColor>()
        .First(pot => pot.GetColor() == panel.GetSketchPicture()!.GetColor(at.X, at.Y) == isRight));

    /// <summary>
    /// Returns the total of the event, not the gain of this stroke.
    /// </summary>
    int Paint((int X, int Y) at, bool isRight)
    {
        Choose(at, isRight);
        Touch(at);
        return Points;
    }

    [Fact]
    public void A_wrong_area_can_be_mended_a_right_one_stays_and_the_last_white_one_ends_the_picture()
    {
        panel = Begin<PanelEventColoring>(TEvent.Coloring, seconds: 1.5);
        var first = Picture;
        var areas = ColouringPictures.Pages[0].Stencil.Middles;
        // No pot is chosen yet, so the touch must leave the area white.
        Touch(areas[0]);
        Assert.Equal(Colour.White, Picture.GetColor(areas[0].X, areas[0].Y));
        // Wrong gives 0, right 3; after that neither a wrong nor a right stroke changes anything.
        Assert.Equal([0, 3, 3, 3], new[] { false, true, false, true }.Select(isRight => Paint(areas[0], isRight)));
        Assert.Equal(panel.GetSketchPicture()!.GetColor(areas[0].X, areas[0].Y), Picture.GetColor(areas[0].X, areas[0].Y));

        foreach (var area in areas.Skip(1))
        {
            Assert.Same(first, Picture);
            Paint(area, isRight: false);
        }
        Assert.NotSame(first, Picture);

        Seconds(1.5);
        var late = ColouringPictures.Pages[1].Stencil.Middles[0];
        // The pot is chosen before time runs out, so only the end of the level can keep the late
        // touch from painting.
        Choose(late, isRight: true);
        UntilTimeOut();
        Touch(late);
        Assert.Equal((3, Colour.White), (Points, Picture.GetColor(late.X, late.Y)));
    }

    [Fact]
    public void Thirty_pictures_are_painted_on_four_sheets()
    {
        panel = Begin<PanelEventColoring>(TEvent.Coloring, level: 6, seconds: 0);
        HashSet<Picture> painted = [];
        for (var i = 0; i < 30; i++)
        {
            Seconds(1.3);
            painted.UnionWith(World.All<UiImage>().Where(image => image.Node.Name == "mainModel").Select(image =>
                image.Sprite!.Picture));
            foreach (var area in ColouringPictures.Pages[i % ColouringPictures.PageCount].Stencil.Middles)
                Paint(area, isRight: true);
        }
        Assert.Equal(4, painted.Count);
        // With 4 to 9 areas a page and 3 points each, thirty pictures give 360 to 810.
        Assert.InRange(Points, 30 * 4 * 3, 30 * 9 * 3);
    }
}
