/*
 * Shows a gallery scene with one panel, on which a button plays an advert and a counter shows the
 * coins earned by it. The scene is registered by name when the assembly loads and is built only
 * when asked for; the engine then enables the panel, which connects its button.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Services;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>A board with a button for each thing that the services show.</summary>
sealed class EffectsBoard : GameEngineBase
{
    [ModuleInitializer]
    internal static void Register() => Scenes.Register(nameof(EffectsBoard), () => SceneBuilder.Scene(
        new EffectsBoard(), [new CanvasNode(new GalleryCanvas()) { PanelEffects.Build() }], new("Scene")));

    protected override void InitializeInherit() => GetSelector().GetPanel<PanelEffects>()!.Enable();
}

sealed class PanelEffects : PanelBase
{
    [Set] ButtonControllerScalable buttonBreak = null!;
    [Set] UiText textCoins = null!;
    int coins;

    /// <summary>
    /// The assignments inside the tree hand the button and the label to the panel as they are
    /// built, so both are set before InitializeInherit uses them.
    /// </summary>
    public static UiRect Build()
    {
        var panel = new PanelEffects();
        return new UiRect("PanelEffects")
        {
            panel,
            new UiRect("Wall") { new UiImage { Colour = Palette.Wall } }.Stretch(-40),
            new UiCounter(new ButtonControllerScalable(), Signs.Coin, panel.textCoins = UiLabel.Ink("0", 58), 190, -100, 300).Anchor(0, 1),
            new UiButton(panel.buttonBreak = new(), -160, -100, 160, Palette.Violet, Signs.Advert).Anchor(1, 1),
        }.Stretch();
    }

    /// <summary>
    /// Coins are added only in the Finished state, so the first completed advert turns 0 into 50
    /// and other states change nothing.
    /// </summary>
    protected override void InitializeInherit() => buttonBreak.OnClickAction += _ =>
        GameEngineBase.GetManagerGlobal<ManagerAd>()!.ShowAd(SettingsAd.ShowAdAction.QuestWatchTv, (_, state) =>
        {
            if (state == ManagerAd.ShowAdState.Finished)
                textCoins.Text = $"{coins += 50}";
        });
}
