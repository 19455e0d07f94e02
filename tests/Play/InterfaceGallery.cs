/*
 * A small scene for trying out the interface: a desk with counters, timers, fades and blocked
 * clicks, and a shelf that slides over it. Register announces the scene and the shelf's builder;
 * opening the scene builds PanelDesk, which InterfaceGallery then enables. The desk's buttons
 * change settings or start timers, and its update shows the results. PanelShelf is made only when
 * the desk asks its canvas for it, and it removes itself when closed.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>A scene of its own with one of everything that the game's screens do.</summary>
sealed class InterfaceGallery : GameEngineBase
{
    /// <summary>
    /// The runtime calls this once before other code of the assembly is used, so nobody has to
    /// register the gallery by hand.
    /// </summary>
    [ModuleInitializer]
    internal static void Register()
    {
        Scenes.Register(nameof(InterfaceGallery), () => SceneBuilder.Scene(
            new InterfaceGallery(), [new CanvasNode(new GalleryCanvas()) { PanelDesk.Build() }], new("Scene")));
        LinkPanel.Register(PanelShelf.Build);
    }

    protected override void InitializeInherit() => GetSelector().GetPanel<PanelDesk>()!.Enable();
}

/// <summary>
/// Has nothing of its own; the type lets panels find their canvas with GetAbove.
/// </summary>
sealed class GalleryCanvas : CanvasInterfaceBase;

[FullName("KAVRO.Play.SettingsGallery")]
sealed class SettingsGallery : SettingsBase
{
    public enum Key { Nap, Coins }
}

/// <summary>Stands in the scene from its beginning: counts, pulses, fades, blocks clicks, and naps for a minute.</summary>
sealed class PanelDesk : PanelBase
{
    [Set] ButtonControllerScalable buttonShelf = null!, buttonCoins = null!, buttonNap = null!, buttonBlock = null!, buttonHeart = null!;
    [Set] UiText textCoins = null!, textNap = null!;
    [Set] UiImage heart = null!;
    SettingsGallery settings = null!;
    KAVRO_Timer? blockTimer;
    readonly KAVRO_Timer nap = new(true);
    /// <summary>
    /// The seconds last written to the label. It starts at 0, which matches the "Nap" that Build
    /// puts there.
    /// </summary>
    int shownNap;

    /// <summary>
    /// Fills the panel's button, text and image fields while it builds the tree; InitializeInherit
    /// relies on them.
    /// </summary>
    public static UiRect Build()
    {
        var panel = new PanelDesk();
        return new UiRect("PanelDesk", 0, 0, 1080, 1920)
        {
            panel,
            new UiRect("Wall") { new UiImage(Plates.Plate(Palette.Blue)) }.Stretch(-30),
            new UiCounter(panel.buttonCoins = new(), Signs.Coin, panel.textCoins = UiLabel.Ink("0", 58), 0, 760, 320),
            new UiRect(panel.heart = new(Signs.Heart), 0, 420, 300, 270),
            new UiButton(panel.buttonHeart = new(), 0, 160, 420, 130, Palette.Pink) { new UiLabel("Heart") },
            new UiButton(panel.buttonNap = new(), 0, -20, 420, 130, Palette.Violet) { new UiLabel(panel.textNap = new("Nap", 56)) },
            new UiButton(panel.buttonBlock = new(), 0, -200, 420, 130, Palette.Orange) { new UiLabel("Block") },
            new UiButton(panel.buttonShelf = new(), 0, -420, 420, 150, Palette.Go) { new UiLabel("Play", 64) },
        };
    }

    protected override void InitializeInherit()
    {
        settings = GetSelector().GetSettings<SettingsGallery>();
        textCoins.Text = $"{settings.GetPref(SettingsGallery.Key.Coins, 0)}";
        buttonShelf.OnClickAction += _ => Object.GetAbove<GalleryCanvas>()!.AddPanel<PanelShelf>()!.Enable();
        buttonCoins.OnClickAction += _ => AddCoins(250);
        buttonNap.OnClickAction += _ =>
        {
            settings.TimerLeftSet(SettingsGallery.Key.Nap, 0, 1, 0);
            ShowNap();
        };
        // Picks up a nap that the settings still hold from before.
        ShowNap();
        // Fades towards the opposite of the present opacity: above one half it goes to 0,
        // otherwise to 1.
        buttonHeart.OnClickAction += _ => buttonHeart.GetModifierColorAlphaChange().Activate(heart, heart.Colour.A > 0.5f ? 0 : 1, 2);
        buttonBlock.OnClickAction += _ =>
        {
            Object.GetAbove<GalleryCanvas>()!.DisableAllClicks();
            // The blocked clicks include this button's own, so the release has to come from the
            // timer, in UpdateInherit.
            blockTimer = new KAVRO_Timer().Wait(1);
        };
        buttonShelf.AttractAttentionAnimationStart(2);
    }

    void ShowNap() => nap.Wait(settings.TimerLeftGetInSeconds(SettingsGallery.Key.Nap), true);

    /// <summary>
    /// The new sum is stored before the text begins to count, so a second click during the
    /// animation adds to the true amount: 250, then 500, whatever the label shows.
    /// </summary>
    void AddCoins(int amount)
    {
        var coins = settings.GetPref(SettingsGallery.Key.Coins, 0) + amount;
        settings.SetPref(SettingsGallery.Key.Coins, coins);
        buttonCoins.GetModifier<ModifierTextAmountAnimatedChange>().Activate(textCoins, coins, 0.1f, 0.05f);
    }

    protected override void UpdateInherit()
    {
        if (blockTimer?.IfReady() == true)
        {
            // Cleared so that the clicks are released once and not in every later frame.
            blockTimer = null;
            Object.GetAbove<GalleryCanvas>()!.EnableAllClicks();
        }
        // Writes the text only when the whole second changes. Time past the end counts as 0, which
        // brings back the word "Nap".
        if (Math.Max(0, nap.GetLeftTimeInSeconds()) is var left && left != shownNap)
            textNap.Text = (shownNap = left) == 0 ? "Nap" : nap.GetLeftTimeInStringFormat("{0}:{1}", 1, 2);
    }
}

/// <summary>Opened by its class: slides in and out.</summary>
sealed class PanelShelf : PanelBase
{
    [Set] ButtonControllerScalable buttonClose = null!;

    /// <summary>
    /// Returns the panel and not the board, which stays reachable because the panel is part of it.
    /// </summary>
    public static PanelShelf Build()
    {
        var panel = new PanelShelf();
        var shelf = new UiRect("Content") { new UiGrid { Columns = 3, Cell = new(240, 240), Gap = new(24, 24) } };
        foreach (var food in Foods.All)
            shelf.Add(new UiCard(new ButtonControllerScalable(), 0, 0, 240, 240, Palette.Plate, food.Name) { new UiSign(food, 0, 0, 180) });
        _ = new UiBoard("PanelShelf", 0, 0, 960, 1400, "Shelf", Palette.Orange, panel.buttonClose = new())
        {
            panel,
            new UiList(new(), shelf, 0, -30, 820, 1180),
        };
        return panel;
    }

    protected override void InitializeInherit() => buttonClose.OnClickAction += _ =>
    {
        Disable();
        Destroy(1);
    };

    protected override void EnableInherit()
    {
        // Starts right of the 1080 wide desk: at 1200 the left edge of the 960 wide board is at
        // 720, beyond 540. It leaves on the other side.
        Rect.AnchoredPosition = new(1200, 0);
        Slide(0);
    }

    protected override DisableRules DisableInherit()
    {
        // The slide has to start first, since the rule below takes a resting mover as the sign
        // that the panel is gone and may be switched off.
        Slide(-1200);
        return new() { methodDisableIfTrue = () => !GetModifier<ModifierMoveTo>().IfActive(), callback = () => Object.Active = false };
    }

    void Slide(float to) => GetModifier<ModifierMoveTo>().Activate(new(to, 0, 0), new() { moveSpeed = 4000 });
}
