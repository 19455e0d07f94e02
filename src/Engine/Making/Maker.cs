namespace KAVRO.Engine;

/// <summary>Makes things on workers, those first that will be seen first.</summary>
public static class Maker
{
    /// <summary>The order of what nobody waits for. So few workers make it that the game goes on smoothly.</summary>
    internal const int AtLeisure = 100;
    static readonly int mostAtLeisure = Math.Clamp(Environment.ProcessorCount - 1, 1, 2);

    static readonly PriorityQueue<Made, (int, int)> waiting = new();
    static readonly Queue<Made> waitingAtLeisure = new();
    static readonly object door = new();
    static int asked;
    static int running;
    static int missing;
    static int workers;
    static int runningAtLeisure;

    /// <summary>Off in headless runs: handles know their sizes, and nothing heavy is ever made.</summary>
    public static bool On { get; set; }

    public static CacheFolder? Cache { get; set; }

    /// <summary>Two at least: one of them may be busy with a tune.</summary>
    public static int MostWorkers { get; set; } = Math.Max(2, Environment.ProcessorCount - 1);

    /// <summary>Whether things are made at leisure. Who waits for each picture to be complete needs none of that.</summary>
    public static bool WorksAhead { get; set; } = true;

    /// <summary>How many things are waiting or being made, but for those at leisure.</summary>
    public static int Outstanding { get { lock (door) return waiting.Count + running; } }

    /// <summary>How many of these are wanted for the present picture, and not for what is heard or seen later.</summary>
    public static int Missing { get { lock (door) return missing; } }

    internal static bool IsIdle { get { lock (door) return Outstanding + waitingAtLeisure.Count + runningAtLeisure == 0; } }

    internal static void Ask(Made thing, int order = 0)
    {
        if (!On || thing.Ready || order == AtLeisure && !WorksAhead)
            return;
        lock (door)
        {
            thing.Holding.Urgency = Math.Min(thing.Holding.Urgency, order);
            if (order >= thing.Holding.Order)
                return;
            thing.Holding.Order = order;
            if (order == AtLeisure)
                waitingAtLeisure.Enqueue(thing);
            else
                waiting.Enqueue(thing, (order, asked++));
            missing += order == 0 ? 1 : 0;
            if (workers < MostWorkers)
            {
                workers++;
                ThreadPool.UnsafeQueueUserWorkItem(_ => Work(), null);
            }
        }
    }

    /// <summary>Waits until all that was asked for is made: for the robot player and for tools.</summary>
    public static void Finish()
    {
        do
            lock (door)
                while (!IsIdle)
                    Monitor.Wait(door);
        while (TakePhotos?.Invoke() == true);
    }

    /// <summary>The window's part of the work, done on its own thread; says whether something was or will be made.</summary>
    internal static Func<bool>? TakePhotos;

    static (Made Thing, int Order)? Next() =>
        waiting.TryDequeue(out var thing, out var priority) ? (thing, priority.Item1)
        : runningAtLeisure < mostAtLeisure && waitingAtLeisure.TryDequeue(out thing) ? (thing, AtLeisure)
        : null;

    static ref int Running(int order) => ref order == AtLeisure ? ref runningAtLeisure : ref running;

    static void Work()
    {
        while (true)
        {
            Made thing;
            int order;
            lock (door)
            {
                if (Next() is not { } next)
                {
                    workers--;
                    Monitor.PulseAll(door);
                    return;
                }
                (thing, order) = next;
                // an entry that was hurried stands in the queue twice
                if (thing.Ready || order != thing.Holding.Order || thing.Holding.Order == int.MinValue)
                {
                    missing -= order == 0 ? 1 : 0;
                    Monitor.PulseAll(door);
                    continue;
                }
                thing.Holding.Order = int.MinValue;
                Running(order)++;
            }
            try
            {
                thing.Make(Cache?.EntryOf(thing));
            }
            catch (Exception e)
            {
                Log.Error($"Making {thing.Name} failed: {e}");
                thing.GiveUp();
            }
            lock (door)
            {
                Running(order)--;
                missing -= order == 0 ? 1 : 0;
                Monitor.PulseAll(door);
            }
        }
    }
}
