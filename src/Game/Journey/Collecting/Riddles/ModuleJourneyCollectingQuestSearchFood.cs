/*
 * Shows five foods and asks which of the three offered is among them. The right answer is any food
 * shown, and the wrong ones come from the rest of the list.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Which of the three foods is on the plate?</summary>
public sealed class ModuleJourneyCollectingQuestSearchFood : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var view = Show<ComponentPanelQuestSearchFood>();
        var shown = Different.GetFoodArray().PickRandomToArray(view.GetImagesCount());
        view.Activate(shown);
        // Taking out all the shown foods, not just the right one, keeps a second button from being
        // right as well. Of 14 foods at least 9 remain.
        Offer(Chance.Of(shown), Different.GetFoodArray().Except(shown));
    }
}

public sealed class ComponentPanelQuestSearchFood : ComponentPanelQuestBase
{
    readonly UiImage[] images = Images(5);

    protected override SceneNode[] Looks()
    {
        // The size is left at zero because Activate sets it from each picture.
        var places = Grid(images, images.Length, step: 156, size: 0);
        foreach (var (i, place) in places.Index())
        {
            // Moves the foods down and up by turns.
            place.AnchoredPosition += new Vector2(0, i % 2 == 0 ? -40 : 44);
            place.LocalScale = new(0.86f);
        }
        return places;
    }

    public int GetImagesCount() => images.Length;

    public void Activate(Sprite[] icons)
    {
        FillUp(images, icons);
        // An image without a sprite shrinks to nothing.
        foreach (var image in images)
            image.Rect.SizeDelta = image.Sprite?.Size ?? default;
    }
}
