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
    public const float JarSeconds = 3;
    public static readonly int[] NewJarPercents = [100, 60, 35];

    public static readonly SettingsEventEntity Event = new(TEvent.Jam, showLevel: 4,
    [
        new(openLevel: 0, time: 60, [24, 56, 90]),
        new(openLevel: 0, time: 60, [26, 60, 95]),
        new(openLevel: 0, time: 60, [28, 64, 100]),
        new(openLevel: 0, time: 60, [30, 68, 105]),
        new(openLevel: 0, time: 60, [32, 72, 110]),
    ]);
}
