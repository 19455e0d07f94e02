namespace KAVRO.Toys;

/// <summary>
/// What a toy can wear and hold. Saved games hold these numbers, so none ever changes; a new item takes a free one of its
/// group, which says where it is worn. Its model is the entry of that name in the workshop's toybox.
/// </summary>
public enum TToyInventory
{
    None = 0,

    SkinBear = 10,
    SkinBunny = 11,
    SkinCat = 12,
    SkinDog = 13,
    SkinFrog = 14,
    SkinMonkey = 15,

    SkinOctopusA = 100,
    SkinOctopusC = 101,
    SkinKrakeA = 102,
    SkinPuffeA = 103,
    SkinCrabA = 104,
    SkinStarfishA = 105,
    SkinStarfishB = 106,
    SkinPlantaGeezer = 107,
    SkinPlantaQueen = 108,
    SkinPlantaSlave = 109,
    SkinRabbyYoung = 110,

    // accessories: 300 to 999
    GlassesA = 300,
    Minihat = 400,
    Mustache = 500,
    Santahat = 700,
    ScarfA = 900,

    // wands: 2000 to 2999
    Wand01 = 2011,
    Wand05 = 2015,
    Wand07 = 2017,
    Wand09 = 2019,
    Wand10 = 2020,

    // swords: 3000 to 3999
    Sword03 = 3013,
    Sword04 = 3014,
    Sword05 = 3015,
    Sword09 = 3019,

    // shields: 4000 to 4999
    Shield02 = 4012,
    Shield03 = 4013,
    Shield06 = 4016,
    Shield09 = 4019,

    // hats: 5000 to 5999
    AstronautHelmet01 = 5001,
    BeachHat01 = 5002,
    BikeHelmet01 = 5003,
    CaptainsHat01 = 5004,
    ChristmasElfHat01 = 5005,
    DetectiveHat01 = 5006,
    FBIHat01 = 5007,
    Helmet01 = 5008,
    LeprechaunHat01 = 5009,
    MafiaHat01 = 5010,
    NurseHat01 = 5011,
    Paperbag01 = 5012,
    PoliceHat01 = 5013,
    RugbyHelmet01 = 5014,
    SailorHat01 = 5015,
    UncleSamHat01 = 5016,
}
