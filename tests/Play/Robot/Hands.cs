namespace KAVRO.Play;

/// <summary>How quick a player is.</summary>
/// <param name="Delay">Seconds from seeing to doing.</param>
/// <param name="Pace">Seconds from one click to the next, at least.</param>
/// <param name="IsCareless">Goes for what he should keep off, too.</param>
sealed record Reflexes(float Delay, float Pace, bool IsCareless = false)
{
    public static Reflexes Of(string manner) => manner == "slow" ? new(0.45f, 1) : new(0.25f, 0.5f, manner == "careless");
}

/// <summary>
/// A person's hands on mouse and keys. What they are told reaches <see cref="Input"/> later, a little early or late and a
/// little beside its aim. A click (a tap, a key going down, the beginning of a drag) is refused while they aren't
/// <see cref="Free"/>; the methods answer whether it was taken.
/// </summary>
sealed class Hands(Reflexes reflexes, Random dice)
{
    const float MostSecondsOff = 0.06f;
    const float MostPixelsOff = 25;
    const int FramesOfClick = 4;
    const float MemorySeconds = 5;

    /// <summary>Seconds for one way there and back.</summary>
    const float RubPeriod = 0.9f;

    /// <summary>A key, or without one the mouse: it goes down, goes up, or only moves.</summary>
    readonly record struct Order(long Due, KeyName? Key, bool? Down, Vector2 At);

    readonly List<Order> orders = [];

    /// <summary>What they did last, with its frame.</summary>
    readonly List<Order> done = [];
    readonly Queue<(long Due, float Steps)> turns = [];

    /// <summary>With the frame in which each goes down.</summary>
    readonly Dictionary<KeyName, long> keysHeld = [];
    long now;
    long nextClick;
    long restsUntil;

    /// <summary>While the finger is down, or about to be: by how much it is off, and how many frames behind.</summary>
    (Vector2 Off, long Lag)? grip;
    Vector2 finger;

    /// <summary>The way of a drag, frame by frame.</summary>
    readonly Queue<Vector2> stroke = [];

    /// <summary>A practised player allows for it: he aims where a thing will be.</summary>
    public float Delay => reflexes.Delay;

    /// <summary>Seconds from one click to the next, at least.</summary>
    public float Pace => reflexes.Pace;

    public bool IsCareless => reflexes.IsCareless;

    /// <summary>The player's own chance, for his choices.</summary>
    public Random Dice => dice;

    public bool Free => now + Frames(Delay) >= nextClick && now >= restsUntil && stroke.Count == 0;

    // --- clicks

    public bool Tap(Vector2 at)
    {
        if (!Free)
            return false;
        LetGo();
        var due = Click();
        at = Within(at + Miss());
        orders.Add(new(due, null, true, at));
        orders.Add(new(due + FramesOfClick, null, false, at));
        return true;
    }

    /// <summary>Only what is there, and what a tap would reach now.</summary>
    public bool Tap(SceneNode? thing) => Free && thing != null && Finder.Target(thing) is { } at && Tap(at);
    public bool Tap(Component? thing) => Tap(thing?.Node);
    public bool Tap(string path) => Free && Tap(Finder.Find(path));

    public bool Press(KeyName key)
    {
        if (keysHeld.ContainsKey(key) || !Hold(key, true))
            return false;
        keysHeld.Remove(key, out var due);
        orders.Add(new(due + FramesOfClick, key, false, default));
        return true;
    }

    public bool Wheel(float steps)
    {
        if (!Free)
            return false;
        turns.Enqueue((Click(), steps));
        return true;
    }

    // --- what is held; say it in every frame

    /// <summary>Answers whether the key is, or is about to be, as wanted.</summary>
    public bool Hold(KeyName key, bool down)
    {
        if (down == keysHeld.ContainsKey(key))
            return true;
        if (down && !Free)
            return false;
        if (down)
            orders.Add(new(keysHeld[key] = Click(), key, true, default));
        else if (keysHeld.Remove(key, out var pressed))
            orders.Add(new(Math.Max(Late(), pressed + 1), key, false, default));
        return true;
    }

