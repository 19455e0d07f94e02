using KAVRO.Customization;

namespace KAVRO.Play;

/// <summary>Opens the present; then it goes by itself.</summary>
[Skill(SkillLayer.Panel)]
sealed class GiftSkill : Skill
{
    public override bool IsRunning => IsOpen<PanelLevelUpGift>();

    public override void Play() => Hands.Tap("PanelLevelUpGift/buttonGift");
    public override void Leave() => Play();
}
