namespace KAVRO.Journey;

/// <summary>
/// A map that is written out, a row to a line. A dot is an empty cell. A tile is its ground's letter and sprite, then
/// perhaps those of what stands on it; the letters count through <see cref="TJourneyMapTile"/> from A and through
/// <see cref="TJourneyMapTileObstacle"/> from a. So E1m5 is grass 1 with tree 5, a0 a chest and b0 a gift.
/// </summary>
public abstract class JourneyMapGrid : JourneyMapConstructorBase
{
    protected JourneyMapGrid(string grid) => map =
    [
        .. grid.Split('\n').SelectMany(row => row
            .Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(Read)
            .Append(T().SetRowEnd())),
    ];

    MapTile? Read(string cell) => cell switch
    {
        "." => null,
        [var ground, var look] => T(ground - 'A' + 1, 0, look - '0', 0),
        [var ground, var look, var thing, var shape] => T(ground - 'A' + 1, thing - 'a' + 1, look - '0', shape - '0'),
        _ => throw new FormatException($"{GetType().Name}: \"{cell}\" is no cell"),
    };
}
