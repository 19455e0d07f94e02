using System.Text.Json;

namespace KAVRO.Toys;

/// <summary>Records that are stored as one JSON text each.</summary>
static class StoredRecords
{
    /// <summary>Nothing for a text that is empty or damaged.</summary>
    public static T? Read<T>(string? text) where T : class
    {
        try
        {
            return string.IsNullOrEmpty(text) ? null : KAVRO_HelperJson.FromJson<T>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Those that can be read.</summary>
    public static List<T> ReadAll<T>(List<string?> texts) where T : class => [.. texts.Select(Read<T>).OfType<T>()];
}
