/*
 * Turns a tap on the card into the step that lets the player do the task. ClickTaskEmulate takes
 * the helping hand away and looks up the quest's kind in a table of actions. CustomizationBuy is
 * handled apart, because it needs the card's own timers and camera task, which the static actions
 * have no access to. A kind without an entry does nothing.
 */
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Services;
using KAVRO.Toys;

namespace KAVRO.Quests;

// where a tap on a card leads
partial class ControllerQuest
{
    const float NeedCap = 0.6f;

    /// <summary>
    /// One table serves all cards, so each action gets the quest's values as its argument instead
    /// of reading them from a card.
    /// </summary>
    static readonly Dictionary<TQuest, Action<SettingsQuests.QuestValues>> ways = new()
    {
        [TQuest.Food] = quest => Feed(quest.tFood),
        [TQuest.Shower] = _ => MeetNeed(PlayerParameterType.Hygiene),
        [TQuest.Toilet] = _ => MeetNeed(PlayerParameterType.Toilet),
        [TQuest.Sleep] = _ => MeetNeed(PlayerParameterType.Sleep),
        [TQuest.Wardrobe] = _ => WayToItem.ActivateItem(ItemType.WARDROBE, RoomType.BEDROOM),
        [TQuest.CleanTeeth] = _ => WayToItem.ActivateItem(ItemType.MIRROR, RoomType.BATHROOM),
        [TQuest.PatACake] = _ => Activate(ObjectReferences.patACakeManager),
        [TQuest.PlayBall] = _ => Activate(ObjectReferences.footballManager),
        [TQuest.Tickle] = _ => Activate(ObjectReferences.tickleManager),
        [TQuest.ToyFightRoom] = quest => WayToItem.GoToRoom(quest.tRoom.Parse()),
        [TQuest.ToyInventorySelect] = _ => GameEngine._ToysListAttractAttentionManagerStart(),
        [TQuest.Event] = _ => GameEngine._EventManagerStart(),
        [TQuest.Game] = quest => GameEngine._GameManagerStart(quest.tGame),
        [TQuest.WheelOfFortune] = _ => GameEngine.ModuleQuestWheelOfFortuneStart(),
        [TQuest.CoinsFall] = _ => GameEngine.ModuleQuestCoinsFallStart(),
        [TQuest.RateUs] = _ => GameEngine.ModuleQuestRateUsStart(),
        [TQuest.Journey] = quest => GameEngine._JourneyManagerStart(quest.tJourney),
        [TQuest.Online] = quest => GameEngine._OnlineManagerStart(quest.tOnline),
        [TQuest.Guests] = quest => GameEngine._GuestManagerStart(quest.tGuests),
        [TQuest.WatchAdv] = _ => WatchAdvert(),
    };

    /// <summary>Leads to where the task can be done.</summary>
    public void ClickTaskEmulate()
    {
        DestroyHand();
        if (quest.tQuest == TQuest.CustomizationBuy)
            GoToCustomization();
        else
            ways.GetValueOrDefault(quest.tQuest)?.Invoke(quest);
    }

    /// <summary>A tap on the card also feeds, once the table is laid.</summary>
    static void Feed(TFood tFood)
    {
        // Neither branch lowers the need first, unlike MeetNeed, so a pet that is led to its food
        // keeps its hunger value as it is.
        if (ObjectReferences.mainCameraController?.IfItemMoveingToItem() == true)
            GameEngine.QuestFeedClickAction(tFood);
        else
            WayToItem.Meet(PlayerParameterType.Feed);
    }

    static void MeetNeed(PlayerParameterType need)
    {
        // The cap has to come before the pet is led off, so that the need is already low enough
        // when it gets there.
        CapNeed(need);
        WayToItem.Meet(need);
    }

    /// <summary>It counts however the advert ends, and also when there is none.</summary>
    static void WatchAdvert()
    {
        // Without an advert manager or a ready advert the quest is reported at once. Otherwise the
        // callback reports it, and ignores both values it is given.
        if (GameEngineBase.GetManagerGlobal<ManagerAd>() is { } adverts && adverts.IfAdReady(SettingsAd.ShowAdAction.QuestWatchTv))
            adverts.ShowAd(SettingsAd.ShowAdAction.QuestWatchTv, (_, _) => Report());
        else
            Report();

        static void Report() => ManagerQuests.Running?.CheckQuestComplete(new(TQuest.WatchAdv));
    }

    /// <summary>
    /// A manager that isn't there is passed over quietly, and the tap then has no effect.
    /// </summary>
    static void Activate(Manager? manager)
    {
        if (manager != null)
            ObjectReferences.mainManager?.ActivateManager(manager);
    }

    /// <summary>The pet refuses what it doesn't need, so what it asks for it needs.</summary>
    static void CapNeed(PlayerParameterType need)
    {
        var needs = GameEngine.GetSettingsPlayerParameters();
        // The value is only ever lowered: 0.9 becomes 0.6, while 0.4 stays.
        if (needs.GetValue(need) > NeedCap)
            needs.SetValue(need, NeedCap);
    }
}
