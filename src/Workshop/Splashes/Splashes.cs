using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Crayon;
using static KAVRO.Workshop.Things;

namespace KAVRO.Workshop;

/// <summary>
/// What covers the screen between two scenes: 2048 units square, of which a screen that stands shows the middle column and
/// one that lies the middle band. Those with a dog are photographs of a small stage, 20 units wide and high.
/// </summary>
public static class Splashes
{
    /// <summary>A title above this is cut off by a screen that lies: there all on the stage is so much smaller.</summary>
    const float HighestLying = 4;
    const float LyingScale = 0.76f;

    static readonly Dictionary<Sprite, Sprite> lying = [];

    /// <summary>The same picture for a screen that lies.</summary>
    public static Sprite Lying(Sprite splash) => splash == BramblitVertical ? BramblitHorizontal : lying.GetValueOrDefault(splash, splash);

    /// <summary>Closes a scene; the next one clears up out of the same dark.</summary>
    public static readonly Sprite Cover = new("SplashCover", new Picture("SplashCover", 4, 4,
        () => new Drawing(4, 4, 1).Fill(Shape.Box(9, 9), Palette.Dark).Finish()), new(100));

    /// <summary>A bank of clouds along the foot of the screen, that a bar can lie on; the rest stays free.</summary>
    public static readonly Sprite Clouds = Drawing.Sprite("SplashClouds", 2048, 2048, d => d
        .Fill(Bank(-700, 150, 5), Colour.White.WithAlpha(0.55f), 60)
        .Fill(Bank(-800, 120, 2), (Colour.White, Colour.Hex("DDF0FB")), 16), fineness: 0.5f);

    /// <summary>Round clouds side by side, with all that is below them.</summary>
    static Shape Bank(float top, float size, int seed)
    {
        var bank = Shape.Box(2300, 900).At(0, top - 450);
        for (var i = 0; i < 15; i++)
            bank += Shape.Circle(size * (0.75f + 0.45f * MathF.Sin(i * 2.4f + seed))).At(i * 150 - 1050, top + 14 * MathF.Cos(i * 1.7f + seed));
        return bank;
    }

    static readonly Sprite shadow = Drawing.Sprite("SplashShadow", 520, 160, d => d
        .Fill(Shape.Oval(200, 42), Palette.Dark.WithAlpha(0.28f), 60), fineness: 0.5f);

    public static readonly Sprite
        Main = Stage("Main", "Barkwell", ("6FC3F2", "F3FBF4"), Leaf, Mint, "Suit1", ("PawLeftWait", 0.25f), 1.35f, -4.6f, 5.6f,
            () => [.. Flower(Pink, 1.6f, 0.6f).At(-4, -5.8f, -3), .. Flower(Violet, 1.3f, 0.5f).At(3.4f, -6, -3), .. Tuft(2, 1.4f).At(-2.8f, -6, -3), .. Tuft(4, 1.5f).At(4.1f, -6.3f, -3.5f)]),
        Crushwick = Stage("Crushwick", "Crushwick", ("FFB08A", "FFF0D8"), Orange, Yellow, "Suit3", ("Joy", 0.5f), 1.15f, -5, 5.6f, () => [],
            (Foods.Of("Strawberry"), -3.6f, 2.8f, 2), (Foods.Of("Orange"), 3.7f, 2.3f, 2.1f), (Foods.Of("Banana"), -3.9f, -1, 1.9f), (Foods.Of("Apple"), 3.8f, -1.6f, 2),
            (Foods.Of("Watermelon"), -3.3f, -5.2f, 2.3f), (Foods.Of("Pineapple"), 3.5f, -5.2f, 2.4f)),
        Valorbout = Stage("Valorbout", "Valorbout", ("4B3A86", "C9A4F5"), Plum, Violet, "Suit7", ("Attention", 0.6f), 1.3f, -4.4f, 5.6f, () => [],
            (Signs.Wand, 3.4f, -1.2f, 2.6f), (Signs.Star, -3.6f, 2.6f, 1.5f), (Signs.Star, 3.7f, 3.2f, 1), (Signs.Star, -4, -0.6f, 0.9f), (Signs.Star, 2.2f, 8, 0.8f), (Signs.Star, -3, 8.3f, 1.1f)),
        Hopwick = Stage("Hopwick", "Hopwick", ("9AD8FF", "FFFFFF"), White, White, "Suit2", ("Jump", 0.5f), 1.15f, -5, 5.6f, () => [Balls(-3, 0, 1), Balls(3.4f, -2.6f, 1.1f), Balls(2.4f, 2.9f, 0.8f)]),
        // low, for it is also shown on a screen that lies
        BramblitHorizontal = Stage("BramblitHorizontal", "Bramblit", ("7FD8C4", "F4FBE4"), DarkLeaf, Leaf, "Suit5", ("Run", 0.2f), 0.86f, -3.6f, 3.6f, Brambles),
        BramblitVertical = Stage("BramblitVertical", "Bramblit", ("7FD8C4", "F4FBE4"), DarkLeaf, Leaf, "Suit5", ("Run", 0.2f), 1.25f, -4.2f, 5.6f, Brambles);

