using KAVRO.Services;

namespace KAVRO.Progression;

public static class GemsSpent
{
    /// <summary>Tells analytics of a purchase. Whatever goes wrong with that, the purchase stands.</summary>
    public static void Report(string place, int price, string item) => Log.Guard(() =>
        GameEngineBase.GetManagerGlobal<ManagerAnalytic>()?.SendEvent(
            TAnalytics.gems_spend, ("Place", place), ("Spend", price), ("Item", item)));
}
