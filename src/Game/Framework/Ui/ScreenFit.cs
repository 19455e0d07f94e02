namespace KAVRO.Framework;

public static class ScreenFit
{
    /// <summary>Turns what was laid out for the high screen upright for the player, and shrinks it to fit.</summary>
    /// <param name="height">What it takes of the high screen, around the middle.</param>
    public static void StandUpright(this SceneNode node, float height)
    {
        node.LocalEuler = new(0, 0, Screen.Turned ? 90 : 0);
        node.LocalScale = new(Math.Min(Screen.Shown.Y / height, 1));
    }
}
