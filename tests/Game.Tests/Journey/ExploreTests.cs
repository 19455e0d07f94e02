/*
 * Plays the island map: the dog's pawn is put on a tile, walks or is tapped onward, and the tests
 * read its pose, the saved items and the stored progress. Open takes the island and, where given,
 * the starting tile and facing. Values that should survive are checked after the scene has been
 * opened again, so they must come from what was saved and not from the running scene.
 */
using KAVRO.Journey;
using KAVRO.Progression;
using KAVRO.Toys;
using KAVRO.Workshop;

namespace KAVRO.Tests.Journey;

public class ExploreTests : IslandTest
{
    /// <summary>
    /// Read afresh on every use, so a test that measures a gain has to copy the value first. The
    /// same holds for ToyItems.
    /// </summary>
    static int Coins => Saved<SettingsItems>().GetItem(TItem.Coins);

    static int ToyItems => Enum.GetValues<TToyInventorySlotType>()
        .Sum(slot => Saved<SettingsToysInventory>().GetToyInventories(slot).Length);

    /// <summary>At a crossing of the sky island.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(180)]
    [InlineData(270)]
    public void From_any_facing_the_dog_turns_to_each_side_and_stays_upright(float facing)
    {
        Open(3);
        // The crossing is found by its position in a first opening; its sid then serves to start
        // there again for each direction.
        var crossing = World.All<ControllerTile>().First(tile => tile.Node.Position == new Vector3(23, 0, 3.5f)).GetSid();
        // Neighbouring tiles lie one unit across and half a unit deep from each other. Each of the
        // four diagonals has its own stored angle, whatever the facing at the start.
        foreach (var (way, angle) in ((Vector3, float)[])
            [(new(1, 0, 0.5f), 0), (new(1, 0, -0.5f), 90), (new(-1, 0, -0.5f), 180), (new(-1, 0, 0.5f), 270)])
        {
            Open(3, crossing, facing);
            var goal = World.All<ControllerTile>().First(tile => tile.Node.Position == Tile(crossing).Node.Position + way);
            Walk(goal.GetSid());
            Assert.Equal(angle, Store.GetPlayerRotation(Islands, 3));
            Assert.Equal(0, Vector3.Distance(Pawn.GetTileMoveToPosition(goal), Pawn.Node.Position), 0.06);
            Assert.Equal(Pawn.Node.Position + new Vector3(0, 8.42f, 0), Camera.Main!.Node.Position);
            var dog = Pawn.Node.Find("Dog")!;
            // The up vector may not lean sideways, and the flattened forward vector must point
            // along the way: a dot product above 0.98 allows about 11 degrees.
            Assert.Equal(0, dog.Up.X, 0.01);
            Assert.True(Vector3.Dot(Vector3.Normalize(dog.Forward with { Y = 0 }), Vector3.Normalize(way)) > 0.98f);
        }
    }

    /// <summary>
    /// The rows fit a diamond reaching 1 sideways and 0.5 in depth, where |x| + 2|z| stays below 1.
    /// (-0.47, -0.24) gives 0.95 and is taken; (0.55, 0.28) gives 1.11 and isn't, though a bounding
    /// rectangle would accept it.
    /// </summary>
    [Theory]
    [InlineData(0.95f, 0, true)]
    [InlineData(0, 0.47f, true)]
    [InlineData(-0.47f, -0.24f, true)]
    [InlineData(0.55f, 0.28f, false)]
    [InlineData(0, -0.55f, false)]
    public void The_whole_diamond_takes_the_tap_and_nothing_beside_it(float x, float z, bool isTaken)
    {
        Open(0);
        Assert.Equal(isTaken, Input.At(PixelOf(37, new(x, 0, z)))?.GetAbove<ControllerTileMove>() != null);
    }

    [Fact]
    public void A_tree_covers_the_dog_only_from_in_front_and_lets_it_show_through()
    {
        static SpriteRenderer PlantOn(int sid) => Tile(sid).Node.Find("Picture")!.Object.Get<SpriteRenderer>()!;

        Open(0, 17);
        var inFront = PlantOn(25);
        var behind = PlantOn(11);
        // The camera hangs above the pawn, so a higher Y is nearer to it and covers the dog. Only
        // that plant is half transparent; the one behind keeps its full alpha.
        Assert.True(inFront.Node.Position.Y > Pawn.Node.Position.Y + 1.5f);
        Assert.InRange(inFront.Colour.A, 0.3f, 0.7f);
        Assert.True(behind.Node.Position.Y < Pawn.Node.Position.Y);
        Assert.Equal(1, behind.Colour.A);
    }

    [Fact]
    public void The_open_map_swallows_taps()
    {
        Open(0);
        World.Find<ButtonJourneyMiniMap>()!.TapByKey();
        Seconds(1);
        // Tile 37 is the next step from the start at 36, so the pawn would move there if the map
        // let the tap through.
        Tap(37);
        Assert.Equal(36, Pawn.GetCurrenTile().GetSid());
    }

    [Fact]
    public void Two_secrets_in_quick_succession_both_pay_even_for_who_leaves_at_once()
    {
        Open(2, 93);
        var coins = Coins;
        var items = ToyItems;
        Walk(79, 80, 81);
        // Tapped without waiting, and the scene is reopened at once: the reward and the new
        // position must already be saved by then, not at the end of an animation.
        Tap(82);
        Scenes.Open(JourneyScene.Name);
        Frames(2);
        Assert.InRange(Coins - coins, 5, 19);
        Assert.Equal(items + 1, ToyItems);
        Assert.False(Tile(79).HasSecret || Tile(82).HasSecret);
        Assert.Equal(82, Pawn.GetCurrenTile().GetSid());
    }

    [Fact]
    public void Steps_that_grow_back_go_first_and_a_star_pays_once_and_stays_gold()
    {
        // Four steps use the single base step first and then three of the five additional ones,
        // leaving 0 and 2.
        Saved<SettingsItems>().SetItem(TItem.StepsJourneyBase, 1);
        Saved<SettingsItems>().SetItem(TItem.StepsJourneyAdditional, 5);
        Open(0);
        Walk(37, 38, 39, 27);
        Assert.Equal(0, Saved<SettingsItems>().GetItem(TItem.StepsJourneyBase));
        Assert.Equal(2, Saved<SettingsItems>().GetItem(TItem.StepsJourneyAdditional));
        Assert.True(Store.IfTraining());
        // Reopening on the star's tile must not pay again, so the experience stays at 1 and one
        // gold star is shown. Training is still on here and ends with the step to 28.
        Open(0);
        Assert.Equal(1, Saved<SettingsLevel>().GetCurrentLevelExp());
        Assert.Single(World.Find<PanelJourneyMapExploreInfo>()!.Object.AllBelow<UiImage>(), image => image.Sprite == Signs.Star);
        Assert.Equal((1, 1), (Store.GetLastOpenedLevel(Islands), Store.GetStarsOpenedCountForJourney([Islands])));
        Walk(28);
        Assert.False(Store.IfTraining());
    }

    [Fact]
    public void The_map_button_prints_whole_percents()
    {
        Open(0);
        var button = World.Find<ButtonJourneyMiniMap>()!;
        // Most hundredths have no exact float, so cutting off the fraction could print one percent
        // too few. 101 checks that the text stops at 100%.
        for (var percent = 0; percent <= 101; percent++)
        {
            button.SetMapExploredPercent(percent / 100f);
            Assert.Equal($"{Math.Min(percent, 100)}%", button.Object.GetBelow<UiText>()!.Text);
        }
    }
}
