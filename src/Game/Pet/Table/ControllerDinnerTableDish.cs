namespace KAVRO.Pet;

/// <summary>A plate that lies on the table below its food.</summary>
public sealed class ControllerDinnerTableDish : Controller2DBase
{
    [Set] SpriteRenderer mainModel = null!;

    public void SetSortingLayerOrder(int order) => mainModel.Order = order;
    public int GetSortingLayerOrder() => mainModel.Order;

    public void MoveTo(Vector3 position, float speed) => GetModifier<ModifierMoveTo>().Activate(position, new() { moveSpeed = speed });

    public static ControllerDinnerTableDish Build()
    {
        var dish = new ControllerDinnerTableDish();
        var flat = new SceneNode("mainModel", 0, -0.22f, 0) { (dish.mainModel = new(Tableware.Dish)) };
        (flat.LocalEuler, flat.LocalScale) = (new(90, 0, 0), new(0.8f));
        _ = new SceneNode("ControllerDinnerTableDish") { dish, flat };
        return dish;
    }
}
