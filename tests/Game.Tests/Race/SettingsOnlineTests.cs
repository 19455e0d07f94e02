/*
 * Tests from which level the long race, Run2, can be drawn and how many stars are then on offer.
 */
using KAVRO.Race;

namespace KAVRO.Tests.Race;

public class SettingsOnlineTests : RaceTest
{
    /// <summary>
    /// Level 7 offers 3 stars for Run1 alone; at level 8 Run2 adds another 3, which makes 6.
    /// </summary>
    [Theory]
    [InlineData(0, 0, TOnline.Run1)]
    [InlineData(7, 3, TOnline.Run1)]
    [InlineData(8, 6, TOnline.Run1, TOnline.Run2)]
    public void The_long_race_opens_at_level_eight(int level, int starsAvailable, params TOnline[] drawn)
    {
        var settings = Saved<SettingsOnline>();
        Assert.Equal(TOnline.Run1, settings.GetLastPlayedOnline());
        Assert.Equal(drawn, Enumerable.Range(0, 40).Select(_ => settings.GetRandomOnline(level)).Distinct().Order());
        Assert.Equal(starsAvailable, settings.GetStarsAvailableCountForOnline(level, [TOnline.Run1, TOnline.Run2]));
    }
}
