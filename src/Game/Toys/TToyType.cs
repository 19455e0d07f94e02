namespace KAVRO.Toys;

// saved games hold the numbers of all these, so none ever changes

/// <summary>The six plush friends, and from 1010 on the monsters.</summary>
public enum TToyType
{
    None = 0,

    Bear = 10,
    Bunny = 20,
    Cat = 30,
    Dog = 40,
    Frog = 50,
    Monkey = 60,

    OctopusA = 1010,
    OctopusC = 1020,
    KrakeA = 1030,
    PuffeA = 1040,
    CrabA = 1050,
    StarfishA = 1060,
    StarfishB = 1070,
    PlantaGeezer = 1080,
    PlantaQueen = 1090,
    PlantaSlave = 1100,
    RabbyYoung = 1110,
}

public enum TToyTeam
{
    None = 0,
    Friends = 1,
    Enemies = 2,
}

/// <summary>Where a toy belongs that is in no room of the player's home.</summary>
public enum TToyContainer
{
    None = 0,
    Default = 10,
    GuestEnemies = 100,
    JourneyCollecting = 200,
}

/// <summary>A toy wears at most one item of each.</summary>
public enum TToyInventorySlotType
{
    None = 0,
    SlotSkinBear = 10,
    SlotSkinBunny = 11,
    SlotSkinCat = 12,
    SlotSkinDog = 13,
    SlotSkinFrog = 14,
    SlotSkinMonkey = 15,
    Weapon0 = 20,
    Accessory0 = 30,
    SlotSkinMonsterDefault = 101,
}
