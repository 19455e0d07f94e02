namespace KAVRO.Pet;

/// <summary>How hearts rise, and at which of the pet's motions.</summary>
public sealed class HeartManagerSettings : Component
{
    /// <param name="animation">A state of the pet's machine.</param>
    /// <param name="position">Seen from the pet.</param>
    /// <param name="amount">Hearts at a time.</param>
    public sealed record HeartAnimations(string animation, int layer, Vector3 position, int amount, float startDelay, float betweenDelay);

    readonly HeartController heart = Template.Of(HeartController.Build);
    readonly float minAgle = 35;
    readonly float maxAgle = 145;
    readonly float moveSpeed = 4.6f;
    readonly HeartAnimations[] animations =
    [
        new("Joy", 0, new(0, 4.5f, 0.5f), 3, 0.3f, 0.35f),
        new("Tickle", 0, new(0, 4, 0.5f), 1, 0.4f, 0.4f),
        new("Joy", 2, new(0, 4.5f, 0.5f), 3, 0.1f, 0.3f),
        new("Chew", 0, new(0, 5.5f, 0.5f), 1, 0.8f, 0.4f),
        new("Come_on", 0, new(0, 5, 0.5f), 1, 0.6f, 0.6f),
    ];

    protected override void OnWake() => ObjectReferences.heartManagerSettings = this;

    public HeartController GetHeart() => heart;
    public float GetHeartMinAgle() => minAgle;
    public float GetHeartMaxAgle() => maxAgle;
    public float GetHeartMoveSpeed() => moveSpeed;
    public HeartAnimations[] GetAnimations() => animations;
}
