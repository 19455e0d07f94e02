namespace KAVRO.Pet;

/// <summary>Glides the camera's picture to another crop and back, while the camera itself keeps its pose.</summary>
public sealed class CameraFraming : Component
{
    /// <summary>The share of the remaining way that a frame goes.</summary>
    const float Ease = 0.07f;
    const float Arrived = 0.0005f;

    Camera camera = null!;

    /// <summary>As the camera's <see cref="Camera.Zoom"/> and <see cref="Camera.Shift"/>.</summary>
    public readonly record struct Crop(float Zoom, Vector2 Shift)
    {
        public static readonly Crop Whole = new(1, Vector2.Zero);
    }

    /// <summary>What monsters in the room ask for.</summary>
    public Crop ForToys { get; set; } = Crop.Whole;

    /// <summary>What an open screen asks for; it goes first.</summary>
    public Crop? ForScreen { get; set; }

    protected override void OnWake() => camera = Object.GetOrAdd<Camera>();

    /// <summary>Moves the picture aside, so far that a place is seen at x: -1 is the left edge, 1 the right.</summary>
    public Crop Aside(Vector3 place, float x, float atMost)
    {
        var seen = (camera.ToViewport(place).X * 2 - 1 - camera.Shift.X) / camera.Zoom;
        return new(1, new(Math.Clamp(x - seen, -atMost, atMost), 0));
    }

    protected override void OnFrame()
    {
        var goal = ForScreen ?? ForToys;
        var way = MathF.Abs(goal.Zoom - camera.Zoom) + Vector2.Distance(goal.Shift, camera.Shift);
        camera.Zoom = way < Arrived ? goal.Zoom : float.Lerp(camera.Zoom, goal.Zoom, Ease);
        camera.Shift = way < Arrived ? goal.Shift : Vector2.Lerp(camera.Shift, goal.Shift, Ease);
    }
}
