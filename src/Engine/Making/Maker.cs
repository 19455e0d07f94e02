namespace KAVRO.Engine;

/// <summary>Makes things on workers, those first that will be seen first.</summary>
public static class Maker
{
    static readonly PriorityQueue<Made, (int, int)> waiting = new();
    static readonly object door = new();
    static int asked, running, workers;

    /// <summary>Off in headless runs: handles know their sizes, and nothing heavy is ever made.</summary>
    public static bool On { get; set; }

    public static CacheFolder? Cache { get; set; }

    public static int MostWorkers { get; set; } = Math.Max(1, Environment.ProcessorCount - 1);

    /// <summary>How many things are waiting or being made.</summary>
    public static int Outstanding { get { lock (door) return waiting.Count + running; } }

    internal static void Ask(Made thing, int order = 0)
    {
        if (!On || thing.Ready)
            return;
        lock (door)
        {
            if (order >= thing.Holding.Order)
                return;
            thing.Holding.Order = order;
            waiting.Enqueue(thing, (order, asked++));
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
                while (waiting.Count + running > 0)
                    Monitor.Wait(door);
        while (TakePhotos?.Invoke() == true);
    }

    /// <summary>The window's part of the work, done on its own thread; says whether something was or will be made.</summary>
    internal static Func<bool>? TakePhotos;

    static void Work()
    {
        while (true)
        {
            Made thing;
            lock (door)
            {
                if (!waiting.TryDequeue(out thing!, out var priority))
                {
                    workers--;
                    Monitor.PulseAll(door);
                    return;
                }
                // an entry that was hurried stands in the queue twice
                if (thing.Ready || priority.Item1 != thing.Holding.Order || thing.Holding.Order == int.MinValue)
                {
                    Monitor.PulseAll(door);
                    continue;
                }
                thing.Holding.Order = int.MinValue;
                running++;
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
                running--;
                Monitor.PulseAll(door);
            }
        }
    }
}
