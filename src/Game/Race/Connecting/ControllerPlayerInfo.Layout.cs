/*
 * Builds the card of one runner, with two faces of equal size in the same place: one with a
 * spinner and timer for the time of connecting, one with flag, country, level and the mark for the
 * player. Both lie in the rect named Face, which the pop animation moves, so either can be shown
 * with it. Pictures gathers what the card needs ahead of time, and Spinner builds the turning
 * wheel for any preloader.
 */
namespace KAVRO.Race;

partial class ControllerPlayerInfo
{
    /// <summary>
    /// The flag's usual height; LoneFlagY lies 40 units lower, nearer the middle of the card.
    /// </summary>
    const float FlagY = 84;

    /// <summary>With no name below it.</summary>
    const float LoneFlagY = 44;

    /// <summary>
    /// The card opens from a tenth of its width while it jumps 36 units, landing at 0.4 seconds,
    /// just before it reaches full size at 0.45. The tracks go by the name of the rect in Build, so
    /// both names have to stay alike.
    /// </summary>
    static readonly Machine pops = Machine.Once("RunnerCard", "Pop", new("Pop", 0.45f,
        new Track("Face", Channel.Scale, new(0, new(0.1f, 0.8f, 1), Ease.Back), new(0.45f, Vector3.One)),
        new Track("Face", Channel.Place,
            new(0, default, Ease.Out),
            new(0.18f, new(0, 36, 0), Ease.In),
            new(0.4f, default))));

    /// <summary>
    /// Turns from -3 to 3 degrees and back, so the loop's end meets its start. The track has no
    /// name because the animator sits on the flag itself.
    /// </summary>
    static readonly Machine waves = Machine.Loop("FlagWaves",
        new("Wave", 2.2f, new Track("", Channel.Turn, new(0, new(0, 0, -3)), new(1.1f, new(0, 0, 3)), new(2.2f, new(0, 0, -3))))
        {
            Loops = true,
        });

    /// <summary>
    /// The blue and coin plates are listed separately, since Build leaves the card's plate without
    /// a picture.
    /// </summary>
    public static Preload Pictures() => new() { Build(), Plates.Card(Palette.Blue), Plates.Card(Palette.Coin) };

    public static ControllerPlayerInfo Build()
    {
        var card = new ControllerPlayerInfo();
        _ = new UiRect(nameof(ControllerPlayerInfo), 0, 0, 300, 420)
        {
            card,
            (card.animator = new(pops)),
            new UiRect("Face", 0, 0, 300, 420)
            {
                (card.connectingInfoContainer = new("connectingInfoContainer", 0, 0, 300, 420)
                {
                    new UiImage(Plates.Card((Colour.Hex("7F58BE"), Colour.Hex("A482DC")))),
                    new UiRect("Paw", 0, 50, 96, 96) { new UiImage(Signs.PawMark) { Colour = Colour.White.WithAlpha(0.45f) } },
                    Spinner(card.connectingPreloader = new(), 0, 50, 240),
                    new UiRect(card.connectingTimer = new("", 72), 0, -124, 200, 90),
                }),
                (card.playerInfoContainer = new("playerInfoContainer", 0, 0, 300, 420)
                {
                    (card.plate = new()),
                    new UiSign(Signs.Glow, 0, 70, 300),
                    new UiRect(card.playerInfoFlagIcon = new(), 0, FlagY, 208, 143) { new Animator(waves) },
                    new UiRect(card.playerInfoCountryName = new("", 40) { Wraps = true }, 0, -36, 248, 84),
                    new UiSign(Signs.Star, 0, -136, 124),
                    new UiRect(card.playerInfoLevel = new("", 50), 0, -142, 70, 60),
                    (card.playerMark = new("playerMark", 0, 212, 150, 66)
                    {
                        new UiImage(Plates.Badge(Palette.Go)),
                        new UiLabel("You", 44, margin: 6),
                    }),
                }),
            },
        };
        return card;
    }

    /// <summary>
    /// The outer rect sets the place and carries the preloader; the inner one sets the size and
    /// holds the picture, handed to the preloader as mainModel.
    /// </summary>
    public static UiRect Spinner(ControllerPreloader preloader, float x, float y, float size) => new("Preloader", x, y)
    {
        preloader,
        new UiRect("Spinner", 0, 0, size, size) { (preloader.mainModel = new(RacePictures.Spinner)) },
    };
}
