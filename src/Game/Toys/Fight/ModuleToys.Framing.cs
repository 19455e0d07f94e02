using static KAVRO.Pet.CameraFraming;

namespace KAVRO.Toys;

// a room that monsters hold is shown wider until the fight begins; the fight then fills the picture
partial class ModuleToys
{
    const float ClosestZoom = 2.2f;

    /// <summary>From here on the toys' meshes for a room would look rough; twelve finer ones would be too dear.</summary>
    const float FineFromZoom = 1.6f;

    /// <summary>While the teams still line up, so that the friends are seen coming.</summary>
    const float ClosestZoomAtFirst = 1.35f;

    /// <summary>From the middle of the outermost fighter to the edge of the picture.</summary>
    const float FighterRoom = 1.15f;

    /// <summary>Above the floor: the heads, for there is more to see behind the fight than before it.</summary>
    const float FighterMiddle = 1.3f;

    /// <summary>The monsters' line on the left is in it, and the pet's face on the right is below the line-up.</summary>
    static readonly Crop heldRoom = new(0.86f, new(0.06f, -0.09f));

    void UpdateFraming()
    {
        var isHeld = mainManager.GetActiveManager() is ToysAttackManager;
        camera.Framing.ForToys = fightScene != null ? Around(fightScene) : isHeld ? heldRoom : Crop.Whole;
        if (fightScene == null || camera.Framing.ForToys.Zoom < FineFromZoom)
            return;
        foreach (var holder in fightScene.enemies.holders.Concat(fightScene.friends.holders))
            holder.toy.SetSeenClosely(true);
    }

    /// <summary>As close as those that still stand allow, with the fight in the middle.</summary>
    Crop Around(FightScene fight)
    {
        var (left, right) = (fight.enemies.GetRear(), fight.friends.GetRear());
        var middle = settingsToys.GetRoomFightPositionCenter(fight.tRoom) with { X = (left + right) / 2 };
        var (eye, turn) = CameraPose(fight.tRoom);
        var seen = Vector3.Transform(middle + new Vector3(0, FighterMiddle, 0) - eye, Quaternion.Conjugate(turn));
        var half = Camera.Main!.HalfView(seen.Z);
        var closest = fight.fightSceneState < FightSceneState.Fighting ? ClosestZoomAtFirst : ClosestZoom;
        var zoom = Math.Clamp(half.X / ((right - left) / 2 + FighterRoom), 1, closest);
        return new(zoom, new Vector2(seen.X, seen.Y) / half * -zoom);
    }
}
