namespace KAVRO.Pet;

public static class ParameterTypes
{
    /// <summary>What the pet needs; Default is no need.</summary>
    public enum PlayerParameterType { Sleep, Feed, Sentiment, Toilet, Hygiene, Default }
}
