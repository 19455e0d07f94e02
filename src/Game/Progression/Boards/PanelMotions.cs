/*
 * Defines the animations that boards and their pieces share. Moving builds each show and hide pair
 * from a place or scale away from rest, together with a fade, and SetShown switches between the
 * two by trigger. Spin and Bob loop without triggers and move the node that carries them.
 */
namespace KAVRO.Progression;

/// <summary>How boards come and go, on "ActionShow" and "ActionHide". They move the node "Container" and its group.</summary>
public static class PanelMotions
{
    const float Come = 0.4f;
    /// <summary>
    /// Has to stay below PanelInfoBase.HideSeconds, after which the board is switched off, or the
    /// motion is cut short.
    /// </summary>
    const float Go = 0.2f;

    public static readonly Machine Rise = Moving("Rise", Channel.Place, away: new(0, -260, 0), shown: Vector3.Zero);
    public static readonly Machine Pop = Moving("Pop", Channel.Scale, away: new(0.6f), shown: Vector3.One);
    /// <summary>
    /// Away and shown are equal, so only the opacity changes.
    /// </summary>
    public static readonly Machine Fade = Moving("Fade", Channel.Scale, away: Vector3.One, shown: Vector3.One);

    /// <summary>Comes once the home's own counters have faded from its place.</summary>
    public static readonly Machine Follow = Moving("Follow", Channel.Scale, away: Vector3.One, shown: Vector3.One, after: 0.1f);

    /// <summary>
    /// Opacity is full after a third of Come, about 0.13 seconds, while the movement goes on;
    /// "after" delays only the opacity.
    /// </summary>
    static Machine Moving(string name, Channel channel, Vector3 away, Vector3 shown, float after = 0) => Machine.ShowAndHide(name,
        new("Show", Come,
            new("Container", Channel.Active, new Key(0, Vector3.One)),
            new("Container", Channel.Opacity, new(after, default), new(after + Come / 3, Vector3.One)),
            new("Container", channel, new(0, away, Ease.Back), new(Come, shown))),
        new("Hide", Go,
            new("Container", Channel.Active, new(0, Vector3.One, Ease.Hold), new(Go, default)),
            new("Container", Channel.Opacity, new(0, Vector3.One), new(Go, default)),
            new("Container", channel, new(0, shown, Ease.In), new(Go, away))));

    public static void SetShown(this Animator animator, bool isShown)
    {
        // An opposite trigger still waiting would otherwise play after this one and undo it.
        animator.ResetTrigger(isShown ? "ActionHide" : "ActionShow");
        animator.Trigger(isShown ? "ActionShow" : "ActionHide");
    }

    /// <summary>For rays of light.</summary>
    public static readonly Machine Spin = Machine.Loop("Spin",
        new("Spin", 24, new Track("", Channel.Turn, new(0, default, Ease.Linear), new(24, new(0, 0, -360)))) { Loops = true });

    /// <summary>For what waits to be taken.</summary>
    public static readonly Machine Bob = Machine.Loop("Bob",
        new("Bob", 1.4f, new Track("", Channel.Place, new(0, default), new(0.7f, new(0, 12, 0)), new(1.4f, default))) { Loops = true });
}
