/*
 * Shows the found and total numbers of chests and gifts, read from the journey settings whenever
 * UpdateInfo is called. A find must therefore be stored before the call.
 */
namespace KAVRO.Journey;

/// <summary>How many of the island's chests and gifts have been found.</summary>
public sealed class PanelJourneySecrets() : PanelAtEdge(shownX: 0, HideX)
{
    const float HideX = -420;

    [Set] UiText chests;
    [Set] UiText gifts;

    public static UiRect Build()
    {
        var panel = new PanelJourneySecrets();
        return new UiRect(nameof(PanelJourneySecrets), HideX, 0, 0, 0)
        {
            panel,
            new UiSecretCount(Treasures.ChestIcon, panel.chests = UiLabel.Ink("", 48), 114, 316),
            new UiSecretCount(Treasures.GiftIcon, panel.gifts = UiLabel.Ink("", 48), 314, 316),
        }.Anchor(0, 0);
    }

    public void UpdateInfo(TJourney tJourney, int level)
    {
        var found = GetSelector().GetSettings<SettingsJourney>().GetSecretsFound(tJourney, level);
        Show(chests, $"{found.Chests}/{found.AllChests}");
        Show(gifts, $"{found.Gifts}/{found.AllGifts}");
    }

    static void Show(UiText count, string text)
    {
        // The empty text from Build marks the first filling, which passes quietly. Going from 0/3
        // to 1/3 makes the counter wobble, while an unchanged text does nothing.
        if (count.Text != "" && count.Text != text)
            count.Node.Parent?.Object.GetOrAdd<ModifierScaleChangeJelly>().ActivateAttractAttentionOnce(2);
        count.Text = text;
    }
}
