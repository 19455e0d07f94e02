/*
 * Reads the command line, runs one command and turns its result into an exit code. Flags and
 * values are taken out of the list of words first, so that what is left is the command and its own
 * arguments. Commands that test something report through Count and end with the tally; the others
 * return their code at once. The code is 0 for success, 1 for a failure and 2 for a command that
 * isn't understood.
 */
using KAVRO.Play;

const string Usage = """
    run FILE.play ...                         plays scripts; --jobs N side by side; --seeds N each with seeds 1 to N
    listen                                    plays what is typed, step by step
    exhibits [NAME]                           pictures of single things, and one sheet of all
    saved FOLDER                              a saved game in clear text
    loudness [NAME or FILE.wav ...]           figures of all sounds, of some, or of recordings
    monkey --seed S --minutes M [--saved P]   taps at random; with --scene NAME in that scene
    with --out DIR, --headless (no pictures, no display), --watch (at real pace), --full (large pictures)
    """;

var words = args.ToList();
bool Flag(string name) => words.Remove(name);
// Takes out the name together with the word after it. If the name is missing or is the last word,
// it returns null and removes nothing.
string? Value(string name)
{
    var at = words.IndexOf(name);
    if (at < 0 || at + 1 >= words.Count)
        return null;
    var value = words[at + 1];
    words.RemoveRange(at, 2);
    return value;
}

var headless = Flag("--headless");
var watch = Flag("--watch");
Eye.Full = Flag("--full");
var scene = Value("--scene");
var outFolder = Value("--out") ?? "out";
var seed = int.Parse(Value("--seed") ?? "1");
var minutes = float.Parse(Value("--minutes") ?? "1");
var saved = Value("--saved");
// "--seeds 3" gives 1, 2, 3; without it there is a single null, so that each file still makes one
// job.
int?[] seeds = Value("--seeds") is { } count ? [.. Enumerable.Range(1, int.Parse(count)).Cast<int?>()] : [null];
// one that draws keeps several cores busy by itself
var processes = Value("--jobs") is { } given ? int.Parse(given) : watch ? 1 : Environment.ProcessorCount / (headless ? 2 : 4);
// Creates missing parents too, and does nothing if the folder is there.
Directory.CreateDirectory(outFolder);

int passed = 0, failed = 0;
void Count(string what, string? failure)
{
    Console.WriteLine(failure == null ? $"ok    {what}" : $"FAIL  {what}\n  {failure}");
    if (failure == null)
        passed++;
    else
        failed++;
}

// Each job gets a new Robot, here and in the processes that Crew starts as "work".
string? Play(Job job) => new Robot(outFolder, headless, watch) { Seed = job.Seed }.Run(job.File);

switch (words.FirstOrDefault())
{
    case "run" when words.Count > 1:
        // File by file, with all seeds of one before the next: two files and three seeds make six
        // jobs.
        Job[] jobs = [.. from file in words.Skip(1) from one in seeds select new Job(file, one)];
        var outcomes = Math.Min(processes, jobs.Length) > 1
            ? Crew.Run(jobs, processes, ["--out", outFolder, .. args.Intersect(["--headless", "--full"])])
            : jobs.Select(job => (job, Play(job), ""));
        var spread = new Spread();
        // Both kinds of outcomes are lazy, so each verdict is printed as its turn comes and not
        // after all plays are over.
        foreach (var (job, failure, printed) in outcomes)
        {
            Count($"{job}", failure);
            spread.Take(job.File, printed);
        }
        if (seeds.Length > 1)
            spread.Print();
        break;
    // The far end of Crew.Run: jobs come in on standard input and answers go out on standard
    // output, so no tally follows.
    case "work":
        Crew.Work(Play);
        return 0;
    case "listen":
        new Robot(outFolder, headless, watch).Listen();
        return 0;
    case "exhibits":
        foreach (var (name, failure) in Gallery.Show(outFolder, words.ElementAtOrDefault(1)))
            Count(name, failure);
        break;
    case "saved" when words.Count == 2:
        if (SavedText.Print(words[1]))
            return 0;
        Console.Error.WriteLine($"There is no saved game in {words[1]}");
        return 1;
    case "loudness":
        SoundFigures.Print(words.Skip(1));
        return 0;
    case "monkey":
        Count($"monkey {seed}", new Robot(outFolder, headless, watch).RunMonkey(seed, minutes, saved, scene));
        break;
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}
Console.WriteLine($"{passed} passed, {failed} failed");
return failed == 0 ? 0 : 1;
