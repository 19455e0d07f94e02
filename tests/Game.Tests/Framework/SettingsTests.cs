/*
 * Checks how settings are stored, remembered and read back. The constructor opens a scene and
 * takes a shelf from it; a test writes through that shelf, looks at the raw text with Stored, or
 * calls NextScene for a new shelf that can know only what was stored. Prefs goes past the shelf,
 * to plant text that the shelf did not write. Errors is shared with the base class and has to be
 * emptied after each shelf is made, because this shelf provokes one error on purpose.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class SettingsTests : SceneTest
{
    enum Fruit { Apple, Pear, Plum }

    /// <summary>
    /// The stated name differs from the real one of this nested class, so the raw keys show that
    /// the attribute decides and not the type's name.
    /// </summary>
    [FullName("KAVRO.Old.SettingsShelf")]
    sealed class SettingsShelf : SettingsBase
    {
        public enum Key { Count, Size, Weight, Name, Open, Fruit, Record, List, Array, Until, Draws }
        public SelectorForSettings? Early;
        /// <summary>
        /// Asking for the selector this early is reported as an error, which the constructor
        /// expects.
        /// </summary>
        protected override void InitializeInherit() => Early = GetSelector();
        protected override void ResetInherit()
        {
            foreach (var key in GetAllKeys<Key>())
                Delete(key);
        }
    }

    readonly SettingsShelf shelf;

    /// <summary>
    /// The test framework makes a new instance for each test, so each begins with its own scene and
    /// shelf. Exactly one error must have come from the early call, and it is removed so that tests
    /// can count their own.
    /// </summary>
    public SettingsTests()
    {
        shelf = OpenScene().GetSelector().GetSettings<SettingsShelf>();
        Assert.StartsWith("Selector can't be used", Assert.Single(Errors));
        Errors.Clear();
    }

    SettingsShelf NextScene()
    {
        var next = OpenScene().GetSelector().GetSettings<SettingsShelf>();
        Errors.Clear();
        // If the same object came back, a value could come from its memory and the tests would
        // prove nothing about storage.
        Assert.NotSame(shelf, next);
        return next;
    }

    static PrefsObject Prefs => PrefsObject.GetInstance();
    /// <summary>
    /// Joins name and key without a separator, as in "KAVRO.Old.SettingsShelfCount", and so reads
    /// the text itself and not what a shelf remembers.
    /// </summary>
    static string Stored(string key) => Prefs.GetPref("KAVRO.Old.SettingsShelf" + key, "nothing", true);

    [Fact]
    public void Values_come_back_in_the_next_scene_under_the_class_s_own_name()
    {
        shelf.SetPref(SettingsShelf.Key.Count, -250);
        shelf.SetPref(SettingsShelf.Key.Size, 0.1f);
        // The extra parts are joined to the key and a null adds nothing: "a", null, "b" gives
        // "Weightab", which the read with "a", "b" finds again.
        shelf.SetPref(SettingsShelf.Key.Weight, 1234567890.125, "a", null, "b");
        shelf.SetPref(SettingsShelf.Key.Name, "Ж\"|\\\n");
        shelf.SetPref(SettingsShelf.Key.Open, true);
        shelf.SetPref(SettingsShelf.Key.Fruit, Fruit.Plum);
        shelf.SetPref(SettingsShelf.Key.Record, new SettingsBase.Json().AddField(Fruit.Pear, "a \"b\" \\ c"));
        // True is stored as 1, an enumeration by its name, and a record as JSON with quotes and
        // backslashes escaped. Numbers use a point, whatever the fraction.
        Assert.Equal(["-250", "0.1", "1234567890.125", "1", "Plum", "{\"Pear\":\"a \\\"b\\\" \\\\ c\"}"],
            [Stored("Count"), Stored("Size"), Stored("Weightab"), Stored("Open"), Stored("Fruit"), Stored("Record")]);

        var next = NextScene();
        Assert.Equal(-250, next.GetPref(SettingsShelf.Key.Count, 0));
        Assert.Equal(0.1f, next.GetPref(SettingsShelf.Key.Size, 0f));
        Assert.Equal(1234567890.125, next.GetPref(SettingsShelf.Key.Weight, 0d, "a", "b"));
        Assert.Equal("Ж\"|\\\n", next.GetPref(SettingsShelf.Key.Name, ""));
        Assert.True(next.GetPref(SettingsShelf.Key.Open, false));
        Assert.Equal(Fruit.Plum, next.GetPref(SettingsShelf.Key.Fruit, Fruit.Apple));
        Assert.Equal("a \"b\" \\ c", next.GetPref<SettingsBase.Json>(SettingsShelf.Key.Record)!.GetField(Fruit.Pear, ""));
        // Count has just been read as -250, so the reset must clear the remembered value along
        // with the stored one for the default 7 to come out.
        next.Reset();
        Errors.Clear();
        Assert.False(next.IfHas(SettingsShelf.Key.Count));
        Assert.Equal(7, next.GetPref(SettingsShelf.Key.Count, 7));
    }

    [Fact]
    public void The_first_read_settles_a_missing_value_until_it_is_written()
    {
        // The first default, 5, is remembered and beats the later 7, but it is not stored: IfHas
        // stays false.
        Assert.Equal(5, shelf.GetPref(SettingsShelf.Key.Count, 5));
        Assert.Equal(5, shelf.GetPref(SettingsShelf.Key.Count, 7));
        Assert.False(shelf.IfHas(SettingsShelf.Key.Count));
        // Written behind the shelf's back. The shelf goes on saying 5 until ResetHash makes it
        // look at the store again, whereas its own SetPref takes effect at once.
        Prefs.SetPref("KAVRO.Old.SettingsShelfCount", 8, true);
        Assert.Equal(5, shelf.GetPref(SettingsShelf.Key.Count, 7));
        shelf.ResetHash();
        Assert.Equal(8, shelf.GetPref(SettingsShelf.Key.Count, 7));
        shelf.SetPref(SettingsShelf.Key.Count, 9);
        Assert.Equal(9, shelf.GetPref(SettingsShelf.Key.Count, 7));
    }

    /// <summary>
    /// Each text is tried as a value of all types: nothing at all, a number with a letter behind
    /// it, JSON that breaks off, and a decimal comma, which must not be read as a fraction.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("1.5x")]
    [InlineData("{\"Pear\":[1,")]
    [InlineData("0,5")]
    public void What_cannot_be_read_counts_as_missing(string text)
    {
        // Planted before the shelf has read anything, so no remembered value can hide the bad
        // text.
        foreach (var key in SettingsBase.GetAllKeys<SettingsShelf.Key>())
            Prefs.SetPref($"KAVRO.Old.SettingsShelf{key}", text, true);
        Assert.Equal(5, shelf.GetPref(SettingsShelf.Key.Count, 5));
        Assert.Equal(5f, shelf.GetPref(SettingsShelf.Key.Size, 5f));
        Assert.Equal(5d, shelf.GetPref(SettingsShelf.Key.Weight, 5d));
        Assert.True(shelf.GetPref(SettingsShelf.Key.Open, true));
        Assert.Equal(Fruit.Pear, shelf.GetPref(SettingsShelf.Key.Fruit, Fruit.Pear));
        Assert.Equal(0, shelf.GetPref(SettingsShelf.Key.Record, new SettingsBase.Json()).GetField(Fruit.Pear, 0));
        Assert.Empty(shelf.GetPrefListInt(SettingsShelf.Key.List));
        Assert.Empty(shelf.GetArray<string>(SettingsShelf.Key.Array));
        Assert.True(shelf.TimerLeftIfReady(SettingsShelf.Key.Until));
        // The history of earlier draws is unreadable too; the draw must still give a real member.
        Assert.Contains(shelf.GetRandomValueFromEnum(Fruit.Apple, SettingsShelf.Key.Draws, 1, null), Enum.GetValues<Fruit>());
    }

    [Fact]
    public void Lists_are_new_at_each_read_and_lose_only_what_is_broken()
    {
        // The suffix "x" keeps this list apart from the one stored below under the bare key.
        shelf.SetPrefListString(SettingsShelf.Key.List, ["Apple", "NoSuchFruit", "plum"], "x");
        Assert.Equal(["Apple", "NoSuchFruit", "plum"], shelf.GetPrefListString(SettingsShelf.Key.List, "x"));
        // As strings all three come back. As fruits the unknown name is left out, and "plum"
        // counts as Plum because case is ignored.
        Assert.Equal([Fruit.Apple, Fruit.Plum], shelf.GetPrefListEnum<Fruit>(SettingsShelf.Key.List, "x"));
        // Clearing the list that was handed out must not touch the remembered one, so the next
        // read still has three.
        shelf.GetPrefListString(SettingsShelf.Key.List, "x").Clear();
        Assert.Equal(3, shelf.GetPrefListString(SettingsShelf.Key.List, "x").Count);
        Assert.Equal("{\"list\":[\"Apple\",\"NoSuchFruit\",\"plum\"]}", Stored("Listx"));
        // Fractions are written with eight decimals. Read as whole numbers, 0.5 becomes 0 and 3
        // stays 3.
        shelf.SetPrefListFloat(SettingsShelf.Key.List, [0.5f, 3]);
        Assert.Equal("{\"list\":[0.50000000,3.00000000]}", Stored("List"));
        Assert.Equal([0, 3], shelf.GetPrefListInt(SettingsShelf.Key.List));
        Assert.Empty(shelf.GetPrefListInt(SettingsShelf.Key.Record));
    }

    [Fact]
    public void Arrays_are_refused_as_a_whole_when_an_element_is_too_long()
    {
        // 87 characters pass and 88 are refused, so the 255 of the message is not a count of the
        // characters handed in.
        shelf.SetArray(SettingsShelf.Key.Array, ["ab", new string('x', 87)]);
        Assert.Empty(Errors);
        shelf.SetArray(SettingsShelf.Key.Array, [new string('x', 88)]);
        Assert.StartsWith("Strings cannot be longer than 255 characters when setting ", Assert.Single(Errors));
        Errors.Clear();
        // The refused write leaves the former array in place, both in this shelf and in the store.
        Assert.Equal("ab", shelf.GetArray<string>(SettingsShelf.Key.Array)[0]);
        Assert.Equal("ab", NextScene().GetArray<string>(SettingsShelf.Key.Array)[0]);
        shelf.SetArray(SettingsShelf.Key.Array, [3, -4]);
        Assert.Equal([3, -4], NextScene().GetArray<int>(SettingsShelf.Key.Array));
    }

    // --- countdowns

    [Fact]
    public void A_countdown_runs_on_while_the_game_is_closed()
    {
        // A countdown that was never set is ready, yet does not exist; the two questions differ
        // only there.
        Assert.True(shelf.TimerLeftIfReady(SettingsShelf.Key.Until) && !shelf.TimerLeftIfExists(SettingsShelf.Key.Until));
        // The numbers are hours, minutes and seconds: 0, 1, 30 makes 90 seconds.
        shelf.TimerLeftSet(SettingsShelf.Key.Until, 0, 1, 30);
        Assert.Equal(90, shelf.TimerLeftGetInSeconds(SettingsShelf.Key.Until));
        Clock.Jump(TimeSpan.FromSeconds(89));
        // One second before the end nothing is earned. At the end the first item is there, and
        // each further step of 0, 1, 0, a minute, adds one: 1 at 90 seconds, 2 at 150.
        Assert.Equal((1, 0), (shelf.TimerLeftGetInSeconds(SettingsShelf.Key.Until), shelf.TimerLeftGetInItemsAddTimes(SettingsShelf.Key.Until, 0, 1, 0)));
        Clock.Jump(TimeSpan.FromSeconds(1));
        var next = NextScene();
        Assert.True(next.TimerLeftIfReady(SettingsShelf.Key.Until));
        Assert.Equal(1, next.TimerLeftGetInItemsAddTimes(SettingsShelf.Key.Until, 0, 1, 0));
        Clock.Jump(TimeSpan.FromSeconds(60));
        Assert.Equal(2, next.TimerLeftGetInItemsAddTimes(SettingsShelf.Key.Until, 0, 1, 0));
        // An hour is set and deleted at once, to show that deleting makes it ready without
        // waiting.
        next.TimerLeftSet(SettingsShelf.Key.Until, 1, 0, 0);
        next.TimerLeftDelete(SettingsShelf.Key.Until);
        Assert.True(next.TimerLeftIfReady(SettingsShelf.Key.Until));
    }

    [Fact]
    public void A_countdown_may_end_after_the_year_2038()
    {
        // Seconds counted from 1970 outgrow a signed 32-bit number in January 2038, so the end
        // time must be kept in something wider.
        Clock.Hold(new(2039, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        shelf.TimerLeftSet(SettingsShelf.Key.Until, 1, 0, 0);
        Assert.Equal(3600, NextScene().TimerLeftGetInSeconds(SettingsShelf.Key.Until));
    }

    // --- draws

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(0, 0)]
    [InlineData(9, 2)]
    public void Each_value_comes_once_in_a_cycle_and_none_of_the_newest_opens_the_next(int asked, int kept)
    {
        var draws = new List<Fruit>();
        for (var i = 0; i < 120; i++)
        {
            var next = shelf.GetRandomValueFromEnum(Fruit.Apple, SettingsShelf.Key.Draws, asked, null);
            Assert.DoesNotContain(next, draws.TakeLast(kept));
            draws.Add(next);
        }
        // Cutting into threes fits the cycles only because the shelf starts without a history; 120
        // draws are 40 cycles.
        Assert.All(draws.Chunk(3), cycle => Assert.Equal(3, cycle.Distinct().Count()));
        // The stored history has to stay short however many draws were made.
        Assert.InRange(Stored("Draws").Length, 1, 120);
    }

    /// <summary>
    /// With Pear excepted two fruits are left, and as the newest is barred they must alternate.
    /// When the whole basket is excepted, one of it comes all the same, with a warning.
    /// </summary>
    [Fact]
    public void An_excepted_value_comes_only_when_all_are()
    {
        Fruit[] basket = [Fruit.Plum, Fruit.Apple, Fruit.Pear];
        Fruit[] draws = [.. Enumerable.Range(0, 20).Select(_ => shelf.GetRandomValueFromEnumArray(basket, SettingsShelf.Key.Draws, 1, [Fruit.Pear]))];
        Assert.DoesNotContain(Fruit.Pear, draws);
        Assert.All(draws.Skip(1).Zip(draws), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.Contains(shelf.GetRandomValueFromEnumArray(basket, SettingsShelf.Key.Draws, 1, basket), basket);
        Assert.Equal(["randomIndex == startRandomIndex"], Warnings);
    }

    // --- the game's own

    [Fact]
    public void A_fresh_install_knows_nobody_and_asks_nobody()
    {
        var settings = OpenScene().GetSelector().GetSettings<SettingsGameEngineBase>();
        Assert.True(settings.IfFirstLaunch() && settings.IfUserSidEmpty() && !settings.IfRateUsApplyClicked());
        Assert.Equal(("", ""), (settings.GetUserId(), settings.GetUrlForParametersLoader()));
        settings.SetFirstLaunchAlreadyBeen(true);
        // The method says that the launch has been, but the stored flag says that it is the first,
        // so true is written as 0.
        Assert.Equal("0", Prefs.GetPref("KAVRO.GameFramework.Core.SettingsGameEngineBaseFirstLaunch", "", true));
        Assert.False(OpenScene().GetSelector().GetSettings<SettingsGameEngineBase>().IfFirstLaunch());
    }

    /// <summary>
    /// The attribute is looked for on the class itself and not on its bases, since settings classes
    /// that share a stated name would share their stored keys.
    /// </summary>
    [Fact]
    public void Every_stored_class_states_its_full_name()
    {
        var nameless = typeof(SettingsBase).Assembly.GetTypes()
            .Where(t => !t.IsAbstract && (t.IsSubclassOf(typeof(SettingsBase)) || t.IsSubclassOf(typeof(RepositoryBase))))
            .Where(t => !t.IsDefined(typeof(FullNameAttribute), false));
        Assert.Empty(nameless);
    }

    [Fact]
    public void A_long_keeps_every_digit()
    {
        // A double cannot hold this number exactly, so any detour through one would change the
        // digits.
        shelf.SetPref(SettingsShelf.Key.Until, long.MaxValue - 1);
        Assert.Equal(long.MaxValue - 1, NextScene().GetPref(SettingsShelf.Key.Until, 0L));
    }

    /// <summary>
    /// The second and third texts are valid JSON but not objects, so they too must give way to the
    /// default record. The control character then tests the escaping on the way out and in.
    /// </summary>
    [Theory]
    [InlineData("nonsense")]
    [InlineData("7")]
    [InlineData("[1]")]
    public void A_damaged_record_can_be_written_again(string stored)
    {
        shelf.SetPref(SettingsShelf.Key.Record, stored);
        var record = shelf.GetPref(SettingsShelf.Key.Record, new SettingsBase.Json());
        shelf.SetPref(SettingsShelf.Key.Record, record.AddField(Fruit.Pear, "\u0001"));
        Assert.Equal("\u0001", NextScene().GetPref(SettingsShelf.Key.Record, new SettingsBase.Json()).GetField(Fruit.Pear, ""));
    }

    /// <summary>
    /// 1 is the number of Pear, 99 belongs to no fruit, and the last is a list such as Enum.Parse
    /// accepts. All must be refused alike in a single value, in a list and in a record.
    /// </summary>
    [Theory]
    [InlineData("99")]
    [InlineData("1")]
    [InlineData("Pear, Plum")]
    public void Only_names_are_values_of_an_enumeration(string stored)
    {
        shelf.SetPref(SettingsShelf.Key.Fruit, stored);
        shelf.SetPrefListString(SettingsShelf.Key.List, [stored, "plum"]);
        Assert.Equal(Fruit.Apple, shelf.GetPref(SettingsShelf.Key.Fruit, Fruit.Apple));
        Assert.Equal([Fruit.Plum], shelf.GetPrefListEnum<Fruit>(SettingsShelf.Key.List));
        Assert.Equal(Fruit.Apple, new SettingsBase.Json().AddField(Fruit.Pear, stored).GetField(Fruit.Pear, Fruit.Apple));
    }
}
