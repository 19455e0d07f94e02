/*
 * Builds the jar and the motions that its Animator plays. The root carries the ControllerJar,
 * which slides along the row, while the hops, squashes and lid belong to the inner Body, so
 * sliding and animation do not write to the same rect. The track names "Body" and "Lid" must match
 * the names of the rects in Build. "Open" hides the lid, "Gulp" answers a berry that has dropped
 * in, and "Close" lifts the body, lowers the lid onto it and lets it fall.
 */
namespace KAVRO.Events.Jam;

partial class ControllerJar
{
    /// <summary>A full jar jumps out of the row, which closes under it, and gets its lid in the air.</summary>
    static readonly Machine motions = new("Jar", layers:
    [
        new(
        [
            new("Open", new("Open", 1, new Track("Lid", Channel.Opacity, new Key(0, default)))),
            new("Gulp", new("Gulp", 0.4f,
                new("Lid", Channel.Opacity, new Key(0, default)),
                new("Body", Channel.Scale,
                    new(0, Vector3.One, Ease.Out),
                    new(0.07f, new(1.12f, 0.88f, 1), Ease.Back),
                    new(0.4f, Vector3.One)))),
            new("Close", new("Close", 1.4f,
                new("Body", Channel.Place,
                    new(0, default, Ease.Out),
                    new(0.25f, new(0, 300, 0)),
                    new(0.6f, new(0, 300, 0), Ease.Linear),
                    new(0.9f, new(0, 450, 0), Ease.In),
                    new(1.4f, default)),
                new("Body", Channel.Scale,
                    new(0.56f, Vector3.One, Ease.Out),
                    new(0.63f, new(1.14f, 0.86f, 1), Ease.Back),
                    new(0.95f, Vector3.One)),
                new("Lid", Channel.Opacity, new(0.36f, default), new(0.44f, Vector3.One)),
                new("Lid", Channel.Place, new(0.36f, new(0, 110, 0), Ease.In), new(0.56f, default)))),
        ], []),
    ]);

    static readonly Recipe splash = new(Motes.Dot)
    {
        Burst = 9, Life = (0.3f, 0.5f), Spread = 50, Speed = (220, 420), Gravity = 1300, Size = (34, 58), Follows = true,
    };

    internal static ControllerJar Build()
    {
        // The jar comes first because the tree below fills its fields while it is being put
        // together.
        var jar = new ControllerJar();
        // Later children are drawn over earlier ones, so the jam lies between the jar and its
        // shine. The jam starts with no height and has its pivot at the bottom, so it grows
        // upwards from the floor of the jar.
        var body = new UiRect("Body", 0, -70, 164, 170)
        {
            new UiSign(JamPictures.Jar, 0, 0, 200),
            new UiRect(jar.jamImage = new(), 0, -72, JamWidth, 0).PivotAt(0.5f, 0),
            new UiSign(JamPictures.Shine, 0, 0, 200),
            new UiRect(jar.jarLabel = new(), 0, -12, 88, 88),
            new UiRect(jar.drops = new(splash), 0, 70),
            new UiRect("Lid", 0, 0, 164, 200) { new UiImage(JamPictures.Lid) },
        }.PivotAt(0.5f, 0);
        // Sizes inside the body are in its own units: its width of 164 shows as about 279, just
        // under the 300 between two jars.
        body.LocalScale = new(1.7f);
        // The shadow is outside the body and so stays down when the body jumps.
        _ = new UiRect(nameof(ControllerJar))
        {
            jar,
            (jar.animator = new(motions)),
            new UiSign(JamPictures.Shadow, 0, -60, 300),
            body,
        }.Anchor(0.5f, 0);
        return jar;
    }
}
