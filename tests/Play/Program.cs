using KAVRO.Play;

const string Usage = """
    run FILE.play ...                         plays scripts
    listen                                    plays what is typed, step by step
    exhibits [NAME]                           pictures of single things, and one sheet of all
    monkey --seed S --minutes M [--saved P]   taps at random; with --scene NAME in that scene
    with --out DIR, --headless (no pictures, no display), --watch (at real pace), --full (large pictures)
    """;

var words = args.ToList();
bool Flag(string name) => words.Remove(name);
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
var (seed, minutes, saved) = (int.Parse(Value("--seed") ?? "1"), float.Parse(Value("--minutes") ?? "1"), Value("--saved"));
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

switch (words.FirstOrDefault())
{
    case "run" when words.Count > 1:
        foreach (var file in words.Skip(1))
            Count(file, new Robot(outFolder, headless, watch).Run(file));
        break;
    case "listen":
        new Robot(outFolder, headless, watch).Listen();
        return 0;
    case "exhibits":
        foreach (var (name, failure) in Gallery.Show(outFolder, words.ElementAtOrDefault(1)))
            Count(name, failure);
        break;
    case "monkey":
        Count($"monkey {seed}", new Robot(outFolder, headless, watch).RunMonkey(seed, minutes, saved, scene));
        break;
    default:
        Console.Error.WriteLine(Usage);
        return 2;
}
Console.WriteLine($"{passed} passed, {failed} failed");
return failed == 0 ? 0 : 1;
