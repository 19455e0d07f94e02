/*
 * Plans the lanes of a rival that asks for a new plan. PlayerAutoControllAction takes the pieces
 * from the one under the rival onwards and gives each lane a cost in two passes: Weigh looks at
 * the lane and the next piece, then LookFurther adds what lies beyond. The lanes are sorted,
 * Choose picks one for each piece, and the rival is told from which Z to make for it. Luck is
 * compared with draws between 0 and 1, so the nearer it is to 1, the fewer the mistakes.
 */
using static KAVRO.Race.Running.ControllerTrackElementBase;

namespace KAVRO.Race.Running;

// how a rival chooses its lanes: it weighs each lane of the next pieces, and errs the more the less luck it has
partial class GameEngine
{
    const int PlannedElements = 20;
    const float NoChange = -1;
    const float StardustWorth = 1.5f;
    const float ObstacleCost = -1;
    const float TrapCost = -2;

    /// <summary>For an outer lane from which the next piece is two steps away.</summary>
    const float FarSideCost = -20;

    // how far before the next piece the lane is left
    const float ChangeBeforeLaneEnd = 1.5f;
    const float ChangeBeforeObstacle = 2;
    const float MostChangeNoise = 2;

    // chances, in percent
    const int SecondThoughtChance = 10;
    const int BlunderChance = 50;
    const int EarlyChance = 50;
    const int LateChance = 10;

    /// <summary>One lane of one piece. The higher its cost, the better.</summary>
    sealed class PlayerAutoControllTrackLine(TrackLine line) : IComparable<PlayerAutoControllTrackLine>
    {
        public readonly TrackLine trackLine = line;
        public int stardustLevelStart;
        public int stardustLevelEnd;
        /// <summary>
        /// A distance before the next piece, not a place on the track. NoChange means that the lane
        /// needn't be left.
        /// </summary>
        public float mustChangeLineZ = NoChange;
        public float cost;
        public bool hasObstacle;

        public bool IfMustChangeLineZExists() => mustChangeLineZ != NoChange;
        /// <summary>
        /// Turned round, so that Sort puts the highest cost first, as Choose expects.
        /// </summary>
        public int CompareTo(PlayerAutoControllTrackLine? other) => other?.cost.CompareTo(cost) ?? -1;
    }

    sealed record PlayerAutoControllTrackElement(
        ControllerTrackElementBase trackElement,
        List<PlayerAutoControllTrackLine> trackLines)
    {
        public PlayerAutoControllTrackLine? GetTrackLine(TrackLine trackLine) =>
            trackLines.Find(line => line.trackLine == trackLine);
    }

    void PlayerAutoControllAction(ControllerCompetitionRunnerPlayer player)
    {
        if (!player.IfNeedUpdateAutoControl() || GetTrackElementCurrent(player) == null)
            return;
        var plan = GetTrackElementsNext(player, PlannedElements).ConvertAll(Survey);
        // The last piece has no next one and isn't weighed. Its lanes all stay at 0, so Choose
        // draws among them.
        for (var i = 0; i + 1 < plan.Count; i++)
            foreach (var line in plan[i].trackLines)
                Weigh(line, plan[i], plan[i + 1]);
        // Needs the first pass to be complete. Going forwards, it reads the next piece's cost
        // before this pass has changed it, so costs don't pile up along the plan.
        for (var i = 0; i + 1 < plan.Count; i++)
            foreach (var line in plan[i].trackLines)
                LookFurther(line, plan[(i + 1)..]);

        var luck = player.GetPlayerLuckPercent();
        // Belongs to the lane chosen on the piece before. If that one must be left 2 early and the
        // next piece lies at 50, the new lane is due from 48.
        var shift = 0f;
        foreach (var element in plan)
        {
            element.trackLines.Sort();
            var chosen = Choose(element.trackLines, luck);
            player.AddAutoControl(Z(element.trackElement) - shift, chosen.trackLine);
            shift = DrawShift(chosen, luck);
        }
    }

