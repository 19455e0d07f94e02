/*
 * Turns JSON text into a tree of nodes and the tree back into text. Parse has JsonDocument check
 * the text, then Read copies it into nodes, with Array and ReadObject for the containers, so the
 * tree no longer needs the document once that is disposed. Of builds the same nodes from plain
 * values, and Write walks them by Kind. Kind decides which value property counts; the others hold
 * defaults, or leftovers once the indexer has turned a node into an object.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace KAVRO.Framework;

public enum JsonKind { Null, Object, Array, Text, Number, Bool }

/// <summary>
/// A piece of JSON: fields stay in the order in which they were set, and one node may stand in several places.
/// </summary>
public sealed class JsonNode
{
    /// <summary>
    /// The root is level 0, so levels 0 to 100 are written and whatever stands at 101 becomes null.
    /// This also ends the walk through a node that contains itself.
    /// </summary>
    const int MostLevels = 100;

    /// <summary>
    /// 101 nested containers are the levels 0 to 100 that Write puts out. Deeper text raises a
    /// JsonException, which Parse passes on as a FormatException.
    /// </summary>
    static readonly JsonDocumentOptions reading = new() { MaxDepth = MostLevels + 1, AllowTrailingCommas = true };

    readonly List<KeyValuePair<string, JsonNode>> fields = [];

    public JsonKind Kind { get; private set; }
    public string Text { get; private init; } = "";

    /// <summary>Every number has a single precision value; one that was written without a point is also whole.</summary>
    public float Number { get; private init; }
    /// <summary>
    /// Kept beside Number because a float has only 24 bits of precision: 16777217 becomes 16777216
    /// there but stays exact here, and Write prefers this one. Null for 2.0, 1e3 and whatever a
    /// long can't hold.
    /// </summary>
    public long? Whole { get; private init; }

    public bool Bool { get; private init; }
    public List<JsonNode> Elements { get; } = [];
    public IReadOnlyList<KeyValuePair<string, JsonNode>> Fields => fields;

    /// <summary>
    /// A new node each time, because the indexer can turn any node into an object and a shared one
    /// would change everywhere.
    /// </summary>
    public static JsonNode Null() => new();
    public static JsonNode Object() => new() { Kind = JsonKind.Object };

    /// <summary>A node of a bool, number, text, enumeration value (its name), node, or sequence of these.</summary>
    public static JsonNode Of(object? value) => value switch
    {
        null => Null(),
        JsonNode node => node,
        SettingsBase.Json json => json.GetJsonObject(),
        bool flag => new() { Kind = JsonKind.Bool, Bool = flag },
        int whole => Of((long)whole),
        long whole => new() { Kind = JsonKind.Number, Whole = whole, Number = whole },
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

    /// <summary>Whatever takes a field is an object from then on: a damaged record can be written again.</summary>
    public JsonNode? this[string name]
    {
        get
        {
            // Null means that the field is absent; a field set to null gives a node of kind Null.
            foreach (var field in fields)
                if (field.Key == name)
                    return field.Value;
            return null;
        }
        set
        {
            Kind = JsonKind.Object;
            Elements.Clear();
            // Removing the old field first keeps names unique and puts the new value at the end.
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
                // F8 writes a point even for 2f, as 2.00000000, so it is read back without a
                // Whole. JSON has no NaN or infinity; they go out as texts and come back as Text
                // nodes.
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

    /// <summary>
    /// JSON forbids raw control characters inside a text, so those without a short form become four
    /// hex digits.
    /// </summary>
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
                < ' ' => to.Append($"\\u{(int)sign:x4}"),
                _ => to.Append(sign),
            };
        to.Append('"');
    }

    // --- reading

    /// <summary>A bare word is null; a broken object, array or text fails with a <see cref="FormatException"/>.</summary>
    public static JsonNode Parse(string text)
    {
        // The first sign left decides in the catch below: abc or a blank text gives null, {abc
        // throws.
        text = text.TrimStart('\uFEFF').Trim();
        try
        {
            using var document = JsonDocument.Parse(text, reading);
            return Read(document.RootElement);
        }
        // the last two come from half a surrogate pair
        catch (Exception e) when (e is JsonException or ArgumentException or InvalidOperationException)
        {
            return text is ['{' or '[' or '"', ..] ? throw new FormatException($"Broken JSON: {e.Message}", e) : Null();
        }
    }

    static JsonNode Read(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Object => ReadObject(element),
        JsonValueKind.Array => Array(element.EnumerateArray().Select(Read)),
        JsonValueKind.String => Of(element.GetString()),
        JsonValueKind.Number when element.TryGetInt64(out var whole) => Of(whole),
        JsonValueKind.Number => Of(float.Parse(element.GetRawText(), CultureInfo.InvariantCulture)),
        JsonValueKind.True or JsonValueKind.False => Of(element.GetBoolean()),
        _ => Null(),
    };

    static JsonNode ReadObject(JsonElement element)
    {
        var node = Object();
        // Walking backwards, the first sight of a name is its last value: a:1, b:2, a:3 is
        // collected as a:3, b:2 and turned round to b:2, a:3, as the indexer would leave it.
        var names = new HashSet<string>();
        // of several fields with one name the last holds
        foreach (var field in element.EnumerateObject().Reverse())
            if (names.Add(field.Name))
                node.fields.Add(new(field.Name, Read(field.Value)));
        node.fields.Reverse();
        return node;
    }
}
