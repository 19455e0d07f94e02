namespace KAVRO.Tests.Engine;

public class MakerTests : WorldTest
{
    readonly string folder = Directory.CreateTempSubdirectory("made").FullName;
    readonly int workers = Maker.MostWorkers;
    readonly List<string> made = [];

    public MakerTests() => Maker.On = true;

    public override void Dispose()
    {
        (Maker.On, Maker.Cache, Maker.MostWorkers) = (false, null, workers);
        Directory.Delete(folder, true);
        base.Dispose();
    }

    Picture Ask(string name, int order = 0, Action? before = null)
    {
        var picture = new Picture(name, 8, 8, () =>
        {
            before?.Invoke();
            made.Add(name);
            return new(8, 8, [.. Enumerable.Range(0, 256).Select(i => (byte)i)]);
        });
        picture.Ask(order);
        return picture;
    }

    byte[] StartAnew(Guid build)
    {
        Maker.Cache = new(folder, build);
        var picture = Ask("Star");
        Maker.Finish();
        return picture.Data!.Bytes;
    }

    [Fact]
    public void What_was_made_is_kept_until_the_game_is_built_anew()
    {
        var build = Guid.NewGuid();
        Assert.Equal(StartAnew(build), StartAnew(build));
        Assert.Single(made);
        StartAnew(Guid.NewGuid());
        Assert.Equal(2, made.Count);
    }

    [Theory, MemberData(nameof(TextStoreTests.Damages), MemberType = typeof(TextStoreTests))]
    public void A_damaged_or_foreign_file_is_made_anew(string _, Func<byte[], byte[]> damage)
    {
        var good = StartAnew(default);
        var file = Directory.GetFiles(folder).Single();
        File.WriteAllBytes(file, damage(File.ReadAllBytes(file)));
        Assert.Equal(good, StartAnew(default));
        Assert.Equal(good, StartAnew(default));
        Assert.Equal(2, made.Count);
    }

    [Fact]
    public void What_is_seen_first_is_made_first_and_one_failure_keeps_nobody_waiting()
    {
        Maker.MostWorkers = 1;
        var door = new ManualResetEventSlim();
        Ask("first", before: door.Wait);
        var broken = Ask("broken", 1, () => throw new InvalidOperationException("no clay left"));
        Ask("later", 5);
        var hurried = Ask("hurried", 9);
        Ask("soon", 2);
        hurried.Ask(1);
        door.Set();
        Maker.Finish();
        Assert.Equal(["first", "hurried", "soon", "later"], made);
        Assert.True(broken.Ready && broken.Data == null);
        Assert.Contains("Making broken failed: System.InvalidOperationException: no clay left", Assert.Single(Errors));
        Errors.Clear();
    }
}
