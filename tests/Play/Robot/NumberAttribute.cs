using System.Reflection;
using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>
/// Marks a static method whose answer a play can read, whether or not the screen shows it. Its arguments (whole numbers,
/// texts, names of an enumeration) follow the name with colons: <c>number food:Apple == 2</c>. True counts as 1.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class NumberAttribute(string name) : Attribute
{
    static readonly Dictionary<string, MethodInfo> known =
        Marked.Methods<NumberAttribute>().ToDictionary(found => found.Mark.Name, found => found.Method);

    public string Name { get; } = name;

    /// <summary>Nothing for a name that no method has.</summary>
    public static double? Read(string written)
    {
        var words = written.Split(':');
        if (!known.TryGetValue(words[0], out var method))
            return null;
        var wanted = method.GetParameters();
        if (wanted.Length != words.Length - 1)
            throw new PlayException($"it is written {string.Join(':', wanted.Select(one => one.Name!.ToUpperInvariant()).Prepend(words[0]))}");
        var given = wanted.Select((one, i) => Argument(words[i + 1], one.ParameterType)).ToArray();
        var answer = method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, given, null);
        // by way of its text, 0.7f is the 0.7 of a play
        return answer is float real ? double.Parse($"{real}")
            : Convert.ToDouble(answer ?? throw new PlayException($"there is no {written} now"));
    }

    static object Argument(string word, Type type) =>
        type == typeof(string) ? word
        : type == typeof(int) && int.TryParse(word, out var whole) ? whole
        : type.IsEnum && KAVRO_Helper.FindEnum(type, word) is { } value ? value
        : throw new PlayException($"\"{word}\" is no {type.Name}");
}
