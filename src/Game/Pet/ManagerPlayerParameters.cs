namespace KAVRO.Pet;

/// <summary>Lets needs rise step by step while the pet uses a thing.</summary>
public sealed class ManagerPlayerParameters : ManagerBase
{
    sealed record PlayerParameterIncreaseInfo(PlayerParameterType playerParameterType, KAVRO_Timer increaseTimer, float increaseSpeed, float increaseValue);

    readonly List<PlayerParameterIncreaseInfo> increaseParametersList = [];
    SettingsPlayerParameters settingsPlayerParameters = null!;

    protected override void InitializeInherit() => settingsPlayerParameters = GetSelector().GetSettings<SettingsPlayerParameters>();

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
    }
}
