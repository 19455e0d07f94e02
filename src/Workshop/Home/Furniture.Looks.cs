/*
 * Holds the colours and patterns of furniture and wallpapers, and turns an entry into the material
 * of an item. Look finds the entry by room and name, makes a palette of four from its colour text,
 * and sets scale, gloss and shadow by words in the name. The builders choose from that palette by
 * number: unpainted clay takes the first colour, Paint(1) the second, and so on to Paint(3). The
 * order of colours in an entry must therefore agree with the numbers in the builder: Table paints
 * its top 1, its legs 2 and its hem 3.
 */
using static KAVRO.Workshop.Patterns;

namespace KAVRO.Workshop;

static partial class Furniture
{
    /// <summary>How many tiles of a pattern lie on a unit of furniture, and of wall.</summary>
    const float OnCloth = 0.5f;
    /// <summary>
    /// A lower number makes larger motifs: at 0.28 one tile covers about 3.6 units of wall (1 /
    /// 0.28), while at OnCloth's 0.5 it covers 2 units. Look gives one of the two to the material
    /// as its PatternScale, so a change here resizes the patterns of the wallpapers together, and a
    /// change to OnCloth does the same for whatever else has a pattern, from mats and blankets to
    /// the pips on the fence. Entries without a pattern get a scale as well, which then has nothing
    /// to act on.
    /// </summary>
    const float OnWalls = 0.28f;

