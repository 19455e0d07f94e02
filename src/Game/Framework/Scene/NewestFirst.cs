namespace KAVRO.Framework;

static class NewestFirst
{
    /// <summary>
    /// Asks each from the newest to the oldest and takes away those that answer true. The list is read anew at each
    /// index, so anybody may leave or join meanwhile; newcomers wait for the next walk. One that fails stops nobody else.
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
                Log.Error($"{item}: {e}");
            }
        }
    }
}
