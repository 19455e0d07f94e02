namespace KAVRO.Progression;

/// <summary>How the moneybox fills; its gems are items like any other.</summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsMoneybox")]
public sealed class SettingsMoneybox : SettingsBase
{
    readonly int forceOpenMoneyboxIfNeedToAddMoreThan = Numbers.MoneyboxOpensAt;
    readonly int[] imageShowPercent = Numbers.MoneyboxPictures;
    readonly int[] gemsMarkValue = Numbers.MoneyboxMarks;

    /// <summary>From so many waiting gems on, the home opens the moneybox by itself.</summary>
    public int GetForceOpenMoneyboxIfNeedToAddMoreThan() => forceOpenMoneyboxIfNeedToAddMoreThan;

    public int[] GetGemsMarkValues() => gemsMarkValue;
    public int GetGemsMinValue() => gemsMarkValue[0];
    public int GetGemsMaxValue() => gemsMarkValue[^1];

    /// <summary>From the first mark on it can be emptied; at the last it takes no more.</summary>
    public bool IfReady(int moneyboxGems) => moneyboxGems >= GetGemsMinValue();
    public bool IfFull(int moneyboxGems) => moneyboxGems >= GetGemsMaxValue();

    public int GetFillPercent(int moneyboxGems) => (int)(moneyboxGems / (float)GetGemsMaxValue() * 100);

    public int GetImageIndex(int moneyboxGems) =>
        Math.Max(0, Array.FindLastIndex(imageShowPercent, percent => GetFillPercent(moneyboxGems) >= percent));
}
