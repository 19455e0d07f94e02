namespace KAVRO.Pet;

/// <summary>How the home's camera moves. A room's middle is reached in about a second, a thing in a little more.</summary>
static class CameraSettings
{
    public const float moveBasicSpeed = 6.5f, basicSlowDownPercentStart = 20, basicSlowDownFrac = 1.25f;
    public const float itemZoomSpeed = 3.4f, itemSlowDownPercentStart = 20, itemSlowDownFrac = 1.25f;

    // the camera looks straight ahead from this height; lower, and nearer, it never goes by itself
    public const float startGameValueY = 7.28f, yMax = 7.28f, yMin = 2.5f, zMax = -14, zMin = -25, xAngleMax = 0, xAngleMin = 0;

    /// <summary>Furniture stays under the finger that drags the room; in milliseconds a quick drag counts as a swipe.</summary>
    public const float slideMinSpeed = 0.9f, slideMaxSpeed = 1.8f, swipeSensative = 400;

    /// <summary>The least tilt that sways the picture.</summary>
    public const float accelerationSensative = 0.15f;
    public const float accelerationDeviation = 1;
    public const float accelerationSpeed = 3;
    public const float accelerationAngleConstant = 0.2f;

    public const float leftBorder = -45, rightBorder = 71;

    /// <summary>Over the yard the camera draws back, by so much a frame.</summary>
    public const float xDistBegin = 17, xDistEnd = 52, zDist = -5, yardSpeed = 0.15f;
}
