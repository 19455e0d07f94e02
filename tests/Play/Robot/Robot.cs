using System.Reflection;
using KAVRO.Framework;
using KAVRO.Services;

namespace KAVRO.Play;

/// <summary>
/// Plays the real game by hand: a frame is 1/60 s whatever the real clock does, so a play is quick and gives the
/// same result every time. Each step of a play is a method of one of its parts: tap is DoTap.
/// </summary>
sealed partial class Robot(string outFolder, bool headless, bool watch)
{
    static readonly Dictionary<string, MethodInfo> verbs = typeof(Robot)
        .GetMethods(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        .Where(m => m.Name is ['D', 'o', _, ..] && m.GetParameters() is [{ ParameterType: var only }] && only == typeof(Step))
        .ToDictionary(m => m.Name[2..].ToLowerInvariant());

    readonly DrawList unseen = new(new UnseenDrawing());
    readonly List<string> errors = [];
    readonly string folder = Directory.CreateTempSubdirectory("barkwell-").FullName;
    StartOptions options = new();
    bool started;

    /// <summary>The chance of hands and monkey, which isn't the game's.</summary>
    Random dice = new();

    /// <summary>Marks a step that doesn't start the game, as any other does.</summary>
    [AttributeUsage(AttributeTargets.Method)]
    sealed class BeforeStartAttribute : Attribute
    {
        /// <summary>Once the game has begun it would do nothing, or harm.</summary>
        public bool Only { get; init; }
    }

    /// <summary>Stands in for 1, and for every seed that the play names.</summary>
    public int? Seed { get; init; }

    /// <summary>The time played, through all restarts and clock jumps.</summary>
    public double Elapsed => framesPlayed / 60.0;

    long framesPlayed;

    public static bool Knows(string verb) => verbs.ContainsKey(verb);
    public static string Verbs => string.Join(", ", verbs.Keys.Order());

    /// <summary>Plays a file to its end or first failure, which it tells.</summary>
    public string? Run(string file)
    {
        Prepare();
        var failure = Play(file);
        Finish();
        return failure ?? (errors.Count > 0 ? $"{Path.GetFileName(file)}: when the game ended: {errors[0]}" : null);
    }

    /// <summary>Lets the monkey loose, and tells what broke. Then all that it did is left as a play.</summary>
    public string? RunMonkey(int seed, float minutes, string? saved, string? scene)
    {
        Prepare();
        var opening = new List<string> { $"saved {saved ?? "new"}", $"scene {scene ?? options.Scene}" };
        var monkey = new Monkey(this, seed) { Scene = scene };
        try
        {
            opening.ForEach(Say);
            Begin();
            if (monkey.Run(minutes) is not { } failure)
                return null;
            var play = Path.Combine(outFolder, $"monkey-{seed}.play");
            File.WriteAllLines(play, [.. opening, .. monkey.Lines]);
            return $"{failure}\n    all of it is in {play}";
        }
        catch (PlayException e)
        {
            return e.Message;
        }
        finally
        {
            Finish();
        }
    }

    string? Play(string file)
    {
        Step? now = null;
        try
        {
            foreach (var step in Step.Read(file))
            {
                now = step;
                Do(step);
                if (errors.Count > 0)
                    return $"{step}: {errors[0]}";
            }
            return null;
        }
        catch (Exception e)
        {
            var what = e is PlayException ? e.Message : e.ToString();
            return now == null ? what : $"{now}: {what}";
        }
    }

    /// <summary>Plays what is typed, line by line; a step that fails is told, and the game goes on.</summary>
    public void Listen()
    {
        Prepare();
        while (Console.ReadLine() is { } line)
        {
            try
            {
                foreach (var step in Step.Read("typed", [line]))
                    Do(step);
            }
            catch (PlayException e)
            {
                Console.WriteLine(e.Message);
            }
            foreach (var error in errors)
                Console.WriteLine(error);
            errors.Clear();
            Console.WriteLine($"{Clock.Now:0.0} s");
        }
        Finish();
    }

    void Do(Step step)
    {
        var method = verbs[step.Verb];
        if (method.GetCustomAttribute<BeforeStartAttribute>() is not { } early)
            Begin();
        else if (early.Only && started)
            throw new PlayException("this comes too late: the game has begun");
        method.Invoke(this, BindingFlags.DoNotWrapExceptions, null, [step], null);
    }

    /// <summary>One line, as it would stand in a play.</summary>
    public void Say(string line) => Do(Step.Read("said", [line])[0]);

    void Sow(int seed)
    {
        Chance.Seed(seed);
        // with the same seed both would draw the same numbers
        dice = new(seed * 7919 + 104729);
    }

    public void Prepare()
    {
        World.Reset();
        Sow(Seed ?? 1);
        OwnService.IsOff = false;
        Clock.Hold(new(2026, 5, 1, 9, 0, 0, DateTimeKind.Utc));
        App.Language = "en";
        App.Region = App.Language;
        HelperLocalization.Forget();
        Log.Write = (level, text) =>
        {
            if (level == LogLevel.Error)
                lock (errors)
                    errors.Add(text);
            if (level != LogLevel.Note)
                Console.Error.WriteLine($"  {level}: {text}");
        };
        TextTable.OnSaid = CheckLanguages;
        Maker.On = !headless;
        if (!headless)
            Eye.Open(watch);
        options = new() { DataFolder = folder };
    }

    public void Finish()
    {
        World.Reset();
        App.SetPaused(false);
        OwnService.IsOff = false;
        EndService();
        TextStore.Open("");
        Directory.Delete(folder, recursive: true);
    }

    public IReadOnlyList<string> Errors => errors;

    void Begin()
    {
        if (started)
            return;
        started = true;
        Barkwell.Start(options);
        Frames(1);
    }

    public void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            if (!headless)
                Maker.Finish();
            if (App.IsPaused)
                Clock.Jump(TimeSpan.FromSeconds(Clock.Frame));
            else
            {
                World.Frame();
                if (headless)
                    unseen.Draw();
            }
            if (watch)
                Eye.Show();
            if (service != null)
                Thread.Sleep(ServiceMilliseconds);
            World.Drawn();
            recorder?.Listen();
            framesPlayed++;
        }
    }

    void Seconds(float seconds) => Frames((int)MathF.Round(seconds * 60));
}
