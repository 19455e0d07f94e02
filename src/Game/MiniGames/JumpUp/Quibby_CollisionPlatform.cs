namespace KAVRO.MiniGames.JumpUp;

public enum PlatformType { EARTHY, FOREST, CLOUD }

/// <summary>Lets the hopper through from below, and carries it once its feet have passed.</summary>
public sealed class Quibby_CollisionPlatform(PlatformType platformType, BoxCollider boxCollider) : Component, IContact
{
    public PlatformType GetPlatformType() => platformType;
    public Quibby_PlayerSettings? GetSettings() => Quibby_ObjectReferences.playerSettings;

    protected override void OnStart() => boxCollider.Trigger = true;

    protected override void OnFrame()
    {
        if (GetSettings()?.GetPlayerTransform().Position.Y < Node.Position.Y)
            boxCollider.Trigger = true;
    }

    public void OnContact(Collider other) { }

    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag == Quibby_PlayerController.TopTag)
            boxCollider.Trigger = true;
        else if (other.Node.Name == Quibby_PlayerController.BottomName)
            boxCollider.Trigger = false;
    }

    /// <summary>The hopper has bounced off.</summary>
    public void ListenerPlayerLeft() => boxCollider.Trigger = true;
}

/// <summary>Puts its platform somewhere to the left or right.</summary>
public sealed class Quibby_PlatformController : Component
{
    const float horizontal = 3.5f;

    protected override void OnStart() => Node.Position = Node.Position with { X = Chance.Real(-horizontal, horizontal) };
}
