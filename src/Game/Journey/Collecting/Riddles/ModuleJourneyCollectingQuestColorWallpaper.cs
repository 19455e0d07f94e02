/*
 * Shows a patterned paper with a hole in it and offers pieces cut from several papers. One paper
 * is drawn at random; the panel takes it as its background and Offer takes it as the right answer.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Which piece mends this paper?</summary>
public sealed class ModuleJourneyCollectingQuestColorWallpaper : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var papers = GetSelector().Repository<RepositoryColoredPaper>();
        var paper = papers.GetColoredPaper(papers.GetColoredPaperRandomIndex());
        Show<ComponentPanelQuestColorWallpaper>().Activate(paper);
        // The piece has the same form on each button; only the paper given as its background tells
        // the answers apart.
        Offer(paper, papers.coloredPaper, (button, offered) => button.SetValueImage(Different.GetWallpaperPart(), offered));
    }
}

public sealed class ComponentPanelQuestColorWallpaper : ComponentPanelQuestBase
{
    readonly UiImage imageBackground = new();

    protected override SceneNode[] Looks() =>
    [
        new UiRect(imageBackground, 0, 0, 284, 284),
        new UiSign(RiddlePictures.PaperHole, 8, 8, 190),
        new UiSign(Signs.Question, 2, 2, 62),
    ];

    public void Activate(Sprite background) => imageBackground.Sprite = background;
}
