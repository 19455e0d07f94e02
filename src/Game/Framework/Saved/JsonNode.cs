using System.Globalization;
using System.Text;

namespace KAVRO.Framework;

public enum JsonKind { Null, Object, Array, Text, Number, Bool }

/// <summary>
/// A piece of JSON: fields stay in the order in which they were set, and one node may stand in several places.
/// </summary>
public sealed class JsonNode
{
    const int MostLevels = 100;

    readonly List<KeyValuePair<string, JsonNode>> fields = [];

    public JsonKind Kind { get; private init; }
    public string Text { get; private init; } = "";

    /// <summary>Every number has a single precision value; one that was written without a point is also whole.</summary>
    public float Number { get; private init; }
    public long? Whole { get; private init; }

    public bool Bool { get; private init; }
    public List<JsonNode> Elements { get; } = [];
    public IReadOnlyList<KeyValuePair<string, JsonNode>> Fields => fields;

    public static JsonNode Null() => new();
    public static JsonNode Object() => new() { Kind = JsonKind.Object };

    /// <summary>A node of a bool, number, text, enumeration value (its name), node, or sequence of these.</summary>
    public static JsonNode Of(object? value) => value switch
    {
        null => Null(),
        JsonNode node => node,
        SettingsBase.Json json => json.GetJsonObject(),
        bool flag => new() { Kind = JsonKind.Bool, Bool = flag },
        int whole => new() { Kind = JsonKind.Number, Whole = whole, Number = whole },
        float single => new() { Kind = JsonKind.Number, Number = single },
        double real => Of((float)real),
        string text => new() { Kind = JsonKind.Text, Text = text },
        Enum name => Of(name.ToString()),
        System.Collections.IEnumerable all => Array(all),
        _ => throw new ArgumentException($"{value.GetType().Name} can't be written as JSON"),
    };

    static JsonNode Array(System.Collections.IEnumerable all)
    {
        var array = new JsonNode { Kind = JsonKind.Array };
        foreach (var element in all)
            array.Elements.Add(Of(element));
        return array;
    }

    public JsonNode? this[string name]
    {
        get
        {
            foreach (var field in fields)
                if (field.Key == name)
                    return field.Value;
            return null;
        }
        set
        {
            fields.RemoveAll(field => field.Key == name);
            fields.Add(new(name, value ?? Null()));
        }
    }

    // --- writing

    public override string ToString()
    {
        var text = new StringBuilder();
        Write(text, 0);
        return text.ToString();
    }

    void Write(StringBuilder to, int level)
    {
        switch (Kind)
        {
            case var _ when level > MostLevels:
            case JsonKind.Null:
                to.Append("null");
                break;
            case JsonKind.Bool:
                to.Append(Bool ? "true" : "false");
                break;
            case JsonKind.Number:
                to.Append(Whole is { } whole ? whole.ToString(CultureInfo.InvariantCulture)
                    : float.IsNaN(Number) ? "\"NaN\""
                    : float.IsInfinity(Number) ? Number > 0 ? "\"INFINITY\"" : "\"NEGINFINITY\""
                    : Number.ToString("F8", CultureInfo.InvariantCulture));
                break;
            case JsonKind.Text:
                Quote(Text, to);
                break;
            case JsonKind.Array:
                for (var i = 0; i < Elements.Count; i++)
                {
                    to.Append(i == 0 ? '[' : ',');
                    Elements[i].Write(to, level + 1);
                }
                to.Append(Elements.Count == 0 ? "[]" : "]");
                break;
            case JsonKind.Object:
                for (var i = 0; i < fields.Count; i++)
                {
                    to.Append(i == 0 ? '{' : ',');
                    Quote(fields[i].Key, to);
                    to.Append(':');
                    fields[i].Value.Write(to, level + 1);
                }
                to.Append(fields.Count == 0 ? "{}" : "}");
                break;
        }
    }

    static void Quote(string text, StringBuilder to)
    {
        to.Append('"');
        foreach (var sign in text)
            _ = sign switch
            {
                '"' => to.Append("\\\""),
                '\\' => to.Append("\\\\"),
                '\n' => to.Append("\\n"),
                '\r' => to.Append("\\r"),
                '\t' => to.Append("\\t"),
                _ => to.Append(sign),
            };
        to.Append('"');
    }

    // --- reading

    /// <summary>A bare word is null; a broken object, array or text fails with a <see cref="FormatException"/>.</summary>
    public static JsonNode Parse(string text)
    {
        var reader = new Reader(text);
        var node = reader.Value(0);
        return node.Kind == JsonKind.Null || reader.IsAtEnd ? node : throw reader.Broken();
    }

    ref struct Reader(string text)
    {
        int at;

        public FormatException Broken() => new($"Broken JSON at sign {at} of {text.Length}");

        char Next
        {
            get
            {
                while (at < text.Length && (char.IsWhiteSpace(text[at]) || text[at] == '\uFEFF'))
                    at++;
                return at < text.Length ? text[at] : '\0';
            }
        }

        public bool IsAtEnd => Next == '\0';

        bool Skip(char sign)
        {
            if (Next != sign)
                return false;
            at++;
            return true;
        }

        public JsonNode Value(int level)
        {
            if (level > MostLevels)
                throw Broken();
            if (Skip('{'))
            {
                var node = Object();
                while (!Skip('}'))
                {
                    if (node.fields.Count > 0 && !Skip(',') || !Skip('"'))
                        throw Broken();
                    var name = Quoted();
                    if (!Skip(':'))
                        throw Broken();
                    node[name] = Value(level + 1);
                }
                return node;
            }
            if (Skip('['))
            {
                var node = new JsonNode { Kind = JsonKind.Array };
                while (!Skip(']'))
                {
                    if (node.Elements.Count > 0 && !Skip(',') || IsAtEnd)
                        throw Broken();
                    node.Elements.Add(Value(level + 1));
                }
                return node;
            }
            return Skip('"') ? Of(Quoted()) : Word();
        }

        JsonNode Word()
        {
            _ = Next;
            var start = at;
            while (at < text.Length && text[at] is not (',' or ']' or '}' or ':' or '"' or '[' or '{') && !char.IsWhiteSpace(text[at]))
                at++;
            var word = text[start..at];
            if (word is "true" or "false")
                return Of(word == "true");
            if (long.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole))
                return new() { Kind = JsonKind.Number, Whole = whole, Number = whole };
            return word != "" && (char.IsAsciiDigit(word[^1]) || word[^1] == '.') && float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var single)
                ? Of(single)
                : Null();
        }

        string Quoted()
        {
            var read = new StringBuilder();
            while (at < text.Length)
            {
                var sign = text[at++];
                if (sign == '"')
                    return read.ToString();
                if (sign != '\\' || at == text.Length)
                {
                    read.Append(sign);
                    continue;
                }
                sign = text[at++];
                if (sign == 'u' && at + 4 <= text.Length && ushort.TryParse(text.AsSpan(at, 4), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var code))
                {
                    read.Append((char)code);
                    at += 4;
                }
                else
                    read.Append(sign switch { 'n' => '\n', 'r' => '\r', 't' => '\t', 'b' => '\b', 'f' => '\f', _ => sign });
            }
            throw Broken();
        }
    }
}
