namespace KAVRO.Progression;

/// <summary>Experience for gems, as the level bar offers it in any scene.</summary>
public static class StarsPack
{
    const float FlightInterval = 0.25f;

    /// <param name="place">What analytics calls the scene.</param>
    /// <returns>False, with nothing spent, when there are too few gems.</returns>
    public static bool Buy(PanelLevel panelLevel, string place)
    {
        var selector = panelLevel.GetSelector();
        var items = selector.GetSettings<SettingsItems>();
        var pack = selector.GetSettings<SettingsPrices>().GetPackForGems(SettingsPrices.PackForGemsType.StarsAdditional1)!;
        if (!items.IfEnough(TItem.Gems, pack.price))
            return false;
        items.SpendItem(TItem.Gems, pack.price);
        selector.GetSettings<SettingsLevel>().AddExp(pack.addAmount, isAddMoneyboxGems: true);
        for (var i = 0; i < pack.addAmount; i++)
            panelLevel.ActionAddExp(i * FlightInterval);
        GemsSpent.Report(place, pack.price, $"{pack.type}");
        return true;
    }
}
