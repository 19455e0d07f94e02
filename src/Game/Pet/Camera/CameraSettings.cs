namespace KAVRO.Pet;

/// <summary>How the home's camera moves. A room's middle is reached in about a second, a thing in a little more.</summary>
static class CameraSettings
{
    public const float moveBasicSpeed = 6.5f;
    public const float basicSlowDownPercentStart = 20;
    public const float basicSlowDownFrac = 1.25f;
    public const float itemZoomSpeed = 3.4f;
    public const float itemSlowDownPercentStart = 20;
    public const float itemSlowDownFrac = 1.25f;

    // the camera looks straight ahead from this height; lower, and nearer, it never goes by itself
    public const float startGameValueY = 7.28f;
    public const float yMax = 7.28f;
    public const float yMin = 2.5f;
    public const float zMax = -14;
    public const float zMin = -25;
    public const float xAngleMax = 0;
    public const float xAngleMin = 0;

    /// <summary>Furniture stays under the finger that drags the room; in milliseconds a quick drag counts as a swipe.</summary>
    public const float slideMinSpeed = 0.9f;
    public const float slideMaxSpeed = 1.8f;
    public const float swipeSensative = 400;

    /// <summary>The least tilt that sways the picture.</summary>
    public const float accelerationSensative = 0.15f;
    public const float accelerationDeviation = 1;
    public const float accelerationSpeed = 3;
    public const float accelerationAngleConstant = 0.2f;

    public const float leftBorder = -45;
    public const float rightBorder = 71;

    /// <summary>Over the yard the camera draws back, by so much a frame.</summary>
    public const float xDistBegin = 17;
    public const float xDistEnd = 52;
    public const float zDist = -5;
    public const float yardSpeed = 0.15f;
}