    static PlayerAutoControllTrackElement Survey(ControllerTrackElementBase element) => new(element,
    [
        .. element.GetTrackLines().Select(line => new PlayerAutoControllTrackLine(line)
        {
            stardustLevelStart = element.GetStardustLevel(line, isAtStart: true),
            stardustLevelEnd = element.GetStardustLevel(line, isAtStart: false),
        }),
    ]);

    void Weigh(PlayerAutoControllTrackLine line, PlayerAutoControllTrackElement here, PlayerAutoControllTrackElement next)
    {
        var isBlockedNext = GetObstacle(next.trackElement, line.trackLine) != null;
        if (next.GetTrackLine(line.trackLine) is { } onward)
        {
            // Only bridges carry stardust on their end part. On the ground the next piece's start
            // counts instead, unless a crate stands there: levels 2 and then 3 cost 7.5, but 3
            // with a crate.
            var following = IfTrackElementIsBridge(here.trackElement) ? line.stardustLevelEnd
                : isBlockedNext ? 0
                : onward.stardustLevelStart;
            line.cost = StardustWorth * (line.stardustLevelStart + following);
        }
        else
        {
            // Neither this lane nor the middle goes on, so just the opposite outer lane is left.
            var isFarSide = line.trackLine != TrackLine.Middle && next.GetTrackLine(TrackLine.Middle) == null;
            line.cost = line.stardustLevelStart + (isFarSide ? FarSideCost : 0);
            line.mustChangeLineZ = ChangeBeforeLaneEnd;
        }

        line.hasObstacle = GetObstacle(here.trackElement, line.trackLine) != null;
        // Replaces what was worked out above, however much stardust the lane has.
        if (line.hasObstacle)
            line.cost = ObstacleCost;
        else if (isBlockedNext)
            line.mustChangeLineZ = ChangeBeforeObstacle;
    }

    /// <summary>An outer lane is a trap when a crate bars the way from it to a bridge on the far side.</summary>
    static void LookFurther(PlayerAutoControllTrackLine line, List<PlayerAutoControllTrackElement> ahead)
    {
        if (ahead[0].GetTrackLine(line.trackLine) is not { } onward)
            return;
        // Only a bad continuation counts, since a good one can be reached by changing lanes: 3
        // before a crate becomes 2, and 3 before a lane worth 6 stays 3.
        line.cost += Math.Min(0, onward.cost);
        if (line.trackLine != TrackLine.Middle && ahead is [_, var second, var third, ..]
            && second.GetTrackLine(line.trackLine) != null
            && second.GetTrackLine(TrackLine.Middle) is { hasObstacle: true }
            && third.GetTrackLine(line.trackLine) == null
            && third.GetTrackLine(TrackLine.Middle) == null)
            line.cost = TrapCost;
    }

    /// <param name="lines">The best first.</param>
    static PlayerAutoControllTrackLine Choose(List<PlayerAutoControllTrackLine> lines, float luck)
    {
        var equallyGood = lines.Count(line => line.cost == lines[0].cost);
        if (equallyGood > 1)
            return lines[Chance.Int(equallyGood)];
        // A blunder needs three lanes, a single best one and a second best below zero. Otherwise
        // the best is taken.
        if (lines.Count < allLines.Length || lines[1].cost >= 0)
            return lines[0];
        // With a luck of 0.8 the rival is spared about 80 times in 100, and half of the rest are
        // blunders, about 10 in 100.
        var isSpared = Chance.Happens(SecondThoughtChance) && Chance.Real(0, 1) > luck
            || Chance.Real(0, 1) < luck;
        return !isSpared && Chance.Happens(BlunderChance) ? lines[1] : lines[0];
    }

    /// <summary>How long before the next piece the rival makes for its lane there.</summary>
    static float DrawShift(PlayerAutoControllTrackLine chosen, float luck)
    {
        var shift = chosen.IfMustChangeLineZExists() ? chosen.mustChangeLineZ : 0;
        if (Chance.Happens(EarlyChance))
            shift += Chance.Real(0, MostChangeNoise);
        // Can bring the shift below zero; the lane is then changed only after the next piece has
        // begun.
        if (Chance.Happens(LateChance) && Chance.Real(0, 1) > luck)
            shift -= Chance.Real(0, MostChangeNoise);
        return shift;
    }
}
