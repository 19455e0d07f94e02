namespace KAVRO.Workshop;

/// <summary>
/// The colours of the two teams. Ours, the second set, is light and blue, theirs dark and red, so that they are told
/// apart without colour too.
/// </summary>
public static class FighterLooks
{
    /// <summary>The places of a team's material: a pup's coat, light parts, ears and cloth; a robot's hull, belly, trim and paint.</summary>
    internal const int Coat = 0;
    internal const int Pale = 1;
    internal const int Dark = 2;
    internal const int Cloth = 3;

    /// <summary>The places of <see cref="Gear"/> and <see cref="Display"/>.</summary>
    internal const int Gold = 0;
    internal const int Wood = 1;
    internal const int White = 2;
    internal const int Ink = 3;

    static readonly Dictionary<string, Material> all = new[]
    {
        Look("Set2/Solder", "F8C078 FFF6E6 C07E48 4DB2FF"),
        Look("Set2/General", "FBE2AC FFFFFF D99E4C 3896F5"),
        Look("Set2/Robot", "E4F0FA FFFFFF 7E98BC 4DB2FF", gloss: 0.6f),
        Look("Set2/RobotSupport", "F4FAFF FFFFFF 7E98BC 72C6FF", gloss: 0.6f),
        Look("Set1/Solder", "746C80 CFC6D2 453E50 D82E34"),
        Look("Set1/General", "564E60 BDB2C0 332D3C C01E30"),
        Look("Set1/Robot", "5A5068 D8D0DC 3A3246 D82E34", gloss: 0.6f),
        Look("Set1/RobotSupport", "E04850 FFE6DC 5A3A50 A82238", gloss: 0.6f),
    }.ToDictionary(look => look.Name);

    /// <summary>What both teams have alike.</summary>
    public static Material Gear { get; } = Look("FighterGear", "FFD24A 9A6238 FFFFFF 2A2036", gloss: 0.55f);

    /// <summary>A robot's face, which shines by itself.</summary>
    public static Material Display { get; } = new("RobotScreen")
    {
        Palette = [Colour.Hex("FFE060"), Colour.Hex("8CFFB4"), Colour.White, Colour.Hex("FF9BB0")],
        Unlit = true,
        CastsShadow = false,
    };

    public static Material Of(string set, string kind) =>
        all.GetValueOrDefault($"{set}/{kind}") ?? throw new ArgumentException($"No fighter is a \"{kind}\" of \"{set}\".");

    static Material Look(string name, string colours, float gloss = 0.25f) =>
        new(name) { Palette = Array.ConvertAll(colours.Split(' '), Colour.Hex), Gloss = gloss };
}
