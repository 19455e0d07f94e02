using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Home;

/// <summary>The home: ties the rooms and the pet to the screens around them.</summary>
public sealed partial class GameEngine : GameEngineBase
{
    static GameEngine? instance;

    SettingsLevel settingsLevel = null!;
    SettingsQuests settingsQuests = null!;
    SettingsPlayerParameters settingsPlayerParameters = null!;
    SettingsMoneybox settingsMoneybox = null!;
    SettingsItems settingsItems = null!;
    SettingsGames settingsGames = null!;
    SettingsPrices settingsPrices = null!;

    protected override void InitializeInherit()
    {
        instance = this;
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        settingsQuests = GetSelector().GetSettings<SettingsQuests>();
        settingsPlayerParameters = GetSelector().GetSettings<SettingsPlayerParameters>();
        settingsMoneybox = GetSelector().GetSettings<SettingsMoneybox>();
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        settingsPrices = GetSelector().GetSettings<SettingsPrices>();
        settingsGames = GetSelector().GetSettings<SettingsGames>();
    }

    protected override void DestroyInherit() => instance = null;
}
