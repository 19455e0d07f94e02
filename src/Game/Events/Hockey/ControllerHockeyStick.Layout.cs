/*
 * Builds the stick's scene tree and its motions: a blow, and a slide out of sight below. ActionHit
 * and ActionHide pull the triggers, and the tracks move the rect named Body, so that name must
 * match in both places. The collider sits on the outer rect, so the blow moves the picture and not
 * the contact area.
 */
namespace KAVRO.Events.Hockey;

partial class ControllerHockeyStick
{
    /// <summary>
    /// Hit ends with Body back at rest, so it needs no way back to Idle.
    /// </summary>
    static readonly Machine motions = new("Stick", triggers: ["ActionHit", "ActionHide"], layers:
    [
        new(
        [
            new("Idle"),
            new("Hit", new("Hit", 0.3f,
                new("Body", Channel.Place,
                    new(0, new(0, 12, 0), Ease.Out),
                    new(0.06f, new(0, 26, 0), Ease.Back),
                    new(0.3f, default)),
                new("Body", Channel.Turn,
                    new(0, default, Ease.Out),
                    new(0.06f, new(0, 0, -9), Ease.Back),
                    new(0.3f, default)))),
            new("Hide", new("Hide", 0.5f, new Track("Body", Channel.Place, new(0, default, Ease.In), new(0.5f, new(0, -420, 0))))),
        ],
        [
            new("*", "Hide", "ActionHide"),
            new("*", "Hit", "ActionHit", Fade: 0),
        ]),
    ]);

    internal static UiRect Build(ControllerHockeyStick stick, float y)
    {
        // Both ice pictures start transparent; FadeIce brings them in.
        var unseen = Colour.White.WithAlpha(0);
        return new(stick, 0, y, BladeWidth, 44, nameof(ControllerHockeyStick))
        {
            (stick.animator = new(motions)),
            new BoxCollider { Size = new(BladeWidth, 44, 44) },
            new UiRect("bottomIce", 0, -14, 300, 130) { (stick.bottomIce = new(HockeyPictures.BottomIce) { Colour = unseen }) },
            new UiRect("Body", 0, 0, 360, 520)
            {
                new UiImage(HockeyPictures.Stick),
                new UiRect("stickIce")
                {
                    (stick.stickIce = new(HockeyPictures.StickIce) { Colour = unseen, FillKind = FillKind.Up }),
                }.Stretch(),
            },
        };
    }
}
