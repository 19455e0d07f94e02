namespace KAVRO.Play;

// steps that read numbers, from the screen or from the game, and compare them
partial class Robot
{
    /// <summary>Seconds in which a comparison may still come true: counters run up to their numbers.</summary>
    const float WaitForNumber = 5;

    readonly Dictionary<string, double> remembered = [];

    /// <summary>
    /// number coins prints it; number coins as before keeps it; number coins >= 35 and number coins == before - 5 wait until
    /// that is so. A name is that of a kept number, of a <see cref="NumberAttribute"/>, or of a thing with a text.
    /// </summary>
    void DoNumber(Step step)
    {
        var name = step.Word(0, "the name");
        if (step.Words.Length == 1)
        {
            Console.WriteLine(Spread.Tell(name, Read(name)));
            return;
        }
        var sign = step.OneOf(1, "as", "==", "!=", "<", "<=", ">", ">=");
        if (sign == "as")
        {
            var kept = step.Word(2, "the name to keep it by");
            remembered[kept] = kept != name ? Read(name) : throw new PlayException($"kept as \"{name}\" it would only be compared with itself");
            return;
        }
        Await(() => Holds(Read(name), sign, Sum(step, 2)), WaitForNumber,
            () => $"{name} is {Read(name):0.###}, not {sign} {Sum(step, 2):0.###}");
    }

    static bool Holds(double number, string sign, double other) => sign switch
    {
        "==" => number == other,
        "!=" => number != other,
        "<" => number < other,
        "<=" => number <= other,
        ">" => number > other,
        _ => number >= other,
    };

    /// <summary>Numbers and names with + and - between them.</summary>
    double Sum(Step step, int from)
    {
        var sum = Read(step.Word(from, "the number"));
        for (var at = from + 1; at < step.Words.Length; at += 2)
            sum += (step.OneOf(at, "+", "-") == "+" ? 1 : -1) * Read(step.Word(at + 1, "the number"));
        return sum;
    }

    double Read(string name)
    {
        if (double.TryParse(name, out var number) || remembered.TryGetValue(name, out number))
            return number;
        if (name == "seconds")
            return Elapsed;
        if (NumberAttribute.Read(name) is { } known)
            return known;
        var text = Finder.TextOf(Thing(name));
        return Finder.NumberIn(text) ?? throw new PlayException($"{name} shows \"{text}\", which is no number");
    }
}
