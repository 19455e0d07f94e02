using KAVRO.Home;

namespace KAVRO.Pet;

/// <summary>A thing in the rooms that can be tapped. A tap that passes the gate makes the thing's manager the active one.</summary>
public class ControllerItem(ItemType type) : Component, IPointerDown, IPointerClick
{
    /// <summary>A need that rises by an amount every so many seconds while the thing is used.</summary>
    public readonly record struct Parameter(PlayerParameterType parameter, float increaseSpeed, float increaseAmount);

    readonly Parameter[] parameters =
        [.. from row in Numbers.Increases where row.Item == type select new Parameter(row.Need, row.Seconds, row.Amount)];

    int id;
    bool notClickable;
    SceneObject? glare;

    /// <summary>Where the pet and the camera go; nothing for things whose places come with their looks.</summary>
    public SceneNode? playerMoveTo, cameraMoveTo;

    public MeshRenderer? mainModelMeshRenderer;

    /// <summary>After the thing has made its manager active.</summary>
    public event Action? OnActivateAction;

    protected override void OnActive()
    {
        if (!ObjectReferences.itemControllers.Contains(this))
            ObjectReferences.itemControllers.Add(this);
    }

    protected override void OnInactive() => ObjectReferences.itemControllers.Remove(this);

    protected override void OnStart()
    {
        id = ObjectReferences.mainManager?.GetItemIndex() ?? 0;
        glare = Node.Find("blik")?.Object;
    }

    public int GetId() => id;
    public ItemType GetItemType() => type;
    public IReadOnlyList<Parameter> GetParameters() => parameters;

    /// <summary>The next tap fails, once: the finger slides the camera instead.</summary>
    public void NotClickable() => notClickable = true;

    /// <summary>Puts the material of the chosen look on the model.</summary>
    public virtual void ApplyCustomization(Material material)
    {
        if (mainModelMeshRenderer != null)
            mainModelMeshRenderer.Materials = [material];
    }

    // --- taps

    public void OnPointerDown(PointerEvent e)
    {
        if (PermissionsSystem.GetInstance().IfCanClickItem())
            ObjectReferences.gameManager?.ItemMouseDownRemember(this);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (IfCanClickThisItem())
            ActivateItem();
    }

    /// <summary>Asks the player's rights, his level, and what he is doing.</summary>
    public bool IfCanClickThisItem()
    {
        if (!PermissionsSystem.GetInstance().IfCanClickItem())
            return false;
        if (type is ItemType.FRIDGE or ItemType.DINNER_TABLE && GameEngine.GetSettingsLevel().GetCurrentLevel() < 2)
            return false;
        if (!notClickable && ObjectReferences.mainManager?.IfCanClickItem(type) == true)
            return true;
        notClickable = false;
        return false;
    }

    public void ActivateItem(bool breakCurrentCameraTask = true, bool ignoreLimitation = false,
        ManagerActivateType activateType = ManagerActivateType.DEFAULT, IReadOnlyDictionary<string, string>? parameters = null)
    {
        OnActivateAction?.Invoke();
    }

    // --- gleam

    public void ActivaetGlare() => Show(glare, true);

    public void DeactivaetGlare() => Show(glare, false);

    static void Show(SceneObject? glare, bool value)
    {
        if (glare != null)
            glare.Active = value;
    }
}

/// <summary>Its door wears the same material.</summary>
public sealed class ControllerItemToilet() : ControllerItem(ItemType.TOILET)
{
    public MeshRenderer? toiletDorMeshRenderer;

    public override void ApplyCustomization(Material material)
    {
        base.ApplyCustomization(material);
        if (toiletDorMeshRenderer != null)
            toiletDorMeshRenderer.Materials = [material];
    }
}
