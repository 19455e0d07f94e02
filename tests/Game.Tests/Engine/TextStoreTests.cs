/*
 * Runs the static TextStore against a real temporary folder: values are set and flushed, the files
 * on disk are damaged, swapped or locked by hand, and a second Open shows what survived. The store
 * is shared by the whole process, so a test ends its hold on a folder by opening another place,
 * which must come before files are moved or the lock is taken from outside. Mishap.Take, Warnings
 * and Errors tell what was reported on the way. The last test starts StoreWriter as separate
 * processes and kills them.
 */
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;

namespace KAVRO.Tests.Engine;

public class TextStoreTests : WorldTest
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no case finds the files of another.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("store").FullName;

    string Last => Path.Combine(folder, "saved.txt");
    /// <summary>
    /// A save is written here first and then takes the place of Last, which is why tests block this
    /// path to make saving fail.
    /// </summary>
    string Fresh => Path.Combine(folder, "saved.new.txt");
    string LockFile => Path.Combine(folder, "lock");

    /// <summary>
    /// The store has to leave the folder before it is deleted, or it would still hold the lock and
    /// could write into it again.
    /// </summary>
    public override void Dispose()
    {
        TextStore.Open("");
        Directory.Delete(folder, true);
        base.Dispose();
    }

    [Fact]
    public void Any_text_comes_back()
    {
        // Lone surrogates have no UTF-8 form and would come back as replacement characters if
        // written plainly. The texts are part of the keys too, so keys must survive the same way.
        string[] texts = ["", "Base64|a+/=", "two\nlines\r\n\tand a \\0041 tab", "Žlutý 狗 🐶", "\ud83d alone \udc36", "\0\u2028\u0085"];
        TextStore.Open(folder);
        foreach (var text in texts)
            TextStore.Set("key " + text, text);
        TextStore.Set("gone", "x");
        TextStore.Delete("gone");
        // No Flush went before, so opening again must itself write what is pending before it
        // reads.
        TextStore.Open(folder);
        Assert.Equal(texts, texts.Select(text => TextStore.Get("key " + text)));
        Assert.False(TextStore.Has("gone"));
        Assert.Contains("Žlutý 狗 🐶", File.ReadAllText(Last));
    }

    [Fact]
    public void It_is_written_behind_soon_and_at_once_when_the_game_pauses()
    {
        TextStore.Open(folder);
        TextStore.Set("dog", "Rex");
        Seconds(0.5);
        // the next frame has begun, and must not be saved by halves
        TextStore.Set("dog", "half");
        // The write happens on another thread in real time, so the test waits for it without
        // running more frames.
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Last), 60_000));
        Assert.Contains("Rex", File.ReadAllText(Last));
        TextStore.Set("dog", "Bella");
        // Pausing has to write before it returns: the file is read right after, with no waiting.
        App.SetPaused(true);
        App.SetPaused(false);
        Assert.Contains("Bella", File.ReadAllText(Last));
    }

    /// <summary>
    /// The seal line is 67 bytes: "= ", 64 hex digits and a line feed. Cutting 67 therefore leaves
    /// whole lines without a seal, while cutting 70 also takes 3 bytes of the text. The last case
    /// has a right seal, so only its unknown form can be the reason to refuse it.
    /// </summary>
    public static TheoryData<string, Func<byte[], byte[]>> Damages => new()
    {
        { "emptied", _ => [] },
        { "cut", bytes => bytes[..^70] },
        { "cut at a line", bytes => bytes[..^67] },
        { "one bit turned", bytes => [(byte)(bytes[0] ^ 1), .. bytes[1..]] },
        { "something else", _ => [0xff, 0xfe, 0, 13, 10] },
        { "the form of a later game", _ => Sealed("form 2\n") },
    };

    static byte[] Sealed(string text) =>
        Encoding.UTF8.GetBytes($"{text}= {Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))}\n");

    /// <summary>
    /// Asserts that the flush succeeded, so that what follows can rely on this count being in Last.
    /// </summary>
    void Save(string count)
    {
        TextStore.Set("count", count);
        Assert.True(TextStore.Flush());
    }

    [Theory, MemberData(nameof(Damages))]
    public void A_damaged_file_is_set_aside_and_the_one_before_it_used(string _, Func<byte[], byte[]> damage)
    {
        TextStore.Open(folder);
        Save("1");
        Save("2");
        // Last now holds 2 and the file before it 1, so 1 is the answer once Last is refused.
        var damaged = damage(File.ReadAllBytes(Last));
        File.WriteAllBytes(Last, damaged);

        TextStore.Open(folder);
        Assert.Equal("1", TextStore.Get("count"));
        Assert.Equal(damaged, File.ReadAllBytes(Directory.GetFiles(folder, "*damaged*").Single()));
        Assert.Single(Warnings);
        Assert.Equal(Mishap.TookPrevious, Mishap.Take());

        // the good one stays until there is a second good one
        Save("3");
        File.WriteAllBytes(Last, damaged);
        TextStore.Open(folder);
        Assert.Equal("1", TextStore.Get("count"));
    }

    [Fact]
    public void On_a_full_disk_the_last_file_stays_and_writing_is_tried_again()
    {
        if (!File.Exists("/dev/full"))
            return;
        TextStore.Open(folder);
        Save("1");
        // Writes to /dev/full fail for lack of space, so the new file can't be finished and Last
        // must keep count 1.
        File.CreateSymbolicLink(Fresh, "/dev/full");
        TextStore.Set("count", "2");
        Assert.False(TextStore.Flush());
        // Failing twice in a row is told once: one mishap and one error for both.
        Assert.False(TextStore.Flush());
        Assert.Equal(Mishap.CantSave, Mishap.Take());
        Assert.Null(Mishap.Take());
        Assert.Contains("count\t1", File.ReadAllText(Last));
        Assert.Single(Errors);
        Errors.Clear();

        // Nothing is set or flushed after this, so the store must try again by itself until count
        // 2 arrives.
        File.Delete(Fresh);
        Assert.True(SpinWait.SpinUntil(() => File.ReadAllText(Last).Contains("count\t2"), 60_000));
        Assert.True(TextStore.Flush());
    }

    [Fact]
    public void A_file_on_a_bad_place_of_the_disk_is_set_aside()
    {
        // This file exists and opens, but reading at its start gives an input error, like a bad
        // sector.
        const string badPlace = "/proc/self/mem";
        if (!File.Exists(badPlace))
            return;
        TextStore.Open(folder);
        Save("1");
        Save("2");
        TextStore.Open("");
        File.Delete(Last);
        File.CreateSymbolicLink(Last, badPlace);
        TextStore.Open(folder);
        Assert.Equal("1", TextStore.Get("count"));
        Assert.Equal(Mishap.TookPrevious, Mishap.Take());
        Save("3");
        Assert.Contains("count\t3", File.ReadAllText(Last));
    }

    [Fact]
    public void What_was_finished_but_never_took_its_place_is_not_lost()
    {
        TextStore.Open(folder);
        Save("1");
        var first = File.ReadAllBytes(Last);
        Save("2");
        TextStore.Open("");
        // Rebuilds the moment between finishing the new file and moving it: 2 is in Fresh, 1 in
        // Last. The equal write times make sure that the choice of Fresh doesn't hang on the
        // clock.
        File.Move(Last, Fresh);
        File.WriteAllBytes(Last, first);
        File.SetLastWriteTimeUtc(Last, File.GetLastWriteTimeUtc(Fresh));

        TextStore.Open(folder);
        Assert.Equal("2", TextStore.Get("count"));
        Assert.Null(Mishap.Take());
        Assert.True(TextStore.Flush());
        Assert.Contains("count\t2", File.ReadAllText(Last));
    }

    [Fact]
    public void A_file_that_somebody_holds_for_a_moment_is_waited_for()
    {
        TextStore.Open(folder);
        Save("1");
        TextStore.Open("");
        // a folder in its place stands for a file that can't be replaced just now
        Directory.CreateDirectory(Fresh);
        // Open meets a lock held for about 100 ms and has to wait. Save then has to keep trying
        // until the folder at Fresh is gone.
        var held = new FileStream(LockFile, FileMode.Open, FileAccess.Read, FileShare.None);
        using var release = new Timer(_ => held.Dispose(), null, 100, Timeout.Infinite);
        TextStore.Open(folder);
        using var free = new Timer(_ => Directory.Delete(Fresh), null, 100, Timeout.Infinite);
        Save("2");
        Assert.Null(Mishap.Take());
    }

    /// <summary>Outside Windows anybody can delete the lock in play.</summary>
    [Fact]
    public void A_lost_lock_is_taken_anew_and_never_costs_another_game_its_progress()
    {
        if (OperatingSystem.IsWindows())
            return;
        TextStore.Open(folder);
        Save("1");
        foreach (var delete in new[] { () => File.Delete(LockFile), () => Directory.Delete(folder, recursive: true) })
        {
            delete();
            Save("2");
            Save("3");
            // Assert.Throws takes exactly IOException, so a missing lock file, which gives
            // FileNotFoundException, would fail here. Only a lock that is held again passes.
            Assert.Throws<IOException>(() => File.OpenRead(LockFile));
        }

        File.Delete(LockFile);
        // Another game now has the lock. From then on this store must refuse to write, even after
        // the other has let go, or it would overwrite the other's newer progress.
        var other = new FileStream(LockFile, FileMode.Create, FileAccess.Write, FileShare.None);
        TextStore.Set("count", "4");
        Assert.False(TextStore.Flush());
        Assert.Equal(Mishap.Overtaken, Mishap.Take());
        File.WriteAllText(Last, "of the other game");
        other.Dispose();
        Assert.False(TextStore.Flush());
        Assert.Equal("of the other game", File.ReadAllText(Last));
        // the other can be started again
        File.OpenRead(LockFile).Dispose();
        Errors.Clear();
    }

    /// <summary>Eight games at a time, each killed 13 times in the middle of its writing.</summary>
    [Fact]
    public void A_killed_process_loses_nothing_that_was_written()
    {
        var failures = new List<string>();
        var folders = Enumerable.Range(0, 8).Select(i => Directory.CreateDirectory(Path.Combine(folder, $"{i}")).FullName).ToArray();
        for (var round = 0; round < 13; round++)
        {
            var written = new int[folders.Length];
            Parallel.For(0, folders.Length, new() { MaxDegreeOfParallelism = folders.Length }, i => written[i] = WriteAndDie(folders[i], round + i));
            for (var i = 0; i < folders.Length; i++)
            {
                TextStore.Open(folders[i]);
                var count = int.Parse(TextStore.Get("count") ?? "0");
                // More may be read than was printed, as the kill can fall between Flush and
                // WriteLine, but never less. The padding must carry the same count, which shows
                // that both values come from one save; the x keeps 112 from passing for 12.
                if (count < written[i] || !(TextStore.Get("padding") ?? "").EndsWith($"x{count}"))
                    failures.Add($"round {round}: {written[i]} was written, {count} was read");
            }
            TextStore.Open("");
        }
        Assert.Empty(failures);
        Assert.Empty(Warnings);
    }

    /// <summary>
    /// The first ReadLine waits until one save is finished, so the kill falls into later writing.
    /// Lines still in the pipe are read after the kill, since the last of them is the highest count
    /// known to be saved.
    /// </summary>
    static int WriteAndDie(string folder, int delay)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(StoreWriter).Assembly.Location, folder])
        {
            RedirectStandardOutput = true,
        })!;
        var last = process.StandardOutput.ReadLine();
        Thread.Sleep(delay);
        process.Kill();
        while (process.StandardOutput.ReadLine() is { } line)
            last = line;
        process.WaitForExit();
        return int.Parse(last!);
    }
}
