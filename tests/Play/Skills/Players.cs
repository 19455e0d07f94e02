using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Toys;

namespace KAVRO.Play;

/// <summary>The prepared players that plays of all subjects begin with. One for a single activity stands with its skill.</summary>
static class Players
{
    [Prepared("new")]
    static void New(SelectorForSettings stores) { }

    /// <summary>Has just got the dog.</summary>
    [Prepared("newdog")]
    static void NewDog(SelectorForSettings stores) =>
        stores.GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(true);

    /// <summary>The home is open, and nearly all that leads out of it.</summary>
    [Prepared("level5")]
    public static void Level5(SelectorForSettings stores) =>
        Come(stores, quests: 19, level: 5, exp: 3, coins: 240, gems: 60, moneybox: 45);

    /// <summary>A hungry, dirty pet, nothing in the fridge, and no task to lead the player.</summary>
    [Prepared("neglected")]
    public static void Neglected(SelectorForSettings stores)
    {
        Level5(stores);
        stores.GetSettings<SettingsItems>().SpendItem(TItem.QuestsCanComplete, 99);
        foreach (var food in stores.GetSettings<SettingsFridge>().GetFoodAll().Keys)
            stores.GetSettings<SettingsFridge>().RemoveFood(food, 99);
        stores.GetSettings<SettingsPlayerParameters>().SetValue(PlayerParameterType.Feed, 0.1f);
        stores.GetSettings<SettingsPlayerParameters>().SetValue(PlayerParameterType.Hygiene, 0.1f);
    }

    /// <summary>Everything is open but the last levels of the games.</summary>
    [Prepared("level20")]
    public static void Level20(SelectorForSettings stores) =>
        Come(stores, quests: 260, level: 20, exp: 12, coins: 2400, gems: 500, moneybox: 180);

    /// <summary>The cards that wait when the home opens.</summary>
    public static void Ask(SelectorForSettings stores, params SettingsQuests.QuestValues[] tasks) =>
        stores.GetSettings<SettingsQuests>().SaveQuests(tasks);

    /// <summary>Somebody who has a dog and has come so far.</summary>
    public static void Come(SelectorForSettings stores, int quests, int level, int exp, int coins, int gems, int moneybox)
    {
        stores.GetSettings<SettingsGameEngineBase>().SetFirstLaunchAlreadyBeen(true);
        stores.GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(true);
        stores.GetSettings<SettingsQuests>().SetQuestSid(-1, quests);
        stores.GetSettings<SettingsToysInventory>().SetGift0GaveOut(quests > 4);
        // the first monsters have been beaten
        stores.GetSettings<SettingsToys>().SetPref(SettingsToys.Key.EnemiesWave0Generated, true);
        stores.GetSettings<SettingsLevel>().SetCurrentLevel(level);
        stores.GetSettings<SettingsLevel>().SetCurrentLevelExp(exp);

        var items = stores.GetSettings<SettingsItems>();
        items.SetItem(TItem.Coins, coins);
        items.SetItem(TItem.Gems, gems);
        items.SetItem(TItem.MoneyboxGems, moneybox);

        foreach (var food in (TFood[])[TFood.Apple, TFood.Milk, TFood.Pizza, TFood.Carrot])
            stores.GetSettings<SettingsFridge>().AddFood(food, 2);
        foreach (var need in (PlayerParameterType[])[PlayerParameterType.Sleep, PlayerParameterType.Feed, PlayerParameterType.Toilet, PlayerParameterType.Hygiene])
            stores.GetSettings<SettingsPlayerParameters>().SetValue(need, 0.75f);
    }
}
