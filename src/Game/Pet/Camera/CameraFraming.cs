namespace KAVRO.Pet;

/// <summary>Glides the camera's picture to another crop and back, while the camera itself keeps its pose.</summary>
public sealed class CameraFraming : Component
{
    /// <summary>Of the spring that pulls the crop to its goal, without ever going past it.</summary>
    const float Pull = 6;
    const float Arrived = 0.0005f;

    /// <summary>Units that a thing at rest may go in a frame.</summary>
    const float Still = 0.002f;

    /// <summary>What open screens ask for, the last first; they go before the toys.</summary>
    readonly List<(object Screen, Func<Crop> Crop)> wishes = [];

    Camera camera;
    Vector3 lastPlace;

    /// <summary>How fast zoom and shift change.</summary>
    Vector3 speed;

    /// <summary>As the camera's <see cref="Camera.Zoom"/> and <see cref="Camera.Shift"/>.</summary>
    public readonly record struct Crop(float Zoom, Vector2 Shift)
    {
        public static readonly Crop Whole = new(1, Vector2.Zero);
    }

    /// <summary>What monsters in the room ask for.</summary>
    public Crop ForToys { get; set; } = Crop.Whole;

    /// <summary>A thing that stands wholly behind a piece of the interface, wherever it goes, so that no part of it peeks out.</summary>
    public (SceneNode Thing, Vector2 Size, UiRect Cover)? Hidden { get; set; }

    protected override void OnWake() => camera = Object.GetOrAdd<Camera>();

    /// <summary>A screen's wish, in place of its last one. It is asked at every frame until the screen ends it.</summary>
    public void Begin(object screen, Func<Crop> crop)
    {
        End(screen);
        wishes.Insert(0, (screen, crop));
    }

    /// <summary>Leaves those of other screens.</summary>
    public void End(object screen) => wishes.RemoveAll(wish => wish.Screen == screen);

    /// <summary>Moves the picture aside, so far that a place is seen at x: -1 is the left edge, 1 the right.</summary>
    public Crop Aside(Vector3 place, float x, float atMost)
    {
        return new(1, new(Math.Clamp(x - Uncropped(place).X, -atMost, atMost), 0));
    }

    /// <summary>Where the whole picture shows a place; 1 is from its middle to its edge.</summary>
    public Vector2 Uncropped(Vector3 place)
    {
        var view = camera.ToViewport(place);
        return (new Vector2(view.X, view.Y) * 2 - Vector2.One - camera.Shift) / camera.Zoom;
    }

    protected override void OnFrame()
    {
        var goal = wishes is [var (_, crop), ..] ? crop() : ForToys;
        if (Hidden is var (thing, size, cover))
            goal = Hide(goal, thing, size, cover);
        var (zoom, shift) = goal;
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

    /// <summary>Moves the picture as little as it takes.</summary>
    Crop Hide(Crop crop, SceneNode thing, Vector2 size, UiRect cover)
    {
        if (cover.Object.GetAbove<UiCanvas>() is not { } canvas)
            return crop;
        // one that passes by is left alone: the picture would swing with it
        var isMoving = Vector3.Distance(thing.Position, lastPlace) > Still;
        lastPlace = thing.Position;
        if (isMoving)
            return crop;
        var foot = Place(thing.Position);
        var half = Place(thing.Position + size.X / 2 * Node.Right).X - foot.X;
        var top = Place(thing.Position + size.Y * Vector3.UnitY).Y;
        // a thing in another room needs no hiding
        if (MathF.Abs(foot.X) - half > 1)
            return crop;
        var min = canvas.ToScreen(cover.ToWorld(new(cover.Min, 0))) / Screen.Size * 2 - Vector2.One;
        var max = canvas.ToScreen(cover.ToWorld(new(cover.Max, 0))) / Screen.Size * 2 - Vector2.One;
        var aside = new Vector2(Inwards(foot.X - half, foot.X + half, min.X, max.X), Inwards(foot.Y, top, min.Y, max.Y));
        return crop with { Shift = crop.Shift + aside };

        Vector2 Place(Vector3 place) => Uncropped(place) * crop.Zoom + crop.Shift;

        static float Inwards(float low, float high, float min, float max) =>
            low < min ? min - low : high > max ? Math.Max(max - high, min - low) : 0;
    }
}
