using KAVRO.Framework;
using KAVRO.Services;

namespace KAVRO.Play;

// steps for what happens around the game: time, window, network, and the end of the process
partial class Robot
{
    void DoWait(Step step) => Seconds(step.Number(0, "seconds"));

    /// <summary>clock +2h, +30m, -1d: the real clock only.</summary>
    void DoClock(Step step)
    {
        var text = step.Word(0, "the time");
        var unit = text[^1] switch { 's' => 1, 'm' => 60, 'h' => 3600, 'd' => 86400, _ => 0 };
        if (unit == 0 || !double.TryParse(text[..^1], out var amount))
            throw new PlayException($"\"{text}\" is no time like +2h, +30m or -1d");
        Clock.Jump(TimeSpan.FromSeconds(amount * unit));
    }

    void DoMinimise(Step step) => App.SetPaused(true);

    void DoRestore(Step step)
    {
        App.SetPaused(false);
        Frames(1);
    }

    /// <summary>network off, network on</summary>
    [BeforeStart]
    void DoNetwork(Step step) => OwnService.IsOff = step.OneOf(0, "on", "off") == "off";

    /// <summary>Closes the game as a player does, and starts it again on the same data; a scene's name opens that one.</summary>
    void DoRestart(Step step)
    {
        var scene = SceneAfter(step);
        var now = Clock.UnixMilliseconds;
        App.SetPaused(true);
        TextStore.Flush();
        World.Reset();
        StartAgain(scene, now);
    }

    /// <summary>As restart, but the game isn't told: only what had reached the disk is there afterwards.</summary>
    void DoKill(Step step)
    {
        var scene = SceneAfter(step);
        var now = Clock.UnixMilliseconds;
        TextStore.Abandon();
        World.Reset();
        StartAgain(scene, now);
    }

    static string SceneAfter(Step step) => step.Words.Length > 0 ? SceneOf(step) : new StartOptions().Scene;

    void StartAgain(string scene, double unixMilliseconds)
    {
        HelperLocalization.Forget();
        App.SetPaused(false);
        Clock.Hold(DateTime.UnixEpoch.AddMilliseconds(unixMilliseconds));
        options = options with { Scene = scene };
        Barkwell.Start(options);
        Frames(1);
    }

    static readonly HashSet<string> words = [.. TextTable.Codes.SelectMany(code => TextTable.Of(code).Words)];

    /// <summary>A test knows the labels; what the game only says as it goes on is heard here.</summary>
    void CheckLanguages(string word)
    {
        if (word != "" && !words.Contains(word))
            errors.Add($"no file in Languages has \"{word}\"");
    }
}
