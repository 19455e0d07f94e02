/*
 * Plays at random against a Robot until the game time is up or the app asks to quit, and returns
 * null, or a report when something goes wrong. One Random built from the seed picks each step: a
 * tap, a drag, a key or a wait. Whenever more than 60 seconds have passed since the last check,
 * Leaves must find a way back to the game manager. After each round the robot's list of errors is
 * read, and the first error ends the run.
 */
using KAVRO.Framework;
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>Taps, drags and presses keys at random, always the same for a seed, and tells what it did last when something breaks.</summary>
static class Monkey
{
    public static string? Run(Robot robot, int seed, float minutes)
    {
        // Everything random is drawn from this one generator, so adding, dropping or reordering a
        // draw changes all that follows for the same seed.
        var dice = new Random(seed);
        var last = new Queue<string>();
        var (end, nextLeave) = (Clock.Now + minutes * 60, Clock.Now + 60);
        robot.Begin();
        while (Clock.Now < end && !App.QuitRequested)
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
                // The end lies up to 900 pixels off on each axis and is then held to the screen,
                // so drags near an edge come out shorter.
                var to = at + new Vector2(dice.Next(-900, 900), dice.Next(-900, 900));
                to = Vector2.Clamp(to, Vector2.Zero, Screen.Size);
                var frames = dice.Next(3, 40);
                what = $"drag {at.X} {at.Y} {to.X} {to.Y} {frames / 60f:0.##}";
                Remember();
                robot.Press(at);
                for (var i = 1; i <= frames; i++)
                {
                    // Runs from 1/frames to exactly 1, so the finger is already at the end when it
                    // is released.
                    Input.PutMove(Vector2.Lerp(at, to, i / (float)frames));
                    robot.Frames(1);
                }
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
                // Reads the number back from the last character, which works only while it has one
                // digit: "wait 3" gives 180 frames.
                robot.Frames((what[^1] - '0') * 60);
            }
            robot.Frames(dice.Next(1, 40));
            if (Clock.Now > nextLeave)
            {
                if (!Leaves(robot))
                    return $"seed {seed} after {Clock.Now:0} s: no way back from {ObjectReferences.mainManager!.GetActiveManager()}\n    " + string.Join("\n    ", last);
                nextLeave = Clock.Now + 60;
            }
            if (robot.Errors.Count > 0)
                return $"seed {seed} after {Clock.Now:0} s: {robot.Errors[0]}\n    " + string.Join("\n    ", last);

            // Called before the step is played, so the step in progress is already in the list;
            // the oldest goes once there are more than 12.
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
    /// doing what a hand shows, or rubbing the dog.
    /// </summary>
    static bool Leaves(Robot robot)
    {
        // Gives up after 120 seconds of game time; each round makes one press and then looks
        // again.
        for (var end = Clock.Now + 120; Clock.Now < end;)
        {
            if (ObjectReferences.mainManager is not { } home || home.GetActiveManager() == ObjectReferences.gameManager)
                return true;
            // The last button named "close" that a tap at its place would really reach; covered
            // ones are passed over.
            var close = World.All<ButtonController>().FindLast(button => button.Object.Name.Contains("close", StringComparison.OrdinalIgnoreCase)
                && Input.At(Finder.PixelOf(button.Node)) is { } hit && Finder.Answers(hit.Node, button.Node));
            var (from, to) = (new Vector2(420, 800), new Vector2(660, 1000));
            // A close button goes before a hand; either makes the stroke a press in one spot,
            // otherwise the rubbing stroke stays.
            if ((close ?? (Component?)World.Find<ControllerHandHelper>()) is { } shown)
                from = to = Finder.PixelOf(shown.Node);
            robot.Press(from);
            for (var i = 0; i < 6; i++)
            {
                Input.PutMove(Vector2.Lerp(from, to, i / 5f));
                robot.Frames(2);
            }
            robot.Release(to);
            // A closed thing gets 60 frames to go away, while strokes follow each other almost
            // without a break.
            robot.Frames(close != null ? 60 : 1);
        }
        return false;
    }
}
