/*
 * Checks that the star total of a race is counted anew from the levels before the opened one, and
 * that a negative count takes nothing away.
 */
using KAVRO.Play;
using KAVRO.Race;

namespace KAVRO.Tests.Progression;

public class StoredStarsTests : WorldTest
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 4)]
    [InlineData(2, 6)]
    [InlineData(int.MaxValue, 6)]
    public void A_total_counts_the_levels_before_the_opened_one_whatever_a_save_claims(int opened, int total)
    {
        var races = Saved.WithoutScene().GetSettings<SettingsOnline>();
        races.SetStarsOpenedCountForLevel(TOnline.Run1, 0, 4);
        races.SetStarsOpenedCountForLevel(TOnline.Run1, 1, 2);
        races.SetStarsOpenedCountForLevel(TOnline.Run1, 2, -5);
        races.SetLastOpenedLevel(TOnline.Run1, opened);

        races.UpdateStarsOpenedCountForOnline(TOnline.Run1);

        // With 2 opened it is 4 + 2 = 6. With int.MaxValue the -5 of level 2 is reached too and
        // must not lower the 6.
        Assert.Equal(total, races.GetStarsOpenedCountForOnline([TOnline.Run1]));
    }
}
