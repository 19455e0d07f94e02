using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text;
using System.Text.Json;

namespace KAVRO.Play;

/// <summary>One play, with the seed that stands in for its own.</summary>
sealed record Job(string File, int? Seed)
{
    public override string ToString() => Seed == null ? File : $"{File} seed {Seed}";
}

/// <summary>
/// Plays side by side. A process holds one world, so each hand of the crew is this program again, started as "work": it
/// reads a job a line, and answers with all that the play prints and then with its verdict.
/// </summary>
static class Crew
{
    const string Verdict = "\u0004";

    /// <summary>A new process is slow for its first seconds, so a short run is better off with few.</summary>
    static readonly TimeSpan betweenStarts = TimeSpan.FromSeconds(0.7);

    sealed record Outcome(string Printed, string? Failure);

    /// <summary>Prints and tells in the order of the jobs, as if they were played one after another.</summary>
    public static IEnumerable<(Job Job, string? Failure, string Printed)> Run(Job[] jobs, int processes, string[] options)
    {
        var outcomes = Array.ConvertAll(jobs, _ => new TaskCompletionSource<Outcome>());
        var waiting = new ConcurrentQueue<int>(Enumerable.Range(0, jobs.Length));
        for (var i = 0; i < processes; i++)
            new Thread(Lead) { IsBackground = true }.Start(betweenStarts * i);
        for (var i = 0; i < jobs.Length; i++)
        {
            var outcome = outcomes[i].Task.Result;
            Console.Write(outcome.Printed);
            yield return (jobs[i], outcome.Failure, outcome.Printed);
        }

        void Lead(object? delay)
        {
            Thread.Sleep((TimeSpan)delay!);
            Process? process = null;
            while (waiting.TryDequeue(out var next))
            {
                if (process is not { HasExited: false })
                    process = Start(options);
                outcomes[next].SetResult(Ask(process, jobs[next]));
            }
            process?.StandardInput.Close();
        }
    }

    static Process Start(string[] options)
    {
        var program = Environment.ProcessPath ?? "dotnet";
        string[] before = Path.GetFileNameWithoutExtension(program) == "dotnet" ? [typeof(Crew).Assembly.Location] : [];
        var start = new ProcessStartInfo(program, [.. before, "work", .. options])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        };
        return Process.Start(start) ?? throw new InvalidOperationException($"{program} doesn't start");
    }

    static Outcome Ask(Process process, Job job)
    {
        var printed = new StringBuilder();
        try
        {
            process.StandardInput.WriteLine(JsonSerializer.Serialize(job));
            while (process.StandardOutput.ReadLine() is { } line)
            {
                if (line.StartsWith(Verdict, StringComparison.Ordinal))
                    return new($"{printed}", JsonSerializer.Deserialize<string?>(line[Verdict.Length..]));
                printed.AppendLine(line);
            }
        }
        catch (IOException)
        {
            // it has died already, which is told below
        }
        process.WaitForExit();
        return new($"{printed}", $"the process ended with code {process.ExitCode}");
    }

    /// <summary>The other side: plays what it is sent until nothing more comes.</summary>
    public static void Work(Func<Job, string?> play)
    {
        while (Console.ReadLine() is { } line && JsonSerializer.Deserialize<Job>(line) is { } job)
            Console.WriteLine(Verdict + JsonSerializer.Serialize(play(job)));
    }
}
