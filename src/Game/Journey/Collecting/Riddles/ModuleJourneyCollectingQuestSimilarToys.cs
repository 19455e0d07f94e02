/*
 * Shows three toys of one family, the last blacked out, and offers that toy against toys of other
 * families. The family is drawn first, then as many of its toys as the panel has images.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Which toy is of the same family? The walk never draws this one.</summary>
public sealed class ModuleJourneyCollectingQuestSimilarToys : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var groups = Different.GetToysArray();
        var group = Chance.Of(groups);
        var view = Show<ComponentPanelQuestSimilarToys>();
        var shown = group.toysArray.PickRandomToArray(view.GetImagesCount());
        view.Activate(shown);
        // Each other family sends one random toy, so the two wrong ones need at least two more
        // families.
        Offer(shown[^1], groups.Except([group]).Select(other => Chance.Of(other.toysArray)));
    }
}

public sealed class ComponentPanelQuestSimilarToys : ComponentPanelQuestBase
{
    readonly UiImage[] images = Images(3);

    protected override SceneNode[] Looks() => [Glow(250), .. Grid(images, images.Length, step: 250, size: 220)];

    public int GetImagesCount() => images.Length;

    public void Activate(Sprite[] toys)
    {
        FillUp(images, toys);
        // Matches the right answer, the last of the toys shown.
        images[^1].Colour = Blacked;
    }

    public override void ActionHide()
    {
        base.ActionHide();
        Reveal(images);
    }
}
