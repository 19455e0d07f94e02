namespace KAVRO.Home;

/// <summary>Gives each room its own hour of the day: the sun takes the colours of the room before which the camera stands.</summary>
public sealed class RoomLight : Component
{
    /// <summary>By the camera's place: the sun itself, the sky above, and what the floor throws back.</summary>
    static readonly (float X, Colour Sun, Colour Sky, Colour Bounce)[] moods =
    [
        (-43, Colour.Hex("FFF8EA"), Colour.Hex("E2F0F4"), Colour.Hex("D6EEF0")),
        (-21, Colour.Hex("FFE9D6"), Colour.Hex("E8DFF6"), Colour.Hex("F2CFC4")),
        (0, Colour.Hex("FFEFCF"), Colour.Hex("ECE6E0"), Colour.Hex("F6CFA2")),
        (35, Colour.Hex("FFF6DC"), Colour.Hex("DCEBFA"), Colour.Hex("DDF0B8")),
        (69, Colour.Hex("FFEFDC"), Colour.Hex("F0E4EA"), Colour.Hex("F8D2BE")),
    ];

    static readonly (Colour Sun, Colour Sky, Colour Bounce) moonlight = (Colour.Hex("5A6AA8"), Colour.Hex("4A4F86"), Colour.Hex("3A3560"));

    float darkness;

    /// <summary>Turns sunlight into moonlight, and back a little faster.</summary>
    public bool IsNight { get; set; }

    protected override void OnLate()
    {
        if (Camera.Main is not { } camera || Get<Sun>() is not { } sun)
            return;
        var x = camera.Node.Position.X;
        var right = 0;
        while (right < moods.Length - 1 && moods[right].X <= x)
            right++;
        var (from, to) = (moods[Math.Max(right - 1, 0)], moods[right]);
        // most of the change happens between the rooms
        var part = from.X == to.X ? 0 : Math.Clamp(((x - from.X) / (to.X - from.X) - 0.25f) * 2, 0, 1);
        darkness = Math.Clamp(darkness + (IsNight ? 0.8f : -1.6f) * Clock.Delta, 0, 1);
        sun.Colour = Mix(from.Sun, to.Sun, moonlight.Sun);
        sun.Sky = Mix(from.Sky, to.Sky, moonlight.Sky);
        sun.Bounce = Mix(from.Bounce, to.Bounce, moonlight.Bounce);

        Colour Mix(Colour left, Colour right, Colour night) => Colour.Lerp(Colour.Lerp(left, right, part), night, darkness);
    }
}
