/*
 * Hands out the race and the camera that it was created with.
 */
namespace KAVRO.Race.Running;

public sealed class SocCommon(GameEngine race, ControllerCompetitionRunnerCamera camera) : SocBase
{
    public GameEngine Race => race;

    public ControllerCompetitionRunnerCamera GetCamera() => camera;
}
