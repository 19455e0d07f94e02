/*
 * Supplies the toybox's materials: a table of skins, and Colours, which looks there first and then
 * among the items, where an unknown name throws. Every skin is an array of materials whose
 * position is the colour number that callers index with, so a new one belongs at the end unless
 * the numbers in use may shift. Fur makes soft plush, with or without a pattern, and Hides makes
 * glossier skins without one; both take their palettes from Read. The skins' materials are made
 * once, with the class's static fields, and the same objects are handed out on each call.
 */
namespace KAVRO.Workshop;

static partial class Toybox
{
    /// <summary>Undyed linen, for a friend who has no skin yet.</summary>
    public static Material PlainCloth => field ??= Fur("D9CDBA EFE7D8 C4B49C 7A6A58");

    /// <summary>Coat, light parts, trim, and nose or second trim.</summary>
    static readonly Dictionary<string, Material[]> skins = new()
    {
        ["SkinBear"] =
        [
            Fur("C9803F FFE6BC F5B383 4A2B1E"),
            Fur("FFFAF0 FFE9D2 9AD3F5 4A3A40"),
            Fur("FF9DBB FFF0F0 F0628F 6B2F44", Patterns.Hearts("FFC2D4")),
            Fur("7CC0F5 F2FAFF FFD45C 2F3A66", Patterns.Stars("C2D6FF")),
            Fur("FFCB4A FFF6D6 F08A3C 5A3420", Patterns.Checks("FFD6A8")),
        ],
        ["SkinBunny"] =
        [
            Fur("FFF3EE FFFFFF FF9DB8 F0628F"),
            Fur("BFA2F2 FAF2FF FFB0D0 8A4AA8"),
            Fur("8FE0C0 F6FFF6 FFB8A8 E8607A", Patterns.Dots("CDEBE0")),
            Fur("C99468 FFF0DC FFB0A8 6B3A2E"),
            Fur("FFA8C8 FFF6F6 FFE27A D8447A", Patterns.Blossoms("FFCCDA")),
        ],
        ["SkinCat"] =
        [
            Fur("FFA040 FFF3DC FF9DA8 E8566F", Patterns.Tiger("F0CFB0")),
            Fur("A2AEC6 FFFFFF FFB0C0 E8607A", Patterns.Tiger("D4D6E0")),
            Fur("FFF6E6 FFFFFF FFA8B8 F0708A", Patterns.Spots("FFC088")),
            Fur("8478B8 F3EEFF FFD45C FF8FB0", Patterns.Stars("D0C8EE")),
            Fur("FF93B0 FFF3F0 8FE0D8 B83A66"),
        ],
        ["SkinDog"] =
        [
            Fur("8FC4F2 FFFAF0 3F72C4 2F3050"),
            Fur("FFFAF0 FFFFFF 575066 3A3040", Patterns.Spots("A8A2B0")),
            Fur("F2C078 FFF6E0 A8643A 4A2B1E"),
            Fur("FF8F7A FFF3E6 C8444A 54282A", Patterns.Checks("FFD6CC")),
            Fur("B4DD6E FFFDE6 4F9E54 34422A", Patterns.Dots("DCEBC8")),
        ],
        ["SkinFrog"] =
        [
            Fur("6FCB4A F3FAB8 FFC83D 3A7A34"),
            Fur("3FCBD0 E6FFF6 FF9DB8 22707A", Patterns.Dots("C4E0EE")),
            Fur("FFD23F FFFADC FF8A3C A8641E", Patterns.Spots("FFD0A0")),
            Fur("FF7660 FFEBD0 5FA8F0 8F2F2A", Patterns.Dots("F0C8C8")),
            Fur("B088F0 F8ECFF 9BE06A 54348F"),
        ],
        ["SkinMonkey"] =
        [
            Fur("A05C38 FFD9A8 FFC83D 54301E"),
            Fur("F0644F FFE8CC FFFBF2 6B2A22", Patterns.Stripes("EED0D0")),
            Fur("8F6AD8 FFE0D0 FF9DC0 42286B"),
            Fur("35B4A4 FFF0CC FF9636 1E4A48", Patterns.Checks("CCE0E0")),
            Fur("F5B43A FFF3DA EE5248 6B4020"),
        ],
        ["SkinOctopusA"] =
            Hides("B06AE8 F0D0FF FF9DD0 FFE27A", "FF7FA8 FFDDE6 FFD45C FFFFFF", "4FB4F0 D6F2FF 9BF0D8 FFE27A"),
        ["SkinOctopusC"] =
            Hides("2FC8C0 D6FFF0 FFD45C 1E8FA8", "FF9440 FFE8C4 FF5F7A D8602A", "8F8AF5 E6E4FF 9BF0D8 5F54C8"),
        ["SkinKrakeA"] =
            Hides("4A72D8 C4DCFF EE4A48 FFCB3D", "D8486A FFD0D0 454057 FFCB3D", "35A872 D0F5C4 8F54D0 FFCB3D"),
        ["SkinPuffeA"] =
            Hides("FFC832 FFF8DC FF7A36 FF6F8F", "6FD0F0 F2FCFF 3F72D8 FF7FA8", "A8DC4A FAFFDC 35A060 FF7A60"),
        ["SkinCrabA"] =
            Hides("F5543F FFD9B4 FF8A5C FFFBF2", "4A90E8 D6ECFF 7AC4FA FFFBF2", "A866D8 F3DCFF D894F0 FFFBF2"),
        ["SkinStarfishA"] =
            Hides("FF8A30 FFD9A0 FFF3D0 F0582F", "F5546A FFC4C0 FFF0D8 C82F54", "FFD03A FFF0B0 FF8A3C F0A020"),
        ["SkinStarfishB"] =
            Hides("F060B4 FFC8E6 FFE05C B83A9A", "54A8F5 C8E8FF FF9DC8 3A6AD0", "5FD08A D6FAD0 FFB04A 2F9A70"),
        ["SkinPlantaGeezer"] =
            Hides("54B060 FFFBF2 E07A48 FF7FB0", "48B0B0 FFFBF2 F5C04A FF7A60", "A8B848 FFFBF2 6A8FE0 FFD45C"),
        ["SkinPlantaQueen"] =
            Hides("F0508F FFE9A8 48B058 FFBE28", "8F6AF0 FFEBD0 35B094 FFBE28", "FF8432 FFF3C0 6FB83A FFD84A"),
        ["SkinPlantaSlave"] =
            Hides("E04A7A FFF3EE 62C44A 3A9A48", "FF9A36 FFE6B8 62C44A 3A9A48", "A070DC FAF0FF 9BD84A 54A848"),
        ["SkinRabbyYoung"] =
            Hides("8088B8 EEF0FF FF8A30 62C44A", "62C8A8 EEFFF3 FF8A30 3A9A48", "E8788A FFEEE6 FFB030 62C44A"),
    };

