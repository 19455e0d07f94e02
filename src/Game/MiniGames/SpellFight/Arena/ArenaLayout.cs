using static KAVRO.Workshop.Arena;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// What can't be seen of the arena: where one walks, leaps and aims, the waypoints, and the camera's place.
/// </summary>
public static class ArenaLayout
{
    /// <summary>Bodies keep so far from every edge. It also parts the lanes from the floor.</summary>
    const float Margin = 0.5f;

    /// <summary>Far enough for the leap to last as long as its clip.</summary>
    const float LeapLength = 4.2f;

    /// <summary>Dodging keeps inside a waypoint's zone. With room everywhere, our side wins the last level without a card.</summary>
    const float Zone = 4;

    static readonly Vector3 viewTurn = new(47, 25, 0);
    static readonly Vector3 cameraTarget = new(-2.6f, 7.5f, -10.0f);
    static readonly (float X, float Z)[] waypoints = [(1.2f, -3), (2.6f, -5.2f), (-1.6f, -2.3f), (0.2f, -2.3f)];

    public static SceneNode Ground()
    {
        var size = new Vector2(East - West, North - South);
        var ground = new SceneNode("Ground")
        {
            new SceneNode("Floor", (West + East) / 2, 0, (South + North) / 2)
            {
                new WalkableStrip(size.X - 2 * Margin, size.Y - 2 * Margin),
                new BoxCollider { Size = new(size.X, 1, size.Y), Centre = new(0, -0.5f, 0) },
            },
            Lane(new(NorthLane, 0, North), Vector3.UnitZ, NorthLaneLength),
            Lane(new(East, 0, EastLane), Vector3.UnitX, EastLaneLength),
        };
        ground.Object.SetLayerBelow(FightLayers.Ground);
        return ground;
    }

    /// <summary>From the drop outwards: the top, the ramp, and the foot where the enemy comes from.</summary>
    static SceneNode Lane(Vector3 drop, Vector3 outwards, float length)
    {
        var across = Vector3.Cross(Vector3.UnitY, outwards);
        return new("Lane")
        {
            Stretch(Margin, RampTop, solidFrom: 0),
            Stretch(RampTop, RampFoot, solidFrom: RampTop),
            Stretch(RampFoot, length, solidFrom: RampFoot),
            Link(-1),
            Link(1),
        };

        Vector3 At(float distance) => drop + outwards * distance + Vector3.UnitY * LaneHeight(distance);

        SceneNode Stretch(float from, float to, float solidFrom)
        {
            const float thickness = 3;
            var along = At(to) - At(from);
            var size = Vector3.Abs(along.Level() + across * (LaneWidth - 2 * Margin));
            var slope = outwards * (along.Y / (to - from));
            var solid = new BoxCollider
            {
                Size = new(LaneWidth, thickness, Vector3.Distance(At(solidFrom), At(to))),
                Centre = new(0, -thickness / 2, (solidFrom - from) / 2),
            };
            var strip = new WalkableStrip(size.X, size.Z) { Slope = new(slope.X, slope.Z) };
            var stretch = new SceneNode("Stretch") { strip, solid };
            stretch.LocalPosition = (At(from) + At(to)) / 2;
            stretch.LocalRotation = Turn.Look(along);
            return stretch;
        }

        SceneNode Link(int side)
        {
            var start = At(Margin) + across * (side * 0.8f);
            var end = start.Level() - outwards * LeapLength + across * (side * 0.6f);
            return new("Link", start.X, start.Y, start.Z) { new FloorLink(end) { Arc = 0.6f } };
        }
    }

    /// <summary>All near our base, each followed by the others.</summary>
    public static SceneNode Waypoints()
    {
        var points = Array.ConvertAll(waypoints, _ => new MoveToPoint(Zone, Zone));
        var node = new SceneNode("Waypoints");
        for (var i = 0; i < points.Length; i++)
        {
            points[i].nextMoveToPoints = [.. points.Except([points[i]])];
            node.Add(new SceneNode($"Point{i + 1}", waypoints[i].X, 0, waypoints[i].Z) { points[i] });
        }
        return node;
    }

    public static SceneNode View()
    {
        var target = new SceneNode("CameraTarget", cameraTarget.X, cameraTarget.Y, cameraTarget.Z);
        target.LocalEuler = new(0, viewTurn.Y, 0);
        var controller = new CameraController(target);
        var camera = new Camera { Sky = Sky, Haze = Arena.Haze, InFrontFrom = SortingLayer.SpellsAndBullets };
        var eye = SceneBuilder.MainCamera(camera, cameraTarget, viewTurn);
        eye.Add(controller);
        eye.Add(new Pet.CameraFraming());
        return new("View") { new SocMain(controller), target, eye };
    }
}
