namespace KAVRO.Journey;

/// <summary>What stands on a tile. Maps name it by its number; the C of the last name is a Cyrillic letter.</summary>
public enum TJourneyMapTileObstacle
{
    None, Chest, Gift, Bush, Flower, Grass, GrassWithStone, Mushrooms, Stone, Stump,
    Oak, Palm, Thorns, Tree, TreeDry, TreeWithLabel, TreeWithPointer, Vine, StoneСlay,
}
