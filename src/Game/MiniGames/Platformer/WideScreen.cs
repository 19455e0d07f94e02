namespace KAVRO.MiniGames.Platformer;

/// <summary>
/// Lays the screen on its side for as long as its scene is open. A scene is built while the former one is still shown,
/// so this can't be done by the builder.
/// </summary>
/// <param name="isTurned">The picture is shown turned, so that the window stands all the same.</param>
public sealed class WideScreen(bool isTurned) : Component
{
    const int Long = 1920;
    const int Short = 1080;

    protected override void OnWake() => Set(Long, Short, isTurned);
    protected override void OnEnd() => Set(Short, Long, turned: false);

    static void Set(int width, int height, bool turned)
    {
        Screen.Width = width;
        Screen.Height = height;
        Screen.Turned = turned;
    }
}
