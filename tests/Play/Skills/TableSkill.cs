using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Quests;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>A meal: the food that is asked for, or else one of those on the table. The fridge is part of it.</summary>
[Skill(SkillLayer.Activity)]
sealed class TableSkill : Skill
{
    /// <summary>Seconds from a tap on a food until it is eaten.</summary>
    const float Chewing = 2;

    bool hasEaten;

    public override bool IsRunning => AtHome is ManagerType.DINNER_TABLE or ManagerType.FRIDGE || IsOpen<PanelFridge>();

    public override void Play()
    {
        if (!IsOpen<PanelDinnerTable>())
            return;
        // the card serves its food, or opens the fridge at it
        if (Hands.Tap(Eyes.Tappable<ControllerQuest>(card => card.GetTQuest() == TQuest.Food && !card.IfCompleted()))
            || !hasEaten && Hands.Tap(Eyes.Tappable<ControllerDinnerTableFoodElement>()))
        {
            hasEaten = true;
            Hands.Rest(Chewing);
        }
        else if (hasEaten)
            Leave();
        else
            Hands.Tap("PanelDinnerTable/buttonFridgeLink");
    }

    /// <summary>A beginner's table has no way out but the meal.</summary>
    public override void Leave()
    {
        if (Saved.Get<Progression.SettingsLevel>().GetCurrentLevel() > 1 || !Hands.Tap(Eyes.Tappable<ControllerDinnerTableFoodElement>()))
            Hands.Press(KeyName.Escape);
        else
            Hands.Rest(Chewing * 3);
    }

    [Number("food")]
    static int Stock(TFood food) => Saved.Get<SettingsFridge>().GetFoodCount(food);

    /// <summary>Is asked for a dear food, and has neither that nor a coin nor a gem.</summary>
    [Prepared("broke")]
    static void Broke(SelectorForSettings stores)
    {
        Players.Come(stores, quests: 19, level: 5, exp: 3, coins: 0, gems: 0, moneybox: 0);
        Players.Ask(stores, new SettingsQuests.QuestValues(TQuest.Food) { tFood = TFood.Pineapple });
    }
}
