namespace KAVRO.Toys;

/// <summary>How strong toys are, what their colours cost, and whom they meet first.</summary>
static partial class Numbers
{
    /// <summary>A friend's levels, from 0 on. The last is the highest.</summary>
    public static readonly (int Health, int Strength, int NeedExp)[] Levels =
    [
        (100, 10, 5),
        (150, 15, 10),
        (200, 20, 15),
        (300, 30, 20),
        (400, 40, NeedExpAtMaxLevel),
    ];

    public const int NeedExpAtMaxLevel = 99999;
    public const int MonsterMaxLevel = 10;
    public const int HealthOfAccessory = 50;
    public const int StrengthOfWeapon = 5;
    public const int MonsterHealthForStrength = 10;

    /// <summary>What is left of a monster in the home that has beaten the toys.</summary>
    public const int StrengthAfterWinPercent = 75;

    /// <summary>The player's level from which toys rest after a fight.</summary>
    public const int RestFromLevel = 5;

    public const int ColourCoinsLeast = 10;
    public const int ColourCoinsMost = 30;
    public const int ColourForAdvertPercent = 60;

    public const int GiftWeightOfSkin = 15;
    public const int GiftWeightOfWeapon = 60;
    public const int GiftWeightOfAccessory = 25;

    public static readonly (TToyType Kind, TRoom Room, int Strength, int Health)[] FirstWave =
    [
        (TToyType.StarfishB, TRoom.Bedroom, 3, 60),
        (TToyType.StarfishA, TRoom.Bedroom, 3, 60),
        (TToyType.StarfishA, TRoom.Bedroom, 3, 60),
        (TToyType.KrakeA, TRoom.Bathroom, 10, 130),
        (TToyType.KrakeA, TRoom.Bathroom, 10, 130),
    ];

    /// <summary>The octopuses have none.</summary>
    public static readonly Dictionary<TToyType, TToyInventory> MonsterWeapons = new()
    {
        [TToyType.KrakeA] = TToyInventory.Sword04,
        [TToyType.PuffeA] = TToyInventory.Sword05,
        [TToyType.CrabA] = TToyInventory.Sword03,
        [TToyType.StarfishA] = TToyInventory.Shield03,
        [TToyType.StarfishB] = TToyInventory.Shield03,
        [TToyType.PlantaGeezer] = TToyInventory.Sword09,
        [TToyType.PlantaQueen] = TToyInventory.Sword09,
        [TToyType.PlantaSlave] = TToyInventory.Shield06,
        [TToyType.RabbyYoung] = TToyInventory.Shield02,
    };
}
