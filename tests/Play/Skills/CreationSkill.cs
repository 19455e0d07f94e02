using KAVRO.Customization;
using KAVRO.Journey.Collecting;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>The first start: a coat, "finished", the walk, "finished" again, and a tap on the box. There is no other way out.</summary>
[Skill(SkillLayer.Offer)]
sealed class CreationSkill : Skill
{
    const float Looking = 1;

    public override bool IsRunning => AtHome == ManagerType.START_GAME
        || Scenes.Current is "Home" or JourneyCollectingScene.Name
        && !Saved.Get<SettingsCharacterSelect>().GetCharacterSelectedValue();

    public override void Play()
    {
        var hasTapped = Hands.Tap(Eyes.Tappable<ControllerCharacterReceiveBox>())
            || Hands.Tap("buttonPlayerSelectFinished")
            || Hands.Tap(Eyes.Tappable<PanelCustomizationItemButton>(item => item.GetTElement() == TCustomizationElement.Skin))
            || Hands.Tap(Eyes.Tappable<PanelCustomizationElementButton>(tab => tab.GetElement() == TCustomizationElement.Skin));
        if (hasTapped)
            Hands.Rest(Looking);
    }

    public override void Leave() => Play();
}
