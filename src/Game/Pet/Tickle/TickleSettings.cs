namespace KAVRO.Pet;

/// <summary>How much tickling it takes: about five seconds.</summary>
public sealed class TickleSettings : Component
{
    readonly float sentimentIncreaseValue = 0.05f;
    readonly int fillingSpeedInMs = 100;
    readonly float fillingAmount = 0.025f;
    readonly float camMoveSpeed = 0.2f;

    protected override void OnWake() => ObjectReferences.tickleSettings = this;

    public float GetSentimentIncreaseValue() => sentimentIncreaseValue;

    /// <summary>The least time between two steps of the bar.</summary>
    public int GetFillingSpeedInMs() => fillingSpeedInMs;
    public float GetFillingAmount() => fillingAmount;
    public float GetCamMoveSpeed() => camMoveSpeed;
}
