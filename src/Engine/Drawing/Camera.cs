namespace KAVRO.Engine;

/// <summary>
/// Looks along its node's forward axis. Cameras draw in order; only the first clears the colour. The one
/// whose object is tagged "MainCamera" is the main one.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Degrees from the lower to the upper edge.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Above 0 the camera sees without perspective, this many units up and down from its middle.</summary>
    public float HalfHeight { get; set; }

    /// <summary>Enlarges the picture about its middle, as a crop would.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>Moves the picture after that; 1 is from its middle to its edge.</summary>
    public Vector2 Shift { get; set; }

    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 300;
    public int Order { get; set; }

    /// <summary>A bit for each object layer that it sees.</summary>
    public uint Layers { get; set; } = uint.MaxValue;

    public Colour Sky { get; set; } = Colour.Hex("BFE9FF");

    /// <summary>Meshes take its colour and sprites fade; what it hides wholly isn't drawn.</summary>
    public Haze Haze { get; set; }

    /// <summary>From this layer on no solid thing hides flat ones: a burst that faces the camera would be half in the ground.</summary>
    public SortingLayer? InFrontFrom { get; set; }

    /// <summary>Off draws nothing, and nothing on its canvas can be tapped.</summary>
    public bool Seeing { get; set; } = true;

    public static Camera? Main
    {
        get
        {
            if (main is { Listed: true } && main.Object.Tag == MainTag)
                return main;
            main = null;
            foreach (var camera in Sight.Cameras)
                if (camera.Object.Tag == MainTag)
                    return main = camera;
            return null;
        }
    }

    public const string MainTag = "MainCamera";
    static Camera? main;

    public float Aspect => Screen.Width / (float)Screen.Height;

    /// <summary>Half of what it sees at that depth, to the side and upwards, before zoom and shift.</summary>
    public Vector2 HalfView(float depth)
    {
        var up = HalfHeight > 0 ? HalfHeight : depth * MathF.Tan(FieldOfView * MathF.PI / 360);
        return new(up * Aspect, up);
    }

    /// <summary>(0, 0) is the lower left of the view, (1, 1) the upper right; z is the depth along the view.</summary>
    public Vector3 ToViewport(Vector3 place)
    {
        var seen = Vector3.Transform(place - Node.Position, Quaternion.Inverse(Node.Rotation));
        var half = HalfView(MathF.Abs(seen.Z) < 1e-5f ? 1e-5f : seen.Z);
        var shown = new Vector2(seen.X, seen.Y) / half * Zoom + Shift;
        return new(shown.X / 2 + 0.5f, shown.Y / 2 + 0.5f, seen.Z);
    }

    /// <summary>Pixels of the game's screen, and depth.</summary>
    public Vector3 ToScreen(Vector3 place)
    {
        var view = ToViewport(place);
        return new(view.X * Screen.Width, view.Y * Screen.Height, view.Z);
    }

    /// <summary>The place that lies under a pixel (x, y) at a depth (z) along the view.</summary>
    public Vector3 FromScreen(Vector3 pixel)
    {
        var half = HalfView(pixel.Z);
        var x = (pixel.X / Screen.Width * 2 - 1 - Shift.X) / Zoom * half.X;
        var y = (pixel.Y / Screen.Height * 2 - 1 - Shift.Y) / Zoom * half.Y;
        return Node.Position + Vector3.Transform(new(x, y, pixel.Z), Node.Rotation);
    }

    /// <summary>The line of sight through a pixel.</summary>
    public (Vector3 Origin, Vector3 Direction) Ray(Vector2 pixel)
    {
        if (HalfHeight > 0)
            return (FromScreen(new(pixel, 0)), Node.Forward);
        var origin = Node.Position;
        return (origin, Vector3.Normalize(FromScreen(new(pixel, 1)) - origin));
    }

    // --- for drawing

    /// <summary>Ahead the x and y of the view go from -1 to 1, and so does the depth from near to far.</summary>
    internal Matrix4x4 ToClip
    {
        get
        {
            var turn = Node.Rotation;
            var view = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(turn));
            view.Translation = Vector3.Transform(-Node.Position, Quaternion.Conjugate(turn));
            var half = HalfView(1) / Zoom;
            var depth = Far - Near;
            return view * (HalfHeight > 0
                ? new Matrix4x4(
                    1 / half.X, 0, 0, 0,
                    0, 1 / half.Y, 0, 0,
                    0, 0, 2 / depth, 0,
                    Shift.X, Shift.Y, -(Far + Near) / depth, 1)
                : Perspective(half, Near, Far, Shift));
        }
    }

    /// <param name="half">Half of what is seen one unit away, to the side and upwards.</param>
    internal static Matrix4x4 Perspective(Vector2 half, float near, float far, Vector2 shift = default) => new(
        1 / half.X, 0, 0, 0,
        0, 1 / half.Y, 0, 0,
        shift.X, shift.Y, (far + near) / (far - near), 1,
        0, 0, -2 * far * near / (far - near), 0);

    /// <summary>Whether it would draw that, wherever it stands.</summary>
    internal bool Draws(Renderer thing) =>
        thing.Canvas == null && (Layers >> thing.Object.Layer & 1) != 0 && !IsSwitch;

    /// <summary>It belongs to a canvas and shows nothing of the scene; only the main camera may do both.</summary>
    internal bool IsSwitch
    {
        get
        {
            if (Object.Tag == MainTag)
                return false;
            var canvases = UiCanvas.Shown;
            for (var i = 0; i < canvases.Count; i++)
                if (canvases[i].Camera == this)
                    return true;
            return false;
        }
    }

    protected internal override void OnActive() => Sight.Cameras.Add(this);
    protected internal override void OnInactive() => Sight.Cameras.Remove(this);
}
