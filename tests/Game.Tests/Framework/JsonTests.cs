/*
 * Checks the JSON reader and writer through JsonNode, and the typed fields that SettingsBase.Json
 * lays over them. Texts are parsed and written again, so one comparison covers both directions.
 * The later tests set fields by enum name and read them back as other types, to pin down when the
 * given fallback is used.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class JsonTests
{
    enum Name { a, b, c }

    /// <summary>
    /// Whole numbers are written bare, fractions with eight decimals, so only a fraction in that
    /// form comes back unchanged.
    /// </summary>
    [Theory]
    [InlineData("{\"a\":1,\"b\":[true,null,\"x\"],\"c\":{}}")]
    [InlineData("[]")]
    [InlineData("-12")]
    [InlineData("0.50000000")]
    [InlineData("\"\\\"\\\\\\n\u0416\"")]
    public void A_text_comes_back_as_it_was(string text) => Assert.Equal(text, JsonNode.Parse(text).ToString());

    [Theory]
    [InlineData("bare words", "null")]
    [InlineData("", "null")]
    [InlineData(" { \"a\" : 2.5 } ", "{\"a\":2.50000000}")]
    [InlineData("{\"a\":1,\"a\":2}", "{\"a\":2}")]
    [InlineData("\"\\u0041\\/\"", "\"A/\"")]
    public void Reading_is_lenient(string text, string read) => Assert.Equal(read, JsonNode.Parse(text).ToString());

    [Theory]
    [InlineData("{\"a\":1")]
    [InlineData("{\"a\"1}")]
    [InlineData("{a:1}")]
    [InlineData("[1 2]")]
    [InlineData("[")]
    [InlineData("\"open")]
    [InlineData("{} x")]
    public void Broken_texts_fail(string text) => Assert.Throws<FormatException>(() => JsonNode.Parse(text));

    [Fact]
    public void An_object_of_very_many_fields_is_read_soon()
    {
        // If each new field were compared with all earlier ones, this would take some 20 billion
        // comparisons, far beyond the ten seconds.
        var text = "{" + string.Join(',', Enumerable.Range(0, 200_000).Select(i => $"\"{i}\":{i}")) + "}";
        var watch = System.Diagnostics.Stopwatch.StartNew();
        Assert.Equal(text, JsonNode.Parse(text).ToString());
        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 10);
    }

    /// <summary>
    /// A stack overflow cannot be caught in .NET and would end the whole test run, so the depth has
    /// to be refused with an exception.
    /// </summary>
    [Fact]
    public void Endless_nesting_fails_too() => Assert.Throws<FormatException>(() => JsonNode.Parse(new string('[', 100_000)));

    [Fact]
    public void A_field_set_again_moves_to_the_end()
    {
        var json = new SettingsBase.Json().AddField(Name.a, 1).AddField(Name.b, 2).AddField(Name.a, 3);
        Assert.Equal("{\"b\":2,\"a\":3}", json.ToString());
    }

    [Fact]
    public void Numbers_go_through_single_precision()
    {
        // 16,777,217 is 2^24 + 1, the first whole number that single precision cannot hold, so it
        // drops by one.
        var json = new SettingsBase.Json().AddField(Name.a, 16_777_217).AddField(Name.b, 0.5f);
        Assert.Equal(16_777_216, json.GetField(Name.a, 0));
        Assert.Equal((0.5f, 0), (json.GetField(Name.b, 0f), json.GetField(Name.b, 9)));
    }

    [Fact]
    public void An_object_field_is_shared_and_a_text_field_is_read_anew()
    {
        var child = new SettingsBase.Json();
        var json = new SettingsBase.Json().AddField(Name.a, child).AddField(Name.b, "{\"c\":7}").AddField(Name.c, "{broken");
        json.GetField<SettingsBase.Json?>(Name.a, null)!.AddField(Name.c, new List<SettingsBase.Json> { new() });
        Assert.Equal("{\"c\":[{}]}", child.ToString());
        Assert.Equal(7, json.GetField<SettingsBase.Json?>(Name.b, null)!.GetField(Name.c, 0));
        // A text that cannot be parsed gives back the very fallback object.
        Assert.Same(child, json.GetField(Name.c, child));
        // The fallback does not stand in for a field of another kind: an object read as bool is
        // false, and read as string is null.
        Assert.False(json.GetField(Name.a, true));
        Assert.Null(json.GetField<string?>(Name.a, "not a text"));
    }
}
