/*
 * Shows one fruit and asks for its colour. The index is drawn from the colours but also chooses
 * the fruit, so the fruits and the colours must stand in the same order and be equally many.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Which colour has this fruit?</summary>
public sealed class ModuleJourneyCollectingQuestColorCrushwick : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var colours = Different.GetCrushwickColors();
        var index = colours.PickRandomIndex();
        Show<ComponentPanelQuestColorCrushwick>().Activate(index);
        Offer(colours[index], colours);
    }
}

public sealed class ComponentPanelQuestColorCrushwick : ComponentPanelQuestBase
{
    readonly UiSign[] fruits = Array.ConvertAll(RiddlePictures.Fruits, fruit => new UiSign(fruit, 0, 0, 270));

    protected override SceneNode[] Looks() => fruits;

    public void Activate(int index)
    {
        // Goes through every fruit, so the one of an earlier riddle is switched off too.
        foreach (var (i, fruit) in fruits.Index())
            fruit.Object.Active = i == index;
    }
}
