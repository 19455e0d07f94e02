/*
 * Shifts and turns the camera while the device is tilted, as an offset from a rest pose stored at
 * the first tilt. AccelerationRestore brings that pose back; slides, zooms by hand and room
 * changes call it first, so they start from there.
 */
using KAVRO.Pet.CameraTask;

namespace KAVRO.Pet;

// the picture sways with a device that is tilted
partial class ControllerCamera
{
    const float SwayReach = 3;

    bool accelerationActivated;
    Vector3 accelerationDefaultPosition;
    Quaternion accelerationDefaultRotation;

    public bool IfAccelerationActivated() => accelerationActivated;

    public void AccelerationRestore()
    {
        // Without a sway under way the stored pose is stale, and would throw the camera back.
        if (!accelerationActivated)
            return;
        accelerationActivated = false;
        Node.Position = accelerationDefaultPosition;
        Node.Rotation = accelerationDefaultRotation;
    }

    /// <summary>The rest pose is taken at the first tilt: one taken earlier would undo every slide since.</summary>
    void UpdateAcceleration()
    {
        if (MathF.Abs(Input.Tilt) <= CameraSettings.accelerationSensative || !zoomingScript.IfEnable() || !slidingScript.IfEnable()
            || GetTask() is CustomizationMoveToItem task && !task.IfFinished())
            return;
        if (!accelerationActivated)
        {
            accelerationActivated = true;
            accelerationDefaultPosition = Node.Position;
            accelerationDefaultRotation = Node.Rotation;
        }
        var side = MathF.Sign(Input.Tilt);
        // Only the tilted side is limited: at +3 a tilt to plus stops, while one to minus gives -3
        // and moves on.
        if ((Node.Position.X - accelerationDefaultPosition.X) * side >= SwayReach)
            return;
        Node.Position += new Vector3(side * CameraSettings.accelerationDeviation * Clock.Delta * CameraSettings.accelerationSpeed, 0, 0);
        var away = Node.Position - accelerationDefaultPosition;
        Node.Rotation = Turn.Look(new(-away.X * CameraSettings.accelerationAngleConstant, -away.Y, 5));
    }
}
