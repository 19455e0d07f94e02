using System.Runtime.CompilerServices;

namespace KAVRO.Home.Ui;

/// <summary>How many wishes the pet still has, or how long until the next.</summary>
public sealed class PanelWishCount() : PanelAtEdge(-145, HideX)
{
    const float HideX = 200;

    readonly KAVRO_Timer updateViewHeaderDelayTimer = new();
    [Set] UiText lableQuestCount = null!;
    SettingsItems settingsItems = null!;
    int shown = -1;

    protected override void InitializeInherit() => settingsItems = GetSelector().GetSettings<SettingsItems>();

    protected override void FixedUpdateInherit()
    {
        if (!updateViewHeaderDelayTimer.IfReady())
            return;
        updateViewHeaderDelayTimer.Wait(1);
        var count = settingsItems.GetItem(TItem.QuestsCanComplete);
        if (count > 0 && count != shown)
            lableQuestCount.Text = $"{count}";
        shown = count;
        if (count <= 0 && settingsItems.RestoreItemGetSecondsLeft(TItem.QuestsCanComplete) is > 0 and var seconds)
            lableQuestCount.Text = new KAVRO_Timer().Wait(seconds).GetLeftTimeInStringFormat("{0}:{1}", 1, 2);
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelWishCount Build()
    {
        var panel = new PanelWishCount();
        new UiRect("PanelWishCount", HideX, -400, 200, 76)
        {
            panel,
            new UiImage(Plates.Counter(Palette.Plate)),
            new UiSign(Signs.Heart, -78, 0, 76),
            new UiRect(panel.lableQuestCount = UiLabel.Ink("", 44), 24, 0, 120, 60),
        }.Anchor(1, 1).Object.Active = false;
        return panel;
    }
}
