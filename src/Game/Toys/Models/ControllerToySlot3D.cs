namespace KAVRO.Toys;

/// <summary>The mark on the floor of the stage on which a toy stands.</summary>
public sealed class ControllerToySlot3D : Controller3DBase
{
    public enum State { Enemy, Friend, Selected }

    [Set] SpriteRenderer stateIcon;
    State state;

    /// <summary>Upright, like any sprite: whoever places it lays it down.</summary>
    public static ControllerToySlot3D Build()
    {
        var slot = new ControllerToySlot3D();
        _ = new SceneNode("ToySlot3D") { slot, (slot.stateIcon = new(ToyMarkers.Slot)) };
        return slot;
    }

    protected override void EnableInherit() => SetState(State.Enemy);

    public State GetState() => state;

    public void SetState(State value)
    {
        state = value;
        var colour = value switch
        {
            State.Enemy => "848484",
            State.Friend => "CDCDCD",
            _ => "91FF70",
        };
        stateIcon.Colour = Colour.Hex(colour).WithAlpha(stateIcon.Colour.A);
    }
}