    /// <summary>The materials of a skin or an item, one for each of its colours.</summary>
    public static Material[] Colours(string name) =>
        skins.GetValueOrDefault(name) ?? Find(name).Colours;

    /// <summary>
    /// Cuts at single spaces and keeps the written order, which is the order of places in the
    /// palette: "C9803F FFE6BC F5B383 4A2B1E" gives the coat first and the nose last. Two spaces in
    /// a row would put an empty piece between them, and that would go to Colour.Hex as well.
    /// </summary>
    static Colour[] Read(string colours) => Array.ConvertAll(colours.Split(' '), Colour.Hex);

    /// <summary>
    /// Without a pattern the coat stays plain, and the scale then has nothing to act on. A
    /// pattern's colour is given to the pattern itself and is no part of the palette. The
    /// material's name is made of the four colours alone.
    /// </summary>
    static Material Fur(string colours, Picture? pattern = null) =>
        new("Plush " + colours) { Palette = Read(colours), Pattern = pattern, PatternScale = 0.6f, Gloss = 0.08f };

    /// <summary>
    /// Each string is a whole palette and becomes one material, so the number of strings is the
    /// number of colours a skin has: three strings give the colour numbers 0 to 2, where the plush
    /// skins above go from 0 to 4.
    /// </summary>
    static Material[] Hides(params string[] colours) =>
        Array.ConvertAll(colours, four => new Material("Hide " + four) { Palette = Read(four), Gloss = 0.45f });
}
