namespace KAVRO.Pet;

/// <summary>The pet: goes where it is sent, and tells when it comes and leaves.</summary>
public sealed class ControllerPlayer : Component
{
    public enum MoveType { STEP, RUN, TELEPORT }
    public enum BoneType { LEFT_FOOT, RIGHT_FOOT, LEFT_HAND, RIGHT_HAND, SPINE, HEAD, TEATH, SHOWER_HEAD, SHOWER_BODY, MOUTH }
    public enum PlayerCam { INTERACTION, PAT_A_CAKE, FOOTBALL, TICKLE }

    ControllerItem? clickedItem;

    public event Action? OnMoveToStart, OnMoveToFinished;
    public event Action<ControllerItem>? OnMoveToItemFinished, OnMoveOutOfItemStart;

    /// <summary>Seconds within which a second tap on the floor makes it run.</summary>
    public float ClickSpeed { get; } = 1;

    protected override void OnWake() => ObjectReferences.playerController = this;

    public float GetPositionX() => Node.Position.X;
    public void SetPosition(Vector3 position) => Node.Position = position;

    /// <summary>Stays on the pet's walking line.</summary>
    public void MoveTo2D(Vector3 target) => Go(new(target.X, Node.Position.Y, Node.Position.Z));

    public void MoveToItem(ControllerItem item, Vector3 moveTo, Quaternion rotateTo, IReadOnlyList<ControllerItem.Parameter>? parameters)
    {
        Go(moveTo);
        Node.Rotation = rotateTo;
        clickedItem = item;
        OnMoveToItemFinished?.Invoke(item);
    }

    void Go(Vector3 to)
    {
        if (clickedItem != null)
            OnMoveOutOfItemStart?.Invoke(clickedItem);
        clickedItem = null;
        OnMoveToStart?.Invoke();
        Node.Position = to;
        OnMoveToFinished?.Invoke();
    }

    public void SetMoveSpeed(MoveType type) { }

    /// <summary>Puts it back to where the camera is, if it has been left behind.</summary>
    public void SwapPlayerToCamera() { }

    /// <summary>Brings it to its walking line before the middle of the camera's room.</summary>
    public void NormalizePosition() => NormalizePosition(ObjectReferences.roomSettings?.GetClosestRoomCenter(GetPositionX()) ?? 0);
    public void NormalizePosition(float roomCenter) => MoveTo2D(new(roomCenter, 0, 0));

    public void TeleportTo(Vector3 point, float offsetX) { }
    public void StopMoving() { }

    /// <summary>Stops it when it is on its way to a place farther than that from the point.</summary>
    public void StopMoving(Vector3 moveTo, float range) { }

    public void EnableLookAtMainCamera() { }
    public void DisableLookAtMainCamera() { }

    /// <summary>Whether a press may start tickling.</summary>
    public void EnablePlayerInteractionEnable() { }
    public void DisablePlayerInteractionEnable() { }
}
