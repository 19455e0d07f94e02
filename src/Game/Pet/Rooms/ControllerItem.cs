using KAVRO.Customization;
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
    public SceneNode? playerMoveTo;
    public SceneNode? cameraMoveTo;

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
        // a guest can use nothing
        if (PermissionsSystem.GetInstance().IfGuest())
            DeactivaetGlare();
    }

    public int GetId() => id;
    public ItemType GetItemType() => type;
    public IReadOnlyList<Parameter> GetParameters() => parameters;

    /// <summary>The tap that is under way fails: the finger slides the camera instead.</summary>
    public void NotClickable() => notClickable = true;

    /// <summary>Puts the material of the chosen look on the model, in its first slot; the others keep their own colours.</summary>
    public virtual void ApplyCustomization(Material material)
    {
        if (mainModelMeshRenderer != null)
            mainModelMeshRenderer.Materials[0] = material;
    }

    // --- taps

    public void OnPointerDown(PointerEvent e)
    {
        // a slide spoils the tap that it grew out of, no later one; the second click on a dog that walks on isn't meant for this
        notClickable = ObjectReferences.playerController?.IfJustTouched() == true;
        if (PermissionsSystem.GetInstance().IfCanClickItem())
            ObjectReferences.gameManager?.ItemMouseDownRemember(this);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (GetTableBefore() is { } table && WhyDeaf() == null)
        {
            table.ActivateItem();
            return;
        }
        e.NextCounts = !IfCanClickThisItem();
        if (e.NextCounts)
            return;
        ManagerMusic.Play(MusicType.button_click_1);
        Use();
    }

    /// <summary>What a tap on it leads to.</summary>
    protected virtual void Use() => ActivateItem();

    /// <summary>Asks the player's rights, his level, and what he is doing.</summary>
    public bool IfCanClickThisItem()
    {
        var why = WhyDeaf() ?? (
            GetTableBefore() != null ? "the way leads over the table"
            : !InHome.MainManager.IfCanClickItem(type) ? $"not during {InHome.MainManager.GetActiveManager()?.GetManagerType()}"
            : ObjectReferences.mainCameraController?.CompareCutrrentActiveItem(id) != false ? "the camera is there already"
            : null);
        if (why != null)
            Input.Trace($"{type} refuses: {why}");
        return why == null;
    }

    /// <summary>What keeps any tap from this thing; nothing when it hears.</summary>
    protected virtual string? WhyDeaf() =>
        !PermissionsSystem.GetInstance().IfCanClickItem() ? "the player may use nothing here"
        : type is ItemType.FRIDGE or ItemType.DINNER_TABLE && GameEngine.GetSettingsLevel().IfNewcomer() ? "the player is new"
        : notClickable || ObjectReferences.gameManager?.IfSlidingOrZooming() != false ? "the finger slides or zooms, or has just tapped the dog"
        : null;

    /// <summary>A dog that roams goes to the fridge by way of the table.</summary>
    ControllerItem? GetTableBefore() =>
        type == ItemType.FRIDGE && InHome.MainManager.GetActiveManager() == InHome.FreeRoam && !GameEngine.IfGiftWaiting()
            ? ObjectReferences.itemControllers.Find(item => item.GetItemType() == ItemType.DINNER_TABLE)
            : null;

    /// <param name="breakCurrentCameraTask">Or the camera finishes first what it is doing.</param>
    /// <param name="ignoreLimitation">Also when the pet doesn't need it.</param>
    public void ActivateItem(bool breakCurrentCameraTask = true, bool ignoreLimitation = false,
        ManagerActivateType activateType = ManagerActivateType.DEFAULT, IReadOnlyDictionary<string, string>? parameters = null)
    {
        if (type == ItemType.BALL && ObjectReferences.footballManager is { } football)
        {
            InHome.MainManager.ActivateManager(football);
            return;
        }
        if (GetItemManager() is not { } manager)
            return;
        if (!ignoreLimitation && Refuse())
            return;
        manager.SetParameters(this.parameters);
        if (GetPoses() is { } poses)
        {
            manager.SetCameraMoveTo(poses.cameraActivatePosition, poses.cameraActivateRotation, id, type, breakCurrentCameraTask);
            manager.SetPlayerMoveTo(poses.playerActivatePosition, poses.playerActivateRotation, this);
        }
        else
        {
            manager.SetCameraMoveTo(cameraMoveTo, id, type, breakCurrentCameraTask);
            manager.SetPlayerMoveTo(playerMoveTo, this);
        }
        InHome.MainManager.ActivateManager(manager, activateType, parameters);
        OnActivateAction?.Invoke();
    }

    /// <summary>Whether the pet has no need of this thing; then it says so.</summary>
    public bool Refuse()
    {
        if (!IfNotNeeded(Numbers.ShowerGate / 100f))
            return false;
        InHome.Pet.AnimationController<PlayerAnimationCommon>().FailureAnimation();
        return true;
    }

    /// <summary>What is done at this thing; nothing for mere furniture.</summary>
    ItemManager? GetItemManager() => type switch
    {
        ItemType.EVENT_BOARD => ObjectReferences.questEventBoardManager,
        ItemType.FRIDGE => ObjectReferences.fridgeManager,
        ItemType.DINNER_TABLE => ObjectReferences.dinnerTableManager,
        ItemType.SHOWER => ObjectReferences.showerItemManager,
        ItemType.TOILET => ObjectReferences.toiletItemManager,
        ItemType.BED => ObjectReferences.bedItemManager,
        ItemType.MIRROR => ObjectReferences.mirrorItemManager,
        ItemType.WARDROBE => ObjectReferences.wardrobeItemManager,
        ItemType.MINIGAME_SLOT_MACHINE => ObjectReferences.slotMachineManager,
        ItemType.JOURNEY_MAP => ObjectReferences.journeyMapManager,
        ItemType.GLOBE => ObjectReferences.globeManager,
        ItemType.DEFAULT => ObjectReferences.defaultItemManager,
        _ => null,
    };

    /// <summary>Where pet and camera go depends on the look of the furniture.</summary>
    SettingsCustomizationBase.ElementInfo? GetPoses() => type switch
    {
        ItemType.FRIDGE => GameEngine.GetElementInfo(TCustomization.Kitchen, TCustomizationElement.Fridge),
        ItemType.DINNER_TABLE => GameEngine.GetElementInfo(TCustomization.Kitchen, TCustomizationElement.Table),
        ItemType.TOILET => GameEngine.GetElementInfo(TCustomization.Bathroom, TCustomizationElement.Toilet),
        ItemType.MIRROR => GameEngine.GetElementInfo(TCustomization.Bathroom, TCustomizationElement.Mirror),
        ItemType.SHOWER => GameEngine.GetElementInfo(TCustomization.Bathroom, TCustomizationElement.Shower),
        ItemType.BED => GameEngine.GetElementInfo(TCustomization.Bedroom, TCustomizationElement.Bed),
        ItemType.WARDROBE => GameEngine.GetElementInfo(TCustomization.Bedroom, TCustomizationElement.Wardrobe),
        _ => null,
    };

    /// <summary>The pet sleeps, washes or goes to the toilet only when it has to.</summary>
    bool IfNotNeeded(float cleanAbove) => type switch
    {
        ItemType.BED => IfMet(PlayerParameterType.Sleep, BedSettings.GetUsablePercent()),
        ItemType.SHOWER => IfMet(PlayerParameterType.Hygiene, cleanAbove),
        ItemType.TOILET => IfMet(PlayerParameterType.Toilet, ToiletSettings.GetUsablePercent()),
        _ => false,
    };

    static bool IfMet(PlayerParameterType need, float above) =>
        GameEngine.GetSettingsPlayerParameters().GetValue(need) > above;

    // --- gleam

    /// <summary>Only what the pet can use and needs gleams.</summary>
    public void ActivaetGlare() =>
        glare?.Active = (type == ItemType.BALL || GetItemManager() != null)
            && !IfNotNeeded(ShowerSettings.GetUsablePercent());

    public void DeactivaetGlare() => glare?.Active = false;
    public SceneNode? GetGlare() => glare?.Node;
}

/// <summary>Its door wears the same material.</summary>
public sealed class ControllerItemToilet() : ControllerItem(ItemType.TOILET)
{
    public MeshRenderer? toiletDorMeshRenderer;

    public override void ApplyCustomization(Material material)
    {
        base.ApplyCustomization(material);
        if (toiletDorMeshRenderer != null)
            toiletDorMeshRenderer.Materials[0] = material;
    }
}
