/*
 * Shows one picture beside a heart and a tile with a question mark, and asks which picture goes
 * with it. One index chooses both the question and its answer, so the two lists must keep the same
 * order; the wrong answers are the partners of other questions.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>What belongs to this?</summary>
public sealed class ModuleJourneyCollectingQuestIcons : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var index = Different.GetQuestIconsButtons().PickRandomIndex();
        Show<ComponentPanelQuestIcons>().Activate(Different.GetQuestIconsButtons()[index]);
        Offer(Different.GetQuestIcons().AtOrLast(index), Different.GetQuestIcons());
    }
}

public sealed class ComponentPanelQuestIcons : ComponentPanelQuestBase
{
    readonly UiImage image = new();

    protected override SceneNode[] Looks() =>
    [
        Glow(-220),
        new UiRect(image, -220, 0, 250, 250),
        new UiSign(Signs.Heart, 20, 0, 100),
        new UiSign(RiddlePictures.ShapeTile, 240, 0, 210),
        new UiSign(Signs.Question, 240, 0, 150),
    ];

    public void Activate(Sprite shape) => image.Sprite = shape;
}
