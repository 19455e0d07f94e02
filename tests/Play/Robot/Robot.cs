using System.Reflection;
using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>
/// Plays the real game by hand: a frame is 1/60 s whatever the real clock does, so a play is quick and gives the
/// same result every time. Each step of a play is a method here: tap is DoTap.
/// </summary>
sealed class Robot(string outFolder, bool headless, bool watch)
{
    static readonly Dictionary<string, MethodInfo> verbs = typeof(Robot)
        .GetMethods(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        .Where(m => m.Name.StartsWith("Do") && m.GetParameters() is [{ ParameterType: var only }] && only == typeof(Step))
        .ToDictionary(m => m.Name[2..].ToLowerInvariant());

    readonly List<string> errors = [];
    readonly string folder = Directory.CreateTempSubdirectory("barkwell-").FullName;
    StartOptions options = new();
    bool started;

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
        if (step.Verb is not ("saved" or "scene" or "start" or "language"))
            Begin();
        verbs[step.Verb].Invoke(this, BindingFlags.DoNotWrapExceptions, null, [step], null);
    }

    public void Prepare(string? saved = null)
    {
        World.Reset();
        Chance.Seed(1);
        Clock.Hold(new(2026, 5, 1, 9, 0, 0, DateTimeKind.Utc));
        App.Language = "en";
        HelperLocalization.Forget();
        Log.Write = (level, text) =>
        {
            if (level == LogLevel.Error)
                lock (errors)
                    errors.Add(text);
            if (level != LogLevel.Note)
                Console.Error.WriteLine($"  {level}: {text}");
        };
        Maker.On = !headless;
        if (!headless)
            Eye.Open(watch);
        options = new() { DataFolder = folder };
        if (saved != null)
            Players.Make(saved, folder);
    }

    public void Finish()
    {
        World.Reset();
        TextStore.Open("");
        Directory.Delete(folder, recursive: true);
    }

    public IReadOnlyList<string> Errors => errors;