    /// <summary>
    /// By their rooms and names. Up to four colours, and a pattern on the first. The comments say what each colour is for on
    /// the common model.
    /// </summary>
    static readonly Dictionary<string, (string Colours, Picture? Pattern)> looks = new()
    {
        // the paper, then the boards or tiles below it
        ["Bathroom/Wallpaper1"] = ("C4EBE4 F8FFFD", Dots("DDF6F1")),
        ["Bathroom/Wallpaper2"] = ("CFE4FA F7FBFF", Stripes("E0EEFC")),
        ["Bathroom/Wallpaper3"] = ("FFDCE2 FFF8F8", Dots("FFECEF")),
        ["Bathroom/Wallpaper4"] = ("FFEFC2 FFFBF0", Checks("FFE6A8")),
        ["Bathroom/Wallpaper5"] = ("DDD3F7 FAF7FF", Stars("EAE3FB")),

        ["Bedroom/Wallpaper1"] = ("E6DAF8 FFF9F2", Stars("F3EBFF")),
        ["Bedroom/Wallpaper2"] = ("D5E6FB FAFCFF", Upright("E5F0FD")),
        ["Bedroom/Wallpaper3"] = ("FFDDE4 FFF9F7", Hearts("FFEBEF")),
        ["Bedroom/Wallpaper4"] = ("D6EFD9 FBFFF8", Dots("E6F7E7")),
        ["Bedroom/Wallpaper5"] = ("C9CFF2 F4F5FF", Stars("DDE1F9")),

        ["Kitchen/Wallpaper1"] = ("FFEBBF FFFAF0", Upright("FFF0D2")),
        ["Kitchen/Wallpaper2"] = ("FFDCC8 FFF8F2", Checks("FFD0B8")),
        ["Kitchen/Wallpaper3"] = ("D2EEDF F8FFFB", Upright("E2F6EB")),
        ["Kitchen/Wallpaper4"] = ("FFE1E6 FFFAFA", Dots("FFEEF1")),
        ["Kitchen/Wallpaper5"] = ("D3EAF8 F8FDFF", Checks("BFE0F4")),

        ["Nursery/Wallpaper1"] = ("FFDCCB FFF8EC", Hearts("FFE9DE")),
        ["Nursery/Wallpaper2"] = ("CFEAFA F8FDFF", Stars("E0F2FC")),
        ["Nursery/Wallpaper3"] = ("FFF0BE FFFCF0", Dots("FFF6D8")),
        ["Nursery/Wallpaper4"] = ("DDF2CF FBFFF6", Upright("E9F8E0")),
        ["Nursery/Wallpaper5"] = ("E9DCFA FCF8FF", Hearts("F2EAFD")),

        // the mat
        ["Bathroom/Carpet1"] = ("FFB3C1", null),
        ["Bathroom/Carpet2"] = ("A8DDF5", Stripes("D2EEFA")),
        ["Bathroom/Carpet3"] = ("FBD98A", Dots("FFF0C8")),
        ["Bathroom/Carpet4"] = ("B9E3B0", null),
        ["Bathroom/Carpet5"] = ("CDB8F2", Checks("BDA2EE")),
        ["Bathroom/CarpetFruit1"] = ("E5505A 93CC76", null),
        ["Bathroom/CarpetSea1"] = ("FF9A4D F2703F", null),

        // cupboard, its doors and the tiles, frame, metal
        ["Bathroom/Mirror1"] = ("7CCFC4 FFFAF0 F3C565 F3C565", null),
        ["Bathroom/Mirror2"] = ("F6A5B4 FFF6F4 FFFAF0 F3C565", null),
        ["Bathroom/Mirror3"] = ("8FB9EC F6FAFF D9A06A E8EEF4", null),
        ["Bathroom/Mirror4"] = ("F9CF7A FFFBEE F2907F F3C565", null),
        ["Bathroom/Mirror5"] = ("B79CEB FBF8FF F3C565 F3C565", Stars("A98BE5")),
        ["Bathroom/MirrorFruit1"] = ("E9564F A9D96A FFF3D2", null),
        ["Bathroom/MirrorSea1"] = ("FFC2C4 F58070 FFF6EA", null),

        // curtain, every fifth fold and the rim, pipe, rings
        ["Bathroom/Shower1"] = ("8FCDF0 FFFAF0 F3C565 F3C565", null),
        ["Bathroom/Shower2"] = ("FFB3C1 FFFAF0 E8EEF4 E8EEF4", Dots("FFD3DB")),
        ["Bathroom/Shower3"] = ("9FDCC8 FFF3C8 F3C565 F3C565", Stripes("BCE8DA")),
        ["Bathroom/Shower4"] = ("FBD36B F2907F E8EEF4 F2907F", null),
        ["Bathroom/Shower5"] = ("BDA2EE FFFAF0 F3C565 F3C565", Stars("D3C0F5")),
        ["Bathroom/ShowerFruit1"] = ("FFCB4A FFF3BC 6DB85C F8A23C", Lattice("E0A060")),
        ["Bathroom/ShowerSea1"] = ("F7A8D8 FFE3F3 B9A2F2 6B4A7A", Dots("FFD8F0")),

        // seat, boards, posts, ornaments
        ["Bathroom/Toilet1"] = ("F2907F FFE9CF D9A06A F2907F", null),
        ["Bathroom/Toilet2"] = ("68A5E0 E3F1FB FFFAF0 68A5E0", null),
        ["Bathroom/Toilet3"] = ("8CCB74 FFF6DC D9A06A 62A35B", null),
        ["Bathroom/Toilet4"] = ("FBD36B FFDDE2 FFFAF0 F28FA5", null),
        ["Bathroom/Toilet5"] = ("BDA2EE EDE4FB A26A43 F3C565", null),
        ["Bathroom/ToiletFruit1"] = ("9BD353 F6F8CE A5774A", null),
        ["Bathroom/ToiletSea1"] = ("5C9FE3 FFFAF0 C98A5C 8FDDE6", null),

        // the middle, and its border
        ["Bedroom/Carpet1"] = ("FBE3A6 FFF8EA", null),
        ["Bedroom/Carpet2"] = ("F9BFCB FFF6F4", Hearts("FFDCE3")),
        ["Bedroom/Carpet3"] = ("B7D3F5 F8FCFF", Stars("D5E6FB")),
        ["Bedroom/Carpet4"] = ("BFE3B4 FFFBEE", null),
        ["Bedroom/Carpet5"] = ("CDB8F2 FBD36B", Dots("DFD0F8")),
        ["Bedroom/CarpetFruit1"] = ("F7922E FFB648", null),
        ["Bedroom/CarpetSea1"] = ("3E9E96 A9DE8F 7FD0B4", null),

        // cloth, hem and ties, rod, knobs
        ["Bedroom/Curtains1"] = ("A797E8 FFF6E4 A26A43 F3C565", null),
        ["Bedroom/Curtains2"] = ("F6A5B4 FFFAF0 FFFAF0 F3C565", Dots("FBC6D0")),
        ["Bedroom/Curtains3"] = ("7FAEEA FFF6E4 D9A06A F3C565", Stars("A3C6F2")),
        ["Bedroom/Curtains4"] = ("93CC9A FFFBEE A26A43 F3C565", Upright("AEDBB2")),
        ["Bedroom/Curtains5"] = ("F3C565 F2907F A26A43 F2907F", Checks("EDB44A")),
        ["Bedroom/CurtainsFruit1"] = ("DDF0B0 8CCB74 A26A43 8E5CC4", null),
        ["Bedroom/CurtainsSea1"] = ("FFFAF0 FFE9C4 A26A43", Stripes("6FAAE6")),

        // blanket, pillow, wood, ornaments
        ["Bedroom/Bed1"] = ("9DB4F2 FFF8EA D9A06A F3C565", Stars("B9CAF7")),
        ["Bedroom/Bed2"] = ("F9AFBD FFFAF0 FFF3E4 F28FA5", Hearts("FCC9D3")),
        ["Bedroom/Bed3"] = ("9FDCC8 FFF8EA A26A43 F3C565", Stripes("BDE8DB")),
        ["Bedroom/Bed4"] = ("FBD36B FFFDF4 F2907F FFFAF0", Dots("FCE29A")),
        ["Bedroom/Bed5"] = ("BDA2EE FFF3C8 8163AE F3C565", Checks("A98BE5")),
        ["Bedroom/BedFruit1"] = ("F2685F FFF1DC 8CCB74 FBD36B", Pips("6A6058")),
        ["Bedroom/BedSea1"] = ("6CC6DE FFF6E4 FFC9B5 F3C565", Ripples("B8D4E8")),

        // body, doors, cornice, knobs
        ["Bedroom/Wardrobe1"] = ("FFE0B0 FFF9EC D9A06A F2907F", null),
        ["Bedroom/Wardrobe2"] = ("F9C6D0 FFF4F4 FFFAF0 F28FA5", null),
        ["Bedroom/Wardrobe3"] = ("BCD6F6 F6FAFF 68A5E0 F3C565", null),
        ["Bedroom/Wardrobe4"] = ("C6E6BE FBFFF4 A26A43 F3C565", null),
        ["Bedroom/Wardrobe5"] = ("CDB8F2 F6F0FF 8163AE F3C565", null),
        ["Bedroom/WardrobeFruit1"] = ("BBD955 FFF5B8 FFE18A", null),
        ["Bedroom/WardrobeSea1"] = ("E9605A FFFAF0 3F6FA8 7CC8DE", null),

        // the middle, and its border
        ["Kitchen/Carpet1"] = ("8FD0BE FFF8EA", null),
        ["Kitchen/Carpet2"] = ("F2A08F FFF6E4", Checks("EC8D7B")),
        ["Kitchen/Carpet3"] = ("9CC4EC FFFAF0", Stripes("BAD7F3")),
        ["Kitchen/Carpet4"] = ("FBD98A F2907F", Dots("FFF0C8")),
        ["Kitchen/Carpet5"] = ("BFE3B4 62A35B", Upright("D3EDCB")),
        ["Kitchen/CarpetFruit1"] = ("FFD23C FFE777", null),
        ["Kitchen/CarpetSea1"] = ("4FB4DC FFE6AE", null),

        // cloth, hem and valance, rod
        ["Kitchen/Curtains1"] = ("F2907F FFF6E4 A26A43", null),
        ["Kitchen/Curtains2"] = ("7CCFC4 FFFAF0 D9A06A", Dots("A3DED6")),
        ["Kitchen/Curtains3"] = ("8FB9EC FFF6E4 FFFAF0", Stripes("AFCDF2")),
        ["Kitchen/Curtains4"] = ("FBD36B FFFDF4 A26A43", Checks("F5C14A")),
        ["Kitchen/Curtains5"] = ("E88AA0 FFF1DC A26A43", Hearts("F0A9BA")),
        ["Kitchen/CurtainsFruit1"] = ("EC6259 FFFAF0 62A35B C4E6A4", null),
        ["Kitchen/CurtainsSea1"] = ("4FA5E0 A9E4F4 4FA878 8FD48A", null),

        // body, handles, -, feet
        ["Kitchen/Fridge1"] = ("93DCE2 FFFAF0 FFFFFF 6B4937", null),
        ["Kitchen/Fridge2"] = ("F6A5B4 FFFAF0 FFFFFF 8C5A4A", null),
        ["Kitchen/Fridge3"] = ("FBD98A FFFDF4 FFFFFF 6B4937", null),
        ["Kitchen/Fridge4"] = ("A9DBA6 FFF6DC FFFFFF 6B4937", null),
        ["Kitchen/Fridge5"] = ("E9695F FFE9CF FFFFFF 5A3A2A", null),
        ["Kitchen/FridgeFruit1"] = ("E8484C 68B45A F5625F FFE9A0", null),
        ["Kitchen/FridgeSea1"] = ("FFD040 EE6450 4FA5E0 FFFAF0", null),

        // cloth, top, legs, hem
        ["Kitchen/Table1"] = ("FFF3E0 E0AC78 B97C50 F2907F", Checks("F7B5A4")),
        ["Kitchen/Table2"] = ("8FB9EC FFF6E8 D9A06A FFFAF0", Dots("C3DAF5")),
        ["Kitchen/Table3"] = ("FBD98A C88F62 8C5A3C FFFAF0", Stripes("FDE8B8")),
        ["Kitchen/Table4"] = ("E6F6D8 FBD98A FFFAF0 8CCB74", Checks("A9DBA0")),
        ["Kitchen/Table5"] = ("F6C6CF FFFAF0 E88AA0 E88AA0", Hearts("EE9DAF")),
        ["Kitchen/TableFruit1"] = ("F76A6A 9AD46E 3F9150 F6FADA", null),
        ["Kitchen/TableSea1"] = ("7FD3E6 FFF0D2 F4705A", Ripples("D8EEF8")),

        // seat, back, legs, ornaments
        ["Yard/Bench1"] = ("E0AC78 E0AC78 8C5A3C F3C565", null),
        ["Yard/Bench2"] = ("F6A5B4 FFFAF0 FFFAF0 F28FA5", null),
        ["Yard/Bench3"] = ("8FB9EC 8FB9EC FFFAF0 F3C565", null),
        ["Yard/Bench4"] = ("FBD36B F8A955 A26A43 F2907F", null),
        ["Yard/Bench5"] = ("BDA2EE CDB8F2 8163AE F3C565", null),
        ["Yard/BenchFruit1"] = ("FFDC52 8CBB54 6B4937", null),
        ["Yard/BenchSea1"] = ("E9605A FFFAF0 C98A5C 6CC3EA", null),

        // pales, rails, posts, their tops
        ["Yard/Fence1"] = ("FFFAF0 F6E6CC FFFAF0 F2907F", null),
        ["Yard/Fence2"] = ("E0AC78 C98A54 A26A43 F3C565", null),
        ["Yard/Fence3"] = ("B4E2F7 FFFAF0 68A5E0 FFFAF0", null),
        ["Yard/Fence4"] = ("FFC7D1 FFFAF0 F28FA5 FFFAF0", null),
        ["Yard/Fence5"] = ("CDEBB8 FFFAF0 62A35B FBD36B", null),
        ["Yard/FenceFruit1"] = ("F7666A 9AD46E 4A9A52", Pips("4A4A40")),
        ["Yard/FenceSea1"] = ("FFEBC4 3F8FD0 B98050 A9E4F4", Lattice("D8BC98")),
    };

