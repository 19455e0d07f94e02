using static KAVRO.Workshop.Patterns;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>How many tiles of a pattern lie on a unit of furniture, and of wall.</summary>
    const float OnCloth = 0.5f;
    const float OnWalls = 0.28f;

    /// <summary>
    /// By room and element, the looks in the order of its items: five for the common model, then that of fruit and that of
    /// the sea. Up to four colours, and a pattern on the first. The comments say what each colour is
    /// for on the common model.
    /// </summary>
    static readonly Dictionary<string, (string Colours, Picture? Pattern)[]> looks = new()
    {
        // the paper, then the boards or tiles below it
        ["Bathroom/Wallpaper"] =
        [
            ("C4EBE4 F8FFFD", Dots("DDF6F1")), ("CFE4FA F7FBFF", Stripes("E0EEFC")), ("FFDCE2 FFF8F8", Dots("FFECEF")),
            ("FFEFC2 FFFBF0", Checks("FFE6A8")), ("DDD3F7 FAF7FF", Stars("EAE3FB")),
        ],
        ["Bedroom/Wallpaper"] =
        [
            ("E6DAF8 FFF9F2", Stars("F3EBFF")), ("D5E6FB FAFCFF", Upright("E5F0FD")), ("FFDDE4 FFF9F7", Hearts("FFEBEF")),
            ("D6EFD9 FBFFF8", Dots("E6F7E7")), ("C9CFF2 F4F5FF", Stars("DDE1F9")),
        ],
        ["Kitchen/Wallpaper"] =
        [
            ("FFEBBF FFFAF0", Upright("FFF0D2")), ("FFDCC8 FFF8F2", Checks("FFD0B8")), ("D2EEDF F8FFFB", Upright("E2F6EB")),
            ("FFE1E6 FFFAFA", Dots("FFEEF1")), ("D3EAF8 F8FDFF", Checks("BFE0F4")),
        ],
        ["Nursery/Wallpaper"] =
        [
            ("FFDCCB FFF8EC", Hearts("FFE9DE")), ("CFEAFA F8FDFF", Stars("E0F2FC")), ("FFF0BE FFFCF0", Dots("FFF6D8")),
            ("DDF2CF FBFFF6", Upright("E9F8E0")), ("E9DCFA FCF8FF", Hearts("F2EAFD")),
        ],

        // the mat
        ["Bathroom/Carpet"] = [("FFB3C1", null), ("A8DDF5", Stripes("D2EEFA")), ("FBD98A", Dots("FFF0C8")), ("B9E3B0", null), ("CDB8F2", Checks("BDA2EE")),
            ("E5505A 93CC76", null), ("FF9A4D F2703F", null)],
        // cupboard, its doors and the tiles, frame, metal
        ["Bathroom/Mirror"] =
        [
            ("7CCFC4 FFFAF0 F3C565 F3C565", null), ("F6A5B4 FFF6F4 FFFAF0 F3C565", null), ("8FB9EC F6FAFF D9A06A E8EEF4", null),
            ("F9CF7A FFFBEE F2907F F3C565", null), ("B79CEB FBF8FF F3C565 F3C565", Stars("A98BE5")),
            ("E9564F A9D96A FFF3D2", null), ("FFC2C4 F58070 FFF6EA", null),
        ],
        // curtain, every fifth fold and the rim, pipe, rings
        ["Bathroom/Shower"] =
        [
            ("8FCDF0 FFFAF0 F3C565 F3C565", null), ("FFB3C1 FFFAF0 E8EEF4 E8EEF4", Dots("FFD3DB")), ("9FDCC8 FFF3C8 F3C565 F3C565", Stripes("BCE8DA")),
            ("FBD36B F2907F E8EEF4 F2907F", null), ("BDA2EE FFFAF0 F3C565 F3C565", Stars("D3C0F5")),
            ("FFCB4A FFF3BC 6DB85C F8A23C", Lattice("E0A060")), ("F7A8D8 FFE3F3 B9A2F2 6B4A7A", Dots("FFD8F0")),
        ],
        // seat, boards, posts, ornaments
        ["Bathroom/Toilet"] =
        [
            ("F2907F FFE9CF D9A06A F2907F", null), ("68A5E0 E3F1FB FFFAF0 68A5E0", null), ("8CCB74 FFF6DC D9A06A 62A35B", null),
            ("FBD36B FFDDE2 FFFAF0 F28FA5", null), ("BDA2EE EDE4FB A26A43 F3C565", null),
            ("9BD353 F6F8CE A5774A", null), ("5C9FE3 FFFAF0 C98A5C 8FDDE6", null),
        ],

        // the middle, and its border
        ["Bedroom/Carpet"] = [("FBE3A6 FFF8EA", null), ("F9BFCB FFF6F4", Hearts("FFDCE3")), ("B7D3F5 F8FCFF", Stars("D5E6FB")), ("BFE3B4 FFFBEE", null),
            ("CDB8F2 FBD36B", Dots("DFD0F8")), ("F7922E FFB648", null), ("3E9E96 A9DE8F 7FD0B4", null)],
        // cloth, hem and ties, rod, knobs
        ["Bedroom/Curtains"] =
        [
            ("A797E8 FFF6E4 A26A43 F3C565", null), ("F6A5B4 FFFAF0 FFFAF0 F3C565", Dots("FBC6D0")), ("7FAEEA FFF6E4 D9A06A F3C565", Stars("A3C6F2")),
            ("93CC9A FFFBEE A26A43 F3C565", Upright("AEDBB2")), ("F3C565 F2907F A26A43 F2907F", Checks("EDB44A")),
            ("DDF0B0 8CCB74 A26A43 8E5CC4", null), ("FFFAF0 FFE9C4 A26A43", Stripes("6FAAE6")),
        ],
        // blanket, pillow, wood, ornaments
        ["Bedroom/Bed"] =
        [
            ("9DB4F2 FFF8EA D9A06A F3C565", Stars("B9CAF7")), ("F9AFBD FFFAF0 FFF3E4 F28FA5", Hearts("FCC9D3")),
            ("9FDCC8 FFF8EA A26A43 F3C565", Stripes("BDE8DB")), ("FBD36B FFFDF4 F2907F FFFAF0", Dots("FCE29A")), ("BDA2EE FFF3C8 8163AE F3C565", Checks("A98BE5")),
            ("F2685F FFF1DC 8CCB74 FBD36B", Pips("6A6058")), ("6CC6DE FFF6E4 FFC9B5 F3C565", Ripples("B8D4E8")),
        ],
        // body, doors, cornice, knobs
        ["Bedroom/Wardrobe"] =
        [
            ("FFE0B0 FFF9EC D9A06A F2907F", null), ("F9C6D0 FFF4F4 FFFAF0 F28FA5", null), ("BCD6F6 F6FAFF 68A5E0 F3C565", null),
            ("C6E6BE FBFFF4 A26A43 F3C565", null), ("CDB8F2 F6F0FF 8163AE F3C565", null),
            ("BBD955 FFF5B8 FFE18A", null), ("E9605A FFFAF0 3F6FA8 7CC8DE", null),
        ],

        // the middle, and its border
        ["Kitchen/Carpet"] = [("8FD0BE FFF8EA", null), ("F2A08F FFF6E4", Checks("EC8D7B")), ("9CC4EC FFFAF0", Stripes("BAD7F3")),
            ("FBD98A F2907F", Dots("FFF0C8")), ("BFE3B4 62A35B", Upright("D3EDCB")), ("FFD23C FFE777", null), ("4FB4DC FFE6AE", null)],
        // cloth, hem and valance, rod
        ["Kitchen/Curtains"] =
        [
            ("F2907F FFF6E4 A26A43", null), ("7CCFC4 FFFAF0 D9A06A", Dots("A3DED6")), ("8FB9EC FFF6E4 FFFAF0", Stripes("AFCDF2")),
            ("FBD36B FFFDF4 A26A43", Checks("F5C14A")), ("E88AA0 FFF1DC A26A43", Hearts("F0A9BA")),
            ("EC6259 FFFAF0 62A35B C4E6A4", null), ("4FA5E0 A9E4F4 4FA878 8FD48A", null),
        ],
        // body, handles, -, feet
        ["Kitchen/Fridge"] =
        [
            ("93DCE2 FFFAF0 FFFFFF 6B4937", null), ("F6A5B4 FFFAF0 FFFFFF 8C5A4A", null), ("FBD98A FFFDF4 FFFFFF 6B4937", null),
            ("A9DBA6 FFF6DC FFFFFF 6B4937", null), ("E9695F FFE9CF FFFFFF 5A3A2A", null),
            ("E8484C 68B45A F5625F FFE9A0", null), ("FFD040 EE6450 4FA5E0 FFFAF0", null),
        ],
        // cloth, top, legs, hem
        ["Kitchen/Table"] =
        [
            ("FFF3E0 E0AC78 B97C50 F2907F", Checks("F7B5A4")), ("8FB9EC FFF6E8 D9A06A FFFAF0", Dots("C3DAF5")),
            ("FBD98A C88F62 8C5A3C FFFAF0", Stripes("FDE8B8")), ("E6F6D8 FBD98A FFFAF0 8CCB74", Checks("A9DBA0")), ("F6C6CF FFFAF0 E88AA0 E88AA0", Hearts("EE9DAF")),
            ("F76A6A 9AD46E 3F9150 F6FADA", null), ("7FD3E6 FFF0D2 F4705A", Ripples("D8EEF8")),
        ],

        // seat, back, legs, ornaments
        ["Yard/Bench"] =
        [
            ("E0AC78 E0AC78 8C5A3C F3C565", null), ("F6A5B4 FFFAF0 FFFAF0 F28FA5", null), ("8FB9EC 8FB9EC FFFAF0 F3C565", null),
            ("FBD36B F8A955 A26A43 F2907F", null), ("BDA2EE CDB8F2 8163AE F3C565", null),
            ("FFDC52 8CBB54 6B4937", null), ("E9605A FFFAF0 C98A5C 6CC3EA", null),
        ],
        // pales, rails, posts, their tops
        ["Yard/Fence"] =
        [
            ("FFFAF0 F6E6CC FFFAF0 F2907F", null), ("E0AC78 C98A54 A26A43 F3C565", null), ("B4E2F7 FFFAF0 68A5E0 FFFAF0", null),
            ("FFC7D1 FFFAF0 F28FA5 FFFAF0", null), ("CDEBB8 FFFAF0 62A35B FBD36B", null),
            ("F7666A 9AD46E 4A9A52", Pips("4A4A40")), ("FFEBC4 3F8FD0 B98050 A9E4F4", Lattice("D8BC98")),
        ],
    };

    /// <summary>The material of an item: the room and element, and its place among the items.</summary>
    public static Material Look(string element, int item)
    {
        var (colours, pattern) = looks[element][item];
        var walls = element.EndsWith("Wallpaper");
        return new($"{element} {item + 1}")
        {
            Palette = [.. colours.Split(' ').Concat(Enumerable.Repeat("FFFFFF", 4)).Take(4).Select(Colour.Hex)],
            Pattern = pattern, PatternScale = walls ? OnWalls : OnCloth, Gloss = walls ? 0.1f : 0.25f,
            // a room's own walls would lie in their shade, and so would the pet behind a curtain
            CastsShadow = !walls && !element.EndsWith("Shower") && !element.EndsWith("Curtains"),
        };
    }
}
