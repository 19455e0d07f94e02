/*
 * Shows a number and asks for the button with so many swords. Each button gets a copy of the
 * images template, filled with random swords, so only their number matters; the base class removes
 * the copies when the riddle is hidden.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Which button has so many swords?</summary>
public sealed class ModuleJourneyCollectingQuestMathReverse : ModuleJourneyCollectingQuestWithGroups
{
    const int Fewest = 2;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var template = Different.GetControllerImagesSet();
        // Stops one short of the template's images. Three different answers need at least five
        // images, which give 2, 3 and 4.
        var counts = Numbers(Fewest, template.GetImagesCount() - 1);
        var asked = Chance.Of(counts);
        Show<ComponentPanelQuestMathReverse>().Activate(asked);
        Offer(asked, counts,
            (button, count) => CopyOnto(button, template).SetSprites(Different.GetSwordsArray().PickRandomToArray(count)));
    }
}

public sealed class ComponentPanelQuestMathReverse : ComponentPanelQuestBase
{
    readonly UiText countText = UiLabel.Ink("", 230);

    protected override SceneNode[] Looks() => [Glow(), new UiRect(countText, 0, 0, 300, 280)];

    public void Activate(int count) => countText.Text = $"{count}";
}
