namespace KAVRO.Events;

static class EventChance
{
    /// <summary>Goes once round the numbers below the count, from one drawn by chance, and gives the first that fits.</summary>
    public static int? FindFrom(int count, Predicate<int> fits)
    {
        var start = Chance.Int(count);
        for (var i = 0; i < count; i++)
            if (fits((start + i) % count))
                return (start + i) % count;
        return null;
    }
}
