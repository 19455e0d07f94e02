using static KAVRO.Pet.CameraFraming;

namespace KAVRO.Toys;

// a room that monsters hold is shown wider until the fight begins; then the ring fills the picture's width
partial class ModuleToys
{
    const float ClosestZoom = 1.55f;
    const float WidestZoom = 0.8f;

    /// <summary>From here on the toys' meshes for a room would look rough; twelve finer ones would be too dear.</summary>
    const float FineFromZoom = 1.4f;

    /// <summary>Beside the mat's near corners, in units.</summary>
    const float Air = 0.25f;

    /// <summary>What lies before it is never seen in a fight.</summary>
    const float FloorEdgeZ = -10.4f;

    /// <summary>From the middle of the last that stands beside the mat to the edge of the picture: its claws are in it.</summary>
    const float OnlookerRoom = 1.1f;

    /// <summary>The monsters' line on the left is in it, and the pet's face on the right is below the line-up.</summary>
    static readonly Crop heldRoom = new(0.82f, new(0.09f, -0.09f));

    void UpdateFraming()
    {
        var isHeld = mainManager.GetActiveManager() is ToysAttackManager;
        camera.Framing.ForToys = fightScene != null ? Around(fightScene) : isHeld ? heldRoom : Crop.Whole;
        if (fightScene == null || camera.Framing.ForToys.Zoom < FineFromZoom)
            return;
        foreach (var holder in fightScene.enemies.holders.Concat(fightScene.friends.holders))
            holder.toy.SetSeenClosely(true);
    }

    /// <summary>As close as the ring and who stands beside it allow, and above the edge of the floor.</summary>
    Crop Around(FightScene fight)
    {
        var (eye, turn) = CameraPose(fight.tRoom);
        var middle = ring!.Node.Position;
        var near = middle - new Vector3(0, 0, ToyMat.Depth / 2 + ToyMat.Rim);
        var reach = new Vector3(ring.HalfWidth + Air, 0, 0);
        var left = Seen(near - reach).X;
        if (ring.Onlookers > 0)
        {
            var lastInNearRow = GetPlaceBesideMat((ring.Onlookers - 1) / 2 * 2);
            left = Seen(lastInNearRow - new Vector3(OnlookerRoom, 0, 0)).X;
        }
        var right = Seen(near + reach).X;
        var zoom = Math.Clamp(2 / (right - left), WidestZoom, ClosestZoom);
        return new(zoom, new(-zoom * (left + right) / 2, -1 - zoom * Seen(middle with { Z = FloorEdgeZ }).Y));

        // in the whole picture, of which 1 is from the middle to the edge
        Vector2 Seen(Vector3 place)
        {
            var from = Vector3.Transform(place - eye, Quaternion.Conjugate(turn));
            return new Vector2(from.X, from.Y) / Camera.Main!.HalfView(from.Z);
        }
    }
}
