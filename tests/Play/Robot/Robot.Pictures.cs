namespace KAVRO.Play;

// steps that take pictures
partial class Robot
{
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
        var film = Film.OfMotion();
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
}
