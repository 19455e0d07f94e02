namespace KAVRO.Play;

/// <summary>How the robot sees: the finished picture of the frame.</summary>
static class Eye
{
    public static void Save(string path) => throw new PlayException("nothing can be drawn yet");

    public static void Show() { }
}
