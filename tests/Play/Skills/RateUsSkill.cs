/*
 * Answers the request for a rating at home by tapping the panel's apply button, and prepares
 * players with that task waiting. The number "rated" reads the outcome from the save, not from the
 * panel.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Quests;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Likes the dog.</summary>
[Skill(SkillLayer.Activity)]
sealed class RateUsSkill : Skill
{
    public override bool IsRunning => AtHome == ManagerType.ModuleQuestRateUs;

    /// <summary>
    /// A tap that succeeds earns 1.5 seconds of rest; one that fails, as when the button can't be
    /// tapped yet, is tried again after 0.3.
    /// </summary>
    public override void Play() => Hands.Rest(Hands.Tap("PanelRateUs/buttonApply") ? 1.5f : 0.3f);

    public override void Leave() => Hands.Press(KeyName.Escape);

    [Prepared("asked")]
    static void Asked(SelectorForSettings stores)
    {
        Players.Level5(stores);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.RateUs));
        var worn = stores.GetSettings<SettingsCustomizationPlayer>();
        worn.SaveMakeCustomizationActive(TCustomizationElement.Skin, SettingsCustomizationPlayer.TSkin.Skin4);
        worn.SaveMakeCustomizationActive(TCustomizationElement.Suit, SettingsCustomizationPlayer.TSuit.Suit3);
        worn.SaveMakeCustomizationActive(TCustomizationElement.Head, SettingsCustomizationPlayer.THead.Head3);
    }

    [Prepared("treats")]
    static void Treats(SelectorForSettings stores)
    {
        Players.Level5(stores);
        // The rating is the last of three tasks here, not the only one.
        Players.Ask(stores, new(TQuest.WheelOfFortune), new(TQuest.CoinsFall), new(TQuest.RateUs));
    }

    [Number("rated")]
    static int Rated() => Saved.Get<SettingsGameEngineBase>().IfRateUsApplyClicked() ? 1 : 0;
}
