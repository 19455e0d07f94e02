namespace KAVRO.Journey;

/// <summary>Hangs straight above the dog. Like the photographs of the land it has no perspective.</summary>
public sealed class ControllerJourneyCamera : Controller3DBase
{
    static readonly Vector3 abovePlayer = new(0, 8.42f, 0);

    ControllerJourneyPlayer? player;

    /// <param name="halfHeight">How far it sees up and down the map.</param>
    public static ControllerJourneyCamera Build(float halfHeight)
    {
        var camera = new ControllerJourneyCamera();
        var eye = SceneBuilder.MainCamera(new() { HalfHeight = halfHeight }, abovePlayer, new(90, 0, 0));
        eye.Add(camera);

        // the sun stands to the figures as it stood to the land when that was photographed
        var sun = new SceneNode("Sun") { new Sun { Sky = Shots.YardLight.Sky, Colour = Shots.YardLight.Sun } };
        sun.LocalRotation = Turn.Euler(-Shots.Garden.Pitch, 0, 0) * Turn.Look(Shots.YardLight.Way);
        eye.Add(sun);
        return camera;
    }

    public void SetPlayer(ControllerJourneyPlayer value) => player = value;

    protected override void OnLate()
    {
        if (IfEnabled() && !IfPaused() && player.Alive())
            Node.LocalPosition = player.Node.LocalPosition + abovePlayer;
    }
}
