/*
 * Checks the stored side of the toys: their levels, records, worn items, fight slots, gifts and
 * colour prices. Most tests make a toy with Friend, change it or the settings, and read the result
 * back through Toys or Items; one also shows friends in the scene to see what they wear. Toys
 * holds the toy records and fight slots, Items the things the player owns. Where chance plays a
 * part, a test repeats the draw and checks the limits.
 */
using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Toys;
using KAVRO.Workshop;
using static KAVRO.Pet.RoomTypes;
using static KAVRO.Toys.TToyInventory;

namespace KAVRO.Tests.Toys;

/// <summary>
/// Friend takes the level first and then the items to be worn; what it returns is also in the store
/// under its toyIndex.
/// </summary>
public class StoreTests : ToyTest
{
    [Theory]
    [InlineData(4, 0, 4, 100, 10)]
    [InlineData(5, 1, 0, 150, 15)]
    [InlineData(29, 2, 14, 200, 20)]
    [InlineData(67, 4, 17, 400, 40)]
    [InlineData(200_000, 4, 199_950, 400, 40)]
    public void Experience_raises_a_friend_up_to_the_fourth_level(int gained, int level, int left, int health, int strength)
    {
        // Level 1 takes 5 points and level 2 another 10, so 29 leaves 29 - 15 = 14. Level 4 is
        // reached at 50 in all, so 67 leaves 17; beyond it points only pile up, as 200,000 - 50 =
        // 199,950 shows.
        var toy = Friend();
        toy.AddExp(gained);
        Assert.Equal((level, level, left), (toy.level, toy.GetLevelUpAction(), toy.exp));
        Assert.Equal((health, strength), (toy.GetHealth(), toy.GetStrength()));
    }

    [Fact]
    public void A_record_is_stored_in_its_fixed_form()
    {
        // The text is compared whole, so a renamed, reordered or added field fails here. Enum
        // members are stored as numbers, Wand01 as 2011, which means that renumbering them would
        // change what saved records say.
        Friend(2, Wand01);
        Assert.Equal(
            """{"tToyType":10,"tToyTeam":1,"toyIndex":{"index":1},"container":"","level":2,"exp":0,"levelUpAction":0,"constStrength":-1,"""
            + "\"constHealth\":-1,\"toyInventories\":[{\"tToyInventory\":2011,\"tToyInventorySlotType\":20,\"colorIndex\":0,"
            + "\"toyInventoryIndex\":{\"index\":1}}]}",
            Assert.Single(Toys.GetPrefListString(SettingsToys.Key.Toys, "Friends")));
    }

    [Fact]
    public void Damaged_records_are_passed_over_and_odd_numbers_are_read()
    {
        const string odd = """
            {"tToyType":20,"tToyTeam":1,"toyIndex":{"index":7},"level":2.0,"exp":1e1,"toyInventories":[{"tToyInventory":11,"colorIndex":-3}]}
            """;
        // Five entries are dropped without an error, among them an empty object and a toy whose
        // only item is null. The last is kept although fields are missing: 2.0 is read as 2, 1e1
        // as 10, and the colour -3 becomes 0.
        Toys.SetPrefListString(SettingsToys.Key.Toys, ["", "{", "null", "{}", """{"tToyType":10,"toyInventories":[null]}""", odd], "Friends");
        var toy = Assert.Single(Toys.GetToys(TToyTeam.Friends));
        Assert.Equal((2, 10, 0), (toy.level, toy.exp, toy.toyInventories[0].colorIndex));
    }

    /// <summary>What fails here names the things that somebody added halfway.</summary>
    [Fact]
    public void Every_thing_in_the_toybox_can_be_owned_and_worn_and_the_other_way_round()
    {
        Check(Toybox.Weapons, TToyInventorySlotType.Weapon0);
        Check(Toybox.Accessories, TToyInventorySlotType.Accessory0);

        // Compares by name in both directions, so the enum members must be spelt like the toybox
        // entries. The lists are turned into messages first, so that a failing Assert.Empty prints
        // them.
        void Check(string[] made, TToyInventorySlotType slot)
        {
            var owned = SettingsToysInventory.GetAvailableItems(slot);
            Assert.Empty(made.Except(owned.Select(item => $"{item}")).Select(name => $"{name} can't be owned: TToyInventory"));
            Assert.Empty(owned.Select(item => $"{item}").Except(made).Select(name => $"{name} isn't in the toybox"));
            foreach (var item in owned)
            {
                var worn = Show(Friend(0, item)).GetToyInventoryController(slot);
                Assert.Equal(item, worn?.GetTToyInventory());
                // A missing ItemModel node gives null, which Assert.True rejects just like an
                // inactive one.
                Assert.True(worn!.Node.Find("ItemModel")?.Object.ActiveInHierarchy, $"{item} isn't seen on a friend");
            }
        }
    }

    [Fact]
    public void A_slot_holds_one_item_and_only_weapons_and_accessories_add_to_a_toy()
    {
        var toy = Friend(0, SkinBear, Sword03, Minihat);
        // The wand takes the sword's slot: the sword comes back in replaced, and the wand goes to
        // the end of the list.
        toy.AddToyInventory(Item(Wand05), out var replaced);
        Assert.Equal(Sword03, Assert.Single(replaced).tToyInventory);
        Assert.Equal([SkinBear, Minihat, Wand05], toy.toyInventories.Select(worn => worn.tToyInventory));
        Assert.Equal((50, 5, true), (toy.GetHealthFromInventory(), toy.GetStrengthFromInventory(), toy.IfCanAttackRanged()));
        // Removal goes by slot, not by item: the toy wears no Mustache, yet the Minihat's health
        // is gone afterwards.
        toy.RemoveToyInventory(Item(Mustache));
        Assert.Equal(0, toy.GetHealthFromInventory());
        // The store still has the sword, since changes to a toy in hand don't count until it is
        // stored again.
        Assert.Equal(Sword03, Toys.GetToy(toy.toyIndex)!.GetToyInventoryWeapon());
    }

