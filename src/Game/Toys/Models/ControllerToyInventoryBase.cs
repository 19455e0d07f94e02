namespace KAVRO.Toys;

/// <summary>A weapon or an accessory as a toy wears it. From the pool it comes back as the same item.</summary>
public sealed class ControllerToyInventoryBase : Controller3DBase
{
    TToyInventory tToyInventory;
    ToyItem? thing;

    public static ControllerToyInventoryBase Build()
    {
        var model = new ControllerToyInventoryBase();
        _ = new SceneNode("ControllerToyInventory") { model };
        return model;
    }

    protected override void EnableInherit()
    {
        GetModifier<ModifierScaleChangeTime>().Deactivate();
        thing?.Renderer.Object.Active = true;
    }

    /// <summary>Out of sight, and without a mesh to be made, until the toy is destroyed.</summary>
    public void Park(ControllerToyBase toy, Vector3 place)
    {
        SetParent(toy, resetTransform: true, worldPositionStays: false);
        Node.LocalPosition = place;
        thing?.Renderer.Object.Active = false;
    }

    public void SetMaterial(Material material) => thing?.Renderer.Materials = [material];

    public TToyInventory GetTToyInventory() => tToyInventory;

    /// <summary>Once, when it is new.</summary>
    public void SetTToyInventory(TToyInventory value)
    {
        tToyInventory = value;
        thing = new($"{value}");
        Object.Name = $"{value}";
        Node.Add(thing.Node);
    }

    public void AnimationBounce(int times) => ToyBounce.Play(this, times);
}
