/*
 * Fills a data folder with a ready-made saved game, picked by name. Make looks the name up in a
 * table of recipes, opens the text store on the folder, lets the recipe write through the settings
 * stores, and flushes. Recipes for a player who has come some way share Come, which sets progress,
 * items, food and needs from its arguments; a recipe may then change what Come wrote.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>Saved games made by code: how far a player has come.</summary>
static class Players
{
    /// <summary>
    /// Names are matched exactly, case included. "new" writes nothing, so Make only opens and
    /// flushes the store for it.
    /// </summary>
    static readonly Dictionary<string, Action<SelectorForSettings>> known = new()
    {
        ["new"] = _ => { },
        // the home is open, and nearly all that leads out of it
        ["level5"] = stores => Come(stores, quests: 19, level: 5, exp: 3, coins: 240, gems: 60, moneybox: 45),
        // a hungry, dirty pet, nothing in the fridge, and no task to lead the player
        ["neglected"] = stores =>
        {
            Come(stores, quests: 19, level: 5, exp: 3, coins: 240, gems: 60, moneybox: 45);
            stores.GetSettings<SettingsItems>().SpendItem(TItem.QuestsCanComplete, 99);
            foreach (var food in stores.GetSettings<SettingsFridge>().GetFoodAll().Keys)
                stores.GetSettings<SettingsFridge>().RemoveFood(food, 99);
            // Must follow Come, which sets these to 0.75 and would overwrite the 0.1; Sleep and
            // Toilet stay at 0.75.
            stores.GetSettings<SettingsPlayerParameters>().SetValue(PlayerParameterType.Feed, 0.1f);
            stores.GetSettings<SettingsPlayerParameters>().SetValue(PlayerParameterType.Hygiene, 0.1f);
        },
        // everything is open
        ["level20"] = stores => Come(stores, quests: 260, level: 20, exp: 12, coins: 2400, gems: 500, moneybox: 180),
    };

    sealed class Engine : GameEngineBase;

    public static void Make(string name, string folder)
    {
        // Looked up first, so an unknown name fails before the data folder is changed or the store
        // opened.
        if (!known.TryGetValue(name, out var make))
            throw new PlayException($"there is no saved player \"{name}\"; there are {string.Join(", ", known.Keys)}");
        // Static state: it still points to this folder after Make returns.
        App.DataFolder = folder;
        TextStore.Open(folder);
        make(new(new Engine()));
        // Not reached if the recipe throws.
        TextStore.Flush();
    }

    static void Come(SelectorForSettings stores, int quests, int level, int exp, int coins, int gems, int moneybox)
    {
        stores.GetSettings<SettingsGameEngineBase>().SetFirstLaunchAlreadyBeen(true);
        stores.GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(true);
        stores.GetSettings<SettingsQuests>().SetQuestSid(-1, quests);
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
