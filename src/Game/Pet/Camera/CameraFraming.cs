namespace KAVRO.Pet;

/// <summary>Glides the camera's picture to another crop and back, while the camera itself keeps its pose.</summary>
public sealed class CameraFraming : Component
{
    /// <summary>Of the spring that pulls the crop to its goal, without ever going past it.</summary>
    const float Pull = 6;
    const float Arrived = 0.0005f;

    Camera camera = null!;

    /// <summary>How fast zoom and shift change.</summary>
    Vector3 speed;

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
        var (zoom, shift) = ForScreen ?? ForToys;
        var way = new Vector3(zoom - camera.Zoom, shift.X - camera.Shift.X, shift.Y - camera.Shift.Y);
        speed += (way * Pull - 2 * speed) * (Pull * Clock.Delta);
        if (way.Length() < Arrived && speed.Length() < Arrived)
        {
            camera.Zoom = zoom;
            camera.Shift = shift;
            speed = Vector3.Zero;
            return;
        }
        camera.Zoom += speed.X * Clock.Delta;
        camera.Shift += new Vector2(speed.Y, speed.Z) * Clock.Delta;
    }
}
