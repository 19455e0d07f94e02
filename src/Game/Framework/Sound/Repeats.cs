namespace KAVRO.Framework;

/// <summary>Keeps sounds that come often from growing loud, or tiresome.</summary>
sealed class Repeats
{
    /// <summary>Seconds in which the same sound isn't played again: it would only be louder.</summary>
    const float SameMoment = 0.05f;

    /// <summary>Toys squeak at most so often in so many seconds, however many of them fight.</summary>
    const int MostSqueaks = 3;
    const float SqueakTime = 0.3f;

    /// <summary>What is collected at once is heard one after the other: so many seconds apart, and so many at most.</summary>
    const float Apart = 0.15f;
    public const int MostWaiting = 3;

    /// <summary>Seconds after which what is collected begins a new row.</summary>
    const float Pause = 1.5f;

    /// <summary>C, D, E, G, A, and C again; a long row goes round in the upper steps.</summary>
    static readonly float[] steps = [1, 9 / 8f, 5 / 4f, 3 / 2f, 5 / 3f, 2];
    const int UpperSteps = 3;

    readonly Dictionary<MusicType, (double At, int Count)> last = [];
    readonly Queue<double> squeaks = new();

    /// <summary>Of something collected: seconds until it may sound.</summary>
    public float WaitFor(MusicType type) =>
        last.TryGetValue(type, out var before) ? (float)Math.Max(0, before.At + Apart - Clock.Now) : 0;

    /// <summary>Of something collected, that sounds now: each in a row is higher than the one before.</summary>
    public float Climb(MusicType type)
    {
        var isNew = !last.TryGetValue(type, out var before) || Clock.Now > before.At + Pause;
        var count = isNew ? 0 : before.Count + 1;
        last[type] = (Clock.Now, count);
        return count < steps.Length ? steps[count] : steps[^(UpperSteps - count % UpperSteps)];
    }

    /// <summary>Whether it is left out; if not, it sounds now.</summary>
    public bool IfTooMuch(MusicType type)
    {
        if (last.TryGetValue(type, out var before) && Clock.Now < before.At + SameMoment)
            return true;
        if (type is >= MusicType.toy_hit_default_1 and <= MusicType.toy_hit_default_8)
        {
            while (squeaks.TryPeek(out var first) && first + SqueakTime < Clock.Now)
                squeaks.Dequeue();
            if (squeaks.Count == MostSqueaks)
                return true;
            squeaks.Enqueue(Clock.Now);
        }
        last[type] = (Clock.Now, 0);
        return false;
    }
}
