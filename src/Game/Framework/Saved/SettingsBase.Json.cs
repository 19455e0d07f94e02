namespace KAVRO.Framework;

partial class SettingsBase
{
    /// <summary>A JSON value whose fields are named by enumeration values.</summary>
    public sealed class Json
    {
        readonly JsonNode json;

        public Json() => json = JsonNode.Object();
        public Json(JsonNode node) => json = node;

        /// <summary>Fails with a <see cref="FormatException"/> on a broken text.</summary>
        public Json(string text) => json = JsonNode.Parse(text);

        public static Json? TryParse(string text)
        {
            try { return new(text); }
            catch (FormatException) { return null; }
        }

        public JsonNode GetJsonObject() => json;
        public override string ToString() => json.ToString();

        /// <summary>A bool, number, text, enumeration value, Json, or a list of these. A field set again moves to the end.</summary>
        public Json AddField(Enum name, object? value)
        {
            json[name.ToString()] = JsonNode.Of(value);
            return this;
        }

        public bool HasField(Enum name) => HasField(name.ToString());
        public bool HasField(string name) => json[name] != null;

        /// <summary>An int, bool, float, text, enumeration value or Json.</summary>
        public T GetField<T>(Enum name, T defaultValue)
        {
            if (json[name.ToString()] is not { } node)
                return defaultValue;
            object? value = null;
            if (typeof(T) == typeof(int))
                value = (int)node.Number;
            else if (typeof(T) == typeof(bool))
                value = node.Bool;
            else if (typeof(T) == typeof(float))
                value = node.Number;
            else if (typeof(T) == typeof(string))
                return (T)(object)TextOf(node)!;
            else if (typeof(T) == typeof(Json))
                value = node.Kind == JsonKind.Object ? new Json(node) : node is { Kind: JsonKind.Text, Text: not "" } ? TryParse(node.Text) : null;
            else if (typeof(T).IsEnum)
                value = KAVRO_Helper.FindEnum(typeof(T), node.Text);
            return value == null ? defaultValue : (T)value;
        }

        public List<Json> GetFieldList(Enum name) => Elements(name).ConvertAll(node => new Json(node));
        public List<int> GetFieldListInt(Enum name) => Elements(name).ConvertAll(node => (int)node.Number);
        public List<float> GetFieldListFloat(Enum name) => Elements(name).ConvertAll(node => node.Number);

        /// <summary>Nothing stands for an element that is no text.</summary>
        public List<string?> GetFieldListString(Enum name) => Elements(name).ConvertAll(TextOf);

        /// <summary>Names that T doesn't have are left out.</summary>
        public List<T> GetFieldListEnum<T>(Enum name) where T : struct, Enum
        {
            var found = new List<T>();
            foreach (var node in Elements(name))
                if (KAVRO_Helper.FindEnum(typeof(T), node.Text) is T value)
                    found.Add(value);
            return found;
        }

        List<JsonNode> Elements(Enum name) => json[name.ToString()] is { Kind: JsonKind.Array } array ? array.Elements : [];

        static string? TextOf(JsonNode node) => node.Kind == JsonKind.Text ? node.Text : null;
    }
}
