/*
 * Damages the files of a saved game and checks that the next start recovers the level, sets the
 * damaged save aside or stops with a fitting sentence. The constructor copies an old save into a
 * temporary folder, Befall harms one file there, and LevelAtStart opens the folder and reads the
 * level. Mishap.Take then gives the sentence meant for the player. The last tests turn to scenes
 * that fail and to the size of the error log.
 */
using KAVRO.Framework;
using KAVRO.Progression;

namespace KAVRO.Tests.Framework;

/// <summary>Each begins with the folder of a player at level 20, as the first builds wrote it: the key in a file of its own.</summary>
public class MishapTests : WorldTest
{
    readonly string folder = Directory.CreateTempSubdirectory("mishap").FullName;
    FileStream? locked;

    sealed class PlainEngine : GameEngineBase;

    /// <summary>
    /// Fails only when the scene is started, after it has been built without trouble.
    /// </summary>
    sealed class BrokenEngine : GameEngineBase
    {
        protected override void InitializeInherit() => throw new InvalidOperationException("broken");
    }

    public MishapTests()
    {
        foreach (var file in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Framework", "OldSave")))
            File.Copy(file, In(Path.GetFileName(file)));
    }

    public override void Dispose()
    {
        // The lock goes first, since Windows refuses to delete a file that is held open.
        locked?.Dispose();
        TextStore.Open("");
        App.DataFolder = "";
        Directory.Delete(folder, true);
        base.Dispose();
    }

    string In(string name) => Path.Combine(folder, name);

    int LevelAtStart()
    {
        Barkwell.OpenSaved(new() { DataFolder = folder });
        // A new selector and engine are made for each start, so the level comes from the store and
        // not from settings already in memory.
        var level = new SelectorForSettings(new PlainEngine()).GetSettings<SettingsLevel>().GetCurrentLevel();
        TextStore.Open("");
        return level;
    }

    void Befall(string name, string mishap)
    {
        if (mishap == "deleted")
            File.Delete(In(name));
        else if (mishap == "locked")
            locked = new(In(name), FileMode.Open, FileAccess.Read, FileShare.None);
        else if (mishap == "emptied")
            File.WriteAllText(In(name), "");
        else
            File.WriteAllText(In(name), "#" + string.Concat(File.ReadAllText(In(name)).Skip(1)));
    }

    [Theory, InlineData("deleted"), InlineData("emptied"), InlineData("changed")]
    public void After_one_start_no_single_file_can_lose_the_player(string mishap)
    {
        // This first start has to come before the damage: it is what brings the old save into a
        // form that survives the loss of a file.
        Assert.Equal(20, LevelAtStart());
        var sound = Directory.GetFiles(folder).ToDictionary(file => file, File.ReadAllBytes);
        foreach (var file in sound.Keys)
        {
            // All files are put back before each round, so that only one is damaged at a time.
            // Files that a recovery has added stay.
            foreach (var (path, bytes) in sound)
                File.WriteAllBytes(path, bytes);
            Befall(Path.GetFileName(file), mishap);
            Assert.Equal(20, LevelAtStart());
        }
    }

    [Theory, InlineData("deleted"), InlineData("emptied"), InlineData("changed")]
    public void An_old_save_without_its_key_is_kept_aside_and_told(string mishap)
    {
        var saved = File.ReadAllBytes(In("saved.txt"));
        Befall("cipher", mishap);
        // Without its key the save cannot be read, so the player begins at level 1, but the old
        // bytes are still there under another name.
        Assert.Equal(1, LevelAtStart());
        Assert.Equal(Mishap.KeptAside, Mishap.Take());
        Assert.Equal(saved, File.ReadAllBytes(In("saved.damaged-1.txt")));
    }

    [Theory, InlineData("cipher", "form 2"), InlineData("level", "21")]
    public void What_a_later_game_has_written_in_its_own_way_is_kept_aside_and_the_save_before_it_used(string key, string text)
    {
        Assert.Equal(20, LevelAtStart());
        TextStore.Open(folder);
        // For "level" the store is emptied first, so that the plain "21" is its only entry. For
        // "cipher" the rest stays and only the form is unknown.
        if (key != "cipher")
            Array.ForEach(TextStore.Keys(), TextStore.Delete);
        TextStore.Set(key, text);
        TextStore.Open("");
        // 20 and not 21 shows that the save before was used, and the sentence and the one damaged
        // file confirm it.
        Assert.Equal(20, LevelAtStart());
        Assert.Equal(Mishap.TookPrevious, Mishap.Take());
        Assert.Single(Directory.GetFiles(folder, "*damaged*"));
    }

    [Theory]
    [InlineData("cipher", Mishap.Unreadable)]
    [InlineData("saved.txt", Mishap.Unreadable)]
    [InlineData("lock", Mishap.AlreadyRunning)]
    public void A_locked_file_ends_the_start_and_costs_nothing(string name, string sentence)
    {
        // Befall opens only files that exist, so the lock file is made beforehand.
        File.WriteAllText(In("lock"), "");
        Befall(name, "locked");
        Assert.Equal(sentence, Assert.Throws<MishapException>(() => LevelAtStart()).Sentence);
        locked!.Dispose();
        // Once the file is free, the same save opens with its level intact: the failed start has
        // changed nothing that counts.
        Assert.Equal(20, LevelAtStart());
        Assert.Empty(Warnings);
    }

    [Fact]
    public void Where_no_folder_can_be_made_the_start_ends()
    {
        // "cipher" is a file, so no folder can be made beneath it.
        var start = () => Barkwell.OpenSaved(new() { DataFolder = In("cipher/deeper") });
        Assert.Equal(Mishap.NoFolder, Assert.Throws<MishapException>(start).Sentence);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_scene_that_cannot_be_built_or_started_leads_home_and_a_broken_home_ends_the_game(bool isBuilt)
    {
        // The scene either throws while it is built or comes out whole with an engine that throws
        // when started. Both have to end the same way.
        Scenes.Register("Broken", () => isBuilt
            ? SceneBuilder.Scene(new BrokenEngine(), [new CanvasNode(new Launcher.CanvasInterface())], new("Scene"))
            : throw new InvalidOperationException("broken"));
        Scenes.Register("Refuge", () => [new SceneNode("Refuge")]);
        Barkwell.OpenSaved(new() { Scene = "Refuge" });
        Barkwell.OpenFirstScene();
        Scenes.Refuge = "Refuge";
        Scenes.Load("Broken");
        // Gives the load, the failure and the way home time to happen.
        Frames(3);
        Assert.Equal("Refuge", Scenes.Current);
        Assert.Equal(Mishap.WentHome, World.FindByName("Sentence")?.Object.Get<UiText>()?.Text);

        // A press and release in the middle of the screen puts the sentence away.
        Input.PutButton(0, true, Screen.Size / 2);
        Input.PutButton(0, false, Screen.Size / 2);
        Frames(2);
        Assert.Null(World.FindByName("Sentence"));

        // Now the refuge is the broken scene itself, so there is nowhere left to go and the
        // exception reaches the caller of the frames.
        Scenes.Refuge = "Broken";
        Scenes.Load("Broken");
        Assert.Equal(Mishap.Broken, Assert.Throws<MishapException>(() => Frames(3)).Sentence);
        // One error for each of the two failed loads.
        Assert.Equal(2, Errors.Count);
        Errors.Clear();
        // The register of scenes is static and would carry these names into other tests.
        Scenes.Unregister("Broken");
        Scenes.Unregister("Refuge");
    }

    [Fact]
    public void Each_error_is_logged_once_and_the_log_stays_small()
    {
        var log = new ErrorLog(folder, TextWriter.Null);
        // A hundred calls bring only two different texts, hence two lines.
        for (var i = 0; i < 100; i++)
            log.Write(LogLevel.Error, $"error {i % 2}");
        Assert.Equal(2, File.ReadAllLines(In("errors.log")).Length);
        // These are all different and come to over two million characters, so only a limit on size
        // can keep the files small.
        for (var i = 0; i < 200; i++)
            log.Write(LogLevel.Error, i + new string('x', 10_000));
        Assert.InRange(Directory.GetFiles(folder, "errors*").Sum(file => new FileInfo(file).Length), 1, 3 * ErrorLog.MostBytes);
    }
}
