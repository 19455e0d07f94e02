/*
 * Plays the memory, guessing and food search events by tapping cards and foods, and checks points,
 * timing and what lies open. Card and Food pick a right or wrong target by comparing it with what
 * the panel is asking for at that moment, so they must be called anew after the question changes.
 * The last test needs no panel: it samples the pictures' pixels to make sure that their parts can
 * be told apart.
 */
using KAVRO.Events;
using KAVRO.Events.Guess;
using KAVRO.Events.Memory;
using KAVRO.Events.Search;
using KAVRO.Workshop;

namespace KAVRO.Tests.Events;

public class CardsAndSearchTests : EventGameTest
{
    /// <summary>
    /// Cards already face up are passed over, and the two comparisons read from the left: same
    /// material as the sketch, and whether that is wanted.
    /// </summary>
    static ControllerMemoryCard Card(PanelEventMemory panel, bool isAsked) => panel.GetCardsList()
        .First(card => card.GetMaterial() == panel.GetSketchCard()!.GetMaterial() == isAsked && !card.IfFrontSide());

    /// <summary>
    /// Three wrong taps still leave 1 point, so the cost stops there.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(1, 2)]
    [InlineData(3, 1)]
    public void Each_wrong_card_costs_a_point_and_a_second(int wrongTaps, int points)
    {
        var panel = Begin<PanelEventMemory>(TEvent.Memory, seconds: 4);
        for (var i = 0; i < wrongTaps; i++)
        {
            Tap(Card(panel, isAsked: false));
            // This is the right card, but it comes during the second of waiting after a mistake
            // and must be ignored. The 1.05 seconds then let the wait run out.
            Tap(Card(panel, isAsked: true));
            Seconds(1.05);
        }
        Tap(panel.GetSketchCard()!);
        Assert.Equal(0, Points);
        var found = Card(panel, isAsked: true);
        Tap(found);
        Seconds(3.1);
        Assert.Equal(points, Points);
        // The wrong cards must have turned back by now, leaving only the found one open.
        Assert.Equal([found], panel.GetCardsList().Where(card => card.IfFrontSide()));
    }

    [Fact]
    public void Every_part_is_asked_once_and_then_the_next_picture_is_shown()
    {
        var panel = Begin<PanelEventMemory>(TEvent.Memory, level: 1, seconds: 5);
        for (var i = 0; i < 9; i++)
        {
            Tap(Card(panel, isAsked: true));
            Frames(2);
        }
        Seconds(1.5);
        // Nine right answers without a mistake, at 3 points each.
        Assert.Equal(27, Points);
        Assert.All(panel.GetCardsList(), card => Assert.Same(MemoryPictures.All[3].Picture, card.GetMaterial()!.Picture));
        Assert.Equal(new(-130, 60), panel.GetCardsList()[7].Rect.AnchoredPosition);
        Assert.All(panel.GetCardsList(), card => Assert.True(card.IfFrontSide()));
    }

    [Fact]
    public void A_card_changes_its_face_when_it_is_seen_edge_on()
    {
        var card = Begin<PanelEventGuess>(TEvent.Guess).GetCardsList()[0];
        var face = card.Node.Find("Face")!.Object;
        // The face is still shown at 0.5 seconds and gone at 0.7, so the change falls between
        // them.
        Seconds(0.5);
        Assert.True(face.Active);
        Seconds(0.2);
        Assert.False(face.Active);
    }

    [Fact]
    public void The_bone_is_worth_the_cards_that_lie_face_down_and_shuffles_grow()
    {
        var panel = Begin<PanelEventGuess>(TEvent.Guess, seconds: 0);
        var cards = panel.GetCardsList();
        // Points are running totals: 3 with no wrong card, then 2 after one, 1 after two and 3
        // again, giving 3, 5, 6 and 9. Three steps take 0.5 + 3 * 0.5 = 2 seconds, four take 2.5.
        foreach (var (wrongTaps, points, steps) in new[] { (0, 3, 3), (1, 5, 3), (2, 6, 3), (0, 9, 4) })
        {
            Until(panel.IfSorting);
            var start = Clock.Now;
            // A tap during the shuffle must do nothing, or the bone would be found before the
            // wrong taps.
            Tap(cards[0]);
            Until(() => !panel.IfSorting());
            Assert.Equal(0.5 + steps * 0.5, Clock.Now - start, tolerance: 0.15);
            for (var i = 1; i <= wrongTaps; i++)
                Tap(cards[i]);
            Tap(cards[0]);
            // The second tap on the open bone must not pay again.
            Tap(cards[0]);
            Assert.Equal(points, Points);
        }
    }

