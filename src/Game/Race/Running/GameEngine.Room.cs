using static KAVRO.Race.Running.ControllerTrackElementBase;

namespace KAVRO.Race.Running;

// Runners pass through each other. So that each is seen, rivals are shown a little way off whoever is too near.
partial class GameEngine
{
    /// <summary>So far a runner can be shown beyond the middle of the last lane, and still have ground under it.</summary>
    const float LaneMargin = 0.15f;

    /// <summary>A rival is back in line so long before a crate or a narrow bridge.</summary>
    const float RoomAhead = 2.5f;

    /// <summary>From the middle of a crate to that of a runner who passes it.</summary>
    const float CrateClearance = 0.7f;

    /// <summary>From the middle of a crate to that of a runner who has left it behind.</summary>
    const float CrateLength = 0.6f;

    void MakeRoom()
    {
        bot1.Player.KeepClearOf(playerGamer, bot2.Player, RoomOf(bot1.Player));
        bot2.Player.KeepClearOf(playerGamer, bot1.Player, RoomOf(bot2.Player));
        bot1.Info.IsCovered = bot1.Info.IfOverlaps(gamer.Info);
        bot2.Info.IsCovered = bot2.Info.IfOverlaps(gamer.Info) || !bot1.Info.IsCovered && bot2.Info.IfOverlaps(bot1.Info);
    }

    /// <summary>Between which x a rival can be shown: on the track, and in no crate that it doesn't really hit.</summary>
    (float Left, float Right) RoomOf(ControllerCompetitionRunnerPlayer rival)
    {
        var place = rival.Node.LocalPosition;
        // what it has passed may still be beside where it is shown
        var rear = Math.Min(place.Z, rival.ShownPlace.Z);
        var left = -LaneWidth - LaneMargin;
        var right = LaneWidth + LaneMargin;
        for (var i = 0; i + 1 < createTrackElementsList.Count; i++)
        {
            var element = createTrackElementsList[i];
            if (Z(element) > place.Z + RoomAhead)
                break;
            if (Z(createTrackElementsList[i + 1]) < rear)
                continue;
            var middle = element.IfHasTrackLine(TrackLine.Middle) ? 0 : LaneWidth;
            if (!element.IfHasTrackLine(TrackLine.Left))
                left = Math.Max(left, middle - LaneMargin);
            if (!element.IfHasTrackLine(TrackLine.Right))
                right = Math.Min(right, LaneMargin - middle);
        }
        foreach (var box in createTrackObstaclesList)
        {
            var way = box.Node.LocalPosition - place;
            if (Z(box) < rear - CrateLength || way.Z > RoomAhead + HitFrom)
                continue;
            if (way.X <= -HitHalfWidth)
                left = Math.Max(left, place.X + way.X + CrateClearance);
            else if (way.X >= HitHalfWidth)
                right = Math.Min(right, place.X + way.X - CrateClearance);
        }
        // where it really is, it can always be shown
        return (Math.Min(left, place.X), Math.Max(right, place.X));
    }
}
