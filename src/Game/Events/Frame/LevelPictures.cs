namespace KAVRO.Events;

public static class LevelPictures
{
    /// <summary>Each level has the next two of so many pictures; one for which none are left has them all.</summary>
    public static int[] Of(int level, int count) =>
        level >= 0 && level < count / 2 ? [2 * level, 2 * level + 1] : [.. Enumerable.Range(0, count)];
}
