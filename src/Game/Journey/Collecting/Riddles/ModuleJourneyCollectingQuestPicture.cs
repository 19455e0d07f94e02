/*
 * Shows a picture cut into pieces with one blacked out under a question mark, and offers pieces of
 * the same picture. The index of the missing piece goes to the panel and also picks the right
 * answer. Hiding the riddle removes the mark and reveals the images.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Which piece is missing from the picture?</summary>
public sealed class ModuleJourneyCollectingQuestPicture : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var pieces = GetSelector().Repository<RepositoryJourneyCollectingPictures>().GetImagesRandom();
        var missing = pieces.PickRandomIndex();
        Show<ComponentPanelQuestPicture>().Activate(pieces, missing);
        Offer(pieces[missing], pieces, (button, piece) => button.SetValueImage(piece, piece));
    }
}

public sealed class ComponentPanelQuestPicture : ComponentPanelQuestBase
{
    readonly UiImage[] images = Images(6);
    readonly UiSign mark = new(Signs.Question, 0, 0, 100);

    protected override SceneNode[] Looks() => [.. Grid(images, RiddlePictures.PuzzleColumns, step: 139, size: 140), mark];

    public void Activate(Sprite[] pieces, int emptyIndex)
    {
        FillUp(images, pieces);
        // A picture with fewer than six pieces has its spare places blacked too: with four, places
        // 4 and 5 go dark beside the missing one.
        foreach (var (i, image) in images.Index())
            image.Colour = i == emptyIndex || i >= pieces.Length ? Blacked : Colour.White;
        mark.Object.Active = true;
        mark.AnchoredPosition = images.AtOrLast(emptyIndex).Rect.AnchoredPosition;
    }

    public override void ActionHide()
    {
        base.ActionHide();
        mark.Object.Active = false;
        Reveal(images);
    }
}
