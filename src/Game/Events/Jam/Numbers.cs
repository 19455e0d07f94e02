/*
 * Holds the figures that set the pace and the pay of the jam game, read by its module.
 */
namespace KAVRO.Events.Jam;

public static class Numbers
{
    public const int BerryPoints = 2;

    /// <summary>For the berry that fills a jar.</summary>
    public const int JarPoints = 10;

    public const int FirstBerries = 4;
    public const int LargestBatch = 3;
    public const float ShortestBatchSeconds = 0.5f;
    public const float LongestBatchSeconds = 1.5f;
    public const float ShortestBerrySeconds = 5;
    public const float LongestBerrySeconds = 7;

    /// <summary>So often another jar may come: the likelier, the fewer there are.</summary>
    public const float FirstJarSeconds = 10;
    /// <summary>
    /// Seconds from one roll for a jar to the next, whether or not the roll brings one.
    /// </summary>
    public const float JarSeconds = 3;
    /// <summary>
    /// Indexed by the number of jars now in the row: 100 with none, 60 with one, 35 with two.
    /// Another entry would allow a longer row.
    /// </summary>
    public static readonly int[] NewJarPercents = [100, 60, 35];

    public static readonly SettingsEventEntity Event = new(TEvent.Jam, showLevel: 4,
    [
        new(openLevel: 0, time: 60, [50, 110, 162]),
        new(openLevel: 0, time: 60, [54, 114, 166]),
        new(openLevel: 0, time: 60, [58, 118, 170]),
        new(openLevel: 0, time: 60, [62, 122, 174]),
        new(openLevel: 0, time: 60, [66, 126, 180]),
    ]);
}
