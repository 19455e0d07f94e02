namespace KAVRO.Progression;

/// <summary>What a countdown reads, such as "1:05". The usual ones are made once, so that its ticking leaves no garbage.</summary>
public static class ClockTexts
{
    const int KeptSeconds = 300;

    static readonly string[] kept = [.. Enumerable.Range(0, KeptSeconds).Select(Make)];

    public static string Of(int seconds) => seconds < KeptSeconds ? kept[seconds] : Make(seconds);

    static string Make(int seconds) => $"{seconds / 60}:{seconds % 60:00}";
}
