namespace KAVRO.Play;

/// <summary>Takes the picture of each exhibit.</summary>
static class Gallery
{
    public static IEnumerable<(string Name, string? Failure)> Show(string outFolder, string? only)
    {
        Eye.Open(watched: false);
        foreach (var (name, show) in ExhibitAttribute.All)
        {
            if (only != null && !name.StartsWith(only, StringComparison.OrdinalIgnoreCase))
                continue;
            string? failure = null;
            Log.Write = (level, text) => failure ??= level == LogLevel.Error ? text : null;
            try
            {
                show(new());
                World.Frame();
                Maker.Finish();
                Eye.Save(Path.Combine(outFolder, name + ".png"));
            }
            catch (Exception e)
            {
                failure = e.ToString();
            }
            yield return (name, failure);
        }
        World.Reset();
    }
}
