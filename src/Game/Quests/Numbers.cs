namespace KAVRO.Quests;

/// <summary>What the dog's treats pay.</summary>
static class Numbers
{
    public const int WheelCoinsLeast = 5;
    public const int WheelCoinsMost = 20;
    public const int FallingCoins = 25;
}
