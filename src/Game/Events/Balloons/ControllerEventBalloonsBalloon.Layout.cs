/*
 * Builds a balloon from its parts and gives it its motions. The inner Build sets the fields
 * animator, burst and mainModel while it fills the rectangle, and then calls Wear, which needs the
 * last two.
 */
namespace KAVRO.Events.Balloons;

partial class ControllerEventBalloonsBalloon
{
    /// <summary>
    /// Tracks find their target by the name "Body", which Build gives to the model. The idle motion
    /// ends on the values it began with, so the loop shows no jump. Pop swells from 1.2 to 1.4 and
    /// ends at scale zero, which uncovers the burst.
    /// </summary>
    static readonly Machine motions = Motions("Balloon",
        idle: new("Wobble", 2,
            new("Body", Channel.Turn,
                new(0, new(0, 0, -8)),
                new(1, new(0, 0, 8)),
                new(2, new(0, 0, -8))),
            new("Body", Channel.Scale,
                new(0, new(1.04f, 0.96f, 1)),
                new(0.5f, new(0.96f, 1.04f, 1)),
                new(1, new(1.04f, 0.96f, 1)),
                new(1.5f, new(0.96f, 1.04f, 1)),
                new(2, new(1.04f, 0.96f, 1)))) { Loops = true },
        pop: new("Pop", 0.08f,
            new Track("Body", Channel.Scale,
                new(0, new(1.2f), Ease.Out),
                new(0.06f, new(1.4f), Ease.Hold),
                new(0.08f, default))));

    internal static ControllerEventBalloonsBalloon Build() => Build(new(), BalloonPictures.Plain[0], Colour.White, BalloonPictures.Sparks);

    /// <param name="wave">The colour of its reach.</param>
    /// <param name="specks">What flies out with that.</param>
    private protected static ControllerEventBalloonsBalloon Build(
        ControllerEventBalloonsBalloon balloon, BalloonLook look, Colour wave, Recipe specks)
    {
        // The rectangle is 140 on a side, twice the radius, and takes its name from the actual
        // type, so a derived balloon is named after itself.
        _ = new UiRect(balloon.GetType().Name, 0, 0, 2 * Radius, 2 * Radius)
        {
            balloon,
            new KeptInSight(Radius, balloon.IfAlive),
            (balloon.animator = new(motions)),
            new SphereCollider { Radius = Radius, Trigger = true },
            balloon.Wave(wave, specks),
            // behind the rubber, until that is gone
            new UiRect(balloon.burst = new(BalloonPictures.Shreds)),
            new UiRect(balloon.mainModel = new(), 0, 0, look.Sprite.Size.X, look.Sprite.Size.Y, "Body"),
        };
        balloon.Wear(look);
        return balloon;
    }

    /// <summary>
    /// Sprite and shreds change together so that the pieces match the rubber. The model's rectangle
    /// keeps the size it got in Build.
    /// </summary>
    void Wear(BalloonLook look)
    {
        mainModel.Sprite = look.Sprite;
        burst.Colour = look.Rubber;
    }
}
