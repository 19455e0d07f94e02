/*
 * Draws a row of six arrows tilted by turns, leaves one out and asks for its tilt.
 * InitializeInherit shows the panel first, since it picks the gap from the panel's own arrows,
 * then gives the same index to Activate and GetAngle, which keeps the gap and the right answer in
 * step. The panel tilts its places once in Looks; later calls only change pictures, colours and
 * the mark.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Where does the missing arrow point?</summary>
public sealed class ModuleJourneyCollectingQuestArrows : ModuleJourneyCollectingQuestBase
{
    /// <summary>
    /// Lies past the end of the row, so no arrow equals it and none is left out.
    /// </summary>
    const int NoArrow = 999;

    /// <summary>
    /// GetAngle gives 45 or -45, and Offer takes the right one out, which leaves two wrong ones for
    /// two buttons. 135 is only ever a wrong answer.
    /// </summary>
    static readonly float[] angles = [45, -45, 135];

    ComponentPanelQuestArrows componentPanelQuestArrows;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        componentPanelQuestArrows = Show<ComponentPanelQuestArrows>();
        var index = componentPanelQuestArrows.GetArrows().PickRandomIndex();
        componentPanelQuestArrows.Activate(Different.GetArrowImage(), index);
        Offer(ComponentPanelQuestArrows.GetAngle(index), angles, (button, angle) =>
        {
            button.SetValueImage(Different.GetArrowImage(), null);
            button.SetImageRotation(Turn.Euler(0, 0, angle));
        });
    }

    public override void ActionHide()
    {
        // Fills the gap again and turns the mark off while the riddle is being hidden.
        componentPanelQuestArrows.Activate(Different.GetArrowImage(), NoArrow);
        base.ActionHide();
    }
}

/// <summary>Arrows that go up and down, over three hills.</summary>
public sealed class ComponentPanelQuestArrows : ComponentPanelQuestBase
{
    readonly UiImage[] arrows = Images(6);
    readonly UiSign mark = new(Signs.Question, 0, 0, 84);

    /// <summary>
    /// Places 0, 2 and 4 get 45, places 1, 3 and 5 get -45. Looks and the right answer both come
    /// from here, so they can't drift apart.
    /// </summary>
    public static float GetAngle(int index) => index % 2 == 0 ? 45 : -45;

    protected override SceneNode[] Looks()
    {
        var places = Grid(arrows, arrows.Length, step: 130, size: 150);
        foreach (var (i, place) in places.Index())
            place.LocalEuler = new(0, 0, GetAngle(i));
        return [.. places, mark];
    }

    public UiImage[] GetArrows() => arrows;

    /// <param name="index">That of the one left out.</param>
    public void Activate(Sprite arrow, int index)
    {
        foreach (var (i, image) in arrows.Index())
        {
            image.Sprite = i == index ? RiddlePictures.Blank : arrow;
            image.Colour = i == index ? Blacked : Colour.White;
        }
        mark.Object.Active = index < arrows.Length;
        // For 999 the place is held to the last arrow, 5, so the lookup doesn't fail though the
        // mark is off.
        mark.AnchoredPosition = arrows.AtOrLast(index).Rect.AnchoredPosition;
    }
}
