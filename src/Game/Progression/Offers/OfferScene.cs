namespace KAVRO.Progression;

/// <summary>What a player may buy from: more coins, more gems and the moneybox open over it.</summary>
public interface IOfferScene
{
    /// <summary>What analytics calls it.</summary>
    /// <param name="wish">What the player couldn't pay for, if the place shall say it.</param>
    string GetOffersPlace(string wish = "");

    /// <summary>Opens the offer in the place of all around it, which returns when the offer is closed.</summary>
    /// <param name="onClose">Instead of that return.</param>
    T OpenOffer<T>(Action? onClose) where T : PanelOffer;
}

public static class OfferScene
{
    /// <param name="openPlace">How the player got here, from place to place.</param>
    public static void CreatePanelCoinsMore(
        this IOfferScene scene, TAnalyticsOpenPlace[] openPlace, Action? onClose = null, string analyticsPrefix = "")
    {
        var panel = scene.OpenOffer<PanelCoinsMore>(onClose);
        panel.SendAnalyticsOpenEvent(openPlace, scene.GetOffersPlace(analyticsPrefix));
        panel.OnActionGemsMore += place => scene.OpenGemsOver(panel, [.. openPlace, place]);
    }

    public static void CreatePanelMoneybox(this IOfferScene scene, TAnalyticsOpenPlace[] openPlace, Action? onClose = null)
    {
        var panel = scene.OpenOffer<PanelMoneybox>(onClose);
        panel.SendAnalyticsOpenEvent(openPlace, scene.GetOffersPlace());
        panel.OnActionGemsMore += place => scene.OpenGemsOver(panel, [.. openPlace, place]);
    }

    public static void CreatePanelGemsMore(this IOfferScene scene, TAnalyticsOpenPlace[] openPlace, Action? onClose = null) =>
        scene.OpenOffer<PanelGemsMore>(onClose).SendAnalyticsOpenEvent(openPlace, scene.GetOffersPlace());

    static void OpenGemsOver(this IOfferScene scene, PanelOffer panel, TAnalyticsOpenPlace[] openPlace)
    {
        panel.Disable();
        scene.CreatePanelGemsMore(openPlace, panel.Enable);
    }

    /// <summary>Opens and sells what the player asks for on the scene's level bar.</summary>
    /// <param name="seller">What analytics calls the scene when gems are spent on stars.</param>
    public static void ServeLevelBar(this IOfferScene scene, PanelLevel panelLevel, string seller)
    {
        panelLevel.OnActionCoinsMore += place => scene.CreatePanelCoinsMore([place]);
        panelLevel.OnActionGemsMore += place => scene.CreatePanelGemsMore([place]);
        panelLevel.OnActionMoneybox += place => scene.CreatePanelMoneybox([place]);
        panelLevel.OnActionBuyStars += () =>
        {
            if (!StarsPack.Buy(panelLevel, seller))
                scene.CreatePanelGemsMore([TAnalyticsOpenPlace.PanelLevel_NotEnough_BuyStars]);
        };
    }
}
