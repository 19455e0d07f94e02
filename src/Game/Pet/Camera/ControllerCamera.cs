namespace KAVRO.Pet;

/// <summary>Moves the home's camera.</summary>
public sealed class ControllerCamera : TaskController
{
    float leftBorder, rightBorder;

    protected override void OnWake() => ObjectReferences.mainCameraController = this;

    public void SetDefaultBorders() => SetBorders(-45, 71);
    public void SetBorders(float left, float right) => (leftBorder, rightBorder) = (left, right);
}
