using static KAVRO.Workshop.DogMotion;

namespace KAVRO.Workshop;

/// <summary>The dog at the fruit game, in its garden. Poses are explained at <see cref="DogMotion"/>.</summary>
public static class GardenerMotions
{
    const string Eager = "smile 1; browsUp 1";

    // where the first fruit will come from, as it is seen on the screen

    public static Clip PointUp { get; } = Point("PointUp", "hips 0 0 3; spine -6 0 4; head -12 14 4; leftArm 0 44 -74; leftForearm 0 0 -22; leftReach 0.5; rightArm 0 0 14");
    public static Clip PointAside { get; } = Point("PointAside", "hips 0 0 4; spine 0 4 4; head 0 22 2; leftArm 0 24 -20; leftForearm 0 0 -6; leftReach 0.5");
    public static Clip PointDown { get; } = Point("PointDown", "spine 3 8 0; head 6 22 0; leftArm 0 34 6; leftForearm 0 0 0; leftReach 0.5");
    public static Clip PointBack { get; } = Point("PointBack", "hips 0 0 -3; spine -4 -4 -4; head -6 -16 -4; rightArm 0 -44 70; rightForearm 0 0 22; rightReach 0.5");

    /// <summary>Behind the crate, with its paws over its head; at last it peeps out.</summary>
    public static Clip Duck { get; } = Make("Duck", loops: false, loose: false,
    [
        new(0, ""),
        new(0.1f, $"squash 1.08; arms 0 0 -60; {Startled}; ears 0 0 -50", Ease.Out),
        new(0.24f, $"move 0.9 0.7 0.1; squash 1.05; arms 0 0 -60; {Startled}; ears 0 0 -50", Ease.In),
        new(0.4f, $"{Hidden}; squash 0.72", Ease.Out),
        new(0.56f, Hidden),
        new(1.15f, $"{Hidden}; body 0.04 -0.84 0"),
        new(1.5f, $"{AtCrate}; {Peeping}"),
        new(2, $"{AtCrate}; {Peeping}; head -4 24 0"),
        new(2.2f, "move 0.8 0.5 0.1; squash 1.06; arms 0 0 -40; smile 1; browsUp 1", Ease.In),
        new(2.4f, "squash 0.88; smile 1", Ease.Out),
        new(2.65f, ""),
    ], []);

    /// <summary>Raised arms and a mere open mouth would look like joy.</summary>
    const string Startled = "worry 1; browsUp 1; smile -0.8; mouth 0.6";

    const string Hidden = $"{AtCrate}; body 0 -0.8 0; squash 0.8; spine 24; head 14; arms 0 40 -150; forearms 0 40 -50; lids 1; worry 1; ears 0 0 20";

    /// <summary>To its right.</summary>
    const string AtCrate = "move 1.6 0 0.2";

    const string Peeping = "body 0 -0.5 0; squash 0.92; head -4; arms 0 60 -20; forearms 0 30 -20; surprised; browsUp 1";

    /// <summary>It bobs with its paw out, and looks back at the player in between.</summary>
    static Clip Point(string name, string pose) => Make(name, loops: true, loose: false,
    [
        new(0, $"{pose}; {Eager}"),
        new(0.28f, $"{pose}; body 0 -0.08 0; squash 0.95; {Eager}; mouth 0.4"),
        new(0.56f, $"{pose}; {Eager}"),
        new(0.84f, $"{pose}; body 0 -0.08 0; squash 0.95; {Eager}; mouth 0.4"),
        new(1.12f, $"{pose}; {Eager}"),
    ], []);
}
