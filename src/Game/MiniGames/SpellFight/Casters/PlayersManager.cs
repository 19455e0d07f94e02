/*
 * Gives each new caster a scene node of its own, named after its type, under one container that
 * enters the world on waking, when the manager also registers itself in ObjectReferences.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>Makes the casters that go with generals and avatars.</summary>
public sealed class PlayersManager : Component
{
    readonly SceneNode playersContainer = new("PlayersContainer");

    protected override void OnWake()
    {
        ObjectReferences.playersManager = this;
        World.Add(playersContainer);
    }

    public Player CreatePlayer(BotController botController) => Add(new Player(botController));
    public PlayerAi CreatePlayerAi(BotController botController) => Add(new PlayerAi(botController));

    T Add<T>(T caster) where T : Component
    {
        playersContainer.Add(new SceneNode(typeof(T).Name) { caster });
        return caster;
    }
}
