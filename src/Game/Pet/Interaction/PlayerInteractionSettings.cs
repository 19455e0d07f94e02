namespace KAVRO.Pet;

public sealed class PlayerInteractionSettings : Component
{
    readonly float tickleStartDelay = 0.5f;

    protected override void OnWake() => ObjectReferences.playerInteractionSettings = this;

    /// <summary>Seconds of holding the pet before it is tickled.</summary>
    public float GetTickleStartDelay() => tickleStartDelay;
}
