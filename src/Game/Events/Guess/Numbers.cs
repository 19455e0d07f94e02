/*
 * Holds the tuning of the card game: waits and shuffle steps, which the module reads at the start
 * and after each right guess, and the event's level settings.
 */
namespace KAVRO.Events.Guess;

public static class Numbers
{
    public const float FirstShuffleSeconds = 1;
    public const float NextShuffleSeconds = 2;

    /// <summary>How fast the cards move, in how many steps, and what each right guess adds to both.</summary>
    public sealed record Shuffle(int moveSpeed, int moveSpeedAdd, float sortTimes, float sortTimesAdd, int blankCards);

    /// <summary>By level; the last is for all others.</summary>
    public static readonly Shuffle[] Shuffles =
    [
        new(700, 50, 3, 0.35f, blankCards: 2),
        new(700, 50, 3, 0.35f, blankCards: 3),
        new(900, 75, 4, 0.4f, blankCards: 3),
        new(900, 75, 4, 0.4f, blankCards: 4),
        new(900, 100, 4, 0.5f, blankCards: 4),
        new(900, 100, 4, 0.5f, blankCards: 5),
        new(1050, 125, 4, 0.6f, blankCards: 5),
        new(900, 50, 4, 0.35f, blankCards: 4),
    ];

    /// <summary>
    /// A round won at the first tap gives blankCards + 1 points, 3 in the first row of Shuffles and
    /// 4 in the second, so a change of blankCards alters how fast points come in.
    /// </summary>
    public static readonly SettingsEventEntity Event = new(TEvent.Guess, showLevel: 4,
    [
        new(openLevel: 0, time: 60, [8, 17, 25]),
        new(openLevel: 0, time: 60, [10, 21, 31]),
        new(openLevel: 0, time: 60, [9, 18, 27]),
        new(openLevel: 0, time: 60, [11, 22, 33]),
        new(openLevel: 0, time: 60, [10, 21, 31]),
        new(openLevel: 0, time: 60, [11, 23, 35]),
        new(openLevel: 0, time: 60, [11, 23, 35]),
        new(openLevel: 0, time: 60, [11, 22, 33]),
    ]);
}
