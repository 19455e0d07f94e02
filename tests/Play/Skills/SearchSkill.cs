using KAVRO.Events;
using KAVRO.Events.Search;

namespace KAVRO.Play;

/// <summary>Reads the cloud, and looks at one food after the other until he meets the one in it.</summary>
[Skill(SkillLayer.Game)]
sealed class SearchSkill() : EventSkill(TEvent.Search)
{
    /// <summary>In units of his hand's delay: for the cloud, and for each food.</summary>
    const float Reading = 2;
    const float Glance = 0.5f;

    bool hasSearched;

    public override void Play()
    {
        var foods = Eyes.All<ControllerWishOption>().FindAll(food => food.IfActive());
        if (Hands.IsCareless)
            Hands.Tap(foods.ElementAtOrDefault(Hands.Dice.Next(foods.Count)));
        else if (World.Find<ControllerWishOptionCloud>()?.GetShownIcon() is not { } wish)
            hasSearched = false;
        else if (!hasSearched)
        {
            hasSearched = true;
            Hands.Rest((Reading + Glance * Hands.Dice.Next(foods.Count)) * Hands.Delay);
        }
        else if (Hands.Tap(foods.Find(food => food.IfCanMove() && Workshop.Foods.All[food.GetWishId()].Name == wish.Name)))
            Hands.Rest(2 * Hands.Delay);
    }
}
