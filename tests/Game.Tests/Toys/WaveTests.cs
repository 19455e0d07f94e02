/*
 * Checks when monsters take rooms and how strong they are. Most cases move the test clock, call
 * RoomsOccupationCheck and then look at the enemies in the store or at the seconds left on the
 * timer; the last two ask for waves and for the strength share directly. The constructor sets the
 * quests to the state in which waves come, so only the case about the first fight changes it.
 */
using KAVRO.Quests;
using KAVRO.Toys;
using static KAVRO.Pet.RoomTypes;

namespace KAVRO.Tests.Toys;

public class WaveTests : ToyTest
{
    public WaveTests() => Learn(tasks: 7);

    /// <summary>The sixth task is the first fight.</summary>
    void Learn(int tasks) => Settings<SettingsQuests>().SetQuestSid(-1, tasks);

    int Left => Toys.TimerLeftGetInSeconds(SettingsToys.Key.RoomOccupationCheckTimer);

    [Fact]
    public void The_first_wave_comes_once()
    {
        Toys.RoomsOccupationCheck(Assets);
        Assert.Equal([3, 0, 2], SettingsToys.RoomsForEnemies.Select(room => Toys.GetEnemiesInRoom(room).Length));
        Assert.All(Toys.GetEnemiesInRoom(RoomType.BATHROOM), kraken => Assert.Equal(TToyInventory.Sword04, kraken.GetToyInventoryWeapon()));
        // The rooms are emptied without moving the clock, so monsters found after the second check
        // could only be the first wave come again.
        foreach (var monster in Toys.GetToys(TToyTeam.Enemies))
            Toys.RemoveToy(monster);
        Toys.RoomsOccupationCheck(Assets);
        Assert.Empty(Toys.GetToys(TToyTeam.Enemies));
    }

    [Theory]
    [InlineData(6, false)]
    [InlineData(7, true)]
    public void Nobody_takes_the_kitchen_before_the_first_fight_was_won(int tasks, bool comes)
    {
        // Replaces the 7 tasks set by the constructor before any check has run.
        Learn(tasks);
        Friend();
        for (var night = 0; night < 5; night++)
        {
            Clock.Jump(TimeSpan.FromHours(9));
            Toys.RoomsOccupationCheck(Assets);
        }
        Assert.Equal(comes, Toys.GetEnemiesInRoom(RoomType.KITCHEN).Length > 0);
        // those nights don't count afterwards
        Learn(7);
        Assert.Equal(0, Left);
    }

    /// <summary>
    /// The timer falls below zero by the time not yet used up. After 9 minutes that is 9 * 60 = 540
    /// seconds; of 34 minutes, 30 are used up and 4 * 60 = 240 stay. After two days, or with the
    /// clock set back, it starts again at 0.
    /// </summary>
    [Theory]
    [InlineData(9, -540)]
    [InlineData(34, -240)]
    [InlineData(48 * 60 + 5, 0)]
    [InlineData(-65, 0)]
    public void A_period_is_counted_once_also_when_the_clock_was_set_back(int minutes, int left)
    {
        Toys.RoomsOccupationCheck(Assets);
        Clock.Jump(TimeSpan.FromMinutes(minutes));
        Toys.RoomsOccupationCheck(Assets);
        Assert.Equal(left, Left);
    }

    [Fact]
    public void Half_an_hour_brings_monsters_to_a_free_room_about_one_time_in_seven()
    {
        Friend();
        Toys.RoomsOccupationCheck(Assets);
        var waves = 0;
        for (var visit = 0; visit < 400; visit++)
        {
            Clock.Jump(TimeSpan.FromMinutes(30));
            Toys.RoomsOccupationCheck(Assets);
            var wave = Toys.GetEnemiesInRoom(RoomType.KITCHEN);
            // Sign makes a wave count as one however many monsters it has. They are removed so
            // that the next visit finds the kitchen free again.
            waves += Math.Sign(wave.Length);
            Array.ForEach(wave, Toys.RemoveToy);
        }
        Assert.InRange(waves, 35, 80);
        // What remains are the 3 + 2 monsters of the first wave, in the other rooms.
        Assert.Equal(5, Toys.GetToys(TToyTeam.Enemies).Length);
    }

    [Theory]
    [InlineData(0, 0, 6)]
    [InlineData(1, 0, 13)]
    [InlineData(3, 4, 150)]
    public void Every_monster_can_fight_and_a_wave_is_no_stronger_than_the_friends_allow(int friends, int level, int most)
    {
        for (var i = 0; i < friends; i++)
            Friend(level);
        // Waves are drawn by chance, so the limits are tried on many of them.
        for (var i = 0; i < 200; i++)
        {
            var wave = Toys.GenerateEnemiesMonster(Assets);
            Assert.InRange(wave.Length, 1, 6);
            Assert.InRange(wave.Sum(monster => monster.GetStrength()), 1, most);
            Assert.All(wave, monster => Assert.True(monster.GetStrength() >= 1 && monster.GetHealth() == 10 * monster.GetStrength()));
        }
    }

    /// <summary>
    /// The share starts at 0.2 = 10 / 50, a gap of 40. Each ten minutes close a tenth of that first
    /// gap, which is 4, so thirty minutes give 10 + 3 * 4 = 22 of 50. A clock set back by thirty
    /// minutes counts the same.
    /// </summary>
    [Theory]
    [InlineData(30)]
    [InlineData(-30)]
    public void Monsters_catch_up_with_grown_friends_by_a_tenth_in_ten_minutes(int minutes)
    {
        Assert.Equal(1, Toys.GetStrengthMedianPercent());
        Friend();
        Assert.Equal(1, Toys.GetStrengthMedianPercent());
        Friend(4);
        Assert.Equal(0.2f, Toys.GetStrengthMedianPercent());
        Clock.Jump(TimeSpan.FromMinutes(minutes));
        Assert.Equal(22 / 50f, Toys.GetStrengthMedianPercent());
        // Asked again at the same moment it must not grow: reading the share doesn't move it on.
        Assert.Equal(22 / 50f, Toys.GetStrengthMedianPercent());
    }
}
