/*
 * Builds a card's nodes and describes the animation that lifts it and makes it glow while chosen.
 * Build fills the card's animator, button and image fields as it nests the nodes, so it has to run
 * before the card uses them. The state machine is static and shared, while each card gets an
 * Animator of its own, which UpdateInherit feeds with "IsChosen". The tracks name the rects "Face"
 * and "Glow" made in Build, so a rename must be done in both places.
 */
namespace KAVRO.MiniGames.SpellFight;

partial class ControllerCardUi
{
    static readonly Machine choosing = new("SpellCard", values: ["IsChosen"], layers:
    [
        new(
        [
            new("Idle", new Clip("Idle", 1, new Track("Glow", Channel.Opacity, new Key(0, Vector3.Zero)))),
            new("Chosen", new Clip("Chosen", 0.9f,
                new Track("Face", Channel.Place,
                    new(0, new(0, 40, 0)),
                    new(0.45f, new(0, 56, 0)),
                    new(0.9f, new(0, 40, 0))),
                new Track("Glow", Channel.Opacity, new Key(0, Vector3.One)),
                new Track("Glow", Channel.Scale,
                    new(0, Vector3.One),
                    new(0.45f, new(1.04f)),
                    new(0.9f, Vector3.One)))
            {
                // The first and last keys are equal (height 40, scale 1), so the loop closes
                // without a jump.
                Loops = true,
            }),
        ],
        [
            new("Idle", "Chosen", "IsChosen", Fade: 0.1f),
            new("Chosen", "Idle", "!IsChosen", Fade: 0.1f),
        ]),
    ]);

    /// <summary>
    /// The button is larger than the card, for hasty fingers. It stands a little inwards, so that its glow stays on
    /// the screen.
    /// </summary>
    public static UiRect Build(ControllerCardUi card, float x) => new("card", x, 300, 0, 0)
    {
        card,
        (card.animator = new(choosing)),
        new UiRect(card.buttonControllerScalable = new(), -MathF.Sign(x) * 10, 0, 280, 400, "button")
        {
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            new UiRect("Face", 0, 0, 0, 0)
            {
                new UiRect("Glow", 0, 0, 320, 384) { new UiImage(SpellSigns.CardGlow) },
                new UiRect(card.cardImage = new(SpellCards.Fire), 0, 0, 252, 315),
            },
        },
    };
}
