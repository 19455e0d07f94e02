namespace KAVRO.Pet;

public static class ManagerTypes
{
    /// <summary>What the player is doing at home. From LEVEL_UP on some stand for a screen over the rooms.</summary>
    public enum ManagerType
    {
        DEFAULT, CUSTOMIZATION, LEVEL_UP, MINIGAME, START_GAME,
        WARDROBE, SHOWER, MIRROR, BED, DINNER_TABLE, FRIDGE, TOILET,
        PLAYER_INTERACTION, TICKLE, PAT_A_CAKE, FOOTBALL, CAROUSEL, EMPTY_MANAGER,
        GUEST_HIKING = 19, QUEST_EVENT, CUSTOMIZATION_GIFT_MANAGER,
        ModuleQuestWheelOfFortune, ModuleQuestCoinsFall, ModuleQuestRateUs,
        PanelCoinsMore, PanelGemsMore, PanelMoneybox,
        PanelInfoEvents, PanelInfoGames, PanelInfoJourney, PanelInfoOnline, PanelInfoGuests,
        PanelToysInfoList, ToyAttack, ToysListAttractAttentionManager,
    }
}

public static class ManagerActivateTypes
{
    /// <summary>Why a manager was made active.</summary>
    public enum ManagerActivateType { DEFAULT, MINI_QUEST_PRESS, LEVEL_BUTTONPRESS, EVENT_FINISHED }
}

public static class IdleTypes
{
    /// <summary>What the pet does while nobody asks anything of it.</summary>
    public enum IdleType { IDLE_002, IDLE_MIDDLE, ATTENTION, IDLE_003, NONE }
}
