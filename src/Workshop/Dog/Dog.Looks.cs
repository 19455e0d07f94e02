namespace KAVRO.Workshop;

public static partial class Dog
{
    /// <summary>Every material that the dog can wear, by its name in the wardrobe.</summary>
    public static IReadOnlyDictionary<string, Material> Looks { get; } = new[]
    {
        // coat, light parts, ears, inside of the ears
        Look("Skin1", "F2A95C FFF3E0 A0603A F5A9A6"),
        Look("Skin2", "A06A48 F6E2CB 5F3B2A E59C92"),
        Look("Skin3", "A3AEBC FFFFFF 66717F F0B5B8"),
        Look("Skin4", "FBF6EE FFFFFF 4A4043 F2B0AE", Patterns.Spots("9A8F92"), 0.55f),
        Look("Skin5", "F6D898 FFF8EA D99E4C F2A9A0"),
        Look("Skin6", "F0A458 FFF3DD 8A4E2E F2A9A0", Patterns.Tiger("A8683C"), 0.5f),
        Look("Skin7", "F7B3C6 FFF5F3 DB7C9C E86F8E", Patterns.Hearts("F08FAB"), 0.8f),

        // shirt, hems, star, shorts; the first is bare fur
        new("Suit1") { Opacity = 0, CastsShadow = false },
        Look("Suit2", "4F9BD8 FFFFFF F7C65B 3B5B9A"),
        Look("Suit3", "F08A7B FFF1DC FFF1DC 6B86B5"),
        Look("Suit4", "FFFFFF E8504C E8504C 3D6FB8", Patterns.Stripes("6D9BD8"), 1.6f),
        Look("Suit5", "8BC98A FFF6E2 F7C65B 9A6B42"),
        Look("Suit6", "F7C65B FFFFFF E8504C 5FA8B8", Patterns.Dots("F4A23C"), 1.2f),
        Look("Suit7", "8E5FD0 F7C65B F7C65B 4B3A86"),
        Look("Suit8", "E8504C FFF1DC F7C65B 4A5A78", Patterns.Checks("B8323A"), 1.3f),
        Look("Suit9", "FF9BB0 FFFFFF FFFFFF E85D7E", Patterns.Hearts("F0708F"), 1.3f),
        Look("Suit10", "3E4A5E F7C65B F7C65B 2D3646"),
        Look("Suit11", "9AD8FF FFFFFF FFF27A 9AD8FF", Patterns.Stars("5FA9E8"), 1.3f),
        Look("Suit12", "E0453F F7C65B F7C65B 2F66C4"),
        Look("Suit13", "7FD8C4 FFF1DC F08A7B F08A7B", Patterns.Upright("55B8A4"), 1.8f),
        Look("Suit14", "F0902E 5A3A2A FFE08A 5A3A2A", Patterns.Tiger("B85A1C"), 0.9f),
        Look("Suit15", "FFFFFF F2C04A F2C04A FFFFFF", Patterns.Dots("D8DDE8"), 1.8f),
        Look("Suit16", "F5C542 FFF6C8 E8504C B8862B", gloss: 0.75f),

        // iris, white, pupil, shine
        Eyes("Eyes1", "B0682E"), Eyes("Eyes2", "4F9BE0"), Eyes("Eyes3", "5DAA4B"), Eyes("Eyes4", "E8A52C"), Eyes("Eyes5", "8C9AAA"),
        Eyes("Eyes6", "9A6BD6"), Eyes("Eyes7", "35B8B0"), Eyes("Eyes8", "E8688A"), Eyes("Eyes9", "E0503C"), Eyes("Eyes10", "F2D03C"),
    }.ToDictionary(m => m.Name);

    public static Material NoseLook { get; } = Look("DogNose", "3A2620", gloss: 0.7f);

    static Material Look(string name, string colours, Picture? pattern = null, float scale = 1, float gloss = 0.2f) =>
        new(name) { Palette = Array.ConvertAll(colours.Split(' '), Colour.Hex), Pattern = pattern, PatternScale = scale, Gloss = gloss };

    static Material Eyes(string name, string iris) =>
        new(name) { Palette = [Colour.Hex(iris), Colour.White, Colour.Hex("24140E"), Colour.White], Decal = EyeDrawing };
}
