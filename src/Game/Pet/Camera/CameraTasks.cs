namespace KAVRO.Pet.CameraTask;

using Task = ControllerTask.Task;

/// <summary>
/// The law by which all camera tasks move: fast at first, then ever slower from a certain part of the way on, and a
/// steady pace at the end.
/// </summary>
/// <param name="itemSlowDownPercentStart">Percent of the way after which it slows down.</param>
/// <param name="itemSlowDownFrac">Divides the pace from then on.</param>
public abstract class Movement(Vector3 position, float speed, float itemSlowDownPercentStart, float itemSlowDownFrac, float moveToAccuracy) : Task
{
    const float Pace = 8;

    protected Vector3 endMarkerPosition = position;
    protected float distCovered;
    protected float journeyLength;
    protected double lastTime;
    bool isMooving = true;
    Vector3 startMarkerPosition;
    Quaternion startMarkerRotation;

    /// <summary>The first step fixes where the journey starts and how long it is.</summary>
    protected bool IfBegun => lastTime != 0;

    public override bool IfFinished(TaskController controller) => !isMooving;

    public override void Update(TaskController controller)
    {
        var camera = controller.Node;
        if (!IfBegun)
        {
            lastTime = Clock.Now;
            startMarkerPosition = camera.Position;
            startMarkerRotation = camera.Rotation;
            journeyLength = Vector3.Distance(startMarkerPosition, endMarkerPosition);
            Begin();
        }
        distCovered += (float)(Clock.Now - lastTime) * PaceAt(distCovered * 100 / journeyLength) * speed;
        lastTime = Clock.Now;
        if (Vector3.DistanceSquared(camera.Position, endMarkerPosition) < moveToAccuracy * moveToAccuracy)
        {
            camera.Position = endMarkerPosition;
            isMooving = false;
            Turn(camera, startMarkerRotation, 1);
            return;
        }
        var t = Math.Clamp(distCovered / journeyLength, 0, 1);
        camera.Position = Vector3.Lerp(startMarkerPosition, endMarkerPosition, t);
        Turn(camera, startMarkerRotation, t);
    }

    protected virtual void Begin() { }

    /// <summary>The turn that belongs to that part of the way.</summary>
    protected abstract void Turn(SceneNode camera, Quaternion start, float t);

    float PaceAt(float percent) => percent <= itemSlowDownPercentStart ? Pace
        : (Pace - Math.Min((percent - itemSlowDownPercentStart) * 100 / (100 - itemSlowDownPercentStart), 60) / 100 * Pace) / itemSlowDownFrac;
}

/// <summary>To a place, and to a turn; a turn of all zero keeps the present one.</summary>
public class MoveToPosition(Vector3 position, Quaternion rotation, float speed, float itemSlowDownPercentStart, float itemSlowDownFrac, float moveToAccuracy)
    : Movement(position, speed, itemSlowDownPercentStart, itemSlowDownFrac, moveToAccuracy)
{
    bool forceToFinishedState;

    /// <summary>Jumps to the end at the next step.</summary>
    public void ForceToFinishedState()
    {
        forceToFinishedState = true;
        distCovered = journeyLength;
    }

    protected override void Begin()
    {
        if (forceToFinishedState)
            distCovered = journeyLength;
    }

    protected override void Turn(SceneNode camera, Quaternion start, float t)
    {
        if (rotation != default)
            camera.Rotation = t < 1 ? Quaternion.Lerp(start, rotation, t) : rotation;
    }

    public override bool Break(TaskController controller, Task task) => task is MoveOutOfItem;
}

/// <summary>Onto a thing in the rooms.</summary>
public sealed class MoveToItem(Vector3 position, Quaternion rotation, int itemId, float speed, float itemSlowDownPercentStart, float itemSlowDownFrac, ItemType type)
    : MoveToPosition(position, rotation, speed, itemSlowDownPercentStart, itemSlowDownFrac, 0.1f)
{
    public int GetItemId() => itemId;
    public ItemType GetItemType() => type;

    public override bool Break(TaskController controller, Task task) =>
        task is MoveOutOfItem || task is MoveToItem other && other.GetItemId() != itemId;
}

