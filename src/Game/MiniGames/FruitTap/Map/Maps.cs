/*
 * Defines the levels as pairs of a layout and one or more streams of fruit. MapBase.OfLevel
 * creates one of the map classes, which takes a shared, static Layout and gets new SpawnProperties
 * from Calm or Quick, because those keep timers and a carried rest of their own. The numbers in a
 * rule are sids, so they must exist in the layout that the map names.
 */
using KAVRO.Journey;
using static KAVRO.MiniGames.FruitTap.MapBase;
using static KAVRO.MiniGames.FruitTap.Maps;

namespace KAVRO.MiniGames.FruitTap;

// a rule: from which trees, to which trees, fruits a second, tomatoes in a hundred

public sealed class Map0() : MapBase(Corner, Calm([4, 5, 6, 7], [0, 1, 2], 1.75f, 0));

public sealed class Map1() : MapBase(Fan, Calm([0, 1, 2], [4, 5, 6, 7], 1.75f, 0));

/// <summary>
/// Tree 0 is the only target, so all fruit ends in the middle.
/// </summary>
public sealed class Map2() : MapBase(Middle, Calm([4, 5, 6, 7], [0], 1.75f, 0));

public sealed class Map3() : MapBase(Middle, Calm([4, 5, 6, 7], [0], 1.75f, 10));

public sealed class Map4() : MapBase(Rows, Calm([4, 5, 6, 7], [0, 1, 2], 1.75f, 15));

public sealed class Map5() : MapBase(Fan, Calm([0, 1, 2], [4, 5, 6, 7], 1.75f, 15));

/// <summary>
/// Three streams with timers of their own, together 2.25 fruits a second. At 0.75 a batch, the rest
/// carries over: 0, 1, 1, 1 fruits, then again.
/// </summary>
public sealed class Map6() : MapBase(Stairs,
    Calm([0], [2, 3], 0.75f, 7),
    Calm([1], [2], 0.75f, 7),
    Calm([2], [1, 3], 0.75f, 7));

public sealed class Map7() : MapBase(Sides,
    Quick([0], [3, 4, 5], 0.65f, 15),
    Quick([1], [3, 4, 5], 0.65f, 15),
    Quick([2], [3, 4, 5], 0.65f, 15));

/// <summary>
/// Streams run both ways here, six at 0.45, together 2.7 a second.
/// </summary>
public sealed class Map8() : MapBase(Sides,
    Quick([0], [3, 4, 5], 0.45f, 15),
    Quick([1], [3, 4, 5], 0.45f, 15),
    Quick([2], [3, 4, 5], 0.45f, 15),
    Quick([3], [0, 1, 2], 0.45f, 15),
    Quick([4], [0, 1, 2], 0.45f, 15),
    Quick([5], [0, 1, 2], 0.45f, 15));

/// <summary>What the maps are put together from. The screen ends 3.1 to the sides of the middle, and 5.5 above.</summary>
static class Maps
{
    /// <summary>
    /// These two rows must stay above the layouts: static fields are set in the order of the text,
    /// and a layout would otherwise spread a null array.
    /// </summary>
    static readonly MapObstacle[] bottomRow = [Tree(0, -1.8f, -4.8f), Tree(1, 0, -4.8f), Tree(2, 1.8f, -4.8f)];
    static readonly MapObstacle[] around = [Tree(4, -5.5f, 1), Tree(5, 5.5f, 1), Tree(6, 1, 7), Tree(7, -1, 7)];

    public static readonly Layout Corner = new(new(265, 560),
        [.. bottomRow, Tree(4, 5, 7), Tree(5, 6, 3), Tree(6, 1.5f, 7), Tree(7, 3, 7)]);

    public static readonly Layout Fan = new(new(250, 740), [.. bottomRow, .. around]);
    public static readonly Layout Middle = new(new(255, 390), [Tree(0, 0, -0.5f), .. around]);

    public static readonly Layout Rows = new(new(215, 560),
        [.. bottomRow, Tree(4, -3, 7), Tree(5, -1, 7), Tree(6, 1, 7), Tree(7, 3, 7)]);

    public static readonly Layout Stairs = new(new(190, 300),
        [Tree(0, -1.8f, -4.8f), Tree(1, 1.8f, -2.4f), Tree(2, -1.8f, 0), Tree(3, 1.8f, 2.4f)]);

    /// <summary>
    /// At 5.8 to either side these trees stand beyond the screen's edge at 3.1, so fruit comes in
    /// from out of sight.
    /// </summary>
    public static readonly Layout Sides = new(new(265, 220),
    [
        Tree(0, -5.8f, 2.5f), Tree(1, -5.8f, 0), Tree(2, -5.8f, -2.5f),
        Tree(3, 5.8f, 2.5f), Tree(4, 5.8f, 0), Tree(5, 5.8f, -2.5f),
    ]);

    static MapObstacle Tree(int sid, float x, float y) => new(sid, new(x, y, 0), TJourneyMapTileObstacle.Tree, index: -1);

    public static SpawnProperties Calm(int[] from, int[] to, float amount, int tomatoes) => new(from, to, amount, tomatoes);

    /// <summary>
    /// Half as fast again as the default 2 to 4, with twice the time between bends.
    /// </summary>
    public static SpawnProperties Quick(int[] from, int[] to, float amount, int tomatoes) => new(from, to, amount, tomatoes)
    {
        moveSpeedMin = 3,
        moveSpeedMax = 6,
        waveringStrengthMin = 2,
        waveringStrengthMax = 4,
    };
}
