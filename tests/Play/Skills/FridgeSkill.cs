using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>Buys one piece of what is asked for, or of the first thing in sight.</summary>
[Skill(SkillLayer.Panel)]
sealed class FridgeSkill : Skill
{
    /// <summary>Seconds for the shelves to slide in, and for a food to fall into the basket.</summary>
    const float Watching = 1;

    bool hasLooked;
    int? stockBefore;

    public override bool IsRunning => IsOpen<PanelFridge>();

    public override void Play()
    {
        var wanted = ManagerQuests.Running?.GetQuestFirstActivate(TQuest.Food)?.GetTFood();
        var stock = Saved.Get<SettingsFridge>().GetFoodAll().Values.Sum();
        stockBefore ??= stock;
        if (hasLooked && (stock > stockBefore || !Buy(wanted)))
            Leave();
        hasLooked = true;
        Hands.Rest(Watching);
    }

    bool Buy(TFood? wanted) => Hands.Tap(Eyes.Tappable<ControllerFoodElement>(food => wanted == null || food.GetTFood() == wanted));

    public override void Leave() => Hands.Press(KeyName.Escape);
}
