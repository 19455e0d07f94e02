/*
 * Holds the tuning values of the round, the hopper and the platforms. Each of the three components
 * writes itself into Quibby_ObjectReferences when it wakes, so others may read it from their
 * OnStart on. Quibby_PlayerSettings also hands out the hopper's node, by which platforms compare
 * heights.
 */
namespace KAVRO.MiniGames.JumpUp;

public sealed class Quibby_GameManagerSettings : Component
{
    /// <summary>Tilts that the tutorial asks for.</summary>
    public int countSlopes = 3;
    public float time = 60;

    /// <summary>A platform gets a coin when a draw from 1 to 9 lies above this.</summary>
    public int probability = 5;
    public int bonus = 5;

    /// <summary>
    /// Sprites to be given back together when this component is switched off.
    /// </summary>
    readonly List<Sprite> sprites = [];

    protected override void OnWake() => Quibby_ObjectReferences.gameManagerSettings = this;
    protected override void OnInactive() => sprites.ForEach(Resources.Unload);

    public float GetTime() => time;
    public int GetBonus() => bonus;
    public int GetCountSlopes() => countSlopes;
    public int GetProbability() => probability;

    public void AddSpriteToList(Sprite sprite)
    {
        // Keeps each sprite once, so it is unloaded once.
        if (!sprites.Contains(sprite))
            sprites.Add(sprite);
    }

    public Sprite? GetSpriteByName(string name) => sprites.Find(sprite => sprite.Name == name);
}

public sealed class Quibby_PlayerSettings(SceneNode player) : Component
{
    /// <summary>Enough to cross the field within one bounce.</summary>
    public float moveSpeed = 6.5f;
    /// <summary>
    /// The upward speed that the hopper gets at each bounce.
    /// </summary>
    public float forceJump = 15;
    /// <summary>
    /// A tilt up to this size, either way, counts as none.
    /// </summary>
    public float sensitivityAccelerometer = 0.1f;
    /// <summary>
    /// In seconds; shorter than a frame at 60 per second, so the hopper then rests for a single
    /// frame.
    /// </summary>
    public float delayBeforeJumping = 0.01f;

    protected override void OnWake() => Quibby_ObjectReferences.playerSettings = this;

    public float GetMoveSpeed() => moveSpeed;
    public float GetForceJump() => forceJump;
    public float GetSensitivityAccelerometer() => sensitivityAccelerometer;
    public float GetDelayBeforeJumping() => delayBeforeJumping;
    public SceneNode GetPlayerTransform() => player;
}

public sealed class Quibby_PlatformSettings : Component
{
    public float speed = 3;

    protected override void OnWake() => Quibby_ObjectReferences.platformSettings = this;

    public float GetSpeed() => speed;
}
