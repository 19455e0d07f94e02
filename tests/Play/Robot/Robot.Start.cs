namespace KAVRO.Play;

// steps that say how the game is started
partial class Robot
{
    [BeforeStart(Only = true)]
    void DoSaved(Step step) => PreparedAttribute.Make(step.Word(0, "the player"), folder);

    /// <summary>files FirstBuild: begins with a copy of that folder, which lies beside the play.</summary>
    [BeforeStart(Only = true)]
    void DoFiles(Step step)
    {
        var source = Path.Combine(Path.GetDirectoryName(step.File) ?? "", step.Word(0, "the folder"));
        foreach (var file in Directory.GetFiles(source))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
    }

    [BeforeStart(Only = true)]
    void DoScene(Step step) => options = options with { Scene = SceneOf(step) };

    static string SceneOf(Step step) => step.Word(0, "the scene") is var name && Scenes.Names.Contains(name) ? name
        : throw new PlayException($"there is no scene \"{name}\"; there are {string.Join(", ", Scenes.Names.Order())}");

    /// <summary>language ru-RU: what the player's system speaks, and where.</summary>
    [BeforeStart]
    void DoLanguage(Step step)
    {
        App.Language = step.Word(0, "the language");
        App.Region = App.Language;
    }

    /// <summary>start --cheats: what follows the program's name on the command line.</summary>
    [BeforeStart(Only = true)]
    void DoStart(Step step) => options = options with { Cheats = step.Words.Contains("--cheats") };

    /// <summary>seed 7: the game's chance and that of the hands begin anew. A seed of the command line goes first.</summary>
    [BeforeStart]
    void DoSeed(Step step) => Sow(Seed ?? (int)step.Number(0, "the seed"));
}
