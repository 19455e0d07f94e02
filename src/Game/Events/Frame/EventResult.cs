/*
 * Builds and plays the show of three stars that PanelEventsMain starts when a level has brought
 * new ones. Build leaves the tree inactive; Show first sets each star lit or unlit, then switches
 * the tree on. One clip scales rays and stars up in turn and back to nothing.
 */
namespace KAVRO.Events;

/// <summary>The stars of a level, large over the pet's head: they pop up one after the other amid confetti, and go.</summary>
public sealed class EventResult : Component
{
    static readonly Machine motions = new("EventResult", layers:
    [
        new(
        [
            new("Show", new("Show", 3,
                Pop("Rays", 0.2f),
                Pop("Left", 0.15f),
                Pop("Middle", 0.4f),
                Pop("Right", 0.65f))),
        ], []),
    ]);

    [Set] UiImage[] stars;

    public static UiRect Build(EventResult result, float x, float y)
    {
        // The index runs left, middle, right, the order in which Show lights them. In the tree the
        // middle star is added last, so that it lies over its neighbours.
        result.stars = [new(EventPictures.BigStar), new(EventPictures.BigStar), new(EventPictures.BigStarUnlit)];
        var rect = new UiRect(nameof(EventResult), x, y, 0, 0)
        {
            result,
            new Animator(motions),
            new UiRect("Rays")
            {
                new UiRect("Spin", 0, 0, 1050, 1050)
                {
                    new UiImage(Signs.Rays) { Colour = Palette.Coin.Top.Shade(0.4f) },
                    new Animator(PanelMotions.Spin),
                },
            },
            new UiRect("Confetti") { new Particles(Bursts.Get("Confetti")![0]) },
            new UiRect(result.stars[0], -275, -50, 310, 310, "Left") { LocalEuler = new(0, 0, 14) },
            new UiRect(result.stars[2], 275, -50, 310, 310, "Right") { LocalEuler = new(0, 0, -14) },
            new UiRect(result.stars[1], 0, 40, 390, 390, "Middle"),
        };
        rect.Object.Active = false;
        return rect;
    }

    /// <summary>
    /// For a start of 0.4 the part is invisible until then, full size at 0.75, held to 2.5 and gone
    /// at 2.8, within the clip's 3 seconds.
    /// </summary>
    static Track Pop(string part, float start) => new(part, Channel.Scale,
        new(0, default),
        new(start, default, Ease.Back),
        new(start + 0.35f, Vector3.One),
        new(2.5f, Vector3.One, Ease.In),
        new(2.8f, default));

    /// <summary>
    /// A count of 2 lights left and middle; 0 leaves all three unlit.
    /// </summary>
    public void Show(int starsCount)
    {
        foreach (var (i, star) in stars.Index())
            star.Sprite = i < starsCount ? EventPictures.BigStar : EventPictures.BigStarUnlit;
        Object.Active = true;
    }
}
