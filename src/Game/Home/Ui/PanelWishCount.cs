/*
 * Once a second the label is refreshed from the items' settings: the count while it is above zero,
 * otherwise the time until one is restored. Build makes the panel inactive and is registered when
 * the module loads.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Home.Ui;

/// <summary>How many wishes the pet still has, or how long until the next.</summary>
public sealed class PanelWishCount() : PanelAtEdge(-145, HideX)
{
    const float HideX = 200;

    readonly KAVRO_Timer updateViewHeaderDelayTimer = new();
    [Set] UiText lableQuestCount;
    SettingsItems settingsItems;
    int shown = -1;

    protected override void InitializeInherit() => settingsItems = GetSelector().GetSettings<SettingsItems>();

    protected override void FixedUpdateInherit()
    {
        if (!updateViewHeaderDelayTimer.IfReady())
            return;
        updateViewHeaderDelayTimer.Wait(1);
        var count = settingsItems.GetItem(TItem.QuestsCanComplete);
        // The text is written only on a change. As shown also takes the value 0, a count that
        // comes back replaces the clock: 1, 0, 1 writes "1" twice.
        if (count > 0 && count != shown)
            lableQuestCount.Text = $"{count}";
        shown = count;
        // With no seconds left the label keeps its last text until a count arrives.
        if (count <= 0 && settingsItems.RestoreItemGetSecondsLeft(TItem.QuestsCanComplete) is > 0 and var seconds)
            lableQuestCount.Text = seconds.ToClock();
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelWishCount Build()
    {
        var panel = new PanelWishCount();
        new UiRect("PanelWishCount", HideX, HudPlaces.WishCountY, 200, 64)
        {
            panel,
            new UiRect("Track", 26, 0, 170, 58) { new UiImage(Plates.Gauge((Palette.Outline, Palette.Ear))) },
            new UiSign(Signs.Wish, -56, 0, 104),
            new UiRect(panel.lableQuestCount = new("", 42), 48, 1, 100, 56),
        }.Anchor(1, 0).Object.Active = false;
        return panel;
    }
}