    static ControllerWishOption Food(PanelEventSearch panel, bool isWished) => panel.GetControllerWishOptionList().First(food =>
        Foods.All[food.GetWishId()].Name == World.Find<ControllerWishOptionCloud>()!.GetShownIcon()!.Name == isWished);

    [Fact]
    public void Only_the_wished_food_counts_once_and_not_after_the_time_out()
    {
        var panel = Begin<PanelEventSearch>(TEvent.Search, seconds: 2);
        Tap(Food(panel, isWished: false));
        var found = Food(panel, isWished: true);
        Tap(found);
        Tap(found);
        Assert.Equal(1, Points);

        Seconds(10);
        Assert.Equal(10, panel.GetControllerWishOptionList().Count);
        // Chosen before the time is out, while its wish is still shown, so that only lateness can
        // make the tap worthless.
        var late = Food(panel, isWished: true);
        UntilTimeOut();
        Tap(late);
        Frames(2);
        Assert.Equal(1, Points);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void About_twenty_different_foods_fit_and_later_trade_places(int level, bool swaps)
    {
        var foods = Begin<PanelEventSearch>(TEvent.Search, level, seconds: 30).GetControllerWishOptionList().ToList();
        Assert.InRange(foods.Count, 15, 26);
        Assert.Distinct(foods.Select(food => food.GetWishId()));
        var places = foods.ConvertAll(food => food.GetEnablePosition());
        Seconds(4);
        // The list keeps its order, so a difference in the places means that foods have moved.
        Assert.Equal(swaps, !places.SequenceEqual(foods.Select(food => food.GetEnablePosition())));
    }

    public static TheoryData<int> MemoryIds => [.. Enumerable.Range(0, MemoryPictures.All.Length)];

    [Theory]
    [MemberData(nameof(MemoryIds))]
    public void No_part_of_a_picture_is_empty_or_like_another(int id)
    {
        const int grid = 12;
        var pixels = MemoryPictures.All[id].Picture.MakeNow();
        // Takes 144 colours from each part, at the middles of a 12 by 12 grid. Cell holds the
        // corner in X and Y and the size in Z and W, as fractions of the picture, hence the
        // scaling to pixels.
        var parts = Array.ConvertAll(MemoryPictures.Cut(MemoryPictures.All[id]), part => Enumerable.Range(0, grid * grid)
            .Select(i => new Vector2(part.Cell.X + part.Cell.Z * (i % grid + 0.5f) / grid,
                part.Cell.Y + part.Cell.W * (i / grid + 0.5f) / grid))
            .Select(place => pixels.Between(place * new Vector2(pixels.Width, pixels.Height)))
            .ToArray());
        // The share of samples, from 0 to 1, whose colours are more than 0.2 apart. Zip stops at
        // the shorter row.
        static double Unlike(IEnumerable<Vector4> one, IEnumerable<Vector4> other) =>
            one.Zip(other).Average(pair => Vector4.Distance(pair.First, pair.Second) > 0.2f ? 1 : 0);

        Assert.InRange(parts.Length, 6, 12);
        foreach (var (i, part) in parts.Index())
        {
            // Compares the part with itself moved on by two samples. One plain colour gives 0; at
            // least 18 of the 142 pairs must differ.
            Assert.True(Unlike(part, part.Skip(2)) > 0.12, $"Part {i} is empty");
            // Looking only at earlier parts meets each pair once; at least 29 of 144 samples must
            // differ.
            Assert.All(parts[..i], other => Assert.True(Unlike(part, other) > 0.2, $"Part {i} is like another"));
        }
    }
}
