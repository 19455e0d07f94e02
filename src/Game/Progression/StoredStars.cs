namespace KAVRO.Progression;

/// <summary>The stars won in each level of one kind of game, event, journey, race or visit. Stored as {"0": 3, "1": 2}.</summary>
/// <param name="most">Of one level: a damaged save may claim any number.</param>
public sealed class StoredStars(SettingsBase store, Enum key, Enum kind, int most = StoredStars.InLevel)
{
    /// <summary>As many as a level has to win; only races bring more with each win.</summary>
    public const int InLevel = 3;

    /// <summary>With each level a host is so many percent less likely to have come further.</summary>
    const int HostGivesUpPercent = 4;

    /// <summary>In a guest's home chance says how far the host has come.</summary>
    public static bool DrawReachedByHost(int level) => Chance.Int(100) > HostGivesUpPercent * level;

    SettingsBase.Json Read() => store.GetPref<SettingsBase.Json>(key, new(), $"{kind}");
    int Count(JsonNode? stars) => Math.Clamp((int)(stars?.Number ?? 0), 0, most);

    public int Sum(int[] levels)
    {
        var stars = Read().GetJsonObject();
        return levels.Sum(level => Count(stars[$"{level}"]));
    }

    /// <summary>Of all levels before that one, which may be any number too.</summary>
    public int SumBefore(int firstLeftOut) => Read().GetJsonObject().Fields
        .Where(field => int.TryParse(field.Key, out var level) && level >= 0 && level < firstLeftOut)
        .Sum(field => Count(field.Value));

    public void Set(int level, int starsCount)
    {
        var stars = Read();
        stars.GetJsonObject()[$"{level}"] = JsonNode.Of(starsCount);
        store.SetPref(key, stars, $"{kind}");
    }
}
