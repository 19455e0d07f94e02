namespace KAVRO.MiniGames.SpellFight;

// for trying a book out while it plays
partial class SimpleSpellController
{
    public record struct Parameters(int firstIndex, int lastIndex, float changeDelay, bool reverse);

    /// <summary>While it is set, what is written into <see cref="parameters"/> holds from the next frame on.</summary>
    public bool debugMode;

    /// <summary>What it was last told to play.</summary>
    public Parameters parameters;

    Parameters prevParameters;

    void Remember(Parameters given) => prevParameters = parameters = given;

    void ApplyChangedParameters()
    {
        var wished = parameters;
        if (wished == prevParameters)
            return;
        if (wished.firstIndex != prevParameters.firstIndex || wished.lastIndex != prevParameters.lastIndex)
            SetSpellAnimationParameters(GetSpellAnimationType(), wished.firstIndex, wished.lastIndex);
        SetChangeDelay(wished.changeDelay);
        if (wished.reverse)
            ActivateReverse();
        else
            DeactivateReverse();
    }
}
