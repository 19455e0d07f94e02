/*
 * Builds the hopper and its landing puffs. The hopper's node carries the controller and the body,
 * with the figure and three trigger boxes as children; coins and platforms tell these boxes apart
 * by tag or name. The figure's machine and the puffs' machine are driven by the triggers that
 * Quibby_PlayerController fires.
 */
namespace KAVRO.MiniGames.JumpUp;

partial class Quibby_PlayerController
{
    /// <summary>
    /// Sizes the figure and places the body and head boxes, so they change together.
    /// </summary>
    const float Height = 2.5f;

    /// <summary>
    /// Jump and Win can start from any state, but Fall only follows Jump.
    /// </summary>
    static readonly Machine motions = new("Hopper", lapsing: ["Jump", "Fall", "Win"], layers:
    [
        new(
        [
            new("Idle", HeroMotions.Idle),
            new("Jump", HeroMotions.Bounce),
            new("Fall", HeroMotions.Fall),
            new("Win", RunnerMotions.Cheer),
        ],
        [
            new("*", "Win", "Win"),
            new("*", "Jump", "Jump", Fade: 0.04f),
            new("Jump", "Fall", "Fall", Fade: 0.3f),
        ]),
    ]);

    /// <summary>
    /// The idle clip keeps the opacity at zero, so a puff is unseen until it is triggered.
    /// </summary>
    static readonly Machine puffing = Machine.Once("Puff", "AnimationPlay",
        new("Puff", 0.4f,
            new Track("Picture", Channel.Scale, new(0, new(0.4f), Ease.Out), new(0.4f, Vector3.One)),
            new Track("Picture", Channel.Opacity, new(0.15f, Vector3.One), new(0.4f, default))),
        idle: new("NoPuff", 1, new Track("Picture", Channel.Opacity, new Key(0, default))));

    /// <summary>The hopper, and beside it the puffs, which stay where it has landed.</summary>
    public static (SceneNode Hopper, SceneNode Puffs) Build()
    {
        var player = new Quibby_PlayerController();
        var dog = new DogFigure().Node;
        dog.LocalPosition = new(0, 0, -2.5f);
        dog.LocalScale = new(Height / 6);
        dog.LocalEuler = new(0, HeroMotions.FrontYaw, 0);
        dog.Add(new Animator(motions));
        // The controller added next must sit on this same object, since GetAnimator looks there
        // and would otherwise add an animator without these motions.
        dog.Add(player.animationController = new());
        // Coins react to the body box. Platforms react when the head or foot box leaves them: the
        // head makes a platform passable, the feet make it solid.
        var hopper = new SceneNode("Hopper", 0, Scenery.GroundLine + 0.01f, 0)
        {
            player,
            (player.body = new()),
            dog,
            Part("Body", BodyTag, Height / 2, new(1.1f, Height, 1)),
            Part("Top", TopTag, Height, new(1, 0.3f, 1)),
            // as wide as the field: a platform that was jumped around carries it, too
            Part(BottomName, "", -0.05f, new(20, 0.3f, 1)),
        };
        // The order must follow PlatformType, whose value picks the puff on landing.
        SceneNode[] puffs =
        [
            Puff("earthy", "explosion_2", Palette.Wood),
            Puff("forest", "explosion_1", Palette.Leaf),
            Puff("cloud", "cloud_explosion", Colour.White),
        ];
        player.landings = Array.ConvertAll(puffs, puff => puff.Object.GetOrAdd<Animator>());
        return (hopper, new("Puffs") { puffs[0], puffs[1], puffs[2] });
    }

    /// <summary>
    /// The boxes are triggers: they report contacts but hold nothing up. With Height / 2 as its
    /// centre, the body box reaches from the feet to the head.
    /// </summary>
    static SceneNode Part(string name, string tag, float y, Vector3 size)
    {
        var part = new SceneNode(name, 0, y, 0) { new BoxCollider { Size = size, Trigger = true } };
        part.Object.Tag = tag;
        return part;
    }

    static SceneNode Puff(string name, string book, Colour colour) => new(name)
    {
        new Animator(puffing),
        new PausableAnimation(),
        JumpUpScene.Picture(FlipBooks.Get(book)![6], new(2.6f, 1.5f), order: 3, tint: colour),
    };
}
