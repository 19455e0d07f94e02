namespace KAVRO.Workshop;

/// <summary>
/// A weapon, hat or accessory. It comes in one look for each main colour, its second place being a deeper shade of that;
/// the last two places stay the same.
/// </summary>
sealed record ToyThing(ToyFit Fit, string[] Mains, string Third, string Fourth, Func<Clay[]> Sculpt)
{
    public Material[] Colours { get; } = Array.ConvertAll(Mains, hex =>
    {
        var main = Colour.Hex(hex);
        var deep = Colour.Lerp(main, main * main, 0.7f).Shade(-0.12f);
        return new Material($"Paint {hex} {Third} {Fourth}")
        {
            Palette = [main, deep, Colour.Hex(Third), Colour.Hex(Fourth)],
            Gloss = 0.4f,
        };
    });
}

/// <summary>What toys' things are painted with.</summary>
static class ToyPaint
{
    public const string Red = "EE5248";
    public const string Orange = "FF9636";
    public const string Gold = "FFCB3D";
    public const string Lime = "9BD84A";
    public const string Green = "46B556";
    public const string Teal = "2FC2B4";
    public const string Sky = "62C4F5";
    public const string Blue = "3F7FE0";
    public const string Navy = "35488C";
    public const string Violet = "9A66E0";
    public const string Pink = "FF7FB0";
    public const string Wine = "B23A62";
    public const string White = "FFFBF2";
    public const string Steel = "CFDDEB";
    public const string Straw = "F5D382";
    public const string Tan = "D2A068";
    public const string Brown = "96603A";
    public const string Coal = "454057";
}