    /// <summary>Puts the finger down there, or moves it there if it is down.</summary>
    public bool Hold(Vector2 at)
    {
        if (grip == null && !Free)
            return false;
        var presses = grip == null;
        grip ??= (Miss(), Click() - now);
        finger = Within(at + grip.Value.Off);
        orders.Add(new(now + grip.Value.Lag, null, presses ? true : null, finger));
        return true;
    }

    public void LetGo()
    {
        stroke.Clear();
        if (grip is not { Lag: var lag })
            return;
        orders.Add(new(now + lag, null, false, finger));
        nextClick = Math.Max(nextClick, now + lag + 1);
        grip = null;
    }

    // --- whole strokes; the hands are busy until they have let go

    public bool Drag(Vector2 from, Vector2 to, float seconds) => Stroke(seconds, time => Vector2.Lerp(from, to, time / seconds));

    /// <summary>To and fro.</summary>
    public bool Rub(Vector2 from, Vector2 to, float seconds) =>
        Stroke(seconds, time => Vector2.Lerp(from, to, 0.5f - MathF.Cos(time / RubPeriod * MathF.Tau) / 2));

    /// <param name="way">Where the finger is, so many seconds after it came down.</param>
    public bool Stroke(float seconds, Func<float, Vector2> way)
    {
        if (!Free)
            return false;
        LetGo();
        Hold(way(0));
        for (var frame = 0; frame <= Frames(seconds); frame++)
            stroke.Enqueue(way(Math.Min(frame / 60f, seconds)));
        return true;
    }

    /// <summary>No click for so long: to see what comes of the last one.</summary>
    public void Rest(float seconds) => restsUntil = now + stroke.Count + Frames(seconds);

    /// <summary>Something else is on the screen: lets go of everything, as late as ever.</summary>
    public void Relax()
    {
        LetGo();
        foreach (var key in keysHeld.Keys.ToArray())
            Hold(key, false);
        restsUntil = now;
    }

    // --- from being told to doing

    /// <summary>Before each frame of the game.</summary>
    public void Frame()
    {
        if (stroke.TryDequeue(out var next) && Hold(next) && stroke.Count == 0)
            LetGo();
        foreach (var order in orders)
            if (order.Due <= now)
                Carry(order);
        orders.RemoveAll(order => order.Due <= now);
        if (turns.TryPeek(out var turn) && turn.Due <= now)
            Input.PutWheel(turns.Dequeue().Steps);
        now++;
    }

    /// <summary>Does once more what they did in the last seconds, in the same rhythm.</summary>
    public void Repeat(float seconds)
    {
        var period = Frames(seconds);
        orders.AddRange(done.Where(order => order.Due > now - period).Select(order => order with { Due = order.Due + period }));
    }

    /// <summary>Forgets what was still to do and lets go at once; says whether anything was down.</summary>
    public bool Drop()
    {
        Relax();
        var releases = orders.FindAll(order => order.Down == false && (order.Key is { } key ? Input.Held(key) : Input.Held()));
        orders.Clear();
        turns.Clear();
        foreach (var order in releases)
            Carry(order with { At = Input.PointerPosition });
        return releases.Count > 0;
    }

    void Carry(Order order)
    {
        done.RemoveAll(old => old.Due < now - Frames(MemorySeconds));
        done.Add(order with { Due = now });
        if (order.Key is { } key)
        {
            Input.PutKey(key, order.Down == true);
            return;
        }
        Input.PutMove(order.At);
        if (order.Down is { } down)
            Input.PutButton(0, down, order.At);
    }

    /// <summary>The frame in which a click that is decided now comes down.</summary>
    long Click()
    {
        var due = Math.Max(Late(), nextClick);
        nextClick = due + Frames(reflexes.Pace);
        return due;
    }

    long Late() => now + Frames(Delay) + dice.Next(-(int)(MostSecondsOff * 60), (int)(MostSecondsOff * 60) + 1);

    Vector2 Miss()
    {
        var (sin, cos) = MathF.SinCos(dice.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * dice.NextSingle() * MostPixelsOff;
    }

    static Vector2 Within(Vector2 at) => Vector2.Clamp(at, Vector2.Zero, Screen.Size);
    static int Frames(float seconds) => (int)MathF.Round(seconds * 60);
}
