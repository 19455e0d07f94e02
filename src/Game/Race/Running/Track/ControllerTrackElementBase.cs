namespace KAVRO.Race.Running;

/// <summary>A piece of the track: the lanes that lead over it, and the stardust on them.</summary>
public abstract class ControllerTrackElementBase : Controller3DBase
{
    public enum TrackLine { None, Left, Right, Middle }

    /// <summary>From the middle of the track to that of an outer lane.</summary>
    public const float LaneWidth = 0.9f;

    readonly record struct TrackLineStardust(TrackLine trackLine, int level, bool isAtStart);

    readonly List<TrackLineStardust> trackLineStardustList = [];
    TOnlineRunTrackElement tOnlineRunTrackElement;
    TrackLine[] trackLines = [];

    /// <summary>-1 for the left lane, 1 for the right one.</summary>
    public static int SideOf(TrackLine trackLine) => trackLine switch
    {
        TrackLine.Left => -1,
        TrackLine.Right => 1,
        _ => 0,
    };

    /// <summary>The lane next to one, towards the left or the right; the outermost stays.</summary>
    public static TrackLine Beside(TrackLine trackLine, TrackLine direction) =>
        SideOf(trackLine) == -SideOf(direction) ? TrackLine.Middle : direction;

    protected override void EnableInherit()
    {
        trackLines = [];
        trackLineStardustList.Clear();
    }

    public TOnlineRunTrackElement GetTCompetitionRunnerTrackElement() => tOnlineRunTrackElement;
    public void SetTCompetitionRunnerTrackElement(TOnlineRunTrackElement value) => tOnlineRunTrackElement = value;

    public TrackLine[] GetTrackLines() => trackLines;
    public void SetTrackLines(TrackLine[] value) => trackLines = value;
    public bool IfHasTrackLine(TrackLine trackLine) => Array.IndexOf(trackLines, trackLine) >= 0;

    public void SetStardust(TrackLine trackLine, int level, bool isAtStart) =>
        trackLineStardustList.Add(new(trackLine, level, isAtStart));

    /// <summary>0 where there is none. Only bridges have any on their end part.</summary>
    public int GetStardustLevel(TrackLine trackLine, bool isAtStart)
    {
        foreach (var stardust in trackLineStardustList)
            if (stardust.trackLine == trackLine && stardust.isAtStart == isAtStart)
                return stardust.level;
        return 0;
    }
}

public sealed class ControllerBridgeLarge : ControllerTrackElementBase;
public sealed class ControllerGroundEnd : ControllerTrackElementBase;
public sealed class ControllerGroundMiddle1 : ControllerTrackElementBase;
public sealed class ControllerGroundMiddle2 : ControllerTrackElementBase;
public sealed class ControllerGroundStart : ControllerTrackElementBase;
