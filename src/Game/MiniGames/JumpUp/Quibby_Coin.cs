/*
 * Handles a coin's life: laid by chance when its platform starts, counted when the hopper's body
 * touches it, then removed by its animation. The contact only fires a trigger; the clip's events
 * come back through OnClipEvent and do the rest.
 */
namespace KAVRO.MiniGames.JumpUp;

public sealed partial class Quibby_Coin : Component, IContact
{
    public CoinAnimation GetCoinAnimation() => Get<CoinAnimation>()!;

    public void OnContact(Collider other)
    {
        // The hopper's other parts must not count: its foot sensor is as wide as the field and
        // would collect coins from afar.
        if (other.Object.Tag != Quibby_PlayerController.BodyTag)
            return;
        Quibby_ObjectReferences.gameManager?.AddCoins(MG_ObjectReferences.commonSettings!.GetCoinValue());
        GetCoinAnimation().DestroyOnClickCoin();
    }
}

public sealed class CoinAnimation(Func<SceneNode> plusOne) : PausableAnimation, IClipEvent
{
    bool soundPlayed;

    public void DestroyOnClickCoin()
    {
        GetAnimator().Trigger("DestroyOnDown");
        if (!soundPlayed)
            ManagerMusic.Play(MusicType.coin);
        // Further contacts while the coin vanishes stay silent.
        soundPlayed = true;
    }

    public void DestroyOnTimeCoin() => GetAnimator().Trigger("DestroyOnTime");
    public void DestroyGameObject() => Object.Destroy();

    /// <summary>
    /// The sign goes into the world and not under the coin, which is destroyed 0.2 seconds later.
    /// </summary>
    public void InstPlusOne()
    {
        var sign = plusOne();
        sign.LocalPosition = Node.Position;
        World.Add(sign);
    }

    /// <summary>
    /// Any event but InstPlusOne destroys the coin.
    /// </summary>
    public void OnClipEvent(string name)
    {
        if (name == nameof(InstPlusOne))
            InstPlusOne();
        else
            DestroyGameObject();
    }
}

/// <summary>Lays a coin on its platform, by chance.</summary>
public sealed class Quibby_CoinCreator(SceneNode spawnCoin) : Component
{
    public bool creatCoin = true;

    public Quibby_GameManagerSettings? GetManagerSettings() => Quibby_ObjectReferences.gameManagerSettings;

    protected override void OnStart()
    {
        // With a probability of 5 only draws of 6 to 9 lay a coin, four in nine.
        if (!creatCoin || GetManagerSettings()?.probability >= Chance.Int(1, 10))
            return;
        var coin = Template.Clone(MG_ObjectReferences.commonSettings!.GetCoin()).Node;
        coin.LocalPosition = spawnCoin.LocalPosition;
        Node.Add(coin);
    }
}
