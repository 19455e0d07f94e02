using KAVRO.Quests;

namespace KAVRO.Progression;

/// <summary>The player's level and the experience gathered in it. Each new level waits until the home has celebrated it.</summary>
[FullName("KAVRO.Settings.SettingsLevel")]
public sealed class SettingsLevel : SettingsBase
{
    const int NeedExpAtMaxLevel = 9999;

    /// <summary>At the last level it just grows.</summary>
    const int MostExp = 1_000_000_000;

    const int MoneyboxGemsForExp = 4;
    const int MoneyboxFromQuest = 11;

    public enum Key { CURRENT_LEVEL, CURRENT_LEVEL_EXP, LEVEL_UP_ACTION }

    readonly int[] levelsNeedExp = Numbers.LevelsNeedExp;
    SettingsItems settingsItems;
    SettingsQuests settingsQuests;

    protected override void InitializeInheritPost()
    {
        settingsItems = GetSelector()!.GetSettings<SettingsItems>();
        settingsQuests = GetSelector()!.GetSettings<SettingsQuests>();
    }

    protected override void ResetInherit()
    {
        foreach (var key in GetAllKeys<Key>())
            Delete(key);
        for (var level = 1; level <= levelsNeedExp.Length; level++)
            Delete(Key.CURRENT_LEVEL_EXP, level.ToString());
    }

    // --- level

    public int GetCurrentLevel() => Math.Clamp(GetPref(Key.CURRENT_LEVEL, 1), 1, levelsNeedExp.Length);
    public void SetCurrentLevel(int level) => SetPref(Key.CURRENT_LEVEL, Math.Clamp(level, 1, levelsNeedExp.Length));

    /// <summary>On the first level the player is led by the hand, and never fails.</summary>
    public bool IfNewcomer() => GetCurrentLevel() == 1;

    public bool IfCurrentLevelMax() => GetCurrentLevel() >= levelsNeedExp.Length;
    public int GetCurrentLevelNeedExp() => IfCurrentLevelMax() ? NeedExpAtMaxLevel : levelsNeedExp[GetCurrentLevel() - 1];

    // --- experience

    public int GetCurrentLevelExp() => Math.Clamp(
        GetPref(Key.CURRENT_LEVEL_EXP, 0, GetCurrentLevel().ToString()),
        0,
        IfCurrentLevelMax() ? MostExp : GetCurrentLevelNeedExp());

    public void SetCurrentLevelExp(int value) => SetPref(Key.CURRENT_LEVEL_EXP, value, GetCurrentLevel().ToString());
    public void ResetCurrentLevelExp() => SetCurrentLevelExp(0);

    /// <param name="isAddMoneyboxGems">Also puts gems aside for the moneybox, once the first tasks are done.</param>
    public void AddExp(int addExp, bool isAddMoneyboxGems)
    {
        if (isAddMoneyboxGems && settingsQuests.GetQuestSid(-1) >= MoneyboxFromQuest)
            settingsItems.AddItem(TItem.MoneyboxGemsStorage, MoneyboxGemsForExp * addExp);
        _AddExp(addExp);
    }

    /// <summary>What a level doesn't need goes on into the next. At the last level experience just grows.</summary>
    void _AddExp(int addExp)
    {
        while (true)
        {
            int total = GetCurrentLevelExp() + addExp, need = GetCurrentLevelNeedExp();
            SetCurrentLevelExp(total);
            if (total < need || IfCurrentLevelMax())
                return;
            SetCurrentLevel(GetCurrentLevel() + 1);
            AddLevelUpAction();
            if (total == need)
                return;
            addExp = total - need;
        }
    }

    // --- level-ups that the player hasn't seen yet

    /// <summary>Never more than lead from the first level to the present one.</summary>
    public int GetLevelUpAction()
    {
        var stored = GetPref(PrefKey.Of(Key.LEVEL_UP_ACTION), 0);
        return stored <= 0 ? 0 : Math.Min(stored, GetCurrentLevel() - 1);
    }

    public bool HasLevelUpAction() => GetLevelUpAction() > 0;
    public void AddLevelUpAction() => SetPref(Key.LEVEL_UP_ACTION, GetLevelUpAction() + 1);
    public void ReduceLevelUpAction() => SetPref(Key.LEVEL_UP_ACTION, Math.Max(0, GetLevelUpAction() - 1));
}
