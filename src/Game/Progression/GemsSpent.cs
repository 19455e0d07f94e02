/*
 * Sends one analytics event for a gem purchase, with its place, price and item.
 */
using KAVRO.Services;

namespace KAVRO.Progression;

public static class GemsSpent
{
    /// <summary>Tells analytics of a purchase.</summary>
    public static void Report(string place, int price, string item) =>
        ManagerAnalytic.Send(TAnalytics.gems_spend, ("Place", place), ("Spend", price), ("Item", item));
}
