/*
 * Makes the materials of coat, clothes, nose and eyes from short lines of hex colours and files
 * the wearable ones by name. Look and Eyes do the making, and the place of a colour in its line
 * decides which part it paints. The dictionary is filled when the class is initialised, so a name
 * used twice would throw there and make the whole class unusable. It may read EyeDrawing that
 * early because that property builds itself on demand and waits for no other static field.
 */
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
        Look("Skin4", "FBF6EE FFFFFF 4A4043 F2B0AE", Patterns.SpotMarks("9A8F92"), marks: Marked.Round),
        Look("Skin5", "F6D898 FFF8EA D99E4C F2A9A0"),
        Look("Skin6", "F0A458 FFF3DD 8A4E2E F2A9A0", Patterns.TigerMarks("A8683C"), marks: Marked.Long),
        Look("Skin7", "F7B3C6 FFF5F3 DB7C9C E86F8E", Patterns.HeartMarks("F08FAB"), marks: Marked.Round),

        // shirt, hems, accent, shorts; the first is bare fur
        new("Suit1") { Opacity = 0, CastsShadow = false },
        Look("Suit2", "FFFFFF FFFFFF E8504C 2F4A86", Patterns.Upright("E8504C"), 1.6f),
        Look("Suit3", "FF9C8A FFF1DC F7C65B 5C86C8", Patterns.Checks("D86058"), 2),
        Look("Suit4", "FFFFFF FFFFFF E8504C 2F5AA8", Patterns.Stripes("5C8FD8"), 2.6f),
        Look("Suit5", "9CC47C D9E8B4 F79A3B 9A6B42"),
        Look("Suit6", "FFE07A FFFFFF F0605A 45B8C8", Patterns.BlossomMarks("FF8A70"), marks: Marked.Round),
        Look("Suit7", "FFFFFF F6EEE2 E8504C 46506A"),
        Look("Suit8", "A9D4FF FFFFFF FFE36A A9D4FF", Patterns.StarMarks("7A9CE8"), marks: Marked.Round),
        Look("Suit9", "FF9BC0 FFF4F8 FFC4DC F078A8"),
        Look("Suit10", "FFD23C 4A3A34 FFF3D6 4A3A34", Patterns.Stripes("484050"), 1.9f),
        Look("Suit11", "E0483C 3A4258 FFDC4A 3A4258"),
        Look("Suit12", "2FB39A FFD24A 7C4AD0 24806F", gloss: 0.55f),
        Look("Suit13", "F6F8FF B8C4DC FF8A3C F6F8FF", gloss: 0.6f),
        Look("Suit14", "343A56 59628C E0384C 343A56", gloss: 0.55f),
        Look("Suit15", "FFF4E0 FFD24A 5FE0F0 50389C", Patterns.NightMarks("5C48C8"), gloss: 0.5f, marks: Marked.Round),
        Look("Suit16", "F8C63C FFF6C8 C82E48 FFF6E8", Patterns.Lattice("E0B888"), 2, gloss: 0.75f),

        // iris, white, pupil, shine
        Eyes("Eyes1", "B0682E"), Eyes("Eyes2", "4F9BE0"), Eyes("Eyes3", "5DAA4B"), Eyes("Eyes4", "E8A52C"), Eyes("Eyes5", "8C9AAA"),
        Eyes("Eyes6", "9A6BD6"), Eyes("Eyes7", "35B8B0"), Eyes("Eyes8", "E8688A"), Eyes("Eyes9", "E0503C"), Eyes("Eyes10", "F2D03C"),
    }.ToDictionary(m => m.Name);

    /// <summary>
    /// Long and Round both set Marks to MarksInPicture; Round alone also sets TakesOtherPattern, so
    /// the stripes of Skin6 keep their own picture.
    /// </summary>
    enum Marked { No, Long, Round }

    /// <summary>
    /// It has a single colour and stays out of Looks, so it cannot be found by a wardrobe name.
    /// </summary>
    public static Material NoseLook { get; } = Look("DogNose", "3A2620", gloss: 0.7f);

    /// <summary>
    /// Colours are parted at single spaces, so a doubled space would hand an empty entry to
    /// Colour.Hex. Without a pattern the scale has nothing to act on.
    /// </summary>
    static Material Look(string name, string colours, Picture? pattern = null, float scale = 1, float gloss = 0.2f,
        Marked marks = Marked.No) =>
        new(name)
        {
            Palette = Array.ConvertAll(colours.Split(' '), Colour.Hex),
            Pattern = pattern,
            PatternScale = scale,
            Marks = marks == Marked.No ? 0 : Patterns.MarksInPicture,
            TakesOtherPattern = marks == Marked.Round,
            Gloss = gloss,
        };

    /// <summary>
    /// The eyeball drawing reads these four by index, from colours[0] to colours[3], so their order
    /// is fixed. Just the iris differs between eyes.
    /// </summary>
    static Material Eyes(string name, string iris) =>
        new(name) { Palette = [Colour.Hex(iris), Colour.White, Colour.Hex("24140E"), Colour.White], Decal = EyeDrawing };
}
