namespace KAVRO.Pet;

/// <summary>A plate that lies on the table below its food.</summary>
public sealed class ControllerDinnerTableDish : Controller2DBase
{
    [Set] SpriteRenderer mainModel;

    public void SetSortingLayerOrder(int order) => mainModel.Order = order;
    public int GetSortingLayerOrder() => mainModel.Order;

    public void MoveTo(Vector3 position, float speed) => GetModifier<ModifierMoveTo>().Activate(position, new() { moveSpeed = speed });

    public static ControllerDinnerTableDish Build()
    {
        var dish = new ControllerDinnerTableDish();
        // a little behind the food's flat picture, which then stands in its middle
        var flat = new SceneNode("mainModel", 0.066f, -0.17f, 0.22f) { (dish.mainModel = new(Tableware.Dish)) };
        flat.LocalEuler = new(90, 0, 0);
        flat.LocalScale = new(0.58f);
        _ = new SceneNode("ControllerDinnerTableDish") { dish, flat };
        return dish;
    }
}
