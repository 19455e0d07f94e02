/*
 * Gathers the numbers that plays print and sums them up as least, mean and most. Tell writes a
 * line in the form that Told matches, Take adds each match to the list kept under its file and
 * name, and Print reports those lists.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace KAVRO.Play;

/// <summary>How far the numbers go that a play prints with one seed and another.</summary>
sealed partial class Spread
{
    readonly Dictionary<(string File, string Name), List<double>> numbers = [];

    /// <summary>How a play prints a number.</summary>
    public static string Tell(string name, double number) => $"{name} {number:0.###}";

    public void Take(string file, string printed)
    {
        foreach (Match line in Told().Matches(printed))
        {
            var key = (file, line.Groups[1].Value);
            if (!numbers.TryGetValue(key, out var known))
                numbers[key] = known = [];
            known.Add(double.Parse(line.Groups[2].Value, CultureInfo.InvariantCulture));
        }
    }

    public void Print()
    {
        foreach (var ((file, name), all) in numbers)
            Console.WriteLine($"{Path.GetFileName(file)} {name}: least {all.Min():0.###}, mean {all.Average():0.###}, most {all.Max():0.###}");
    }

    /// <summary>
    /// A line matches only if it is nothing but a name without blanks, one space and a number, so
    /// other output is passed over.
    /// </summary>
    [GeneratedRegex(@"^(\S+) (-?[\d.]+)\r?$", RegexOptions.Multiline)]
    private static partial Regex Told();
}
