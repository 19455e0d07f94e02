/*
 * Lays the track piece by piece ahead of the player and clears it away behind him. CreateTrack
 * draws a kind for each piece, CreateTrackElement places it and settles its lanes, and only then
 * are stardust and crates put on it, since both need those lanes. Once the full length is reached,
 * CloseTrack adds the end and sets the two marks that the finish waits for. The lists run from the
 * oldest piece to the newest, and both the clearing and the questions about what lies where rely
 * on that order.
 */
using static KAVRO.Race.Running.ControllerTrackElementBase;
using static KAVRO.Race.Running.TOnlineRunTrackElement;

namespace KAVRO.Race.Running;

// builds the track ahead of the player, and answers what lies where
partial class GameEngine
{
    /// <summary>When less than the first lies ahead of the player, the track is built up to the second.</summary>
    const float LeastAhead = 112.87f;
    const float MostAhead = 162.87f;
    const float KeptBehind = 10;
    const int MostElementsAtOnce = 120;
    const float FirstElementZ = 3.15f;
    /// <summary>
    /// Further than any runner gets, so that the checks for the finish turn everybody away until
    /// CloseTrack sets the real marks.
    /// </summary>
    const float NotYetKnown = 999999;

    /// <summary>So many pieces at the start carry nothing.</summary>
    const int ClearElements = 3;
    const float MediumBridgeAside = 0.5f;
    const float SmallBridgeAside = 0.72f;

    // chances, in percent
    const int KindChance = 10;
    const int IslandAtBridgeChance = 70;
    const int IslandAtGroundChance = 30;
    const int StardustChance = 60;
    const int NoBoxChance = 40;

    const int StardustSprites = 4;
    const float StardustPitch = 0.75f;
    const float StardustEndPartZ = 3.5f;
    const float BoxZ = 1.3f;
    const float BoxSpacing = 8;

    static readonly Vector3 stardustPlace = new(0, 0.02f, 0.65f);
    /// <summary>
    /// From left to right. CreateTrackElement cuts the two lanes of a medium bridge out of this
    /// order.
    /// </summary>
    static readonly TrackLine[] allLines = [TrackLine.Left, TrackLine.Middle, TrackLine.Right];

    // each of these has its chance in turn
    static readonly TOnlineRunTrackElement[] afterGap = [BridgeLarge, BridgeMedium, BridgeSmall];
    static readonly TOnlineRunTrackElement[] afterGround = [GroundEnd, BridgeLarge, BridgeMedium, BridgeSmall];

    // the oldest first
    readonly List<ControllerTrackElementBase> createTrackElementsList = [];
    readonly List<ControllerObstacle> createTrackObstaclesList = [];
    readonly List<ControllerStardust> createTrackControllerStardustList = [];
    readonly List<ControllerTrackElementBase> createTrackDecorationstList = [];

    ManagerCompetitionRunnerTrackCreate managerCompetitionRunnerTrackCreate;
    ManagerCompetitionRunnerStardust managerCompetitionRunnerStardust;
    ManagerCompetitionRunnerObstacle managerCompetitionRunnerObstacle;
    float createTrackMaxLength;
    /// <summary>
    /// The lengths of all pieces laid so far, added up. It doesn't shrink when old pieces are
    /// removed, so it also gives the place of the next one.
    /// </summary>
    float createTrackCurrentLength;
    /// <summary>
    /// CreateTrack doesn't look at this itself. It must not be called once this is set, or it would
    /// build a second end.
    /// </summary>
    bool createTrackCompleted;
    TOnlineRunTrackElement createTrackPrevElement;

    /// <summary>That of the last narrow bridge.</summary>
    TrackLine createTrackBridgeSide;
    int trackElementSid;
    float trackEndZ = NotYetKnown;
    float trackEndPlayersRotationStartZ = NotYetKnown;

    static float Z(Component thing) => thing.Node.LocalPosition.Z;

    // --- building

    void CreateTrack()
    {
        // a crate goes with its piece: one that stayed would be taken for a crate on the piece's next place
        RemoveBehind(createTrackObstaclesList, fromOrigin: BoxZ);
        RemoveBehind(createTrackElementsList);
        RemoveBehind(createTrackControllerStardustList);
        RemoveBehind(createTrackDecorationstList);

        // Measured from the player alone; the rivals don't make the track grow. Near the end the
        // full length is the limit, which the last piece may overshoot.
        var goal = Math.Min(Z(playerGamer) + MostAhead, createTrackMaxLength);
        for (var count = 0; createTrackCurrentLength < goal; count++)
        {
            if (count == MostElementsAtOnce)
            {
                Log.Warning("Circle Protector Break.");
                break;
            }
            // Drawn before the piece is counted. The second piece is plain ground whatever was
            // drawn.
            var kind = DrawNextKind();
            trackElementSid++;
            var element = CreateTrackElement(trackElementSid == 2 ? GroundMiddle1 : kind);
            if (trackElementSid <= ClearElements)
                continue;
            CreateStardust(element);
            CreateObstacle(element);
        }
        if (createTrackCurrentLength >= createTrackMaxLength)
            CloseTrack();
    }

