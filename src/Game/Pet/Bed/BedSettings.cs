using KAVRO.Home;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Pet;

/// <summary>When the pet may sleep, and what the night looks like.</summary>
public sealed class BedSettings : Component
{
    readonly float shadowHideDelay = 0.9f;

    /// <summary>What rises over the bed, and the sky behind the window.</summary>
    readonly SceneNode night = new("Night")
    {
        new SceneNode("Dreams", -25.2f, 6.6f, 1.5f) { new Particles(dreams) },
        new SceneNode("Sky", -22, 10.8f, 10.6f) { new SpriteRenderer(sky) },
    };

    static readonly Sprite sky = Drawing.Sprite("NightSky", 900, 800, d => d
        .Fill(Box(900, 800, 0), (Colour.Hex("232B5C"), Colour.Hex("5A5FA6")))
        .Fill(Circle(150).At(190, 150), Colour.Hex("8C8FD0").WithAlpha(0.5f), 160)
        .Fill(Circle(62).At(190, 150) - Circle(56).At(158, 172), Colour.Hex("FFF0B8"), 3)
        .Fill(stars.Aggregate((all, star) => all + star), Colour.Hex("FFF6D8"), 2)
        .Fill(Oval(420, 150).At(-200, -330) + Oval(420, 130).At(260, -350), Colour.Hex("2C3A6A")), fineness: 0.7f);

    static IEnumerable<Shape> stars => from i in Enumerable.Range(0, 26) select Star(4, 6 + i % 3 * 4, 2 + i % 3, 0).At(i * 197 % 860 - 430, i * 113 % 520 - 140);

    static readonly Recipe dreams = new(Signs.Dream)
    {
        Rate = 0.9f, Loops = true, Life = 3.2f, Way = new(0.5f, 1, 0), Spread = 12, Speed = (0.8f, 1.1f), Size = (0.8f, 1.3f), Sizes = [0.2f, 0.7f, 1, 1.1f],
        Turn = (-14, 14), Spin = (-14, 14), Colours = [Colour.Clear, Colour.White, Colour.White, Colour.Clear],
    };

    public static Sprite[] Pictures() => [sky, Signs.Dream];

    protected override void OnWake()
    {
        ObjectReferences.bedSettings = this;
        night.Object.Active = false;
        Node.Add(night);
    }

    public static float GetUsablePercent() => Numbers.BedUsablePercent / 100f;

    /// <summary>Seconds from the floor to the bed.</summary>
    public float GetShadowHideDelay() => shadowHideDelay;

    /// <summary>The day needs nothing of its own: it is the room without this.</summary>
    public SceneNode GetNightSprite() => night;

    public void ShowNight(bool value)
    {
        night.Object.Active = value;
        World.Find<RoomLight>()?.IsNight = value;
    }
}
