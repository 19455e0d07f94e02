/*
 * Marks its object with a team, ALLY unless set otherwise, and on Activate launches an icon that
 * destroys itself when its move stops.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

public enum Team { ALLY, OPPOSITE }

/// <summary>Sends a points icon flying from its own place to a counter.</summary>
public sealed class PointsDeathMatchCollector : Component
{
    Team team;

    public void SetAlly() => team = Team.ALLY;
    public void SetOpposite() => team = Team.OPPOSITE;
    public bool IfAlly() => team == Team.ALLY;

    public void Activate(Vector3 moveTo, float speed, SceneNode moveToParent)
    {
        var icon = KAVRO_Helper.Instantiate(ObjectReferences.commonSettings2.pointsIcon, Node.Parent, Node.LocalPosition);
        // SlideTo works in the parent's space, so the icon changes parents before it heads for
        // moveTo.
        icon.Node.SetParent(moveToParent);
        icon.GetMoveTo3D().OnMovingStop += _ => icon.Object.Destroy();
        icon.SlideTo(moveTo, speed);
    }
}
