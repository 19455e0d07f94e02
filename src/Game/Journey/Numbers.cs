using static KAVRO.Journey.TJourneyBackground;

namespace KAVRO.Journey;

/// <summary>The journeys' levels, and what a chest pays.</summary>
public static class Numbers
{
    /// <summary>The walk is taken once, at the first start: no task may ask for it.</summary>
    const int Never = 9999;

    /// <summary>No island gives a star on arrival, and each gives three within one full store of steps.</summary>
    public static readonly SettingsJourneyEntity[] Journeys =
    [
        new(TJourney.Journey1, showLevel: 1,
        [
            new(openLevel: 1, Bakcground1, playerTileSidDefault: 36) { points = [28, 33, 38] },
            new(openLevel: 3, Bakcground1, playerTileSidDefault: 12) { points = [18, 33, 48] },
            new(openLevel: 6, Bakcground2, playerTileSidDefault: 1) { points = [11, 20, 29] },
            new(openLevel: 10, Bakcground4, playerTileSidDefault: 21) { points = [7, 13, 19] },
            new(openLevel: 15, Bakcground8, playerTileSidDefault: 154) { points = [9, 18, 26] },
        ]),
        new(TJourney.Journey2, showLevel: Never, [new(openLevel: 1, Bakcground1, playerTileSidDefault: 1)]),
    ];

    public const int CoinsLeast = 5;
    public const int CoinsMost = 19;
}
