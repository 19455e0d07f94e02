/*
 * Runs the exhibits whose names start with a given prefix and yields each name with its failure,
 * or null when it went well.
 */
namespace KAVRO.Play;

/// <summary>Takes the picture of each exhibit, and one of all together.</summary>
static class Gallery
{
    /// <summary>
    /// Being an iterator, it does nothing until it is enumerated, and the joint sheet is saved only
    /// if the caller goes to the end.
    /// </summary>
    public static IEnumerable<(string Name, string? Failure)> Show(string outFolder, string? only)
    {
        Eye.Open(watched: false);
        var sheet = new Film(columns: 10, scale: 0.2f);
        var exhibits = ExhibitAttribute.All.Where(it => only == null || it.Name.StartsWith(only, StringComparison.OrdinalIgnoreCase)).ToList();
        if (exhibits.Count == 0)
            yield return (only!, $"there is no such exhibit; there are {string.Join(", ", ExhibitAttribute.All.Select(it => it.Name))}");
        foreach (var (name, show) in exhibits)
        {
            string? failure = null;
            // The first logged error is kept; an exception replaces it.
            Log.Write = (level, text) => failure ??= level == LogLevel.Error ? text : null;
            try
            {
                show(new());
                World.Frame();
                Maker.Finish();
                Eye.Save(Path.Combine(outFolder, name + ".png"));
                // The label joins the world after the single picture is saved, so it shows only on
                // the joint sheet.
                var label = UiCanvas.New("Label", 1000);
                label.Add(new UiRect("Name", 0, -880, 1000, 120) { new UiText(name, 100) });
                World.Add(label);
                sheet.Add();
            }
            catch (Exception e)
            {
                failure = e.ToString();
            }
            yield return (name, failure);
        }
        World.Reset();
        if (exhibits.Count > 1)
            sheet.Save(Path.Combine(outFolder, "all-exhibits.png"));
    }
}
