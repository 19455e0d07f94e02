/*
 * Builds the butterfly from nested nodes and describes the two loops that animate it. The nesting
 * keeps the movements apart: the root flies and bobs, dodge shifts sideways, and figure strays and
 * tilts, so that they add up and don't overwrite one another. The wing beat and the stray lie on
 * separate layers and run at the same time.
 */
namespace KAVRO.Events.Butterflies;

partial class ControllerButterfly
{
    /// <summary>
    /// Tracks find their nodes by name, so "figure", "Left" and "Right" must match those in Build.
    /// Each loop ends on the value with which it begins, or a jump would show: the stray goes from
    /// -0.35 to 0.35 and is back after 2.6 seconds.
    /// </summary>
    static readonly Machine motions = new("Butterfly", layers:
    [
        new([new("Beat", new Clip("Beat", 0.42f, Flap("Right", 0.42f), Flap("Left", 0.42f)) { Loops = true })], []),
        new(
        [
            new("Stray", new Clip("Stray", 2.6f,
                new("figure", Channel.Place,
                    new(0, new(-0.35f, 0, 0)),
                    new(1.3f, new(0.35f, 0, 0)),
                    new(2.6f, new(-0.35f, 0, 0))),
                new("figure", Channel.Turn,
                    new(0, default, Ease.Out),
                    new(0.65f, new(0, 0, -17)),
                    new(1.95f, new(0, 0, 17), Ease.In),
                    new(2.6f, default)))
            {
                Loops = true,
            }),
        ], []),
    ]);

    /// <summary>
    /// A wing closes a little faster than it opens: of 0.42 seconds, 0.189 go to narrowing it and
    /// 0.231 to spreading it again.
    /// </summary>
    static Track Flap(string side, float seconds) =>
        new(side, Channel.Scale,
            new(0, Vector3.One, Ease.In),
            new(seconds * 0.45f, new(0.42f, 1.06f, 1), Ease.Out),
            new(seconds, Vector3.One));

    internal static ControllerButterfly Build()
    {
        var butterfly = new ControllerButterfly();
        var left = Side("Left", butterfly.wingsBack1 = new(), butterfly.wingsBack2 = new());
        left.LocalScale = new(-1, 1, 1);
        butterfly.figure = new("figure")
        {
            left,
            Side("Right", butterfly.wingsFront1 = new(), butterfly.wingsFront2 = new()),
            new UiSign(ButterflyPictures.Body, 0, 0, ButterflyPictures.Body.Size.Y),
        };
        // Turns units of the pictures into those of the scene: a picture 100 wide becomes 0.9
        // wide.
        butterfly.figure.LocalScale = new(0.009f);
        butterfly.dodge = new(nameof(dodge)) { butterfly.figure };
        _ = new SceneNode(nameof(ControllerButterfly)) { butterfly, (butterfly.animator = new(motions)), butterfly.dodge };
        return butterfly;
    }

    static UiRect Side(string name, UiImage big, UiImage small) => new(name)
    {
        Wing(small, ButterflyPictures.Styles[0].Small),
        Wing(big, ButterflyPictures.Styles[0].Big),
    };

    /// <summary>
    /// The model lends its size and pivot alone; the sprite itself comes later, through SetStyle.
    /// </summary>
    static UiRect Wing(UiImage image, Sprite model) =>
        new UiRect("Wing", 0, 0, model.Size.X, model.Size.Y) { image }.PivotAt(model.Pivot.X, model.Pivot.Y);
}
