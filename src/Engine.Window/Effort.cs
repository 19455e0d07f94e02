namespace KAVRO.Engine.Window;

/// <summary>
/// How much a picture may cost. A machine that takes too long gets easier ones: a lively game is worth more than smooth
/// edges. Waiting for the monitor hides how much time is to spare, so the way back is simply tried, ever more seldom.
/// </summary>
public sealed class Effort
{
    /// <param name="Samples">For smooth edges.</param>
    /// <param name="MostPixels">A larger picture is drawn smaller and stretched.</param>
    public readonly record struct Grade(int Samples, float MostPixels);

    static readonly Grade[] grades =
    [
        new(4, float.MaxValue),
        new(0, float.MaxValue),
        new(0, 1_200_000),
        new(0, 500_000),
    ];

    // all in milliseconds
    const double Slow = 20;
    const double Stretch = 1000;
    const double FirstWait = 10_000;
    const double LongestWait = 320_000;

    /// <summary>No picture counts as longer than so many slow ones: one hitch says nothing about the machine.</summary>
    const double Hitch = 3;

    /// <summary>A monitor that is slower than <see cref="Slow"/> itself is allowed so many of its own pictures.</summary>
    const double Leeway = 1.2;

    double spent;
    int pictures;
    double goodFor;
    double wait = FirstWait;
    bool isOnTrial;

    /// <summary>0 is the finest.</summary>
    public int Step { get; private set; }

    public Grade Present => grades[Step];

    /// <summary>Takes the milliseconds of one picture, and those between two pictures of the monitor.</summary>
    public void Judge(double milliseconds, double refreshTime)
    {
        var limit = Math.Max(Slow, refreshTime * Leeway);
        spent += Math.Min(milliseconds, limit * Hitch);
        pictures++;
        if (spent < Stretch)
            return;
        if (spent / pictures > limit)
            StepDown();
        else
            TryTheWayBack();
        spent = 0;
        pictures = 0;
    }

    void StepDown()
    {
        if (isOnTrial)
            wait = Math.Min(wait * 2, LongestWait);
        Step = Math.Min(Step + 1, grades.Length - 1);
        isOnTrial = false;
        goodFor = 0;
    }

    void TryTheWayBack()
    {
        goodFor += spent;
        isOnTrial &= goodFor < FirstWait;
        if (Step == 0 || goodFor < wait)
            return;
        Step--;
        isOnTrial = true;
        goodFor = 0;
    }
}