    static Clay[] Brambles() =>
        [.. Bush(1, 1.6f).At(-4.4f, -6.4f, -2), .. Bush(2, 1.3f, Leaf).At(4.2f, -6.4f, -2), .. Bush(5, 2).At(-7.6f, -6.4f, -1), .. Bush(6, 2.2f).At(7.8f, -6.4f, -1), .. Mushroom(Coral, 1.6f).At(2.5f, -6.2f, -3)];

    static Clay Balls(float x, float y, float size) =>
        Join(0.3f, Ball(size), Ball(size * 0.75f).At(size, -0.2f, 0), Ball(size * 0.7f).At(-size, -0.25f, 0)).At(x, y, 1.5f).In(White);

    /// <param name="sky">At its top and its bottom.</param>
    /// <param name="size">Of the dog; 1 is 6 high.</param>
    /// <param name="feet">How high it stands, and with it the hill; the middle is 0.</param>
    static Sprite Stage(string name, string title, (string Top, string Bottom) sky, Crayon near, Crayon far, string suit,
        (string Motion, float Time) pose, float size, float feet, float titleHeight, Func<Clay[]> things, params (Sprite Sign, float X, float Y, float Size)[] signs)
    {
        var upright = Take(name, 1);
        if (titleHeight > HighestLying)
            lying[upright] = Take(name + "Lying", LyingScale);
        return upright;

        Sprite Take(string pictureName, float scale) => Photographer.Sprite("Splash" + pictureName, () =>
        {
            var dog = new DogFigure(suit: suit).Pose(pose.Motion, pose.Time).Node;
            (dog.LocalPosition, dog.LocalScale, dog.LocalRotation) = (new(0, feet, 0), new(size), Turn.Euler(9, 180, 0) * dog.LocalRotation);
            var letters = Letters.Title(title, 8.8f);
            letters.LocalPosition = new(0, titleHeight, -2);
            var play = new SceneNode("Play")
            {
                new SceneNode("Shadow", -0.15f * size, feet + 0.1f, 1) { new SpriteRenderer(shadow) },
                dog,
                letters,
            };
            play.LocalScale = new(scale);
            if (things() is { Length: > 0 } strewn)
                play.Add(Formed("SplashThings" + name, strewn));
            foreach (var (sign, x, y, width) in signs)
            {
                var node = new SceneNode("Sign", x, y, -3) { new SpriteRenderer(sign) };
                node.LocalScale = new(width * 100 / sign.Size.X);
                play.Add(node);
            }
            // as wide as ever, but no higher than the dog's feet
            var hills = Formed("SplashHills" + name,
                Hill(-5, feet - 2.2f, 6.5f, 9, 5).In(far),
                Hill(6, feet - 1.7f, 5.5f, 10, 4).In(far),
                Hill(0, feet - 8.6f, 3, 17, 10).In(near));
            hills.LocalScale = new(1, scale, 1);
            return new SceneNode("Stage")
            {
                new SceneNode("Sky") { new MeshRenderer(FlatMesh.Of("SplashSky", (new(-10, -10, 8), new(20, 0, 0), new(0, 20, 0))), Sky(name, sky)) },
                hills,
                play,
            };
        }, 2048, 2048, new() { Pitch = 0, Yaw = 0, Fineness = 0.625f, Scale = 102.4f });
    }

    static SceneNode Formed(string name, params Clay[] pieces) =>
        new(name) { new MeshRenderer(new Sculpture(name, pieces) { Coarseness = 0.3f }.Mesh(), Crayons.Shadowless) };

    /// <summary>Cut off beyond the stage, and thick enough for the net to follow its rim.</summary>
    static Clay Hill(float x, float y, float z, float width, float height) =>
        Join(0, Egg(width, height, height / 8 + 1.2f).At(x, y, z), Block(21.5f, 21.5f, 20, 0.02f).Keep()).Net(0.22f).Unshaded();

    static Material Sky(string name, (string Top, string Bottom) colours) => new("SplashSky" + name)
    {
        Unlit = true, CastsShadow = false, PatternScale = 1 / 20f,
        Pattern = new("SplashSky" + name, 8, 256, () => new Drawing(8, 256, 1).Fill(Shape.Box(8, 256), (Colour.Hex(colours.Top), Colour.Hex(colours.Bottom))).Finish()) { Tiles = true },
    };
}
