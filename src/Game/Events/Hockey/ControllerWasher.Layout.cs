/*
 * Builds the scene tree shared by the plain puck and the special ones, which pass in their own
 * instance, picture and colour. The spin and the pop act on the rect named Body, while the
 * collider sits on the root with a fixed radius, so neither motion changes where the puck is
 * touched.
 */
namespace KAVRO.Events.Hockey;

partial class ControllerWasher
{
    /// <summary>
    /// A full turn ends as it began, so the loop shows no jump.
    /// </summary>
    static readonly Machine motions = Motions("Washer",
        idle: new("Spin", 1.2f,
            new Track("Body", Channel.Turn, new(0, default, Ease.Linear), new(1.2f, new(0, 0, -360)))) { Loops = true },
        pop: new("Pop", 0.25f,
            new("Body", Channel.Scale,
                new(0, new(1.3f, 0.8f, 1), Ease.Out),
                new(0.08f, new(1.3f), Ease.In),
                new(0.25f, default)),
            new("Body", Channel.Place, new(0, default, Ease.Out), new(0.25f, new(0, 130, 0)))));

    internal static ControllerWasher Build() => Build(new(), HockeyPictures.Puck, Palette.Violet.Top);

    /// <param name="colour">Of what flies when it is taken.</param>
    private protected static ControllerWasher Build(ControllerWasher washer, Sprite sprite, Colour colour)
    {
        _ = new UiRect(washer.GetType().Name, 0, 0, 2 * Radius, 2 * Radius)
        {
            washer,
            new KeptInSight(Radius, washer.IfAlive),
            (washer.animator = new(motions)),
            new SphereCollider { Radius = Radius, Trigger = true },
            washer.Wave(colour, EventPictures.Gusts),
            new UiRect(washer.mainModel = new(sprite), 0, 0, sprite.Size.X, sprite.Size.Y, "Body"),
            new UiRect(washer.burst = new(HockeyPictures.Chips) { Colour = colour }),
            new UiRect(washer.spray = new(HockeyPictures.Spray)),
        };
        return washer;
    }
}
