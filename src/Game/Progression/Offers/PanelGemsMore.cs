/*
 * Gives gems for a watched sponsor break and shows the balance in one counter. Build creates the
 * controls and stores them in the fields, InitializeInherit then fills in the amount and ties the
 * reward to the button. The reward goes to the item settings, whose change event moves the
 * counter.
 */
using System.Runtime.CompilerServices;
using KAVRO.Services;

namespace KAVRO.Progression;

/// <summary>Gems for a sponsor break.</summary>
public sealed class PanelGemsMore : PanelOffer
{
    [Set] ButtonItem buttonGems;
    [Set] ButtonAd pack1Button;
    [Set] UiText pack1GemsLabel1;
    [Set] UiText pack1GemsLabel2;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelGemsMore Build()
    {
        var panel = new PanelGemsMore();
        // Later children are meant to cover earlier ones, so the slot comes first, then the rays,
        // and the gem pile after both.
        Frame(panel, 60, new UiBoard("Board", 0, 0, 820, 900, "More gems", Palette.Blue, panel.buttonClose = new())
        {
            ButtonItem.Counter(panel.buttonGems = new(TItem.Gems), 0, 300, 320, 96),
            new UiRect("Pack", 0, 25, 700, 380) { new UiImage(Plates.Slot(Palette.Blue)) },
            new UiRect("Rays", -140, 25, 400, 400) { new UiImage(Signs.Rays) },
            new UiSign(Signs.Large(Signs.GemPile, 340), -140, 25, 340),
            new UiRect("Plus", 125, 30, 100, 150) { new UiText("+", 112) },
            ThickNumber(panel.pack1GemsLabel1 = new(), panel.pack1GemsLabel2 = new(), 200, 30),
            ButtonAd.Button(panel.pack1Button = new(), 0, -290, 380, 170),
        });
        return panel;
    }

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var pack1 = GetSelector().GetSettings<SettingsPrices>().GetPackForAds(SettingsPrices.PackForAdsType.Gems1)!;
        buttonGems.ActivateAutoUpdate(settingsItems, managerEffects, this);
        pack1GemsLabel1.Text = pack1GemsLabel2.Text = pack1.addAmount.ToString();
        // Runs when the break has finished. A gain of 8 sends 8 / 3 = 2 gems flying to the
        // counter.
        pack1Button.Offer(SettingsAd.ShowAdAction.PanelGemsMore_AddGems,
            () => settingsItems.AddItem(TItem.Gems, pack1.addAmount));
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        ManagerMusic.Play(MusicType.WindowOpen);
        // Sets the amount without animation, which also catches up on changes the counter ignored
        // while the panel was disabled.
        buttonGems.UpdateViewItems(settingsItems);
    }

    public void SendAnalyticsOpenEvent(TAnalyticsOpenPlace[] openPlace, string prefix) =>
        SendAnalyticsOpenEvent(TAnalytics.panel_gems_more_open, openPlace, prefix);
}
