namespace KAVRO.MiniGames.SpellFight;

/// <summary>Makes the casters that go with generals.</summary>
public sealed partial class PlayersManager : Component
{
    readonly SceneNode playersContainer = new("PlayersContainer");

    protected override void OnWake()
    {
        ObjectReferences.playersManager = this;
        World.Add(playersContainer);
    }

    public PlayerAi CreatePlayerAi(BotController botController)
    {
        var caster = new PlayerAi(botController);
        playersContainer.Add(new SceneNode("PlayerAi") { caster });
        return caster;
    }
}
