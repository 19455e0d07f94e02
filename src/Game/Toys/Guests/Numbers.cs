namespace KAVRO.Toys;

// the kinds of visit, and what a host's chests hold
partial class Numbers
{
    /// <summary>Open from the start, because its task can come early.</summary>
    public static readonly SettingsGuestsEntity[] Guests =
    [
        new(TGuests.Default, Palette.Go.Bottom, showLevel: 1, [new(openLevel: 1)]),
    ];

    public const int ChestCoinsLeast = 30;
    public const int ChestCoinsMost = 59;

    /// <summary>So many of so many chests hold a thing for the toys instead.</summary>
    public const int ChestsWithItem = 50;
    public const int ChestsInAll = 101;
}