/// <summary>Back from a thing to the room's rest point.</summary>
public sealed class MoveOutOfItem(Vector3 position, Quaternion rotation, float speed, float itemSlowDownPercentStart, float itemSlowDownFrac)
    : MoveToPosition(position, rotation, speed, itemSlowDownPercentStart, itemSlowDownFrac, 0.1f)
{
    public override bool Break(TaskController controller, Task task) => task is MoveToPosition or RoomChange;
}

/// <summary>Into or out of the view in which something gets a new look; a turn of all zero keeps the present one.</summary>
public sealed class CustomizationMoveToItem(Vector3 position, Quaternion rotation, float speed, float itemSlowDownPercentStart, float itemSlowDownFrac)
    : Movement(position, speed, itemSlowDownPercentStart, itemSlowDownFrac, 0.1f)
{
    protected override void Turn(SceneNode camera, Quaternion start, float t)
    {
        if (rotation != default)
            camera.Rotation = Quaternion.Lerp(start, rotation, t);
    }

    public override bool Break(TaskController controller, Task task) => task is CustomizationMoveToItem;
}

/// <summary>Along the home to another room.</summary>
/// <param name="onRoomChanged">Told once, as soon as the room is reached to within a unit.</param>
/// <param name="isSwiping">Begun by a swipe.</param>
public sealed class RoomChange(float moveToX, float speed, float xExtraDist, Action<Vector3, float>? onRoomChanged, bool isSwiping,
    float itemSlowDownPercentStart, float itemSlowDownFrac, float moveToAccuracy)
    : Movement(new(moveToX, 0, 0), speed, itemSlowDownPercentStart, itemSlowDownFrac, moveToAccuracy)
{
    bool isNormalizeCombine;
    Vector3 normalizePosition;
    Quaternion normalizeRotation;

    /// <summary>Also comes back from a thing on the way: to that height, depth and turn.</summary>
    public void NormalizeCombine(Vector3 position, Quaternion rotation) =>
        (isNormalizeCombine, normalizePosition, normalizeRotation) = (true, position, rotation);

    public bool IfNormalizeCombine() => isNormalizeCombine;
    public bool IfSwiping() => isSwiping;
    public float GetMoveToX() => moveToX;

    // the goal keeps in step with the zoom

    public void ForceZChange(float prevZ, float currZ) => ForceZChange(endMarkerPosition.Z + currZ - prevZ);

    public void ForceZChange(float z)
    {
        if (!isNormalizeCombine)
            endMarkerPosition.Z = z;
    }

    public void ForceYChange(float y)
    {
        if (!isNormalizeCombine)
            endMarkerPosition.Y = y;
    }

    public override void Update(TaskController controller)
    {
        if (!IfBegun)
        {
            var from = isNormalizeCombine ? normalizePosition : controller.Node.Position;
            endMarkerPosition = new(moveToX, from.Y, from.Z);
        }
        base.Update(controller);
        // a camera that lagged behind the zoom would stay too far away, should the next change cut this one short
        if (!isNormalizeCombine)
            controller.Node.Position = controller.Node.Position with { Z = endMarkerPosition.Z };
        if (onRoomChanged == null || Vector3.DistanceSquared(controller.Node.Position, endMarkerPosition) >= 1)
            return;
        var tell = onRoomChanged;
        onRoomChanged = null;
        tell(endMarkerPosition, xExtraDist);
    }

    protected override void Turn(SceneNode camera, Quaternion start, float t)
    {
        if (isNormalizeCombine)
            camera.Rotation = Quaternion.Lerp(start, normalizeRotation, t);
    }

    public override bool Break(TaskController controller, Task task) => task is RoomChange;
}
