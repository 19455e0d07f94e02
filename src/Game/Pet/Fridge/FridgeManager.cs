namespace KAVRO.Pet;

/// <summary>The pet waits while the player shops in the fridge.</summary>
public sealed class FridgeManager : ItemManager
{
    TFood tFood;

    /// <summary>The camera has come to the fridge; with the food to look for, or none.</summary>
    public event Action<TFood>? OnFridgeActivateAction;

    protected override void OnWake() => ObjectReferences.fridgeManager = this;

    public override ManagerType GetManagerType() => ManagerType.FRIDGE;

    public override void Activate(MainManager mainManager)
    {
        InHome.Camera.OnItemZoomed += ListenerItemZoomed;
        var wanted = KAVRO_Helper.ParseEnum(GetParameter("tFood") ?? "", TFood.None);
        tFood = Enum.IsDefined(wanted) ? wanted : TFood.None;
        base.Activate(mainManager);
    }

    public override void Deactivate(MainManager mainManager)
    {
        InHome.Camera.OnItemZoomed -= ListenerItemZoomed;
        base.Deactivate(mainManager);
    }

    void ListenerItemZoomed(ItemType item) => OnFridgeActivateAction?.Invoke(tFood);
}
