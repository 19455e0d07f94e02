/*
 * Lists the looks of bench and fence, the yard's two elements, with their prices, levels, models
 * and poses. The base class reads them through Elements and knows the place by Target. There is no
 * wallpaper out here, and neither element sets a camera or a pet pose for use.
 */
namespace KAVRO.Customization;

[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationYard")]
public sealed class SettingsCustomizationYard : SettingsCustomizationBase
{
    public enum TBench { Bench1, Bench2, Bench3, Bench4, Bench5, BenchFruit1, BenchSea1 }
    public enum TFence { Fence1, Fence2, Fence3, Fence4, Fence5, FenceFruit1, FenceSea1 }

    internal override TCustomization Target => TCustomization.Yard;

    protected override Element[] Elements => elements;

    /// <summary>
    /// Has to stand above elements, which reads it while being built; below, it would still hold
    /// its default value. The three uses keep the bench in one spot whichever model is shown.
    /// </summary>
    static readonly Pose bench = new(50.3432f, -0.1227083f, 2.81f, 0, -147.1f, 0);

    /// <summary>
    /// Levels are 14 for the later benches and 17 for the later fences. The Fruit and Sea fences
    /// share x and z and differ in height alone, 0.9399999 against -0.46.
    /// </summary>
    static readonly Element[] elements =
    [
        Piece(TCustomizationElement.Bench, bench,
        [
            new(TBench.Bench1, 0),
            new(TBench.Bench2, 40, ForAdvert: false),
            new(TBench.Bench3, 60),
            new(TBench.Bench4, 80),
            new(TBench.Bench5, 100, Level: 14, ForAdvert: false),
            new(TBench.BenchFruit1, 120, Level: 14, Model: "BenchFruit", Pose: bench),
            new(TBench.BenchSea1, 150, Level: 14, ForAdvert: false, Model: "BenchSea", Pose: bench),
        ]) with { View = new(46.6209f, 8.254583f, -12.88536f, 13.99996f, 14.22001f, 0) },
        Piece(TCustomizationElement.Fence, new(34.69038f, 0.14f, 13.1f, 0, -180, 0),
        [
            new(TFence.Fence1, 0),
            new(TFence.Fence2, 40),
            new(TFence.Fence3, 60, ForAdvert: false),
            new(TFence.Fence4, 80),
            new(TFence.Fence5, 100, Level: 17),
            new(TFence.FenceFruit1, 120, Level: 17, ForAdvert: false, Model: "FenceFruit",
                Pose: new(35.39038f, 0.9399999f, 12, 0, -180, 0)),
            new(TFence.FenceSea1, 150, Level: 17, Model: "FenceSea", Pose: new(35.39038f, -0.46f, 12, 0, -180, 0)),
        ]) with { View = new(36.02566f, 8.46f, -31.00745f, 0, -0.8000183f, 0) },
    ];
}