    void RemoveBehind<T>(List<T> things, float fromOrigin = 0) where T : ControllerBase
    {
        // Stops at the first thing that is still near enough, so whatever is listed after it waits
        // for a later call. With the player at 50, a piece at 39.9 goes, and so does its crate at
        // 41.2, because BoxZ is taken off first.
        var count = 0;
        while (count < things.Count && Z(things[count]) - fromOrigin + KeptBehind < Z(playerGamer))
            things[count++].Destroy();
        things.RemoveRange(0, count);
    }

    /// <summary>
    /// A bridge or a GroundEnd leads to another bridge or to a new GroundStart. Plain ground can
    /// also end or go on.
    /// </summary>
    TOnlineRunTrackElement DrawNextKind() => createTrackPrevElement switch
    {
        None => GroundStart,
        BridgeLarge or BridgeMedium or BridgeSmall or GroundEnd => DrawKind(afterGap, GroundStart),
        GroundMiddle1 or GroundMiddle2 or GroundStart => DrawKind(afterGround, GroundMiddle1),
        _ => GroundMiddle1,
    };

    /// <summary>
    /// Each kind is tried only if those before it failed, so the order matters. After ground the
    /// chances are 10, 9, 8.1 and about 7.3 percent, which leaves about 65.6 for plain ground.
    /// </summary>
    static TOnlineRunTrackElement DrawKind(TOnlineRunTrackElement[] kinds, TOnlineRunTrackElement otherwise) =>
        kinds.FirstOrDefault(_ => Chance.Happens(KindChance), otherwise);

    void CloseTrack()
    {
        // The finish lies at the start of a GroundStart. If the track already ends with one, it is
        // used; otherwise one is added. The pieces made here get no stardust and no crates.
        trackEndZ = Z(createTrackPrevElement == GroundStart ? createTrackElementsList[^1] : CreateTrackElement(GroundStart));
        // Runners turn round where this last piece begins, one GroundStart behind the finish.
        trackEndPlayersRotationStartZ = Z(CreateTrackElement(GroundEnd));
        createTrackCompleted = true;
        World.Add(new SceneNode("Finish", 0, 0, trackEndZ) { RaceGates.Finish() });
    }

    ControllerTrackElementBase CreateTrackElement(TOnlineRunTrackElement trackElement)
    {
        var x = 0f;
        var lines = allLines;
        if (trackElement == BridgeMedium)
        {
            // Neighbouring narrow bridges must share a lane, or nobody could get across. After a
            // small bridge on the left this one has to keep to the left. After one in the middle
            // either side will do, because a medium bridge has the middle lane too.
            if (createTrackPrevElement != BridgeSmall || createTrackBridgeSide == TrackLine.Middle)
                createTrackBridgeSide = Chance.Happens(50) ? TrackLine.Left : TrackLine.Right;
            x = SideOf(createTrackBridgeSide) * MediumBridgeAside;
            lines = createTrackBridgeSide == TrackLine.Left ? allLines[..2] : allLines[1..];
        }
        else if (trackElement == BridgeSmall)
        {
            // After another narrow bridge the side is kept, for the same reason: both kinds have
            // the lane of that side.
            if (createTrackPrevElement is not (BridgeSmall or BridgeMedium))
                createTrackBridgeSide = Chance.Int(100) switch
                {
                    < 33 => TrackLine.Left,
                    < 66 => TrackLine.Right,
                    _ => TrackLine.Middle,
                };
            x = SideOf(createTrackBridgeSide) * SmallBridgeAside;
            lines = [createTrackBridgeSide];
        }

        var place = new Vector3(x, 0, createTrackCurrentLength + FirstElementZ);
        var element = managerCompetitionRunnerTrackCreate.CreateTrackElement(trackElement, place)
            ?? throw new ArgumentException($"{trackElement} is no piece of the track");
        element.SetTrackLines(lines);
        (element as ControllerBridgeNarrow)?.ShowLaneEnds(createTrackElementsList[^1].GetTrackLines());
        // Not earlier: the line that shows the lane ends takes the last in the list for the piece
        // before this one.
        createTrackElementsList.Add(element);
        createTrackCurrentLength += ManagerCompetitionRunnerTrackCreate.GetTrackElementLength(trackElement);
        createTrackPrevElement = trackElement;

        if (Chance.Happens(IfTrackElementIsBridge(element) ? IslandAtBridgeChance : IslandAtGroundChance)
            && managerCompetitionRunnerTrackCreate.CreateTrackDecoration(element) is { } island)
            createTrackDecorationstList.Add(island);
        return element;
    }

