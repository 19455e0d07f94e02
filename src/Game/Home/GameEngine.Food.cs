using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Home;

// the way between table and fridge
partial class GameEngine
{
    /// <summary>Tells the table that the player comes from the fridge, whatever was opened over it.</summary>
    static readonly Dictionary<string, string> fromFridge = new() { ["fromFridge"] = "true" };

    ModuleDinnerTable? moduleDinnerTable;

    void InitializeFood() => ObjectReferences.fridgeManager!.OnFridgeActivateAction += ListenerFridgeActivateAction;

    /// <summary>A task asks for that food: it is eaten if it is on the table, else the fridge opens at it.</summary>
    public static void QuestFeedClickAction(TFood tFood)
    {
        if (instance?.moduleDinnerTable is not { } table)
            return;
        if (table.IfFoodExistsAndVisible(tFood))
            table.AutoFoodClick(tFood);
        else
            ActivateFridge(tFood);
    }

    /// <summary>Pet and camera have come to the table.</summary>
    public static void ModuleDinnerTableStart()
    {
        if (Running.moduleDinnerTable != null)
            return;
        var wanted = Running.managerQuests.GetQuestFirstActivate(TQuest.Food)?.GetTFood() ?? TFood.None;
        if (wanted != TFood.None && !IfFromFridge() && Running.GetSelector().GetSettings<SettingsFridge>().GetFoodCount(wanted) == 0)
        {
            ActivateFridge(wanted);
            return;
        }
        var table = Running.moduleDinnerTable = Running.GetSelector().GetModule<ModuleDinnerTable>();
        table.ShowFood(wanted);
        table.OnFridgeLinkClickAction += () => ActivateFridge(TFood.None);
    }

    /// <summary>Who has just closed it isn't sent back.</summary>
    static bool IfFromFridge() => ObjectReferences.dinnerTableManager!.GetParameter("fromFridge") != null;

    public static void ModuleDinnerTableClose()
    {
        Running.moduleDinnerTable?.Destroy();
        Running.moduleDinnerTable = null;
    }

    static void ActivateFridge(TFood tFood) => InHome.Items.FindItem(ItemType.FRIDGE)?.ActivateItem(
        parameters: tFood == TFood.None ? null : new Dictionary<string, string> { ["tFood"] = tFood.ToString() });

    void ListenerFridgeActivateAction(TFood tFood)
    {
        var fridge = GetSelector().GetModule<ModuleFridge>();
        fridge.ScrollTo(tFood);
        fridge.OnActionMoreCoins += place =>
        {
            fridge.HideAllElements();
            this.CreatePanelCoinsMore([place], fridge.ShowAllElements);
        };
        fridge.OnActionClose += () =>
        {
            fridge.Destroy();
            InHome.MainManager.ActivateManager(ObjectReferences.dinnerTableManager!, parameters: fromFridge);
        };
    }
}
