namespace KAVRO.Toys;

/// <summary>A weapon or an accessory as a toy wears it.</summary>
public abstract class ControllerToyInventoryBase : Controller3DBase
{
    [Set] MeshRenderer[] meshes;
    TToyInventory tToyInventory;

    public static ControllerToyInventoryBase Build(TToyInventory item, ControllerToyInventoryBase model)
    {
        var thing = new ToyItem($"{item}");
        model.meshes = [thing.Renderer];
        _ = new SceneNode($"{item}") { model, thing.Node };
        return model;
    }

    protected override void EnableInherit()
    {
        GetModifier<ModifierScaleChangeTime>().Deactivate();
        foreach (var mesh in meshes)
            mesh.Object.Active = true;
    }

    /// <summary>Out of sight, and without a mesh to be made, until the toy is destroyed.</summary>
    public void Park(ControllerToyBase toy, Vector3 place)
    {
        SetParent(toy, resetTransform: true, worldPositionStays: false);
        Node.LocalPosition = place;
        foreach (var mesh in meshes)
            mesh.Object.Active = false;
    }

    public void SetMaterial(Material material)
    {
        foreach (var mesh in meshes)
            mesh.Materials = [material];
    }

    public TToyInventory GetTToyInventory() => tToyInventory;
    public void SetTToyInventory(TToyInventory value) => tToyInventory = value;
    public void AnimationBounce(int times) => ToyBounce.Play(this, times);
}

// pools go by class
public sealed class ControllerToyInventoryWand01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryWand05 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryWand07 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryWand09 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryWand10 : ControllerToyInventoryBase;
public sealed class ControllerToyInventorySword03 : ControllerToyInventoryBase;
public sealed class ControllerToyInventorySword04 : ControllerToyInventoryBase;
public sealed class ControllerToyInventorySword05 : ControllerToyInventoryBase;
public sealed class ControllerToyInventorySword09 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryShield02 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryShield03 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryShield06 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryShield09 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryGlassesA : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryMinihat : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryMustache : ControllerToyInventoryBase;
public sealed class ControllerToyInventorySantahat : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryScarfA : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryAstronautHelmet01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryBeachHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryBikeHelmet01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryCaptainsHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryChristmasElfHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryDetectiveHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryFBIHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryHelmet01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryLeprechaunHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryMafiaHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryNurseHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryPaperbag01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryPoliceHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryRugbyHelmet01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventorySailorHat01 : ControllerToyInventoryBase;
public sealed class ControllerToyInventoryUncleSamHat01 : ControllerToyInventoryBase;
