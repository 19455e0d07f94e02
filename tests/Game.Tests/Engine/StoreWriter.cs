namespace KAVRO.Tests.Engine;

/// <summary>What this assembly does when it is started by itself: writes to a store, as fast as it can, until it is killed.</summary>
static class StoreWriter
{
    static void Main(string[] args)
    {
        TextStore.Open(args[0]);
        var padding = new string('x', 20_000);
        for (var count = int.Parse(TextStore.Get("count") ?? "0") + 1; ; count++)
        {
            TextStore.Set("count", count.ToString());
            TextStore.Set("padding", padding + count);
            TextStore.Flush();
            Console.WriteLine(count);
        }
    }
}
