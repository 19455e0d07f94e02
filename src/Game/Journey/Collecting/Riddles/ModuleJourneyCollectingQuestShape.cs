/*
 * Two riddles that mirror each other: one shows a shape and offers outlines, the other shows an
 * outline and offers shapes. Both draw one index and use it for the two lists of RepositoryShapes,
 * which must therefore match place by place. They share one panel, which only lays the given
 * picture on a tile.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>Which outline has this shape?</summary>
public sealed class ModuleJourneyCollectingQuestShape : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var shapes = GetSelector().Repository<RepositoryShapes>();
        var index = shapes.GetShapesRandomIndex();
        Show<ComponentPanelQuestShape>().Activate(shapes.GetShape(index), Different.GetShapeBackground());
        // The same tile lies behind the question and the answers, so it gives no hint.
        Offer(shapes.GetShapePerimeter(index), shapes.shapesPerimeter, Different.GetShapeBackground());
    }
}

/// <summary>Which shape has this outline?</summary>
public sealed class ModuleJourneyCollectingQuestShapePerimeter : ModuleJourneyCollectingQuestBase
{
    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        var shapes = GetSelector().Repository<RepositoryShapes>();
        var index = shapes.GetShapesRandomIndex();
        Show<ComponentPanelQuestShape>().Activate(shapes.GetShapePerimeter(index), Different.GetShapeBackground());
        // The index that chose the outline shown chooses the shape here, which makes it the right
        // one.
        Offer(shapes.GetShape(index), shapes.shapes, Different.GetShapeBackground());
    }
}

public sealed class ComponentPanelQuestShape : ComponentPanelQuestBase
{
    readonly UiImage imageBackground = new();
    readonly UiImage image = new();

    protected override SceneNode[] Looks() =>
        [Glow(), new UiRect(imageBackground, 0, 0, 260, 260), new UiRect(image, 0, 0, 260, 260)];

    public void Activate(Sprite shape, Sprite background)
    {
        image.Sprite = shape;
        imageBackground.Sprite = background;
    }
}
