/*
 * Holds the values of a coin and the round's bonus, with small helpers for timed removal,
 * breathing and loading pictures. MG_CommonSettings writes itself into MG_ObjectReferences on
 * waking, and the game manager and the coin creators read it from there when they start. Its coin
 * is a template, which Quibby_CoinCreator clones.
 */
namespace KAVRO.MiniGames.JumpUp;

/// <summary>What a coin is and is worth.</summary>
public sealed class MG_CommonSettings(MG_CommonSettings.Coin coin) : Component
{
    public sealed record Coin(Quibby_Coin coin)
    {
        public readonly record struct SpawnWait(float from, float to)
        {
            /// <summary>
            /// Draws anew on each call, so two coins asking for a time get different ones.
            /// </summary>
            public float GetSpawnWait() => Chance.Real(from, to);
        }

        public int coinValue = 1;
        public int timeCoin = 15;
        public SpawnWait coinDestroyTime = new(4, 6);
        public SpawnWait coinSpawnWait = new(1, 3);
    }

    /// <summary>
    /// Ends at the size it began with, so the loop has no jump. The one shared instance also serves
    /// as the mark that AddTweenScale checks for.
    /// </summary>
    static readonly Machine breathing = Machine.Loop("Breathing", new("Breathing", 2,
        new Track("", Channel.Scale,
            new(0, Vector3.One),
            new(1, new(0.8f)),
            new(2, Vector3.One))) { Loops = true });

    public int bonus = 15;

    protected override void OnWake() => MG_ObjectReferences.commonSettings = this;

    public int GetBonus() => bonus;
    public int GetCoinValue() => coin.coinValue;
    public int GetCoinTime() => coin.timeCoin;
    public Quibby_Coin GetCoin() => coin.coin;
    public float GetCoinDestroyTime() => coin.coinDestroyTime.GetSpawnWait();
    public float GetCoinSpawnWait() => coin.coinSpawnWait.GetSpawnWait();

    /// <summary>Lets it shrink a little and grow again, for ever.</summary>
    public void AddTweenScale(SceneObject obj)
    {
        // A second call on an object that already breathes does nothing.
        if (obj.Get<Animator>()?.Machine != breathing)
            obj.Add(new Animator(breathing));
    }
}

/// <summary>
/// Counts with the game's own time, so a pause stops the countdown. Without SetTimer the count is
/// zero and the object goes in its first frame.
/// </summary>
public sealed class MG_DestroyByTime : Component
{
    float timer;

    public MG_DestroyByTime SetTimer(float t)
    {
        timer = t;
        return this;
    }

    protected override void OnFrame()
    {
        timer -= Quibby_GameManager.FrameTime;
        if (timer <= 0)
            Object.Destroy();
    }
}

/// <summary>Holds a picture only while it is shown.</summary>
public sealed class MG_SpriteLoader(string path) : Component
{
    Sprite? sprite;

    protected override void OnActive() => Object.GetOrAdd<SpriteRenderer>().Sprite = sprite = Resources.Load<Sprite>(path);

    /// <summary>
    /// Nothing is unloaded when no sprite was ever loaded.
    /// </summary>
    protected override void OnInactive()
    {
        if (sprite != null)
            Resources.Unload(sprite);
    }
}
