/*
 * Draws three groups of controls, of which one at a time is open, and changes values in the
 * settings when their buttons are tapped. InitializeInherit fetches the settings and hooks up the
 * buttons, so the controls must be built before it. ShowSubMenu opens or closes a group and calls
 * UpdateView, which refreshes the cached isShown; FixedUpdateInherit reads that flag and redraws
 * while a group is open. Taps on counters and needs change only the settings, and the new figures
 * appear with the next redraw.
 */
using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Cheats;

/// <summary>Changes by hand what else takes hours: the pet's needs, and all that is counted.</summary>
public sealed partial class PanelCheats : PanelBase
{
    public enum SubMenuType { Parameters, Quests, Levels }

    /// <summary>The row of one need.</summary>
    sealed record ParametersControlHelper(PlayerParameterType parameters, UiText percent, UiText leftTime,
        ButtonController addButton, ButtonController reduceButton);

    /// <summary>The row of something counted.</summary>
    sealed record Counter(string name, Func<PanelCheats, string> shown, Action<PanelCheats> less, Action<PanelCheats> more);

    /// <summary>
    /// Each entry is paired by position with a row of counterRows, so the two must keep the same
    /// order. The table is static, hence the panel comes in as an argument.
    /// </summary>
    static readonly Counter[] counters =
    [
        new("Level", panel => $"{panel.settingsLevel.GetCurrentLevel()}", panel => panel.LevelChange(-1), panel => panel.LevelChange(1)),
        new("QuestsSid", panel => $"{panel.settingsQuests.GetQuestSid(-1)}", panel => panel.QuestsSidChange(-1), panel => panel.QuestsSidChange(1)),
        Item(TItem.Gems, 100, 10),
        Item(TItem.Coins, 100, 50),
        Item(TItem.MoneyboxGemsStorage, 10, 5),
        Steps("StepsEvents", ActivitySteps.Events),
        Steps("StepsGames", ActivitySteps.Games),
        Steps("StepsJourney", ActivitySteps.Journey),
        Steps("StepsGuests", ActivitySteps.Guests),
        Steps("StepsOnline", ActivitySteps.Online),
        Item(TItem.QuestsCanComplete, 1, 1),
    ];

    /// <summary>
    /// The steps down and up may differ: for Gems one tap takes 100 away and the other adds 10.
    /// </summary>
    static Counter Item(TItem tItem, int less, int more) => new(tItem.ToString(), panel => $"{panel.settingsItems.GetItem(tItem)}",
        panel => panel.settingsItems.SpendItem(tItem, less), panel => panel.settingsItems.AddItem(tItem, more));

    /// <summary>
    /// The count is read through the steps, but taps change the items under it: less takes one from
    /// both Base and Additional, more adds to Base alone.
    /// </summary>
    static Counter Steps(string name, ActivitySteps steps) => new(name,
        panel => $"{steps.GetCount(panel.settingsItems)}",
        panel =>
        {
            panel.settingsItems.SpendItem(steps.Base, 1);
            panel.settingsItems.SpendItem(steps.Additional, 1);
        },
        panel => panel.settingsItems.AddItem(steps.Base, 1));

    [Set] ButtonControllerScalable buttonShowCheatsParameters;
    [Set] ButtonControllerScalable buttonShowCheatsLevels;
    [Set] UiRect cheatsContainerParameters;
    [Set] UiRect cheatsContainerLevels;
    [Set] UiText levelExpLabel;
    [Set] ParametersControlHelper[] parametersControlHelper;
    [Set] (ButtonController Less, ButtonController More, UiText Text)[] counterRows;
    SettingsPlayerParameters settingsPlayerParameters;
    SettingsLevel settingsLevel;
    SettingsItems settingsItems;
    SettingsQuests settingsQuests;
    /// <summary>
    /// The answer of IfShown at the last UpdateView, so that a fixed step needn't ask the three
    /// containers again while all are closed.
    /// </summary>
    bool isShown;

