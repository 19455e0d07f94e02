using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>By what the player came to one kind of thing in the purse, and for what he gave it.</summary>
sealed class Ledger(TItem item)
{
    readonly Dictionary<string, int> gains = [];
    readonly Dictionary<string, int> costs = [];
    int? before;

    /// <summary>Often enough to tell one doing from the next.</summary>
    public void Note(string doing)
    {
        var now = Saved.Get<SettingsItems>().GetItem(item);
        var change = now - (before ?? now);
        before = now;
        if (change == 0)
            return;
        var side = change > 0 ? gains : costs;
        side[doing] = side.GetValueOrDefault(doing) + change;
    }

    public void Close()
    {
        Console.WriteLine($"          {$"{item}".ToLowerInvariant()}: {Tell(gains)}; {Tell(costs)}");
        gains.Clear();
        costs.Clear();
    }

    static string Tell(Dictionary<string, int> side) => $"{side.Values.Sum():+0;-0;0} by "
        + string.Join(", ", side.OrderByDescending(entry => Math.Abs(entry.Value)).Select(entry => $"{entry.Key} {entry.Value:+0;-0}"));
}
