/*
 * Checks how records turn into JSON text and back, and where ToFile puts them. The file test
 * points the static App.DataFolder at a temporary folder and resets it itself.
 */
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class RecordTests
{
    enum Kind { Ball, Duck }

    sealed class Toy
    {
        public string? name;
        public Kind kind;
        public float size;
        public List<int> hits = [];
    }

    [Fact]
    public void A_record_is_written_by_its_fields_and_read_with_comments()
    {
        // A null text is written as empty, an enum as its number, and fields in the order they are
        // declared.
        Assert.Equal("{\"name\":\"\",\"kind\":1,\"size\":0.5,\"hits\":[3]}", KAVRO_HelperJson.ToJson(new Toy { kind = Kind.Duck, size = 0.5f, hits = [3] }));
        // The slashes inside the quoted address must survive, while both commented kinds are
        // dropped and leave Ball.
        var toy = KAVRO_HelperJson.FromJson<Toy>("{\n\"name\":\"http://a\", // \"kind\":1,\n//\"kind\":1,\n\"size\":2}");
        Assert.Equal(("http://a", Kind.Ball, 2f), (toy.name, toy.kind, toy.size));
    }

    [Theory]
    [InlineData("toys")]
    [InlineData("../../toys")]
    [InlineData("/sub/./toys")]
    [InlineData("..\\toys\0:*?")]
    public void A_file_stays_in_the_data_folder_whatever_its_name(string name)
    {
        App.DataFolder = Directory.CreateTempSubdirectory("records").FullName;
        KAVRO_HelperJson.ToFile(name, new Toy());
        // Searches subfolders too, since a name may keep a harmless part such as "sub".
        Assert.Equal("toys.json", Path.GetFileName(Assert.Single(Directory.GetFiles(App.DataFolder, "*", SearchOption.AllDirectories))));
        Directory.Delete(App.DataFolder, true);
        App.DataFolder = "";
    }
}
