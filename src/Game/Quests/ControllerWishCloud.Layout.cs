/*
 * Builds the cloud and its animation: scale 0 until ShowAction, 0.6 seconds of popping up, then a
 * 2.4 second float that loops until HideAction. HideAction works from Show and Float but not from
 * Hidden, and no transition leads out of Hide.
 */
namespace KAVRO.Quests;

partial class ControllerWishCloud
{
    [Set] Animator animator;
    [Set] SpriteRenderer wishIcon;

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
        // The tracks move only the Cloud child, which leaves the root free for UpdateInherit to
        // place over the pet each frame. The collider and the icon sit inside Cloud, so they float
        // and scale along with it.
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
