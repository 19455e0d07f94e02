namespace KAVRO.MiniGames.SpellFight;

/// <summary>Hands the moments of the model's own clips on to the robot and its weapon.</summary>
public sealed class RobotMainModelController(RobotControllerBase robotController) : Component, IClipEvent
{
    public void OnClipEvent(string name)
    {
        robotController.GetHumanoidWeapon().OnClipEvent(name);
        robotController.OnClipEvent(name);
    }
}
