/*
 * Keeps the colouring game's points for a right area and its settings by level.
 */
namespace KAVRO.Events.Coloring;

public static class Numbers
{
    public const int AreaPoints = 3;

    /// <summary>
    /// The bracketed numbers are all multiples of AreaPoints, such as 63 = 21 × 3.
    /// </summary>
    public static readonly SettingsEventEntity Event = new(TEvent.Coloring, showLevel: 4,
    [
        new(openLevel: 0, time: 75, [30, 63, 93]),
        new(openLevel: 0, time: 75, [30, 63, 96]),
        new(openLevel: 0, time: 75, [33, 66, 99]),
        new(openLevel: 0, time: 75, [33, 66, 99]),
        new(openLevel: 0, time: 75, [33, 69, 102]),
        new(openLevel: 0, time: 75, [33, 69, 102]),
        new(openLevel: 0, time: 75, [33, 66, 99]),
    ]);
}
