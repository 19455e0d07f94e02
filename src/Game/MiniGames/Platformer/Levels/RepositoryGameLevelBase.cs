namespace KAVRO.MiniGames.Platformer;

/// <summary>The backgrounds of a level. Each level's own class adds its templates.</summary>
public abstract class RepositoryGameLevelBase(int level) : RepositoryBase
{
    public Sprite GetBackStat() => Scenery.Of(level).Start;
    public Sprite GetBackMiddle() => Scenery.Of(level).Middle;
    public Sprite GetBackEnd() => Scenery.Of(level).End;
}

/// <summary>Heights in a level, from the middle of its first background. Nothing is stored.</summary>
public abstract class SettingsGameLevelBase(float cameraOffsetY = 2.16f) : SettingsBase
{
    const float groundPositionY = -4.36f;

    public float GetGroundPositionY() => groundPositionY;
    public float GetCameraOffsetY() => cameraOffsetY;
}
