/*
 * Defines how a coin looks, moves and vanishes, and builds the coin that serves as a template.
 * CoinAnimation fires the triggers of the machine below; the vanishing clips call back into it by
 * event name, first for the plus-one sign and at the end to destroy the coin.
 */
namespace KAVRO.MiniGames.JumpUp;

partial class Quibby_Coin
{
    /// <summary>
    /// Neither Taken nor Lapsed leads anywhere, so whichever trigger comes first decides. Only
    /// Taken shows the plus-one sign, at its very start.
    /// </summary>
    static readonly Machine motions = new("Coin", triggers: ["DestroyOnDown", "DestroyOnTime"], layers:
    [
        new(
        [
            new("Idle", new Clip("CoinIdle", 1.2f,
                new Track("Picture", Channel.Place,
                    new(0, default),
                    new(0.6f, new(0, 0.25f, 0)),
                    new(1.2f, default))) { Loops = true }),
            new("Taken", Vanish(0.2f, [new(0, nameof(CoinAnimation.InstPlusOne))])),
            new("Lapsed", Vanish(0.6f, [])),
        ],
        [
            new("Idle", "Taken", "DestroyOnDown", Fade: 0),
            new("Idle", "Lapsed", "DestroyOnTime"),
        ]),
    ]);

    /// <summary>
    /// The sign rises for 0.8 seconds and fades over the second half.
    /// </summary>
    static readonly Machine rising = Machine.Loop("PlusOne", new("PlusOne", 0.8f,
        new Track("Picture", Channel.Place, new(0, default, Ease.Out), new(0.8f, new(0, 1.6f, 0))),
        new Track("Picture", Channel.Opacity, new(0.4f, Vector3.One), new(0.8f, default))));

    internal static readonly Sprite PlusOneSign = Drawing.Sprite("JumpUpPlusOne", 130, 90, d => d
        .Clay(Shape.Box(44, 14, 7).Around(4).At(-28, 0) + Shape.Line(32, -28, 32, 28, 15) + Shape.Line(32, 28, 14, 14, 14), Palette.Coin));

    /// <summary>
    /// Returns the component rather than the node, which callers reach through Node. The collider
    /// is a trigger, so a coin never stops the hopper.
    /// </summary>
    public static Quibby_Coin Build()
    {
        var coin = new Quibby_Coin();
        _ = new SceneNode("Coin")
        {
            coin,
            new SphereCollider { Radius = 0.55f, Trigger = true },
            new Animator(motions),
            new CoinAnimation(PlusOne),
            JumpUpScene.Picture(Signs.Coin, new(110 / Signs.Coin.Size.X), order: 2),
        };
        return coin;
    }

    /// <summary>
    /// The timer equals the length of the rising clip, and a pause holds both, so the sign goes
    /// just as it has faded.
    /// </summary>
    static SceneNode PlusOne() => new("PlusOne")
    {
        new Animator(rising),
        new PausableAnimation(),
        new MG_DestroyByTime().SetTimer(0.8f),
        JumpUpScene.Picture(PlusOneSign, Vector2.One, order: 5, z: -5),
    };

    /// <summary>
    /// Swells for a third of the time, then shrinks: with 0.2 seconds the peak comes at about 0.07.
    /// </summary>
    static Clip Vanish(float length, ClipEvent[] events) => new("CoinVanish", length,
        new Track("Picture", Channel.Scale,
            new(0, Vector3.One),
            new(length / 3, new(1.4f)),
            new(length, new(0.05f))))
    {
        // The destroying event comes last, at the clip's full length, so the coin is still there
        // for the events before it.
        Events = [.. events, new(length, nameof(CoinAnimation.DestroyGameObject))],
    };
}
