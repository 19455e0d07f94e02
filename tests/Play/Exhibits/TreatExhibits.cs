/*
 * Shows quest modules, each alone in a small scene with a plain wall. Show registers the scene,
 * opens it and runs it for the given seconds, which choose the moment that is seen.
 */
using KAVRO.Framework;
using KAVRO.Quests;
using KAVRO.Workshop;

namespace KAVRO.Play;

static class TreatExhibits
{
    [Exhibit("TreatWheel")]
    static void Wheel(Stage stage) => Show<ModuleQuestWheelOfFortune>(stage, 4.5f);

    [Exhibit("TreatCoins")]
    static void Coins(Stage stage) => Show<ModuleQuestCoinsFall>(stage, 3.9f);

    [Exhibit("TreatRateUs")]
    static void RateUs(Stage stage) => Show<ModuleQuestRateUs>(stage, 2);

    static void Show<T>(Stage stage, float seconds) where T : ModuleBase, new()
    {
        Scenes.Register("Treat", () => SceneBuilder.Scene(new TreatScene<T>(),
            [new CanvasNode(new GalleryCanvas()) { new UiRect("Wall") { new UiImage { Colour = Palette.Wall } }.Stretch(-40) }],
            new("Scene")));
        Scenes.Open("Treat");
        stage.Run(seconds);
    }

    sealed class TreatScene<T> : GameEngineBase where T : ModuleBase, new()
    {
        /// <summary>
        /// The result is not needed: asking the selector for the module is all this scene does to
        /// bring it in.
        /// </summary>
        protected override void InitializeInherit() => GetSelector().GetModule<T>();
    }
}
