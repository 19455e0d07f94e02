/*
 * Builds the flag that marks the finish and the two clips that move it. Flag stacks four sprites
 * as named nodes, and the tracks made by Waving find Cloth and Balloon by those names, so a name
 * must change in both places. The sprites are made when first read and shared by all flags.
 */
using static KAVRO.Workshop.Clay;
using static KAVRO.Workshop.Miniatures;

namespace KAVRO.Workshop;

public static partial class PlatformerProps
{
    static readonly (string Colour, float Width) friendly = ("5A3A2A", 0.04f);

    static Sprite FlagPole => field ??= Photograph("FlagPole", (-0.7f, -3.2f, 0.7f, 2.4f), friendly, () => new Miniature(
        "FlagPole", "FFFAF0 FFD030",
        Limb(new(0, -2.9f, 0), new(0, 1.9f, 0), 0.11f).Net(0.05f),
        Ball(0.26f).At(0, 2, 0).Paint(1),
        Ball(0.17f).At(0, -2.85f, 0).Paint(1)) { Gloss = 0.5f });

    static Sprite FlagFoot => field ??= Photograph("FlagFoot", (-0.6f, -0.2f, 0.6f, 0.5f), friendly, () => new Miniature(
        "FlagFoot", "FFD030", Drum(0.48f, 0.4f, 0.28f).At(0, 0.15f, 0)) { Gloss = 0.5f });

    /// <summary>Chequered, with its pivot at the pole.</summary>
    static Sprite FlagCloth => field ??= Photograph("FlagCloth", (-0.1f, -1.1f, 2.5f, 1.1f), friendly, () => new(
        "FlagCloth", "FFFAF0 F0584C", Times(12, i =>
        {
            // Three tiles make a column, and because three is odd, i % 2 alternates down a column
            // and also from one column to the next.
            var column = i / 3;
            // Tiles are larger than their step of 0.53, so they overlap. The cosine tilts each one
            // along the slope of the sine that lifts it.
            return Block(0.6f, 0.58f, 0.2f, 0.07f).Turn(0, MathF.Cos(column * 1.7f) * 20, MathF.Cos(column * 1.7f) * 7)
                .At(0.36f + column * 0.53f, (i % 3 - 1) * 0.53f + MathF.Sin(column * 1.7f) * 0.07f, 0).Paint(i % 2);
        })));

    static Sprite FlagBalloon => field ??= Photograph("FlagBalloon", (-1.2f, -2.5f, 1.2f, 1.4f), friendly, () =>
        new Miniature(
        "FlagBalloon", "FFD030 FFFAF0", [.. BalloonShape,
            Things.Bone()[0].Scale(0.45f).Turn(0, 0, 20).At(0, 0.15f, -0.9f).Paint(1)])
        { Gloss = 0.7f });

    internal static Sprite[] FlagParts => [FlagPole, FlagFoot, FlagCloth, FlagBalloon];

    /// <summary>The finish, whose foot is 3.04 below its origin; for <see cref="FlagIdle"/> and <see cref="FlagFinish"/>.</summary>
    public static SceneNode Flag(bool hanging)
    {
        // The thread hangs 2.3 below the balloon's origin, down to 2.1, and so ends in the pole's
        // upper knob.
        var balloon = Part("Balloon", FlagBalloon, 4.4f, 5);
        var foot = Part("Foot", FlagFoot, -3.04f, 8);
        // Both parts are built and one is shown, so the Balloon track finds its node on a standing
        // flag too.
        balloon.Object.Active = hanging;
        foot.Object.Active = !hanging;
        return new("Flag") { balloon, Part("Cloth", FlagCloth, 0.85f, 6), Part("Pole", FlagPole, 0, 7), foot };

        static SceneNode Part(string name, Sprite sprite, float y, int order) =>
            new(name, 0, y) { new SpriteRenderer(sprite) { SortingLayer = SortingLayer.BramblitPlayer, Order = order } };
    }

    public static Clip FlagIdle { get; } = Waving("FlagIdle", 1.6f, 3, 1);

    public static Clip FlagFinish { get; } = Waving("FlagFinish", 0.45f, 9, 1.2f);

    static Clip Waving(string name, float length, float degrees, float size)
    {
        // The last key repeats the first, so the loop closes without a jump.
        Key[] Swing(Vector3 from, Vector3 to) => [new(0, from), new(length / 2, to), new(length, from)];
        return new(name, length,
            new Track("Cloth", Channel.Turn, Swing(new(0, 0, -degrees), new(0, 0, degrees))),
            new Track("Cloth", Channel.Scale, Swing(new(0.9f, size, 1), new(size, 1, 1))),
            new Track("Balloon", Channel.Scale, Swing(Vector3.One, new(1.02f * size, 1.02f, 1)))) { Loops = true };
    }
}