    void CreateStardust(ControllerTrackElementBase trackElement)
    {
        foreach (var line in trackElement.GetTrackLines())
        {
            // Each part of a lane is drawn by itself, so a bridge lane can have stardust at its
            // start, its end, both or neither.
            TryPart(line, isAtStart: true);
            if (IfTrackElementIsBridge(trackElement))
                TryPart(line, isAtStart: false);
        }

        void TryPart(TrackLine line, bool isAtStart)
        {
            if (!Chance.Happens(StardustChance))
                return;
            // The upper bound is left out of the draw, hence the 1 on top: from 1 to 2 on Run1,
            // from 1 to 3 otherwise.
            var stardustLevel = Chance.Int(1, Numbers.BestStardust(tOnline) + 1);
            // This is what counts for speed and for the rivals' plans. The sprites below only show
            // it.
            trackElement.SetStardust(line, stardustLevel, isAtStart);
            var z = Z(trackElement) + (isAtStart ? 0 : StardustEndPartZ);
            CreateStardustView(stardustPlace + new Vector3(SideOf(line) * LaneWidth, 0, z), stardustLevel);
        }
    }

    void CreateStardustView(Vector3 position, int stardustLevel)
    {
        // The sprites lie 0, 0.75, 1.5 and 2.25 behind the first place.
        for (var i = 0; i < StardustSprites; i++)
        {
            var place = position + Vector3.UnitZ * i * StardustPitch;
            var stardust = managerCompetitionRunnerStardust.CreateControllerStardust(place);
            stardust.SetLevel(stardustLevel);
            createTrackControllerStardustList.Add(stardust);
        }
    }

    /// <summary>One lane always stays free.</summary>
    void CreateObstacle(ControllerTrackElementBase trackElement)
    {
        // The count also makes sure that there is a piece before this one to look at.
        if (createTrackElementsList.Count < ClearElements || IfTrackElementIsBridge(trackElement))
            return;
        // The new piece is already in the list, so the one before it is second from the end.
        var before = createTrackElementsList[^2].GetTCompetitionRunnerTrackElement();
        if (before == BridgeSmall || createTrackObstaclesList is [_, .., var last] && Z(trackElement) - BoxSpacing < Z(last))
            return;

        List<TrackLine> free = [.. trackElement.GetTrackLines()];
        // After a medium bridge, which has two lanes, one crate at most, so that one of them stays
        // open. Otherwise there are two tries on three lanes, each left out 40 times in 100: no
        // crate in 16 percent, one in 48, two in 36.
        for (var slots = before == BridgeMedium ? 1 : free.Count - 1; slots > 0; slots--)
        {
            if (Chance.Happens(NoBoxChance))
                continue;
            var line = Chance.Of(free);
            // Taken out, so that the second crate can't land in the same lane.
            free.Remove(line);
            var place = new Vector3(SideOf(line), 0, Z(trackElement) + BoxZ);
            var box = Chance.Happens(50)
                ? managerCompetitionRunnerObstacle.CreateControllerWoodenBox1(place)
                : managerCompetitionRunnerObstacle.CreateControllerWoodenBox2(place);
            box.SetYaw(Chance.Happens(50) ? 180 : 0);
            // GetObstacle finds a crate by its piece and its lane, not by its place, so both have
            // to be set.
            box.SetTrackElement(trackElement);
            box.SetTrackLine(line);
            createTrackObstaclesList.Add(box);
        }
    }

    // --- what lies where

    public static bool IfTrackElementIsBridge(ControllerTrackElementBase trackElement) =>
        trackElement.GetTCompetitionRunnerTrackElement() is BridgeLarge or BridgeMedium or BridgeSmall;

    /// <summary>Nobody is ever on the newest one, whose end isn't known.</summary>
    public ControllerTrackElementBase? GetTrackElementCurrent(ControllerCompetitionRunnerPlayer player)
    {
        var z = Z(player) + TrackPieces.Lead;
        // A piece reaches up to where the next begins. With pieces at 3, 8 and 13, a z of 9 is on
        // the second, while 2 and 13 are on none.
        for (var i = 0; i + 1 < createTrackElementsList.Count; i++)
            if (z < Z(createTrackElementsList[i + 1]))
                return z >= Z(createTrackElementsList[i]) ? createTrackElementsList[i] : null;
        return null;
    }

    /// <summary>Beginning with the one that the runner is on.</summary>
    public List<ControllerTrackElementBase> GetTrackElementsNext(ControllerCompetitionRunnerPlayer player, int getCount) =>
        GetTrackElementCurrent(player) is { } current
            ? [.. createTrackElementsList.Skip(createTrackElementsList.IndexOf(current)).Take(getCount)]
            : [];

    public ControllerObstacle? GetObstacle(ControllerTrackElementBase trackElement, TrackLine trackLine) =>
        createTrackObstaclesList.Find(box => box.GetTrackElement() == trackElement && box.GetTrackLine() == trackLine);

    /// <summary>
    /// Relies on the crates lying in order of Z. Gives fewer than asked for when no more have been
    /// built.
    /// </summary>
    public List<ControllerObstacle> GetObstacleNext(ControllerCompetitionRunnerPlayer player, int getCount) =>
        [.. createTrackObstaclesList.SkipWhile(box => Z(box) <= Z(player)).Take(getCount)];
}
