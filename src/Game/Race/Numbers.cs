namespace KAVRO.Race;

/// <summary>The kinds of race, and what a race pays.</summary>
public static class Numbers
{
    /// <summary>The short race is open from the start, because its task can come early.</summary>
    public static readonly SettingsOnlineEntity[] Onlines =
    [
        new(TOnline.Run1, Palette.Violet.Bottom, showLevel: 1, [new(openLevel: 1)]),
        new(TOnline.Run2, Palette.Orange.Bottom, showLevel: 8, [new(openLevel: 8)]),
    ];

    /// <summary>One draw of coins: the last gets one, the second two, the winner three.</summary>
    public const int CoinsLeast = 7;
    public const int CoinsMost = 11;

    public static float TrackLength(TOnline tOnline) => tOnline == TOnline.Run1 ? 125 : 210;

    public static int BestStardust(TOnline tOnline) => tOnline == TOnline.Run1 ? 2 : 3;
}
