namespace KAVRO.Toys;

/// <summary>What a toy can wear and hold.</summary>
public enum TToyInventory
{
    None,
    SkinBear = 10, SkinBunny, SkinCat, SkinDog, SkinFrog, SkinMonkey,
    SkinOctopusA = 100, SkinOctopusC, SkinKrakeA, SkinPuffeA, SkinCrabA, SkinStarfishA, SkinStarfishB,
    SkinPlantaGeezer, SkinPlantaQueen, SkinPlantaSlave, SkinRabbyYoung,
    GlassesA = 300,
    Minihat = 400,
    Mustache = 500,
    Santahat = 700,
    ScarfA = 900,
    Wand01 = 2011, Wand05 = 2015, Wand07 = 2017, Wand09 = 2019, Wand10 = 2020,
    Sword03 = 3013, Sword04 = 3014, Sword05 = 3015, Sword09 = 3019,
    Shield02 = 4012, Shield03 = 4013, Shield06 = 4016, Shield09 = 4019,
    AstronautHelmet01 = 5001, BeachHat01, BikeHelmet01, CaptainsHat01, ChristmasElfHat01, DetectiveHat01, FBIHat01, Helmet01,
    LeprechaunHat01, MafiaHat01, NurseHat01, Paperbag01, PoliceHat01, RugbyHelmet01, SailorHat01, UncleSamHat01,
}
