namespace KAVRO.Play;

// steps that wait for something to come true, or tell how it is
partial class Robot
{
    /// <summary>Seconds, unless a step says otherwise.</summary>
    const float WaitForThing = 5;

    void DoSee(Step step) => Until(step, $"\"{step.Word(0, "the name")}\" isn't there", () => Finder.Find(step.Words[0]) != null);

    /// <summary>reach NAME 20: until it stands still and a tap would meet it.</summary>
    void DoReach(Step step)
    {
        var before = Vector2.Zero;
        Until(step, $"\"{step.Word(0, "the name")}\" can't be tapped", () =>
        {
            if (Finder.Find(step.Words[0]) is not { } node)
                return false;
            var at = Finder.PixelOf(node);
            var isStill = Vector2.Distance(before, at) < 1;
            before = at;
            return isStill && Finder.OnScreen(at) && Input.At(at) is { } hit && Finder.Answers(hit.Node, node);
        });
    }

    /// <summary>amid Tomato 40: a thing that moves can be tapped, and is well inside the screen.</summary>
    void DoAmid(Step step) => Until(step, $"\"{step.Word(0, "the name")}\" doesn't come to the middle of the screen", () =>
        Finder.Find(step.Words[0]) is { } node && Finder.PixelOf(node) is var at && Input.At(at)?.Node == node
        && Math.Abs(at.X / Screen.Width - 0.5f) < 0.3f && Math.Abs(at.Y / Screen.Height - 0.5f) < 0.3f);

    void DoGone(Step step) => Until(step, $"\"{step.Word(0, "the name")}\" is still there", () => Finder.Find(step.Words[0]) == null);

    void DoText(Step step)
    {
        var wanted = step.Word(1, "the text");
        Await(() => Shown() == wanted, WaitForThing, () => $"{step.Words[0]} shows \"{Shown()}\", not \"{wanted}\"");

        string? Shown() => Finder.Find(step.Words[0]) is { } node ? Finder.TextOf(node) : null;
    }

    /// <summary>where NAME: prints its pixel.</summary>
    void DoWhere(Step step)
    {
        var at = Finder.PixelOf(Thing(step.Word(0, "the name")));
        Console.WriteLine($"{(int)MathF.Round(at.X)} {(int)MathF.Round(at.Y)}");
    }

    /// <summary>Prints what the present picture takes, without its shadows.</summary>
    void DoCost(Step step)
    {
        var cost = PictureCost.Measure();
        Console.WriteLine($"{cost.Triangles} triangles, {cost.Calls} calls");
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

    SceneNode Thing(string path)
    {
        SceneNode? found = null;
        Await(() => (found = Finder.Find(path)) != null, WaitForThing, () => $"there is no \"{path}\"");
        return found!;
    }

    void Until(Step step, string otherwise, Func<bool> test) => Await(test, step.Number(1, "seconds", WaitForThing), () => otherwise);

    /// <summary>Plays on until that holds, and fails with those words if it doesn't in so many seconds.</summary>
    void Await(Func<bool> holds, float seconds, Func<string> otherwise)
    {
        for (var left = seconds * 60; !holds(); left--)
        {
            if (left <= 0)
                throw new PlayException(otherwise());
            Frames(1);
        }
    }
}
