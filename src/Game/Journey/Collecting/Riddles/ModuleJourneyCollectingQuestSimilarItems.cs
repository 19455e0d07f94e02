/*
 * Shows three things of one kind, the last as a dark shape, and asks what it is. A random choice
 * settles whether the row is swords or shields. The wrong answers come from the other kind, so
 * both the row and the shadow point to the right one.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>What goes on with the row, and casts this shadow?</summary>
public sealed class ModuleJourneyCollectingQuestSimilarItems : ModuleJourneyCollectingQuestBase
{
    const int SwordsPercent = 50;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var isSwords = Chance.Happens(SwordsPercent);
        var view = Show<ComponentPanelQuestSimilarItems>();
        var kind = isSwords ? Different.GetSwordsArray() : Different.GetShieldsArray();
        var shown = kind.PickRandomToArray(view.GetItemsCount());
        view.Activate(shown);
        // The last of the shown pictures, because Activate blacks out the last image. The two must
        // change together.
        Offer(shown[^1], isSwords ? Different.GetShieldsArray() : Different.GetSwordsArray());
    }
}

public sealed class ComponentPanelQuestSimilarItems : ComponentPanelQuestBase
{
    readonly UiImage[] itemsImage = Images(3);
    /// <summary>
    /// Stands at a fixed place, since the dark picture is always the last of the row.
    /// </summary>
    readonly UiSign image3Hover = new(Signs.Question, 335, -75, 90);

    protected override SceneNode[] Looks() =>
        [Glow(250), .. Grid(itemsImage, itemsImage.Length, step: 250, size: 200), image3Hover];

    public int GetItemsCount() => itemsImage.Length;

    public void Activate(Sprite[] items)
    {
        Fill(itemsImage, items);
        itemsImage[^1].Colour = Blacked;
        image3Hover.Object.Active = true;
    }

    public override void ActionHide()
    {
        base.ActionHide();
        image3Hover.Object.Active = false;
        Reveal(itemsImage);
    }
}
