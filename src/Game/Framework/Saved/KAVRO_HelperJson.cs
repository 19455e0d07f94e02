using System.Text.Json;
using System.Text.Json.Serialization;

namespace KAVRO.Framework;

/// <summary>Plain records as JSON: their public fields by name, enumeration values as numbers, a missing text as an empty one.</summary>
public static class KAVRO_HelperJson
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new EmptyText(), new AnyNumber() },
    };

    /// <summary>Lines may end in a comment after two slashes.</summary>
    public static T FromJson<T>(string json) => JsonSerializer.Deserialize<T>(json, options)!;

    public static string ToJson<T>(T obj) => JsonSerializer.Serialize(obj, options);

    /// <summary>Writes a file of that name, ending in ".json", into the data folder.</summary>
    public static void ToFile<T>(string fileName, T obj) => File.WriteAllText(DataFile.PathOf(fileName + ".json"), ToJson(obj));

    /// <summary>A whole number may be written as 2.0 or 1e1.</summary>
    sealed class AnyNumber : JsonConverter<int>
    {
        public override int Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => (int)reader.GetDouble();
        public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) => writer.WriteNumberValue(value);
    }

    sealed class EmptyText : JsonConverter<string>
    {
        public override bool HandleNull => true;
        public override string Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetString() ?? "";
        public override void Write(Utf8JsonWriter writer, string? value, JsonSerializerOptions options) => writer.WriteStringValue(value ?? "");
    }
}
