/*
 * Builds the notice that tells the player the connection is gone, with a board that pops up by an
 * animation. Build leaves it switched off, so it is seen only once someone activates its root.
 */
namespace KAVRO.Race.Running;

/// <summary>Says why the race has stopped, and stays until the player leaves.</summary>
public sealed class PanelDisconected : PanelBase
{
    /// <summary>
    /// The track finds its target by name, so "Notice" here and the board's name in Build have to
    /// change together.
    /// </summary>
    static readonly Machine popping = Machine.Loop("Notice", new("Pop", 0.35f,
        new Track("Notice", Channel.Scale, new(0, Vector3.Zero, Ease.Back), new(0.35f, Vector3.One))));

    public static UiRect Build()
    {
        var root = new UiRect(nameof(PanelDisconected), 0, 270)
        {
            new PanelDisconected(),
            new Animator(popping),
            new UiBoard("Notice", 0, 0, 780, 400, "Disconnected", Palette.Blue)
            {
                new UiSign(Signs.Large(RaceSigns.Offline, 190), 0, 30, 190),
                new UiRect("Reason", 0, -110, 680, 70) { UiLabel.Ink("The race was cut short", 52), new LocalizationUiText() },
            },
        };
        root.Object.Active = false;
        return root;
    }
}
