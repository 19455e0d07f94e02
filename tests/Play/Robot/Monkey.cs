using KAVRO.Framework;
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>Taps, drags and presses keys at random, always the same for a seed, and tells what it did last when something breaks.</summary>
static class Monkey
{
    public static string? Run(Robot robot, int seed, float minutes)
    {
        var dice = new Random(seed);
        var last = new Queue<string>();
        var (end, nextLook) = (Clock.Now + minutes * 60, Clock.Now + 60);
        robot.Begin();
        while (Clock.Now < end)
        {
            var at = new Vector2(dice.Next(Screen.Width), dice.Next(Screen.Height));
            var kind = dice.Next(100);
            string what;
            if (kind < 65)
            {
                what = $"tap {at.X} {at.Y}";
                Remember();
                robot.Press(at);
                robot.Frames(dice.Next(1, 8));
                robot.Release(at);
            }
            else if (kind < 90)
            {
                var to = at + new Vector2(dice.Next(-900, 900), dice.Next(-900, 900));
                to = Vector2.Clamp(to, Vector2.Zero, Screen.Size);
                var frames = dice.Next(3, 40);
                what = $"drag {at.X} {at.Y} {to.X} {to.Y} {frames / 60f:0.##}";
                Remember();
                robot.Press(at);
                robot.Slide(at, to, frames);
                robot.Release(to);
            }
            else if (kind < 95)
            {
                var key = dice.GetItems(Enum.GetValues<KeyName>(), 1)[0];
                what = $"key {key}";
                Remember();
                Input.PutKey(key, true);
                robot.Frames(dice.Next(1, 20));
                Input.PutKey(key, false);
            }
            else
            {
                what = $"wait {dice.Next(1, 5)}";
                Remember();
                robot.Frames((what[^1] - '0') * 60);
            }
            robot.Frames(dice.Next(1, 40));
            if (Clock.Now > nextLook)
            {
                if (Stuck(robot) is { } why)
                    return $"seed {seed} after {Clock.Now:0} s: {why}\n    " + string.Join("\n    ", last);
                nextLook = Clock.Now + 60;
            }
            if (robot.Errors.Count > 0)
                return $"seed {seed} after {Clock.Now:0} s: {robot.Errors[0]}\n    " + string.Join("\n    ", last);

            void Remember()
            {
                last.Enqueue(what);
                if (last.Count > 12)
                    last.Dequeue();
            }
        }
        return null;
    }

    /// <summary>
    /// Whatever the home is busy with, a player gets out of it: by the buttons that close things, and where there is none by
    /// doing what a hand shows, or rubbing the dog. Then there is something to do again.
    /// </summary>
    static string? Stuck(Robot robot)
    {
        string? why = null;
        for (var end = Clock.Now + 150; Clock.Now < end; GoOn(robot))
        {
            if (ObjectReferences.mainManager is not { } home)
                return null;
            why = home.GetActiveManager() != ObjectReferences.gameManager ? $"no way back from {home.GetActiveManager()}"
                : Answers(robot, new(150, 330), Walks) || Answers(robot, new(930, 330), Walks)
                || Answers(robot, new(870, 160), () => home.GetActiveManager() != ObjectReferences.gameManager) ? null
                : $"neither the floor nor a task takes taps; there is {Input.At(new(150, 330))}";
            if (why == null)
                return null;
        }
        return why;
    }

    static bool Walks() => ObjectReferences.playerController!.IfMoveing();

    static bool Answers(Robot robot, Vector2 at, Func<bool> test)
    {
        robot.Press(at);
        robot.Release(at);
        robot.Frames(30);
        return test();
    }

    static void GoOn(Robot robot)
    {
        var close = World.All<ButtonController>().FindLast(button => button.Closes
            && Input.At(Finder.PixelOf(button.Node)) is { } hit && Finder.Answers(hit.Node, button.Node));
        var (from, to) = (new Vector2(420, 800), new Vector2(660, 1000));
        if ((close ?? (Component?)World.Find<ControllerHandHelper>()) is { } shown)
            from = to = Finder.PixelOf(shown.Node);
        robot.Press(from);
        for (var i = 0; i < 6; i++)
        {
            Input.PutMove(Vector2.Lerp(from, to, i / 5f));
            robot.Frames(2);
        }
        robot.Release(to);
        robot.Frames(close != null ? 60 : 1);
    }
}
