using KAVRO.Quests;

namespace KAVRO.Pet;

/// <summary>Lets needs rise step by step while the pet uses a thing, and sends flies after a dirty pet.</summary>
public sealed class ManagerPlayerParameters : ManagerBase
{
    const float HygieneCheckSeconds = 10;
    const int LastTaskWithoutFlies = 17;
    const float MoodCheckSeconds = 0.5f;

    /// <summary>So little food or soap makes the pet sad.</summary>
    const float Misery = 0.01f;

    sealed record PlayerParameterIncreaseInfo(
        PlayerParameterType playerParameterType, KAVRO_Timer increaseTimer, float increaseSpeed, float increaseValue);

    readonly List<PlayerParameterIncreaseInfo> increaseParametersList = [];
    readonly KAVRO_Timer hygieneCheckTimer = new();
    readonly KAVRO_Timer moodCheckTimer = new();
    SettingsPlayerParameters settingsPlayerParameters;
    SettingsQuests settingsQuests;

    protected override void InitializeInherit()
    {
        settingsPlayerParameters = GetSelector().GetSettings<SettingsPlayerParameters>();
        settingsQuests = GetSelector().GetSettings<SettingsQuests>();
    }

    /// <param name="increaseSpeed">Seconds until each rise; the first comes after as many.</param>
    public void StartIncreasing(PlayerParameterType need, float increaseSpeed, float increaseValue) =>
        increaseParametersList.Add(new(need, new KAVRO_Timer().Wait(increaseSpeed), increaseSpeed, increaseValue));

    public void StopIncreasing(PlayerParameterType need) => increaseParametersList.RemoveAll(info => info.playerParameterType == need);

    protected override void FixedUpdateInherit()
    {
        foreach (var info in increaseParametersList)
            if (info.increaseTimer.IfReady())
            {
                info.increaseTimer.Wait(info.increaseSpeed);
                settingsPlayerParameters.AddValue(info.playerParameterType, info.increaseValue);
            }

        CheckHygiene();
        CheckMood();
    }

    /// <summary>As long as the first tasks go on, needs are empty that the player doesn't know yet.</summary>
    void CheckMood()
    {
        if (!moodCheckTimer.IfReady() || ObjectReferences.playerController is not { } pet)
            return;
        moodCheckTimer.Wait(MoodCheckSeconds);
        pet.Life.Gloom = settingsQuests.GetQuestSid(-1) > LastTaskWithoutFlies && !PermissionsSystem.GetInstance().IfGuest()
            && (IsMissing(PlayerParameterType.Feed) || IsMissing(PlayerParameterType.Hygiene)) ? 1 : 0;
    }

    bool IsMissing(PlayerParameterType need) => settingsPlayerParameters.GetValue(need) < Misery;

    /// <summary>Newcomers are spared. Only a shower drives the flies away; they don't follow into finer places.</summary>
    void CheckHygiene()
    {
        if (ObjectReferences.mainManager?.GetActiveManager()?.GetManagerType() is not { } type || ObjectReferences.playerController is not { } pet)
            return;
        if (type is ManagerType.LEVEL_UP or ManagerType.WARDROBE or ManagerType.CUSTOMIZATION)
            pet.DeactivateFlies();
        else if (type != ManagerType.SHOWER && hygieneCheckTimer.IfReady())
        {
            hygieneCheckTimer.Wait(HygieneCheckSeconds);
            if (settingsQuests.GetQuestSid(-1) > LastTaskWithoutFlies
                && settingsPlayerParameters.GetValue(PlayerParameterType.Hygiene) < ShowerSettings.GetLowPercent())
                pet.ActivateFlies();
        }
    }
}
