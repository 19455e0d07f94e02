namespace KAVRO.Race.Running;

/// <summary>A bridge on which not all lanes go on. Barriers show from afar which ones end.</summary>
public abstract class ControllerBridgeNarrow : ControllerTrackElementBase
{
    static readonly Machine machine = Machine.Once("Barrier", "Knock", RaceGates.Knock);

    /// <summary>From left to right.</summary>
    readonly Animator[] barriers = [new(machine), new(machine), new(machine)];

    public static T Build<T>(Prop look) where T : ControllerBridgeNarrow, new()
    {
        var bridge = new T();
        var root = new SceneNode(look.Mesh.Name) { bridge, look.Renderer() };
        foreach (var barrier in bridge.barriers)
            root.Add(new SceneNode("Barrier") { barrier, RaceGates.Barrier.Node("Board") });
        return bridge;
    }

    /// <summary>Bars those of the lanes leading here that it doesn't have.</summary>
    public void ShowLaneEnds(TrackLine[] arriving)
    {
        foreach (var barrier in barriers)
            barrier.Object.Active = false;
        foreach (var line in arriving.Except(GetTrackLines()))
        {
            var barrier = BarrierOf(line);
            barrier.Node.LocalPosition = new(SideOf(line) * LaneWidth - Node.LocalPosition.X, 0, -TrackPieces.Lead - 0.06f);
            barrier.Object.Active = true;
        }
    }

    public void KnockBarrier(TrackLine line)
    {
        if (BarrierOf(line) is { Object.Active: true } barrier && barrier.InState("Idle"))
            barrier.Trigger("Knock");
    }

    Animator BarrierOf(TrackLine line) => barriers[SideOf(line) + 1];
}

public sealed class ControllerBridgeMedium : ControllerBridgeNarrow;
public sealed class ControllerBridgeSmall : ControllerBridgeNarrow;
