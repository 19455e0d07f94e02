namespace KAVRO.Workshop;

/// <summary>The colours that the whole game is mixed from: few at a time, warm and clear.</summary>
public static class Palette
{
    public static readonly Colour Fur = Colour.Hex("E9A25B");
    public static readonly Colour Cream = Colour.Hex("FFF1DC");
    public static readonly Colour Ear = Colour.Hex("9A5B33");
    public static readonly Colour Outline = Colour.Hex("5A3A2A");
    public static readonly Colour Dark = Colour.Hex("2B1A12");
    public static readonly Colour Wood = Colour.Hex("C98A54");
    public static readonly Colour Wall = Colour.Hex("FBE3C4");
    public static readonly Colour Floor = Colour.Hex("E7B788");
    public static readonly Colour Sofa = Colour.Hex("5FA8B8");
    public static readonly Colour Coral = Colour.Hex("F08A7B");
    public static readonly Colour Leaf = Colour.Hex("8BC98A");
    public static readonly Colour Sun = Colour.Hex("F7C65B");

    /// <summary>Upper and lower colour of plates and buttons.</summary>
    public static readonly (Colour Top, Colour Bottom) Plate = (Colour.Hex("FFF6E2"), Colour.Hex("F3D9AE"));
    public static readonly (Colour Top, Colour Bottom) Coin = (Colour.Hex("FFD24A"), Colour.Hex("F0A21E"));
    public static readonly (Colour Top, Colour Bottom) Gem = (Colour.Hex("7BE0F2"), Colour.Hex("2F9FD6"));
    public static readonly (Colour Top, Colour Bottom) Go = (Colour.Hex("8FDB6A"), Colour.Hex("4FAF3C"));
    public static readonly (Colour Top, Colour Bottom) Orange = (Colour.Hex("FFB25E"), Colour.Hex("F0802E"));
    public static readonly (Colour Top, Colour Bottom) Pink = (Colour.Hex("FF9BB0"), Colour.Hex("E85D7E"));
    public static readonly (Colour Top, Colour Bottom) Blue = (Colour.Hex("9AD8FF"), Colour.Hex("3D9BE0"));
    public static readonly (Colour Top, Colour Bottom) Violet = (Colour.Hex("C9A4F5"), Colour.Hex("8E5FD0"));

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
