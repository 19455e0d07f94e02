/*
 * Holds the small helpers to exact results: weighted draws, changes to lists and arrays, rounding,
 * geometry, colours, pages, tree search, copies of templates and canvas coordinates. Random
 * helpers are called many times and judged by the set or the share of their results, as a single
 * draw proves little. Where a scene is needed, the test puts nodes into World and lets the helper
 * work on them. Where weights are drawn, Warnings tells whether the helper had to complain.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class HelperTests : WorldTest
{
    enum Food { None, Apple, Bone, Cake }

    /// <summary>
    /// A negative weight counts as nothing, so { -3, 1 } yields only index 1. If the exclusions
    /// cover all indices, they are dropped: both 0 and 1 can come up again, and without a warning.
    /// </summary>
    [Theory]
    [InlineData(new float[] { 0, 0, 5 }, null, new[] { 2 })]
    [InlineData(new float[] { -3, 1 }, null, new[] { 1 })]
    [InlineData(new float[] { 1, 1 }, new[] { 0 }, new[] { 1 })]
    [InlineData(new float[] { 1, 1, 1 }, new[] { 2 }, new[] { 0, 1 })]
    [InlineData(new float[] { 1, 1 }, new[] { 0, 1 }, new[] { 0, 1 })]
    [InlineData(new float[] { 4, 0, 4, 0 }, null, new[] { 0, 2 })]
    public void Draws_by_weight(float[] chances, int[]? except, int[] possible)
    {
        // The query is lazy: the 200 draws run inside the first assertion, so Warnings has to be
        // looked at after it.
        var drawn = Enumerable.Range(0, 200).Select(_ => KAVRO_Helper.PickRandomIndex(chances, except));
        Assert.Equal(possible, drawn.Distinct().Order());
        Assert.Empty(Warnings);
    }

    [Fact]
    public void Weights_are_relative_and_none_at_all_is_told()
    {
        // ToArray fixes the draws, since they are counted twice. The weights add up to 100, so
        // index 1 is due in 0.3 of the draws; over 10,000 draws the standard deviation is about
        // 0.005, which leaves 0.02 as a wide margin.
        var drawn = Enumerable.Range(0, 10000).Select(_ => KAVRO_Helper.PickRandomIndex([10, 30, 60])).ToArray();
        Assert.Equal(0.3, drawn.Count(i => i == 1) / 10000.0, 0.02);
        Assert.Equal(0.6, drawn.Count(i => i == 2) / 10000.0, 0.02);
        // Without a positive weight some valid index still comes back, and 0 for an empty array,
        // where 0 is no valid index. These two calls account for both warnings.
        Assert.InRange(KAVRO_Helper.PickRandomIndex([0, 0]), 0, 1);
        Assert.Equal(0, KAVRO_Helper.PickRandomIndex([]));
        Assert.Equal(2, Warnings.Count);
    }

    [Fact]
    public void Picks_and_shuffles_lose_nothing()
    {
        List<int> deck = [1, 2, 3, 4, 5];
        // Asking for more than the deck holds gives the whole deck once, not repeats or a failure.
        Assert.Equal([1, 2, 3, 4, 5], deck.PickRandomToArray(9).Order());
        Assert.Equal(3, deck.PickRandomToArray(3).Distinct().Count());
        deck.Shuffle();
        Assert.Equal([1, 2, 3, 4, 5], deck.Order());
        string[] two = ["A", "B"];
        // One draw would be right by luck half of the time, hence fifty.
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal("B", two.PickRandom("A")));
        // When the exclusion leaves nothing to pick, the result is null, the same as for an empty
        // array.
        Assert.Null(new[] { "A" }.PickRandom("A"));
        Assert.Null(Array.Empty<string>().PickRandom());
        Assert.All(Enumerable.Range(0, 50), _ => Assert.NotEqual(Food.None, EnumExtensions<Food>.PickRandom(Food.None)));
        Assert.InRange(EnumExtensions<Food>.PickRandom(EnumExtensions<Food>.GetValues()), Food.None, Food.Cake);
    }

    [Fact]
    public void Arrays_grow_and_shrink_by_copies()
    {
        string[] letters = ["A", "B", "C"];
        Assert.Equal(["A", "C"], letters.RemoveAt(1));
        // An index outside the array, on either side, gives an empty array, not an unchanged copy.
        Assert.Empty(letters.RemoveAt(3));
        Assert.Empty(letters.RemoveAt(-1));
        Assert.Equal(["A"], ((string[]?)null).Add("A"));
        Assert.Equal(["A", "B", "C", "D"], letters.Add("D"));
        // The source still has three entries after the calls above, so callers must use the
        // returned array.
        Assert.Equal(3, letters.Length);
        // A search for null answers false even though the array holds a null.
        Assert.False(ArrayExtensions.Contains([null, "A"], (string?)null));
    }

    [Fact]
    public void Numbers_round_as_written()
    {
        Assert.Equal(2.56f, 2.5678f.Floor(2));
        // Floor goes towards negative infinity, not towards zero: -256.78 becomes -257, hence
        // -2.57.
        Assert.Equal(-2.57f, (-2.5678f).Floor(2));
        Assert.Equal(0.99, 0.999.Floor(2));
        // 2.125 has an exact binary form, so this is a true midpoint and the rounding mode alone
        // decides.
        Assert.Equal(2.13f, 2.125f.Round(2, MidpointRounding.AwayFromZero));
        Assert.Equal((2f, 3f), (2.5f.Round(0, MidpointRounding.ToEven), 2.5f.Round(0, MidpointRounding.AwayFromZero)));
    }

    [Fact]
    public void Distances_are_squares_and_borders_are_outside()
    {
        Vector3 far = new(3, 4, 0);
        // The result is 3² + 4² = 25, the square of the distance, with no root taken. The limits
        // below are plain distances, so a limit of 5 is compared as 25.
        Assert.Equal(25, Vector3.Zero.GetDistance(far));
        // At exactly the limit the target is neither closer nor farther, so code that asks both
        // questions must expect two times no.
        Assert.False(Vector3.Zero.IfCloserToTargetThan(far, 5) || Vector3.Zero.IfFartherToTargetThan(far, 5));
        Assert.True(Vector3.Zero.IfCloserToTargetThan(far, 5.001f));
        // A component given as null or left out keeps its old value.
        Assert.Equal(new(3, 2, 0), far.ModifyReplace(null, 2));
        Assert.Equal(Vector3.UnitX.X, Vector3.UnitZ.ModifyAngle(90, Vector3.UnitY).X, 0.0001f);
        // With 2, 4 and 1, a point at x 1 and z 2 still counts as inside, while y 0.5 is already
        // outside. A last number of 0 shuts out even the centre.
        Assert.True(KAVRO_HelperCollides.IfInZone(new(1, 0, 2), default, 2, 4, 1));
        Assert.False(KAVRO_HelperCollides.IfInZone(new(0, 0.5f, 0), default, 2, 4, 1));
        Assert.False(KAVRO_HelperCollides.IfInZone(default, default, 2, 4, 0));
    }

    [Fact]
    public void Directions_know_their_side()
    {
        // Equal directions count as side 1, so there is no 0 for straight ahead here.
        Assert.Equal(1, KAVRO_Helper.GetTurnSideBetweenVectors(Vector3.UnitX, Vector3.UnitX, Vector3.UnitY));
        Assert.Equal(-1, KAVRO_Helper.GetTurnSideBetweenVectors(Vector3.UnitX, Vector3.UnitZ, Vector3.UnitY));
        Assert.Equal(90, KAVRO_Helper.GetAngle2D(Vector2.UnitX, Vector2.Zero), 0.001f);
        // Two equal points have no direction; the answer is zero and not the NaN that normalising
        // a zero vector would give.
        Assert.Equal(Vector3.Zero, KAVRO_Helper.GetMoveVectorToTarget(Vector3.One, Vector3.One));
        static float Y(Vector3 to) => Turn.ToEuler(KAVRO_Helper.GetQuaternionLookAtTargetLike2D(default, to)).Y;
        // Angles run from 0 at +Z through 90 at +X, and -X reads as 270, not as -90.
        Assert.Equal((0, 180, 90, 270), (Y(Vector3.UnitZ), Y(-Vector3.UnitZ), Y(Vector3.UnitX), Y(-Vector3.UnitX)));
    }

    [Fact]
    public void Colours_pass_through_bytes()
    {
        // The six digits set red, green and blue, while alpha stays with the colour it is called
        // on. 0.5 * 255 = 127.5 is cut to 127, which is 7F.
        var colour = new Colour(0, 0, 0, 0.5f).GetColor("FF8000");
        Assert.Equal(new(1, 128 / 255f, 0, 127 / 255f), colour);
        Assert.Equal("FF80007F", colour.GetColorHex());
    }

    [Theory]
    [InlineData(0, "1 2 3", "1 2 3")]
    [InlineData(3, "7", "1 2 3")]
    [InlineData(9, "7", "1 2 3")]
    public void Pages_end_and_loop(int page, string shown, string afterLast)
    {
        // Seven items in threes make the pages "1 2 3", "4 5 6" and "7". Page 0 is drawn up to the
        // first and page 9 down to the last.
        var pages = new HelperPagination<int>([1, 2, 3, 4, 5, 6, 7]);
        static string Text(List<int> items) => string.Join(' ', items);
        Assert.Equal(shown, Text(pages.GetList(page, 3)));
        pages.SetSettings(new(3, 3, loop: true));
        // With loop, the page after 3 is 1 and the page before 1 is 3. Without it, both ends hold
        // their page.
        Assert.Equal(afterLast, Text(pages.GetNextPage()));
        Assert.Equal("7", Text(pages.GetPrevPage()));
        pages.SetSettings(new(3, 3, loop: false));
        Assert.Equal("7", Text(pages.GetNextPage()));
        pages.SetSettings(new(1, 3, loop: false));
        Assert.Equal("1 2 3", Text(pages.GetPrevPage()));
        var none = new HelperPagination<int>([]);
        Assert.Empty(none.GetList(page, 1));
        Assert.Equal((0, 1), (none.GetLastPage(1), none.GetLastPage(2)));
    }

    [Fact]
    public void Trees_are_searched_by_name_and_depth()
    {
        var tree = new SceneNode("Dog") { new SceneNode("Head") { new SceneNode("Ear") }, new SceneNode("Ear") };
        Assert.Same(tree, tree.FindChildByName("Dog", 0, false));
        Assert.Null(tree.FindChildByName("Head", 0, false));
        // Depth 0 looks at the node itself and depth 1 also at its children. Without a depth the
        // search goes down first, so the Ear inside Head is met before the Dog's own.
        Assert.Same(tree.Children[1], tree.FindChildByName("Ear", 1, false));
        Assert.Equal("Dog/Head/Ear", tree.FindChildByName("Ear", false)!.Object.Path);
        // With true, a part of the name is enough: "a" is in Head and in both Ears, three hits in
        // all.
        Assert.Equal(2, tree.FindChildrenByName("a", true).Count - 1);
        tree.SetLayerToAllChildren(TLayer.UI);
        Assert.All(tree.FindChildrenByName("", true), n => Assert.Equal(TLayer.UI, n.GetLayer()));
        tree.SetLayer((TLayer)3);
        Assert.Equal(TLayer.UI, tree.GetLayer());
    }

    sealed class Mark : Component
    {
        /// <summary>
        /// Keeps the position as it was on waking, which shows whether a copy was placed before its
        /// components woke.
        /// </summary>
        public Vector3 Woken;
        protected override void OnWake() => Woken = Node.LocalPosition;
    }

    [Fact]
    public void Clones_wake_in_their_place()
    {
        var template = Template.Of(() =>
        {
            var mark = new Mark();
            _ = new UiRect("Card") { mark }.Anchor(0, 1);
            mark.Node.LocalRotation = Turn.Euler(0, 0, 30);
            return mark;
        });
        var table = World.Add(new UiRect("Table", 50, 0, 400, 300));
        var clone = KAVRO_Helper.Instantiate(template, table, new(10, 20, 0));
        Assert.Equal(new(10, 20, 0), clone.Woken);
        Assert.Equal(30, clone.Node.LocalEuler.Z);
        // Here the copy wakes at the same numbers, but the template's turn of 30 degrees is not
        // kept.
        clone = KAVRO_Helper.Instantiate(template, table, new(10, 20, 0), isLocalPosition: false);
        Assert.Equal((new Vector3(10, 20, 0), 0), (clone.Woken, clone.Node.LocalEuler.Z));
        Assert.Equal(new(1, 2, 3), KAVRO_Helper.Instantiate(template, null, new(1, 2, 3)).Woken);
    }

    [Fact]
    public void A_place_in_the_scene_is_found_on_the_canvas_and_back()
    {
        var camera = new Camera { HalfHeight = 5 };
        World.Add(new SceneNode("Camera", 0, 0, -10) { camera }).Object.Tag = Camera.MainTag;
        var canvas = World.Add(UiCanvas.New("Canvas"));
        canvas.Pivot = Vector2.Zero;
        // This puts the canvas's lower left corner at that of the camera's view: 5 up and down,
        // and 5 * 1080 / 1920 = 2.8125 to each side.
        canvas.LocalPosition = new(-2.8125f, -5, 0);
        var seen = KAVRO_HelperUi.WorldPositionToCanvasPosition(canvas, new(1, 2, 7));
        // Ten units of height share 1920 canvas units, 192 each. So x 1 lies 192 right of the
        // middle at 540, and y 2 lies 384 above 960; the depth of 7 changes nothing.
        Assert.Equal(540 + 192, seen.X, 0.01f);
        Assert.Equal(960 + 384, seen.Y, 0.01f);
        KAVRO_HelperUi.ScreenPointToLocalPointInRectangle(canvas, new(seen, 0), camera, out var local);
        Assert.Equal(0, (seen - local).Length(), 0.01f);
    }
}
