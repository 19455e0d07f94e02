/*
 * Turns the text of a play into steps and gives checked access to their words. Read splits each
 * line, passes over those without words and refuses a verb that Robot doesn't know, so a misspelt
 * step fails before any step is returned. Word, Number and OneOf check an argument only when it is
 * asked for, and report a bad one with a PlayException.
 */
namespace KAVRO.Play;

/// <summary>A line of a play that can't be read, or that didn't come true.</summary>
sealed class PlayException(string message) : Exception(message);

/// <summary>One line of a play: a word for what to do, and what it needs.</summary>
sealed record Step(string File, int Line, string Verb, string[] Words)
{
    public override string ToString() => $"{System.IO.Path.GetFileName(File)}:{Line}: {Verb} {string.Join(' ', Words)}".TrimEnd();

    public string Word(int at, string what) =>
        at < Words.Length ? Words[at] : throw new PlayException($"{what} is missing");

    public float Number(int at, string what, float? otherwise = null)
    {
        // The fallback stands in only for a word that is missing; one that is there but is no
        // number still throws.
        if (at >= Words.Length && otherwise is { } value)
            return value;
        return float.TryParse(Word(at, what), out var number) ? number : throw new PlayException($"{what} should be a number, not \"{Words[at]}\"");
    }

    public string OneOf(int at, params string[] choices) => choices.Contains(Word(at, string.Join(" or ", choices)))
        ? Words[at]
        : throw new PlayException($"\"{Words[at]}\" is none of {string.Join(", ", choices)}");

    /// <summary>Reads a play: a step a line; # begins a remark, quotes hold words together.</summary>
    public static List<Step> Read(string file)
    {
        if (!System.IO.File.Exists(file))
            throw new PlayException($"there is no play \"{file}\"");
        return Read(file, System.IO.File.ReadAllLines(file));
    }

    public static List<Step> Read(string file, string[] lines)
    {
        var steps = new List<Step>();
        for (var i = 0; i < lines.Length; i++)
        {
            var words = Split(lines[i]);
            if (words.Count == 0)
                continue;
            var step = new Step(file, i + 1, words[0], [.. words.Skip(1)]);
            if (!Robot.Knows(step.Verb))
                throw new PlayException($"{step}: there is no step \"{step.Verb}\"; there are {Robot.Verbs}");
            steps.Add(step);
        }
        return steps;
    }

    /// <summary>
    /// The line: tap "big door" # now gives two words, tap and big door. A # inside quotes or
    /// within a word, as in a#b, is kept.
    /// </summary>
    static List<string> Split(string line)
    {
        var words = new List<string>();
        for (var at = 0; at < line.Length;)
        {
            if (char.IsWhiteSpace(line[at]))
            {
                at++;
                continue;
            }
            if (line[at] == '#')
                break;
            var quoted = line[at] == '"';
            if (quoted)
                at++;
            var end = at;
            // Without a closing quote the word runs to the end of the line; an empty pair of
            // quotes gives an empty word.
            while (end < line.Length && (quoted ? line[end] != '"' : !char.IsWhiteSpace(line[end])))
                end++;
            words.Add(line[at..end]);
            // Steps over the closing quote, which would otherwise open another word.
            at = end + (quoted ? 1 : 0);
        }
        return words;
    }
}
