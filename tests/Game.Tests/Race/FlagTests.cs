/*
 * Tests how the player's country flag is found and chosen. Each test opens a home scene, takes the
 * flag settings from it, feeds them a lookup answer, a choice or both, and reads back two codes:
 * the country's own and the selected one. A real choice wins over the country that was looked up,
 * while the blank flag counts as no choice.
 */
using KAVRO.Framework;
using KAVRO.Race;
using KAVRO.Tests.Home;
using KAVRO.Workshop;

namespace KAVRO.Tests.Race;

public class FlagTests : HomeTest
{
    static SettingsFlag Store()
    {
        // Open hands its stores to the callback before it returns, so the variable is set by the
        // time it is read.
        SettingsFlag? store = null;
        Open(before: stores => store = stores.GetSettings<SettingsFlag>());
        return store!;
    }

    [Fact]
    public void Every_country_has_a_name_and_a_flag_and_the_choice_fills_its_columns()
    {
        var store = Store();
        Assert.Equal(242, Flags.All.Length);
        // Case does not matter, xk and _KOSOVO give the same country, and a code without a flag
        // gives an empty name.
        Assert.Equal(
            ["United States", "United States", "Kosovo", "Kosovo", "", "", ""],
            ((string[])["us", "US", "xk", "_KOSOVO", "AX", "_Unknown", "../us"]).Select(store.GetCountryName));
        Assert.Equal(34, SettingsFlag.RivalsCodes.Count(code => Flags.Find(code) != null));
        Assert.Equal(0, new RepositoryPanelFlagSelect().GetFlags().Length % 3);
    }

    /// <summary>
    /// AX has two letters but no flag: own is then _Unknown, while selected still hands back AX.
    /// </summary>
    [Theory]
    [InlineData("""{"country_code":"DE"}""", null, "DE", "DE")]
    [InlineData("""{"country_code":"DE"}""", "br", "DE", "br")]
    [InlineData("""{"country_code":"DE"}""", "_Unknown", "DE", "DE")]
    [InlineData("""{"country_code":"AX"}""", null, "_Unknown", "AX")]
    [InlineData("""{"country_code":""}""", null, "_Unknown", "_Unknown")]
    [InlineData("""{"country_code":".."}""", null, "_Unknown", "_Unknown")]
    [InlineData("""{"country_code":"_kosovo"}""", null, "_Unknown", "_Unknown")]
    [InlineData("""{"country_code":49}""", null, "_Unknown", "_Unknown")]
    [InlineData("[1]", null, "_Unknown", "_Unknown")]
    [InlineData("<html>", "br", "_Unknown", "br")]
    public void Only_two_letters_count_and_a_chosen_flag_stays(string answer, string? chosen, string own, string selected)
    {
        var store = Store();
        if (chosen != null)
            store.SetSelectedFlagCode(chosen);
        store.TakeLookupAnswer(answer);
        Assert.Equal((own, selected), (store.GetDefaultFlagCode(), store.GetSelectedFlagCode()));
    }

    /// <summary>The country may be found while the choice is open and still shows the blank flag as the player's own.</summary>
    [Fact]
    public void A_blank_flag_that_is_chosen_gives_way_to_the_own_country()
    {
        var store = Store();
        store.TakeLookupAnswer("""{"country_code":"DE"}""");
        store.SetSelectedFlagCode(SettingsFlag.Unknown);
        Assert.Equal("DE", store.GetSelectedFlagCode());
    }
}
