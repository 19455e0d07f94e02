using System.Runtime.CompilerServices;

namespace KAVRO.Framework;

static class NewestFirst
{
    static readonly ConditionalWeakTable<object, string> lastFailures = [];

    /// <summary>
    /// Asks each from the newest to the oldest and takes away those that answer true. The list is read anew at each
    /// index, so anybody may leave or join meanwhile; newcomers wait for the next walk. One that fails stops nobody
    /// else, and is logged once as long as it fails in the same way.
    /// </summary>
    public static void Walk<T, TToken>(List<T> list, TToken token, Func<T, TToken, bool> isDone) where T : class
    {
        for (var i = list.Count - 1; i >= 0; i = Math.Min(i, list.Count) - 1)
        {
            var item = list[i];
            try
            {
                if (isDone(item, token))
                    list.Remove(item);
            }
            catch (Exception e)
            {
                if (lastFailures.TryGetValue(item, out var last) && last == e.Message)
                    continue;
                lastFailures.AddOrUpdate(item, e.Message);
                Log.Error($"{item}: {e}");
            }
        }
    }
}