    /// <summary>The material of an item, told by its room and name, like "Kitchen/Table1".</summary>
    public static Material Look(string name)
    {
        // Keys are written as room, slash and name, like "Bathroom/Mirror1", and the dictionary
        // tells capitals from small letters. Its entries are set through the indexer, so a key
        // written twice raises no error: the later line replaces the earlier one. The table is
        // filled once, when the class is initialised, and its patterns are made then, not anew in
        // each call. The pattern may be null, and is passed on to the material like that; the
        // colours must be text, since they are split below.
        var (colours, pattern) = Find(looks, name);
        // The kind of item is read from its name alone. The search looks anywhere in the text and
        // minds capitals: "Nursery/Wallpaper3" counts as a wall, "Nursery/wallpaper3" would not.
        // The answer decides three things below: the pattern scale, the gloss and whether a shadow
        // is cast. A new wall covering therefore needs this word in its key, and a piece of
        // furniture must not have it, or it would get the large pattern and low gloss of a wall
        // and lose its shadow.
        var walls = name.Contains("Wallpaper");
        // Four whites are added before four colours are taken, so the palette has four entries
        // even for a short text: "FFB3C1" gives that colour and three whites, and a fifth colour
        // would be dropped. A builder must not paint higher than its entry reaches, or the part
        // turns white; CrabTable has three colours and stops at Paint(2). The text is split at
        // single spaces, so a doubled space would put an empty piece among the colours and push
        // the later ones back by a place. Shadows go by name too: "Kitchen/CurtainsSea1" casts
        // none, "Kitchen/Table1" does.
        return new(name)
        {
            Palette = [.. colours.Split(' ').Concat(Enumerable.Repeat("FFFFFF", 4)).Take(4).Select(Colour.Hex)],
            Pattern = pattern, PatternScale = walls ? OnWalls : OnCloth, Gloss = walls ? 0.1f : 0.25f,
            // a room's own walls would lie in their shade, and so would the pet behind a curtain
            CastsShadow = !walls && !name.Contains("Shower") && !name.Contains("Curtains"),
        };
    }
}
