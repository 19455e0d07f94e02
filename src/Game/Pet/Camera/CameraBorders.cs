namespace KAVRO.Pet;

/// <summary>Keeps the camera inside the home. The lower it is, the farther it may go.</summary>
public sealed class CameraBorders : Component
{
    const float xreducePerYPoint = 0.3f;

    float leftBorder = -17.4f;
    float rightBorder = 63.6f;

    public void SetLeftBorder(float value) => leftBorder = value;
    public void SetRightBorder(float value) => rightBorder = value;

    protected override void OnLate()
    {
        var place = Node.Position;
        var further = xreducePerYPoint * (CameraSettings.yMax - place.Y);
        Node.Position = place with { X = Math.Clamp(place.X, leftBorder - further, rightBorder + further) };
    }
}
