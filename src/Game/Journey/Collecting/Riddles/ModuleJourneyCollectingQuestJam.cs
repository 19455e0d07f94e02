/*
 * Shows a jar of jam with its label blacked out, and asks for the label. One holder is drawn, and
 * its juice and label go to the panel together, so the colour of the jam and the dark outline both
 * hint at the right answer. Hiding the panel gives the label its colours back.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>What is this jam made of?</summary>
public sealed class ModuleJourneyCollectingQuestJam : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var juices = Different.GetJuiceHolderArray();
        var juice = Chance.Of(juices);
        Show<ComponentPanelQuestJam>().Activate(juice.juiceSprite, juice.labelSprite);
        // The label alone is the answer, so each jam needs a label of its own.
        Offer(juice.labelSprite, juices.Select(other => other.labelSprite));
    }
}

public sealed class ComponentPanelQuestJam : ComponentPanelQuestBase
{
    readonly UiImage imageJuice = new();
    readonly UiImage imageLabel = new();

    protected override SceneNode[] Looks()
    {
        var jar = new UiRect("Jar")
        {
            new UiSign(JamPictures.Jar, 0, 0, 200),
            new UiRect(imageJuice, 0, -72, 118, 116).PivotAt(0.5f, 0),
            new UiSign(JamPictures.Shine, 0, 0, 200),
            new UiSign(RiddlePictures.Doily, 0, -20, 84),
            new UiRect(imageLabel, 0, -20, 62, 62),
            new UiSign(JamPictures.Lid, 0, 0, 200),
        };
        // Scales the jar as a whole, so the parts keep their places: 200 becomes 300.
        jar.LocalScale = new(1.5f);
        return [jar];
    }

    public void Activate(Sprite juice, Sprite label)
    {
        imageJuice.Sprite = juice;
        imageLabel.Sprite = label;
        // Tints the picture instead of swapping it, so ActionHide needs only to set the colour.
        imageLabel.Colour = Blacked;
    }

    public override void ActionHide()
    {
        base.ActionHide();
        imageLabel.Colour = Colour.White;
    }
}