    [Fact]
    public void The_monsters_of_a_visit_are_kept_apart_from_those_at_home()
    {
        // Both monsters belong to the kitchen and differ only in their container; guest mode
        // decides which of them GetEnemiesInRoom returns.
        Toys.AddToySmart(Toys.CreateToyMonster(TToyType.CrabA, Assets).SetContainer(TRoom.Kitchen));
        Toys.AddToySmart(Toys.CreateToyMonster(TToyType.PuffeA, Assets).SetContainer(TToyContainer.GuestEnemies, RoomType.KITCHEN));
        PermissionsSystem.GetInstance().ActivateGuest();
        Assert.Equal(TToyType.PuffeA, Assert.Single(Toys.GetEnemiesInRoom(RoomType.KITCHEN)).tToyType);
        Assert.Equal(Toys.GetFightSlots(TToyTeam.Enemies, TRoom.Kitchen).slots, Toys.GetFightSlots(TToyTeam.Friends, TRoom.Kitchen).slots);
        PermissionsSystem.GetInstance().ActivatePlayer();
        // No room is named, so the search by beginning must find the guest container with the
        // kitchen added to it, and leave the player's own monster.
        Toys.RemoveToysByContainer(TToyTeam.Enemies, TToyContainer.GuestEnemies, SettingsToys.ToyContainerSearchMode.StartWith);
        Assert.Equal(TToyType.CrabA, Assert.Single(Toys.GetToys(TToyTeam.Enemies)).tToyType);
    }

    [Fact]
    public void The_first_fights_have_fixed_slots_and_a_pattern_stays_until_it_is_deleted()
    {
        // Asking for slots also settles a pattern where none is stored, so each count after a
        // deletion is a new draw.
        int Count(TToyTeam team, TRoom room) => Toys.GetFightSlots(team, room).slots.Length;
        Assert.Equal((2, 4), (Count(TToyTeam.Friends, TRoom.Kitchen), Count(TToyTeam.Friends, TRoom.Bedroom)));
        Settings<SettingsLevel>().SetCurrentLevel(2);
        var counts = new HashSet<int>();
        Assert.Equal(3, Count(TToyTeam.Friends, TRoom.Bathroom));
        for (var fight = 0; fight < 60; fight++)
        {
            Toys.DeleteFightSlots(TToyTeam.Friends, TRoom.Bathroom);
            counts.Add(Count(TToyTeam.Friends, TRoom.Bathroom));
            // The bedroom's pattern was settled above and is never deleted, so neither the new
            // level nor the bathroom's draws may alter it.
            Assert.Equal(4, Count(TToyTeam.Friends, TRoom.Bedroom));
        }
        Assert.Equal([2, 3, 4, 5, 6], counts.Order());
    }

    [Fact]
    public void The_first_gift_is_the_sword_and_later_ones_are_what_the_player_has_least()
    {
        var toy = Friend(0, SkinBear, Wand01);
        Assert.Equal(new(TToyInventorySlotType.Weapon0, Sword03, 0), Items.GetRandomGift(Assets));
        Assert.True(Items.IfToyInventoryColorAvailable(Sword03, 0));
        for (var i = 0; i < 200; i++)
        {
            // Each gift is added at once, because the next choice depends on what is already
            // owned.
            var (slot, item, colour) = Items.GetRandomGift(toy, Assets)!;
            Items.AddToyInventories(slot, [Item(item, colour)]);
        }
        var weapons = Items.GetToyInventories(TToyInventorySlotType.Weapon0).Take(12).Select(item => item.tToyInventory);
        // The first twelve weapons must be twelve different ones. Wand01 is missing because the
        // toy wears it, and for the same reason the bear skin's first colours are 1 to 4 without
        // 0.
        Assert.Equal(SettingsToysInventory.GetAvailableItems(TToyInventorySlotType.Weapon0).Except([Wand01]), weapons.Order());
        Assert.Equal([1, 2, 3, 4], Items.GetToyInventories(TToyInventorySlotType.SlotSkinBear).Take(4).Select(item => item.colorIndex).Order());
        Assert.InRange(Items.GetToyInventories(TToyInventorySlotType.Weapon0).Length, 100, 140);
    }

    [Fact]
    public void A_colour_keeps_its_price_and_its_advert()
    {
        (int Cost, bool ForAdvert)[] Read() =>
            [.. Enumerable.Range(0, 30).Select(i => (Items.GetToyInventoryCost(Wand01, i), Items.IfToyInventoryCanOpenForAdv(Wand01, i)))];
        var first = Read();
        // Opening the scene again must give the same prices and adverts, so they can't be drawn
        // anew at each start.
        Engine = OpenScene();
        Assert.Equal(first, Read());
        Assert.All(first, colour => Assert.InRange(colour.Cost, 10, 30));
        Assert.Equal(2, first.DistinctBy(colour => colour.ForAdvert).Count());
    }
}
