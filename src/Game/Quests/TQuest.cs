namespace KAVRO.Quests;

/// <summary>The kinds of task that the player can be given.</summary>
public enum TQuest
{
    None,
    Food, Shower, Toilet, Sleep,
    CustomizationBuy, Wardrobe, CleanTeeth,
    PatACake, PlayBall, Tickle,
    Event, Game, Online, Guests, Journey,
    ToyInventorySelect, ToyFightRoom,
    WheelOfFortune, CoinsFall, RateUs, WatchAdv,
}
