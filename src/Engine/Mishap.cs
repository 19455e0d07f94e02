namespace KAVRO.Engine;

/// <summary>What can go wrong around the game, each in one sentence for the player. They are keys of the game's texts.</summary>
public static class Mishap
{
    public const string NoScreen = "The game can't start, because there is no screen to open a window on.";
    public const string NoGraphics = "The game can't start, because it needs graphics with OpenGL 3.3.";
}

/// <summary>The game can't go on.</summary>
/// <param name="sentence">One of <see cref="Mishap"/>.</param>
/// <param name="detail">The file that it is about, or the system's own words.</param>
public sealed class MishapException(string sentence, string detail) : Exception($"{sentence} ({detail})")
{
    public string Sentence { get; } = sentence;
    public string Detail { get; } = detail;
}
