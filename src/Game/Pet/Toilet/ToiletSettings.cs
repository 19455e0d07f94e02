namespace KAVRO.Pet;

static class ToiletSettings
{
    /// <summary>While its need stands above this, the pet refuses.</summary>
    public static float GetUsablePercent() => Numbers.ToiletUsablePercent / 100f;
}
