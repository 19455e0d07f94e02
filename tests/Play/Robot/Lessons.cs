using KAVRO.Quests;
using static KAVRO.Quests.TQuest;

namespace KAVRO.Play;

/// <summary>Watches that a newcomer's first tasks are paid one after the other, each once, through all restarts.</summary>
sealed class Lessons
{
    static readonly TQuest[] order =
    [
        Tickle, Food, PatACake, Event, ToyInventorySelect, ToyFightRoom, TQuest.Game, TQuest.Journey, Wardrobe, PatACake,
        TQuest.Game, Shower, WheelOfFortune, Event, CleanTeeth, Online, CoinsFall, Sleep, Guests, CustomizationBuy,
        Guests, PlayBall,
    ];

    readonly List<TQuest> paid = [];
    ManagerQuests? watched;

    public int Left => order.Length - paid.Count;

    /// <summary>To be called often: each home that opens has a manager of its own.</summary>
    public void Watch()
    {
        if (ManagerQuests.Running is { } manager && manager != watched)
        {
            watched = manager;
            manager.OnActionQuestComplete += paid.Add;
        }
        if (paid.Zip(order).Any(pair => pair.First != pair.Second))
            throw new PlayException($"the lessons are out of order: {string.Join(", ", paid)}");
    }
}
