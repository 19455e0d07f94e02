namespace KAVRO.Workshop;

/// <summary>The colours that the whole game is mixed from: few at a time, warm and clear.</summary>
public static class Palette
{
    public static readonly Colour
        Fur = Colour.Hex("E9A25B"), Cream = Colour.Hex("FFF1DC"), Ear = Colour.Hex("9A5B33"),
        Outline = Colour.Hex("5A3A2A"), Dark = Colour.Hex("2B1A12"),
        Wood = Colour.Hex("C98A54"), Wall = Colour.Hex("FBE3C4"), Floor = Colour.Hex("E7B788"),
        Sofa = Colour.Hex("5FA8B8"), Coral = Colour.Hex("F08A7B"), Leaf = Colour.Hex("8BC98A"),
        Sun = Colour.Hex("F7C65B");

    /// <summary>Upper and lower colour of plates and buttons.</summary>
    public static readonly (Colour Top, Colour Bottom)
        Plate = (Colour.Hex("FFF6E2"), Colour.Hex("F3D9AE")),
        Coin = (Colour.Hex("FFD24A"), Colour.Hex("F0A21E")),
        Gem = (Colour.Hex("7BE0F2"), Colour.Hex("2F9FD6")),
        Go = (Colour.Hex("8FDB6A"), Colour.Hex("4FAF3C")),
        Orange = (Colour.Hex("FFB25E"), Colour.Hex("F0802E")),
        Pink = (Colour.Hex("FF9BB0"), Colour.Hex("E85D7E")),
        Blue = (Colour.Hex("9AD8FF"), Colour.Hex("3D9BE0")),
        Violet = (Colour.Hex("C9A4F5"), Colour.Hex("8E5FD0"));

    /// <summary>What is switched off, or can't be paid.</summary>
    public static readonly (Colour Top, Colour Bottom) Stone = (Colour.Hex("D6CDC4"), Colour.Hex("ABA096"));

    /// <summary>What can't wait.</summary>
    public static readonly (Colour Top, Colour Bottom) Alarm = (Colour.Hex("FF7A66"), Colour.Hex("E0362C"));

    /// <summary>The tints that flowers and stickers go through, round and round.</summary>
    public static readonly Colour[] Glow =
    [
        new(1, 1, 1), new(1, 0.729f, 0.729f), new(1, 0.729f, 1), new(0.729f, 0.729f, 1), new(0.729f, 1, 1),
        new(0.729f, 1, 1), new(0.729f, 1, 0.729f), new(1, 1, 0.729f), new(1, 0.729f, 0.729f), new(1, 1, 1),
    ];
}
