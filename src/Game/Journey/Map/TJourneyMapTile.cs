namespace KAVRO.Journey;

/// <summary>The ground of a tile. Maps name it by its number.</summary>
public enum TJourneyMapTile
{
    None, RockTileDark, RockTileLight, DirtTileDark, DirtTileLight, DirtTileWithGrass,
    GrassSmudgesTileLight, GrassSmudgesTileDark, GrassTileLight, GrassTileDark,
    SkyRockBrown, SkyRockGray, SkyRockTileDark, SkyRockTileLight,
    DirtTileWithGrassAndObstacle, SnowTile, SnowTileClear,
}
