using KAVRO.Pet;

namespace KAVRO.Quests;

partial class ControllerWishCloud
{
    [Set] Animator animator;
    [Set] SpriteRenderer wishIcon;

    /// <summary>Where each food stands in the cloud, and how large: some are tall, some lie low.</summary>
    static readonly Dictionary<TFood, (float X, float Y, float Scale)> foodPlaces = new()
    {
        [TFood.Lemonade] = (1.33f, 1.28f, 1.6f),
        [TFood.Shake] = (1.24f, 1, 1.45f),
        [TFood.HotChocolate] = (1.16f, 1.18f, 2),
        [TFood.Milk] = (1.3f, 1.24f, 1.6f),
        [TFood.OrangeJuice] = (1.24f, 1.24f, 1.6f),
        [TFood.Yogurt] = (1.24f, 0.72f, 2),
        [TFood.Cake] = (1.21f, 1.18f, 2),
        [TFood.Chocolate] = (1.29f, 1.16f, 2),
        [TFood.Donuts] = (1.12f, 1.26f, 2),
        [TFood.Icecream] = (1.05f, 1.03f, 2),
        [TFood.Lollipop] = (1.18f, 1.08f, 2),
        [TFood.Porridge] = (1.22f, 0.92f, 2),
        [TFood.Apple] = (1.2f, 1.14f, 2),
        [TFood.Banana] = (1.09f, 1.09f, 2),
        [TFood.Orange] = (1.19f, 1.13f, 2),
        [TFood.Pineapple] = (1.46f, 1.2f, 1.5f),
        [TFood.Strawberry] = (1.21f, 0.83f, 2),
        [TFood.Watermelon] = (1.31f, 0.72f, 2),
        [TFood.Chicken] = (1.15f, 1.21f, 2),
        [TFood.Chips] = (1.24f, 1.28f, 2),
        [TFood.FrenchFries] = (1.26f, 1.16f, 2),
        [TFood.Hamburger] = (1.14f, 1.13f, 2),
        [TFood.Hotdog] = (1.17f, 0.99f, 2),
        [TFood.Pizza] = (1.1f, 1.12f, 2),
        [TFood.Brocade] = (1.25f, 1.13f, 2),
        [TFood.Carrot] = (1.23f, 1.19f, 2),
        [TFood.Cocumber] = (1.27f, 1.06f, 2),
        [TFood.Corn] = (1.18f, 1.16f, 2),
        [TFood.Onion] = (1.34f, 1.11f, 1.8f),
        [TFood.Tomato] = (1.23f, 1.05f, 2),
    };

    /// <summary>Pops up with a wobble, floats, and shrinks away.</summary>
    static readonly Machine machine = new("WishCloud", lapsing: ["ShowAction", "HideAction"], layers:
    [
        new(
        [
            new("Hidden", new Clip("Hidden", 0, new Track("Cloud", Channel.Scale, new Key(0, Vector3.Zero)))),
            new("Show", new Clip("Show", 0.6f, new Track("Cloud", Channel.Scale,
                new(0, Vector3.Zero), new(0.18f, new(1.18f, 0.95f, 1)), new(0.32f, new(0.92f, 1.1f, 1)), new(0.46f, new(1.04f, 0.97f, 1)), new(0.6f, Vector3.One)))),
            new("Float", new Clip("Float", 2.4f,
                new Track("Cloud", Channel.Place, new(0, default), new(1.2f, new(0, 0.14f, 0)), new(2.4f, default)),
                new Track("Cloud", Channel.Scale, new(0, Vector3.One), new(1.2f, new(1.025f, 1.01f, 1)), new(2.4f, Vector3.One))) { Loops = true }),
            new("Hide", new Clip("Hide", 0.35f, new Track("Cloud", Channel.Scale, new(0, Vector3.One), new(0.12f, new(1.1f)), new(0.35f, Vector3.Zero)))),
        ],
        [
            new("Hidden", "Show", "ShowAction"),
            new("Show", "Float", "end"),
            new("Show", "Hide", "HideAction"),
            new("Float", "Hide", "HideAction"),
        ]),
    ]);

    public static ControllerWishCloud Build()
    {
        var cloud = new ControllerWishCloud();
        _ = new SceneNode("ControllerWishCloud")
        {
            cloud,
            (cloud.animator = new(machine)),
            new SceneNode("Cloud")
            {
                new SpriteRenderer(Wishes.Cloud) { Order = 1 },
                new BoxCollider { Centre = new(1.2f, 1.1f, 0), Size = new(3.2f, 2.6f, 0.4f) },
                new SceneNode("WishIcon") { (cloud.wishIcon = new() { Order = 2 }) },
            },
        };
        return cloud;
    }
}
