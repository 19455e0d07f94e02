/*
 * Checks which version from the parameters file the settings accept, and that the first one
 * accepted is kept. Given writes the file before it opens a scene, and its calls build on each
 * other.
 */
using KAVRO.Progression;
using KAVRO.Tests.Framework;

namespace KAVRO.Tests.Progression;

public class VersionTests : SceneTest
{
    public VersionTests() => App.DataFolder = Directory.CreateTempSubdirectory("version").FullName;

    public override void Dispose()
    {
        Directory.Delete(App.DataFolder, true);
        App.DataFolder = "";
        base.Dispose();
    }

    /// <summary>
    /// The version goes into the file as raw JSON, so a text has to bring its own quotes.
    /// </summary>
    string Given(string version)
    {
        World.Reset();
        File.WriteAllText(Path.Combine(App.DataFolder, "parameters.json"), $$"""{"Version":{{version}}}""");
        return OpenScene().GetSelector().GetSettings<SettingsHypothesis>().GetParametersVersion();
    }

    [Fact]
    public void The_first_version_of_the_parameters_stays()
    {
        Assert.Equal("", OpenScene().GetSelector().GetSettings<SettingsHypothesis>().GetParametersVersion());
        Assert.Equal("", Given("\"<script>\""));
        // 33 characters are too long.
        Assert.Equal("", Given($"\"{new string('7', 33)}\""));
        Assert.Equal("b-2.1", Given("\"b-2.1\""));
        // A later 3 must not replace it.
        Assert.Equal("b-2.1", Given("3"));
    }
}
