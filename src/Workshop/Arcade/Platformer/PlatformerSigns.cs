using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The platformer's arrows and markers.</summary>
public static class PlatformerSigns
{
    static readonly (Colour Top, Colour Bottom) ivory = (Colour.White, Colour.Hex("FFE7C2"));

    /// <summary>For the buttons: the simple arrow points left, the double one right.</summary>
    public static Sprite Arrow { get; } = Signs.Sign("Step", d => d.Clay(Pointing(100).Flip(), ivory));

    public static Sprite DoubleArrow { get; } = Signs.Sign("DoubleStep", d => d
        .Clay(Head.At(26, 0), ivory)
        .Clay(Head.At(-22, 0), ivory));

    /// <summary>All that is left of a button's plate while the player must see what passes behind it.</summary>
    public static Sprite Rim { get; } = Drawing.Sprite("StepRim", 120, 120, d => d
        .Fill(Circle(57).Ring(5), Palette.Outline)
        .Fill(Circle(50).Ring(10), Palette.Orange));

    /// <summary>The first lesson's arrow at an obstacle. It points right.</summary>
    public static Sprite Pointer { get; } = Marker("PlatformerPointer", 180);

    /// <summary>On the bar that shows the way: the hero's face, and where it is going.</summary>
    public static Sprite PathMarker(DogLook look) => look.Portrait("PathMarker", dog => dog.Mood("smile 1"), 130, 110,
        new() { Pitch = 0, Yaw = 180, Scale = 22, Aim = new(0, 5.45f, 0) });

    public static Sprite PathGoal { get; } = Drawing.Sprite("PlatformerPathGoal", 80, 80, d => d
        .Clay(Box(46, 32, 4).At(7, 15), ivory, line: 4)
        .Fill(Box(15, 16).At(-7, 23) + Box(15, 16).At(7.5f, 7) + Box(15, 16, 2).At(22, 23), Palette.Alarm)
        .Clay(Line(-20, -30, -20, 30, 8), Palette.Coin, line: 4));

    static Shape Head => Polygon(9, (-22, 42), (30, 0), (-22, -42));

    static Shape Pointing(float length) =>
        (Polygon(8, (-2, 44), (52, 0), (-2, -44)) + Box(66, 38, 10).At(-15, 0)).Scale(length / 100);

    static Sprite Marker(string name, float length) => Drawing.Sprite(name, length + 30, length + 20, d => d
        .Shadow(Pointing(length * 0.92f))
        .Clay(Pointing(length * 0.92f), Palette.Coin, line: 6, gloss: 0.5f), fineness: 1.2f);
}
