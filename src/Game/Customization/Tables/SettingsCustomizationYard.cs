namespace KAVRO.Customization;

[FullName("KAVRO.Whiskel.Managers.Customization.Settings.SettingsCustomizationYard")]
public sealed class SettingsCustomizationYard : SettingsCustomizationBase
{
    public enum TBench { Bench1, Bench2, Bench3, Bench4, Bench5, BenchFruit1, BenchSea1 }
    public enum TFence { Fence1, Fence2, Fence3, Fence4, Fence5, FenceFruit1, FenceSea1 }

    internal override TCustomization Target => TCustomization.Yard;

    protected override Element[] Elements => elements;

    static readonly Pose bench = new(50.3432f, -0.1227083f, 2.81f, 0, -147.1f, 0);

    static readonly Element[] elements =
    [
        Piece<TBench>(TCustomizationElement.Bench, 14, "1-34-F-", bench, bench, bench,
            new(46.6209f, 8.254583f, -12.88536f, 13.99996f, 14.22001f, 0)),
        Piece<TFence>(TCustomizationElement.Fence, 17, "12-45-S",
            new(34.69038f, 0.14f, 13.1f, 0, -180, 0),
            new(35.39038f, 0.9399999f, 12, 0, -180, 0),
            new(35.39038f, -0.46f, 12, 0, -180, 0),
            new(36.02566f, 8.46f, -31.00745f, 0, -0.8000183f, 0)),
    ];
}
