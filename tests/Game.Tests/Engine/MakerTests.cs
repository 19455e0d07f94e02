/*
 * Checks the maker's queue, its cache on disk and what happens when making fails. Ask queues a
 * small picture and notes in made when its maker really runs, so a result that came from the cache
 * leaves no entry. StartAnew plays a fresh start of the program: memory is emptied, the cache
 * opened for the given assemblies and the picture asked for again. The maker's settings are
 * static, so Dispose puts them back before the folder goes.
 */
using System.Reflection;
using KAVRO.Workshop;

namespace KAVRO.Tests.Engine;

public class MakerTests : WorldTest
{
    readonly string folder = Directory.CreateTempSubdirectory("made").FullName;
    readonly int workers = Maker.MostWorkers;
    readonly List<string> made = [];

    public MakerTests() => Maker.On = true;

    public override void Dispose()
    {
        Maker.On = false;
        Maker.Cache = null;
        Maker.MostWorkers = workers;
        Holdings.FreeAll();
        Directory.Delete(folder, true);
        base.Dispose();
    }

    /// <summary>
    /// The list of names has no lock, so tests that queue several of these allow only one worker. A
    /// before that throws leaves no entry.
    /// </summary>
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

    // any assemblies do as other builds of workshop and program
    static readonly Assembly workshop = typeof(Sculpture).Assembly;
    static readonly Assembly game = typeof(Barkwell).Assembly;
    static readonly Assembly other = typeof(Assert).Assembly;

    string[] Files => Directory.GetFiles(folder, "*", SearchOption.AllDirectories);

    /// <summary>
    /// An extra assembly makes the game look like another build to the cache.
    /// </summary>
    byte[] StartAnew(params Assembly[] rest)
    {
        Holdings.FreeAll();
        Maker.Cache = new(folder, workshop, [game, .. rest]);
        Maker.Cache.Tidy();
        var picture = Ask("Star");
        Maker.Finish();
        return picture.Data!.Bytes;
    }

    [Fact]
    public void What_the_game_draws_is_kept_until_it_is_built_anew_and_one_generation_stays()
    {
        Assert.Equal(StartAnew(), StartAnew());
        // One entry for two starts: the second read the file.
        Assert.Single(made);
        StartAnew(other);
        Assert.Equal(2, made.Count);
        Assert.Single(Files);
        // With another assembly as the workshop even the remaining file is out of date, and Tidy
        // removes it.
        new CacheFolder(folder, other, game).Tidy();
        Assert.Empty(Files);
    }

    [Fact]
    public void What_the_workshop_makes_outlasts_a_new_build_of_the_game_unless_it_is_given_other_numbers()
    {
        // The ball's middle is 1 up, so its top is at 1 + radius: 2 at first and 3 for the larger
        // one.
        float Top(float radius, params Assembly[] rest)
        {
            Holdings.FreeAll();
            Maker.Cache = new(folder, workshop, [game, .. rest]);
            var ball = new Sculpture("Ball", Clay.Ball(radius).At(0, 1, 0)).Mesh();
            ball.Ask();
            Maker.Finish();
            return ball.Data!.Positions.Max(position => position.Y);
        }

        Assert.Equal(Top(1), Top(1, other));
        // Top doesn't tidy, so a mesh stored again for the other build would show as a second
        // file.
        Assert.Single(Files);
        Assert.Equal(3, Top(2), 0.1f);
    }

    [Theory, MemberData(nameof(TextStoreTests.Damages), MemberType = typeof(TextStoreTests))]
    public void A_damaged_or_foreign_file_is_made_anew(string _, Func<byte[], byte[]> damage)
    {
        var good = StartAnew();
        var file = Files.Single();
        // The first start after this must make the picture and store it again; the next reads the
        // new file, so made stops at 2.
        File.WriteAllBytes(file, damage(File.ReadAllBytes(file)));
        Assert.Equal(good, StartAnew());
        Assert.Equal(good, StartAnew());
        Assert.Equal(2, made.Count);
    }

    [Fact]
    public void What_is_seen_first_is_made_first_and_one_failure_keeps_nobody_waiting()
    {
        Maker.MostWorkers = 1;
        var door = new ManualResetEventSlim();
        // Holds the only worker while the others queue up, so that their order alone decides; 0
        // puts it ahead of them in any case.
        Ask("first", before: door.Wait);
        var broken = Ask("broken", 1, () => throw new InvalidOperationException("no clay left"));
        Ask("later", 5);
        var hurried = Ask("hurried", 9);
        Ask("soon", 2);
        // Asking again with a lower order moves it forward from 9 to 1.
        hurried.Ask(1);
        door.Set();
        Maker.Finish();
        Assert.Equal(["first", "hurried", "soon", "later"], made);
        // A failure counts as ready without data, so whoever waits for it can go on.
        Assert.True(broken.Ready && broken.Data == null);
        Assert.Contains("Making broken failed: System.InvalidOperationException: no clay left", Assert.Single(Errors));
        Errors.Clear();
    }

    /// <summary>The studio belongs to the window: here the test asks for the next photograph, and fails in taking it.</summary>
    [Fact]
    public void A_photograph_that_fails_ends_nothing_and_sends_its_models_home()
    {
        const BindingFlags Inner = BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance;
        var ball = new Sculpture("Ball", Clay.Ball(1)).Mesh();
        var unbuilt = Photographer.Sprite("Unbuilt", () => throw new InvalidOperationException("no clay left")).Picture;
        var untaken = Photographer.Sprite("Untaken", () => new("Ball") { new MeshRenderer(ball) }).Picture;
        object? Next()
        {
            // The models must be made before a photograph can be taken of them, and here no window
            // gives them the time.
            Maker.Finish();
            return typeof(Photographer).GetMethod("Next", Inner)!.Invoke(null, [false]);
        }

        unbuilt.Ask();
        untaken.Ask();
        // The first call gives nothing, as one model failed and the ball is still to be made; by
        // the second the ball is there.
        Assert.Null(Next());
        Assert.Same(untaken, Next());
        Assert.True(unbuilt.Ready && ball.Ready);
        untaken.GetType().GetMethod("GiveUp", Inner, [typeof(Exception)])!.Invoke(untaken, [new InvalidOperationException("no light")]);
        // Giving up must also let go of the ball that was held for the photograph.
        Assert.True(untaken.Ready && !ball.Ready);
        Assert.Null(Next());
        Assert.Equal(["Unbuilt", "Untaken"], Errors.Select(error => error.Split(' ')[1]));
        Errors.Clear();
    }

    [Fact]
    public void A_picture_is_complete_while_music_for_it_is_still_being_made()
    {
        Maker.MostWorkers = 1;
        var playing = new ManualResetEventSlim();
        var door = new ManualResetEventSlim();
        Ask("music", 1, () =>
        {
            playing.Set();
            door.Wait();
        });
        // The worker must be inside the music before the counts are read, or they might be taken
        // too early.
        playing.Wait();
        Assert.Equal((0, 1), (Maker.Missing, Maker.Outstanding));
        var seen = Ask("seen", 5);
        // Asking without an order makes the picture count as missing, which the music, asked for
        // with order 1, doesn't.
        seen.Ask();
        Assert.Equal(1, Maker.Missing);
        door.Set();
        Maker.Finish();
        Assert.Equal(0, Maker.Missing);
    }
}