    public void Begin()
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
                World.Frame();
            if (watch)
                Eye.Show();
            World.Drawn();
        }
    }

    void Seconds(float seconds) => Frames((int)MathF.Round(seconds * 60));

    // --- the steps of a play

    void DoSaved(Step step) => Players.Make(step.Word(0, "the player"), folder);

    void DoScene(Step step) => options = options with { Scene = SceneOf(step) };

    static string SceneOf(Step step) => step.Word(0, "the scene") is var name && Scenes.Names.Contains(name) ? name
        : throw new PlayException($"there is no scene \"{name}\"; there are {string.Join(", ", Scenes.Names.Order())}");

    /// <summary>language ru: what the player's system speaks.</summary>
    void DoLanguage(Step step) => App.Language = step.Word(0, "the language");

    /// <summary>start --cheats: what follows the program's name on the command line.</summary>
    void DoStart(Step step) => options = options with { Cheats = step.Words.Contains("--cheats") };

    void DoWait(Step step) => Seconds(step.Number(0, "seconds"));

    void DoTap(Step step)
    {
        var at = Aim(step);
        Press(at);
        Frames(3);
        Release(at);
    }

    /// <summary>A click anywhere with the second mouse button.</summary>
    void DoRightclick(Step step)
    {
        Input.PutButton(1, true, Input.PointerPosition);
        Frames(2);
        Input.PutButton(1, false, Input.PointerPosition);
        Frames(2);
    }

    /// <summary>hold NAME 2, or hold 540 960 2</summary>
    void DoHold(Step step)
    {
        var at = Aim(step);
        Press(at);
        Seconds(step.Number(step.Words.Length - 1, "seconds"));
        Release(at);
    }

    /// <summary>drag 900 900 200 900 0.3, or drag NAME OTHER 0.3</summary>
    void DoDrag(Step step)
    {
        var pixels = float.TryParse(step.Word(0, "where from"), out _);
        var from = Aim(step);
        var to = pixels ? new Vector2(step.Number(2, "x"), step.Number(3, "y")) : Finder.PixelOf(Thing(step.Word(1, "where to")));
        var frames = Math.Max(2, (int)(step.Number(pixels ? 4 : 2, "seconds", 0.3f) * 60));
        Press(from);
        Slide(from, to, frames);
        Release(to);
    }

    /// <summary>rub 400 1100 700 1100 8: to and fro for so many seconds.</summary>
    void DoRub(Step step)
    {
        Vector2 from = new(step.Number(0, "x"), step.Number(1, "y")), to = new(step.Number(2, "x"), step.Number(3, "y"));
        Press(from);
        for (var i = 0; i < step.Number(4, "seconds") * 60; i++)
        {
            Input.PutMove(Vector2.Lerp(from, to, 0.5f - MathF.Cos(i * 0.12f) / 2));
            Frames(1);
        }
        Release(from);
    }

    /// <summary>drum 400 700 690 700 8: taps the one place, then the other, for so many seconds.</summary>
    void DoDrum(Step step)
    {
        for (var i = 0; i < step.Number(4, "seconds") * 2; i++)
        {
            var at = new Vector2(step.Number(i % 2 * 2, "x"), step.Number(i % 2 * 2 + 1, "y"));
            Press(at);
            Release(at);
            Frames(27);
        }
    }

    /// <summary>press 540 960, then move 300 500 0.4, look or film, and release: for pictures of what a held finger does.</summary>
    void DoPress(Step step) => Press(Aim(step));

    void DoMove(Step step)
    {
        var (from, to) = (Input.PointerPosition, Aim(step));
        Slide(from, to, Math.Max(2, (int)(step.Number(2, "seconds", 0.3f) * 60)));
    }

    void DoRelease(Step step) => Release(Input.PointerPosition);

    void DoKey(Step step)
    {
        if (!Enum.TryParse<KeyName>(step.Word(0, "the key"), true, out var key))
            throw new PlayException($"there is no key \"{step.Words[0]}\"");
        Input.PutKey(key, true);
        Seconds(Math.Max(step.Number(1, "seconds", 0.1f), 0.04f));
        Input.PutKey(key, false);
        Frames(1);
    }

    void DoWheel(Step step)
    {
        Input.PutWheel(step.Number(0, "steps"));
        Frames(2);
    }

    /// <summary>clock +2h, +30m, -1d: the real clock only.</summary>
    void DoClock(Step step)
    {
        var text = step.Word(0, "the time");
        var unit = text[^1] switch { 's' => 1, 'm' => 60, 'h' => 3600, 'd' => 86400, _ => 0 };
        if (unit == 0 || !double.TryParse(text[..^1], out var amount))
            throw new PlayException($"\"{text}\" is no time like +2h, +30m or -1d");
        Clock.Jump(TimeSpan.FromSeconds(amount * unit));
    }

    /// <summary>begin PatACakeManager: something to do at home that no button leads to.</summary>
    void DoBegin(Step step)
    {
        var manager = World.All<Pet.Manager>().Find(one => one.GetType().Name == step.Word(0, "the manager"))
            ?? throw new PlayException($"there is no manager \"{step.Words[0]}\"");
        ObjectReferences.mainManager!.ActivateManager(manager);
        Frames(1);
    }

    /// <summary>help 5: does what the dog asks for, so many minutes.</summary>
    void DoHelp(Step step) => new Helper(this).Play(step.Number(0, "minutes"));

    void DoSee(Step step) => Until(step, $"\"{step.Word(0, "the name")}\" isn't there", () => Finder.Find(step.Words[0]) != null);

    /// <summary>reach NAME 20: until a tap would meet it.</summary>
    void DoReach(Step step) => Until(step, $"\"{step.Word(0, "the name")}\" can't be tapped",
        () => Finder.Find(step.Words[0]) is { } node && Input.At(Finder.PixelOf(node)) is { } hit && Finder.Answers(hit.Node, node));

    void DoGone(Step step) => Until(step, $"\"{step.Word(0, "the name")}\" is still there", () => Finder.Find(step.Words[0]) == null);

    void DoText(Step step)
    {
        var wanted = step.Word(1, "the text");
        string? shown = null;
        var end = 300;
        while (end-- > 0 && (shown = Finder.Find(step.Words[0]) is { } node ? Finder.TextOf(node) : null) != wanted)
            Frames(1);
        if (shown != wanted)
            throw new PlayException($"{step.Words[0]} shows \"{shown}\", not \"{wanted}\"");
    }

    void DoLook(Step step)
    {
        Frames(1);
        if (headless)
            return;
        var path = Path.Combine(outFolder, step.Word(0, "the picture's name") + ".png");
        Maker.Finish();
        Eye.Save(path);
    }

    /// <summary>
    /// film NAME 12 5: so many small pictures, so many frames apart, side by side in one. With a thing behind it shows what
    /// follows a tap on that.
    /// </summary>
    void DoFilm(Step step)
    {
        var (count, apart) = ((int)step.Number(1, "how many pictures", 12), (int)step.Number(2, "how many frames apart", 5));
        var film = new Film(columns: 12);
        if (step.Words.Length > 3)
        {
            var at = Aim(step with { Words = step.Words[3..] });
            Input.PutMove(at);
            Input.PutButton(0, true, at);
            Input.PutButton(0, false, at);
        }
        for (var i = 0; i < count; i++)
        {
            Frames(i == 0 ? 1 : apart);
            if (!headless)
                film.Add();
        }
        if (headless)
            return;
        var path = Path.Combine(outFolder, step.Words[0] + ".png");
        film.Save(path);
    }

    /// <summary>A second in which nothing happens must make no garbage, or with steady 4000 so many bytes at most.</summary>
    void DoSteady(Step step)
    {
        Frames(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 60; i++)
            World.Frame();
        var made = GC.GetAllocatedBytesForCurrentThread() - before;
        if (made > step.Number(0, "bytes", 0))
            throw new PlayException($"60 frames made {made} bytes of garbage");
    }

    void DoMinimise(Step step) => App.SetPaused(true);

    void DoRestore(Step step)
    {
        App.SetPaused(false);
        Frames(1);
    }

    /// <summary>Closes the game as a player does, and starts it again on the same data; a scene's name opens that one.</summary>
    void DoRestart(Step step)
    {
        var now = Clock.UnixMilliseconds;
        App.SetPaused(true);
        TextStore.Flush();
        World.Reset();
        HelperLocalization.Forget();
        App.SetPaused(false);
        Clock.Hold(DateTime.UnixEpoch.AddMilliseconds(now));
        options = options with { Scene = step.Words.Length > 0 ? SceneOf(step) : new StartOptions().Scene };
        Barkwell.Start(options);
        Frames(1);
    }

    // --- hands

    Vector2 Aim(Step step)
    {
        if (float.TryParse(step.Word(0, "where"), out _))
            return new(step.Number(0, "x"), step.Number(1, "y"));
        var node = Thing(step.Words[0]);
        var at = Finder.PixelOf(node);
        if (at.X < 0 || at.Y < 0 || at.X > Screen.Width || at.Y > Screen.Height)
            throw new PlayException($"{node} is at {at.X:0} {at.Y:0}, outside the screen");
        var hit = Input.At(at);
        if (hit == null)
            throw new PlayException($"{node} at {at.X:0} {at.Y:0} takes no taps");
        if (!Finder.Answers(hit.Node, node))
            throw new PlayException($"a tap on {node} at {at.X:0} {at.Y:0} reaches {hit}");
        return at;
    }

    SceneNode Thing(string path)
    {
        SceneNode? found = null;
        for (var i = 0; i < 300 && (found = Finder.Find(path)) == null; i++)
            Frames(1);
        return found ?? throw new PlayException($"there is no \"{path}\"");
    }

    public void Press(Vector2 at)
    {
        Input.PutMove(at);
        Input.PutButton(0, true, at);
        Frames(1);
    }

    public void Slide(Vector2 from, Vector2 to, int frames)
    {
        for (var i = 1; i <= frames; i++)
        {
            Input.PutMove(Vector2.Lerp(from, to, i / (float)frames));
            Frames(1);
        }
    }

    public void Release(Vector2 at)
    {
        Input.PutButton(0, false, at);
        Frames(2);
    }

    void Until(Step step, string otherwise, Func<bool> test)
    {
        for (var left = step.Number(1, "seconds", 5) * 60; !test(); left--)
        {
            if (left <= 0)
                throw new PlayException(otherwise);
            Frames(1);
        }
    }
}