    protected override void InitializeInherit()
    {
        settingsPlayerParameters = GetSelector().GetSettings<SettingsPlayerParameters>();
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        settingsQuests = GetSelector().GetSettings<SettingsQuests>();
        isShown = IfShown();
        Node.StandUpright(Height);
        InitializeQuests();
        buttonShowCheatsParameters.OnClickAction += _ => ShowSubMenu(SubMenuType.Parameters);
        buttonShowCheatsLevels.OnClickAction += _ => ShowSubMenu(SubMenuType.Levels);
        foreach (var need in parametersControlHelper)
        {
            // A tenth of the whole run: if a need takes 1000 to reach zero, its last update moves
            // 100 later, and 100 earlier with the other button.
            need.addButton.OnClickAction += _ => ParametersChange(need.parameters, 0.1f);
            need.reduceButton.OnClickAction += _ => ParametersChange(need.parameters, -0.1f);
        }
        // Zip stops at the shorter list, so a counter without a row gets no buttons and raises no
        // error.
        foreach (var (counter, row) in counters.Zip(counterRows))
        {
            row.Less.OnClickAction += _ => counter.less(this);
            row.More.OnClickAction += _ => counter.more(this);
        }
    }

    protected override DisableRules? DisableInherit()
    {
        Object.Active = false;
        return null;
    }

    protected override void FixedUpdateInherit()
    {
        if (isShown)
            UpdateView();
    }

    /// <summary>Opens one group and closes the others; an open one closes.</summary>
    public void ShowSubMenu(SubMenuType type)
    {
        // Each container reads only its own state before changing it, so the order of the three
        // doesn't matter. With Quests open, a tap on Levels closes Quests and opens Levels; a
        // second tap closes Levels too.
        cheatsContainerParameters.Object.Active = type == SubMenuType.Parameters && !cheatsContainerParameters.Object.Active;
        cheatsContainerLevels.Object.Active = type == SubMenuType.Levels && !cheatsContainerLevels.Object.Active;
        cheatsContainerQuests.Object.Active = type == SubMenuType.Quests && !cheatsContainerQuests.Object.Active;
        Node.SiblingIndex = int.MaxValue;
        UpdateView();
    }

    public bool IfShown() => cheatsContainerParameters.Object.Active || cheatsContainerLevels.Object.Active || cheatsContainerQuests.Object.Active;

    public void UpdateView()
    {
        // Refreshed before the check, so that closing the open group also stops the redraw in
        // fixed steps.
        isShown = IfShown();
        if (!isShown)
            return;
        foreach (var need in parametersControlHelper)
        {
            var secondsLeft = settingsPlayerParameters.GetTimeLeftInSeconds(need.parameters);
            // The cast cuts rather than rounds: 0.678 shows as 67%.
            need.percent.Text = $"{(int)(settingsPlayerParameters.GetValue(need.parameters) * 100)}%";
            need.leftTime.Text = ((int)secondsLeft).ToClock(2);
        }
        UpdateViewQuests();
        levelExpLabel.Text = $"{settingsLevel.GetCurrentLevelExp()}/{settingsLevel.GetCurrentLevelNeedExp()}";
        foreach (var (counter, row) in counters.Zip(counterRows))
            row.Text.Text = counter.shown(this);
    }

    /// <summary>Makes a need look fuller, or emptier, by that part of its whole run.</summary>
    public void ParametersChange(PlayerParameterType need, float percent) => settingsPlayerParameters.SetLastUpdateTime(need,
        settingsPlayerParameters.GetLastUpdateTime(need) + percent * settingsPlayerParameters.GetTimeReduceToZero(need));

    /// <summary>
    /// Experience is reset along with the level, so none gathered on the old level is carried over.
    /// </summary>
    void LevelChange(int by)
    {
        settingsLevel.SetCurrentLevel(settingsLevel.GetCurrentLevel() + by);
        settingsLevel.ResetCurrentLevelExp();
    }

    void QuestsSidChange(int by) => settingsQuests.SetQuestSid(-1, settingsQuests.GetQuestSid(-1) + by);
}
