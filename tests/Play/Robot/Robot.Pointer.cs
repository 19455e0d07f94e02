namespace KAVRO.Play;

// steps of the mouse; unlike a player's hands they are exact and come at once
partial class Robot
{
    void DoTap(Step step)
    {
        // who means it lets a moment pass, or it would be a double click
        while (LateClicks.Expects(Aim(step)))
            Frames(1);
        Tap(Aim(step));
    }

    public void Tap(Vector2 at)
    {
        Press(at);
        Frames(3);
        Release(at);
    }

    /// <summary>Two clicks on one spot, whatever the first one does to it.</summary>
    void DoDoubletap(Step step)
    {
        var at = Aim(step);
        Tap(at);
        Tap(at);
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

    void DoWheel(Step step)
    {
        Input.PutWheel(step.Number(0, "steps"));
        Frames(2);
    }

    Vector2 Aim(Step step)
    {
        if (float.TryParse(step.Word(0, "where"), out _))
            return new(step.Number(0, "x"), step.Number(1, "y"));
        var node = Thing(step.Words[0]);
        // it may be sliding in
        for (var left = 60; left > 0 && !Finder.OnScreen(Finder.PixelOf(node)); left--)
            Frames(1);
        var at = Finder.PixelOf(node);
        if (!Finder.OnScreen(at))
            throw new PlayException($"{node} is at {at.X:0} {at.Y:0}, outside the screen");
        var hit = Input.At(at);
        if (hit == null)
            throw new PlayException($"{node} at {at.X:0} {at.Y:0} takes no taps");
        if (!Finder.Answers(hit.Node, node))
            throw new PlayException($"a tap on {node} at {at.X:0} {at.Y:0} reaches {hit}");
        return at;
    }

    void Press(Vector2 at)
    {
        Input.PutMove(at);
        Input.PutButton(0, true, at);
        Frames(1);
    }

    void Slide(Vector2 from, Vector2 to, int frames)
    {
        for (var i = 1; i <= frames; i++)
        {
            Input.PutMove(Vector2.Lerp(from, to, i / (float)frames));
            Frames(1);
        }
    }

    void Release(Vector2 at)
    {
        Input.PutButton(0, false, at);
        Frames(2);
    }
}
