namespace KAVRO.Engine;

/// <summary>
/// Takes pictures of models: icons of furniture, hats, toys. The window takes them at leisure; then they are
/// kept like all that is made. Runs without a window have none.
/// </summary>
public static class Photographer
{
    static readonly List<Photo> waiting = [];

    /// <summary>A sprite that shows a sleeping tree, on nothing.</summary>
    /// <param name="name">Names it in the cache: the same model, materials and shot have the same name.</param>
    /// <param name="model">Builds what is shown.</param>
    /// <param name="shot">If not given, the whole model from the front, a little to the right and above.</param>
    public static Sprite Sprite(string name, Func<SceneNode> model, float width = 200, float height = 200, Shot? shot = null)
    {
        shot ??= new();
        var size = new Vector2(width, height);
        return new(name, new Photo(name, size, model, shot), size) { Pivot = shot.Pivot };
    }

    internal static void Add(Photo photo)
    {
        lock (waiting)
            waiting.Add(photo);
    }

    /// <summary>The most urgent one whose model is made; else none, and whether any still waits for that.</summary>
    internal static Photo? Next(out bool more)
    {
        lock (waiting)
        {
            Photo? next = null;
            foreach (var photo in waiting.ToArray())
                try
                {
                    if ((next == null || photo.Urgency < next.Urgency) && photo.ModelMade)
                        next = photo;
                }
                catch (Exception e)
                {
                    waiting.Remove(photo);
                    photo.GiveUp(e);
                }
            if (next != null)
                waiting.Remove(next);
            more = waiting.Count > 0;
            return next;
        }
    }
}

/// <summary>A picture that needs the window to be made.</summary>
sealed class Photo(string name, Vector2 size, Func<SceneNode> model, Shot shot)
    : Picture(name, (int)(size.X * shot.Fineness), (int)(size.Y * shot.Fineness),
        () => throw new InvalidOperationException($"{name} is a photograph: only a window can take it"))
{
    /// <summary>The depth at which a lens begins to see.</summary>
    const float Nearest = 1;

    readonly Vector2 size = size;
    readonly List<Made> parts = [];
    SceneNode? tree;
    CacheEntry? cache;
    int askedInOrder = int.MaxValue;

    public Shot Shot { get; } = shot;

    /// <summary>
    /// What the picture shows, as the photographer sees it: its fixed frame, or all that the model claims. Through a lens
    /// the frame is as large as what is seen one unit away.
    /// </summary>
    public Box Frame
    {
        get
        {
            var reach = DrawList.Reach(Model, Shot);
            if (Shot.Lens is { } lens)
            {
                var up = MathF.Tan(lens.FieldOfView * MathF.PI / 360);
                var half = new Vector2(up * size.X / size.Y, up);
                return new(new(-half, Nearest), new(half, Math.Max(reach.Max.Z, Nearest + 1)));
            }
            if (Shot.Scale is not { } scale)
                return Around(reach);
            var span = size / scale;
            var corner = Vector3.Transform(Shot.Aim, Shot.ToView).AsVector2() - span * Shot.Pivot;
            return new(new(corner, reach.Min.Z), new(corner + span, reach.Max.Z));
        }
    }

    /// <summary>The smallest frame of the picture's shape that holds a box.</summary>
    public Box Around(Box box)
    {
        var span = size * Math.Max(box.Size.X / size.X, box.Size.Y / size.Y);
        var half = new Vector3(span, box.Size.Z) / 2;
        return new(box.Centre - half, box.Centre + half);
    }

    public SceneNode Model => tree ??= model();

    public int Urgency => Holding.Urgency;

    internal override void Make(CacheEntry? entry)
    {
        cache = entry;
        if (entry?.Take<Pixels>() is { } kept)
            Finish(kept);
        else
            Photographer.Add(this);
    }

    /// <summary>The parts are as urgent as the picture: those of one at leisure hold up nobody.</summary>
    public bool ModelMade
    {
        get
        {
            if (tree == null)
            {
                List<Made> found = [];
                Preload.Collect(Model, found, hiddenToo: true);
                foreach (var part in found)
                    part.Holding.Sittings++;
                parts.AddRange(found);
            }
            if (Urgency < askedInOrder)
            {
                askedInOrder = Urgency;
                foreach (var part in parts)
                    Maker.Ask(part, askedInOrder);
            }
            foreach (var part in parts)
                if (!part.Ready)
                    return false;
            return true;
        }
    }

    public void Develop(Pixels pixels)
    {
        pixels.RoundCorners(Shot.Corner * Shot.Fineness);
        Finish(pixels);
        EndSitting();
        if (cache is { } entry)
            ThreadPool.QueueUserWorkItem(_ => entry.Keep(pixels));
    }

    public void GiveUp(Exception why)
    {
        Log.Error($"Photographing {Name} failed: {why}");
        GiveUp();
        EndSitting();
    }

    void EndSitting()
    {
        tree = null;
        foreach (var part in parts)
            part.Holding.Sittings--;
        parts.Clear();
        askedInOrder = int.MaxValue;
        Holdings.FreeModels();
    }
}
