/*
 * Builds the rink: a clear strip that catches the finger, and a field that holds the walls, the
 * stick, the pucks' container and the hint hand. The fade acts on the rect named Field, so the
 * strip stays out of it and is switched off separately in DestroyInherit. Pucks hang from the top
 * edge, stick and hand from the bottom.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Hockey;

partial class PanelEventHockey
{
    static readonly Machine motions = new("Rink", triggers: ["ActionHide"], layers:
    [
        new(
        [
            new("Show", new("Show", 0.4f, new Track("Field", Channel.Opacity, new(0, default), new(0.4f, Vector3.One)))),
            new("Hide", new("Hide", 0.6f, new Track("Field", Channel.Opacity, new(0, Vector3.One), new(0.6f, default)))),
        ],
        [
            new("Show", "Hide", "ActionHide"),
        ]),
    ]);

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    internal static PanelEventHockey Build()
    {
        var panel = new PanelEventHockey();
        // The strip is 1200 wide with its middle at 600, which the panel subtracts to get the
        // stick's place.
        _ = new UiRect(nameof(PanelEventHockey))
        {
            panel,
            (panel.animator = new(motions)),
            new UiRect(panel.controllerFingerTouch = new(), 0, 0, 2 * StripMiddle, 1920)
            {
                (panel.strip = new(null, takesTaps: true) { Colour = Colour.Clear }),
            },
            new UiRect("Field")
            {
                new UiGroup(),
                new UiSign(HockeyPictures.Rink, 0, 130, 1080).Anchor(0.5f, 0),
                Wall(side: -1),
                Wall(side: 1),
                ControllerHockeyStick.Build(panel.controllerHockeyStick = new(), StickY).Anchor(0.5f, 0),
                (panel.containerWashers = new UiRect("containerWashers", 0, 0, 0, 0).Anchor(0.5f, 1)),
                new UiRect(panel.handTap = new(), 0, HandY)
                {
                    // it drags, and taps nothing
                    new UiSign(Signs.ArrowLeft, -112, 56, 64),
                    new UiSign(Signs.ArrowRight, 112, 56, 64),
                    new UiSign(Signs.Hand, 0, 50, 180),
                }.Anchor(0.5f, 0),
            }.Stretch(),
        }.Stretch();
        return panel;
    }

    /// <summary>Its face is where a puck's rim turns round.</summary>
    static UiRect Wall(int side)
    {
        // Scaling by side mirrors the left wall. A puck turns at 480 and has a radius of 44, so
        // its rim gets to 524; keep the offset of 520 in step with these.
        var wall = new UiRect("Wall", side * 520, 0) { LocalScale = new(side, 1, 1) };
        for (var i = -4; i <= 4; i++)
            wall.Add(new UiSign(HockeyPictures.Wall, 0, i * 236, 240));
        return wall;
    }
}
