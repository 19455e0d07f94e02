using KAVRO.Pet;

namespace KAVRO.MiniGames.SpellFight;

// The camera keeps its pose. Where the fight would leave its picture, another part of it is shown, or more.
partial class GameEngineValorbout
{
    const float FarthestZoom = 0.82f;
    const float MostAside = 0.4f;
    const float FighterHeight = 1.4f;

    /// <summary>Where fighters are to be seen: left of the stars, above the cards. 1 is from the middle to the edge.</summary>
    static readonly Vector2 lowest = new(-0.86f, -0.5f);
    static readonly Vector2 highest = new(0.78f, 0.78f);

    CameraFraming framing;

    void FollowByFraming()
    {
        framing = cameraController.Require<CameraFraming>();
        framing.Begin(this, AroundFighters);
    }

    CameraFraming.Crop AroundFighters()
    {
        var (min, max) = GetExtent(Registry.GetAllActiveHumanoidControllers());
        var (ownMin, ownMax) = GetExtent(Registry.GetAlliesTeamList(Ours));
        var room = (highest - lowest) / Vector2.Max(max - min, highest - lowest);
        var zoom = Math.Max(FarthestZoom, Math.Min(room.X, room.Y));
        var aside = Aside(min * zoom, max * zoom);
        // those who are still on their way to the fight mustn't push ours out of the picture
        var left = Vector2.Min(lowest - ownMin * zoom, Vector2.Zero);
        var right = Vector2.Max(highest - ownMax * zoom, Vector2.Zero);
        return new(zoom, Vector2.Clamp(aside, left, right));
    }

    (Vector2 Min, Vector2 Max) GetExtent(List<HumanoidController> fighters)
    {
        var min = highest;
        var max = lowest;
        foreach (var fighter in fighters)
        {
            var feet = framing.Uncropped(fighter.GetPosition());
            var head = framing.Uncropped(fighter.GetPosition() + FighterHeight * Vector3.UnitY);
            min = Vector2.Min(min, Vector2.Min(feet, head));
            max = Vector2.Max(max, Vector2.Max(feet, head));
        }
        return (min, max);
    }

    /// <summary>As little as it takes. What doesn't fit is cut at both ends alike.</summary>
    static Vector2 Aside(Vector2 min, Vector2 max)
    {
        var aside = Vector2.Max(lowest - min, Vector2.Zero) - Vector2.Max(max - highest, Vector2.Zero);
        return Vector2.Clamp(aside, new(-MostAside), new(MostAside));
    }

    static bool IfInView(HumanoidController fighter)
    {
        var seen = Camera.Main!.ToViewport(fighter.GetPosition());
        return seen.Z > 0 && seen.X is > 0.05f and < 0.92f && seen.Y is > 0 and < 0.95f;
    }
}
